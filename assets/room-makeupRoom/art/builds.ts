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
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { box, disc, glintPath, type Ink, oval, path, starPath } from '#tools/art/ui/draw';

const gold: Paint = ['#fff0a8', '#f5c44e', '#bd8320'];
const white: Paint = ['#ffffff', '#f8eedf', '#d8c5ae'];
const bulb: Paint = ['#fffef0', '#fff0b0', '#ffd873'];
const velvet: Paint = ['#e8607a', '#b52f52', '#741a3a'];
const wood: Paint = ['#b57a50', '#8c5535', '#5f3623'];

const heart = (x: number, y: number, size: number): string =>
  `M${x} ${y}Q${x - 24 * size} ${y - 20 * size} ${x - 14 * size} ${y - 34 * size}Q${x - 4 * size} ${y - 40 * size} ${x} ${y - 28 * size}Q${x + 4 * size} ${y - 40 * size} ${x + 14 * size} ${y - 34 * size}Q${x + 24 * size} ${y - 20 * size} ${x} ${y}Z`;

const shine = (x: number, y: number, size = 1): string =>
  path(
    `M${x - 16 * size} ${y + 14 * size}L${x + 8 * size} ${y - 22 * size}M${x - 2 * size} ${y + 18 * size}L${x + 16 * size} ${y - 10 * size}`,
    { stroke: '#ffffff', thick: 6 * size, opacity: 0.8 },
  );

/** The three styles of the room have a sign each: a heart, a star, a fan. */
type Sign = 'heart' | 'star' | 'fan';

const sign = (kind: Sign, x: number, y: number, size: number, fill: string): string =>
  kind === 'heart'
    ? path(heart(x, y + 18 * size, size), { fill })
    : kind === 'star'
      ? path(starPath(x, y, 5, 20 * size, 9 * size), { fill })
      : [0, 1, 2, 3, 4]
          .map((i) => {
            const angle = Math.PI * (0.1 + i * 0.2);
            return path(
              `M${x} ${y + 16 * size}L${x - Math.cos(angle) * 24 * size} ${y + 16 * size - Math.sin(angle) * 32 * size}`,
              { stroke: fill, thick: 7 * size },
            );
          })
          .join('');

/** The size of all mirrors, so that all lamps fit around them. */
const MIRROR = { width: 92, height: 96 };

const glass =
  (frame: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [card([0, 0, 4], MIRROR.width + 40, MIRROR.height + 40, (ink) => frame(kit, ink))];

const lights =
  (
    spots: readonly (readonly [x: number, y: number])[],
    lamp: (kit: Kit, x: number, y: number, i: number) => Solid[],
  ): Build =>
  (kit) =>
    spots.flatMap(([x, y], i) => [...lamp(kit, x, y, i), ...(kit.isOld ? [] : [glow([x, y + 6, 14], 26)])]);

/** Places for the lamps of a mirror: an arc that is open below, both sides, and both sides with the top. */
const round = Array.from({ length: 11 }, (_, i) => {
  const angle = Math.PI * (-0.16 + (i * 1.32) / 10);
  return [Math.cos(angle) * 62, 46 + Math.sin(angle) * 58] as const;
});
const sides = [-61, 61].flatMap((x) => [6, 30, 54, 78].map((y) => [x, y] as const));
const gate = [...sides, ...[-36, -12, 12, 36].map((x) => [x, 102] as const)];

const table =
  (body: (kit: Kit) => Solid[]): Build =>
  (kit) => [...body(kit), block([0, 70, 0], [154, 5, 52], kit.trim, 2)];

/** A round stage; `edge` is repeated along the front of its lower step. */
const podium =
  (edge: (kit: Kit, x: number, z: number, i: number) => Solid[], top: Sign): Build =>
  (kit) => [
    drum([0, 0, 0], 82, 8, kit.trim),
    drum([0, 8, 0], 68, 9, kit.main),
    drum([0, 17, 0], 60, 0.6, kit.accent),
    drum([0, 17.8, 0], 50, 0.4, kit.main),
    // Drums are drawn without perspective, so the front edge is less near than that of a true circle.
    ...along(11, 150).flatMap((x, i) => edge(kit, x, 0.84 * Math.sqrt(6500 - x * x), i)),
    card(
      [0, 18.4, 0],
      60,
      20,
      () => `<g transform="scale(1 0.55)">${sign(top, 0, 0, 1.1, kit.accent[1])}</g>`,
    ),
  ];

/** Two boards on the wall, one 44 cm above the other. */
const boards =
  (more: (kit: Kit) => Solid[]): Build =>
  (kit) => [...more(kit), ...[0, 44].map((y) => block([0, y, 11], [104, 5, 22], kit.main, 1.5))];

const onBoards =
  (make: (kit: Kit, x: number, y: number, i: number) => Solid[]): Build =>
  (kit) =>
    [5, 49].flatMap((y, row) => [-34, 0, 34].flatMap((x, i) => make(kit, x, y, i + row * 2)));

const wig = (x: number, y: number, z: number, hair: Paint, i: number): Solid =>
  card(
    [x, y, z],
    30,
    36,
    (ink) =>
      path('M-5 0L-3 -9H3L5 0Z', { fill: '#e8cdb4' }) +
      oval(0, -18, 8, 10, { fill: '#f8e2cc' }) +
      path(
        i % 2
          ? 'M-9 -6Q-17 -32 0 -32Q17 -32 9 -6Q11 -20 4 -24Q-8 -24 -9 -6Z'
          : 'M-11 -2Q-15 -14 -11 -22Q-10 -33 0 -33Q10 -33 11 -22Q15 -14 11 -2Q6 -10 8 -20Q0 -26 -8 -20Q-6 -10 -11 -2Z',
        { fill: ink.down(...hair) },
      ),
  );

const clock =
  (face: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [
    card(
      [0, 0, 5],
      70,
      72,
      (ink) =>
        face(kit, ink) +
        disc(0, -32, 18, { fill: '#fffaf0', stroke: kit.trim[1], thick: 3 }) +
        // Just before the hour: the play is about to begin.
        path('M0 -32L-3 -46M0 -32L-9 -36', { stroke: '#4a2a44', thick: 3 }) +
        disc(0, -32, 2.4, { fill: '#4a2a44' }),
    ),
  ];

const cup = (x: number, y: number, size: number): string =>
  path(
    `M${x - 9 * size} ${y - 24 * size}H${x + 9 * size}Q${x + 8 * size} ${y - 11 * size} ${x + 2 * size} ${y - 9 * size}V${y - 4 * size}H${x + 7 * size}V${y}H${x - 7 * size}V${y - 4 * size}H${x - 2 * size}V${y - 9 * size}Q${x - 8 * size} ${y - 11 * size} ${x - 9 * size} ${y - 24 * size}Z`,
    { fill: '#c3d0d6', stroke: '#8a9aa6', thick: 1.2 },
  );
/** Amber and Ravadu with the cup that they won. */
const couple = (x: number, y: number): string =>
  box(x - 24, y - 38, 48, 38, 1, { fill: '#ffe6c8' }) +
  disc(x - 9, y - 20, 9, { fill: '#f6d27a' }) +
  disc(x - 9, y - 19, 5.4, { fill: '#f8cfa8' }) +
  path(`M${x - 18} ${y}Q${x - 9} ${y - 20} ${x} ${y}Z`, { fill: '#f0679a' }) +
  disc(x + 10, y - 22, 7, { fill: '#2c1b18' }) +
  disc(x + 10, y - 20, 5.4, { fill: '#d8a06a' }) +
  path(`M${x + 1} ${y}Q${x + 10} ${y - 20} ${x + 20} ${y}Z`, { fill: '#7b3fa6' }) +
  cup(x + 1, y - 1, 0.6);

const portraits =
  (frame: (kit: Kit, x: number, width: number, height: number) => Solid[], kind: Sign): Build =>
  (kit) => [
    ...frame(kit, 0, 58, 50),
    ...frame(kit, -56, 34, 42),
    ...frame(kit, 56, 34, 42),
    card([0, 6, 9], 60, 44, () => couple(0, 0)),
    card([-56, 6, 9], 34, 40, () => sign(kind, 0, -16, 0.55, kit.accent[1])),
    card([56, 6, 9], 34, 40, () => cup(0, -2, 1.1)),
  ];

/** A small desk for letters, with a lamp. */
const secretary =
  (lamp: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(74, 44, 60, kit.trim, 5),
    block([0, 52, 0], [78, 12, 46], kit.main, 2),
    block([0, 54.6, 23], [30, 7, 1.4], kit.accent, 1),
    block([0, 64, 0], [84, 4, 52], kit.trim, 2),
    block([14, 68, 8], [24, 0.8, 17], white, 0.2),
    card([14, 69, 10], 24, 14, () => path(heart(0, -1, 0.22), { fill: velvet[1] })),
    ...lamp(kit),
    ...(kit.isOld ? [] : [glow([-20, 94, 10], 60)]),
  ];

const pegs =
  (hook: (kit: Kit, x: number, i: number) => Solid[], board: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...board(kit),
    ...along(6, 150).flatMap((x, i) => [
      ...hook(kit, x, i),
      card([x, -14, 12], 30, 28, () =>
        path('M0 -20Q6 -24 3 -27M0 -20V-14L-13 -4H13L0 -14', {
          stroke: i % 2 ? kit.main[1] : kit.accent[1],
          thick: 3,
        }),
      ),
    ]),
  ];

const rack =
  (ends: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) => [
    ...[-84, 84].flatMap((x) => ends(kit, x)),
    block([0, 142, 0], [172, 5, 5], kit.main, 2),
    block([0, 9, 0], [172, 4, 26], kit.main, 1),
  ];

/** Gowns on the rack, with their hangers 142 above the ground. */
const gowns =
  (cut: (ink: Ink, paint: Paint, i: number) => string): Build =>
  ({ main, trim, accent }) =>
    along(6, 152).map((x, i) =>
      card([x, 0, 8 + (i % 2) * 4], 44, 144, (ink) => {
        const paint = [main, accent, trim][i % 3]!;
        return (
          path('M0 -143V-136M-11 -128L0 -136L11 -128', { stroke: '#9a8a96', thick: 2.4 }) + cut(ink, paint, i)
        );
      }),
    );

const hatTree =
  (hats: readonly string[]): Build =>
  ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 20, 5, main, 14),
    drum([0, 5, 0], 3, 152, main),
    ball([0, 156, 0], 5, trim),
    ...[48, 84, 120].map((y, i) => block([(i % 2 ? 1 : -1) * 9, y, 2], [24, 4, 4], trim, 1.5)),
    // The fourth one is on the top, and needn't be a hat.
    ...(isOld
      ? []
      : hats.map((hat, i) => prop(hat, (i % 2 ? 1 : -1) * 17 * (i < 3 ? 1 : 0), 42 + i * 36, 10, 46))),
    ball([0, 30, 0], 4, accent, 0.6),
  ];

const shoe = (x: number, y: number, z: number, paint: Paint, kind: Sign): Solid =>
  card(
    [x, y, z],
    34,
    30,
    (ink) =>
      path('M-14 -24Q-8 -26 -6 -18Q2 -8 13 -6Q18 -4 16 0H2Q-7 -3 -10 -12L-12 0H-15Z', {
        fill: ink.down(...paint),
      }) + sign(kind, 8, -7, 0.2, '#ffffff'),
  );

const heels =
  (stand: (kit: Kit) => Solid[], kind: Sign): Build =>
  (kit) => [
    ...stand(kit),
    ...[-36, 0, 36].flatMap((x, i) => [
      shoe(x - 5, 34, -8, [kit.main, kit.accent, gold][i]!, kind),
      shoe(x + 5, 34, 0, [kit.main, kit.accent, gold][i]!, kind),
      shoe(x - 5, 14, 22, [kit.accent, gold, kit.main][i]!, kind),
      shoe(x + 5, 14, 30, [kit.accent, gold, kit.main][i]!, kind),
    ]),
  ];

const supper =
  (dish: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) => [
    ...[-27, 27].flatMap((x) => [drum([x, 0, 6], 14, 1.6, white), ...dish(kit, x)]),
    drum([0, 0, 16], 3.4, 15, white),
    ball([0, 15, 16], 2.6, bulb, 1.9),
    glow([0, 19, 16], 40),
  ];

const pane = (ink: Ink): string => ink.down('#f6fbff', '#b9cfe6');

export const builds: Builds = {
  // Spilled make-up, and footprints that lead through it.
  stains: ({ main }) => [
    withoutShadow(
      card([0, 0, 0], 320, 84, () =>
        [
          ...[
            [-96, -12, 52, 13],
            [-44, -30, 30, 7],
            [70, -40, 60, 13],
            [112, -8, 40, 10],
          ].map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, { fill: main[2], opacity: 0.5 })),
          ...[0, 1, 2, 3, 4].map((i) => {
            const [x, y] = [-70 + i * 34, -4 - i * 13 + (i % 2) * 15];
            return (
              oval(x, y, 9, 4, { fill: main[2], opacity: 0.8 }) +
              oval(x + 12, y - 3, 4.4, 3, { fill: main[2], opacity: 0.8 })
            );
          }),
        ].join(''),
      ),
    ),
  ],
  stage: () => [
    block([0, 0, 2], [136, 214, 4], ['#fff4c8', '#ffdf8e', '#f0b858'], 2),
    card(
      [0, 0, 5],
      130,
      210,
      (ink) =>
        box(-58, -204, 116, 204, 3, { fill: ink.down('#fff8dc', '#ffe39a', '#ffc46a') }) +
        path('M-30 0L-8 -190H8L30 0Z', { fill: '#ffffff', opacity: 0.5 }),
    ),
    ...[-1, 1].flatMap((side) =>
      along(5, 46).map((x, i) =>
        block(
          [side * 42 + x, 0, 10 + (i % 2) * 3],
          [10.6, 206, 5],
          [velvet[0], velvet[i % 2], velvet[2]],
          2.4,
        ),
      ),
    ),
    ...[-1, 1].map((side) => block([side * 42, 78, 18], [50, 7, 4], gold, 2)),
    block([0, 203, 12], [156, 12, 14], gold, 3),
    ...along(7, 146).map((x, i) => drum([x, 186, 16], 11, 20, [velvet[0], velvet[i % 2], velvet[2]], 11)),
  ],
  star: () => [
    card(
      [0, 0, 6],
      170,
      130,
      (ink) =>
        path(starPath(0, -56, 5, 64, 31), { fill: gold[1], stroke: gold[2], thick: 9 }) +
        path(starPath(0, -56, 5, 50, 24), { fill: ink.round('#fff6d0', '#ff9dba', '#ea6690') }) +
        Array.from({ length: 10 }, (_, i) => {
          const angle = ((-90 + i * 36) * Math.PI) / 180;
          const far = i % 2 ? 30 : 58;
          return disc(Math.cos(angle) * far, -56 + Math.sin(angle) * far, 5, {
            fill: '#fffdf0',
            stroke: '#ffd873',
            thick: 1.6,
          });
        }).join(''),
    ),
    glow([0, 56, 8], 108),
  ],
  posters: ({ main, trim }) => [
    card(
      [0, 0, 5],
      150,
      90,
      () =>
        path('M-64 -2L-60 -72L-16 -76L-10 -44L-20 -34L-12 -4Z', { fill: main[0] }) +
        path('M6 -6L2 -70L28 -74L34 -62L54 -66L58 -2Z', { fill: trim[0] }) +
        path('M-52 -58H-24M-52 -46H-30M14 -54H46M14 -42H40M14 -30H48', { stroke: main[2], thick: 5 }) +
        disc(-38, -22, 11, { fill: main[2] }),
    ),
  ],
  hole: () => [
    card(
      [0, -36, 0],
      150,
      44,
      () =>
        path('M-60 -34L-36 -8L-20 -22L-4 0L12 -18L34 -4L60 -34Z', { fill: '#4c3a44' }) +
        path('M-44 -34L-34 -18M-6 -32L-2 -10M30 -34L32 -14', { stroke: '#a9825c', thick: 5 }),
    ),
  ],
  rubbish: ({ main, trim, accent }) => [
    ball([-30, 0, 0], 27, main, 0.95),
    card([-30, 46, 4], 24, 20, () => path('M-7 0L-11 -14L0 -8L11 -14L7 0Z', { fill: main[0] })),
    block([24, 0, 0], [46, 32, 36], trim, 1),
    prop('wilted-flower', 24, 30, 0, 30),
    ball([-2, 0, 28], 8, white, 0.9),
    ball([50, 0, 22], 8, accent),
    ball([6, 0, 32], 7, white, 0.9),
  ],
  trunk: ({ main, trim }) => [
    block([0, 0, 0], [104, 44, 54], main, 3),
    block([0, 44, 0], [108, 14, 58], main, 6),
    ...[-34, 34].flatMap((x) => [
      block([x, 0, 28], [9, 44, 2], trim, 0.6),
      block([x, 44, 30], [9, 14, 2], trim, 0.6),
      block([x, 58, 0], [9, 1.4, 56], trim, 0.4),
    ]),
    block([0, 38, 28], [16, 16, 3], trim, 2),
    card(
      [0, 8, 31],
      60,
      28,
      () =>
        box(-26, -25, 52, 22, 2, { fill: '#fff6e0' }) +
        path('M-19 -17H10M-19 -9H2', { stroke: '#8a5a70', thick: 3 }) +
        path(heart(17, -6, 0.28), { fill: velvet[1] }),
    ),
  ],
  /** The old gown, mended in many places. */
  gown: () => [
    drum([0, 0, 0], 17, 4, wood, 12),
    drum([0, 4, 0], 2.4, 60, wood),
    card(
      [0, 20, 6],
      90,
      130,
      (ink) =>
        path('M-13 -112Q-6 -104 0 -108Q6 -104 13 -112L11 -72Q36 -40 40 -4Q0 12 -40 -4Q-36 -40 -11 -72Z', {
          fill: ink.down('#fff0f4', '#f8b6cc', '#e27aa4'),
        }) +
        path('M-12 -74Q0 -68 12 -74', { stroke: gold[1], thick: 5 }) +
        [
          [-20, -20],
          [-4, -36],
          [16, -16],
          [6, -54],
          [24, -32],
          [-14, -48],
        ]
          .map(
            ([x, y], i) =>
              disc(x!, y!, 4, { fill: i % 2 ? '#e2467a' : '#ffffff' }) +
              path(`M${x! + 3} ${y! + 3}q5 -1 6 4q-5 2 -6 -4Z`, { fill: '#62ae62' }),
          )
          .join('') +
        path(glintPath(-26, -90, 9), { fill: '#fff6c4' }) +
        path(glintPath(28, -72, 7), { fill: '#fff6c4' }),
    ),
    ball([0, 132, 0], 5, gold),
  ],
  broom: ({ accent }) => [
    card(
      [0, 0, 6],
      44,
      150,
      () =>
        path('M6 -146L0 -44', { stroke: wood[1], thick: 6 }) +
        path('M-8 -46H9L17 0Q0 5 -16 0Z', { fill: gold[1], stroke: gold[2], thick: 1.6 }) +
        path('M-6 -34L-9 -4M1 -36V-3M7 -34L10 -4', { stroke: gold[2], thick: 2 }) +
        path('M0 -54Q-15 -64 -14 -53Q-14 -43 0 -52Q14 -43 15 -53Q15 -64 0 -54Z', { fill: accent[1] }),
    ),
  ],
  brushes: ({ main, trim, accent }) => [
    card(
      [0, 0, 0],
      130,
      170,
      (ink) =>
        [
          [-34, -132, -12, main],
          [2, -152, 2, accent],
          [36, -130, 14, trim],
        ]
          .map(
            ([x, y, turn, paint]) =>
              `<g transform="translate(${x} ${y}) rotate(${turn})">${
                path('M-5 26H5L4 96H-4Z', { fill: wood[1] }) +
                path('M-9 4H9L6 32H-6Z', { fill: gold[1] }) +
                path('M-9 6Q-22 -22 0 -40Q22 -22 9 6Z', { fill: ink.down(...(paint as Paint)) })
              }</g>`,
          )
          .join('') +
        path('M-52 -72H52L44 0H-44Z', { fill: ink.across(...main) }) +
        path('M-54 -72H54', { stroke: gold[1], thick: 8 }) +
        path(heart(0, -18, 0.8), { fill: '#ffffff' }),
    ),
  ],

  heartPodium: podium(({ accent }, x, z) => [ball([x, 4, z], 4, accent), glow([x, 8, z], 13)], 'heart'),
  ringPodium: podium(
    ({ accent, main }, x, z, i) => [block([x, 0, z], [13, 9, 4], i % 2 ? accent : main, 1)],
    'star',
  ),
  decoPodium: podium(({ accent }, x, z) => [block([x, 0, z], [3, 9, 3], accent, 0.5)], 'fan'),

  heartBoards: boards(({ trim, accent }) => [
    card([0, -20, 3], 130, 120, () =>
      path(heart(0, -2, 2.9), { fill: accent[0], stroke: trim[1], thick: 6 }),
    ),
  ]),
  wagonBoards: boards(({ trim, accent }) => [
    block([0, -12, 2], [112, 96, 4], accent, 2),
    ...[-54, 54].map((x) => block([x, -14, 11], [7, 100, 24], trim, 2)),
    ...along(7, 116).map((x, i) => drum([x, 78, 15], 8.3, 15, i % 2 ? white : trim)),
  ]),
  stepBoards: boards(({ trim, accent }) => [
    block([0, -14, 2], [84, 100, 4], accent, 1),
    block([0, 86, 2], [56, 9, 5], trim, 1),
    block([0, 95, 2], [28, 9, 5], trim, 1),
    ...[-50, 50].map((x) => block([x, -6, 11], [4, 60, 20], trim, 1)),
  ]),
  wigs: onBoards(({ main, trim, accent }, x, y, i) => [wig(x, y, 13, [main, trim, accent][i % 3]!, i)]),
  hatsAndBalls: onBoards(({ main, trim, accent }, x, y, i) =>
    i % 3 === 1
      ? [ball([x, y, 12], 11, accent), drum([x, y + 7, 12], 11.3, 5, trim)]
      : [prop(i % 2 ? 'performing-arts' : 'top-hat', x, y, 12, 30), ball([x + 16, y, 16], 3, main)],
  ),
  starsAndPlumes: onBoards(({ main, trim, accent }, x, y, i) =>
    i % 2
      ? [
          block([x, y, 12], [20, 5, 12], main, 1),
          card(
            [x, y + 5, 13],
            26,
            32,
            () =>
              path(starPath(0, -19, 5, 11, 5), { fill: trim[1] }) +
              path('M0 -9V0', { stroke: trim[1], thick: 4 }),
          ),
        ]
      : [
          drum([x, y, 12], 8, 17, accent, 11),
          card([x, y + 16, 12], 40, 24, () =>
            [-9, -3, 3, 9]
              .map((at) => path(`M${at * 0.4} 0Q${at} -12 ${at * 1.8} -17`, { stroke: trim[0], thick: 4 }))
              .join(''),
          ),
        ],
  ),

  heartTable: table(({ main, trim, accent }) => [
    ...[-54, 54].flatMap((x) => [
      block([x, 10, 0], [42, 60, 44], main, 6),
      ...[20, 44].flatMap((y) => [block([x, y, 22], [35, 19, 2], accent, 4), ball([x, y + 6, 24], 3, trim)]),
    ]),
    ...[-54, 54].map((x) => drum([x, 0, 0], 9, 10, trim, 15)),
    card([0, 48, 22], 70, 30, () => path('M-32 -22H32Q22 4 0 -8Q-22 4 -32 -22Z', { fill: main[1] })),
  ]),
  wagonTable: table(({ main, trim, accent }) => [
    block([0, 40, 0], [146, 30, 46], main, 3),
    ...along(9, 142).map((x, i) => drum([x, 50, 22], 7.9, 18, i % 2 ? white : accent)),
    ...[-52, 52].map((x) =>
      card(
        [x, 0, 16],
        50,
        50,
        () =>
          disc(0, -23, 20, { stroke: trim[1], thick: 5 }) +
          path('M-20 -23H20M0 -43V-3M-14 -37L14 -9M14 -37L-14 -9', { stroke: trim[1], thick: 3 }) +
          disc(0, -23, 5, { fill: accent[1] }),
      ),
    ),
  ]),
  decoTable: table(({ main, trim, accent }) => [
    ...[-52, 52].flatMap((x) => [
      block([x, 0, 0], [48, 70, 44], main, 2),
      ...[8, 30, 52].map((y) => block([x, y, 22], [38, 4, 2], trim, 0.5)),
    ]),
    block([0, 56, 2], [60, 14, 42], accent, 1),
    ball([0, 60, 24], 3, trim),
  ]),
  heartChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 4, trim, 15),
    drum([0, 4, 0], 4, 34, trim),
    drum([0, 36, 0], 25, 13, main),
    drum([0, 34, 0], 26, 4, accent),
  ],
  drumChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 23, 6, trim),
    drum([0, 6, 0], 21, 28, main),
    drum([0, 34, 0], 23, 6, trim),
    drum([0, 40, 0], 20, 5, accent),
  ],
  decoChair: ({ main, trim, accent }) => [
    ...legs(40, 38, 34, trim, 4),
    block([0, 34, 0], [50, 7, 44], trim, 1),
    block([0, 41, 0], [46, 9, 40], main, 4),
    ...[-26, 26].map((x) => block([x, 34, 0], [6, 25, 42], accent, 2)),
  ],
  powderItems: ({ main, trim, accent }) => [
    drum([-14, 0, 4], 9, 8, main),
    ball([-14, 7, 4], 8, white, 0.8),
    drum([6, 0, -2], 6, 15, accent, 4),
    ball([6, 15, -2], 4, trim),
    prop('lipstick', 22, 0, 6, 22),
  ],
  paintItems: ({ main, trim, accent }) => [
    block([-10, 0, 4], [32, 5, 20], trim, 1),
    ...along(4, 28).map((x, i) => drum([x - 10, 5, 4], 3, 1, [main, accent, gold, white][i]!)),
    drum([17, 0, 0], 7, 13, main),
    card([17, 11, 1], 24, 26, () => path('M-4 0L-8 -19M0 0V-22M4 0L8 -18', { stroke: accent[1], thick: 3 })),
    ball([-26, 0, 12], 4, ['#ff7d78', '#e23d50', '#a31f3e']),
  ],
  decoItems: ({ main, trim, accent }) => [
    block([-12, 0, 2], [15, 20, 10], main, 1),
    block([-12, 20, 2], [6, 6, 6], trim, 1),
    ...[0, 1, 2].map((i) => block([14, i * 6, 2], [30 - i * 8, 6, 18 - i * 4], i % 2 ? trim : accent, 1)),
    ball([14, 18, 2], 4, trim),
  ],

  oldMirror: ({ main }) => [
    card(
      [0, 0, 4],
      110,
      110,
      () =>
        box(-42, -92, 84, 90, 3, { fill: '#a9b0b0', stroke: main[1], thick: 8 }) +
        path('M-10 -50L-40 -84M-10 -50L36 -78M-10 -50L30 -12M-10 -50L-36 -14M8 -60L18 -30', {
          stroke: '#e8eeee',
          thick: 2.6,
        }),
    ),
  ],
  roundMirror: glass(
    ({ main, trim }, ink) =>
      disc(0, -48, 50, { fill: main[1], stroke: trim[1], thick: 4 }) +
      disc(0, -48, 40, { fill: pane(ink) }) +
      shine(0, -48, 1.2),
  ),
  tentMirror: glass(
    ({ main, trim, accent }, ink) =>
      path('M-46 0V-66L0 -98L46 -66V0Z', { fill: main[1], stroke: trim[1], thick: 5 }) +
      path('M-36 -8V-60L0 -84L36 -60V-8Z', { fill: pane(ink) }) +
      sign('star', 0, -99, 0.6, accent[1]) +
      shine(0, -38, 1.1),
  ),
  decoMirror: glass(
    ({ main, trim }, ink) =>
      path('M-46 0V-62H-32V-80H-16V-96H16V-80H32V-62H46V0Z', { fill: main[1], stroke: trim[1], thick: 5 }) +
      path('M-36 -8V-54H-23V-71H-9V-86H9V-71H23V-54H36V-8Z', { fill: pane(ink) }) +
      shine(0, -38, 1.1),
  ),
  ringLights: lights(round, ({ trim, isOld }, x, y) => [
    drum([x, y - 3, 6], 4, 3, trim),
    ball([x, y, 8], 6.6, isOld ? trim : bulb),
  ]),
  gateLights: lights(gate, ({ main, accent, isOld }, x, y, i) => [
    ball([x, y, 8], 6, isOld ? main : i % 2 ? bulb : [accent[0], accent[0], accent[1]]),
  ]),
  tubeLights: lights(
    [
      [-61, 20],
      [-61, 62],
      [61, 20],
      [61, 62],
    ],
    ({ trim, isOld }, x, y) => [
      block([x, y - 16, 7], [9, 34, 7], isOld ? trim : bulb, 3),
      block([x, y - 19, 7], [12, 4, 9], trim, 1),
      block([x, y + 17, 7], [12, 4, 9], trim, 1),
    ],
  ),

  heartClock: clock(({ main, trim }) => path(heart(0, 0, 1.8), { fill: main[1], stroke: trim[1], thick: 3 })),
  starClock: clock(({ main, trim }) =>
    path(starPath(0, -32, 8, 34, 26), { fill: main[1], stroke: trim[1], thick: 3 }),
  ),
  decoClock: clock(({ main, trim }) =>
    path('M-30 -4L-22 -58H-12V-66H12V-58H22L30 -4Z', { fill: main[1], stroke: trim[1], thick: 3 }),
  ),
  ovalPortraits: portraits(
    ({ main, trim }, x, width, height) => [
      card([x, 0, 4], width + 10, height + 10, () =>
        box(-width / 2, -height, width, height, 15, { fill: trim[0], stroke: main[1], thick: 6 }),
      ),
    ],
    'heart',
  ),
  billPortraits: portraits(
    ({ main, trim }, x, width, height) => [
      block([x, 0, 3], [width, height, 4], main, 1),
      ball([x, height - 3, 6], 3, trim),
      block([x, 4, 5.6], [width - 8, height - 8, 1], white, 0.5),
    ],
    'star',
  ),
  decoPortraits: portraits(
    ({ main, trim }, x, width, height) => [
      block([x, 0, 3], [width, height, 4], trim, 1),
      block([x, height, 3], [width * 0.5, 6, 5], trim, 1),
      block([x, 4, 5.6], [width - 8, height - 8, 1], main, 0.5),
    ],
    'fan',
  ),

  fringeLamp: secretary(({ main, trim, accent, isOld }) => [
    drum([-20, 68, 0], 8, 3, trim),
    drum([-20, 71, 0], 2, 16, trim),
    drum([-20, 86, 0], 17, 17, isOld ? main : accent, 8),
    ...along(6, 30).map((x) => ball([x - 20, 82, 10], 2.4, trim)),
  ]),
  spotLamp: secretary(({ main, trim, isOld }) => [
    drum([-20, 68, 0], 8, 3, trim),
    drum([-20, 71, 0], 2, 22, trim),
    drum([-20, 88, 4], 11, 19, main, 7),
    drum([-20, 86, 4], 10, 2.4, isOld ? trim : bulb),
  ]),
  fanLamp: secretary(({ main, trim, isOld }) => [
    block([-20, 68, 0], [19, 4, 12], trim, 1),
    block([-20, 72, 0], [5, 12, 5], trim, 1),
    card(
      [-20, 84, 4],
      50,
      34,
      () =>
        path('M0 0L-22 -18L-12 -28L0 -32L12 -28L22 -18Z', {
          fill: isOld ? main[1] : bulb[1],
          stroke: trim[1],
          thick: 2.6,
        }) + path('M0 0L-12 -28M0 0V-32M0 0L12 -28', { stroke: trim[1], thick: 2 }),
    ),
  ]),

  heartPegs: pegs(
    ({ trim }, x) => [card([x, 4, 12], 16, 16, () => path(heart(0, 0, 0.42), { fill: trim[1] }))],
    ({ main }) => [block([0, 0, 4], [168, 17, 6], main, 7)],
  ),
  starPegs: pegs(
    ({ trim }, x) => [card([x, 4, 12], 16, 16, () => path(starPath(0, -6, 5, 8, 4), { fill: trim[1] }))],
    ({ main, accent }) => [
      block([0, 0, 4], [168, 15, 5], main, 1),
      block([0, 15, 5], [176, 4, 8], accent, 1),
    ],
  ),
  decoPegs: pegs(
    ({ trim }, x) => [block([x, 1, 9], [5, 14, 8], trim, 1)],
    ({ main, trim }) => [
      block([0, 0, 4], [168, 14, 5], main, 1),
      block([0, 14, 4], [120, 5, 6], trim, 1),
      block([0, 19, 4], [70, 5, 6], trim, 1),
    ],
  ),
  knobRack: rack(({ main, accent }, x) => [
    drum([x, 4, 0], 3, 142, main),
    ball([x, 145, 0], 7, accent),
    ...[-14, 14].map((z) => ball([x, 0, z], 5, accent)),
  ]),
  poleRack: rack(({ main, trim }, x) => [
    ...Array.from({ length: 9 }, (_, i) => drum([x, 5 + i * 16, 0], 4.4, 15.6, i % 2 ? white : main)),
    card([x, 148, 2], 30, 24, () =>
      path('M0 0V-20L17 -14L0 -8', { fill: trim[1], stroke: trim[1], thick: 2 }),
    ),
    block([x, 0, 0], [8, 6, 38], main, 2),
  ]),
  decoRack: rack(({ main, trim }, x) => [
    block([x, 0, 0], [9, 148, 12], main, 1),
    block([x, 148, 0], [6, 8, 8], trim, 1),
    block([x, 0, 0], [17, 8, 38], trim, 1),
  ]),
  ballGowns: gowns(
    (ink, paint, i) =>
      path('M-6 -130L-10 -102Q-17 -60 -19 -30Q0 -22 19 -30Q17 -60 10 -102L6 -130Q0 -122 -6 -130Z', {
        fill: ink.across(...paint),
      }) +
      path('M-10 -102Q0 -97 10 -102', { stroke: gold[1], thick: 3.4 }) +
      (i % 2 ? [-60, -46].map((y) => disc(i - 3, y, 3, { fill: '#ffffff' })).join('') : ''),
  ),
  /** Tailcoats for the ringmaster, tutus for the acrobat. */
  ringGowns: gowns((ink, paint, i) =>
    i % 2
      ? path('M-7 -130L-8 -104L-20 -80Q0 -70 20 -80L8 -104L7 -130Q0 -122 -7 -130Z', {
          fill: ink.across(...paint),
        }) +
        path('M-18 -86Q0 -77 18 -86M-13 -95Q0 -87 13 -95', { stroke: '#ffffff', thick: 3, opacity: 0.8 }) +
        path(starPath(0, -115, 5, 5, 2.4), { fill: '#fff0a8' })
      : path('M-10 -130L-13 -90L-15 -44H-4L0 -84L4 -44H15L13 -90L10 -130L0 -112Z', {
          fill: ink.across(...paint),
        }) +
        path('M-10 -130L0 -100L10 -130', { stroke: gold[1], thick: 3 }) +
        [-94, -86].map((y) => disc(0, y, 1.8, { fill: '#fff0a8' })).join(''),
  ),
  decoGowns: gowns(
    (ink, paint) =>
      path('M-6 -130L-11 -90L-12 -48L12 -48L11 -90L6 -130L0 -112Z', { fill: ink.across(...paint) }) +
      along(6, 24)
        .map((x) => path(`M${x} -48V-30`, { stroke: paint[0], thick: 2.6 }))
        .join('') +
      path('M-11 -82H11M-11 -72H11', { stroke: gold[1], thick: 2.4 }),
  ),
  ladyHats: hatTree(['womans-hat', 'womans-hat', 'womans-hat', 'crown']),
  ringHats: hatTree(['top-hat', 'billed-cap', 'top-hat', 'party-popper']),
  filmHats: hatTree(['top-hat', 'womans-hat', 'top-hat', 'womans-hat']),
  heartHeels: heels(
    ({ trim }) => [block([0, 0, 16], [118, 14, 40], trim, 6), block([0, 14, -6], [118, 20, 26], trim, 6)],
    'heart',
  ),
  starHeels: heels(
    ({ trim, accent }) => [
      ...along(5, 120).flatMap((x, i) => [
        block([x, 0, 16], [24, 14, 40], i % 2 ? white : trim, 1),
        block([x, 14, -6], [24, 20, 26], i % 2 ? accent : white, 1),
      ]),
    ],
    'star',
  ),
  decoHeels: heels(
    ({ trim }) => [
      block([0, 0, 16], [120, 14, 40], ['#7b6a7c', '#52445a', '#352b3f'], 1),
      block([0, 14, -6], [96, 20, 26], ['#7b6a7c', '#52445a', '#352b3f'], 1),
      block([0, 10, 36.4], [120, 3, 1], trim, 0.4),
    ],
    'fan',
  ),

  twoTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 4, trim, 19),
    drum([0, 4, 0], 5, 42, trim),
    drum([0, 22, 0], 52, 26, main, 47),
    drum([0, 48, 0], 48, 3, accent),
  ],
  drumTable: ({ main, trim, accent }) => [
    drum([0, 0, 0], 43, 7, trim),
    drum([0, 7, 0], 41, 31, main, 44),
    drum([0, 38, 0], 48, 5, trim),
    drum([0, 43, 0], 47, 7, accent),
  ],
  decoTwoTable: ({ main, trim, accent }) => [
    block([0, 0, 0], [60, 5, 44], trim, 1),
    ...[-12, 0, 12].map((x) => block([x, 5, 0], [6, 40, 10], x ? trim : accent, 1)),
    block([0, 45, 0], [100, 5, 70], main, 8),
  ],
  soupSupper: supper(({ main }, x) => [
    drum([x, 1.6, 6], 7, 6, main, 11),
    drum([x, 7.6, 6], 9, 0.6, ['#ffd08a', '#f2a04a', '#c8742c']),
  ]),
  popcornSupper: supper(({ accent }, x) => [
    drum([x, 1.6, 6], 6, 13, accent, 9),
    ...[-5, 0, 5].map((at, i) => ball([x + at, 13, 6 + i], 4.6, ['#fffbe0', '#ffeeb0', '#e8c878'])),
  ]),
  cocktailSupper: supper(({ main }, x) => [
    drum([x, 1.6, 6], 5, 3, main),
    drum([x, 4.6, 6], 1.2, 8, white),
    drum([x, 12, 6], 2, 9, ['#ffe0a0', '#f8c860', '#d09a38'], 7),
  ]),
  sweetPeas: ({ main, trim, accent }) => [
    drum([0, 0, -12], 8, 15, trim, 10),
    card([0, 13, -12], 60, 50, () =>
      [-20, -10, 0, 10, 20]
        .map(
          (x, i) =>
            path(`M0 0Q${x * 0.5} -14 ${x} ${-24 - (i % 2) * 10}`, { stroke: '#4f9a58', thick: 2.4 }) +
            disc(x - 4, -27 - (i % 2) * 10, 6, { fill: main[0] }) +
            disc(x + 4, -27 - (i % 2) * 10, 6, { fill: accent[1] }) +
            disc(x, -23 - (i % 2) * 10, 4, { fill: main[1] }),
        )
        .join(''),
    ),
  ],
  daisies: ({ main, trim, accent }) => [
    drum([0, 0, -12], 10, 16, trim),
    card([0, 14, -12], 60, 50, () =>
      [-19, -7, 6, 19]
        .map(
          (x, i) =>
            path(`M0 0L${x} ${-25 - (i % 2) * 11}`, { stroke: '#4f9a58', thick: 2.4 }) +
            path(starPath(x, -27 - (i % 2) * 11, 9, 10, 5), { fill: i % 2 ? main[1] : '#ffffff' }) +
            disc(x, -27 - (i % 2) * 11, 3.4, { fill: accent[1] }),
        )
        .join(''),
    ),
  ],
  lilies: ({ main, trim }) => [
    drum([0, 0, -12], 5, 24, trim, 9),
    card([0, 22, -12], 70, 56, () =>
      [-20, 0, 20]
        .map(
          (x, i) =>
            path(`M0 0Q${x * 0.3} -18 ${x} ${-26 - (i % 2) * 14}`, { stroke: '#4f9a58', thick: 3 }) +
            path(
              `M${x} ${-22 - (i % 2) * 14}Q${x - 13} ${-32 - (i % 2) * 14} ${x - 8} ${-42 - (i % 2) * 14}L${x} ${-35 - (i % 2) * 14}L${x + 9} ${-44 - (i % 2) * 14}Q${x + 12} ${-30 - (i % 2) * 14} ${x} ${-22 - (i % 2) * 14}Z`,
              { fill: main[0], stroke: main[1], thick: 1.6 },
            ),
        )
        .join(''),
    ),
  ],
};
