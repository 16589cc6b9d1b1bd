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

const facet = (d: string, colour: string) => `<path d="${d}" fill="${colour}"/>`;

const star = (x: number, y: number, outer: number, inner: number, points = 5) =>
  `M${times(points * 2, (i) => {
    const angle = (i * Math.PI) / points - Math.PI / 2;
    const radius = i % 2 ? inner : outer;
    return `${i ? 'L' : ''}${(x + radius * Math.cos(angle)).toFixed(2)} ${(y + radius * Math.sin(angle)).toFixed(2)}`;
  })}Z`;

const icing = (x: number, y: number, width: number, paint: string) =>
  path(`M${x} ${y}h${width}v3.5${times(4, () => `c0 3-${width / 4} 3-${width / 4} 0`)}z`, paint);

/** Treasure, music, sweets, winter and parties. */
export const fun: Record<string, Shape> = {
  gem: (paint) =>
    facet('M10 6h12l7 8-13 14L3 14z', paint) +
    facet('M10 6h12l-3 8h-6z', pale(paint, 0.55)) +
    facet('M10 6 3 14h10z', pale(paint, 0.25)) +
    facet('M22 6l7 8H19z', pale(paint, 0.1)) +
    facet('M13 14h6l-3 14z', pale(paint, 0.3)) +
    facet('M3 14h10l3 14z', deep(paint, 0.1)) +
    facet('M29 14H19l-3 14z', deep(paint, 0.3)),
  shard: (paint) =>
    facet('M16 4l6 9-3 15h-6l-3-15z', paint) +
    facet('M16 4l-6 9 6 2z', pale(paint, 0.4)) +
    facet('M16 4l6 9-6 2z', pale(paint, 0.15)) +
    facet('M10 13l6 2v13h-3z', deep(paint, 0.06)) +
    facet('M22 13l-6 2v13h3z', deep(paint, 0.28)),
  solar: (paint) =>
    rod('M16 20v8M10 28h12', steel, 2.2) +
    path('M7 5h18l4.5 16H2.5z', steel) +
    path('M8 6.5h16l3.7 13H4.3z', paint) +
    line('M13.2 6.5 11.8 19.5M18.8 6.5l1.4 13M7 11h18M5.7 15.3h20.6', '#cfe6ff', 0.8, 0.85) +
    flat('M8.5 6.5h6L8 19.5H4.5z', '#ffffff', 0.22),
  cell: (paint) =>
    turned(
      12,
      box(6, 6, 20, 20, 2, steel),
      box(7.5, 7.5, 17, 17, 1, paint),
      line('M16 7.5v17M7.5 16h17', '#cfe6ff', 0.9, 0.9),
      flat('M8 8h8L8 18z', '#ffffff', 0.25),
    ),
  bar: (paint) =>
    turned(
      -28,
      path(
        'M3 9l2 1.5L3 12l2 1.5L3 15l2 1.5L3 18l2 1.5L3 21l2 2h22l2-2-2-1.5 2-1.5-2-1.5 2-1.5-2-1.5 2-1.5-2-1.5 2-1.5-2-1H5z',
        paint,
      ),
      box(8, 10.5, 16, 11, 1.5, pale(paint, 0.6)),
      path('M17 10.5l-5 6.3h3.5L14.5 22l5.5-7h-3.5z', '#ffb300'),
    ),
  bolt: (paint) => path('M19 2 6 18h8l-2.5 12L26 13h-8.5z', paint) + shine('M17 6l-6 8', 1.3, 0.7),
  goblet: (paint) =>
    path('M9 4h14c.5 8-2 13-7 13S8.5 12 9 4z', paint) +
    rod('M16 16v8', paint, 2.6) +
    oval(16, 26.5, 6.5, 2.4, paint) +
    oval(16, 4.5, 7, 1.8, pale(paint, 0.4)) +
    shine('M11.5 8c.1 2 .6 3.5 1.5 5', 1.3, 0.6),
  wings: (paint) =>
    [1, -1]
      .map(
        (side) =>
          `<g transform="translate(16 0) scale(${side} 1)">${path('M6 19c8 1 10-5 10-13-3 3-6 3-10 4z', paint)}${path('M5 22c6 1 9-2 10.5-6-4 1-7 1-10.5 1z', pale(paint, 0.3))}</g>`,
      )
      .join(''),
  stamp: (paint) => ball(16, 16, 10, paint) + ball(16, 16, 7.8, pale(paint, 0.3)) + contents,
  question: (paint) =>
    `<text x="16" y="25.5" text-anchor="middle" font-family="Nunito" font-weight="900" font-size="27" fill="${paint}" stroke="#ffffff" stroke-width="2.4" paint-order="stroke" stroke-linejoin="round">?</text>`,
  star: (paint) => `${path(star(16, 17, 14, 7), paint)}${shine('M12.5 12.5l2-4.5', 1.3, 0.6)}`,
  vinyl: (paint) =>
    ball(16, 16, 13.5, '#3a3350') +
    [11.5, 9.6, 7.7]
      .map((r) => `<circle cx="16" cy="16" r="${r}" fill="none" stroke="#6b6288" stroke-width=".6"/>`)
      .join('') +
    flat('M16 16 6 7.5A13 13 0 0 1 12 3.5zM16 16l10 8.5a13 13 0 0 1-6 4z', '#ffffff', 0.16) +
    ball(16, 16, 5.6, paint) +
    ball(16, 16, 1.2, cream),
  'vinyl-sleeve': (paint) =>
    ball(20, 16, 10.5, '#3a3350') +
    ball(20, 16, 3.5, pale(paint, 0.4)) +
    box(2.5, 5, 20, 22, 1.6, paint) +
    contents +
    shine('M4.8 7.5v14', 1, 0.45),
  djconsole: (paint) =>
    box(1.5, 9, 29, 18, 3, '#4a4168') +
    box(1.5, 9, 29, 4, 2, '#6a5f92') +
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
  lid: (paint) =>
    path('M1.5 12C4 6 28 6 30.5 12v9c-4 3-25 3-29 0z', paint) +
    shine('M6 11c5-2 12-2.5 18-1', 1.3, 0.5) +
    box(13.5, 5.5, 5, 3, 1.3, gold),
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
  cauldron: (paint) =>
    box(7.5, 26, 4, 4, 1.3, ink) +
    box(20.5, 26, 4, 4, 1.3, ink) +
    path('M4 13c-3 9 2 16 12 16s15-7 12-16z', '#51456b') +
    shine('M6 18c0 2.5.8 4.5 2.2 6', 1.6, 0.35) +
    oval(16, 12.5, 13, 3.6, '#6f6190') +
    oval(16, 12.5, 10.8, 2.5, paint) +
    contents,
  'cauldron-lid': (paint) =>
    path('M3 12.5C4 6 28 6 29 12.5c-4 3.5-22 3.5-26 0z', paint) +
    ball(16, 6.5, 2, gold) +
    shine('M8 10.5c2-1.3 5-2 8-2', 1.2, 0.5),
  bowl: (paint) =>
    oval(16, 13, 13, 3.6, '#eafaff') +
    oval(16, 13.2, 11.5, 2.7, paint) +
    contents +
    see(0.92, path('M3 13.5c3 3.5 23 3.5 26 0 0 8-4 13.5-10 13.5h-6C7 27 3 21.5 3 13.5z', paint)) +
    oval(16, 28, 6, 1.7, '#dff3fb') +
    shine('M6.5 18c.6 2.5 1.7 4.2 3.3 5.5', 1.6, 0.7),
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
  pump: (paint) =>
    rod('M20 24c6 2 9-1 9.5-6', '#5a5470', 2.4) +
    rod('M14 12V4M8 4h12', ink, 2.4) +
    box(9.5, 10, 9, 16, 2, paint) +
    box(8, 9, 12, 3, 1.2, pale(paint, 0.4)) +
    box(5, 25, 18, 4, 1.6, ink) +
    shine('M12 14v8', 1.4, 0.6),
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
  heart: (paint) =>
    path(
      'M16 28C6 21 3 16.5 3 11.5 3 7.5 6 5 9.5 5c3 0 5 1.5 6.5 4 1.5-2.5 3.5-4 6.5-4C26 5 29 7.5 29 11.5 29 16.5 26 21 16 28z',
      paint,
    ) + shine('M7 12c0-2 1-3.3 2.8-3.6', 1.7, 0.7),
  bottle: (paint) =>
    box(12.5, 3, 7, 6, 1.2, gold) +
    path('M9 14c0-3 2-5 4-5h6c2 0 4 2 4 5v12c0 2-1 3-3 3h-8c-2 0-3-1-3-3z', paint) +
    box(10.8, 16, 10.4, 7, 1.4, pale(paint, 0.65)) +
    shine('M11.5 13c.2-1 .7-1.7 1.5-2', 1.2, 0.8),
  perfume: (paint) =>
    box(13, 4, 6, 5, 1.2, gold) +
    ball(25, 7.5, 3.4, deep(paint, 0.05)) +
    line('M19 7h3', gold, 1.5) +
    path('M11 9h10l6 8-4 12H9L5 17z', paint) +
    facet('M11 9h10l-2 8h-6z', pale(paint, 0.6)) +
    facet('M13 17h6l4 12H9z', pale(paint, 0.3)) +
    shine('M8 17.5l2.5 7', 1.1, 0.6),
  powderbox: (paint) =>
    path('M5 13C5 6 10 2.5 16 2.5S27 6 27 13z', paint) +
    oval(16, 9, 7.5, 5, '#c9f0fd') +
    oval(16, 20, 13, 8.5, paint) +
    oval(16, 19, 10, 6, '#ffdcc2') +
    oval(16, 18.5, 5, 2.8, pale(paint, 0.55)),
  mascara: (paint) =>
    turned(
      40,
      box(12.5, 15, 7, 15, 2, paint),
      box(12.5, 15, 7, 2.4, 0.8, gold),
      rod('M16 15v-3', steel, 1.5),
      path('M13.5 2c1.5-1 3.5-1 5 0l.8 9.5h-6.6z', ink),
    ),
  makeupbrush: (paint) =>
    turned(
      40,
      rod('M16 30V17', paint, 3),
      box(13, 12, 6, 6, 1, gold),
      path('M11.5 12.5C10 7 13 2 16 1.5c3 .5 6 5.5 4.5 11z', '#ffb3a0'),
    ),
  shadows: (paint) =>
    box(2.5, 7, 27, 18, 3, ink) +
    [
      [5, 9.5, paint],
      [13, 9.5, pale(paint, 0.4)],
      [21, 9.5, gold],
      [5, 17, '#b86bff'],
      [13, 17, '#ff8fb3'],
      [21, 17, '#66c8f2'],
    ]
      .map(([x, y, colour]) => box(Number(x), Number(y), 6, 5.5, 1.3, String(colour)))
      .join(''),
  medal: (paint) =>
    path('M7 2h7l3 11h-5z', '#4c8df0') +
    path('M25 2h-7l-3 11h5z', '#ef5a6f') +
    path(star(16, 20, 10.5, 9, 12), paint) +
    ball(16, 20, 7, pale(paint, 0.25)) +
    contents,
  fishrod: (paint) =>
    rod('M5 28 22 5', wood, 2.2) +
    line('M22 5c5 2 5 6 4 12', steel, 0.9) +
    contents +
    ball(26, 18, 2.6, paint),
  bird: (paint) =>
    rod('M6 29 17 13', wood, 2) +
    [20, 45, 70]
      .map(
        (turn) =>
          `<g transform="rotate(${turn} 17 13)">${path('M17 13c-3-3-3-8 0-12 3 4 3 9 0 12z', turn === 45 ? pale(paint, 0.4) : paint)}</g>`,
      )
      .join('') +
    ball(17, 13, 2, gold),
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
  'cake-layer': (paint) =>
    path('M5 16h22v9c0 2-5 4-11 4S5 27 5 25z', '#f6c98a') +
    path('M5 20c5 2.4 17 2.4 22 0v2.4c-5 2.4-17 2.4-22 0z', cream) +
    oval(16, 16, 11, 4, paint) +
    path('M5 16c0 4 3 5 3.5 2.5S12 21.5 13 20s4 3 5.5.5S22 22 23.5 19 27 19 27 16c-5 3-17 3-22 0z', paint) +
    contents,
  'cake-tall': (paint) =>
    box(3, 20, 26, 9, 2.6, pale(paint, 0.5)) +
    icing(3, 19.5, 26, paint) +
    box(7, 11, 18, 9, 2.2, pale(paint, 0.5)) +
    icing(7, 10.5, 18, paint) +
    contents,
  'cake-three': (paint) =>
    box(2.5, 22.5, 27, 7, 2, pale(paint, 0.55)) +
    icing(2.5, 21.5, 27, paint) +
    box(6.5, 15, 19, 7, 2, pale(paint, 0.55)) +
    icing(6.5, 14, 19, paint) +
    box(10.5, 8, 11, 7, 2, pale(paint, 0.55)) +
    icing(10.5, 7, 11, paint) +
    contents,
  dough: (paint) => oval(16, 20, 13, 8.5, paint) + oval(13.5, 16.5, 7, 4, pale(paint, 0.35)) + contents,
  cookie: (paint) => ball(16, 16, 12.5, paint) + contents,
  gingerbread: (paint) =>
    `<g>${line('M16 14v8M16 14.5 6.5 13M16 14.5 25.5 13M16 21l-5 7M16 21l5 7', paint, 7)}${ball(16, 8, 6, paint)}</g>` +
    line('M5 11v4M27 11v4M9 25l4 2.5M23 25l-4 2.5', '#ffffff', 1.3) +
    ball(13.8, 7.5, 1, ink) +
    ball(18.2, 7.5, 1, ink) +
    line('M13.8 10.5c1.3 1 3 1 4.4 0', '#ffffff', 1) +
    ball(16, 16, 1.2, '#ef5350') +
    ball(16, 20, 1.2, leaf),
  cane: (paint) =>
    line('M12 29V11c0-9 13-9 13 0v2', '#ffffff', 5.6) +
    `<path d="M12 29V11c0-9 13-9 13 0v2" fill="none" stroke="${paint}" stroke-width="5.6" stroke-dasharray="3.2 3.2"/>` +
    shine('M10.8 27V11', 0.9, 0.6),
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
  playcard: (paint) =>
    turned(6, box(6.5, 2.5, 19, 27, 2.4, '#ffffff'), box(8.3, 4.3, 15.4, 23.4, 1.5, paint), contents),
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
  coal: (paint) =>
    facet('M9 8l9-4 8 6 3 9-7 9-12 1-7-8 1-8z', paint) +
    facet('M9 8l9-4 2 8-8 4z', pale(paint, 0.3)) +
    facet('M20 12l6-2 3 9-7 2z', pale(paint, 0.14)) +
    facet('M12 16l8-4 2 9-6 8-6-1z', deep(paint, 0.2)) +
    facet('M9 8l3 8-2 12-7-8 1-8z', pale(paint, 0.06)),
  rocketbox: (paint) =>
    box(4, 15, 24, 14, 2, paint) + contents + line('M7 22h18', gold, 1.4) + ball(16, 22, 3.4, gold),
  paperball: (paint) =>
    facet('M10 5l9-1 8 6 2 9-6 8-10 2-9-6-1-9z', paint) +
    facet('M10 5l9-1-3 9-9 1z', pale(paint, 0.5)) +
    facet('M16 13l11-3 2 9-8 3z', deep(paint, 0.07)) +
    facet('M16 13l5 9-8 7-6-15z', deep(paint, 0.14)) +
    facet('M21 22l8-3-6 8-10 2z', deep(paint, 0.22)) +
    line('M10 5l6 8 5 9M7 14l9-1 11-3', deep(paint, 0.3), 0.6, 0.5),
  sheet: (paint) => facet('M4 8 24 4l4 19-20 5z', paint) + facet('M4 8 24 4 8 28z', pale(paint, 0.25)),
  kite: (paint) =>
    facet('M16 3 27 16 16 29 5 16z', paint) +
    facet('M16 3 5 16h11z', pale(paint, 0.45)) +
    facet('M16 3l11 13H16z', pale(paint, 0.2)) +
    facet('M5 16h11v13z', deep(paint, 0.05)) +
    facet('M27 16H16v13z', deep(paint, 0.22)),
  plane: (paint) =>
    facet('M2 17 30 4 21 27z', paint) +
    facet('M2 17 30 4 12 20z', pale(paint, 0.45)) +
    facet('M12 20 30 4 14 28z', deep(paint, 0.25)) +
    facet('M14 28l3-6.5L30 4z', pale(paint, 0.15)),
  boat: (paint) =>
    facet('M2 18h28l-6 10H8z', paint) +
    facet('M16 4l9 14H7z', pale(paint, 0.4)) +
    facet('M16 4l9 14h-9z', deep(paint, 0.06)) +
    facet('M2 18l6 10h8L9 18z', pale(paint, 0.2)) +
    facet('M30 18l-6 10h-8l7-10z', deep(paint, 0.2)),
  fish: (paint) =>
    facet('M3 16 14 6l10 10-10 10z', paint) +
    facet('M3 16 14 6v10z', pale(paint, 0.45)) +
    facet('M14 6l10 10H14z', pale(paint, 0.2)) +
    facet('M14 26l10-10H14z', deep(paint, 0.18)) +
    facet('M22 16l8-8v16z', deep(paint, 0.06)) +
    facet('M22 16l8-8v8z', pale(paint, 0.3)) +
    ball(9, 14.5, 1.2, ink),
  bunny: (paint) =>
    facet('M9 2l5 11H8zM22 2l-4 11h6z', pale(paint, 0.25)) +
    facet('M6 14 16 10l10 4-2 11-8 4-8-4z', paint) +
    facet('M6 14 16 10v19l-8-4z', pale(paint, 0.4)) +
    ball(12, 18, 1.1, ink) +
    ball(20, 18, 1.1, ink) +
    facet('M14.5 21h3L16 23z', '#ff6f91'),
  crane: (paint) =>
    facet('M12 17 4 4l13 9z', pale(paint, 0.45)) +
    facet('M18 16 29 3l-5 17z', paint) +
    facet('M12 17l6-4 6 7-8 7z', deep(paint, 0.1)) +
    facet('M13 18 2 24l12 2z', pale(paint, 0.2)) +
    facet('M2 24l-1-5 4 3z', deep(paint, 0.2)) +
    facet('M16 27l8-7 7 4z', deep(paint, 0.24)) +
    facet('M12 17l6-4-2 14z', pale(paint, 0.3)),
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
  umbrella: (paint) =>
    rod('M16 14v11c0 3.5-5 3.5-5 .5', wood, 2) +
    path('M2 16C3 8 9 3.5 16 3.5S29 8 30 16c-3-2.3-6-2.3-9 0-3-2.3-7-2.3-10 0-3-2.3-6-2.3-9 0z', paint) +
    path('M11 16c0-6 2-10.5 5-12.5 3 2 5 6.5 5 12.5-3-2.3-7-2.3-10 0z', pale(paint, 0.4)),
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
  ball: (paint) => ball(16, 16, 12.5, paint) + contents,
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
  mug: (paint) =>
    line('M23 14c8-1 7 10-1 10', deep(paint, 0.1), 2.8) +
    path('M4 10h20v13c0 4-2.5 6-6 6h-8c-3.5 0-6-2-6-6z', paint) +
    oval(14, 10, 10, 3.2, pale(paint, 0.5)) +
    oval(14, 10.2, 8.4, 2.3, '#8a5238') +
    shine('M7 15v8', 1.5, 0.45) +
    contents,
  santahat: (paint) =>
    path('M5 23C6 10 12 4 20 5c5 .7 7 5 8 10l-3.5 1c-1-2.5-2-4-3.5-4.5 3 3.5 4 7 4.5 11.5z', paint) +
    ball(26, 17.5, 3.4, '#ffffff') +
    box(2.5, 21, 26, 7, 3.5, '#ffffff') +
    shine('M10 16c1-3 2.5-5 4.5-6.5', 1.4, 0.4),
};
