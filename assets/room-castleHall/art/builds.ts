import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { knight } from '#tools/art/rooms/builds/ornaments';
import { textiles } from '#tools/art/rooms/builds/textiles';
import { path } from '#tools/art/ui/draw';

// Narrow enough for Margo, whom the story leaves beside the stairs.
const [STEPS, WIDTH, RISE, TREAD] = [9, 150, 15, 15];
/** The steps from the lowest one up to the gallery. */
const steps = Array.from({ length: STEPS }, (_, i) => ({ y: i * RISE, z: 70 - i * TREAD }));

/** Where both windows are, in centimetres from the middle of the wall. */
const WINDOWS = [-460, 460] as const;

const atWindows =
  (one: Build): Build =>
  (kit) =>
    WINDOWS.flatMap((x) => moved(one(kit), [x, 0, 0], { size: 0.86 }));

/** What a suit of armour stands on. */
const armourStands = {
  plinth: ({ trim }) => [block([0, 0, 0], [74, 10, 58], trim, 2)],
  niche: ({ trim, accent }) => [
    block([0, 0, -30], [92, 190, 8], accent, 6),
    block([0, 0, 0], [92, 9, 64], trim, 3),
  ],
  columns: ({ trim, accent }) => [
    drum([0, 0, 0], 42, 9, trim),
    ...[-1, 1].flatMap((side) => [
      drum([side * 54, 0, -10], 9, 150, accent),
      ball([side * 54, 148, -10], 12, trim),
    ]),
  ],
} satisfies Builds;

/** Whether it is a part of the knight above his neck. */
const isHelmet = ({ at: [, y] }: Solid): boolean => y > 134;

/** The door at the top of the stairs. */
const doorLeaves = (floor: number): Solid[] => [
  ...[-1, 1].flatMap((side) => [
    block([side * 26.5, floor, -67], [52, 138, 2], ['#f5bf72', '#dd9a55', '#a8642f'], 4),
    block([side * 26.5, floor + 10, -65], [36, 48, 1], ['#ffd992', '#f0b468', '#b97637'], 4),
    block([side * 26.5, floor + 68, -65], [36, 58, 1], ['#ffd992', '#f0b468', '#b97637'], 4),
    ball([side * 7, floor + 58, -63], 4, ['#fff3b8', '#ffcf4a', '#b97a1c']),
  ]),
  prop('crown', 0, floor + 80, -62, 40),
];

export const builds: Builds = {
  ...armourStands,
  // The sofa hides the foot.
  plinth: (kit) => [
    ...armourStands.plinth(kit),
    block([0, 44, -28], [70, 136, 3], kit.accent, 2),
    ...[44, 180].map((y) => block([0, y, -27], [80, 7, 5], kit.trim, 2)),
    prop('crossed-swords', 0, 108, -24, 46),
  ],
  longCurtains: atWindows(textiles['curtains/long']),
  shortCurtains: atWindows(textiles['curtains/short']),
  knight,
  armourBody: (kit) => [...armourStands.plinth(kit), ...knight(kit).filter((part) => !isHelmet(part))],
  armourHelmet: (kit) => knight(kit).filter(isHelmet),
  tallVase: ({ main, trim, accent }) => [
    drum([0, 0, 0], 13, 7, trim),
    drum([0, 7, 0], 11, 44, main, 25),
    drum([0, 51, 0], 25, 20, main, 11),
    drum([0, 34, 0], 22, 7, accent, 24),
    drum([0, 71, 0], 10, 10, main, 15),
    ...[-1, 1].map((side) => ball([side * 24, 54, 0], 5, trim, 1.6)),
  ],
  shards: ({ main, trim, accent }) => [
    drum([0, 0, 0], 13, 7, trim),
    drum([0, 7, 0], 11, 12, main, 15),
    card([0, 18, 16], 34, 16, (ink) =>
      path('M-15 3L-16 -9L-9 -2L-4 -13L2 -3L9 -8L15 3Q0 9 -15 3Z', { fill: ink.across(...main) }),
    ),
    ...[
      [-46, 12, 0.9, 0],
      [-26, 26, 1.2, 160],
      [30, 22, 1.3, 20],
      [50, 4, 0.8, 200],
      [8, 36, 0.7, -30],
    ].map(([x, z, size, turn], i) =>
      card([x!, 4, z!], 24, 16, () =>
        path('M-12 4L-5 -8Q3 -9 11 3Q0 0 -12 4Z', {
          fill: (i % 2 ? accent : main)[i % 3 ? 1 : 0],
          stroke: main[2],
          thick: 1.2,
          move: `rotate(${turn}) scale(${size})`,
        }),
      ),
    ),
  ],
  stairs: ({ main, trim }) => [
    ...steps.flatMap(({ y, z }, i) => [
      block([0, 0, z], [WIDTH + (i ? 0 : 30), y + RISE - 3, TREAD], main, 1),
      block(
        [0, y + RISE - 3, z + 1],
        [WIDTH + 6 + (i ? 0 : 30), 4, TREAD + 2],
        [main[0], main[0], main[1]],
        1,
      ),
    ]),
    block([0, 0, -72], [WIDTH + 20, STEPS * RISE + 4, 12], main, 1),
    block([0, STEPS * RISE, -70], [130, 150, 4], trim, 30),
    ...doorLeaves(STEPS * RISE),
  ],
  railing: ({ main, trim }) =>
    [-1, 1].flatMap((side) => [
      ...steps.map(({ y, z }) => drum([side * (WIDTH / 2 - 4), y + RISE, z], 3, 44, main)),
      ...steps.map(({ y, z }) =>
        block([side * (WIDTH / 2 - 4), y + RISE + 43, z], [10, 9, TREAD + 4], main, 2),
      ),
      block([side * (WIDTH / 2 + 2), 0, 86], [20, 78, 20], main, 3),
      ball([side * (WIDTH / 2 + 2), 78, 86], 12, trim),
    ]),
  runner: ({ main, trim }) =>
    steps.flatMap(({ y, z }) => [
      block([0, y + RISE + 1, z + 1], [96, 1.5, TREAD + 3], main, 0.4),
      block([0, y, z + TREAD / 2 + 2], [96, RISE + 1, 1], main, 0.4),
      ...along(2, 172).map((x) => block([x, y + RISE + 2, z + 1], [6, 1.2, TREAD + 3], trim, 0.4)),
    ]),
};
