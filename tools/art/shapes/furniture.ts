import {
  ball,
  box,
  contents,
  cream,
  darkWood,
  deep,
  facet,
  gold,
  ink,
  line,
  oval,
  pale,
  path,
  rod,
  type Shape,
  shine,
  steel,
  times,
  wood,
} from './pen';

const legs = (y: number, height: number, paint: string, inset = 5) =>
  box(inset, y, 2.6, height, 1, deep(paint, 0.3)) +
  box(32 - inset - 2.6, y, 2.6, height, 1, deep(paint, 0.3));

const drawer = (x: number, y: number, width: number, height: number, paint: string) =>
  box(x, y, width, height, 1, pale(paint, 0.18)) +
  box(x + width / 2 - 1.8, y + height / 2 - 0.7, 3.6, 1.4, 0.7, gold);

/** A cabinet that shows what is in it. */
const vitrine = (paint: string, trim: string) =>
  box(3, 3.5, 26, 26, 1.8, paint) +
  box(5, 5.5, 22, 16.5, 1, '#e2f7ff') +
  box(5, 13.2, 22, 1.6, 0.4, trim) +
  contents +
  box(15.1, 5.5, 1.8, 16.5, 0.4, trim) +
  shine('M7 8l2.5-2.5M19 8l2.5-2.5', 1.2, 0.9) +
  drawer(5, 23.5, 10.5, 4.5, paint) +
  drawer(16.5, 23.5, 10.5, 4.5, paint) +
  box(1.5, 1.5, 29, 3.2, 1.4, trim);

const shade = (paint: string) =>
  path('M9.5 4h13l4.5 11.5h-22z', paint) + shine('M12 6.5l-2.5 6.5', 1.2, 0.45);

/** Furniture, lamps, a shop and a shed. */
export const furniture: Record<string, Shape> = {
  stool: (paint) =>
    rod('M10 14 7 28M22 14l3 14', darkWood, 2.2) +
    rod('M9 22h14', darkWood, 1.6) +
    box(5, 9, 22, 6, 3, paint) +
    shine('M8 11h8', 1.2),
  table: (paint) =>
    legs(13, 15, paint, 5) +
    box(2.5, 9.5, 27, 5, 1.8, paint) +
    box(7, 14.5, 18, 4, 0.8, deep(paint, 0.12)) +
    ball(16, 16.5, 1, gold),
  armchair: (paint) =>
    legs(25, 4, darkWood, 6) +
    path('M7 15V9c0-3.5 2.5-5.5 6-5.5h6c3.5 0 6 2 6 5.5v6z', paint) +
    box(8, 16, 16, 7, 2.5, pale(paint, 0.28)) +
    box(3, 13, 6.5, 13.5, 3, paint) +
    box(22.5, 13, 6.5, 13.5, 3, paint) +
    box(5, 21.5, 22, 5, 1.5, deep(paint, 0.08)) +
    shine('M11 7h6', 1.3, 0.4),
  sofa: (paint) =>
    legs(24, 4, darkWood, 4.5) +
    box(4, 7, 24, 13, 4, paint) +
    box(6.5, 14.5, 9.7, 6.5, 2, pale(paint, 0.3)) +
    box(15.8, 14.5, 9.7, 6.5, 2, pale(paint, 0.3)) +
    box(1, 12, 6.5, 13, 3, paint) +
    box(24.5, 12, 6.5, 13, 3, paint) +
    box(3, 20.5, 26, 5, 1.5, deep(paint, 0.08)),
  nightstand: (paint) =>
    legs(24, 5, paint, 7) +
    box(5.5, 9, 21, 16, 1.6, paint) +
    drawer(7.5, 12.5, 17, 5, paint) +
    drawer(7.5, 18.5, 17, 5, paint) +
    box(4, 7.5, 24, 3.2, 1.4, pale(paint, 0.25)),
  dresser: (paint) =>
    legs(26, 3.5, paint, 4.5) +
    box(3.5, 5, 25, 22, 1.6, paint) +
    times(3, (i) => drawer(5.5, 8.5 + i * 6, 10, 5, paint) + drawer(16.5, 8.5 + i * 6, 10, 5, paint)) +
    box(2.3, 4, 27.4, 3.2, 1.4, pale(paint, 0.25)),
  cupboard: (paint) =>
    legs(26, 3.5, paint, 5.5) +
    box(4.5, 3.5, 23, 23.5, 2, paint) +
    box(6.5, 6.5, 9, 18.5, 1.2, pale(paint, 0.2)) +
    box(16.5, 6.5, 9, 18.5, 1.2, pale(paint, 0.2)) +
    ball(14, 16, 0.9, gold) +
    ball(18, 16, 0.9, gold) +
    box(3.2, 2, 25.6, 3.4, 1.5, pale(paint, 0.25)),
  wardrobe: (paint) =>
    box(3, 2.5, 26, 26, 2, paint) +
    box(5, 5.5, 7, 16, 1, pale(paint, 0.2)) +
    box(20, 5.5, 7, 16, 1, pale(paint, 0.2)) +
    box(12.7, 5.5, 6.6, 16, 1, '#bfe9f7') +
    shine('M14.5 9l2.5-2', 1, 0.8) +
    drawer(5, 22.8, 10.5, 4, paint) +
    drawer(16.5, 22.8, 10.5, 4, paint) +
    box(1.8, 1.5, 28.4, 3, 1.4, pale(paint, 0.25)) +
    legs(28, 2, paint, 4),
  shelf: (paint) =>
    box(3.5, 3, 25, 26, 1.8, paint) +
    box(5.8, 5, 20.4, 10, 0.8, deep(paint, 0.45)) +
    box(5.8, 17, 20.4, 10, 0.8, deep(paint, 0.45)) +
    contents,
  mirror: (paint) =>
    box(4, 21, 24, 8, 2, paint) +
    drawer(6, 23, 9, 4, paint) +
    drawer(17, 23, 9, 4, paint) +
    oval(16, 11.5, 11, 10.5, paint) +
    oval(16, 11.5, 8.6, 8.2, '#bdeafc') +
    contents +
    shine('M11 10c.8-2.2 2-3.3 3.6-4', 1.3, 0.9),
  piano: (paint) =>
    box(5, 22, 3, 8, 1, deep(paint, 0.3)) +
    box(24, 22, 3, 8, 1, deep(paint, 0.3)) +
    box(4, 3, 24, 20, 2, paint) +
    box(7, 6, 18, 6, 1, deep(paint, 0.2)) +
    box(12, 5, 8, 6.5, 0.5, cream) +
    line('M13.5 7h5M13.5 9h5', ink, 0.6, 0.6) +
    box(2, 14.5, 28, 7, 1.4, pale(paint, 0.2)) +
    box(3.5, 15.5, 25, 4.5, 0.6, '#ffffff') +
    times(8, (i) => box(5.6 + i * 2.9, 15.5, 1.4, 2.7, 0.3, ink)),
  'lamp-desk': (paint) =>
    oval(12, 27, 8, 2.6, paint) +
    rod('M12 26l-5-9 10-7', steel, 2) +
    ball(7, 17, 1.7, gold) +
    `<g transform="rotate(38 20 10)">${path('M16 6.5h8l4 8h-16z', paint)}</g>` +
    ball(19.5, 15, 2.5, '#fff1a0'),
  sconce: (paint) =>
    box(13, 12, 6, 15, 3, gold) +
    rod('M16 23c-7 0-9-3-9-7M16 23c7 0 9-3 9-7', gold, 1.9) +
    path('M3 6h8l2 9H1z', paint) +
    path('M21 6h8l2 9H19z', paint) +
    shine('M5 8l-1 4.5M23 8l-1 4.5', 1.1, 0.5),
  'lamp-floor': (paint) =>
    rod('M16 15v12', gold, 1.9) + oval(16, 28, 7, 2, gold) + ball(16, 16, 2, '#fff1a0') + shade(paint),
  chandelier: (paint) =>
    rod('M16 2v8', gold, 1.7) +
    rod('M16 20C8 22 5 18 5 14M16 20c8 2 11-2 11-6M16 20c-4 0-5-3-5-7M16 20c4 0 5-3 5-7', gold, 1.7) +
    ball(16, 12, 3, gold) +
    ball(16, 21, 2.6, gold) +
    [5, 11, 21, 27]
      .map(
        (x) =>
          box(x - 1.3, 8.5, 2.6, 5.5, 0.8, cream) +
          oval(x, 6.3, 1.3, 2.3, '#ffb930') +
          oval(x, 6.9, 0.6, 1.3, '#fff6c0'),
      )
      .join('') +
    [8, 16, 24].map((x) => path(`M${x} 22l1.7 3.5-1.7 3-1.7-3z`, paint)).join(''),
  /** A drawing table with a tilted board. */
  drafting: (paint) =>
    box(5, 18, 22, 11, 1.6, paint) +
    drawer(7, 21, 8.5, 6.5, paint) +
    drawer(16.5, 21, 8.5, 6.5, paint) +
    path('M1.5 19.5 5.5 3.5h21l4 16c.2.9-.3 1.5-1.2 1.5H2.7c-.9 0-1.4-.6-1.2-1.5z', wood) +
    facet('M5.5 17.5 8.5 5.5h15l3 12z', '#ffffff') +
    contents,
  vitrine: (paint) => vitrine(paint, pale(paint, 0.25)),
  'vitrine-royal': (paint) => ball(4, 29.5, 2, gold) + ball(28, 29.5, 2, gold) + vitrine(paint, gold),
  store: (paint) =>
    box(4, 10, 24, 19, 1, cream) +
    box(6.5, 16, 12, 9.5, 0.8, '#8fdcff') +
    contents +
    box(20.5, 16, 6, 13, 0.8, deep(paint, 0.35)) +
    ball(25, 23, 0.8, gold) +
    times(5, (i) =>
      path(`M${4.5 + i * 4.6} 4h4.6L${6.4 + i * 6} 13.5c-.3 3.2-5.6 3.2-5.9 0z`, i % 2 ? '#ffffff' : paint),
    ) +
    box(3.5, 2, 25, 3.4, 1.2, deep(paint, 0.2)) +
    box(2.5, 28, 27, 2.2, 0.8, steel),
  shed: (paint) =>
    times(6, (i) => box(4 + i * 4, 11, 4.2, 18, 0.5, i % 2 ? paint : pale(paint, 0.2))) +
    path('M16 1.5 31 13c.8.8.3 1.9-.8 1.9H1.8C.7 14.9.2 13.8 1 13z', '#b5553f') +
    box(10.5, 17, 11, 12, 1, deep(paint, 0.55)) +
    contents,
  candlestick: (paint) =>
    `<circle cx="26" cy="24.5" r="3.6" fill="none" stroke="${deep(paint, 0.2)}" stroke-width="2.2"/>` +
    box(11.5, 12, 9, 13, 1.5, '#f0606a') +
    shine('M14 14v8', 1.4, 0.6) +
    path('M4 22.5h24c0 4.5-4 7-12 7s-12-2.5-12-7z', paint) +
    oval(16, 22.5, 12, 2.4, pale(paint, 0.35)) +
    box(11.5, 16, 9, 7, 1, '#f0606a') +
    path('M16 .5c3.4 4.2 4.4 6 4.4 8a4.4 4.4 0 0 1-8.8 0c0-2 1-3.8 4.4-8z', '#ff9a2e') +
    path('M16 5c1.6 2 2 3 2 4a2 2 0 0 1-4 0c0-1 .4-2 2-4z', '#fff0a0'),
};
