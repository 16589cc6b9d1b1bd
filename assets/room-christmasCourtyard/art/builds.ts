import type { Paint } from '#assets/rooms/art/paints';
import { type Bough, tier, twigs } from '#tools/art/rooms/builds/firs';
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
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { box, disc, group, oval, path, starPath } from '#tools/art/ui/draw';

const snow: Paint = ['#ffffff', '#f1f7fc', '#c4d9ea'];
const coal: Paint = ['#5b5560', '#3a3540', '#26222c'];
const lit: Paint = ['#fff6cf', '#ffdf86', '#f5a94a'];
const warm = '#ffd98a';

function house(
  x: number,
  width: number,
  height: number,
  [light, base, deep]: Paint,
  roof: Paint,
  isTimbered: boolean,
): Solid {
  const half = width / 2;
  const gable = height + width * 0.62;
  const pane = (px: number, py: number, w = 20, h = 30) =>
    box(px - w / 2 - 4, py - 4, w + 8, h + 8, 3, { fill: '#fff7ea' }) +
    box(px - w / 2, py, w, h, 1, { fill: lit[1] }) +
    path(`M${px} ${py}V${py + h}M${px - w / 2} ${py + h / 2}H${px + w / 2}`, { stroke: '#fff7ea', thick: 3 });
  return card([x, 0, 0], width + 20, gable + 20, (ink) =>
    [
      path(`M${-half} 0V${-height}L0 ${-gable}L${half} ${-height}V0Z`, {
        fill: ink.across(light, base, deep),
      }),
      isTimbered
        ? path(
            `M${-half} ${-height}H${half}M${-half} ${-height * 0.52}H${half}M${-half + 4} 0V${-height}M${half - 4} 0V${-height}M${-half} ${-height * 0.52}L${-half * 0.5} ${-height}M${half} ${-height * 0.52}L${half * 0.5} ${-height}`,
            { stroke: '#7a4b3a', thick: 6 },
          )
        : path(`M${-half} ${-height * 0.5}H${half}`, { stroke: deep, thick: 4, opacity: 0.6 }),
      ...[-0.5, 0, 0.5].map((share) => pane(share * width * 0.62, -height * 0.92)),
      pane(0, -height - width * 0.26, 16, 22),
      ...[-0.5, 0.5].map((share) => pane(share * width * 0.62, -height * 0.44, 26, 32)),
      box(-13, -56, 26, 56, 8, { fill: roof[2] }),
      disc(7, -26, 3, { fill: lit[1] }),
      path(`M${-half - 12} ${-height + 8}L0 ${-gable - 6}L${half + 12} ${-height + 8}`, {
        stroke: roof[1],
        thick: 15,
      }),
      path(`M${-half - 14} ${-height + 1}L0 ${-gable - 15}L${half + 14} ${-height + 1}`, {
        stroke: ink.down('#ffffff', '#d4e4f3'),
        thick: 13,
      }),
    ].join(''),
  );
}

const walls: Paint[] = [
  ['#f7d9b0', '#e3b184', '#b8806a'],
  ['#d98f86', '#b8616a', '#854458'],
  ['#c9d4dd', '#9fb0c6', '#70809f'],
  ['#f0c79a', '#d79a6a', '#a86c5a'],
];
const roofs: Paint[] = [
  ['#a8606a', '#8a4a5e', '#5f3350'],
  ['#6f6a94', '#565382', '#3d3a66'],
];

const youngTree =
  (bough: Bough): Build =>
  ({ main, trim, accent }) => [
    drum([0, 0, 0], 34, 16, accent, 40),
    drum([0, 16, 0], 9, 26, trim),
    tier(30, 58, 104, 1, main, bough),
    tier(92, 48, 92, 2, main, bough),
    tier(148, 37, 80, 3, main, bough),
    tier(198, 25, 70, 4, main, bough),
  ];

const boughs =
  (bough: Bough, ...tiers: readonly [y: number, radius: number, height: number][]): Build =>
  ({ main }) =>
    tiers.map(([y, radius, height], i) => tier(y, radius, height, 5 + i, main, bough));

const onTwigs =
  (count: number, turn: number, hang: (x: number, y: number, kit: Kit, index: number) => Solid[]): Build =>
  (kit) =>
    twigs(count, turn).flatMap(([x, y], i) => hang(x, y, kit, i));

/** A coat of snow, gingerbread under icing, or red and gold wood. */
type Castle = 'ice' | 'cake' | 'toy';

const sweets = (xs: readonly number[], y: number, z: number, paints: readonly Paint[]): Solid[] =>
  xs.map((x, i) => ball([x, y, z], 6, paints[i % paints.length]!));

function tower(x: number, kit: Kit, style: Castle): Solid[] {
  const { main, trim, accent } = kit;
  const window = card([x, 66, 36], 20, 34, () =>
    path('M-8 0V-20Q0 -34 8 -20V0Z', { fill: lit[1], stroke: trim[1], thick: 4 }),
  );
  if (style === 'ice')
    return [
      drum([x, 10, 0], 32, 118, main, 29),
      drum([x, 126, 0], 37, 9, snow),
      drum([x, 135, 0], 36, 66, accent, 2),
      window,
    ];
  if (style === 'cake')
    return [
      block([x, 10, 0], [58, 112, 56], main, 3),
      ...[0, 1, 2, 3].map((i) =>
        block([x, 122 + i * 13, 0], [70 - i * 18, 14, 66 - i * 14], i % 2 ? snow : accent, 5),
      ),
      ...sweets([x - 20, x, x + 20], 118, 32, [accent, trim]),
      window,
      prop('candy', x, 172, 2, 30),
    ];
  return [
    drum([x, 10, 0], 30, 128, main),
    ...[40, 84].map((y) => drum([x, y, 0], 31, 12, accent)),
    ...along(4, 56).map((dx) => block([x + dx, 138, 14], [9, 14, 9], trim, 1.5)),
    drum([x, 134, 0], 34, 7, trim),
    window,
  ];
}

const castles = Object.fromEntries(
  (['ice', 'cake', 'toy'] as const).flatMap((style): [string, Build][] => [
    [
      `${style}Ground`,
      ({ main, trim }) => [
        block([0, 0, 0], [320, 12, 90], trim, 5),
        ...along(9, 310).map((x, i) => block([x, 2, 46], [32, 10, 6], i % 2 ? main : snow, 3)),
        block([0, 0, 62], [74, 6, 30], main, 3),
      ],
    ],
    [
      `${style}Gate`,
      ({ main, trim, accent }) => [
        block([0, 11, -6], [230, 78, 44], main, 3),
        ...along(8, 226).map((x) => block([x, 88, 0], [17, 14, 20], style === 'toy' ? trim : snow, 3)),
        ...along(14, 210).map((x, i) =>
          block([x, 18 + (i % 3) * 22, 16.5], [17, 9, 1], [main[0], main[0], main[1]], 2),
        ),
        card([0, 11, 20], 70, 74, (ink) =>
          [
            path('M-32 0V-40A32 32 0 0 1 32 -40V0Z', { fill: trim[1] }),
            path('M-23 0V-40A23 23 0 0 1 23 -40V0Z', { fill: ink.down(lit[0], lit[2]) }),
            path('M0 0V-62M-23 -22H23M-23 -42H23', { stroke: accent[1], thick: 4 }),
          ].join(''),
        ),
      ],
    ],
    [`${style}Left`, (kit) => tower(-124, kit, style)],
    [`${style}Right`, (kit) => tower(124, kit, style)],
    [
      `${style}Keep`,
      (kit) => [
        block([0, 89, -4], [104, 78, 34], kit.main, 3),
        ...[-26, 26].map((x) =>
          card([x, 104, 16], 20, 40, () =>
            path('M-9 0V-22Q0 -36 9 -22V0Z', { fill: lit[1], stroke: kit.trim[1], thick: 4 }),
          ),
        ),
        ...(style === 'ice'
          ? [drum([0, 166, -4], 48, 66, kit.accent, 3), drum([0, 164, -4], 52, 7, snow)]
          : style === 'cake'
            ? [0, 1, 2, 3].map((i) =>
                block([0, 166 + i * 15, -4], [122 - i * 32, 16, 46], i % 2 ? kit.accent : snow, 6),
              )
            : [
                block([0, 166, -4], [118, 11, 44], kit.trim, 2),
                card(
                  [0, 177, 0],
                  90,
                  60,
                  () =>
                    path('M-50 0Q-46 -46 0 -58Q46 -46 50 0Z', { fill: kit.accent[1] }) +
                    path('M0 0V-58M-26 0Q-24 -36 0 -58M26 0Q24 -36 0 -58', {
                      stroke: kit.accent[0],
                      thick: 4,
                    }),
                ),
              ]),
      ],
    ],
    [
      `${style}Flags`,
      ({ trim, accent }) => [
        ...[-124, 0, 124].flatMap((x) => {
          const y = x === 0 ? 226 : style === 'toy' ? 150 : 194;
          return [
            drum([x, y, 2], 1.8, 40, trim),
            card([x, y + 16, 4], 44, 24, () => path('M2 -22L36 -14L2 -3Z', { fill: accent[1] })),
          ];
        }),
        ...along(13, 250).flatMap((x, i) => [
          ball([x, 78 - Math.sin(((i % 6) / 6) * Math.PI) * 9, 24], 4, [lit, accent, trim][i % 3]!),
        ]),
        glow([0, 60, 30], 110, warm),
      ],
    ],
  ]),
);

const RIDE_RADIUS = 104;

/**
 * Things along the near half of a round edge. At 318 cm, the height of the viewer's eyes, an edge looks like
 * a straight line.
 */
const rim = (
  y: number,
  radius: number,
  count: number,
  draw: (x: number, y: number, i: number) => string,
): Solid =>
  card([0, y, 0], 2 * radius, 40, () =>
    along(count, 2 * radius - 8)
      .map((x, i) => draw(x, Math.sqrt(radius * radius - x * x) * 0.27 * (1 - y / 318), i))
      .join(''),
  );
const lamp = (x: number, y: number, colour: string): string =>
  disc(x, y, 8, { fill: colour, opacity: 0.35 }) + disc(x, y, 4.4, { fill: colour });

/**
 * Gives a drawing a shadow as wide as itself, since a `foot` of 0 counts as none. With the usual narrower one
 * it would seem to float above the snow.
 */
const flush = (drawing: Solid): Solid => ({ ...drawing, foot: 0 });

/** Turns a creature to the right, as most are drawn looking to the left. */
const facingRight = (name: string, x: number, y: number, z: number, height: number): Solid =>
  flush(
    card([x, y, z], height, height, (ink) => {
      // This pen leaves the drawing as it is, because `card` already moves and scales it.
      const pen = { ink, to: () => [0, 0] as const, scale: () => 1, eye: [0, 0, 0] as const };
      const lit = { left: 1, right: 1, front: 1, back: 1 };
      return group({ move: 'scale(-1 1)' }, prop(name, 0, 0, 0, height).draw({ ...pen, lit }));
    }),
  );
const riders =
  (names: readonly string[]): Build =>
  () =>
    [-72, -24, 28, 74].map((x, i) =>
      prop(names[i % names.length]!, x, 26 + (i % 2) * 14, 58 - Math.abs(x) * 0.4, 62),
    );

const canopy =
  (shape: 'tent' | 'dome' | 'snow'): Build =>
  ({ main, trim, accent }) => [
    drum([0, 138, 0], RIDE_RADIUS + 8, 16, trim),
    rim(136, RIDE_RADIUS + 8, 14, (x, y, i) =>
      path(`M${x - 8} ${y - 8}h16v12q-8 12 -16 0Z`, { fill: i % 2 ? main[1] : accent[0] }),
    ),
    card([0, 154, 4], 2 * RIDE_RADIUS + 20, 80, () => {
      const edge = RIDE_RADIUS + 10;
      // How far out and how high up the ribs bend, in shares of the roof's radius and height.
      const curve = { tent: [0.34, 0.62], dome: [0.96, 0.94], snow: [0.7, 0.5] }[shape] as [number, number];
      const rib = (share: number) => `M0 -74Q${share * edge * curve[0]} ${-74 * curve[1]} ${share * edge} 6`;
      const seams = [-1, -0.6, -0.2, 0.2, 0.6, 1];
      return seams
        .slice(1)
        .map((to, i) =>
          path(`${rib(seams[i]!)}L${to * edge} 6Q${to * edge * curve[0]} ${-74 * curve[1]} 0 -74Z`, {
            fill: i % 2 ? accent[0] : main[1],
          }),
        )
        .join('');
    }),
  ];

const sledgeBody =
  (shape: 'swan' | 'box' | 'shell'): Build =>
  ({ main, trim, accent }) => [
    card([0, 20, 26], 190, 90, (ink) => {
      const d = {
        swan: 'M-84 0Q-100 -34 -90 -66Q-60 -60 -52 -38Q0 -28 40 -38Q56 -44 66 -30Q80 -8 62 0Z',
        box: 'M-84 0L-94 -62L-62 -62L-54 -36H52L62 -46L74 -44L66 0Z',
        shell: 'M-82 0Q-110 -30 -84 -74Q-54 -74 -44 -34Q20 -16 56 -46Q84 -50 70 -18Q62 0 46 0Z',
      }[shape];
      return (
        path(d, { fill: ink.down(...main), stroke: trim[1], thick: 6 }) +
        path('M-66 -16Q-20 -8 44 -16', { stroke: trim[0], thick: 4 }) +
        path(starPath(-6, -18, 5, 10, 5), { fill: accent[1] })
      );
    }),
  ];

const snowBall = (y: number, radius: number): Solid => ball([0, y, 0], radius, snow, 0.92);
/** Only the part in front of the neck, as the head is drawn already. */
const scarf = (paint: Paint): Solid =>
  card([0, 90, 6], 50, 20, (ink) =>
    path('M-21 -8Q0 6 21 -8Q25 -3 22 2Q0 16 -22 2Q-25 -3 -21 -8Z', { fill: ink.across(...paint) }),
  );
const face = (isMerry: boolean): Solid =>
  card([0, 95, 10], 44, 40, () =>
    [
      ...[-9, 9].map((x) => disc(x, -24, 3.6, { fill: coal[1] })),
      path('M0 -18L24 -13L0 -11Z', { fill: '#f28a3c' }),
      path(isMerry ? 'M-11 -8Q0 4 11 -8' : 'M-8 -6Q0 0 8 -6', { stroke: coal[1], thick: 3 }),
      ...[-15, 15].map((x) => disc(x, -13, 4, { fill: '#f8aebb', opacity: 0.7 })),
    ].join(''),
  );

const bulbs = ['#ff7d6b', '#ffd35c', '#7fd98a', '#7cc4f5', '#ff9dba'];

export const builds: Builds = {
  ...castles,
  town: () => [
    ...[-980, -760, -560, -392, -6, 176, 380, 590, 800, 1000].map((x, i) =>
      house(x, 176 + (i % 3) * 22, 150 + ((i * 37) % 70), walls[i % 4]!, roofs[i % 2]!, i % 3 !== 1),
    ),
  ],
  clockTower: ({ main, trim, accent }) => [
    block([0, 0, 10], [112, 240, 60], main, 3),
    ...[0, 1, 2].flatMap((row) =>
      [-36, 36].map((x) => block([x, 20 + row * 48, 41], [24, 12, 1], [main[0], main[0], main[1]], 2)),
    ),
    block([0, 236, 12], [132, 12, 70], trim, 3),
    card([0, 148, 44], 90, 90, (ink) =>
      [
        disc(0, -42, 41, { fill: trim[1] }),
        disc(0, -42, 33, { fill: ink.round('#fffdf0', '#ffe9a8') }),
        path('M0 -42V-66M0 -42L17 -34', { stroke: coal[1], thick: 5 }),
        ...Array.from({ length: 12 }, (_, i) =>
          disc(Math.sin(i * 0.5236) * 27, -42 - Math.cos(i * 0.5236) * 27, 2.2, { fill: accent[2] }),
        ),
      ].join(''),
    ),
    glow([0, 190, 50], 96, warm),
    ...[0, 1, 2, 3].map((i) =>
      block([0, 248 + i * 20, 12], [118 - i * 30, 21, 60 - i * 14], i === 0 ? snow : accent, 4),
    ),
    drum([0, 328, 12], 2, 34, trim),
    card(
      [0, 0, 44],
      60,
      90,
      () =>
        path('M-24 0V-52Q0 -88 24 -52V0Z', { fill: lit[2], stroke: trim[2], thick: 6 }) +
        path('M0 0V-72', { stroke: trim[2], thick: 4 }),
    ),
  ],
  stall: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 56, 46], trim, 2),
    ...along(8, 146).map((x) => block([x, 4, 24], [15, 48, 2], [trim[0], trim[0], trim[1]], 1)),
    ...[-70, 70].map((x) => block([x, 56, 18], [6, 82, 6], trim, 1)),
    block([0, 54, 4], [162, 7, 58], accent, 2),
    block([0, 61, -18], [146, 76, 4], lit, 1),
    ...['gloves', 'pretzel', 'cookie', 'candle'].map((name, i) => prop(name, -50 + i * 34, 61, 14, 30)),
    ...along(9, 168).map((x, i) => block([x, 124, 30], [18, 17, 3], i % 2 ? accent : main, 6)),
    block([0, 138, 6], [176, 12, 64], main, 3),
    block([0, 149, 4], [168, 10, 56], snow, 5),
    glow([0, 96, 30], 92, warm),
  ],
  lights: () =>
    [0, 1, 2].map((row) =>
      card([0, row * -34, row * 4], 1100, 60, () => {
        const y = (x: number) => -34 + Math.sin((((x + 560 + row * 90) % 280) / 280) * Math.PI) * 34;
        const xs = Array.from({ length: 41 }, (_, i) => -560 + i * 28);
        return (
          path(`M${xs.map((x) => `${x} ${y(x)}`).join('L')}`, { stroke: '#3c4668', thick: 2.4 }) +
          xs
            .map(
              (x, i) =>
                disc(x, y(x) + 6, 13, { fill: bulbs[(i + row) % 5]!, opacity: 0.28 }) +
                disc(x, y(x) + 6, 5.4, { fill: bulbs[(i + row) % 5]! }),
            )
            .join('')
        );
      }),
    ),

  softTree: youngTree('soft'),
  spikyTree: youngTree('spiky'),
  roundTree: youngTree('round'),
  // The number in a name, here and down to `tree39`, is the room task that adds the part to the tree.
  ...Object.fromEntries(
    (['soft', 'spiky', 'round'] as const).flatMap((bough): [string, Build][] => [
      [`${bough}6`, boughs(bough, [24, 92, 118])],
      [`${bough}9`, boughs(bough, [84, 74, 106])],
      [`${bough}11`, boughs(bough, [140, 56, 92], [194, 36, 78])],
    ]),
  ),
  tree14: ({ accent }) => [
    card([0, 0, 10], 180, 240, () =>
      [
        [40, 80],
        [98, 62],
        [152, 45],
        [202, 27],
      ]
        .map(([y, r]) =>
          path(`M${-r!} ${-y! - 14}Q0 ${-y! + 16} ${r} ${-y! - 8}`, { stroke: accent[1], thick: 6 }),
        )
        .join(''),
    ),
  ],
  tree19: onTwigs(11, 0.4, (x, y, { trim, accent }, i) => [
    drum([x, y + 13, 12], 2, 3, lit),
    ball([x, y, 12], 7.4, i % 2 ? trim : accent),
  ]),
  tree22: onTwigs(7, 2.1, (x, y, { trim }) => [
    card(
      [x, y, 13],
      24,
      20,
      () =>
        path('M0 -10L-13 -18V-3ZM0 -10L13 -18V-3Z', { fill: trim[1], stroke: trim[1], thick: 3 }) +
        path('M0 -10L-6 3M0 -10L6 3', { stroke: trim[2], thick: 3 }),
    ),
  ]),
  tree27: onTwigs(9, 3.6, (x, y) => [
    drum([x, y, 14], 2, 12, ['#ffffff', '#fff3dc', '#e8cda4']),
    ball([x, y + 11, 14], 2.6, lit, 1.7),
    glow([x, y + 14, 14], 20, warm),
  ]),
  tree29: onTwigs(6, 5.1, (x, y, { trim }) => [
    card(
      [x, y, 15],
      20,
      30,
      () =>
        path('M-4 0V-18Q-4 -27 4 -27Q11 -27 10 -18', { stroke: '#ffffff', thick: 6 }) +
        path('M-4 0V-18Q-4 -27 4 -27Q11 -27 10 -18', { stroke: trim[1], thick: 6, dash: '4 6' }),
    ),
  ]),
  tree33: onTwigs(6, 1.2, (x, y) => [prop('bell', x, y, 16, 20)]),
  tree35: ({ main, trim, accent }) => [
    ...[
      [-64, 34, trim],
      [56, 40, accent],
      [-26, 24, accent],
      [88, 24, main],
    ].flatMap(([x, high, paint], i) => [
      block([x as number, 0, 40 + i * 5], [(high as number) * 1.1, high as number, 30], paint as Paint, 3),
      block([x as number, 0, 56 + i * 5], [6, high as number, 1], lit, 0.5),
      prop('ribbon', x as number, (high as number) - 5, 46 + i * 5, 22),
    ]),
  ],
  tree39: ({ accent }) => [
    glow([0, 120, 20], 130, accent[0]),
    ...twigs(16, 2.9).map(([x, y]) => glow([x, y + 8, 22], 13, '#fff3b8')),
    card([0, 0, 24], 180, 250, () =>
      twigs(16, 2.9)
        .map(([x, y]) => path(starPath(x, -y - 8, 4, 7, 2), { fill: '#fffbe0' }))
        .join(''),
    ),
  ],

  ridePlatform: ({ main, trim, accent }) => [
    drum([0, 0, 0], RIDE_RADIUS + 8, 8, trim),
    drum([0, 8, 0], RIDE_RADIUS, 12, main),
    rim(4, RIDE_RADIUS + 8, 13, (x, y, i) => lamp(x, y, i % 2 ? accent[1] : lit[1])),
  ],
  rideColumn: ({ main, trim, accent }) => [
    drum([0, 20, 0], 25, 120, accent),
    ...[-14, 0, 14].map((x) =>
      card([x, 44, 26], 12, 70, () =>
        path('M-5 0V-56Q0 -68 5 -56V0Z', { fill: main[0], stroke: trim[1], thick: 3 }),
      ),
    ),
    drum([0, 128, 0], 32, 12, trim),
  ],
  tentRoof: canopy('tent'),
  domeRoof: canopy('dome'),
  snowRoof: canopy('snow'),
  horses: riders(['carousel-horse', 'unicorn']),
  swans: riders(['swan', 'penguin']),
  deer: riders(['deer', 'moose']),
  rideLights: ({ trim, accent }) => [
    // Poles on the front half of a circle with a radius of 90 cm.
    ...along(4, 170).map((x) => drum([x, 20, Math.sqrt(8100 - x * x)], 2.6, 118, trim)),
    rim(146, RIDE_RADIUS + 8, 13, (x, y, i) => lamp(x, y, i % 2 ? accent[1] : lit[0])),
    glow([0, 90, 90], 130, warm),
  ],
  rideTop: ({ main, trim }) => [
    drum([0, 226, 4], 8, 8, trim),
    drum([0, 232, 4], 2, 44, trim),
    card([0, 250, 6], 60, 30, () => path('M2 -26L44 -16L2 -4Z', { fill: main[1] })),
    ...[-1, 1].flatMap((side) =>
      [0.4, 0.84].map((share) => prop('star', side * share * RIDE_RADIUS, 158 + (1 - share) * 36, 14, 22)),
    ),
  ],

  runners: ({ trim, accent }) => [
    ...[-20, 24].map((z) =>
      flush(
        card(
          [0, 0, z],
          230,
          40,
          () =>
            path('M-96 -4H74Q108 -4 106 -26Q102 -38 90 -34', { stroke: trim[1], thick: 7 }) +
            path('M-62 -4V-22M-4 -4V-22M48 -4V-22', { stroke: accent[1], thick: 6 }),
        ),
      ),
    ),
    block([-6, 18, 2], [130, 6, 44], accent, 2),
  ],
  swanSledge: sledgeBody('swan'),
  boxSledge: sledgeBody('box'),
  shellSledge: sledgeBody('shell'),
  sledgeSeat: ({ main, accent }) => [
    block([-56, 44, 4], [26, 42, 40], accent, 9),
    block([-30, 50, 6], [44, 12, 40], accent, 6),
    ball([-48, 64, 14], 12, main, 0.8),
  ],
  sledgeGifts: ({ main, trim }) => [
    block([14, 50, 0], [34, 32, 30], trim, 3),
    block([14, 50, 16], [6, 32, 1], lit, 0.5),
    prop('teddy-bear', 38, 52, 10, 40),
    prop('wrapped-gift', -8, 52, 12, 36),
    ball([6, 76, -4], 16, main, 0.9),
  ],
  reindeer: () => [facingRight('deer', 150, 0, 12, 92), facingRight('deer', 122, 0, -14, 84)],
  huskies: () => [facingRight('dog', 150, 0, 16, 66), facingRight('dog', 118, 0, -12, 60)],
  penguins: () => [
    facingRight('penguin', 158, 0, 12, 66),
    facingRight('penguin', 126, 0, -12, 62),
    facingRight('penguin', 118, 0, 22, 56),
  ],
  sledgeBells: ({ trim, accent }) => [
    card([78, 26, 30], 150, 50, () => path('M-16 -18Q30 -8 76 -26', { stroke: accent[1], thick: 4 })),
    drum([60, 58, 30], 2, 26, trim),
    drum([60, 82, 30], 8, 16, lit, 10),
    glow([60, 90, 34], 58, warm),
    ...[-60, -34, -8, 18, 44].map((x) => prop('bell', x, 18, 34, 17)),
  ],

  snowFoot: () => [{ ...snowBall(0, 36), foot: 12 }],
  snowBelly: ({ accent }) => [snowBall(54, 27), ...[66, 82].map((y) => ball([0, y, 26], 3.4, accent))],
  merryHead: () => [snowBall(96, 20), face(true)],
  shyHead: () => [snowBall(96, 20), face(false)],
  bearHead: ({ trim }) => [
    ...[-14, 14].map((x) => ball([x, 124, -2], 8, trim)),
    snowBall(96, 20),
    face(true),
  ],
  topHat: ({ main, accent }) => [
    drum([0, 128, 0], 24, 4, main),
    drum([0, 132, 0], 16, 26, main, 18),
    drum([0, 133, 0], 17, 6, accent),
    scarf(accent),
    block([14, 66, 22], [9, 28, 4], accent, 3),
  ],
  woolHat: ({ main, accent }) => [
    drum([0, 122, 0], 21, 9, accent),
    drum([0, 131, 0], 19, 19, main, 9),
    ball([0, 148, 0], 9, accent),
    scarf(main),
    block([-14, 62, 22], [10, 32, 4], main, 3),
  ],
  earMuffs: ({ main, accent }) => [
    card([0, 108, 4], 60, 40, () => path('M-22 -10A22 24 0 0 1 22 -10', { stroke: main[1], thick: 5 })),
    ...[-22, 22].map((x) => ball([x, 108, 4], 9, accent)),
    scarf(main),
    block([14, 62, 22], [10, 32, 4], accent, 3),
  ],
  snowArms: ({ trim }) => [
    card([0, 74, -4], 150, 50, () =>
      path('M-24 0L-62 -22M-50 -15L-58 -30M24 0L60 -14M50 -10L62 2', { stroke: trim[1], thick: 5 }),
    ),
    prop('broom', 64, 20, 4, 110),
  ],
  snowFriend: ({ main }) => [
    card([0, 74, -4], 120, 40, () => path('M-24 0L-54 -26M24 0L48 -10', { stroke: '#8c5535', thick: 5 })),
    ball([58, 0, 14], 19, snow, 0.9),
    ball([58, 28, 14], 13, snow, 0.9),
    drum([58, 49, 14], 12, 7, main, 5),
    card([58, 32, 28], 20, 16, () => [-4, 4].map((x) => disc(x, -9, 1.9, { fill: coal[1] })).join('')),
  ],
  snowSeal: () => [
    card([0, 74, -4], 120, 40, () => path('M-24 0L-54 -22M24 0L54 -22', { stroke: '#8c5535', thick: 5 })),
    prop('seal', 66, 0, 14, 50),
  ],

  toyBall: ({ main, trim }) => [
    drum([0, 24, 0], 3, 5, lit),
    ball([0, 0, 0], 12, main),
    drum([0, 10, 0], 12.4, 4, trim),
  ],
  toyDrop: ({ main, trim }) => [
    drum([0, 30, 0], 3, 5, lit),
    drum([0, 15, 0], 11, 15, main, 3),
    drum([0, 0, 0], 2, 15, trim, 11),
  ],
  starPoint: ({ main, trim }) => [
    glow([0, 24, 4], 52, '#fff0a8'),
    card([0, 0, 4], 56, 56, (ink) =>
      path(starPath(0, -26, 5, 26, 12), { fill: ink.down(main[0], main[1]), stroke: trim[1], thick: 4 }),
    ),
  ],
  starBurst: ({ main, trim }) => [
    glow([0, 24, 4], 52, '#e8f8ff'),
    card(
      [0, 0, 4],
      56,
      60,
      () =>
        path(starPath(0, -26, 8, 28, 9), { fill: main[1], stroke: trim[0], thick: 3 }) +
        disc(0, -26, 7, { fill: trim[0] }),
    ),
  ],
  angel: () => [glow([0, 24, 4], 50, '#fff0a8'), prop('baby-angel', 0, 0, 4, 52)],
  chain: ({ main, trim, accent }) => [
    card([0, 0, 4], 190, 210, () =>
      [
        [14, 82],
        [66, 66],
        [118, 48],
        [166, 31],
      ]
        .flatMap(([y, r]) => [
          path(`M${-r!} ${-y! - 22}Q0 ${-y! + 12} ${r} ${-y! - 14}`, { stroke: '#3c5a50', thick: 2 }),
          ...Array.from({ length: 9 }, (_, i) => {
            const t = (i + 0.5) / 9;
            const x = -r! + 2 * r! * t;
            // The y position of the cable there, on which the bulb hangs.
            const drop = -y! - 22 * (1 - t) ** 2 + 24 * t * (1 - t) - 14 * t * t;
            const paint = [main, trim, accent][i % 3]!;
            return disc(x, drop, 8, { fill: paint[0], opacity: 0.35 }) + disc(x, drop, 4, { fill: paint[1] });
          }),
        ])
        .join(''),
    ),
  ],

  /** Evening light on the snow: blue, with four golden spots. */
  evening: () => [
    card([0, 0, 0], 2300, 800, (ink) =>
      [
        box(-1150, -6, 2300, 800, 0, { fill: ink.down('#5b62b4/0.5', '#7f7fcb/0.34', '#5a62b0/0.46') }),
        ...[-900, -300, 290, 900].map((x) =>
          oval(x, 60, 260, 70, { fill: ink.round('#ffd58a/0.6', '#ffd58a/0.2', '#ffd58a/0') }),
        ),
      ].join(''),
    ),
  ],
  drift: () => [
    flush(
      card(
        [0, 0, 0],
        210,
        90,
        (ink) =>
          path('M-112 0Q-92 -54 -52 -50Q-34 -84 14 -76Q56 -76 64 -42Q102 -38 112 0Q60 9 0 9Q-60 9 -112 0Z', {
            fill: ink.down('#ffffff', '#e2ecf8', '#b9cde6'),
          }) + path('M-50 -38Q-30 -66 10 -64', { stroke: '#ffffff', thick: 7 }),
      ),
    ),
  ],
  crates: ({ main, trim }) => [
    block([-34, 0, 0], [58, 46, 44], main, 2),
    block([-34, 20, 22.5], [58, 6, 1], trim, 0.5),
    block([30, 0, 8], [48, 36, 38], trim, 2),
    block([-28, 46, 0], [52, 8, 38], snow, 4),
  ],
  firs: ({ main }) => [
    ...[40, 92, 136].map((y, i) => tier(y, 72 - i * 17, 92 - i * 8, i, main, 'soft')),
    ...[24, 58]
      .map((y, i) => tier(y, 50 - i * 14, 66, 6 + i, main, 'soft'))
      .flatMap((one) => moved([one], [84, 0, 20])),
  ],
  // Its middle is at the origin, as it flies instead of standing on the ground.
  snowball: () => [ball([0, -32, 0], 34, snow)],
  flakes: () => [
    card([0, 0, 0], 220, 220, () =>
      // Multiples of these two fractions spread the flakes evenly, but without a visible pattern.
      Array.from({ length: 17 }, (_, i) =>
        disc(-104 + ((i * 0.618) % 1) * 208, -6 - ((i * 0.7549) % 1) * 208, 1.8 + (i % 4) * 0.9, {
          fill: '#ffffff',
          opacity: 0.85,
        }),
      ).join(''),
    ),
  ],
};
