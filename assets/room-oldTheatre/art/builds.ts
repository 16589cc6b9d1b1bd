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
  heaped,
  type Kit,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { box, disc, group, type Ink, path, starPath } from '#tools/art/ui/draw';

const bulb: Paint = ['#fffef0', '#fff0b0', '#ffd873'];
const gold: Paint = ['#fff0a8', '#f5c44e', '#bd8320'];

/** The opening of the stage, in centimetres. */
const STAGE = { width: 560, height: 204, floor: 52 };

/** A flat drawing on the stage, `y` centimetres above its floor. */
const inside =
  (y: number, height: number, z: number, draw: (ink: Ink, kit: Kit) => string): Build =>
  (kit) => [card([0, STAGE.floor + y, z], STAGE.width, height, (ink) => draw(ink, kit))];

/** The painted cloth behind the play. */
const backcloth = (draw: (ink: Ink, kit: Kit) => string): Build =>
  inside(0, STAGE.height, -60, (ink, kit) => {
    const [light, base, deep] = kit.main;
    return (
      box(-STAGE.width / 2, -STAGE.height, STAGE.width, STAGE.height, 0, {
        fill: ink.down(deep, base, light),
      }) + draw(ink, kit)
    );
  });

/** Scenery at the left (`side` is -1) and the right end of the stage. */
const wings = (draw: (side: number, kit: Kit, ink: Ink) => string): Build =>
  inside(0, 190, -34, (ink, kit) => [-1, 1].map((side) => draw(side, kit, ink)).join(''));

const curtain =
  (hem: 'bows' | 'fringe' | 'points'): Build =>
  ({ main, trim, accent, isOld }) => {
    const half = STAGE.width / 2;
    return [
      card([0, STAGE.floor, 16], STAGE.width + 20, STAGE.height + 10, (ink) => {
        const drape = (side: number) =>
          path(
            `M${side * (half + 6)} ${-STAGE.height}H${side * 168}Q${side * 196} -120 ${side * 250} -74Q${side * 242} -34 ${side * 236} 0H${side * (half + 6)}Z`,
            {
              fill: ink.across(main[0], main[1], main[2], main[1]),
            },
          ) +
          [0, 1, 2, 3]
            .map((i) =>
              path(
                `M${side * (190 + i * 24)} ${-STAGE.height}Q${side * (214 + i * 18)} -120 ${side * (256 + i * 7)} -70L${side * (246 + i * 10)} 0`,
                { stroke: main[2], thick: 4, opacity: 0.5 },
              ),
            )
            .join('') +
          path(`M${side * 242} -82L${side * (half + 4)} -66`, { stroke: trim[1], thick: 9 });
        const top = along(8, STAGE.width)
          .map((x, i) => {
            const w = STAGE.width / 16;
            const end = {
              bows: `Q${x} ${-STAGE.height + 84} ${x - w} ${-STAGE.height + 38}`,
              fringe: `L${x - w} ${-STAGE.height + 46}`,
              points: `L${x} ${-STAGE.height + 70}L${x - w} ${-STAGE.height + 38}`,
            }[hem];
            return path(
              `M${x - w} ${-STAGE.height - 4}H${x + w}V${-STAGE.height + (hem === 'fringe' ? 46 : 38)}${end}Z`,
              { fill: i % 2 ? main[1] : main[0], stroke: trim[1], thick: 3.4 },
            );
          })
          .join('');
        return (
          drape(-1) +
          drape(1) +
          top +
          (isOld ? '' : path(starPath(0, -STAGE.height + 26, 5, 17, 8), { fill: accent[0] }))
        );
      }),
    ];
  };

const backs = {
  round: 'M-31 0V-34A31 28 0 0 1 31 -34V0Z',
  heart: 'M-31 0V-38Q-30 -64 0 -50Q30 -64 31 -38V0Z',
};

const backrest = (shape: keyof typeof backs, { main, trim }: Kit, ink: Ink): string =>
  path(backs[shape], { fill: ink.down(...main), stroke: trim[1], thick: 4 }) +
  disc(0, -28, 3, { fill: trim[0] }) +
  disc(-14, -20, 3, { fill: trim[0] }) +
  disc(14, -20, 3, { fill: trim[0] });

const seats =
  (back: keyof typeof backs | 'square'): Build =>
  (kit) => {
    const { main, trim, accent } = kit;
    return along(6, 480).flatMap((x) => [
      block([x, 0, 0], [62, 34, 44], main, 8),
      ...(back === 'square'
        ? [block([x, 30, 16], [62, 54, 14], main, 6), block([x, 38, 24], [44, 34, 3], accent, 4)]
        : [card([x, 28, 24], 70, 66, (ink) => backrest(back, kit, ink))]),
      block([x + 35, 0, 4], [7, 48, 46], trim, 2),
    ]);
  };

/** The theatre's boxes, one at each side of the stage. `ornament` is repeated along their rails. */
const balconies = ({ main, trim, accent, isOld }: Kit, ornament: (x: number) => string): Solid[] =>
  [-1, 1].flatMap((side) => [
    block([side * 372, 168, 6], [150, 12, 70], trim, 2),
    block([side * 372, 180, 38], [150, 44, 6], main, 8),
    card([side * 372, 180, 42], 140, 44, () => along(5, 130).map(ornament).join('')),
    block([side * 372, 224, 38], [156, 7, 12], trim, 3),
    block([side * 372, 180, -24], [140, 96, 4], accent, 6),
    ...(isOld
      ? []
      : [prop(side > 0 ? 'rose' : 'bouquet', side * 372 - 40, 229, 40, 26), glow([side * 372, 250, 10], 60)]),
  ]);

const door =
  (draw: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [
    block([0, 0, 0], [106, 196, 8], kit.trim, 6),
    card(
      [0, 0, 5],
      96,
      186,
      (ink) =>
        box(-43, -184, 86, 184, 4, { fill: ink.across(...kit.main) }) +
        draw(kit, ink) +
        disc(30, -84, 5, { fill: gold[0] }),
    ),
    card(
      [0, 200, 5],
      90,
      24,
      () =>
        box(-30, -22, 60, 20, 4, { fill: kit.isOld ? kit.main[2] : '#fff3c0' }) +
        path(starPath(0, -12, 5, 8, 4), { fill: kit.main[1] }),
    ),
  ];

const column =
  (top: 'scroll' | 'plain' | 'palm'): Build =>
  ({ main, trim, accent }) =>
    [-300, 300].flatMap((x) => [
      block([x, 0, 24], [50, 20, 44], trim, 3),
      drum([x, 20, 24], 17, 244, main, 15),
      ...(top === 'plain'
        ? [80, 140, 200].map((y) => drum([x, y, 24], 18.5, 8, accent))
        : along(3, 26).map((dx) => block([x + dx, 24, 41], [3, 232, 1], trim, 0.5))),
      block([x, 262, 24], [56, 14, 46], trim, 4),
      ...(top === 'scroll'
        ? [-24, 24].map((dx) => ball([x + dx, 252, 34], 10, accent))
        : top === 'palm'
          ? [-22, -8, 8, 22].map((dx) => ball([x + dx, 250 - Math.abs(dx) * 0.3, 34], 11, accent, 1.4))
          : []),
    ]);

/** A poster on a stand. */
const poster = (x: number, emoji: string, paint: Paint, trim: Paint): Solid[] => [
  ...[-20, 20].map((dx) => block([x + dx, 0, 0], [5, 40, 12], trim, 1)),
  block([x, 34, 2], [58, 86, 4], trim, 2),
  block([x, 39, 4], [50, 76, 2], paint, 1),
  prop(emoji, x, 60, 8, 40),
  block([x, 46, 6], [36, 6, 1], trim, 0.5),
];

export const builds: Builds = {
  /** The golden frame, the stairs and the footlights, which every play uses. */
  proscenium: ({ main, trim, accent }) => [
    block([0, 0, -10], [STAGE.width + 60, STAGE.floor, 120], accent, 3),
    ...along(13, STAGE.width + 30).map((x) =>
      block([x, 8, 50.5], [36, 34, 1.4], [accent[0], accent[0], accent[1]], 3),
    ),
    ...[-1, 1].map((side) =>
      block([side * (STAGE.width / 2 + 20), STAGE.floor, 20], [40, STAGE.height + 6, 20], main, 4),
    ),
    block([0, STAGE.floor + STAGE.height, 20], [STAGE.width + 96, 32, 24], main, 6),
    card(
      [0, STAGE.floor + STAGE.height - 4, 36],
      150,
      62,
      () =>
        path('M-62 0Q-70 -40 -30 -46Q0 -70 30 -46Q70 -40 62 0Z', {
          fill: main[0],
          stroke: trim[2],
          thick: 4,
        }) +
        path('M-28 -43Q-16 -49 -3 -43Q-4 -19 -16 -17Q-27 -21 -28 -43Z', {
          fill: '#ffffff',
          stroke: trim[2],
          thick: 2.4,
        }) +
        path('M4 -42Q17 -50 29 -42Q28 -20 16 -16Q5 -20 4 -42Z', {
          fill: '#ffffff',
          stroke: trim[2],
          thick: 2.4,
        }) +
        path('M-22 -28Q-16 -22 -10 -28M10 -23Q16 -29 22 -23', { stroke: trim[2], thick: 2.6 }),
    ),
    ...along(13, STAGE.width).map((x) => ball([x, STAGE.floor, 44], 6, bulb)),
    ...along(5, STAGE.width).map((x) => glow([x, STAGE.floor + 8, 46], 70)),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2].map((i) => block([side * 226, 0, 70 + i * 16], [84, 38 - i * 13, 16], main, 1.5)),
    ),
  ],
  nightCloth: backcloth(
    (_, { accent }) =>
      disc(150, -172, 26, { fill: '#fff6cf' }) +
      Array.from({ length: 22 }, (_, i) =>
        path(starPath(-260 + ((i * 97) % 520), -60 - ((i * 53) % 150), 4, 6, 2), { fill: accent[0] }),
      ).join(''),
  ),
  forestCloth: backcloth((_, { accent }) =>
    along(11, 560)
      .map(
        (x, i) =>
          path(`M${x} 0V-60`, { stroke: '#6a4a3a', thick: 9 }) +
          disc(x, -92 - (i % 3) * 18, 40, { fill: accent[i % 3]! }),
      )
      .join(''),
  ),
  palaceCloth: backcloth((_, { trim, accent }) =>
    along(7, 540)
      .map((x, i) =>
        path(`M${x - 28} 0V-110Q${x} -160 ${x + 28} -110V0Z`, {
          fill: i % 2 ? accent[0] : accent[1],
          stroke: trim[1],
          thick: 5,
        }),
      )
      .join(''),
  ),
  boardsOnStage: ({ main, accent }) => [
    block([0, STAGE.floor, -14], [STAGE.width, 3, 100], main, 0.5),
    ...along(16, STAGE.width).map((x, i) =>
      block([x, STAGE.floor + 3, -14], [33, 0.8, 98], i % 3 ? main : [main[0], main[0], accent[1]], 0.4),
    ),
  ],
  ladder: ({ main, trim }) => [
    ...[-15, 15].map((x) => block([x, 0, 0], [6, 196, 8], main, 2)),
    ...along(8, 170).map((y) => block([0, y + 96, 0], [30, 5, 6], trim, 1)),
  ],
  spiral: ({ main, trim }) => [
    drum([0, 0, 0], 5, 200, main),
    ...Array.from({ length: 10 }, (_, i) =>
      block([Math.cos(i * 0.8) * 19, 8 + i * 19, Math.sin(i * 0.8) * 12], [36, 5, 18], trim, 2),
    ),
  ],
  /** Steep stairs with a handrail. */
  stairs: ({ main, trim }) => [
    card([0, 0, 0], 110, 240, (ink) => {
      const steps = along(8, 96).map((x, i) => [x - 6, -(i + 1) * 24] as const);
      return (
        path(`M-54 0${steps.map(([x, y]) => `L${x} ${y}H${x + 12}`).join('')}V-150L-14 0Z`, {
          fill: ink.across(trim[0], trim[1]),
        }) +
        path(steps.map(([x, y]) => `M${x - 3} ${y}H${x + 12}`).join(''), { stroke: main[1], thick: 6 }) +
        path('M-46 -26V-66L44 -234V-194M-16 -96V-122M14 -146V-178', { stroke: main[0], thick: 5 })
      );
    }),
  ],

  balconySet: wings(
    (side, { main, trim, accent }, ink) =>
      path(`M${side * 268} 0V-164H${side * 166}V0Z`, { fill: ink.across(main[0], main[1]) }) +
      path(`M${side * 200} -54V-96Q${side * 218} -118 ${side * 236} -96V-54Z`, { fill: '#ffe9a0' }) +
      path(
        `M${side * 174} -50H${side * 262}M${side * 182} -50V-26M${side * 200} -50V-26M${side * 218} -50V-26M${side * 236} -50V-26M${side * 254} -50V-26M${side * 174} -26H${side * 262}`,
        { stroke: trim[1], thick: 5 },
      ) +
      [180, 206, 232, 256].map((x) => disc(side * x, -22, 8, { fill: accent[1] })).join(''),
  ),
  treeSet: wings(
    (side, { main, trim }) =>
      path(`M${side * 240} 0Q${side * 230} -60 ${side * 214} -100`, { stroke: trim[2], thick: 22 }) +
      [
        [236, -128, 48],
        [188, -112, 38],
        [254, -88, 34],
      ]
        .map(([x, y, r], i) => disc(side * x!, y!, r!, { fill: main[i]! }))
        .join(''),
  ),
  shipSet: wings(
    (side, { main, trim, accent }) =>
      path(`M${side * 268} 0L${side * 276} -52H${side * 160}Q${side * 166} -14 ${side * 190} 0Z`, {
        fill: main[1],
        stroke: trim[1],
        thick: 5,
      }) +
      path(`M${side * 222} -52V-176`, { stroke: trim[2], thick: 8 }) +
      path(`M${side * 222} -170Q${side * 162} -130 ${side * 176} -72L${side * 222} -66Z`, {
        fill: accent[0],
      }),
  ),
  // Margo, Doravi and Rirov stand before the stage. These three are drawn to show between them.
  benchSet: inside(0, 80, -24, (_, { main, trim, accent }) =>
    [
      path('M-80 0L-74 -70M-8 0L-14 -70', { stroke: trim[2], thick: 5 }),
      ...[-70, -57].map((y) => box(-88, y, 88, 9, 3, { fill: main[0] })),
      box(-92, -39, 96, 13, 4, { fill: main[1] }),
      path('M-88 -24V0M0 -24V0M-92 -48H-82V-34M4 -48H-6V-34', { stroke: trim[1], thick: 5 }),
      // A street lamp.
      path('M67 0V-46M58 0H76', { stroke: trim[1], thick: 6 }),
      path('M58 -46H76L80 -68H54Z', { fill: accent[0], stroke: trim[1], thick: 3 }),
      path('M50 -68H84L67 -80Z', { fill: trim[1] }),
    ].join(''),
  ),
  campSet: inside(
    0,
    90,
    -24,
    (ink, { main, trim }) =>
      path('M-96 0L-46 -76L4 0Z', { fill: ink.down(...main) }) +
      path('M-60 0L-46 -52L-32 0Z', { fill: trim[2] }) +
      path('M47 0L85 -8M49 -8L83 0', { stroke: '#7a4b3a', thick: 8 }) +
      path('M55 -8Q49 -34 67 -50Q83 -34 79 -8Z', { fill: '#ffab4a' }),
  ),
  throneSet: inside(
    0,
    110,
    -24,
    (_, { main, trim, accent }) =>
      path('M-76 0V-100Q-42 -124 -8 -100V0Z', { fill: trim[1] }) +
      path('M-66 -44V-94Q-42 -110 -18 -94V-44Z', { fill: main[1] }) +
      path('M-80 -44H-4V-30H-80Z', { fill: main[0] }) +
      path(starPath(-42, -112, 5, 13, 6), { fill: accent[0] }),
  ),
  moonSet: inside(
    22,
    170,
    -20,
    (_, { main, trim, accent }) =>
      path('M-110 -150V-118M-110 -118Q-142 -100 -120 -64Q-140 -60 -146 -84Q-146 -114 -110 -118Z', {
        fill: main[0],
        stroke: trim[1],
        thick: 3,
      }) +
      [60, 116, 160]
        .map(
          (x, i) =>
            path(`M${x} -150V${-112 + i * 18}`, { stroke: trim[1], thick: 2 }) +
            path(starPath(x, -100 + i * 18, 5, 15, 7), { fill: accent[0] }),
        )
        .join(''),
  ),
  cloudSet: inside(22, 170, -20, (_, { main, trim }) =>
    [-130, 20, 140]
      .map(
        (x, i) =>
          path(`M${x} -150V${-112 + i * 12}`, { stroke: trim[1], thick: 2 }) +
          [-20, 0, 20]
            .map((dx, k) => disc(x + dx, -98 + i * 12 - (k % 2) * 9, 18, { fill: main[0] }))
            .join(''),
      )
      .join(''),
  ),
  shieldSet: inside(22, 170, -20, (_, { main, trim, accent }) =>
    [-130, 130]
      .map(
        (x) =>
          path(`M${x} -150V-110`, { stroke: trim[1], thick: 2 }) +
          path(`M${x - 26} -112H${x + 26}V-78Q${x} -44 ${x - 26} -78Z`, {
            fill: main[1],
            stroke: accent[1],
            thick: 5,
          }),
      )
      .join(''),
  ),
  bowCurtain: curtain('bows'),
  fringeCurtain: curtain('fringe'),
  pointCurtain: curtain('points'),
  spots: ({ main, trim, isOld }) => [
    block([0, 0, 30], [420, 7, 7], trim, 2),
    ...along(7, 390).flatMap((x) => [
      drum([x, -24, 32], 9, 22, main, 13),
      ...(isOld ? [] : [ball([x, -28, 34], 7, bulb), glow([x, -30, 36], 44)]),
    ]),
  ],
  lanternRow: ({ main, trim, isOld }) => [
    block([0, 0, 30], [420, 5, 5], trim, 2),
    ...along(9, 400).flatMap((x, i) => [
      drum([x, -14 - (i % 2) * 10, 32], 0.8, 14 + (i % 2) * 10, trim),
      ball([x, -36 - (i % 2) * 10, 32], 11, isOld ? main : bulb),
      ...(isOld ? [] : [glow([x, -26 - (i % 2) * 10, 36], 40)]),
    ]),
  ],
  starRow: ({ main, trim, isOld }) => [
    block([0, 0, 30], [420, 6, 6], trim, 2),
    ...along(7, 390).flatMap((x) => [
      card([x, -34, 34], 34, 34, () =>
        path(starPath(0, -16, 5, 16, 8), { fill: isOld ? main[1] : '#fff3b8', stroke: main[1], thick: 3 }),
      ),
      ...(isOld ? [] : [glow([x, -18, 36], 42)]),
    ]),
  ],

  roundSeats: seats('round'),
  squareSeats: seats('square'),
  heartSeats: seats('heart'),
  goldBoxes: (kit) =>
    balconies(kit, (x) => path(`M${x - 9} -8Q${x} -36 ${x + 9} -8Z`, { fill: kit.trim[0] })),
  starBoxes: (kit) => balconies(kit, (x) => path(starPath(x, -22, 5, 10, 5), { fill: kit.trim[0] })),
  plainBoxes: (kit) => balconies(kit, (x) => box(x - 10, -36, 20, 28, 4, { stroke: kit.trim[0], thick: 3 })),
  // The seats are drawn over the boxes: only what is seen above the rail, beside the flowers.
  boxSeats: ({ main, trim }) =>
    [-1, 1].flatMap((side) =>
      [2, 46].flatMap((dx) => [
        block([side * 372 + dx, 231, 40], [38, 30, 6], main, 9),
        ball([side * 372 + dx, 261, 40], 5, trim),
      ]),
    ),
  archSeats: (kit) =>
    [-1, 1].flatMap((side) =>
      [-4, 36].map((dx) =>
        card([side * 372 + dx, 231, 40], 40, 36, (ink) =>
          group({ move: 'scale(0.54)' }, backrest('round', kit, ink)),
        ),
      ),
    ),
  sofaSeats: ({ main, trim, accent }) =>
    [-1, 1].flatMap((side) => [
      block([side * 372 + 22, 231, 36], [88, 32, 6], main, 12),
      ...[0, 44].map((dx) => block([side * 372 + dx, 231, 42], [30, 20, 6], accent, 6)),
      ball([side * 372 + 22, 263, 36], 5, trim),
    ]),
  velvetDoor: door(({ accent }) =>
    [-154, -86]
      .map((y) => path(`M0 ${y - 20}L28 ${y}L0 ${y + 20}L-28 ${y}Z`, { stroke: accent[1], thick: 4 }))
      .join(''),
  ),
  panelDoor: door(({ accent }) =>
    [
      [-172, 66],
      [-96, 80],
    ]
      .map(([y, h]) => box(-32, y!, 64, h!, 5, { stroke: accent[1], thick: 5 }))
      .join(''),
  ),
  glassDoor: door(
    ({ accent }, ink) =>
      box(-32, -172, 64, 120, 30, { fill: ink.down('#fff3c0', '#f5c47a') }) +
      path('M0 -170V-54M-30 -112H30', { stroke: accent[1], thick: 4 }),
  ),
  comedies: ({ main, trim, accent }) => [
    ...poster(-32, 'clown-face', accent, trim),
    ...poster(34, 'performing-arts', main, trim),
  ],
  tales: ({ main, trim, accent }) => [
    ...poster(-32, 'dragon', accent, trim),
    ...poster(34, 'castle', main, trim),
  ],
  voyages: ({ main, trim, accent }) => [
    ...poster(-32, 'sailboat', accent, trim),
    ...poster(34, 'skull-and-crossbones', main, trim),
  ],
  scrollColumns: column('scroll'),
  ringColumns: column('plain'),
  palmColumns: column('palm'),
  sconces: ({ main, trim, isOld }) =>
    [-1, 1].flatMap((side) => [
      block([side * 398, 96, 8], [9, 30, 8], trim, 2),
      ...[-13, 13].flatMap((dx) => [
        drum([side * 398 + dx, 118, 18], 3, 18, main),
        ...(isOld
          ? []
          : [ball([side * 398 + dx, 136, 18], 3.4, bulb, 1.7), glow([side * 398 + dx, 140, 20], 36)]),
      ]),
    ]),
  shells: ({ main, isOld }) =>
    [-1, 1].flatMap((side) => [
      card([side * 398, 100, 10], 60, 44, () =>
        path('M-24 -30Q0 -52 24 -30Q14 -2 0 0Q-14 -2 -24 -30Z', { fill: main[0], stroke: main[2], thick: 3 }),
      ),
      ...(isOld ? [] : [glow([side * 398, 138, 14], 66)]),
    ]),
  globes: ({ main, trim, isOld }) =>
    [-1, 1].flatMap((side) => [
      block([side * 398, 104, 8], [8, 8, 22], trim, 1),
      ball([side * 398, 112, 20], 14, isOld ? main : bulb),
      ...(isOld ? [] : [glow([side * 398, 126, 22], 62)]),
    ]),

  // Above the stage, on both sides of the masks.
  bulbs: ({ main, accent, isOld }) =>
    [-1, 1].flatMap((side) =>
      along(5, 210).flatMap((x) => {
        const [bulbX, bulbY] = [side * 196 + x, STAGE.floor + STAGE.height + 7];
        return [
          card([bulbX, bulbY, 34], 24, 24, () => disc(0, -10, 11, { fill: accent[1] })),
          ball([bulbX, bulbY + 2, 36], 8, isOld ? main : bulb),
          ...(isOld ? [] : [glow([bulbX, bulbY + 10, 38], 26)]),
        ];
      }),
    ),
  wallMask: ({ main, trim, accent }) => [
    drum([0, 34, 0], 2, 2, trim),
    card([0, 0, 2], 84, 84, (ink) =>
      [
        disc(0, -42, 36, { fill: ink.down(...accent), stroke: main[1], thick: 8 }),
        disc(0, -42, 31, { stroke: main[0], thick: 2 }),
        path('M-30 -12L-40 6L-26 2L-18 10L-10 -6ZM30 -12L40 6L26 2L18 10L10 -6Z', { fill: trim[1] }),
      ].join(''),
    ),
    prop('performing-arts', 0, 21, 6, 44),
  ],
  balconyDust: ({ main }) =>
    [-1, 1].flatMap((side) => [
      card([side * 372, 176, 40], 130, 60, (ink) =>
        path('M-60 -18Q-40 -44 -10 -36T34 -34T60 -16Q52 18 40 22T24 8Q10 26 -6 12T-34 24T-60 -18Z', {
          fill: ink.down(...main),
        }),
      ),
      prop('spider-web', side * 400, 118, 44, 56),
    ]),
  printedPosters: ({ main, trim }) => [
    block([-12, 0, 0], [64, 10, 46], main, 1),
    block([-10, 10, 1], [62, 8, 44], trim, 1),
    block([-12, 18, 0], [60, 8, 42], main, 1),
    card([-14, 0, 26], 50, 66, () =>
      [
        box(-23, -64, 46, 62, 1, { fill: main[0], stroke: trim[2], thick: 2 }),
        box(-18, -59, 36, 38, 1, { fill: trim[1] }),
        path('M-14 -14H14M-8 -8H8', { stroke: trim[2], thick: 3 }),
      ].join(''),
    ),
    prop('performing-arts', -14, 24, 28, 32),
    ...[0, 1, 2].map((i) => drum([36 + i * 9, 0, 8 - i * 6], 5, 62 - i * 6, i % 2 ? trim : main)),
  ],
  // Thrown by the audience.
  flowersOnStage: () =>
    [-150, -64, 40, 128].map((x, i) => prop(i % 2 ? 'rose' : 'bouquet', x, STAGE.floor, 42, i % 2 ? 34 : 42)),

  props: ({ main, trim }) => [
    block([-44, 0, 0], [66, 42, 44], main, 3),
    prop('crown', -44, 42, 8, 36),
    prop('dagger', 12, 0, 10, 44),
    drum([50, 0, 0], 20, 34, trim, 24),
    prop('feather', 50, 30, 6, 46),
    prop('skull', 10, 0, 26, 26),
  ],
  /** Old painted scenery. */
  flats: ({ main, trim }) => [
    card(
      [-20, 0, 0],
      150,
      130,
      (ink) =>
        path('M-70 0L-58 -118L40 -104L52 0Z', { fill: ink.down('#8fa6b4', '#c6cfc6') }) +
        disc(16, -82, 9, { fill: '#e6d7a4' }) +
        path('M-43 -40V-86H-35V-78H-28V-86H-21V-78H-14V-86H-6V-40Z', { fill: '#a88f94' }) +
        path('M-30 -40V-56Q-24 -64 -18 -56V-40Z', { fill: '#6f6070' }) +
        path('M-66 -36Q-30 -58 0 -38Q24 -54 47 -40L52 0H-70Z', { fill: '#7f9678' }) +
        path('M-70 0L-58 -118L40 -104L52 0Z', { stroke: main[2], thick: 5 }),
    ),
    block([40, 0, 16], [60, 6, 30], trim, 1),
  ],
  brokenLadder: ({ main }) => [
    card([0, 0, 0], 110, 150, () =>
      path('M-26 0L-6 -140M14 0L26 -98M-20 -30L18 -26M-16 -62L22 -56M-12 -92L4 -90', {
        stroke: main[1],
        thick: 7,
      }),
    ),
  ],
  oldChairs: ({ main, trim }) =>
    [-110, 0, 96].flatMap((x, i) => [
      block([x, 0, 0], [52, 30, 40], main, 5),
      block([x + i * 5 - 5, 28, 14], [52, 44, 9], trim, 5),
    ]),
  /** A sheet over two seats. */
  dustSheets: ({ main, trim }) => [
    heaped(
      card(
        [0, 0, 0],
        210,
        76,
        (ink) =>
          path('M-78 -12V0M-30 -12V0M-2 -12V0M30 -12V0M78 -12V0', { stroke: trim[2], thick: 7 }) +
          path(
            'M-98 -8Q-88 -34 -86 -64Q-85 -74 -76 -74H-34Q-26 -74 -25 -64Q-23 -42 0 -42Q23 -42 25 -64Q26 -74 34 -74H76Q85 -74 86 -64Q88 -34 98 -8Q82 2 66 -6Q50 2 33 -6Q16 2 0 -6Q-16 2 -33 -6Q-50 2 -66 -6Q-82 2 -98 -8Z',
            { fill: ink.down(...main) },
          ) +
          path('M-78 -66Q-78 -34 -66 -10M-34 -66Q-36 -34 -33 -10M0 -38V-10M34 -66Q36 -34 33 -10', {
            stroke: main[2],
            thick: 3,
            opacity: 0.6,
          }),
      ),
    ),
  ],
  /** The rail of a box in the foreground, with a bouquet on it. */
  boxRail: ({ main, trim, accent }) => [
    block([0, 0, 0], [200, 74, 50], main, 20),
    block([0, 70, 0], [206, 12, 56], trim, 6),
    prop('bouquet', -40, 78, 8, 62),
    ball([56, 80, 6], 15, accent, 0.8),
    drum([84, 80, 4], 10, 20, gold),
  ],
  /** Diego hangs upside down. */
  diego: () => [
    card(
      [0, 0, 0],
      120,
      140,
      () =>
        path('M0 -138V-104', { stroke: '#d9b273', thick: 5 }) +
        path('M-14 -106Q0 -114 14 -106L20 -58Q0 -48 -20 -58Z', {
          fill: '#4f46a8',
          stroke: '#3a2430',
          thick: 3,
        }) +
        path('M-18 -62L-36 -22M18 -62L38 -26', { stroke: '#4f46a8', thick: 11 }) +
        disc(-38, -18, 6, { fill: '#d8a06a' }) +
        disc(40, -22, 6, { fill: '#d8a06a' }) +
        disc(0, -34, 22, { fill: '#d8a06a', stroke: '#3a2430', thick: 3 }) +
        path('M-22 -30Q-26 -4 0 -6Q26 -4 22 -30Q0 -18 -22 -30Z', { fill: '#2c1b18' }) +
        path('M-12 -46Q0 -56 12 -46', { stroke: '#2c1b18', thick: 6 }) +
        [-8, 8].map((x) => disc(x, -36, 2.6, { fill: '#2c1b18' })).join('') +
        path('M-8 -106V-122M8 -106V-122', { stroke: '#3d4668', thick: 10 }),
    ),
  ],
};
