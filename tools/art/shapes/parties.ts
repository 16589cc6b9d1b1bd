import {
  ball,
  box,
  contents,
  cream,
  deep,
  flat,
  gold,
  ink,
  leaf,
  line,
  pale,
  path,
  rod,
  type Shape,
  shine,
  starPath,
  steel,
  times,
  turned,
  wood,
} from './pen';

/** Toys and decorations of the seasons. */
export const parties: Record<string, Shape> = {
  ring: (paint) =>
    `<path fill-rule="evenodd" d="M16 9c8 0 14 4 14 9.5S24 28.5 16 28.5 2 24 2 18.5 8 9 16 9zm0 5.5c-4.5 0-7 1.6-7 3.7s2.5 3.6 7 3.6 7-1.5 7-3.6-2.5-3.7-7-3.7z" fill="${paint}"/>` +
    [
      ['M5 13.5l5 2.5', 1],
      ['M27 13.5l-5 2.5', 1],
      ['M9 26.5l2-4.5', 1],
      ['M23 26.5l-2-4.5', 1],
    ]
      .map(([d]) => line(String(d), '#ffffff', 3, 0.9))
      .join('') +
    shine('M6 17c.8-3 4-5 8-5.5', 1.2, 0.6),
  egg: (paint) =>
    path('M16 2.5c6 0 10 8.5 10 15.5S22 29.5 16 29.5 6 25 6 18 10 2.5 16 2.5z', paint) +
    contents +
    shine('M10 14c.6-3 1.8-5 3.5-6.5', 1.7, 0.65),
  stripes: (paint) =>
    line('M6.5 14c3-3 4 2 6.3 0s4 2 6.3 0 4 2 6.3 0M6.5 21c3-3 4 2 6.3 0s4 2 6.3 0 4 2 6.3 0', paint, 2.4),
  spots: (paint) =>
    [
      [11, 11, 2],
      [19, 9, 1.7],
      [15, 16, 2.3],
      [22, 16, 2],
      [9, 19, 1.8],
      [18, 23, 2.3],
      [12, 25, 1.7],
    ]
      .map(([x, y, r]) => ball(x!, y!, r!, paint))
      .join(''),
  ball: (paint) => ball(16, 16, 12.5, paint) + contents,
  fishrod: (paint) =>
    rod('M4 29 20 4', paint, 3.4) + line('M20 4c6 1.5 5.5 6 4.5 11', '#6b6288', 1.3) + contents,
  scratcher: (paint) =>
    box(5, 25.5, 22, 4, 1.6, paint) +
    rod('M16 25V9', '#e2b77f', 5.6) +
    line('M13.5 12l5 1.5M13.5 15.5l5 1.5M13.5 19l5 1.5M13.5 22.5l5 1', '#b98a55', 0.9) +
    box(7, 5, 18, 4.4, 2, paint) +
    line('M24 9v4', steel, 0.8) +
    ball(24, 14.5, 2.2, '#ff6b8a'),
  house: (paint) =>
    path('M5 14h22v13.5c0 1-.5 1.5-1.5 1.5h-19c-1 0-1.5-.5-1.5-1.5z', cream) +
    path('M16 2.5 30 14.5c.6.7.1 1.5-.7 1.5H2.7c-.8 0-1.3-.8-.7-1.5z', paint) +
    path('M11.5 29v-6a4.5 4.5 0 0 1 9 0v6z', '#5b3b52') +
    contents,
  umbrella: (paint) =>
    rod('M16 14v11c0 3.5-5 3.5-5 .5', wood, 2) +
    path('M2 16C3 8 9 3.5 16 3.5S29 8 30 16c-3-2.3-6-2.3-9 0-3-2.3-7-2.3-10 0-3-2.3-6-2.3-9 0z', paint) +
    path('M11 16c0-6 2-10.5 5-12.5 3 2 5 6.5 5 12.5-3-2.3-7-2.3-10 0z', pale(paint, 0.4)),
  film: (paint) =>
    rod('M16 4V2.5', ink, 3) +
    box(8, 4, 13, 23, 2, paint) +
    box(8, 4, 13, 3, 1, ink) +
    box(8, 24, 13, 3, 1, ink) +
    box(20, 8, 10, 15, 0.5, '#5d5476') +
    times(
      4,
      (i) => box(21.5 + i * 2.1, 9, 1.2, 1.6, 0.3, cream) + box(21.5 + i * 2.1, 20.4, 1.2, 1.6, 0.3, cream),
    ) +
    contents,
  confetti: () =>
    [
      [5, 6, '#ff5f7e'],
      [13, 3, '#ffc533'],
      [22, 5, '#4cb7ff'],
      [28, 10, '#7ad15b'],
      [3, 14, '#b06bff'],
      [26, 2, '#ff9f43'],
    ]
      .map(
        ([x, y, colour], i) =>
          `<rect x="${x}" y="${y}" width="2.6" height="1.6" rx=".5" fill="${colour}" transform="rotate(${i * 37} ${x} ${y})"/>`,
      )
      .join(''),
  web: (paint) =>
    line('M1 1l18 18M1 1l25 6M1 1l6 25M1 1v30M1 1h30', paint, 0.8) +
    line(
      'M1 9c3 0 4-1 5.5-2.5S9 4 9 1M1 16c6 0 8-1.5 10.5-4S16 7 16 1M1 23.5c8 0 12-3 15.5-6.5S23 9 23.5 1',
      paint,
      0.8,
    ),
  bauble: (paint) =>
    box(13.3, 3, 5.4, 4.5, 1, gold) +
    `<circle cx="16" cy="2.5" r="1.7" fill="none" stroke="${gold}" stroke-width="1"/>` +
    ball(16, 18, 11.5, paint) +
    contents +
    shine('M8.5 16c.7-2.6 2.2-4.4 4.5-5.4', 1.9, 0.75),
  band: (paint) => path('M5 15.5c6 3 16 3 22 0v5c-6 3-16 3-22 0z', paint),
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
  stocking: (paint) =>
    path('M10 8h12v10c0 2 1.5 3 4 4 3 1.3 3.5 6.5-.5 7H18c-5 0-8-3-8-7z', paint) +
    box(8, 4, 16, 6, 2.6, '#ffffff') +
    ball(24.5, 26, 3, '#ffffff') +
    contents +
    shine('M12.5 13v7', 1.3, 0.4),
  sleigh: (paint) =>
    rod('M3 28h22c4 0 5-3 4-5.5', gold, 1.9) +
    rod('M9 23v5M21 23v5', gold, 1.7) +
    contents +
    path('M3 9c3 0 4 3 5 7h13c0-4 2-7 7-7-1 3-1 6-1.5 9-.5 4-3 6-7 6h-9C5 24 3 18 3 9z', paint) +
    line('M3.5 9c3 0 4 3.5 5 8h12.5c0-4 2.5-8 6.5-8', gold, 1.3),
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
  santahat: (paint) =>
    path('M5 23C6 10 12 4 20 5c5 .7 7 5 8 10l-3.5 1c-1-2.5-2-4-3.5-4.5 3 3.5 4 7 4.5 11.5z', paint) +
    ball(26, 17.5, 3.4, '#ffffff') +
    box(2.5, 21, 26, 7, 3.5, '#ffffff') +
    shine('M10 16c1-3 2.5-5 4.5-6.5', 1.4, 0.4),
  /** Burns golden. */
  sparkler: (paint) =>
    rod('M5 30 16.5 16', '#8a8fa8', 1.9) +
    times(
      12,
      (i) =>
        `<g transform="rotate(${i * 30} 19 12.5)">${line(`M19 8.5V${i % 2 ? 3.5 : 1}`, i % 2 ? '#ff7a2e' : paint, 1.9)}${ball(19, i % 2 ? 1.6 : 5.8, 0.9, '#ff5f7e')}</g>`,
    ) +
    path(starPath(19, 12.5, 6.5, 3.2, 8), paint) +
    ball(19, 12.5, 2.2, '#fff6c8'),
  lantern: (paint) =>
    `<circle cx="16" cy="4" r="2.6" fill="none" stroke="${deep(paint, 0.3)}" stroke-width="1.6"/>` +
    path('M16 5c5 0 8 2.5 9 6H7c1-3.5 4-6 9-6z', paint) +
    box(8.5, 11, 15, 14, 1, '#ffe9a0') +
    box(13.5, 17, 5, 8, 1, cream) +
    path('M16 11.5c2 2.2 2.4 3.2 2.4 4.3a2.4 2.4 0 0 1-4.8 0c0-1.1.4-2.1 2.4-4.3z', '#ff8a2b') +
    box(7.8, 10.5, 2.4, 15, 0.8, paint) +
    box(21.8, 10.5, 2.4, 15, 0.8, paint) +
    box(5.5, 24.5, 21, 4.8, 1.6, paint) +
    shine('M12 13.5v8', 1.2, 0.7),
  /** One of a string of lights. */
  fairylight: (paint) =>
    path(
      'M16 30C9.5 26 7.5 20.5 8.8 15c.8-3.4 3-5.5 7.2-5.5s6.4 2.1 7.2 5.5C24.5 20.5 22.5 26 16 30z',
      paint,
    ) +
    shine('M12 22c-1-2.5-1.1-4.8-.3-7', 1.9, 0.75) +
    box(11.5, 3, 9, 8, 1.6, '#2f7d4f') +
    line('M12 5.8h8M12 8.3h8', '#1d5a38', 0.9),
  bow: (paint) =>
    path('M15 17 9 29l5-1.5 2-6 2 6 5 1.5-6-12z', deep(paint, 0.2)) +
    path('M16 15C8 20 2.5 18 2.5 13S9 5.5 16 13.5zM16 15c8 5 13.5 3 13.5-2S23 5.5 16 13.5z', paint) +
    ball(16, 14.5, 3.4, pale(paint, 0.25)),
};
