import {
  ball,
  box,
  contents,
  cream,
  darkWood,
  deep,
  flat,
  gold,
  ink,
  leaf,
  line,
  moved,
  oval,
  pale,
  path,
  rod,
  type Shape,
  see,
  shine,
  steel,
  times,
  turned,
  wood,
} from './pen';

const handle = (length: number, colour: string) => rod(`M16 ${28}V${28 - length}`, colour, 2.6);

/** What hands work with: garden, cleaning, repair. */
export const tools: Record<string, Shape> = {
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
  mop: (paint) =>
    turned(
      20,
      handle(23, wood),
      box(11, 20, 10, 3.6, 1.5, steel),
      times(6, (i) =>
        rod(
          `M${11.5 + i * 1.8} 23c0 2-${2.5 - i} 4-${3 - i * 1.2} 6.5`,
          i % 2 ? paint : pale(paint, 0.35),
          2.2,
        ),
      ),
    ),
  brush: (paint) =>
    path('M4 13c0-3 2-5 6-5h12c4 0 6 2 6 5 0 2-1 3.5-3 3.5H7c-2 0-3-1.5-3-3.5z', paint) +
    times(8, (i) => box(5.8 + i * 2.6, 16, 2.2, 8.5, 0.8, i % 2 ? '#ffe9ae' : '#f5cf7d')) +
    shine('M9 10.5h9', 1.3),
  dustpan: (paint) =>
    turned(
      -30,
      rod('M16 3v9', paint, 3.6),
      path('M9 11h14l4 16c.3 1.3-.4 2-1.6 2H6.6C5.4 29 4.7 28.3 5 27z', paint),
      path('M11 14h10l2.6 11H8.4z', deep(paint, 0.3)),
    ),
  squeegee: (paint) =>
    turned(
      30,
      handle(17, paint),
      box(13.5, 9, 5, 4, 1.2, steel),
      box(4, 6, 24, 3.6, 1.2, steel),
      box(4, 3.5, 24, 3, 0.8, ink),
    ),
  duster: (paint) =>
    turned(
      40,
      rod('M16 30V18', wood, 2.6),
      times(7, (i) =>
        oval(16 + Math.sin(i * 2.4) * 3.6, 16 - i * 2, 5.6 - i * 0.4, 3.8, i % 2 ? paint : pale(paint, 0.3)),
      ),
    ),
  spray: (paint) =>
    path('M10 14h10c3 2.5 4 5 4 8v5c0 1.5-.8 2.3-2.3 2.3H8.3C6.8 29.3 6 28.5 6 27v-5c0-3 1-5.5 4-8z', paint) +
    box(12, 9.5, 6, 5, 0.8, cream) +
    path('M8 3.5h11c3 0 4.5 1.5 4.5 4V10H12V8H8c-1 0-1.5-.7-1.5-2.2S7 3.5 8 3.5z', '#f2555f') +
    rod('M20 10.5l2.5 4', '#f2555f', 1.9) +
    box(9, 19, 12, 6.5, 1.5, '#ffffff') +
    line('M3.5 3.5 1 2M3.5 6H.7M3.5 8.3 1 10', '#63c7ff', 1.1),
  canister: (paint) =>
    path('M8 9h11l6 5v12.5c0 1.7-1 2.7-2.7 2.7H9.7C8 29.2 7 28.2 7 26.5V10z', paint) +
    path(
      'M17.5 14.5c3.5 0 4.5 1.5 4.5 3.5v3c0 1.5-2.2 1.5-2.2 0v-2.5c0-1-.8-1.5-2.3-1.5z',
      deep(paint, 0.45),
    ) +
    box(9, 3.5, 8, 6, 1.6, gold) +
    box(8.8, 18, 8.5, 7.5, 1.5, '#ffffff') +
    path('M13 19.3c1.6 2 2 2.6 2 3.6a2 2 0 0 1-4 0c0-1 .5-1.7 2-3.6z', '#48b6f5'),
  powder: (paint) =>
    path('M7 6h18l1.5 3v18.5c0 1-.5 1.5-1.5 1.5H7c-1 0-1.5-.5-1.5-1.5V9z', paint) +
    path('M7 6h18l1.5 3h-21z', pale(paint, 0.5)) +
    ball(16, 18.5, 7, '#ffffff') +
    path('M16 12.5l1.7 4 4.3.4-3.3 2.8 1 4.2-3.7-2.3-3.7 2.3 1-4.2-3.3-2.8 4.3-.4z', gold),
  nail: (paint) =>
    turned(
      40,
      box(10.5, 3, 11, 3.4, 1.4, paint),
      path('M14.3 6h3.4v17L16 29l-1.7-6z', paint),
      shine('M15.4 8v13', 0.8, 0.7),
    ),
  roller: (paint) =>
    rod('M25 8h3.5v7H16v4', steel, 1.9) +
    box(13.7, 18, 4.6, 11, 2, wood) +
    box(3, 3.5, 22.5, 9, 2.6, paint) +
    shine('M6 6h13', 1.3, 0.6) +
    flat('M7 12h3v3.5a1.5 1.5 0 0 1-3 0z', paint),
  drill: (paint) =>
    rod('M1.5 10h6', steel, 1.7) +
    path('M7 7.5h4v5H7z', ink) +
    path('M10.5 5h15c2.5 0 4 1.5 4 4v2.5c0 2-1.3 3-3.3 3H24l1.5 11h-7.5l-1.5-11h-6z', paint) +
    box(15.8, 24, 12, 5, 1.5, ink) +
    box(13.5, 15, 3, 4, 1, '#ef5350') +
    box(14, 7.5, 9, 2.6, 1.2, pale(paint, 0.55)),
  pliers: (paint) =>
    path('M14 13C9 11 9 5 13 2.5l2 1V13z', steel) +
    path('M18 13c5-2 5-8 1-10.5l-2 1V13z', steel) +
    rod('M17.5 14C12 18 10.5 23 11 29', paint, 3.4) +
    rod('M14.5 14c5.5 4 7 9 6.5 15', paint, 3.4) +
    ball(16, 13.5, 2.2, steel),
  saw: (paint) =>
    `<g>${ball(16, 18, 10.5, steel)}${times(12, (i) => `<g transform="rotate(${i * 30} 16 18)">${path('M14.5 8.5 16 5.5l3 3z', steel)}</g>`)}</g>` +
    path('M3 16C4 8 10 4 17 4c7 0 11 4 12 12z', paint) +
    rod('M12 5c0-4 10-4 10 0', ink, 2.2) +
    ball(16, 18, 2, gold),
  eraser: (paint) =>
    turned(-30, box(4, 10, 24, 12, 3, paint), box(14, 10, 14, 12, 1, '#5aa9f2'), shine('M7 12.5h5', 1.2)),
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
  stick: (paint) => line('M7 25 25 7', paint, 3),
  tube: (paint) =>
    path('M10 9h12l3 17H7z', paint) +
    box(6, 25.5, 20, 3.5, 1, deep(paint, 0.15)) +
    box(12.5, 3.5, 7, 6, 1.4, cream) +
    shine('M12.5 12l-1.5 10', 1.3),
  bubbles: () =>
    [
      [9, 9, 4.5],
      [20, 6, 3],
      [24, 14, 4],
      [15, 16, 2.6],
    ]
      .map(
        ([x, y, r]) =>
          see(0.85, ball(x!, y!, r!, '#bfeaff')) +
          shine(
            `M${x! - r! * 0.5} ${y! - r! * 0.3}q${r! * 0.2} -${r! * 0.3} ${r! * 0.5} -${r! * 0.35}`,
            0.8,
            0.95,
          ),
      )
      .join(''),
  pedestal: (paint) =>
    contents +
    box(8.5, 22.5, 15, 6, 0.8, paint) +
    box(6.5, 20, 19, 3.4, 1.2, pale(paint, 0.25)) +
    box(5, 27, 22, 3, 1.2, pale(paint, 0.15)),
  shadow: () => flat('M16 24a12 3 0 1 0 .01 0z', darkWood, 0.25),
  dots: (paint) =>
    moved(
      0,
      0,
      1,
      times(3, (i) => ball(8 + i * 8, 16, 2.6, paint)),
    ),
};
