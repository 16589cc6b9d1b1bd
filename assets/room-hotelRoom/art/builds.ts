import type { Paint } from '#assets/rooms/art/paints';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  glow,
  type Kit,
  legs,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { opening, window } from '#tools/art/rooms/builds/windows';
import { disc, oval, path } from '#tools/art/ui/draw';

const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const water: Paint = ['#d6f7fa', '#8fdbe8', '#55b3cf'];
const foam: Paint = ['#ffffff', '#f2fbff', '#cfe8f2'];
const GLASS = { view: 'sea', width: 196, height: 124 } as const;

/** A shell with ribs that open upwards. */
const scallop = (width: number, height: number, light: string, deep: string, edge: string): string => {
  const rib = (i: number) => {
    const turn = ((i - 4) / 4) * 1.25;
    return [Math.sin(turn) * width * 0.5, -height * 0.12 - Math.cos(turn) * height * 0.8] as const;
  };
  const ribs = Array.from({ length: 9 }, (_, i) => i);
  const r = width * 0.1;
  return (
    path(`M${-width * 0.16} 0H${width * 0.16}L${width * 0.1} ${-height * 0.2}H${-width * 0.1}Z`, {
      fill: deep,
      stroke: edge,
      thick: 4,
    }) +
    ribs
      .map((i) => {
        const [x, y] = rib(i);
        return path(`M0 ${-height * 0.04}L${x} ${y}`, { stroke: edge, thick: r * 2.3 + 7 });
      })
      .join('') +
    ribs
      .map((i) => {
        const [x, y] = rib(i);
        return (
          path(`M0 ${-height * 0.04}L${x} ${y}`, { stroke: i % 2 ? deep : light, thick: r * 2.3 }) +
          path(`M${x * 0.3} ${y * 0.36}L${x * 0.94} ${y * 0.96}`, {
            stroke: '#ffffff',
            thick: 3,
            opacity: 0.7,
          })
        );
      })
      .join('')
  );
};

const weave = (width: number, height: number, colour: string): string =>
  along(Math.round(width / 9), width)
    .map((x) => path(`M${x} ${-height + 3}V-3`, { stroke: colour, thick: 1.6, opacity: 0.7 }))
    .join('') +
  along(Math.round(height / 9), height)
    .map((y) =>
      path(`M${-width / 2 + 3} ${-height / 2 + y}H${width / 2 - 3}`, {
        stroke: colour,
        thick: 1.6,
        opacity: 0.7,
      }),
    )
    .join('');

const cane = (
  at: readonly [number, number, number],
  width: number,
  height: number,
  paint: Paint,
): Solid[] => [
  block(at, [width, height, 4], [paint[0], paint[0], paint[1]], 2),
  card([at[0], at[1], at[2] + 3], width, height, () => weave(width, height, paint[2])),
];

/** The raised floor below the bath. */
const step =
  (top: (kit: Kit) => Solid[]): Build =>
  (kit) => [block([0, 0, 0], [318, 9, 170], kit.main, 2), ...top(kit)];

const curtains =
  (cloth: (kit: Kit, x: number, i: number) => Solid[], more?: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    block([0, 136, 12], [284, 5, 5], kit.trim, 2),
    ...[-1, 1].flatMap((side) => [
      ball([side * 144, 133, 12], 5.4, kit.trim),
      ...along(4, 48).flatMap((x, i) => cloth(kit, side * 116 + x, i)),
    ]),
    ...(more?.(kit) ?? []),
  ];

/** The mattress lies bare until there is linen. */
const bed =
  (frame: (kit: Kit) => Solid[]): Build =>
  (kit) => [...frame(kit), block([0, 28, 0], [164, 14, 190], ['#ffffff', '#f5efe6', '#d9cfc4'], 5)];

/** Puts the same lamp or table on each side of the bed. */
const pair = (thing: Solid[]): Solid[] => [-116, 116].flatMap((x) => moved(thing, [x, 0, -68]));

const sheet =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [block([0, -14, 0], [169, 17, 193], kit.main, 4), ...more(kit)];

const tub =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...body(kit),
    // The old bath has a hole, and no water.
    ...(kit.isOld
      ? [ball([-20, 14, 34], 11, ['#4a4048', '#3a3038', '#2c242c'], 0.9)]
      : [
          block([0, 50, 0], [126, 4, 44], water, 2),
          ...[-46, -30, -12, 8, 26, 44].map((x, i) =>
            ball([x, 50, (i % 2) * 12], 9 + (i % 3) * 3, foam, 0.8),
          ),
        ]),
    drum([66, 52, -18], 2.6, 34, kit.trim),
    block([57, 82, -18], [22, 5, 5], kit.trim, 2),
  ];

const robe =
  (draw: (kit: Kit) => string): Build =>
  (kit) => [
    block([0, 104, 3], [22, 5, 5], kit.trim, 2),
    ball([0, 99, 8], 4, kit.trim),
    card([0, 0, 9], 60, 104, () => draw(kit)),
  ];

const robeShape = (fill: string, edge: string, belt: string, length = 0): string =>
  path(`M-12 -98L-28 -88L-34 -40L-22 -38L-20 -62L-25 ${-8 + length}H25L20 -62L22 -38L34 -40L28 -88L12 -98Z`, {
    fill,
    stroke: edge,
    thick: 2.4,
  }) +
  path(`M-12 -98L2 -60L0 ${-10 + length}M12 -98L2 -60`, { stroke: edge, thick: 3.4 }) +
  path('M-21 -56H21M6 -56L10 -34M2 -56L0 -38', { stroke: belt, thick: 5 });

const cart =
  (frame: (kit: Kit) => Solid[], low: readonly string[]): Build =>
  (kit) => [
    ...[-40, 40].flatMap((x) => [drum([x, 0, 16], 6, 5, kit.trim), drum([x, 0, -16], 6, 5, kit.trim)]),
    ...frame(kit),
    block([0, 64, 0], [104, 5, 50], kit.main, 3),
    block([0, 18, 0], [96, 4, 44], kit.main, 2),
    ...low.map((name, i) => prop(name, -26 + i * 26, 22, 8, 24)),
  ];

/** A teapot glued together from the pieces of two broken ones. The cracks are golden. */
const pot = (x: number, y: number, z: number, size = 1): Solid =>
  card([x, y, z], 62 * size, 48 * size, (ink) => {
    const body = ink.down('#ffffff', '#f3efe8', '#cfd6e4');
    const blossom = (bx: number, by: number) =>
      [0, 72, 144, 216, 288]
        .map((turn) => {
          const a = (turn * Math.PI) / 180;
          return disc(bx + Math.cos(a) * 3.2, by + Math.sin(a) * 3.2, 2.3, { fill: '#4d8fd6' });
        })
        .join('') + disc(bx, by, 1.8, { fill: '#ffd873' });
    return `<g transform="scale(${size})">${[
      path('M17 -24Q32 -28 28 -14Q25 -7 16 -9', { stroke: '#f2705f', thick: 4.4 }),
      path('M-17 -12Q-26 -14 -27 -28L-33 -29', { stroke: '#dfe6f2', thick: 6 }),
      oval(0, -16, 20, 16, { fill: body }),
      path('M-10 -31Q0 -39 10 -31Z', { fill: '#8cc3f2' }),
      disc(0, -37, 3.2, { fill: '#f5c44e' }),
      blossom(-9, -18),
      blossom(8, -12),
      blossom(6, -23),
      path('M-2 -32L2 -24L-3 -17L3 -10L0 -1M2 -24L12 -29M-3 -17L-17 -11M3 -10L15 -6', {
        stroke: '#e5a72e',
        thick: 1.5,
      }),
    ].join('')}</g>`;
  });

const tea = (x: number, more: Solid[]): Solid[] => [
  block([0, 0, 0], [66, 2, 36], ['#ffffff', '#f4ede2', '#d6c8b4'], 1),
  pot(x, 2, 0, 0.95),
  prop('teacup-without-handle', x + 30, 2, 14, 14),
  ...more,
];

const suitcase = ({ main, trim, accent }: Kit): Solid[] => [
  block([0, 0, 0], [66, 46, 24], main, 5),
  ...[-20, 20].flatMap((x) => [
    block([x, 2, 13], [6, 42, 2], accent, 0.8),
    block([x, 46, 0], [6, 1, 22], accent, 0.5),
  ]),
  block([0, 46, 0], [20, 5, 5], accent, 2),
  ball([0, 26, 13], 3, trim),
  prop('red-heart', 6, 8, 14, 12),
];
/** Rudur's suitcase looks the same in every style. */
const luggage: Solid[] = suitcase({
  main: ['#ff9f8a', '#f2705f', '#c2474a'],
  trim: ['#fff0a8', '#f5c44e', '#bd8320'],
  accent: ['#b57a50', '#8c5535', '#5f3623'],
  isOld: false,
});

/** A towel stand next to the bath. */
const towelStand =
  (towels: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...[-27, 27].flatMap((x) => [
      block([x, 0, 0], [6, 4, 34], kit.main, 1.5),
      drum([x, 4, 0], 2.4, 128, kit.main),
      ball([x, 130, 0], 4, kit.main),
    ]),
    ...towels(kit),
  ];

export const builds: Builds = {
  breakfastTray: ({ main, trim, accent }) => [
    block([0, 0, 0], [64, 4, 38], main, 2),
    drum([-14, 4, 0], 15, 2, accent),
    drum([-14, 6, 0], 13, 11, trim, 5),
    ball([-14, 16, 0], 3, trim),
    prop('croissant', 12, 4, 4, 20),
    prop('rose', 24, 4, -4, 26),
  ],
  /** A shell on the wall behind the bath. */
  shell: ({ main, trim, accent }) => [
    card([0, 0, 2], 330, 212, () => scallop(270, 200, main[0], accent[0], trim[1])),
    ball([0, 10, 6], 15, ['#ffffff', '#fdeff2', '#d9c6dc']),
    drum([0, 128, 14], 3, 34, trim),
    drum([0, 120, 20], 22, 8, trim, 8),
  ],
  door: ({ main, trim, accent }) => [
    block([0, 0, 2], [108, 208, 5], trim, 2),
    block([0, 0, 5], [92, 200, 4], main, 2),
    ...[14, 104].map((y) => block([0, y, 8], [70, y > 90 ? 56 : 78, 2], [main[0], main[0], main[1]], 3)),
    ball([36, 92, 11], 5, accent),
    card([0, 168, 10], 40, 24, () =>
      [
        oval(0, -11, 20, 12, { fill: accent[1] }),
        path('M-9 -17H-1L-6 -5M5 -14L9 -17V-5', { stroke: '#5f3623', thick: 3 }),
      ].join(''),
    ),
    card(
      [36, 58, 11],
      18,
      32,
      () =>
        path('M-7 -2H7V-24L0 -31L-7 -24Z', { fill: '#ff9f8a' }) +
        path('M-3 -14H3M-3 -9H3', { stroke: '#ffffff', thick: 1.8 }),
    ),
  ],
  /** A picture of a waterfall. It hides a valve in the wall; the valve's copper pipe shows on the right. */
  waterfall: ({ main }) => [
    block([0, 0, 3], [72, 62, 4], main, 2),
    card([0, 5, 6], 60, 52, (ink) =>
      [
        path('M-30 0H30V-52H-30Z', { fill: ink.down('#bfe8f5', '#eafaff') }),
        path('M-30 0V-40L-10 -36V-8H10V-36L30 -42V0Z', { fill: '#6c9668' }),
        path('M-9 -38H9V-6H-9Z', { fill: '#ffffff' }),
        path('M-4 -36V-8M3 -36V-8', { stroke: '#8fcdea', thick: 2.4 }),
        oval(0, -5, 17, 5, { fill: '#8fdbe8' }),
      ].join(''),
    ),
    drum([42, 8, 4], 3, 18, ['#ffc7a0', '#e08a5c', '#a3522f']),
  ],
  bell: ({ main, trim }) => [
    drum([0, 0, 0], 68, 12, trim),
    drum([0, 12, 0], 58, 14, main, 54),
    ball([0, 0, 0], 54, main, 0.86),
    drum([0, 90, 0], 5, 12, main),
    ball([0, 98, 0], 10, main, 0.7),
  ],

  mosaicStep: step(({ trim, accent }) =>
    along(12, 306).flatMap((x, i) =>
      along(6, 158).map((z, k) =>
        block([x, 9, z], [22, 0.6, 22], (i + k) % 3 === 0 ? accent : (i + k) % 3 === 1 ? trim : water, 1),
      ),
    ),
  ),
  marbleStep: step(({ main, trim, accent }) => [
    block([0, 2, 85], [320, 4, 3], trim, 1),
    ...along(5, 306).flatMap((x, i) =>
      along(3, 160).map((z, k) => block([x, 9, z], [58, 0.6, 50], (i + k) % 2 ? accent : main, 1)),
    ),
  ]),
  deckStep: step(({ main, trim, accent }) => [
    ...along(9, 164).map((z) => block([0, 9, z], [312, 1.5, 15], main, 1)),
    block([0, 2, 86], [320, 5, 3], trim, 1),
    ...[-150, 150].map((x) => ball([x, 4, 86], 7, accent)),
  ]),

  caneWindow: window.shutters(GLASS),
  grandWindow: (kit) => [
    ...window.bars(GLASS, 4, 2)(kit),
    block([0, 124, 6], [226, 9, 12], kit.trim, 3),
    card([0, 131, 8], 80, 30, () => scallop(44, 30, kit.main[0], kit.main[1], kit.trim[1])),
  ],
  shipWindow: ({ main, trim, accent }) =>
    [-68, 0, 68].flatMap((x) => [
      ...(x === 0 ? [opening(GLASS)] : []),
      card([x, 24, 5], 72, 78, () =>
        [
          path(`M-36 26V-102H36V26ZM-29 -39A29 29 0 0 0 29 -39A29 29 0 0 0 -29 -39Z`, {
            fill: accent[1],
          }).replace('<path', '<path fill-rule="evenodd"'),
          disc(0, -39, 31, { stroke: trim[1], thick: 7 }),
          ...[0, 60, 120, 180, 240, 300].map((turn) =>
            disc(Math.cos((turn * Math.PI) / 180) * 31, -39 + Math.sin((turn * Math.PI) / 180) * 31, 2.2, {
              fill: trim[2],
            }),
          ),
        ].join(''),
      ),
      ...(x === 0
        ? [-4, 124].map((y) => block([0, y, 5], [214, 8, 8], main, 2))
        : [block([x * 1.54, 0, 5], [8, 126, 8], main, 2)]),
    ]),
  airyCurtains: curtains(({ main, accent }, x, i) => [
    block([x, -46, 13 + (i % 2) * 2], [13, 180, 4], i === 1 ? accent : main, 3),
  ]),
  velvetCurtains: curtains(
    ({ main }, x, i) => [block([x, -78, 13 + (i % 2) * 2], [14, 212, 5], main, 4)],
    ({ trim, accent, main }) => [
      ...along(7, 284).map((x, i) => drum([x, 112, 18], 5, 26, i % 2 ? accent : main, 20)),
      ...[-116, 116].map((x) => block([x, 10, 20], [54, 6, 5], trim, 2)),
    ],
  ),
  sailCurtains: curtains(
    ({ main, trim }, x, i) => [
      block([x, -20 + i * 3, 13 + (i % 2) * 2], [13, 154 - i * 3, 4], i % 2 ? trim : main, 2),
    ],
    () => [-116, 116].map((x) => prop('anchor', x, 40, 20, 26)),
  ),

  caneFans: ({ main, trim, accent }) =>
    [
      [-26, 6, 40, main],
      [28, 20, 34, accent],
      [2, 48, 44, trim],
    ].map(([x, y, size, paint]) =>
      card([x as number, y as number, 4], 50, 50, () => {
        const [light, base, deep] = paint as Paint;
        const r = (size as number) / 2;
        return (
          disc(0, -r, r, { fill: base, stroke: deep, thick: 2 }) +
          disc(0, -r, r * 0.68, { stroke: light, thick: 3 }) +
          disc(0, -r, r * 0.34, { stroke: deep, thick: 2.4 })
        );
      }),
    ),
  goldMirror: ({ main, accent }) => [
    card([0, 0, 4], 76, 94, (ink) =>
      [
        ...Array.from({ length: 16 }, (_, i) => {
          const a = (i / 16) * 2 * Math.PI;
          const far = i % 2 ? 42 : 34;
          return path(`M0 -44L${Math.cos(a) * far} ${-44 + Math.sin(a) * far}`, {
            stroke: main[1],
            thick: 4,
          });
        }),
        disc(0, -44, 26, { fill: main[1] }),
        disc(0, -44, 21, { fill: ink.down('#f4fdff', '#bfe0ec') }),
        path('M-12 -38L4 -56M-2 -34L12 -50', { stroke: accent[0], thick: 3, opacity: 0.8 }),
      ].join(''),
    ),
  ],
  lifeRing: ({ main, trim, accent }) => [
    card([0, 4, 5], 80, 80, () =>
      [
        disc(0, -38, 27, { stroke: main[1], thick: 17 }),
        ...[0, 90, 180, 270].map((turn) =>
          path('M0 -19V-35', { stroke: trim[0], thick: 12, move: `translate(0 -38) rotate(${turn + 45})` }),
        ),
        disc(0, -38, 38, { stroke: accent[1], thick: 2.4 }),
      ].join(''),
    ),
  ],

  caneHead: ({ main, accent, isOld }) => [
    ...cane([0, 0, 4], 150, 74, main),
    ...[-78, 78].map((x) => drum([x, -30, 5], 4, 112, main)),
    block([0, 72, 5], [162, 7, 7], main, 3),
    card([0, 74, 8], 90, 40, () => scallop(60, 36, accent[0], accent[1], isOld ? accent[2] : main[1])),
  ],
  velvetHead: ({ main, trim, accent }) => [
    block([0, -20, 4], [182, 106, 6], trim, 20),
    block([0, -14, 8], [168, 94, 6], main, 18),
    ...[14, 40, 64].flatMap((y, k) =>
      along(6 - (k % 2), 150 - (k % 2) * 26).map((x) => ball([x, y, 12], 2.8, accent)),
    ),
  ],
  wheelHead: ({ main, trim, accent }) => [
    block([0, -20, 4], [176, 70, 6], main, 4),
    block([0, 48, 5], [184, 8, 9], accent, 3),
    card([0, 34, 10], 96, 96, () =>
      [
        ...[0, 45, 90, 135].map((turn) =>
          path('M0 -42V42', { stroke: trim[1], thick: 6, move: `translate(0 -38) rotate(${turn})` }),
        ),
        disc(0, -38, 26, { stroke: trim[1], thick: 9 }),
        disc(0, -38, 26, { stroke: accent[1], thick: 2 }),
        disc(0, -38, 8, { fill: accent[1] }),
      ].join(''),
    ),
  ],

  caneLamps: ({ main, trim, isOld }) =>
    [-72, 0, 72].flatMap((x, i) => [
      drum([x, -26 - (i % 2) * 16, 0], 1, 26 + (i % 2) * 16, trim),
      drum([x, -50 - (i % 2) * 16, 0], 28, 26, main, 7),
      ...along(6, 48).map((at) =>
        drum([x + at, -50 - (i % 2) * 16, 14], 0.7, 18, [main[2], main[2], main[2]]),
      ),
      ...(isOld ? [] : [ball([x, -56 - (i % 2) * 16, 0], 8, warm), glow([x, -48 - (i % 2) * 16, 4], 62)]),
    ]),
  crystals: ({ main, accent, trim, isOld }) => [
    drum([0, -30, 0], 1.6, 30, main),
    ...[0, 1, 2].flatMap((tier) => [
      drum([0, -38 - tier * 17, 0], 66 - tier * 21, 4, main),
      ...along(11 - tier * 3, 126 - tier * 42).map((x, i) =>
        drum([x, -51 - tier * 17, 30 - Math.abs(x) * 0.3], 1, 14, i % 2 ? trim : accent, 4),
      ),
    ]),
    ...(isOld ? [] : [glow([0, -44, 24], 120)]),
  ],
  shipLamps: ({ main, trim, isOld }) => [
    block([0, -8, 0], [190, 8, 12], trim, 3),
    ...[-74, 0, 74].flatMap((x) => [
      drum([x, -16, 0], 3, 10, main),
      drum([x, -24, 0], 17, 10, main, 6),
      drum([x, -44, 0], 10, 20, isOld ? main : warm, 12),
      drum([x, -48, 0], 13, 5, trim),
      ...(isOld ? [] : [glow([x, -34, 6], 54)]),
    ]),
  ],

  basketPalm: ({ main, accent, isOld }) => [
    drum([0, 0, 0], 22, 34, main, 27),
    drum([0, 14, 0], 26, 6, accent, 27),
    ...(isOld
      ? [leaves(0, 32, 4, 20, ['#9fd688', '#62ae62', '#3c7d50'], [], 3)]
      : [prop('palm-tree', 0, 28, 4, 124)]),
  ],
  urnPalm: ({ main, trim }) => [
    drum([0, 0, 0], 20, 6, trim),
    drum([0, 6, 0], 9, 12, main, 12),
    drum([0, 18, 0], 14, 30, main, 27),
    drum([0, 46, 0], 30, 5, trim),
    card([0, 50, 3], 90, 92, () =>
      [-64, -42, -20, 0, 20, 42, 64]
        .map((turn, i) =>
          path('M0 0Q-13 -46 0 -88Q13 -46 0 0Z', {
            fill: i % 2 ? '#62ae62' : '#3c8d5a',
            move: `rotate(${turn})`,
          }),
        )
        .join(''),
    ),
  ],
  barrelPalm: ({ main, trim }) => [
    drum([0, 0, 0], 20, 18, main, 25),
    drum([0, 18, 0], 26, 5, trim),
    drum([0, 23, 0], 25, 17, main, 21),
    card([0, 38, 3], 100, 110, () =>
      [-50, -24, 4, 30, 56]
        .map(
          (turn, i) =>
            path(`M0 0V-${62 + (i % 2) * 16}`, {
              stroke: '#3c7d50',
              thick: 3.4,
              move: `rotate(${turn * 0.7})`,
            }) +
            path(
              `M0 -${48 + (i % 2) * 16}Q-26 -${62 + (i % 2) * 16} 0 -${96 + (i % 2) * 12}Q26 -${62 + (i % 2) * 16} 0 -${48 + (i % 2) * 16}Z`,
              {
                fill: i % 2 ? '#9fd688' : '#62ae62',
                move: `rotate(${turn * 0.7})`,
              },
            ),
        )
        .join(''),
    ),
  ],

  shellLamps: ({ main, trim, accent }) =>
    pair([
      ...legs(42, 36, 44, main, 4),
      ...cane([0, 12, 16], 38, 26, main),
      block([0, 42, 0], [48, 5, 40], main, 2),
      drum([0, 47, 0], 9, 24, accent, 5),
      card([0, 68, 4], 56, 40, () => scallop(42, 36, trim[0], '#ffe9c0', main[1])),
      glow([0, 88, 8], 52),
    ]),
  grandLamps: ({ main, trim, accent }) =>
    pair([
      drum([0, 0, 0], 20, 5, trim),
      drum([0, 5, 0], 5, 36, trim),
      drum([0, 41, 0], 24, 5, main),
      ball([0, 46, 0], 10, accent),
      drum([0, 66, 0], 2, 8, trim),
      drum([0, 72, 0], 23, 26, ['#fff8e4', '#ffe9c0', '#f0c890'], 13),
      glow([0, 82, 8], 56),
    ]),
  lighthouses: ({ main, trim, accent }) =>
    pair([
      block([0, 0, 0], [44, 46, 38], main, 3),
      block([0, 26, 19], [34, 3, 2], trim, 1),
      ...[0, 1, 2, 3].map((i) => drum([0, 46 + i * 10, 0], 12 - i, 10, i % 2 ? trim : accent, 11 - i)),
      drum([0, 86, 0], 7, 10, warm),
      drum([0, 96, 0], 11, 9, accent, 2),
      glow([0, 91, 8], 50),
    ]),

  caneBed: bed(({ main }) => [
    ...legs(166, 192, 24, main, 9),
    block([0, 16, 0], [172, 14, 196], main, 5),
    ...cane([0, 4, 99], 156, 30, main),
  ]),
  grandBed: bed(({ main, trim, accent }) => [
    ...[-74, 74].map((x) => ball([x, 0, 92], 9, trim)),
    block([0, 12, 0], [176, 20, 198], main, 6),
    block([0, 28, 99], [180, 6, 5], trim, 2),
    ...along(8, 164).map((x) => block([x, 10, 100], [20, 19, 4], accent, 7)),
  ]),
  boatBed: bed(({ main, trim, accent }) => [
    block([0, 0, 0], [176, 30, 198], main, 14),
    block([0, 26, 0], [184, 7, 206], trim, 4),
    ...[-52, 0, 52].map((x) => ball([x, 6, 98], 8, accent)),
  ]),
  sheet: sheet(({ trim }) => [block([0, -12, 97], [168, 3, 1], trim, 0.5)]),
  laceSheet: sheet(({ trim }) => along(15, 168).map((x) => ball([x, -18, 94], 6, trim, 0.9))),
  stripedSheet: sheet(({ trim }) => along(7, 156).map((x) => block([x, -13, 0], [7, 16.6, 194], trim, 1))),
  wavyQuilt: ({ main, trim, accent }) => [
    block([0, -20, 26], [176, 27, 144], main, 9),
    ...[-10, 24, 58].map((z, i) => block([0, 6.5, z], [164, 1.4, 9], i % 2 ? accent : trim, 0.6)),
    block([0, 3, -38], [178, 9, 24], trim, 4),
  ],
  buttonQuilt: ({ main, trim, accent }) => [
    block([0, -16, 26], [176, 24, 142], main, 9),
    ...along(5, 160).flatMap((x) => [-14, 22, 58].map((z) => ball([x, 7, z], 3, trim))),
    block([0, 3, -36], [178, 9, 26], accent, 4),
    block([0, -18, 98], [172, 5, 3], trim, 1),
  ],
  signalQuilt: ({ main, trim, accent }) => [
    block([0, -18, 26], [176, 25, 142], main, 8),
    ...[2, 30, 58].map((z, i) => block([0, 6.4, z], [166, 1.2, 13], i === 1 ? accent : trim, 0.6)),
    block([0, 3, -37], [178, 8, 22], trim, 4),
  ],
  shellPillows: ({ main, trim, accent }) => [
    ...[-42, 42].map((x) => block([x, 0, -74], [74, 32, 18], main, 9)),
    ...[-40, 40].map((x) =>
      card([x, 2, -56], 46, 34, () => scallop(40, 32, accent[0], accent[1], '#ffffff')),
    ),
    ball([0, 0, -50], 12, trim, 0.9),
  ],
  rollPillows: ({ main, trim, accent }) => [
    ...[-42, 42].map((x) => block([x, 0, -76], [78, 38, 16], accent, 9)),
    ...[-32, 32].map((x) => block([x, 0, -60], [54, 28, 14], main, 9)),
    block([0, 0, -44], [90, 14, 14], trim, 7),
  ],
  anchorPillows: ({ main, trim, accent }) => [
    ...[-42, 42].map((x) => block([x, 0, -74], [74, 34, 18], main, 8)),
    ...[-34, 34].map((x, i) => block([x, 0, -56], [44, 32, 12], i ? accent : trim, 7)),
    prop('anchor', -34, 4, -48, 22),
    prop('star', 34, 4, -48, 22),
  ],

  caneBench: ({ main, accent, isOld }) => [
    ...legs(128, 44, 34, main, 5),
    ...cane([0, 13, 20], 112, 19, main),
    block([0, 32, 0], [132, 6, 46], main, 2),
    block([0, 38, 0], [126, 10, 42], accent, 5),
    ...(isOld ? [] : [prop('womans-hat', 36, 46, 4, 28)]),
  ],
  velvetBench: ({ main, trim, accent }) => [
    ...[-52, 52].flatMap((x) => [drum([x, 0, 14], 3, 26, trim, 5), drum([x, 0, -14], 3, 26, trim, 5)]),
    block([0, 24, 0], [130, 8, 46], trim, 3),
    block([0, 30, 0], [128, 16, 44], main, 8),
    ...[-60, 60].map((x) => block([x, 38, 0], [18, 16, 42], accent, 8)),
  ],
  seaChest: ({ main, trim, accent }) => [
    block([0, 0, 0], [126, 34, 44], main, 3),
    ...[-44, 44].map((x) => block([x, 0, 23], [9, 34, 2], trim, 1)),
    block([0, 34, 0], [128, 11, 46], accent, 5),
    ball([0, 20, 23], 6, trim),
  ],

  caneRack: ({ main, isOld }) => [
    ...legs(72, 40, 40, main, 4),
    block([0, 38, 0], [78, 4, 42], main, 2),
    ...along(4, 70).map((x) => block([x, 12, 0], [5, 3, 40], main, 1)),
    ...(isOld ? [] : moved(luggage, [0, 42, 0])),
  ],
  porterCart: ({ main, accent, isOld }) => [
    ...[-30, 30].map((x) => drum([x, 0, 14], 6, 8, main)),
    block([0, 8, 0], [84, 7, 46], accent, 2),
    ...[-38, 38].map((x) => drum([x, 14, 0], 2.6, 92, main)),
    card([0, 104, 0], 84, 32, () => path('M-38 0Q-36 -28 0 -28T38 0', { stroke: main[1], thick: 5.6 })),
    ...(isOld ? [] : moved(luggage, [0, 15, 4])),
  ],
  netRack: ({ main, accent, isOld }) => [
    block([0, 0, 0], [84, 24, 44], main, 8),
    block([0, 22, 0], [90, 5, 48], accent, 2),
    ...[-34, 34].map((x) => ball([x, 6, 22], 5, accent)),
    ...(isOld ? [] : moved(luggage, [0, 27, 0])),
  ],
  suitcase,

  clawTub: tub(({ main, trim, accent }) => [
    ...[-48, 48].flatMap((x) => [ball([x, 0, 18], 8, trim), ball([x, 0, -18], 8, trim)]),
    block([0, 10, 0], [132, 42, 58], main, 18),
    block([0, 47, 0], [146, 8, 66], [accent[0], accent[0], accent[1]], 4),
  ]),
  swanTub: tub(({ main, trim, accent }) => [
    drum([0, 0, 0], 46, 6, trim),
    block([0, 5, 0], [136, 46, 62], main, 22),
    block([0, 47, 0], [148, 7, 66], accent, 3),
    card([-72, 34, 12], 56, 74, () =>
      [
        path('M8 0Q-22 -14 -2 -40Q10 -58 -6 -62', { stroke: accent[1], thick: 12 }),
        disc(-6, -62, 9, { fill: accent[0] }),
        path('M-13 -64L-26 -59L-13 -56Z', { fill: trim[1] }),
        disc(-8, -64, 1.8, { fill: '#3a2440' }),
      ].join(''),
    ),
  ]),
  boatTub: tub(({ main, trim, accent }) => [
    block([0, 0, 0], [124, 26, 56], main, 12),
    block([0, 20, 0], [140, 30, 62], accent, 10),
    block([0, 46, 0], [154, 8, 70], trim, 4),
    ...[-40, 0, 40].map((x) => ball([x, 25, 30], 6, main)),
  ]),
  spray: ({ main }) => [
    card([0, 0, 4], 190, 130, () =>
      [-92, -62, -30, 0, 30, 58, 88]
        .map(
          (x, i) =>
            path(`M0 0Q${x * 0.5} ${-128 + Math.abs(x) * 0.5} ${x} ${8 + (i % 2) * 12}`, {
              stroke: i % 2 ? main[0] : main[1],
              thick: 8 - (i % 3),
              opacity: 0.9,
            }) + disc(x * 1.03, 14 + (i % 2) * 10, 6, { fill: '#ffffff', opacity: 0.9 }),
        )
        .join(''),
    ),
  ],

  towelLadder: towelStand(({ main, trim, accent }) =>
    [38, 78, 118].flatMap((y, i) => [
      block([0, y, 0], [54, 4, 4], main, 2),
      block([0, y - 26, 3], [42, 30, 5], i % 2 ? accent : trim, 2),
    ]),
  ),
  towelRings: towelStand(({ main, trim, accent }) => [
    block([0, 122, 0], [54, 5, 5], main, 2),
    block([0, 48, 3], [44, 78, 6], trim, 5),
    block([0, 84, 6], [30, 42, 6], accent, 4),
    block([0, 88, 9], [30, 4, 2], main, 1),
  ]),
  towelRope: towelStand(({ main, trim, accent }) => [
    block([0, 122, 0], [54, 5, 5], main, 2),
    ...[-13, 13].flatMap((x, i) => [
      block([x, 44 + i * 14, 3], [23, 82 - i * 14, 5], accent, 2),
      ...[66, 84, 102].map((y) => block([x, y, 6], [23, 6, 1], i ? main : trim, 0.5)),
    ]),
  ]),
  caneStool: ({ main, trim, accent }) => [
    drum([0, 0, 0], 17, 36, main, 15),
    drum([0, 36, 0], 19, 4, main),
    drum([-8, 40, 0], 4.5, 15, trim),
    drum([2, 40, -4], 4, 20, accent),
    prop('soap', 9, 39, 8, 14),
  ],
  goldStool: ({ main, trim, accent }) => [
    ...legs(34, 30, 36, main, 3),
    drum([0, 36, 0], 20, 4, trim),
    drum([-9, 40, 0], 6, 10, accent, 4),
    ball([-9, 50, 0], 4, main),
    drum([3, 40, 0], 4, 17, trim, 3),
    prop('rose', 11, 39, 6, 22),
  ],
  bucketStool: ({ main, trim, accent }) => [
    drum([0, 0, 0], 14, 34, main, 18),
    drum([0, 22, 0], 18, 5, accent),
    drum([-7, 34, 0], 3, 20, trim),
    prop('sponge', 6, 32, 6, 18),
  ],
  robe: robe(({ main, trim, accent }) => robeShape(main[0], accent[1], trim[1])),
  longRobe: robe(({ main, trim, accent }) => robeShape(main[1], accent[0], trim[1], 8)),
  stripedRobe: robe(
    ({ main, trim, accent }) =>
      robeShape(main[0], trim[1], trim[1], -8) +
      path('M-16 -80H-4M8 -80H18M-18 -68H-2M8 -68H18M-20 -42H20M-21 -30H21', { stroke: accent[1], thick: 3 }),
  ),

  caneCart: cart(
    ({ main }) => [...legs(96, 44, 64, main, 4), ...cane([0, 46, 22], 90, 16, main)],
    ['lemon', 'red-apple', 'tangerine'],
  ),
  goldCart: cart(
    ({ main, accent }) => [
      ...[-46, 46].flatMap((x) => [drum([x, 5, 18], 2, 74, main), drum([x, 5, -18], 2, 74, main)]),
      block([0, 42, 24], [100, 22, 2], accent, 4),
    ],
    ['bottle-with-popping-cork', 'wine-glass', 'rose'],
  ),
  shipCart: cart(
    ({ main, trim, accent }) => [
      block([0, 22, -18], [96, 42, 5], main, 2),
      ...[-48, 48].map((x) => block([x, 5, 0], [5, 62, 44], main, 2)),
      ...[-30, 0, 30].map((x) => ball([x, 53, 22], 5, x ? accent : trim)),
    ],
    ['coconut', 'pineapple', 'lemon'],
  ),
  pancakes: () => [
    prop('pancakes', -22, 0, 4, 30),
    prop('hot-beverage', 10, 0, 10, 20),
    prop('tulip', 36, 0, -6, 34),
  ],
  cloche: ({ main, trim }) => [
    drum([-16, 0, 0], 27, 3, trim),
    ball([-16, -12, 0], 23, main, 0.8),
    ball([-16, 25, 0], 4, trim),
    prop('croissant', 26, 0, 10, 24),
  ],
  lobster: ({ main }) => [
    drum([-16, 0, 4], 27, 3, main),
    prop('lobster', -16, 2, 6, 36),
    prop('tropical-drink', 30, 0, 2, 32),
  ],

  peacockChair: ({ main, accent }) => [
    ...legs(66, 52, 28, main, 7),
    block([0, 24, 0], [70, 7, 56], main, 3),
    block([0, 31, 4], [52, 10, 48], accent, 5),
    card(
      [0, 28, -26],
      90,
      80,
      () =>
        path('M-28 0C-56 -36 -40 -78 0 -78C40 -78 56 -36 28 0Z', {
          fill: main[0],
          stroke: main[1],
          thick: 6,
        }) +
        [-34, -20, -7, 7, 20, 34]
          .map((x) => path(`M${x * 0.5} -2L${x} ${-70 + Math.abs(x) * 0.6}`, { stroke: main[2], thick: 2 }))
          .join('') +
        path('M-36 -44Q0 -62 36 -44', { stroke: main[2], thick: 2 }),
    ),
    block([0, 40, -16], [38, 26, 10], accent, 5),
    ...[-1, 1].flatMap((side) => [
      block([side * 31, 31, 22], [6, 16, 6], main, 2),
      block([side * 31, 46, 0], [10, 7, 54], main, 3.5),
    ]),
  ],
  clubChair: ({ main, trim, accent }) => [
    ...[-28, 28].map((x) => ball([x, 0, 22], 5, trim)),
    block([0, 8, 0], [78, 26, 60], main, 6),
    block([0, 8, -24], [80, 76, 16], main, 14),
    ...[-36, 36].map((x) => block([x, 8, 2], [16, 42, 58], main, 8)),
    block([0, 32, 6], [54, 10, 46], accent, 5),
  ],
  deckChair: ({ main, trim, accent }) => [
    ...legs(66, 56, 30, main, 5),
    block([0, 28, 4], [70, 5, 62], main, 2),
    ...along(5, 60).flatMap((x, i) => [
      block([x, 32, 6], [12, 3, 54], i % 2 ? trim : accent, 1),
      block([x, 34, -24], [12, 52, 5], i % 2 ? trim : accent, 1),
    ]),
    ...[-33, 33].map((x) => block([x, 30, -25], [6, 58, 6], main, 2)),
    block([0, 84, -25], [72, 5, 6], main, 2),
  ],
  drumTable: ({ main, trim }) => [
    drum([0, 0, 0], 24, 22, main, 17),
    drum([0, 22, 0], 17, 20, main, 25),
    drum([0, 20, 0], 19, 4, trim),
    drum([0, 42, 0], 38, 6, main),
  ],
  grandTable: ({ main, trim }) => [
    drum([0, 0, 0], 22, 5, trim, 14),
    drum([0, 5, 0], 4, 36, trim, 8),
    drum([0, 40, 0], 37, 3, trim),
    drum([0, 43, 0], 38, 5, main),
  ],
  barrelTable: ({ main, trim }) => [
    drum([0, 0, 0], 25, 18, main, 30),
    drum([0, 18, 0], 31, 6, trim),
    drum([0, 24, 0], 30, 19, main, 26),
    drum([0, 43, 0], 37, 5, main),
  ],
  teaBiscuits: () => tea(-8, [prop('cookie', -20, 2, 18, 15)]),
  teaCakes: () => tea(-8, [prop('cupcake', -20, 2, 18, 18)]),
  teaFruit: () => tea(-8, [prop('strawberry', -20, 2, 18, 15)]),
  teapot: () => [pot(0, 4, 0, 0.9)],
  giftBox: ({ main, trim }) => [
    block([0, 0, 0], [66, 50, 46], main, 2),
    block([0, 0, 24], [11, 49, 1.5], trim, 0.5),
  ],
  giftLid: ({ main, trim }) => [
    block([0, 48, 0], [74, 11, 54], main, 2),
    block([0, 49, 28], [12, 10, 1.5], trim, 0.5),
    block([0, 59, 0], [12, 0.8, 52], trim, 0.3),
    ...[-11, 11].map((x) => ball([x, 58, 4], 10, trim, 0.7)),
    ball([0, 59, 8], 5, trim),
  ],

  shellRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 150, 1, trim),
    drum([0, 1, 0], 140, 0.6, main),
    drum([0, 1.6, 0], 104, 0.4, trim),
    drum([0, 2, 0], 98, 0.4, [accent[0], accent[0], accent[1]]),
    drum([0, 2.4, 0], 50, 0.4, main),
  ],
  grandRug: ({ main, trim, accent }) => [
    block([0, 0, 0], [330, 1.4, 180], trim, 1),
    block([0, 1.4, 0], [316, 0.6, 168], main, 1),
    block([0, 2, 0], [270, 0.5, 132], accent, 20),
    block([0, 2.5, 0], [250, 0.5, 114], main, 20),
    drum([0, 3, 0], 40, 0.4, trim),
    drum([0, 3.4, 0], 32, 0.4, accent),
  ],
  compassRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 148, 1, main),
    drum([0, 1, 0], 128, 0.5, trim),
    drum([0, 1.5, 0], 120, 0.5, main),
    drum([0, 2, 0], 84, 0.4, accent),
    drum([0, 2.4, 0], 76, 0.4, main),
    ...along(8, 360).map((turn) =>
      drum([Math.cos((turn * Math.PI) / 180) * 50, 2.8, Math.sin((turn * Math.PI) / 180) * 50], 9, 0.4, trim),
    ),
    drum([0, 3, 0], 26, 0.4, trim),
  ],

  rubbish: ({ main, trim }) => [
    block([-60, 0, 0], [52, 34, 40], trim, 2),
    prop('newspaper', -54, 30, 6, 30),
    ball([10, 0, 10], 20, main, 0.9),
    prop('umbrella', 66, 0, 2, 60),
    prop('bucket', 36, 0, 26, 34),
    prop('fish', -14, 0, 40, 24),
  ],
  puddle: ({ main }) => [
    card([0, 0, 0], 420, 120, () =>
      [
        oval(0, -46, 190, 26, { fill: main[1], opacity: 0.75 }),
        oval(84, -26, 112, 20, { fill: main[1], opacity: 0.75 }),
        oval(-40, -52, 90, 9, { fill: '#ffffff', opacity: 0.45 }),
        oval(110, -28, 44, 6, { fill: '#ffffff', opacity: 0.45 }),
      ].join(''),
    ),
  ],
  oldCarpet: ({ main, trim }) => [
    block([0, 0, 0], [310, 2, 170], trim, 2),
    block([0, 2, 0], [290, 0.6, 150], main, 2),
    block([150, 0, 0], [24, 18, 172], trim, 9),
  ],
  oldBed: ({ main, trim, accent }) => [
    ...legs(160, 190, 26, main, 8),
    block([0, 18, 0], [168, 12, 196], main, 2),
    block([0, 28, 0], [160, 16, 188], accent, 7),
    block([0, 20, -96], [172, 66, 7], main, 10),
    block([-30, 42, 20], [104, 8, 90], trim, 4),
    ...[22, 44, 62].map((x, i) =>
      card([x, 40, 40 - i * 26], 16, 26, () =>
        path('M-6 0L6 -5L-6 -10L6 -15L-6 -20L4 -24', { stroke: '#8a9aa6', thick: 2.6 }),
      ),
    ),
  ],
  oldTables: ({ main, trim }) =>
    pair([
      ...legs(40, 34, 40, main, 5),
      block([0, 38, 0], [46, 6, 38], main, 2),
      block([0, 20, 15], [34, 16, 6], trim, 1),
    ]),
};
