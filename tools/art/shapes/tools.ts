import {
  ball,
  box,
  contents,
  cream,
  deep,
  flat,
  gold,
  handle,
  ink,
  line,
  pale,
  path,
  rod,
  type Shape,
  shine,
  steel,
  times,
  translucent,
  turned,
  wood,
} from './pen';

/** Tools for cleaning, building and drawing. */
export const tools: Record<string, Shape> = {
  mop: (paint) =>
    turned(
      24,
      rod('M16 19V.5', wood, 3),
      times(7, (i) => rod(`M${11 + i * 1.7} 20q0 5 ${(i - 3) * 1.4} 9`, i % 2 ? paint : pale(paint, 0.4), 3)),
      box(9.5, 16.5, 13, 5, 2.2, '#3f7fd0'),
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
  /** Three rows of feathers, which get shorter towards the viewer. */
  duster: (paint) =>
    turned(
      35,
      rod('M16 31.5V15', wood, 3) +
        [deep(paint, 0.3), paint, pale(paint, 0.4)]
          .map((feather, row) => {
            const long = 17 - row * 4.4;
            return times(7 - row, (i) => {
              const turn = (i - (6 - row) / 2) * (17 - row);
              return `<g transform="translate(16 18) rotate(${turn})">${path(`M-1.2 0C-4.6 ${-long * 0.5} -3.4 ${-long * 0.9} 0.8 ${-long}Q1.2 ${-long * 0.86} 2.6 ${-long * 0.8}Q3.6 ${-long * 0.4} 1.2 0z`, feather)}${line(`M0 -3V${3 - long}`, pale(feather, 0.55), 0.6, 0.8)}</g>`;
            });
          })
          .join('') +
        box(12.8, 16, 6.4, 4.5, 1.6, gold),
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
  /** An open box of washing powder. */
  powder: (paint) =>
    path('M8 10l1.5-4.5h13L24 10z', deep(paint, 0.4)) +
    path('M8 10c1-4.5 4.5-5 6-4 1.5-2.5 6-2 6.5.5 2 0 3 1.5 3.5 3.5z', '#ffffff') +
    path('M6.5 9.5h19l1 19.5h-21z', paint) +
    box(5, 9, 22, 3, 1, pale(paint, 0.35)) +
    ball(16, 20, 6.6, '#ffffff') +
    contents,
  bubbles: () =>
    [
      [9, 9, 4.5],
      [20, 6, 3],
      [24, 14, 4],
      [15, 16, 2.6],
    ]
      .map(
        ([x, y, r]) =>
          translucent(0.85, ball(x!, y!, r!, '#bfeaff')) +
          shine(
            `M${x! - r! * 0.5} ${y! - r! * 0.3}q${r! * 0.2} -${r! * 0.3} ${r! * 0.5} -${r! * 0.35}`,
            0.8,
            0.95,
          ),
      )
      .join(''),
  nail: (paint) =>
    turned(
      40,
      box(8.5, 1.5, 15, 4.6, 2, paint),
      path('M13.2 5.6h5.6v17.6L16 30.5l-2.8-7.3z', paint),
      shine('M15 8v13', 1.1, 0.7),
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
    ball(16, 18, 10.5, steel) +
    times(12, (i) => `<g transform="rotate(${i * 30} 16 18)">${path('M14.5 8.5 16 5.5l3 3z', steel)}</g>`) +
    path('M3 16C4 8 10 4 17 4c7 0 11 4 12 12z', paint) +
    rod('M12 5c0-4 10-4 10 0', ink, 2.2) +
    ball(16, 18, 2, gold),
  eraser: (paint) =>
    turned(-30, box(4, 10, 24, 12, 3, paint), box(14, 10, 14, 12, 1, '#5aa9f2'), shine('M7 12.5h5', 1.2)),
  tube: (paint) =>
    turned(
      28,
      path('M7 4h18l-3.5 18h-11z', paint),
      box(6, 2, 20, 3.6, 1, deep(paint, 0.15)),
      box(12, 21.5, 8, 7.5, 1.5, cream),
      line('M14.3 23.5v4M17.7 23.5v4', deep(cream, 0.25), 0.7),
      shine('M11 8l1.7 11', 1.4),
    ),
};
