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
  line,
  oval,
  pale,
  path,
  rod,
  type Shape,
  see,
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

const shade = (paint: string) =>
  path('M9.5 4h13l4.5 11.5h-22z', paint) + shine('M12 6.5l-2.5 6.5', 1.2, 0.45);

const pleats = (x: number, width: number, top: number, bottom: number, paint: string, folds: number) =>
  times(folds, (i) => {
    const part = width / folds;
    const left = x + i * part;
    return path(
      `M${left} ${top}h${part + 0.2}v${bottom - top - 1}q${-part / 2} 2 ${-part - 0.2} 0z`,
      i % 2 ? deep(paint, 0.1) : pale(paint, 0.12),
    );
  });

const rail = (paint: string) => rod('M3 5h26', paint, 2.2) + ball(3, 5, 1.9, paint) + ball(29, 5, 1.9, paint);

/** Furniture, lamps, curtains, pipes and machines of a house. */
export const home: Record<string, Shape> = {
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
  'cloth-roll': (paint) =>
    box(3, 10, 24, 12, 6, paint) +
    path('M9 21h17v7c-3 1.5-5-1-8.5 0S11 29.5 9 28z', pale(paint, 0.15)) +
    oval(26, 16, 3, 6, pale(paint, 0.4)) +
    oval(26, 16, 1.5, 3, darkWood) +
    times(4, (i) => ball(7 + i * 4.6, i % 2 ? 14 : 17.5, 0.9, pale(paint, 0.7))),
  cloths: (paint) =>
    box(4, 21, 24, 6.5, 3, deep(paint, 0.16)) +
    box(3.5, 14.5, 24, 6.5, 3, pale(paint, 0.5)) +
    box(4.5, 8, 24, 6.5, 3, paint) +
    shine('M7 10h10M6.5 16.7h8M7 23.3h9', 1, 0.5),
  blinds: (paint) =>
    times(7, (i) => box(4, 6 + i * 3.1, 24, 2.5, 0.9, i % 2 ? paint : pale(paint, 0.3))) +
    line('M25 6v22', cream, 0.8) +
    ball(25, 28.5, 1.3, gold) +
    box(3, 3, 26, 3.6, 1.5, deep(paint, 0.2)),
  'curtain-short': (paint) => pleats(5, 22, 5.5, 18, paint, 6) + rail(wood),
  'curtain-pair': (paint) =>
    box(6, 6, 20, 22, 1, '#aee4fb') +
    see(0.7, path('M6 20c5-4 9 0 20-3v11H6z', '#8fd06a')) +
    pleats(4, 9, 5.5, 29, paint, 3) +
    pleats(19, 9, 5.5, 29, paint, 3) +
    rail(wood),
  'curtain-tied': (paint) =>
    box(6, 6, 20, 22, 1, '#ffdf9c') +
    path('M3.5 5h12C15 13 10 17 6 19c2 4 2 7 1.5 10h-4z', paint) +
    path('M28.5 5h-12c.5 8 5.5 12 9.5 14-2 4-2 7-1.5 10h4z', paint) +
    line(
      'M7 7c0 6-1 9-2 11M11 7c-.5 5-2 8-4.5 10.5M25 7c0 6 1 9 2 11M21 7c.5 5 2 8 4.5 10.5',
      deep(paint, 0.25),
      0.8,
      0.7,
    ) +
    rod('M3.5 18.5l4 1M28.5 18.5l-4 1', gold, 1.9) +
    rail(gold),
  'curtain-royal': (paint) =>
    path('M3 8h10.5C13 15 9 18 6.5 20c2 3 2 6 1.5 9H3z', paint) +
    path('M29 8H18.5c.5 7 4.5 10 7 12-2 3-2 6-1.5 9h5z', paint) +
    line(
      'M6 11c0 5-.5 7-1.5 9M10 11c-.5 4-2 6-4 8M26 11c0 5 .5 7 1.5 9M22 11c.5 4 2 6 4 8',
      deep(paint, 0.3),
      0.8,
      0.7,
    ) +
    path('M2 4h28v5c-2.3 4.5-5.7 4.5-7 .5-2 5-5.7 5-7 0-1.3 5-5 5-7 0-1.3 4-4.7 4-7-.5z', deep(paint, 0.06)) +
    line('M2 9c2.3 4.5 5.7 4.5 7 .5 2 5 5.7 5 7 0 1.3 5 5 5 7 0 1.3 4 4.7 4 7-.5', gold, 1.3) +
    rod('M3 20l4.5 1M29 20l-4.5 1', gold, 1.9) +
    box(1.2, 2, 29.6, 3.4, 1.6, gold),
  'sewing-machine': (paint) =>
    box(2, 24.5, 28, 4.5, 1.5, darkWood) +
    path(
      'M4 7c0-1.7 1-2.7 2.7-2.7h17.8c3.2 0 4.5 1.7 4.5 4.7v15.5h-8V13H11v5H5.5v-5C4.5 12.5 4 12 4 11z',
      paint,
    ) +
    ball(27, 11, 3.4, steel) +
    ball(27, 11, 1.5, gold) +
    rod('M8.3 17v6.5', steel, 1.2) +
    box(5.5, 22.6, 12, 2.2, 1, steel) +
    box(16, 1.5, 4, 3.6, 0.8, '#ff6f91') +
    line('M8 8.5h9', gold, 1.2) +
    shine('M7 6.3h8', 0.8, 0.6),
  pincushion: (paint) =>
    oval(16, 20, 12, 8.5, paint) +
    line('M16 11.8c-5 3-6 12-2 16.5M16 11.8c5 3 6 12 2 16.5', deep(paint, 0.35), 0.9, 0.6) +
    [
      [9, 14, 6, 6, '#ffd23d'],
      [15, 12, 15, 3.5, '#4ab8ff'],
      [22, 14, 26, 6.5, '#7ad15b'],
    ]
      .map(
        ([x, y, tipX, tipY, colour]) =>
          line(`M${x} ${y}L${tipX} ${tipY}`, steel, 0.9) +
          ball(Number(tipX), Number(tipY), 1.9, String(colour)),
      )
      .join(''),
  faucet: (paint) =>
    rod('M15 27V12c0-4 2-5.5 5-5.5s5.5 1.5 5.5 5.5v3', paint, 4.2) +
    box(9, 25.5, 12, 3.5, 1.5, deep(paint, 0.1)) +
    rod('M7 17.5h7', paint, 2.2) +
    ball(6.5, 17.5, 2.5, pale(paint, 0.2)) +
    box(23, 14.5, 5, 2.2, 1, deep(paint, 0.15)),
  'faucet-old': (paint) =>
    rod('M4 16h16c4 0 5.5 2 5.5 6v1', paint, 5) +
    box(2, 12, 3.5, 8, 1.2, deep(paint, 0.15)) +
    rod('M14 15V9', paint, 2.6) +
    rod('M8.5 8h11', '#ef5350', 2.8) +
    box(22.5, 22, 6, 2.4, 1, deep(paint, 0.15)),
  'faucet-pair': (paint) =>
    rod('M6 25h20', paint, 4) +
    rod('M16 24V11c0-3 1.5-4.5 3.5-4.5S23 8 23 11v2', paint, 3.6) +
    rod('M7 24v-5M25 24v-5', paint, 2.4) +
    rod('M4 17.5h6', '#ef5350', 2.8) +
    rod('M22 17.5h6', '#3f9bf0', 2.8) +
    box(20.8, 12.5, 4.4, 2, 0.9, deep(paint, 0.15)) +
    box(4.5, 25.5, 23, 3, 1.4, deep(paint, 0.1)),
  'faucet-shower': (paint) =>
    rod('M10 28V8c0-3 1.5-4.5 4-4.5h5c2.5 0 3.5 1.5 3.5 4', paint, 2.6) +
    path('M16 12c0-3 3-5 6.5-5s6.5 2 6.5 5z', paint) +
    line('M18.5 14.5v3M22.5 14.5v4.5M26.5 14.5v3M20.5 20v3M24.5 20.5v3', '#58c4ff', 1.5) +
    box(6, 19.5, 8, 4, 2, paint) +
    rod('M3.5 21.5h3', gold, 2.6),
  leak: () =>
    [
      'M26 19c2 3 3 4.2 3 6a3 3 0 0 1-6 0c0-1.8 1-3 3-6z',
      'M5 20c1.3 2 2 3 2 4.2a2 2 0 0 1-4 0c0-1.2.7-2.2 2-4.2z',
    ]
      .map((d) => path(d, '#4cb7ff'))
      .join('') + line('M14 9l2.5 3-2 2.5 2.5 3', '#3a2a44', 1.1, 0.8),
  gasket: (paint) =>
    `<path fill-rule="evenodd" d="M16 5a11 11 0 1 0 0 22 11 11 0 0 0 0-22zm0 6a5 5 0 1 1 0 10 5 5 0 0 1 0-10z" fill="${deep(paint, 0.1)}"/>` +
    line('M8.5 13c1.2-3 4-5 7.5-5', pale(paint, 0.5), 1.4),
  pipe: (paint) => rod('M7 25 25 7', paint, 7) + rod('M5 22l5 5M22 5l5 5', deep(paint, 0.08), 3.6),
  elbow: (paint) =>
    rod('M8 27V16c0-5 3-8 8-8h11', paint, 7.4) + rod('M3.5 25h9M24.5 3.5v9', deep(paint, 0.08), 3.6),
  valve: (paint) =>
    rod('M3 23h26', steel, 6) +
    rod('M4 19v8M28 19v8', steel, 3) +
    rod('M16 22V12', steel, 3) +
    `<circle cx="16" cy="10" r="7" fill="none" stroke="${deep(paint, 0.1)}" stroke-width="2.8"/>` +
    rod('M10 10h12M16 4v12', paint, 1.8) +
    ball(16, 10, 2, gold),
  siphon: (paint) =>
    rod('M10 3v15c0 4 2 6.5 5.5 6.5S21 22 21 18v-4h8', paint, 4.6) +
    box(6, 5.5, 8, 3.4, 1.2, deep(paint, 0.12)) +
    box(17, 14.5, 8, 3.4, 1.2, deep(paint, 0.12)) +
    box(11, 24.5, 9, 4, 1.5, deep(paint, 0.12)),
  washbasin: (paint) =>
    path('M12 19h8l1.5 10h-11z', deep(paint, 0.08)) +
    rod('M16 12V7c0-2 3.5-2 3.5 0v1', steel, 2) +
    path('M3 12h26c0 6-4 9.5-9 9.5h-8C7 21.5 3 18 3 12z', paint) +
    oval(16, 12, 13.5, 2.8, pale(paint, 0.3)) +
    oval(16, 12.2, 10, 1.7, '#6cc6f5'),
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
      times(4, (i) => box(4.3 + i * 6 - (row % 2) * 1, 9.5 + row * 4.8, 5.3, 4, 0.7, pale(paint, 0.14))),
    ) +
    path('M8.5 28.5V19c0-4.5 3-7 7.5-7s7.5 2.5 7.5 7v9.5z', '#3c2233') +
    contents +
    box(1.5, 4, 29, 4.4, 1.6, wood) +
    box(1.5, 27.8, 29, 2.4, 1, steel),
  mirror: (paint) =>
    box(4, 21, 24, 8, 2, paint) +
    drawer(6, 23, 9, 4, paint) +
    drawer(17, 23, 9, 4, paint) +
    oval(16, 11.5, 11, 10.5, paint) +
    oval(16, 11.5, 8.6, 8.2, '#bdeafc') +
    contents +
    shine('M11 10c.8-2.2 2-3.3 3.6-4', 1.3, 0.9),
};
