import { doubleBed } from '#tools/art/rooms/builds/beds';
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
import { opening } from '#tools/art/rooms/builds/windows';
import { disc, type Ink, path } from '#tools/art/ui/draw';

/** Size of the opening to the balcony, in centimetres. */
const [WIDE, HIGH] = [170, 232];

/** A pointed arch, like all openings of the palace. */
const arch = (wide: number, high: number) =>
  `M${-wide / 2} 0V${-high + wide * 0.62}C${-wide / 2} ${-high + wide * 0.24} ${-wide * 0.2} ${-high + wide * 0.16} 0 ${-high}C${wide * 0.2} ${-high + wide * 0.16} ${wide / 2} ${-high + wide * 0.24} ${wide / 2} ${-high + wide * 0.62}V0Z`;

const star = (points: number, outer: number, inner: number) =>
  `M${Array.from({ length: points * 2 }, (_, i) => {
    const r = i % 2 ? inner : outer;
    const turn = (i * Math.PI) / points - Math.PI / 2;
    return `${Math.round(Math.cos(turn) * r * 10) / 10} ${Math.round(Math.sin(turn) * r * 10) / 10}`;
  }).join('L')}Z`;

/** The night outside the arch, with everything on the balcony. */
const balcony = (draw: (ink: Ink, kit: Kit) => string) => (kit: Kit) => [
  opening({ view: 'night', width: WIDE, height: HIGH }, (ink, view) => {
    const clip = ink.clip(`<path d="${arch(WIDE, HIGH)}"/>`);
    return `<g clip-path="${clip}">${view}${draw(ink, kit)}</g>`;
  }),
];

/** The frame of the arch, and on each side a door that stands open. `fill` decorates a door. */
const openDoors = (kit: Kit, fill: (side: number) => Solid[]): Solid[] => [
  card(
    [0, 0, 2],
    WIDE,
    HIGH,
    (ink) =>
      `<path d="${arch(WIDE + 12, HIGH + 8)}" fill="none" stroke="${ink.down(...kit.trim)}" stroke-width="13"/>`,
  ),
  ...[-1, 1].flatMap((side) => [
    block([side * 94, 0, 34], [5, 190, 60], kit.main, 1),
    block([side * 94, 0, 34], [7, 7, 62], kit.trim, 1),
    block([side * 94, 186, 34], [7, 7, 62], kit.trim, 1),
    ...fill(side),
  ]),
];

const drapes = ({ main, accent }: Kit, bottom: number, width: number, gap: number): Solid[] =>
  [-1, 1].flatMap((side) =>
    along(4, width).map((x, i) =>
      block(
        [side * (122 + x + (i - 1.5) * gap), bottom, 6 + (i % 2) * 2],
        [width / 4 + 1.5, 250 - bottom, 5],
        i === 3 ? accent : [main[0], main[i % 2], main[2]],
        2.4,
      ),
    ),
  );

/** Two lamps, one on each side of the arch. */
const twin =
  (lamp: Build): Build =>
  (kit) =>
    [-1, 1].flatMap((side) => moved(lamp(kit), [side * 150, 0, 0]));

const bed = (kit: Kit, around: readonly Solid[]): Solid[] => [...doubleBed(kit), ...around];

export const builds: Builds = {
  /** A round window that casts moonlight into the room. */
  rosette: ({ main, trim, accent }) => [
    glow([0, 48, 1], 130, '#bcd0ff'),
    card([0, 48, 3], 96, 96, (ink) => {
      const ring = [0, 45, 90, 135, 180, 225, 270, 315].map(
        (turn) =>
          `<g transform="rotate(${turn})"><path d="M0 -56L9 -38L0 -24L-9 -38Z" fill="${ink.down('#e6efff', '#9fb8ff')}"/><path d="M0 -56L0 0" stroke="${main[1]}" stroke-width="3"/></g>`,
      );
      return `<g transform="scale(0.74)">${disc(0, 0, 62, { fill: main[1] })}${disc(0, 0, 55, { fill: accent[2] })}${ring.join('')}<path d="${star(8, 34, 19)}" fill="${ink.down(main[0], main[1], main[2])}"/><path d="${star(8, 22, 12)}" fill="#f3f6ff"/>${disc(0, 0, 62, { stroke: trim[0], thick: 4 })}</g>`;
    }),
  ],
  lattice: ({ main, trim }) => [
    block([0, 0, 0], [120, 260, 5], trim, 2),
    ...along(5, 100).flatMap((x) =>
      along(10, 232).map((y) =>
        card(
          [x, 122 + y, 3],
          20,
          20,
          () => `<path d="${star(4, 13, 5)}" fill="${main[1]}"/><circle r="2.6" fill="${trim[2]}"/>`,
        ),
      ),
    ),
  ],
  slippers: ({ main, accent }) =>
    [-9, 9].map((x) =>
      card([x, 0, x / 3], 18, 26, (ink) =>
        [
          path('M-7 -19Q-6 -26 0 -26T7 -19Q9 -6 1 2Q-9 -6 -7 -19Z', {
            fill: accent[0],
            stroke: main[2],
            thick: 2,
          }),
          path('M-8 -13Q0 -19 8 -13Q8 -4 1 4Q-8 -4 -8 -13Z', { fill: ink.down(...main) }),
          path('M-8 -13Q0 -19 8 -13', { stroke: accent[1], thick: 2.4 }),
          disc(1, 2, 3, { fill: accent[1] }),
        ].join(''),
      ),
    ),

  marbleBalcony: balcony((ink, { main, trim }) =>
    [
      `<rect x="-90" y="-70" width="180" height="10" fill="${main[0]}"/>`,
      ...along(9, 170).map(
        (x) =>
          `<path d="M${x - 5} -60Q${x - 9} -36 ${x - 3} -24V-8H${x + 3}V-24Q${x + 9} -36 ${x + 5} -60Z" fill="${ink.across(main[0], main[1], main[2])}"/>`,
      ),
      `<rect x="-90" y="-10" width="180" height="12" fill="${trim[1]}"/>`,
    ].join(''),
  ),
  cushionBalcony: balcony((ink, { main, trim, accent }) =>
    [
      ...along(8, 170).map(
        (x, i) =>
          `<path d="M${x - 11} -196H${x + 11}V-172Q${x} -158 ${x - 11} -172Z" fill="${i % 2 ? main[0] : accent[1]}"/>`,
      ),
      `<rect x="-90" y="-52" width="180" height="54" fill="${ink.down(trim[0], trim[2])}"/>`,
      ...along(4, 156).map(
        (x, i) =>
          `<rect x="${x - 18}" y="-76" width="37" height="34" rx="11" fill="${i % 2 ? main[1] : accent[1]}"/>`,
      ),
    ].join(''),
  ),
  gardenBalcony: balcony((_, { main, trim, accent }) =>
    [
      ...along(7, 176).map(
        (x, i) =>
          `<path d="M${x} 0Q${x - 20} ${-50 - (i % 3) * 22} ${x - 3} ${-84 - (i % 3) * 26}Q${x + 22} ${-46 - (i % 3) * 20} ${x} 0Z" fill="${main[i % 3]}"/>`,
      ),
      ...along(7, 160).map(
        (x, i) => `<circle cx="${x}" cy="${-36 - (i % 3) * 24}" r="6" fill="${accent[i % 2]}"/>`,
      ),
      `<path d="M-90 -30H90M-90 -6H90" stroke="${trim[1]}" stroke-width="6"/>`,
      ...along(12, 176).map((x) => `<path d="M${x} -30V0" stroke="${trim[1]}" stroke-width="3"/>`),
    ].join(''),
  ),
  panelDoors: (kit) =>
    openDoors(kit, (side) =>
      along(4, 160).map((y) => block([side * 91, 94 + y, 34], [2, 26, 40], kit.accent, 1)),
    ),
  paintedDoors: (kit) =>
    openDoors(kit, (side) => [
      block([side * 91, 14, 34], [2, 74, 42], kit.accent, 1),
      block([side * 91, 100, 34], [2, 74, 42], kit.accent, 1),
      ball([side * 89, 92, 56], 4, kit.trim),
    ]),
  glassDoors: (kit) =>
    openDoors(kit, (side) =>
      along(3, 168).flatMap((y) =>
        [-13, 13].map((z) =>
          block([side * 91, 72 + y, 34 + z], [2, 44, 22], ['#e9fafc', '#bfe4ea', '#8dc0cc'], 1),
        ),
      ),
    ),
  tiedCurtains: (kit) => [
    ...drapes(kit, 4, 44, 0),
    block([0, 246, 9], [300, 7, 6], kit.trim, 3),
    ...[-1, 1].flatMap((side) => [
      ball([side * 153, 242, 9], 8, kit.trim),
      block([side * 122, 92, 13], [46, 7, 3], kit.trim, 2),
    ]),
  ],
  swagCurtains: (kit) => [
    ...drapes(kit, 4, 40, 3),
    ...along(6, 290).map((x, i) =>
      block([x, 216 + (i % 2) * 6, 12], [49, 38, 4], i % 2 ? kit.accent : kit.main, 12),
    ),
    ...along(7, 292).map((x) => prop('red-paper-lantern', x, 196, 15, 15)),
  ],
  beadCurtains: (kit) => [
    block([0, 246, 9], [290, 7, 6], kit.trim, 3),
    ...[-1, 1].flatMap((side) =>
      along(6, 54).flatMap((x, i) => {
        const from = 20 + i * 17;
        return [
          block([side * (122 - x), from, 7], [1.4, 246 - from, 1], kit.trim, 0.3),
          ...along(9, 226 - from).map((y, k) =>
            ball([side * (122 - x), (246 + from) / 2 + y, 8], 3, (k + i) % 2 ? kit.main : kit.accent),
          ),
        ];
      }),
    ),
  ],

  starLamps: twin(({ main, accent, isOld }) => [
    drum([0, -40, 0], 1.2, 40, main),
    card(
      [0, -82, 0],
      60,
      60,
      (ink) =>
        `<path d="${star(8, 27, 13)}" transform="translate(0 -22)" fill="${isOld ? main[1] : ink.round('#fff8d8', '#ffd873', main[2])}" stroke="${accent[2]}" stroke-width="2"/>`,
    ),
    ...(isOld ? [] : [glow([0, -60, 4], 90)]),
  ]),
  crownLamps: twin(({ main, accent, isOld }) => [
    drum([0, -42, 0], 1.2, 42, main),
    drum([0, -54, 0], 12, 12, main, 4),
    drum([0, -62, 0], 30, 8, main),
    ...along(5, 54).map((x) => drum([x, -78, 20 - Math.abs(x) * 0.4], 3, 16, isOld ? main : accent, 5)),
    ...(isOld ? [] : [glow([0, -66, 8], 90)]),
  ]),
  ballLamps: twin(({ main, trim, accent, isOld }) => [
    drum([0, -34, 0], 1.2, 34, trim),
    ball([0, -78, 0], 23, isOld ? main : accent, 1),
    drum([0, -60, 0], 23.5, 4, trim),
    drum([0, -38, 0], 9, 6, trim, 5),
    ball([0, -90, 0], 5, trim),
    ...(isOld ? [] : [glow([0, -56, 8], 90)]),
  ]),

  domeBed: (kit) =>
    bed(kit, [
      ...[-1, 1].flatMap((side) =>
        [-96, 96].flatMap((z) => [
          drum([side * 82, 0, z], 4, 196, kit.trim),
          ball([side * 82, 192, z], 6, kit.trim),
        ]),
      ),
      ...[-1, 1].map((side) => block([side * 70, 34, -96], [34, 158, 8], kit.main, 5)),
      block([0, 188, 0], [176, 9, 204], kit.trim, 3),
      ...[0, 1, 2, 3].map((i) => block([0, 197 + i * 13, 0], [160 - i * 42, 14, 186 - i * 48], kit.main, 7)),
      ball([0, 246, 0], 9, kit.trim),
      block([0, 30, -99], [150, 56, 6], kit.accent, 12),
    ]),
  shellBed: (kit) =>
    bed(kit, [
      ...along(7, 176).map((x, i) =>
        block(
          [x, 24, -100 - Math.abs(i - 3)],
          [27, 124 - Math.abs(i - 3) * 19, 9],
          i % 2 ? kit.main : kit.accent,
          12,
        ),
      ),
      ball([0, 140, -96], 10, kit.trim),
      block([0, 8, 102], [172, 26, 6], kit.trim, 5),
    ]),
  tentBed: (kit) =>
    bed(kit, [
      ...[-1, 1].map((side) => drum([side * 86, 0, -94], 4, 170, kit.trim)),
      ...[0, 1, 2, 3, 4].map((i) =>
        block([0, 168 + i * 15, -60], [196 - i * 38, 16, 88 - i * 14], i % 2 ? kit.accent : kit.main, 5),
      ),
      ...[-1, 1].map((side) => block([side * 80, 34, -84], [26, 136, 26], kit.main, 8)),
      ...[-1, 1].map((side) => prop('diya-lamp', side * 78, 34, 70, 20)),
    ]),

  inlaidChest: ({ main, trim, accent, isOld }) => [
    ...legs(112, 46, 14, trim, 6),
    block([0, 12, 0], [116, 74, 48], main, 3),
    ...[17, 41, 64].flatMap((y, i) =>
      along(i === 2 ? 3 : 2, 112).flatMap((x, _, all) => [
        block([x, y, 24], [112 / all.length - 4, 20, 2], accent, 1.5),
        ball([x, y + 8, 26], 2.6, trim),
      ]),
    ),
    block([0, 85, 0], [124, 5, 54], trim, 2),
    ...(isOld ? [] : [prop('amphora', -36, 90, 0, 34), prop('diya-lamp', 30, 90, 6, 22)]),
  ],
  roundCabinet: ({ main, trim, accent, isOld }) => [
    ...[-44, 0, 44].map((x) => ball([x, 0, 16], 6, trim)),
    block([0, 10, 0], [120, 76, 50], main, 22),
    ...[-29, 29].flatMap((x) => [
      drum([x, 22, 22], 4, 4, trim),
      block([x, 20, 24], [46, 54, 3], accent, 20),
      ball([x * 0.35, 42, 27], 3, trim),
    ]),
    block([0, 85, 0], [128, 6, 56], trim, 3),
    ...(isOld ? [] : [prop('lotus', -34, 91, 0, 30), prop('lotion-bottle', 34, 91, 4, 24)]),
  ],
  treasureChest: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [122, 50, 54], main, 3),
    block([0, 50, 0], [126, 34, 58], main, 12),
    ...[-44, 44].map((x) => block([x, 0, 1], [9, 85, 58], trim, 1)),
    block([0, 44, 29], [18, 20, 4], trim, 3),
    block([0, 10, 28], [60, 24, 1], accent, 2),
    ...(isOld ? [] : [prop('gem-stone', -20, 85, 4, 20), prop('crown', 18, 85, 0, 30)]),
  ],
  archMirror: ({ main, accent, isOld }) => [
    card([0, 0, 2], 70, 96, (ink) => {
      const glass = isOld ? accent[2] : ink.down('#f2fbff', '#b7d6ec');
      return `<path d="${arch(68, 98)}" fill="${ink.across(...main)}"/><g transform="translate(0 -7)"><path d="${arch(50, 80)}" fill="${glass}"/><path d="M-16 -8L8 -50" stroke="#fff" stroke-width="6" opacity="0.6"/></g>`;
    }),
  ],
  sunMirror: ({ main, accent, isOld }) => [
    card([0, 48, 2], 96, 96, (ink) => {
      const glass = isOld ? accent[2] : ink.down('#f2fbff', '#b7d6ec');
      return `<path d="${star(16, 50, 34)}" fill="${ink.down(...main)}"/>${disc(0, 0, 29, { fill: glass, stroke: main[0], thick: 4 })}<path d="M-10 10L10 -12" stroke="#fff" stroke-width="6" opacity="0.6"/>`;
    }),
  ],
  ovalMirror: ({ main, trim, accent, isOld }) => [
    card([0, 48, 2], 80, 100, (ink) => {
      const glass = isOld ? accent[2] : ink.down('#f2fbff', '#b7d6ec');
      return `<ellipse rx="38" ry="50" fill="${ink.across(...main)}"/><ellipse rx="27" ry="39" fill="${glass}" stroke="${trim[1]}" stroke-width="4"/><path d="M-10 14L8 -16" stroke="#fff" stroke-width="6" opacity="0.6"/>`;
    }),
    ball([0, 92, 4], 7, trim),
  ],

  teaTable: ({ main, trim, accent }) => [
    ...along(6, 60).map((x) => block([x, 0, Math.abs(x) > 20 ? 0 : 18], [8, 38, 6], trim, 2)),
    drum([0, 36, 0], 37, 6, main),
    drum([0, 42, 0], 31, 1, accent),
  ],
  trayTable: ({ main, trim }) => [
    ...[-1, 1].map((side) => block([side * 16, 0, 0], [5, 38, 34], trim, 1)),
    drum([0, 38, 0], 33, 3, main, 42),
    drum([0, 41, 0], 38, 0.8, [main[0], main[0], main[1]]),
  ],
  boxTable: ({ main, trim, accent }) => [
    block([0, 0, 0], [76, 40, 54], main, 3),
    ...along(3, 70).map((x) => block([x, 6, 27], [19, 28, 1.5], accent, 8)),
    block([0, 40, 0], [82, 5, 60], trim, 2),
  ],
  teaSet: () => [
    prop('teapot', -12, 0, 0, 30),
    prop('teacup-without-handle', 14, 0, 10, 14),
    prop('teacup-without-handle', 26, 0, 0, 14),
  ],
  sweets: () => [prop('custard', -18, 0, 6, 20), prop('cupcake', 2, 0, 0, 22), prop('grapes', 22, 0, 8, 22)],
  oracle: () => [
    prop('magic-wand', -22, 0, 8, 22),
    prop('crystal-ball', 2, 0, 0, 30),
    prop('hourglass-not-done', 28, 0, 6, 22),
  ],
  pouf: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 16, main, 33),
    drum([0, 16, 0], 33, 16, main, 26),
    drum([0, 14, 0], 34, 4, trim),
    ball([0, 30, 0], 5, accent, 0.6),
  ],
  cushions: ({ main, trim, accent }) => [
    block([0, 0, 0], [66, 15, 56], main, 7),
    block([3, 14, 0], [58, 14, 50], accent, 7),
    block([-2, 27, 0], [52, 13, 44], trim, 6),
  ],
  legStool: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 26, 0, 0], [7, 40, 40], trim, 3)),
    block([0, 26, 0], [70, 8, 46], trim, 3),
    block([0, 33, 0], [50, 10, 44], main, 4),
    ...[-1, 1].map((side) => ball([side * 27, 38, 0], 6, accent)),
  ],

  parrot: ({ main, trim }) => [
    drum([0, 0, 0], 17, 4, main),
    drum([0, 4, 0], 2.6, 84, main),
    block([0, 86, 0], [44, 5, 5], trim, 2),
    prop('parrot', 2, 86, 4, 48),
  ],
  kitten: ({ main, trim }) => [
    drum([0, 0, 0], 32, 14, main, 35),
    drum([0, 10, 0], 35.5, 4, trim),
    prop('cat', 0, 12, 6, 46),
  ],
  peacock: ({ main, trim }) => [
    drum([0, 0, 0], 26, 8, trim),
    drum([0, 8, 0], 22, 4, main),
    prop('peacock', 0, 10, 4, 74),
  ],

  /** The portrait before it is unveiled. */
  covered: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 30, 0, 6], [5, 70, 5], trim)),
    block([0, 0, -20], [5, 130, 5], trim),
    block([0, 50, 8], [96, 6, 12], trim, 2),
    block([0, 56, 8], [94, 104, 10], main, 4),
    ...along(5, 88).map((x, i) =>
      block(
        [x, 40 + (i % 2) * 7, 14],
        [20, 116 - (i % 2) * 7, 4],
        i % 2 ? main : [main[0], main[0], main[1]],
        5,
      ),
    ),
    ball([0, 156, 10], 6, accent),
    prop('ribbon', 0, 92, 20, 34),
  ],
  portrait: ({ main, trim, accent }) => [
    ...[-1, 1].map((side) => block([side * 30, 0, 6], [5, 70, 5], trim)),
    block([0, 0, -20], [5, 130, 5], trim),
    block([0, 50, 8], [96, 6, 12], trim, 2),
    block([0, 56, 8], [98, 108, 10], main, 4),
    block([0, 65, 17], [80, 90, 2], accent, 1),
    prop('woman-with-headscarf', -14, 64, 20, 74),
    prop('red-heart', 24, 118, 20, 20),
    prop('rose', 26, 66, 21, 40),
  ],
};
