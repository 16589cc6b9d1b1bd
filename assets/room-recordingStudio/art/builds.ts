import type { Paint } from '#assets/rooms/art/paints';
import { handDrum } from '#tools/art/rooms/builds/instruments';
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
} from '#tools/art/rooms/builds/kit';
import { box, disc, type Ink, oval, path } from '#tools/art/ui/draw';

const black: Paint = ['#5b5560', '#3a3540', '#26222c'];
const ivory: Paint = ['#ffffff', '#fff8ea', '#d8cbb8'];
/** The booth behind the glass, in centimetres. */
const [WIDE, HIGH] = [430, 168];

const record = (x: number, y: number, r: number, paint: Paint, label: string, groove = '#26222c'): string =>
  disc(x, y, r, { fill: paint[1] }) +
  disc(x, y, r * 0.82, { stroke: groove, thick: 1.2, opacity: 0.35 }) +
  disc(x, y, r * 0.62, { stroke: groove, thick: 1.2, opacity: 0.35 }) +
  disc(x, y, r * 0.36, { fill: label }) +
  disc(x, y, r * 0.08, { fill: '#26222c' }) +
  path(`M${x - r * 0.6} ${y - r * 0.5}A${r * 0.78} ${r * 0.78} 0 0 1 ${x - r * 0.1} ${y - r * 0.77}`, {
    stroke: '#ffffff',
    thick: 2.4,
    opacity: 0.5,
  });

const neon = (d: string, colour: string, width: number, height: number, z = 6): Solid =>
  card(
    [0, 0, z],
    width,
    height,
    () =>
      path(d, { stroke: colour, thick: 12, opacity: 0.28 }) +
      path(d, { stroke: colour, thick: 5.4 }) +
      path(d, { stroke: '#ffffff', thick: 1.8, opacity: 0.9 }),
  );

/** Two speakers, one on each side of the booth. */
const speakers =
  (speaker: (kit: Kit, x: number) => Solid[]): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => speaker(kit, side * 258));

/** The round part of a speaker. `y` is the height of its middle. */
const cone = (x: number, y: number, z: number, r: number, ring: Paint): Solid =>
  card(
    [x, y - r, z],
    2 * r,
    2 * r,
    (ink) =>
      disc(0, -r, r, { fill: ring[1] }) +
      disc(0, -r, r * 0.8, { fill: ink.round('#6a6272', '#3a3540', '#26222c') }) +
      disc(0, -r, r * 0.28, { fill: ring[2] }),
  );

const guitar = (x: number, y: number, paint: Paint, kind: 'round' | 'sharp', z = 8): Solid =>
  card([x, y, z], 44, 112, (ink) =>
    [
      path('M0 -36V-98', { stroke: '#8c5535', thick: 6 }),
      path('M-5 -98H5L6 -112H-6Z', { fill: '#523122' }),
      kind === 'round'
        ? path('M0 -50Q14 -50 13 -38Q11 -31 16 -24Q20 0 0 0Q-20 0 -16 -24Q-11 -31 -13 -38Q-14 -50 0 -50Z', {
            fill: ink.down(...paint),
          }) + disc(0, -30, 5.4, { fill: '#3a2430' })
        : path('M-14 -52L-4 -42H6L16 -56Q18 -36 14 -26Q20 0 2 0Q-20 2 -15 -24Q-18 -38 -14 -52Z', {
            fill: ink.down(...paint),
          }) + path('M-8 -22H8M-8 -14H8', { stroke: '#ffffff', thick: 2.6 }),
      path('M-1.4 -10V-98M1.4 -10V-98', { stroke: '#fff3dc', thick: 0.8 }),
    ].join(''),
  );

const rack =
  (kind: 'round' | 'sharp', frame: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...frame(kit),
    ...(kit.isOld
      ? []
      : [
          guitar(-32, 12, kit.main, kind),
          guitar(2, 12, kit.accent, kind, 10),
          guitar(36, 12, kit.trim, kind),
        ]),
  ];

/** White keys, with black ones in groups of three. */
const keys = (width: number, y: number, z: number): Solid[] => [
  block([0, y, z], [width, 4, 17], ivory, 0.6),
  ...along(Math.round(width / 8), width)
    .filter((_, i) => i % 4 !== 3)
    .map((x) => block([x, y + 4, z - 3], [3.6, 2, 10], black, 0.4)),
];

const star = (x: number, y: number, r: number): string =>
  `M${Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5 - Math.PI / 2;
    const far = i % 2 ? r * 0.46 : r;
    return `${(x + Math.cos(a) * far).toFixed(1)} ${(y + Math.sin(a) * far).toFixed(1)}`;
  }).join('L')}Z`;

const microphone = (kit: Kit, head: (ink: Ink) => string): Solid[] => [
  drum([0, 92, 14], 2.4, 66, kit.trim),
  card([0, 0, 16], 96, 96, (ink) => head(ink)),
];

export const builds: Builds = {
  testMicrophone: ({ main, trim }) => [
    ...[-16, 0, 16].map((x, i) => block([x, 0, i === 1 ? 12 : -4], [18, 3, 5], trim, 1)),
    drum([0, 2, 0], 2.4, 118, trim),
    drum([0, 70, 0], 4, 8, main),
    prop('studio-microphone', 0, 112, 4, 40),
  ],
  instruments: ({ main, trim, isOld }) => [
    block([0, 0, 0], [104, 10, 40], main, 2),
    ...[-46, 46].map((x) => block([x, 10, -14], [6, 44, 6], trim, 1)),
    block([0, 46, -14], [98, 6, 6], trim, 1),
    prop('trumpet', -32, 10, 4, 44),
    prop('banjo', 2, 10, 6, 54),
    prop('violin', 34, 10, 8, 48),
    ...(isOld ? [prop('spider-web', -14, 30, 14, 34)] : [prop('musical-notes', -22, 64, 8, 30)]),
  ],
  booth: ({ main, accent }) => [
    block([0, 0, -4], [WIDE + 30, HIGH + 26, 6], main, 3),
    block([0, 12, 0], [WIDE, HIGH, 2], [accent[1], accent[2], accent[2]], 0.5),
    ...along(6, HIGH).flatMap((y, row) =>
      along(9, WIDE - 30)
        .filter((_, i) => (i + row) % 3 === 0)
        .map((x) => block([x + (row % 2) * 16, HIGH / 2 + y + 2, 1], [36, 16, 1.4], accent, 1)),
    ),
  ],
  padding: ({ main, trim }) =>
    along(6, HIGH - 4).flatMap((y, row) =>
      along(16, WIDE - 6).map((x, i) =>
        card([x, HIGH / 2 + y - 14, 3], 26, 27, () => {
          const [dark, light] = (i + row) % 2 ? [trim[2], trim[1]] : [trim[1], main[2]];
          return (
            box(-13, -27, 26, 27, 1, { fill: dark }) +
            path('M-13 -27H13L0 -13.5Z', { fill: light! }) +
            path('M-13 0V-27L0 -13.5Z', { fill: trim[1] })
          );
        }),
      ),
    ),
  glass: ({ main, trim }) => [
    card(
      [0, 12, 6],
      WIDE,
      HIGH,
      (ink) =>
        box(-WIDE / 2, -HIGH, WIDE, HIGH, 2, { fill: ink.down('#bfe0f2/0.1', '#bfe0f2/0.28') }) +
        path(`M-150 0L-70 -${HIGH}H-24L-104 0ZM60 0L140 -${HIGH}H156L76 0Z`, {
          fill: '#ffffff',
          opacity: 0.13,
        }),
    ),
    ...[0, HIGH + 10].map((y) => block([0, y + 2, 8], [WIDE + 26, 12, 10], main, 3)),
    ...[-1, 1].map((side) => block([(side * (WIDE + 14)) / 2, 8, 8], [13, HIGH + 12, 9], main, 3)),
    ...along(9, WIDE).map((x) => ball([x, HIGH + 14, 14], 2.6, trim)),
  ],
  onAir: ({ main, trim }) => [
    block([0, 0, 14], [92, 26, 12], black, 5),
    block([0, 4, 20], [82, 18, 2], main, 4),
    card(
      [0, 5, 23],
      70,
      16,
      () =>
        disc(0, -8, 4, { fill: trim[0] }) +
        path('M-10 -14Q-16 -8 -10 -2M10 -14Q16 -8 10 -2M-18 -16Q-27 -8 -18 0M18 -16Q27 -8 18 0', {
          stroke: trim[0],
          thick: 2.8,
        }),
    ),
    glow([0, 13, 26], 100, '#ff8a7a'),
  ],
  shelf: ({ main, trim }) => [
    block([0, 0, -13], [86, 100, 4], [main[1], main[2], main[2]], 0.6),
    ...[-43, 43].map((x) => block([x, 0, 0], [6, 100, 30], main, 1)),
    ...[4, 50, 97].map((y) => block([0, y, 0], [92, 6, 32], y > 90 ? trim : main, 1)),
  ],
  recordRow: ({ main, trim, accent }) =>
    [0, 46]
      .flatMap((y, row) =>
        along(15, 74).map((x, i) =>
          block([x, y, 2], [4, 31 + ((i * 3) % 4), 26], [main, trim, accent, black][(i + row) % 4]!, 0.6),
        ),
      )
      .concat([
        card([8, 93, 4], 46, 44, () => record(0, -20, 20, black, main[1])),
        prop('trophy', -26, 93, 4, 32),
      ]),
  tapeRow: ({ main, trim, accent }) =>
    [0, 46]
      .flatMap((y, row) =>
        along(4, 74).flatMap((x, i) => [
          block([x, y, 4], [17, 30, 24], [main, trim, accent][(i + row) % 3]!, 2),
          card(
            [x, y + 6, 18],
            14,
            14,
            () => disc(0, -7, 6, { fill: '#3a3540' }) + disc(0, -7, 2, { fill: '#fff3dc' }),
          ),
        ]),
      )
      .concat([prop('radio', -14, 93, 4, 36), prop('potted-plant', 24, 93, 4, 28)]),
  gadgets: ({ main, trim }) => [
    prop('joystick', -24, 0, 6, 30),
    prop('videocassette', 16, 0, 6, 30),
    prop('robot', -20, 46, 6, 32),
    prop('control-knobs', 20, 46, 6, 30),
    drum([0, 93, 0], 16, 4, main),
    prop('mirror-ball', 0, 97, 4, 36),
    ball([-30, 93, 4], 7, trim),
  ],

  noteNeon: ({ main, trim, accent, isOld }) =>
    isOld
      ? [block([0, 0, 2], [200, 40, 4], trim, 8)]
      : [
          neon('M-96 -8H-60M60 -8H96', trim[1], 210, 44),
          neon(
            'M-34 -10V-38L-6 -42V-14M-34 -10A7 5 0 1 1 -42 -12M-6 -14A7 5 0 1 1 -14 -16',
            main[1],
            210,
            44,
            8,
          ),
          neon('M14 -12V-40Q34 -34 28 -20M14 -12A7 5 0 1 1 6 -14', accent[1], 210, 44, 10),
          glow([0, 20, 12], 120, '#ff9dba'),
        ],
  valveRow: ({ main, trim, isOld }) => [
    block([0, 0, 8], [230, 8, 18], trim, 2),
    ...along(7, 220).flatMap((x) => [
      drum([x, 8, 8], 7, 6, main),
      card(
        [x, 13, 10],
        20,
        30,
        (ink) =>
          path('M-8 0V-18Q-8 -27 0 -27Q8 -27 8 -18V0Z', {
            fill: isOld ? '#b9aa98' : ink.down('#fff6d0', '#ffc46a'),
          }) + path('M-3 -4V-16H3V-4', { stroke: '#e0703a', thick: 2 }),
      ),
      ...(isOld ? [] : [glow([x, 26, 14], 34, '#ffc46a')]),
    ]),
  ],
  waveNeon: ({ main, trim, isOld }) =>
    isOld
      ? [block([0, 12, 2], [240, 8, 4], trim, 3)]
      : [
          neon('M-120 -20H-84L-74 -34L-62 -6L-50 -40L-36 -2L-22 -34L-10 -10L0 -20', main[1], 250, 44),
          neon('M0 -20L10 -30L22 -6L36 -40L50 -2L62 -34L74 -8L84 -20H120', trim[1], 250, 44, 8),
          glow([0, 20, 12], 130, '#7ff0e0'),
        ],
  oldTube: ({ main, trim }) => [
    block([0, 0, 8], [180, 7, 12], main, 2),
    block([8, -14, 10], [150, 7, 8], trim, 3),
  ],
  velvetSpeakers: speakers(({ main, trim, accent }, x) => [
    block([x, -6, 14], [50, 84, 30], main, 6),
    cone(x, 20, 31, 18, trim),
    cone(x, 56, 31, 11, accent),
  ]),
  woodSpeakers: speakers(({ main, trim, accent }, x) => [
    block([x, -6, 14], [54, 84, 30], main, 1),
    block([x, 0, 29], [44, 72, 2], accent, 1),
    cone(x, 20, 32, 16, trim),
    cone(x, 54, 32, 10, trim),
  ]),
  ovalSpeakers: speakers(({ main, trim, accent }, x) => [
    block([x, -6, 14], [56, 86, 28], main, 24),
    cone(x, 21, 32, 18, trim),
    cone(x, 56, 32, 11, accent),
  ]),

  goldRecords: ({ main, trim, accent }) =>
    [
      [-26, 42],
      [26, 42],
      [-26, -10],
      [26, -10],
    ].flatMap(([x, y], i) => [
      block([x!, y!, 2], [46, 48, 4], accent, 2),
      card([x!, y! + 3, 6], 42, 42, () =>
        record(0, -21, 18, i % 3 ? main : ['#eef4f5', '#c3d0d6', '#8a9aa6'], trim[1]),
      ),
    ]),
  sleeves: ({ main, trim, accent }) =>
    [
      [-28, 40, main],
      [24, 48, accent],
      [-22, -10, trim],
      [30, -4, main],
    ].flatMap(([x, y, paint], i) => [
      block([x as number, y as number, 2 + i], [44, 44, 2], paint as Paint, 1),
      card([x as number, (y as number) + 4, 6 + i], 36, 36, () =>
        i % 2 ? disc(0, -18, 12, { fill: '#fff3dc' }) : path('M-14 -4L0 -32L14 -4Z', { fill: '#fff3dc' }),
      ),
    ]),
  lightRecords: ({ main, trim, accent }) =>
    [
      [-24, 44, main],
      [26, 36, trim],
      [0, -4, main],
    ].flatMap(([x, y, paint]) => [
      card(
        [x as number, y as number, 5],
        50,
        50,
        () =>
          record(0, -24, 23, accent, (paint as Paint)[1], '#ffffff') +
          disc(0, -24, 24, { stroke: (paint as Paint)[0], thick: 3 }),
      ),
    ]),
  emptyFrames: ({ main, trim, accent }) =>
    [
      [-30, 4],
      [28, 18],
      [-4, 54],
    ].flatMap(([x, y], i) => [
      block([x!, y!, 2 + i], [44, 40, 4], main, 2),
      block([x!, y! + 6, 4.4 + i], [32, 28, 1], i % 2 ? trim : accent, 1),
    ]),
  posters: ({ main, trim, accent }) =>
    [
      [-28, 8, 'guitar'],
      [28, 14, 'violin'],
    ].flatMap(([x, y, name], i) => [
      block([x as number, y as number, 2], [50, 70, 2], i ? main : accent, 0.5),
      card([x as number, (y as number) + 8, 4], 44, 50, () => disc(0, -26, 19, { fill: trim[0] })),
      prop(name as string, x as number, (y as number) + 14, 6, 38),
    ]),
  stars: ({ main, trim, accent, isOld }) => [
    card(
      [0, 0, 4],
      110,
      90,
      () =>
        path(star(-26, -54, 28), { fill: main[1], stroke: accent[0], thick: 3 }) +
        path(star(28, -30, 22), { fill: trim[1], stroke: accent[0], thick: 3 }) +
        path(star(24, -74, 12), { fill: accent[0] }),
    ),
    ...(isOld ? [] : [glow([0, 44, 8], 60, '#ff9dba')]),
  ],

  classicMicrophone: (kit) =>
    microphone(
      kit,
      (ink) =>
        disc(0, -48, 42, { stroke: kit.trim[1], thick: 5 }) +
        path('M-30 -78L-18 -64M30 -78L18 -64M-30 -18L-18 -32M30 -18L18 -32', {
          stroke: kit.trim[0],
          thick: 3,
        }) +
        path('M-19 -28V-62Q-19 -82 0 -82Q19 -82 19 -62V-28Q19 -12 0 -12Q-19 -12 -19 -28Z', {
          fill: ink.down(...kit.main),
        }) +
        path('M-19 -66H19M-19 -56H19M-19 -46H19M0 -82V-42', { stroke: kit.main[2], thick: 2.6 }) +
        path('M-19 -36H19', { stroke: kit.accent[1], thick: 6 }),
    ),
  ribbonMicrophone: (kit) =>
    microphone(
      kit,
      (ink) =>
        path('M-26 -8V-70Q-26 -90 0 -90Q26 -90 26 -70V-8', { stroke: kit.trim[1], thick: 5 }) +
        path('M-17 -20V-70L-9 -80H9L17 -70V-20L9 -10H-9Z', { fill: ink.down(...kit.main) }) +
        path([-70, -62, -54, -46, -38].map((y) => `M-13 ${y}H13`).join(''), {
          stroke: kit.main[2],
          thick: 3,
        }) +
        disc(0, -24, 4, { fill: kit.accent[1] }),
    ),
  neonMicrophone: (kit) =>
    microphone(
      kit,
      (ink) =>
        disc(0, -60, 27, { fill: ink.round(kit.main[0], kit.main[2]), stroke: kit.trim[0], thick: 4 }) +
        path('M-24 -70H24M-26 -60H26M-24 -50H24M-10 -84V-36M10 -84V-36', {
          stroke: kit.trim[1],
          thick: 1.8,
        }) +
        path('M-14 -36H14L8 -4H-8Z', { fill: ink.down(kit.accent[1], kit.accent[2]) }),
    ),

  drumKit: ({ main, trim, accent }) => drums(main, trim, accent, 'acoustic'),
  bongos: ({ main, trim, accent }) => [
    ...[
      [-52, 20, 62],
      [-8, 24, 76],
      [36, 20, 58],
    ].flatMap(([x, r, h], i) =>
      handDrum([x!, 0, i % 2 ? -6 : 6], r! + 1, h! + 5, i % 2 ? trim : main, accent),
    ),
    prop('maracas', 66, 0, 16, 34),
    drum([66, 0, -12], 3, 100, trim),
    drum([66, 100, -12], 28, 2.4, ['#fff0a8', '#f5c44e', '#bd8320']),
  ],
  padKit: ({ main, trim, accent }) => drums(main, trim, accent, 'electronic'),
  guitarRack: rack('sharp', ({ main }) => [
    ...legs(104, 34, 12, main, 5),
    block([0, 10, 0], [108, 5, 34], main, 2),
    block([0, 84, -6], [108, 5, 6], main, 2),
    ...[-52, 52].map((x) => drum([x, 12, -6], 2.6, 82, main)),
  ]),
  folkRack: rack('round', ({ main }) => [
    block([0, 0, 0], [112, 12, 36], main, 1),
    ...[-54, -18, 16, 54].map((x) => block([x, 12, -6], [6, 74, 6], main, 1)),
    block([0, 84, -6], [116, 6, 8], main, 1),
  ]),
  rockRack: rack('sharp', ({ trim, accent }) => [
    drum([0, 0, 0], 46, 8, black),
    ...[-50, 50].map((x) => block([x, 8, -6], [5, 96, 5], trim, 2)),
    block([0, 100, -6], [106, 5, 5], accent, 2),
  ]),

  plainPillows: ({ main, trim }) =>
    [-44, 2, 44].map((x, i) => block([x, 0, 0], [36, 34, 14], i % 2 ? trim : main, 12)),
  recordRug: ({ main, trim, accent }) => [
    drum([0, 0, 0], 106, 1.4, black),
    drum([0, 1.4, 0], 96, 0.4, main),
    drum([0, 1.9, 0], 84, 0.4, black),
    drum([0, 2.4, 0], 74, 0.4, main),
    drum([0, 2.9, 0], 44, 0.4, trim),
    drum([0, 3.4, 0], 12, 0.4, accent),
  ],
  keyRug: ({ main, trim, accent }) => [
    block([0, 0, 0], [236, 1.4, 118], accent, 0.5),
    ...along(9, 226).map((x) => block([x, 1.4, 0], [23.6, 0.5, 108], main, 0.2)),
    // Black keys lie between two white ones, so there is none before the first.
    ...along(9, 226)
      .slice(1)
      .filter((_, i) => i % 4 !== 2)
      .map((x) => block([x - 12.5, 2, -22], [13, 0.5, 64], trim, 0.2)),
  ],
  stack: ({ main, trim, accent }) => [
    block([0, 0, 0], [84, 66, 40], main, 4),
    ...[-20, 20].map((x) => cone(x, 33, 22, 17, trim)),
    block([0, 66, 0], [84, 24, 38], accent, 4),
    ...along(6, 70).map((x) => ball([x, 75, 20], 3, trim)),
    prop('hot-beverage', 20, 90, 6, 18),
  ],
  valveAmp: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [80, 58, 38], trim, 2),
    block([0, 6, 19], [68, 44, 2], accent, 1),
    cone(0, 28, 22, 18, main),
    block([0, 58, 0], [84, 8, 42], main, 2),
    ...along(4, 66).flatMap((x) => [
      drum([x, 66, 2], 6, 20, ['#fff6d0', '#ffc46a', '#d98a3a']),
      ...(isOld ? [] : [glow([x, 78, 8], 20, '#ffc46a')]),
    ]),
  ],
  glowStack: ({ main, trim, accent, isOld }) =>
    [0, 34, 68].flatMap((y, i) => [
      block([0, y, 0], [78, 32, 40], main, 5),
      block([0, y + 4, 20], [68, 3, 1], i % 2 ? accent : trim, 0.6),
      cone(-16, y + 18, 22, 11, i % 2 ? accent : trim),
      cone(16, y + 18, 22, 11, trim),
      ...(isOld ? [] : [glow([0, y + 6, 24], 32, '#7ff0e0')]),
    ]),

  headphones: ({ main, trim, accent }) => phones(main, trim, accent, 'thick'),
  woodHeadphones: ({ main, trim, accent }) => phones(trim, main, accent, 'thin'),
  catHeadphones: ({ main, trim, accent }) => phones(main, trim, accent, 'ears'),
  studioChair: (kit) => chair(kit, 10),
  leatherChair: (kit) => [...chair(kit, 4), ...[-18, 0, 18].map((x) => ball([x, 84, -12], 2.4, kit.accent))],
  shellChair: ({ main, trim, accent }) => [
    drum([0, 0, 0], 24, 4, trim),
    drum([0, 4, 0], 4, 28, trim),
    ball([0, 30, 0], 32, main, 0.5),
    card(
      [0, 44, -16],
      72,
      56,
      (ink) =>
        path('M-32 0Q-40 -52 0 -54Q40 -52 32 0Z', { fill: ink.down(...main) }) +
        path('M-16 -2L-20 -46M0 -2V-52M16 -2L20 -46', { stroke: main[2], thick: 2.6 }),
    ),
    block([0, 50, 4], [40, 7, 34], accent, 3),
  ],

  pianoSynth: (kit) => [
    ...legs(110, 34, 62, kit.trim, 5),
    block([0, 61, 0], [124, 14, 42], kit.main, 4),
    ...keys(108, 74, 8),
    ...along(8, 104).map((x) => ball([x, 74, -13], 2.8, kit.trim)),
  ],
  organ: (kit) => [
    block([0, 0, -8], [118, 70, 28], kit.main, 2),
    block([0, 14, 7], [92, 44, 2], kit.accent, 1),
    block([0, 58, 6], [122, 10, 40], kit.main, 2),
    ...keys(104, 68, 12),
    block([0, 68, -10], [118, 18, 16], kit.main, 2),
    block([0, 86, -8], [96, 4, 17], ivory, 0.6),
    ...along(7, 96).map((x, i) => block([x, 76, -1], [8, 6, 2], i % 2 ? kit.trim : kit.accent, 1)),
  ],
  neonKeyboard: (kit) => [
    card([0, 0, 0], 100, 66, () => path('M-34 0L34 -64M34 0L-34 -64', { stroke: kit.accent[2], thick: 6 })),
    block([0, 62, 2], [120, 10, 40], kit.main, 5),
    ...keys(96, 72, 8),
    block([0, 72, -12], [112, 10, 10], kit.trim, 3),
    ...(kit.isOld ? [] : [glow([0, 72, 24], 60, '#ff9dba')]),
  ],

  /** The mixing console with its many buttons. */
  console: ({ main, trim }) => [
    ...[-1, 1].map((side) => block([side * 112, 0, 0], [12, 70, 62], main, 2)),
    block([0, 0, -20], [214, 50, 10], [main[1], main[2], main[2]], 1),
    block([0, 46, 0], [214, 12, 66], trim, 2),
    block([0, 58, -22], [214, 22, 20], trim, 2),
    block([0, 56, 34], [226, 8, 12], main, 3),
    ...along(18, 200).flatMap((x, i) => [
      block([x, 58, 8], [2, 0.8, 34], black, 0.2),
      block([x, 58, -4 + ((i * 7) % 24)], [6, 4, 4.4], ivory, 1),
    ]),
  ],
  consoleLights: ({ main, trim }) => [
    ...along(20, 204).flatMap((x, i) =>
      [0, 1].map((row) =>
        ball(
          [x, 63 + row * 8, -11],
          2.5,
          (i * 5 + row * 3) % 4 === 0 ? main : (i + row) % 3 ? trim : ['#c8f7a0', '#7fd05e', '#4b8a3a'],
        ),
      ),
    ),
    ...[-60, 60].map((x) => glow([x, 70, -6], 54, '#ffb0a0')),
  ],
  cables: ({ main, trim, accent }) => [
    card(
      [0, 1, 6],
      230,
      44,
      () =>
        path('M-108 -12Q-60 -44 -30 -16T30 -22T104 -8', { stroke: main[1], thick: 5 }) +
        path('M-90 -30Q-40 2 0 -30T96 -30', { stroke: trim[1], thick: 5 }) +
        path('M-60 -6Q-10 -40 40 -8T108 -20', { stroke: accent[1], thick: 5 }),
    ),
  ],
  /** Trays for eggs. A few eggs are left in the upper one. */
  eggBoxes: ({ main, trim }) => [
    ...[0, 1, 2, 3].flatMap((i) => [
      ...along(5, 70).map((x) => drum([x + (i % 2) * 4, i * 9, 15], 4, 8, i % 2 ? main : trim, 7)),
      block([(i % 2) * 4, i * 9 + 7, 0], [74, 2, 46], i % 2 ? main : trim, 1),
    ]),
    ...[-14, 1, 16].flatMap((z, row) =>
      along(5, 70).map((x, i) =>
        (i + row * 2) % 4 === 1 ? ball([x + 4, 36, z], 6, ivory, 1.3) : drum([x + 4, 36, z], 7, 7, trim, 3),
      ),
    ),
  ],
  flightCase: ({ main, trim, accent }) => [
    block([0, 0, 0], [110, 60, 50], main, 3),
    ...[0, 54].map((y) => block([0, y, 25], [112, 6, 2], trim, 1)),
    ...[-52, 52].map((x) => block([x, 0, 25], [7, 60, 3], trim, 1)),
    card([14, 60, 10], 90, 80, () =>
      record(0, -34, 36, ['#5b5560', '#3a3540', '#26222c'], accent[1], '#ffffff'),
    ),
  ],
};

function drums(main: Paint, trim: Paint, accent: Paint, kind: 'acoustic' | 'electronic'): Solid[] {
  const skin = kind === 'acoustic' ? ivory : accent;
  return [
    ...[-74, 74].flatMap((x, i) => [
      drum([x, 0, -8], 2, 104 + i * 8, trim),
      drum([x, 104 + i * 8, -8], 27, 2.4, kind === 'acoustic' ? ['#fff0a8', '#f5c44e', '#bd8320'] : trim),
    ]),
    card(
      [0, 0, 14],
      82,
      76,
      (ink) =>
        disc(0, -37, 37, { fill: main[1], stroke: trim[1], thick: 5 }) +
        disc(0, -37, 29, { fill: ink.down(skin[0], skin[1]) }) +
        path(star(0, -37, 17), { fill: main[1] }),
    ),
    ...[-26, 26].flatMap((x) => [
      drum([x, 74, -4], 21, 20, main),
      drum([x, 94, -4], 22, 3, trim),
      drum([x, 97, -4], 20, 0.8, skin),
    ]),
    ...[-54, 56].flatMap((x, i) => [
      ...(i ? [] : [drum([x, 0, 18], 2.4, 44, trim)]),
      drum([x, i ? 8 : 44, 18], 20, i ? 38 : 16, main),
      drum([x, i ? 46 : 60, 18], 21, 3, trim),
      drum([x, i ? 49 : 63, 18], 19, 0.8, skin),
    ]),
  ];
}

function phones(band: Paint, cup: Paint, pad: Paint, kind: 'thick' | 'thin' | 'ears'): Solid[] {
  return [
    drum([0, 0, 0], 15, 3, cup),
    drum([0, 3, 0], 3, 28, cup),
    card(
      [0, 4, 6],
      52,
      50,
      () =>
        (kind === 'ears' ? path('M-18 -34L-20 -50L-6 -42ZM18 -34L20 -50L6 -42Z', { fill: cup[1] }) : '') +
        path('M-18 -12V-20Q-18 -40 0 -40Q18 -40 18 -20V-12', {
          stroke: band[1],
          thick: kind === 'thin' ? 4 : 6,
        }) +
        oval(-18, -10, 7, 11, { fill: cup[1], stroke: pad[1], thick: 3 }) +
        oval(18, -10, 7, 11, { fill: cup[1], stroke: pad[1], thick: 3 }),
    ),
  ];
}

function chair({ main, trim, accent }: Kit, roundness: number): Solid[] {
  return [
    ...[-1, 1].flatMap((side) => [
      block([side * 14, 2, 0], [26, 5, 6], trim, 2),
      block([0, 2, side * 14], [6, 5, 26], trim, 2),
    ]),
    drum([0, 7, 0], 4, 30, trim),
    block([0, 36, 2], [58, 14, 54], main, Math.min(6, roundness)),
    block([0, 50, -22], [56, 58, 12], main, roundness),
    ...[-1, 1].map((side) => block([side * 31, 54, 2], [7, 6, 38], accent, 3)),
  ];
}
