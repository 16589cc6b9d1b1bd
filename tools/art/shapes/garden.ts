import {
  ball,
  box,
  contents,
  cream,
  deep,
  gold,
  handle,
  ink,
  leaf,
  line,
  moved,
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

/** Garden tools and what grows. */
export const garden: Record<string, Shape> = {
  trowel: (paint) =>
    turned(
      40,
      box(14, 18, 4, 11, 2, paint),
      rod('M16 18v-4', steel, 1.9),
      path('M16 1.5c4 3.5 4.8 7 3.8 13h-7.6c-1-6-.2-9.5 3.8-13z', steel),
      shine('M14.5 7c.3-1.3.8-2 1.5-3', 1),
    ),
  'hand-fork': (paint) =>
    turned(
      40,
      box(14, 18, 4, 11, 2, paint),
      rod('M16 18v-5', steel, 1.9),
      rod('M11 3v8c0 1.5 1 2.5 2.5 2.5h5c1.5 0 2.5-1 2.5-2.5V3M16 2v11', steel, 1.9),
    ),
  rake: (paint) =>
    turned(
      35,
      handle(19, wood),
      rod('M7 8h18', paint, 2.8),
      rod('M7.5 8V3.5M11.8 8V3M16 8V3M20.2 8V3M24.5 8V3.5', paint, 1.7),
    ),
  spade: (paint) =>
    turned(
      35,
      rod('M16 26V12', wood, 2.6),
      rod('M12.5 28.5h7', paint, 2.6),
      path('M11 3c2-1.5 8-1.5 10 0 .8 4.5-.6 9-5 11.5C11.6 12 10.2 7.5 11 3z', steel),
      shine('M13 5.5c0 2 .4 3.5 1.2 5', 1),
    ),
  can: (paint) =>
    rod('M23 13 30 6', deep(paint, 0.1), 2.8) +
    path('M26.5 4.5 31.5 9l1-3.5-3-2.5z', pale(paint, 0.2)) +
    line('M8 12C2 10 1 24 8 23', deep(paint, 0.15), 2.3) +
    rod('M10 11c1-7 11-7 12 0', deep(paint, 0.1), 2) +
    path('M7.5 11h17l1.3 15c.1 1.6-.8 2.5-2.3 2.5h-15c-1.5 0-2.4-.9-2.3-2.5z', paint) +
    shine('M10.5 15l-.6 8', 1.5, 0.5),
  shears: (paint) =>
    path('M14.5 15 6 3c-2 3 1 10 6.5 14z', steel) +
    path('M17.5 15 26 3c2 3-1 10-6.5 14z', steel) +
    rod('M13.5 17c5 2 9 6 8.5 11', paint, 3.2) +
    rod('M18.5 17c-5 2-9 6-8.5 11', paint, 3.2) +
    ball(16, 16.5, 1.7, gold),
  hose: (paint) =>
    [10.5, 7, 3.8]
      .map(
        (r) =>
          `<circle cx="14.5" cy="18" r="${r}" fill="none" stroke="${deep(paint, 0.12)}" stroke-width="3.2"/><circle cx="14.5" cy="18" r="${r}" fill="none" stroke="${pale(paint, 0.12)}" stroke-width="1.7"/>`,
      )
      .join('') +
    rod('M18 8c3-2 5-3 7.5-3', paint, 2.8) +
    box(24, 2.8, 6.5, 4.4, 1.2, gold),
  mower: (paint) =>
    rod('M18 18 28 4M26 3.5h4.5', '#5a5470', 2) +
    path('M3 23c0-5 3-8 8-8h7c3.5 0 5.5 3 5.5 8z', paint) +
    box(8, 11.5, 8, 5, 1.5, ink) +
    ball(7, 25, 4, ink) +
    ball(21, 25, 4, ink) +
    ball(7, 25, 1.7, gold) +
    ball(21, 25, 1.7, gold) +
    shine('M7 19c.8-1.3 2-2 3.5-2', 1.3, 0.5),
  seeds: (paint) =>
    turned(
      -8,
      box(7, 3, 18, 26, 1.5, cream),
      box(7, 3, 18, 5, 1, leaf),
      ball(16, 18, 5.5, paint),
      times(
        6,
        (i) => `<g transform="rotate(${i * 60} 16 18)">${oval(16, 12.5, 2.4, 3.4, pale(paint, 0.3))}</g>`,
      ),
      ball(16, 18, 2.4, gold),
    ),
  pedestal: (paint) =>
    contents +
    box(8.5, 22.5, 15, 6, 0.8, paint) +
    box(6.5, 20, 19, 3.4, 1.2, pale(paint, 0.25)) +
    box(5, 27, 22, 3, 1.2, pale(paint, 0.15)),
  bush: (paint) =>
    moved(
      0,
      0,
      1,
      ball(10, 18, 8, paint),
      ball(22, 18, 8, paint),
      ball(16, 11, 8.5, pale(paint, 0.08)),
      contents,
    ),
  tree: (paint) =>
    rod('M16 30V18M16 22l-5-4M16 21l5-4', wood, 3.2) +
    ball(8.5, 14, 7, paint) +
    ball(23.5, 14, 7, paint) +
    ball(16, 9, 8, pale(paint, 0.08)) +
    ball(16, 16, 6, paint) +
    contents,
  soil: (paint) => path('M2 27c1-5 7-8 14-8s13 3 14 8c0 2-28 2-28 0z', paint) + contents,
  pumpkin: (paint) =>
    rod('M16 9c0-3 1-4.5 3-5.5', '#6a9a45', 2.6) +
    oval(8, 19, 6, 9, deep(paint, 0.1)) +
    oval(24, 19, 6, 9, deep(paint, 0.1)) +
    oval(12, 19, 6, 10, paint) +
    oval(20, 19, 6, 10, paint) +
    oval(16, 19, 5, 10.5, pale(paint, 0.12)) +
    contents,
};
