import {
  ball,
  box,
  contents,
  deep,
  flat,
  gold,
  ink,
  line,
  mix,
  oval,
  pale,
  path,
  rod,
  type Shape,
  shine,
  steel,
  times,
  turned,
  wood,
} from './pen';

/** Machines, stoves, ovens and solar panels. */
export const machines: Record<string, Shape> = {
  washer: (paint) =>
    box(4, 3, 24, 26, 3, paint) +
    box(6.5, 5, 8, 3, 1, pale(paint, 0.5)) +
    ball(21, 6.5, 1.5, gold) +
    ball(25, 6.5, 1.1, '#ef5350') +
    ball(16, 18.5, 8, steel) +
    ball(16, 18.5, 6, '#59b9ee') +
    flat('M10.5 19.5c3-2 4 1.5 6.5 0s3-1 4.5-.5a5.7 5.7 0 0 1-11 .5z', '#ffffff', 0.75) +
    shine('M12.5 15.5c.8-1.2 1.8-1.8 3-2', 1.2, 0.9),
  vacuum: (paint) =>
    rod('M20 17C23 5 12 1 8 7L5 24', '#5a5470', 2.2) +
    path('M1.5 25.5 4 22h4l2 3.5c.5 1-.2 2-1.3 2H2.7c-1 0-1.7-1-1.2-2z', paint) +
    path('M12 25c0-6 4-9.5 9-9.5 5.5 0 9 4 9 9.5 0 1.5-.8 2.5-2.5 2.5h-13c-1.7 0-2.5-1-2.5-2.5z', paint) +
    ball(16, 26, 3, ink) +
    ball(26.5, 26, 2.4, ink) +
    ball(16, 26, 1.2, steel) +
    shine('M16 20c1-1.5 2.5-2.3 4.3-2.4', 1.4, 0.6),
  fridge: (paint) =>
    box(6, 2, 20, 27, 3, paint) +
    line('M6.5 11.5h19', deep(paint, 0.35), 1) +
    rod('M9.5 5.5v3.5M9.5 14.5v6', steel, 1.7) +
    box(7.5, 28, 4, 2, 0.7, ink) +
    box(20.5, 28, 4, 2, 0.7, ink) +
    shine('M23 5v3', 1.2, 0.5) +
    contents,
  'fridge-open': (paint) =>
    box(8, 2, 20, 27, 2.6, paint) +
    box(10, 4, 16, 23, 1.2, '#d6f1fb') +
    line('M10 11.5h16M10 19h16', '#8fc7de', 1.1) +
    contents +
    path('M8.5 2.5 2 5v22l6.5 2z', pale(paint, 0.2)),
  stove: (paint) =>
    box(3.5, 4, 25, 25, 2.6, paint) +
    box(3.5, 4, 25, 6, 2, pale(paint, 0.25)) +
    [8, 13, 19, 24].map((x) => ball(x, 7, 1.4, ink)).join('') +
    box(6.5, 12.5, 19, 13, 2, ink) +
    contents +
    rod('M8 12h16', steel, 1.7) +
    shine('M9 17l3-3', 1.1, 0.35),
  'stove-hot': (paint) =>
    box(3.5, 4, 25, 25, 2.6, paint) +
    box(3.5, 4, 25, 6, 2, pale(paint, 0.25)) +
    [8, 13, 19, 24].map((x) => ball(x, 7, 1.4, '#ff6b4a')).join('') +
    box(6.5, 12.5, 19, 13, 2, '#ffb03a') +
    box(8, 14, 16, 10, 1.4, '#ffe28a') +
    contents +
    rod('M8 12h16', steel, 1.7),
  fireplace: (paint) =>
    box(3.5, 7, 25, 22, 1.5, paint) +
    times(4, (row) =>
      times(4, (i) => box(4.3 + i * 6 - (row % 2), 9.5 + row * 4.8, 5.3, 4, 0.7, pale(paint, 0.14))),
    ) +
    path('M8.5 28.5V19c0-4.5 3-7 7.5-7s7.5 2.5 7.5 7v9.5z', '#3c2233') +
    contents +
    box(1.5, 4, 29, 4.4, 1.6, wood) +
    box(1.5, 27.8, 29, 2.4, 1, steel),
  oven: (paint) =>
    path('M3 28V15C3 8 8.5 3.5 16 3.5S29 8 29 15v13z', paint) +
    times(
      5,
      (i) =>
        `<g transform="rotate(${-64 + i * 32} 16 19)">${box(13.5, 4.5, 5, 4, 0.8, pale(paint, 0.2))}</g>`,
    ) +
    path('M8.5 26v-6c0-5 3-8 7.5-8s7.5 3 7.5 8v6z', '#3c2233') +
    contents +
    box(1.5, 26, 29, 4, 1.4, steel),
  blender: (paint) =>
    box(8, 22, 16, 8, 2.4, '#f2f0fa') +
    ball(16, 26, 2, '#ff6b6b') +
    path('M8 6h16l-2 16H10z', '#d9f3fc') +
    path('M8.8 11h14.4l-1.4 11H10.2z', paint) +
    oval(16, 11, 7.2, 1.6, pale(paint, 0.45)) +
    contents +
    line('M24 8.5c5 0 4 9-1 9', '#cfe6f2', 1.9) +
    shine('M11 9l1.2 10', 1.3, 0.75),
  'blender-lid': (paint) => box(7, 3, 18, 4, 1.7, paint) + box(13.5, 1, 5, 3, 1.2, paint),
  djconsole: (paint) =>
    box(1.5, 9, 29, 18, 3, mix(paint, '#3a3158', 0.4)) +
    box(1.5, 9, 29, 4, 2, mix(paint, '#3a3158', 0.2)) +
    [8.5, 23.5]
      .map(
        (x) =>
          ball(x, 18.5, 5.8, '#2e2745') +
          `<circle cx="${x}" cy="18.5" r="4.2" fill="none" stroke="#6b6288" stroke-width=".6"/>` +
          ball(x, 18.5, 2.3, paint),
      )
      .join('') +
    [14.6, 17.4]
      .map((x, i) => line(`M${x} 15v9`, '#2e2745', 1.1) + box(x - 1, 17 + i * 3, 2, 2.4, 0.6, paint))
      .join('') +
    [5, 9, 13, 17, 21, 25].map((x) => box(x, 10.3, 2.6, 1.5, 0.7, pale(paint, 0.2))).join(''),
  /** Covers a DJ console until it can be used. */
  lid: (paint) =>
    path('M1.5 12C4 6 28 6 30.5 12v9c-4 3-25 3-29 0z', paint) +
    shine('M6 11c5-2 12-2.5 18-1', 1.3, 0.5) +
    box(13.5, 5.5, 5, 3, 1.3, gold),
  pump: (paint) =>
    rod('M20 24c6 2 9-1 9.5-6', '#5a5470', 2.4) +
    rod('M14 12V4M8 4h12', ink, 2.4) +
    box(9.5, 10, 9, 16, 2, paint) +
    box(8, 9, 12, 3, 1.2, pale(paint, 0.4)) +
    box(5, 25, 18, 4, 1.6, ink) +
    shine('M12 14v8', 1.4, 0.6),
  solar: (paint) =>
    rod('M16 20v8M10 28h12', steel, 2.2) +
    path('M7 5h18l4.5 16H2.5z', steel) +
    path('M8 6.5h16l3.7 13H4.3z', paint) +
    line('M13.2 6.5 11.8 19.5M18.8 6.5l1.4 13M7 11h18M5.7 15.3h20.6', '#cfe6ff', 0.8, 0.85) +
    flat('M8.5 6.5h6L8 19.5H4.5z', '#ffffff', 0.22),
  /** A single solar cell. */
  cell: (paint) =>
    turned(
      12,
      box(6, 6, 20, 20, 2, steel),
      box(7.5, 7.5, 17, 17, 1, paint),
      line('M16 7.5v17M7.5 16h17', '#cfe6ff', 0.9, 0.9),
      flat('M8 8h8L8 18z', '#ffffff', 0.25),
    ),
};
