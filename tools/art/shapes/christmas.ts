import {
  ball,
  box,
  contents,
  deep,
  flat,
  gold,
  leaf,
  line,
  pale,
  path,
  rod,
  type Shape,
  shine,
  starPath,
  times,
  turned,
} from './pen';

/** Things for Christmas and New Year. */
export const christmas: Record<string, Shape> = {
  bauble: (paint) =>
    box(13.3, 3, 5.4, 4.5, 1, gold) +
    `<circle cx="16" cy="2.5" r="1.7" fill="none" stroke="${gold}" stroke-width="1"/>` +
    ball(16, 18, 11.5, paint) +
    contents +
    shine('M8.5 16c.7-2.6 2.2-4.4 4.5-5.4', 1.9, 0.75),
  garland: (paint) =>
    line('M2 8c7 14 21 14 28 0', '#3f7d4a', 1.5) +
    [
      [4.5, 12, paint],
      [10, 17.5, gold],
      [16, 20, '#57b7ff'],
      [22, 17.5, '#ff7aa8'],
      [27.5, 12, leaf],
    ]
      .map(([x, y, colour]) =>
        path(`M${x} ${Number(y) - 1}c2.5 3 2.5 8 0 9-2.5-1-2.5-6 0-9z`, String(colour)),
      )
      .join(''),
  /** One of a string of lights. */
  fairylight: (paint) =>
    path(
      'M16 30C9.5 26 7.5 20.5 8.8 15c.8-3.4 3-5.5 7.2-5.5s6.4 2.1 7.2 5.5C24.5 20.5 22.5 26 16 30z',
      paint,
    ) +
    shine('M12 22c-1-2.5-1.1-4.8-.3-7', 1.9, 0.75) +
    box(11.5, 3, 9, 8, 1.6, '#2f7d4f') +
    line('M12 5.8h8M12 8.3h8', '#1d5a38', 0.9),
  stocking: (paint) =>
    path('M10 8h12v10c0 2 1.5 3 4 4 3 1.3 3.5 6.5-.5 7H18c-5 0-8-3-8-7z', paint) +
    box(8, 4, 16, 6, 2.6, '#ffffff') +
    ball(24.5, 26, 3, '#ffffff') +
    contents +
    shine('M12.5 13v7', 1.3, 0.4),
  santahat: (paint) =>
    path('M5 23C6 10 12 4 20 5c5 .7 7 5 8 10l-3.5 1c-1-2.5-2-4-3.5-4.5 3 3.5 4 7 4.5 11.5z', paint) +
    ball(26, 17.5, 3.4, '#ffffff') +
    box(2.5, 21, 26, 7, 3.5, '#ffffff') +
    shine('M10 16c1-3 2.5-5 4.5-6.5', 1.4, 0.4),
  sleigh: (paint) =>
    rod('M3 28h22c4 0 5-3 4-5.5', gold, 1.9) +
    rod('M9 23v5M21 23v5', gold, 1.7) +
    contents +
    path('M3 9c3 0 4 3 5 7h13c0-4 2-7 7-7-1 3-1 6-1.5 9-.5 4-3 6-7 6h-9C5 24 3 18 3 9z', paint) +
    line('M3.5 9c3 0 4 3.5 5 8h12.5c0-4 2.5-8 6.5-8', gold, 1.3),
  /** A snow globe. */
  globe: (paint) =>
    ball(16, 13.5, 12, '#c8edfb') +
    flat('M5.5 18.5c6-3 15-3 21 0A12 12 0 0 1 5.5 18.5z', '#ffffff') +
    contents +
    [
      [9, 9],
      [21, 6],
      [24, 12],
      [13, 5],
      [8, 14],
    ]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r=".9" fill="#fff"/>`)
      .join('') +
    path('M6 23h20l2 5.5c.2.9-.3 1.5-1.2 1.5H5.2c-.9 0-1.4-.6-1.2-1.5z', paint) +
    shine('M7.5 11c.8-2.5 2.3-4.2 4.5-5.2', 1.5, 0.9),
  card: (paint) =>
    turned(-6, box(3, 6.5, 26, 19, 1.5, '#ffffff'), box(4.7, 8.2, 22.6, 15.6, 1, paint), contents),
  bow: (paint) =>
    path('M15 17 9 29l5-1.5 2-6 2 6 5 1.5-6-12z', deep(paint, 0.2)) +
    path('M16 15C8 20 2.5 18 2.5 13S9 5.5 16 13.5zM16 15c8 5 13.5 3 13.5-2S23 5.5 16 13.5z', paint) +
    ball(16, 14.5, 3.4, pale(paint, 0.25)),
  /** A stripe around a ball or a bauble. */
  band: (paint) => path('M5 15.5c6 3 16 3 22 0v5c-6 3-16 3-22 0z', paint),
  sparkler: (paint) =>
    rod('M5 30 16.5 16', '#8a8fa8', 1.9) +
    times(
      12,
      (i) =>
        `<g transform="rotate(${i * 30} 19 12.5)">${line(`M19 8.5V${i % 2 ? 3.5 : 1}`, i % 2 ? '#ff7a2e' : paint, 1.9)}${ball(19, i % 2 ? 1.6 : 5.8, 0.9, '#ff5f7e')}</g>`,
    ) +
    path(starPath(19, 12.5, 6.5, 3.2, 8), paint) +
    ball(19, 12.5, 2.2, '#fff6c8'),
};
