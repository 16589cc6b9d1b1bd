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
} from '#tools/art/rooms/builds/kit';
import { disc, type Ink, path } from '#tools/art/ui/draw';

/** Size of the arcade in centimetres, and the number of its arches. */
const [WIDE, HIGH, BAYS] = [1500, 262, 7] as const;

const pointed = (wide: number, high: number) =>
  `M${-wide / 2} 0V${-high * 0.56}C${-wide / 2} ${-high * 0.82} ${-wide * 0.2} ${-high * 0.88} 0 ${-high}C${wide * 0.2} ${-high * 0.88} ${wide / 2} ${-high * 0.82} ${wide / 2} ${-high * 0.56}V0Z`;
/** An arch that is wider at the top than at its foot. */
const horseshoe = (wide: number, high: number) =>
  `M${-wide * 0.38} 0V${-high * 0.42}C${-wide * 0.62} ${-high * 0.62} ${-wide * 0.46} ${-high} 0 ${-high}C${wide * 0.46} ${-high} ${wide * 0.62} ${-high * 0.62} ${wide * 0.38} ${-high * 0.42}V0Z`;
const round = (wide: number, high: number) =>
  `M${-wide / 2} 0V${-high + wide / 2}A${wide / 2} ${wide / 2} 0 0 1 ${wide / 2} ${-high + wide / 2}V0Z`;

const at = (x: number, y: number, body: string) => `<g transform="translate(${x} ${y})">${body}</g>`;

/** A shady walk behind arches. */
const arcade =
  (arch: (wide: number, high: number) => string, rim: (ink: Ink, kit: Kit) => string): Build =>
  (kit) => [
    card([0, 0, 0], WIDE, HIGH, (ink) => {
      const { main, trim, accent, isOld } = kit;
      const bay = WIDE / BAYS;
      const wall = `<path d="M${-WIDE / 2} 0V${-HIGH}H${WIDE / 2}V0Z" fill="${ink.down(main[0], main[1])}"/>`;
      const shade = ink.down(isOld ? accent[2] : '#2c5f78', isOld ? accent[1] : '#5b8ea0', '#8fb0a8');
      const openings = along(BAYS, WIDE).map((x) =>
        at(
          x,
          0,
          `<path d="${arch(bay * 0.72, 196)}" fill="${trim[1]}"/><path d="${arch(bay * 0.6, 182)}" fill="${shade}"/>${isOld ? '' : at(0, -146, `<path d="M0 -30V0" stroke="${trim[2]}" stroke-width="2"/>${disc(0, 6, 9, { fill: ink.round('#fffbe0', '#ffd873') })}`)}`,
        ),
      );
      const band = along(40, WIDE).map(
        (x, i) =>
          `<path d="M${x - 15} ${-HIGH + 22}l15 -13l15 13l-15 13Z" fill="${i % 2 ? accent[0] : accent[1]}"/>`,
      );
      return `${wall}${openings.join('')}${rim(ink, kit)}<path d="M${-WIDE / 2} ${-HIGH + 5}H${WIDE / 2}V${-HIGH + 39}H${-WIDE / 2}Z" fill="${accent[2]}"/>${band.join('')}<path d="M${-WIDE / 2} ${-HIGH}H${WIDE / 2}" stroke="${trim[0]}" stroke-width="9"/>`;
    }),
  ];

const plaster = (isOld: boolean): Paint =>
  isOld ? ['#d8c9b2', '#c9b79e', '#a6947c'] : ['#fffaf0', '#f3e6d0', '#cdb796'];

const dome = (x: number, size: number, { main: paint, trim: tip, isOld }: Kit) => [
  drum([x, 0, -20], 62 * size, 52 * size, plaster(isOld)),
  drum([x, 50 * size, -20], 68 * size, 7, tip),
  ...[0, 1, 2, 3, 4].map((i) =>
    drum(
      [x, (57 + i * 13) * size, -20],
      (66 - i * i * 3.4) * size,
      14 * size,
      paint,
      (66 - (i + 1) ** 2 * 3.4) * size,
    ),
  ),
  ball([x, 118 * size, -20], 9 * size, tip),
  drum([x, 132 * size, -20], 2, 26 * size, tip),
];

/** Two windows, left and right of the middle, each in a small house on the roof. */
const windows =
  (width: number, height: number, draw: (ink: Ink, kit: Kit) => string): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => [
      block([side * 322, 0, -12], [width + 34, height + 19, 20], plaster(kit.isOld), 2),
      block([side * 322, height + 19, -12], [width + 46, 8, 26], kit.trim, 2),
      card([side * 322, 0, 4], width, height, (ink) => draw(ink, kit)),
    ]);

/** The height at which a pillar's shaft stands on its foot. */
const FOOT = 16;

/** Two pillars, left and right of the middle. */
const pillars =
  (shaft: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) =>
    [-395, 395].flatMap((x) => [
      block([x, 0, 0], [50, FOOT, 50], kit.trim, 3),
      ...shaft(kit, x),
      block([x, 196, 0], [56, 14, 56], kit.trim, 4),
      ball([x, 208, 0], 15, kit.accent),
    ]);

export const builds: Builds = {
  pointedArcade: arcade(pointed, () => ''),
  stripedArcade: arcade(horseshoe, (_ink, { main, accent }) =>
    along(BAYS, WIDE)
      .flatMap((x) =>
        [-75, -50, -25, 0, 25, 50, 75].map((turn, i) =>
          at(
            x,
            -122,
            `<path transform="rotate(${turn})" d="M-10 -66L-13 -88H13L10 -66Z" fill="${i % 2 ? main[0] : accent[1]}"/>`,
          ),
        ),
      )
      .join(''),
  ),
  latticeArcade: arcade(round, (_ink, { trim }) =>
    along(BAYS, WIDE)
      .map((x) =>
        at(
          x,
          -150,
          `${[-48, -24, 0, 24, 48].map((dx) => `<path d="M${dx} -14L${dx + 12} 0L${dx} 14L${dx - 12} 0Z" fill="none" stroke="${trim[1]}" stroke-width="4"/>`).join('')}`,
        ),
      )
      .join(''),
  ),

  domes: (kit) => [...dome(-150, 0.72, kit), ...dome(150, 0.72, kit), ...dome(0, 1.15, kit)],
  towers: ({ main, trim, accent, isOld }) =>
    [-190, 0, 190].flatMap((x, i) => {
      const high = i === 1 ? 96 : 64;
      return [
        block([x, 0, -20], [88, high, 60], main, 3),
        ...along(4, 88).map((dx) => block([x + dx, high, -20], [15, 14, 60], trim, 2)),
        card(
          [x, high - 52, 12],
          30,
          40,
          (ink) =>
            `<path d="${round(26, 40)}" fill="${isOld ? accent[2] : ink.down('#ffe9a8', '#f5b65a')}"/>`,
        ),
      ];
    }),
  roofGarden: ({ main, trim, accent, isOld }) => [
    block([0, 0, -20], [620, 34, 60], main, 3),
    ...along(16, 620).map((x) => drum([x, 34, 4], 4, 26, trim)),
    block([0, 58, 4], [630, 8, 10], trim, 3),
    ...(isOld
      ? []
      : along(7, 560).map((x, i) => prop(i % 2 ? 'palm-tree' : 'hibiscus', x, 34, -16, i % 2 ? 96 : 44))),
    block([0, 34, -30], [150, 70, 20], accent, 30),
  ],

  starWindows: windows(96, 96, (ink, { main, trim, isOld }) => {
    const ring = [0, 45, 90, 135].map(
      (turn) =>
        `<path transform="rotate(${turn})" d="M0 -40L10 0L0 40L-10 0Z" fill="${ink.down(main[0], main[1])}"/>`,
    );
    return at(
      0,
      -48,
      `${disc(0, 0, 46, { fill: trim[1] })}${disc(0, 0, 39, { fill: isOld ? main[2] : '#ffdf94' })}${ring.join('')}`,
    );
  }),
  latticeWindows: windows(84, 116, (_ink, { main, trim, isOld }) => {
    const bars = [-24, -8, 8, 24].map(
      (x) => `<path d="M${x} -8V-102" stroke="${main[1]}" stroke-width="4"/>`,
    );
    const cross = [-24, -44, -64, -84].map(
      (y) => `<path d="M-34 ${y}H34" stroke="${main[1]}" stroke-width="4"/>`,
    );
    return `<path d="${pointed(84, 116)}" fill="${trim[1]}"/><path d="${pointed(66, 102)}" fill="${isOld ? main[2] : '#ffd486'}"/>${bars.join('')}${cross.join('')}`;
  }),
  shutterWindows: windows(130, 96, (ink, { main, trim, isOld }) => {
    const shutter = (x: number) =>
      `<path d="M${x - 17} 0V-92H${x + 17}V0Z" fill="${ink.down(main[0], main[1])}"/>${[-16, -34, -52, -70].map((y) => `<path d="M${x - 11} ${y}H${x + 11}" stroke="${main[2]}" stroke-width="4"/>`).join('')}`;
    return `<path d="M-29 0V-92H29V0Z" fill="${isOld ? main[2] : ink.down('#7fc6dc', '#ffe3a6')}" stroke="${trim[1]}" stroke-width="6"/>${shutter(-48)}${shutter(48)}`;
  }),

  smoothPillars: pillars(({ main }, x) => [drum([x, FOOT, 0], 19, 180, main, 16)]),
  twistedPillars: pillars(({ main, accent }, x) =>
    Array.from({ length: 9 }, (_, i) =>
      drum([x, FOOT + i * 20, 0], i % 2 ? 20 : 17, 20, i % 2 ? main : accent, i % 2 ? 17 : 20),
    ),
  ),
  tiledPillars: pillars(({ main, accent }, x) => [
    block([x, FOOT, 0], [38, 180, 38], main, 2),
    ...[0, 1, 2, 3, 4].map((i) => block([x, FOOT + 12 + i * 34, 19.5], [24, 22, 1], accent, 4)),
  ]),

  divan: ({ main, trim, accent }) => [
    block([0, 0, 0], [96, 20, 62], trim, 4),
    block([0, 19, 2], [92, 17, 58], main, 7),
    block([0, 34, -24], [92, 34, 14], accent, 9),
    ...[-1, 1].map((side) => block([side * 36, 36, 4], [18, 20, 44], accent, 8)),
  ],
  brassLamp: ({ main, trim, isOld }) => [
    drum([0, 0, 0], 18, 6, trim, 13),
    drum([0, 6, 0], 4, 64, trim),
    drum([0, 70, 0], 12, 9, main, 25),
    drum([0, 79, 0], 25, 26, isOld ? main : ['#fffbe0', '#ffdf8a', '#f0b04a']),
    drum([0, 105, 0], 26, 20, main, 4),
    ball([0, 124, 0], 4, trim),
    ...(isOld ? [] : [glow([0, 92, 16], 110)]),
  ],
  fireBowl: ({ main, trim, isOld }) => [
    ...[-1, 1].map((side) => drum([side * 13, 0, 0], 3, 66, trim, 3)),
    drum([0, 60, 0], 14, 20, main, 32),
    ...(isOld ? [] : [prop('fire', 0, 74, 6, 46), glow([0, 96, 10], 130)]),
  ],
  towerLamp: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [38, 8, 38], trim, 3),
    block([0, 8, 0], [26, 84, 26], main, 4),
    ...[0, 1, 2].map((i) =>
      block([0, 17 + i * 25, 13.5], [16, 17, 1], isOld ? accent : ['#fffbe0', '#ffd873', '#f0b04a'], 7),
    ),
    drum([0, 92, 0], 19, 14, trim, 4),
    ...(isOld ? [] : [glow([0, 50, 18], 90)]),
  ],

  /** A coffee pot with a beak, as tall as a child. */
  coffeePot: ({ main, trim, accent }) => [
    drum([0, 0, 0], 20, 5, accent),
    drum([0, 5, 0], 16, 9, accent),
    card([0, 14, 0], 72, 78, (ink) => {
      const brass = ink.across(...trim);
      return [
        path('M9 -47Q34 -56 30 -32Q28 -16 17 -14', { stroke: trim[2], thick: 5 }),
        path('M-9 -51Q-24 -50 -36 -61Q-33 -41 -8 -35Z', { fill: trim[1] }),
        path('M-13 0Q-28 -18 -9 -39L-12 -52H12L9 -39Q28 -18 13 0Q0 4 -13 0Z', { fill: brass }),
        path('M-12 -53Q-10 -63 0 -68Q10 -63 12 -53Z', { fill: brass }),
        path('M-18 -19Q0 -13 18 -19', { stroke: main[1], thick: 5 }),
        path('M-13 -52H13M-10 -39Q0 -36 10 -39', { stroke: trim[2], thick: 2.4 }),
        disc(0, -71, 4, { fill: main[1] }),
      ].join('');
    }),
  ],
  jars: ({ main, trim, accent }) => [
    ...[
      [-20, 0, 0, 21, 58],
      [20, 0, -6, 17, 44],
      [6, 0, 20, 13, 30],
    ].flatMap(([x, y, z, r, h], i) => [
      drum([x!, y!, z!], r! * 0.6, h! * 0.55, i % 2 ? accent : main, r!),
      drum([x!, h! * 0.55, z!], r!, h! * 0.33, i % 2 ? accent : main, r! * 0.45),
      drum([x!, h! * 0.88, z!], r! * 0.6, 5, trim),
    ]),
  ],
  sundial: ({ main, trim, accent }) => [
    drum([0, 0, 0], 26, 9, main),
    drum([0, 9, 0], 15, 58, main, 12),
    drum([0, 67, 0], 30, 7, trim),
    drum([0, 74, 0], 26, 1, accent),
    block([0, 74, 0], [3, 24, 20], trim, 1),
  ],

  camel: ({ main, trim }) => [
    block([0, 0, 0], [110, 3, 52], main, 1),
    ...along(7, 100).map((x) => ball([x, 0, 27], 3, trim)),
    prop('camel', 0, 2, 6, 88),
  ],
  falcon: ({ main, trim }) => [
    drum([0, 0, 0], 18, 5, trim),
    drum([0, 5, 0], 3, 78, main),
    block([0, 84, 0], [46, 7, 7], trim, 3),
    prop('eagle', 0, 82, 4, 46),
  ],
  tortoise: ({ main, accent }) => [
    drum([0, 0, 0], 46, 5, accent),
    drum([0, 3, 0], 38, 3, main),
    prop('turtle', 0, 5, 6, 42),
  ],

  palm: ({ main }) => [
    drum([0, 0, 0], 38, 44, main, 48),
    drum([0, 44, 0], 50, 8, main),
    prop('palm-tree', 0, 40, 4, 260),
  ],
};
