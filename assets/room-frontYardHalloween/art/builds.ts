import { GARAGE, house } from '#assets/room-officeFrontYard/art/scenery';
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
  prop,
  type Solid,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { leaves } from '#tools/art/rooms/builds/outdoors';
import { garageDoor } from '#tools/art/rooms/shapes/building';
import { disc, group, type Ink, oval, path } from '#tools/art/ui/draw';

/** Centimetres per pixel of the house's drawing. */
const HOUSE_SCALE = 0.64;
/** The middle of the garage door. */
const GARAGE_AT = 365 * HOUSE_SCALE;

/** Gives a drawing the colours of a clear night. */
const dark = (drawing: string) =>
  `<filter id="dark" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values="0.44 0.08 0 0 0.05 0.04 0.4 0.04 0 0.05 0.08 0.1 0.52 0 0.17 0 0 0 1 0"/></filter><g filter="url(#dark)">${drawing}</g>`;

const litWindow = (ink: Ink, x: number, y: number, width: number, height: number) =>
  oval(x, y - height / 2, width * 1.2, height, {
    fill: ink.round('#ffb347/0.5', '#ff8a3c/0.2', '#ff8a3c/0'),
  }) +
  `<rect x="${x - width / 2}" y="${y - height}" width="${width}" height="${height}" rx="8" fill="${ink.down('#ffe08a', '#ff9a3d')}"/>` +
  path(`M${x} ${y}V${y - height}M${x - width / 2} ${y - height / 2}H${x + width / 2}`, {
    stroke: '#5c3d5e',
    thick: 6,
  });

/** Two eyes and a grin that glow. */
const face = (x: number, y: number, size: number, colour = '#ffe27a') =>
  `<g transform="translate(${x} ${y}) scale(${size})">${path('M-14 -14L-5 -10L-13 -4ZM14 -14L5 -10L13 -4ZM-16 4Q0 14 16 4L11 14L6 10L1 16L-5 10L-10 14Z', { fill: colour })}</g>`;

const pumpkin = (x: number, y: number, z: number, radius: number, paint: Paint): Solid =>
  card([x, y, z], radius * 2.2, radius * 2, (ink) =>
    [
      path(`M-3 ${-radius * 1.6}Q-2 ${-radius * 1.95} 6 ${-radius * 2}`, {
        stroke: '#4c7a3c',
        thick: radius * 0.22,
      }),
      ...[-0.55, 0.55, -0.25, 0.25, 0].map((share) =>
        oval(share * radius, -radius * 0.82, radius * (0.62 - Math.abs(share) * 0.2), radius * 0.82, {
          fill: ink.down(paint[0], paint[1], paint[2]),
          stroke: paint[2],
          thick: 1,
        }),
      ),
      face(0, -radius * 0.8, radius / 24),
    ].join(''),
  );

/** A bare tree with a face on its trunk; `d` is the path of its branches. */
const bare =
  (d: string): Build =>
  ({ main }) => [
    card([0, 0, 0], 240, 260, (ink) =>
      [
        path(d, { stroke: main[2], thick: 17 }),
        path(d, { stroke: main[1], thick: 12 }),
        path('M-22 0Q-8 -14 -9 -64H9Q8 -14 24 0Z', { fill: ink.across(main[0], main[1], main[2]) }),
        face(0, -76, 0.75, '#ffdf7a'),
      ].join(''),
    ),
  ];

/** Where things can hang in any of the trees, from left to right. */
const TWIGS = [
  [-78, 118],
  [-34, 92],
  [30, 98],
  [76, 124],
] as const;

const hanging =
  (make: (x: number, y: number, kit: Kit, index: number) => Solid[]): Build =>
  (kit) =>
    TWIGS.flatMap(([x, y], i) => [drum([x, y, 8], 0.8, 34, kit.trim), ...make(x, y, kit, i)]);

const inWindows =
  (make: (x: number, y: number, width: number, kit: Kit) => Solid[]): Build =>
  (kit) => [...make(-450 * HOUSE_SCALE, 70, 78, kit), ...make(96 * HOUSE_SCALE, 75, 48, kit)];

const ghost = (x: number, y: number, z: number, height: number): Solid => prop('ghost', x, y, z, height);

/** The fence has a gap for the path. */
const isBesidePath = (x: number) => Math.abs(x - 10) > 190;

export const builds: Builds = {
  house: () => [
    card([0, 0, 0], 1300 * HOUSE_SCALE, 740 * HOUSE_SCALE, (ink) =>
      group(
        { move: `scale(${HOUSE_SCALE})` },
        dark(house(ink) + group({ move: 'translate(365 -3)' }, garageDoor(ink, GARAGE.width, GARAGE.height))),
        litWindow(ink, -450, -116, 104, 126),
        litWindow(ink, 96, -124, 58, 112),
        disc(-135, -390, 60, { fill: ink.round('#ffb347/0.6', '#ff8a3c/0') }),
        disc(-135, -390, 29, { fill: ink.down('#ffe08a', '#ff9a3d') }),
        path('M-135 -420V-360M-165 -390H-105', { stroke: '#5c3d5e', thick: 6 }),
        ...[-240, -30].map((x) =>
          disc(x, -150, 70, { fill: ink.round('#ffe9a0/0.8', '#ffb347/0.25', '#ffb347/0') }),
        ),
      ),
    ),
  ],
  fog: () => [
    card([0, 0, 0], 1300, 120, (ink) =>
      along(7, 1250)
        .map((x, i) =>
          oval(x, -30 - (i % 2) * 26, 190, 34, {
            fill: ink.round('#e6dcff/0.4', '#d9ccff/0.18', '#d9ccff/0'),
          }),
        )
        .join(''),
    ),
  ],
  bigPumpkin: ({ main }) => [pumpkin(0, 0, 0, 74, main), glow([0, 60, 20], 90, '#ffb347')],

  bareTree: bare(
    'M0 -60Q-4 -120 4 -150Q10 -196 -6 -236M2 -120Q-40 -132 -72 -170Q-84 -190 -82 -214M-46 -146Q-78 -144 -100 -156M4 -140Q44 -150 66 -182Q82 -204 76 -228M48 -162Q80 -158 102 -172',
  ),
  twistedTree: (kit) => [
    ...bare('M0 -60Q-20 -104 2 -134Q22 -164 0 -200M-8 -106Q-50 -116 -78 -148M0 -132Q50 -134 78 -166')(kit),
    ...[
      [-74, 142, 34],
      [78, 158, 36],
      [0, 176, 46],
      [-36, 158, 34],
      [40, 168, 34],
    ].map(([x, y, r], i) => leaves(x!, y!, 4, r!, kit.accent, [], i + 2)),
  ],
  ghostTree: (kit) => [
    ...bare(
      'M0 -60Q6 -120 -4 -160Q-10 -200 8 -240M0 -110Q-50 -120 -80 -152Q-104 -168 -100 -196M0 -130Q46 -130 80 -160Q102 -178 98 -206',
    )(kit),
    // Icicles, each below its branch.
    ...[
      [-80, 156],
      [-52, 129],
      [-22, 115],
      [18, 132],
      [48, 140],
      [80, 165],
    ].map(([x, y], i) =>
      card(
        [x!, y!, 3],
        16,
        10,
        () =>
          `<path d="M-7 0Q-5 18 0 ${30 + (i % 3) * 7}Q5 18 7 0Z" fill="${kit.accent[0]}" opacity="0.85"/>`,
      ),
    ),
  ],

  hangingPumpkins: hanging((x, y, { main }, i) => [
    pumpkin(x, y - 26, 9, 15 + (i % 2) * 3, main),
    glow([x, y - 14, 10], 26, '#ffb347'),
  ]),
  hangingBats: hanging((x, y, _, i) => [prop('bat', x, y - 22, 9, 34 + (i % 2) * 8)]),
  hangingGhosts: hanging((x, y, _, i) => [ghost(x, y - 30, 9, 32 + (i % 2) * 6)]),
  hangingLanterns: hanging((x, y, { main, trim }) => [
    drum([x, y - 26, 9], 9, 22, main, 11),
    drum([x, y - 4, 9], 12, 6, trim, 4),
    glow([x, y - 14, 12], 44, '#ffb347'),
  ]),
  hangingEyes: hanging((x, y, { main }) => [
    ball([x, y - 24, 9], 13, ['#ffffff', '#f4f0ff', '#cfc4e0']),
    ball([x, y - 17, 22], 6, main),
    ball([x, y - 14, 27], 2.6, ['#3a2440', '#2a1830', '#1a1020']),
  ]),
  hangingStars: hanging((x, y, { main }, i) => [
    prop(i % 2 ? 'crescent-moon' : 'star', x, y - 26, 9, 30),
    glow([x, y - 12, 12], 34, main[0]),
  ]),

  pumpkinWindows: inWindows((x, y, width, { main }) => [
    ...along(Math.round(width / 24), width).map((at, i) =>
      pumpkin(x + at, y - 4, 14, 11 + (i % 2) * 3, main),
    ),
    ...[-1, 1].map((side) => prop('maple-leaf', x + side * width * 0.52, y + 70, 12, 30)),
  ]),
  witchWindows: inWindows((x, y, width, { main, trim }) => [
    ...along(Math.round(width / 16), width).map((at, i) =>
      block([x + at, y + 62 - (i % 2) * 12, 12], [13, 34 + (i % 2) * 12, 2], i % 2 ? main : trim, 4),
    ),
    prop('black-cat', x, y - 2, 14, 40),
  ]),
  ghostWindows: inWindows((x, y, width) => [
    ghost(x, y + 10, 14, 58),
    ...along(3, width).map((at) => prop('candle', x + at, y - 4, 16, 20)),
  ]),

  monsterDoor: ({ main, trim, accent }) => [
    card([GARAGE_AT, 2, 8], 208, 137, (ink) =>
      [
        path('M-100 0V-134H100V0Z', { fill: ink.down(main[0], main[1], main[2]) }),
        ...[-44, 44].map(
          (x) =>
            disc(x, -92, 27, { fill: '#fff', stroke: trim[1], thick: 5 }) +
            disc(x + 5, -88, 11, { fill: trim[2] }),
        ),
        path('M-86 -44Q0 -64 86 -44V-6H-86Z', { fill: trim[2] }),
        ...along(8, 164).map((x) => path(`M${x - 9} -50H${x + 9}L${x} -26Z`, { fill: accent[1] })),
        path('M-80 -134L-62 -112M80 -134L62 -112', { stroke: trim[1], thick: 9 }),
      ].join(''),
    ),
  ],
  webDoor: ({ main, trim }) => [
    card([GARAGE_AT, 2, 8], 210, 140, () => {
      const spokes = along(9, 260).map((x) => `M0 -136L${x} -4`);
      const rings = [28, 56, 84, 112].map(
        (r) =>
          `M${-r * 0.95} ${-134 + r * 0.5}Q${-r * 0.3} ${-136 + r * 0.92} 0 ${-136 + r}Q${r * 0.3} ${-136 + r * 0.92} ${r * 0.95} ${-134 + r * 0.5}`,
      );
      return `<clipPath id="door"><path d="M-103 0V-137H103V0Z"/></clipPath>${group({ clip: 'url(#door)' }, path([...spokes, ...rings].join(''), { stroke: main[0], thick: 3, opacity: 0.9 }))}`;
    }),
    prop('spider', GARAGE_AT + 26, 30, 12, 62),
    block([GARAGE_AT, 134, 8], [214, 9, 4], trim, 3),
  ],
  ghostDoor: ({ accent }) => [
    ghost(GARAGE_AT - 56, 14, 10, 76),
    ghost(GARAGE_AT + 10, 26, 11, 96),
    ghost(GARAGE_AT + 70, 10, 12, 66),
    glow([GARAGE_AT, 70, 8], 110, accent[0]),
  ],

  garland: ({ main, trim, accent }) => [
    ...[
      [-416, 132, 203],
      [74, 390, 156],
    ].flatMap(([from, to, y]) => {
      const count = Math.round((to! - from!) / 30);
      return along(count, to! - from!).flatMap((x, i) => {
        const middle = (from! + to!) / 2 + x;
        const sag = Math.sin((((i % 5) + 0.5) / 5) * Math.PI) * 15;
        return [
          ball([middle, y! - 10 - sag, 12], 6.5, [main, accent][i % 2]!),
          drum([middle, y! + 2 - sag, 12], 2.6, 6, trim),
          ...(i % 2 ? [] : [glow([middle, y! - 4 - sag, 14], 24, main[0])]),
        ];
      });
    }),
  ],

  crookedFence: ({ main, trim, accent }) => [
    ...along(46, 1180)
      .filter(isBesidePath)
      .map((x, i) => block([x, 0, 0], [15, 56 + ((i * 7) % 4) * 9, 4], i % 5 ? main : trim, 2)),
    ...[-395, 405].map((x) => block([x, 28, 3], [390, 7, 3], trim, 1)),
    ...[-190, 210].map((x) => pumpkin(x, 62, 4, 17, accent)),
  ],
  ironFence: ({ main, accent }) => [
    ...along(50, 1180)
      .filter(isBesidePath)
      .flatMap((x, i) => [
        drum([x, 0, 0], 2.4, 66, main),
        drum([x, 66, 0], 5, i % 4 ? 10 : 18, i % 4 ? main : accent, 0.6),
      ]),
    ...[16, 56].flatMap((y) => [-395, 405].map((x) => block([x, y, 0], [390, 4, 4], main, 1))),
  ],
  boneFence: ({ main, trim, accent }) => [
    ...along(34, 1180)
      .filter(isBesidePath)
      .flatMap((x, i) => [
        drum([x, 0, 0], 4, 52, main),
        ball([x - 4, 50, 0], 5.5, main),
        ball([x + 4, 50, 0], 5.5, main),
        ...(i % 6 === 3 ? [prop('skull', x, 54, 4, 30)] : []),
      ]),
    ...[-395, 405].map((x) => block([x, 26, 2], [390, 5, 4], trim, 2)),
    ...[-190, 210].map((x) => glow([x, 60, 6], 50, accent[0])),
  ],

  woodenSign: ({ main, trim, accent }) => [
    ...[-30, 30].map((x) => block([x, 0, 0], [8, 96, 8], trim, 2)),
    block([0, 42, 5], [98, 50, 5], main, 4),
    pumpkin(-22, 48, 9, 16, accent),
    prop('bat', 20, 54, 9, 34),
  ],
  arrowSigns: ({ main, trim, accent }) => [
    block([0, 0, 0], [9, 124, 9], trim, 2),
    ...[
      [84, main, 1],
      [56, accent, -1],
    ].map(([y, paint, side]) =>
      card([(side as number) * 10, y as number, 6], 90, 26, () =>
        path(
          `M${-38 * (side as number)} 0V-22H${28 * (side as number)}L${42 * (side as number)} -11L${28 * (side as number)} 0Z`,
          {
            fill: (paint as Paint)[1],
            stroke: (paint as Paint)[2],
            thick: 3,
          },
        ),
      ),
    ),
    prop('crystal-ball', 12, 83, 9, 22),
    prop('black-cat', -10, 55, 9, 22),
    prop('top-hat', 0, 118, 2, 30),
  ],
  tombSign: ({ main, trim, accent }) => [
    block([0, 0, 0], [86, 10, 34], trim, 3),
    block([0, 8, 0], [66, 86, 14], main, 20),
    prop('skull', 0, 46, 9, 32),
    block([0, 34, 8], [38, 4, 1], trim, 1),
    block([0, 25, 8], [28, 4, 1], trim, 1),
    prop('candle', 30, 10, 14, 26),
    glow([30, 34, 16], 36, accent[0]),
  ],

  pumpkins: ({ main, trim, accent }) => [
    block([0, 0, 0], [120, 30, 44], trim, 4),
    ...along(7, 110).map((x) => block([x, 2, 23], [12, 26, 2], [trim[0], trim[1], trim[1]], 1)),
    pumpkin(-38, 28, 6, 26, main),
    pumpkin(36, 28, 4, 30, main),
    pumpkin(0, 30, 14, 20, main),
    pumpkin(-4, 70, 0, 17, accent),
    pumpkin(74, 0, 26, 19, main),
    glow([0, 56, 26], 70, '#ffb347'),
  ],
  cauldron: ({ main, trim, accent }) => [
    ...along(5, 74).map((x, i) => block([x, 0, i % 2 ? 8 : -4], [26, 9, 9], trim, 4)),
    prop('fire', -24, 4, 10, 26),
    prop('fire', 24, 4, 10, 26),
    drum([0, 16, 0], 30, 22, main, 46),
    drum([0, 38, 0], 46, 22, main, 40),
    drum([0, 59, 0], 44, 5, main, 44),
    drum([0, 64, 0], 38, 1, accent),
    ...[-18, 4, 22].map((x, i) => ball([x, 62, i * 5 - 4], 7 + i, accent)),
    drum([26, 62, -8], 2.6, 52, trim),
    glow([0, 78, 8], 80, accent[0]),
  ],
  coffin: ({ main, trim }) => [
    block([0, 0, -6], [74, 132, 18], main, 14),
    block([0, 8, 4], [56, 116, 3], trim, 10),
    prop('skull', 0, 76, 8, 44),
    ...[66, 54, 42].map((y, i) => block([0, y, 8], [38 - i * 5, 5, 3], ['#fffaf0', '#f3e9dc', '#cbbfae'], 2)),
    drum([0, 30, 8], 3, 46, ['#fffaf0', '#f3e9dc', '#cbbfae']),
    block([-58, 0, 0], [20, 124, 8], main, 6),
    withoutShadow(prop('bouquet', 30, 0, 18, 40)),
  ],
};
