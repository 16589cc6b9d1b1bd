import type { Paint } from '#assets/rooms/art/paints';
import { bedding } from '#tools/art/rooms/builds/beds';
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
import { window } from '#tools/art/rooms/builds/windows';
import { path } from '#tools/art/ui/draw';

const warm: Paint = ['#fffbe0', '#ffe89a', '#f2bc55'];
const PANE = { view: 'sunset', width: 84, height: 132 } as const;

/** All beds have the same width, so that all bedding fits. */
const WIDE = 150;

const bed =
  (head: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(WIDE, 196, 14, kit.trim, 9),
    block([0, 12, 0], [WIDE + 4, 20, 200], kit.trim, 4),
    block([0, 31, 2], [WIDE - 6, 13, 188], ['#ffffff', '#f8eedf', '#d8c5ae'], 5),
    block([0, 12, 99], [WIDE + 8, 30, 7], kit.main, 5),
    ...head(kit),
  ];

/** Cloth that falls from one point to both sides of the bed's head. */
const falls = ({ main, accent }: Kit, from: number, spread: number): Solid[] =>
  [-1, 1].flatMap((side) =>
    Array.from({ length: 5 }, (_, i) =>
      card([0, 0, 4 + i * 0.4], 2 * spread, from, () => {
        const foot = side * (spread - i * 11);
        return path(
          `M${side * (3 + i * 2)} ${-from}Q${foot * 0.5} ${-from * 0.7} ${foot} ${-from * 0.3}L${foot} 0H${foot - side * 14}L${foot - side * 14} ${-from * 0.3}Q${foot * 0.4} ${-from * 0.62} 0 ${-from}Z`,
          { fill: i % 2 ? main[0] : main[1], stroke: i === 0 ? accent[1] : main[2], thick: i === 0 ? 4 : 1 },
        );
      }),
    ),
  );

const mirror =
  (draw: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...draw(kit),
    card([-10, 22, 9], 30, 50, () =>
      path('M-8 -4L8 -44H15L-1 -4Z', { fill: '#fff', opacity: kit.isOld ? 0.15 : 0.6 }),
    ),
  ];
const glass = ({ isOld, trim }: Kit): Paint => (isOld ? trim : ['#f2fbff', '#cfe6f2', '#9fc3d8']);

const vanity =
  (front: (kit: Kit) => Solid[]): Build =>
  (kit) => [
    ...legs(104, 44, 60, kit.trim, 6),
    block([0, 58, 0], [108, 15, 48], kit.main, 4),
    block([0, 72, 0], [114, 4, 52], kit.trim, 2),
    ...front(kit),
  ];

export const builds: Builds = {
  /** A stage in the wall for the bed alone, framed by lamps. */
  stage: ({ main, trim, accent, isOld }) => [
    card([0, 0, 0], 236, 304, (ink) =>
      path('M-118 0V-276L-84 -304H84L118 -276V0Z', { fill: ink.down(accent[0], accent[1]) }),
    ),
    ...[-1, 1].flatMap((side) => [
      block([side * 118, 0, 6], [26, 236, 12], main, 4),
      block([side * 118, 0, 10], [36, 22, 18], trim, 3),
      block([side * 118, 230, 10], [38, 14, 18], trim, 3),
      ...along(9, 210).map((y) => ball([side * 118, 118 + y, 14], 4.6, isOld ? trim : warm)),
    ]),
    card([0, 236, 14], 280, 120, (ink) =>
      path('M-136 0Q-130 -92 0 -96Q130 -92 136 0H106Q100 -64 0 -68Q-100 -64 -106 0Z', {
        fill: ink.down(...main),
        stroke: trim[1],
        thick: 4,
      }),
    ),
    ...along(9, 216).map((x) => ball([x, 316 - (x * x) / 170, 18], 5, isOld ? trim : warm)),
    prop('performing-arts', 0, 276, 22, 56),
    ...(isOld ? [] : [glow([0, 250, 24], 150)]),
  ],
  podium: ({ main, trim }) => [
    block([0, 0, 0], [236, 7, 236], main, 3),
    block([0, 0, 119], [240, 8, 4], trim, 2),
  ],
  drape: ({ main, accent }) => [
    ...along(5, 110).map((x, i) =>
      block([x, 0, (i % 2) * 5], [25, 420, 12], [main[0], main[i % 2], main[2]], 8),
    ),
    block([-4, 150, 14], [104, 12, 8], accent, 5),
    ball([-52, 128, 16], 9, accent, 1.4),
  ],
  newWindow: window.arched(PANE),
  brokenWindow: (kit) => [
    ...window.arched(PANE)(kit),
    ...[14, 52, 88].map((y, i) =>
      card([0, y, 9], 110, 20, (ink) =>
        path('M-56 0L54 -4L56 -18L-54 -15Z', {
          fill: ink.down(kit.accent[0], kit.accent[1]),
          stroke: kit.accent[2],
          thick: 2,
          move: `rotate(${[-7, 5, -4][i]})`,
        }),
      ),
    ),
  ],
  rags: ({ main }) => [
    block([0, 142, 12], [118, 4, 4], main, 2),
    ...[-40, -18, 6, 30, 46].map((x, i) =>
      card([x, 40, 13], 30, 104, () =>
        path(`M-11 -104H11L${9 - i} -18L3 ${-30 + i * 4}L-4 ${-4 - i * 5}L-10 -30Z`, {
          fill: main[i % 2],
        }),
      ),
    ),
  ],

  shellBed: bed(({ main, trim, accent }) => [
    ...along(7, 140).map((x, i) =>
      block([x, 14, -97], [23, 112 - (x * x) / 110, 8], i % 2 ? main : [main[0], main[0], main[1]], 9),
    ),
    ball([0, 116, -95], 10, accent),
    ...[-1, 1].map((side) => ball([side * 76, 74, -95], 8, trim)),
  ]),
  decoBed: bed(({ main, trim, accent }) => [
    ...[0, 1, 2, 3].map((i) =>
      block([0, 14, -98 + i * 1.6], [170 - i * 36, 62 + i * 18, 6], i % 2 ? trim : main, 2),
    ),
    prop('star', 0, 92, -88, 26),
    block([0, 88, -90], [40, 3, 2], accent),
  ]),
  ironBed: bed(({ trim, accent }) => [
    ...along(8, 146).map((x) => drum([x, 14, -97], 2, 96 - (x * x) / 200, trim)),
    ...[-1, 1].flatMap((side) => [
      drum([side * 74, 0, -97], 4, 104, trim),
      ball([side * 74, 102, -97], 8, accent),
    ]),
    block([0, 66, -97], [146, 5, 4], trim, 2),
    prop('rose', 0, 84, -92, 36),
  ]),
  quilt: (kit) => [
    ...bedding(kit, WIDE, 0),
    ...along(6, WIDE - 10).map((x, i) => block([x, -2, 94], [24, 16, 5], i % 2 ? kit.accent : kit.main, 5)),
    prop('red-heart', 0, 18, -34, 26),
  ],
  satin: (kit) => [
    ...bedding(kit, WIDE, 0),
    ...along(5, WIDE - 20).map((x) => block([x, 20, 26], [5, 1.6, 132], kit.trim, 0.5)),
    drum([0, 16, -52], 15, 12, kit.trim),
  ],
  patchwork: (kit) => [
    ...bedding(kit, WIDE, 0),
    ...along(4, WIDE - 8).flatMap((x, i) =>
      along(4, 128).map((z, k) =>
        block([x, 20.5, z + 26], [33, 1.5, 29], [kit.main, kit.accent, kit.trim][(i + k * 2) % 3]!, 0.5),
      ),
    ),
  ],
  crownCanopy: (kit) => [
    ...falls(kit, 130, 88),
    drum([0, 126, 12], 20, 15, kit.trim, 26),
    ...[-18, 0, 18].map((x) => ball([x, 140, 26], 4.6, kit.accent)),
  ],
  fanCanopy: ({ main, trim, accent }) => [
    card([0, 40, 4], 200, 116, (ink) =>
      Array.from({ length: 9 }, (_, i) =>
        path('M0 0L-13 -108Q0 -120 13 -108Z', {
          fill: ink.down(i % 2 ? trim[0] : main[0], i % 2 ? trim[1] : main[1]),
          stroke: accent[1],
          thick: 2,
          move: `rotate(${-76 + i * 19})`,
        }),
      ).join(''),
    ),
    ball([0, 34, 8], 12, accent),
  ],
  gardenCanopy: (kit) => [
    ...falls({ ...kit, accent: kit.trim }, 120, 80),
    ...along(9, 170).map((x, i) =>
      prop(i % 2 ? 'rosette' : 'hibiscus', x, 112 - (x * x) / 105, 10 + (i % 2), 30),
    ),
  ],

  bulbMirror: mirror((kit) => [
    block([0, 0, 3], [84, 80, 6], kit.main, 5),
    block([0, 9, 6], [62, 62, 2], glass(kit), 3),
    ...(kit.isOld
      ? []
      : [
          ...[-1, 1].flatMap((side) => along(4, 72).map((y) => ball([side * 37, 36 + y, 8], 4.4, warm))),
          ...along(3, 52).map((x) => ball([x, 71, 8], 4.4, warm)),
          glow([0, 40, 12], 76),
        ]),
  ]),
  moonMirror: mirror((kit) => [
    card(
      [0, 0, 3],
      92,
      92,
      (ink) =>
        `<circle cy="-44" r="43" fill="${ink.down(...kit.main)}"/><circle cy="-44" r="35" fill="${ink.down(...glass(kit))}"/>`,
    ),
    ...[-1, 1].map((side) => block([side * 46, 26, 5], [5, 36, 4], kit.trim, 2)),
  ]),
  tripleMirror: mirror((kit) =>
    [-1, 0, 1].flatMap((side) => [
      block([side * 37, 0, 3], [side ? 32 : 42, side ? 62 : 82, 5], kit.main, 12),
      block([side * 37, 6, 5], [side ? 22 : 32, side ? 50 : 70, 2], glass(kit), 9),
    ]),
  ),
  skirtVanity: vanity(({ main, accent }) =>
    along(9, 104).map((x, i) => block([x, 4, 24], [12.5, 62, 4], i % 2 ? accent : main, 4)),
  ),
  /** A trunk that has been on every tour. */
  trunk: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [96, 74, 46], main, 4),
    ...[-1, 1].map((side) => block([side * 44, 0, 0], [9, 77, 48], trim, 2)),
    block([0, 36, 23], [92, 4, 3], trim, 1),
    ...[-18, 18].map((x) => block([x, 32, 25], [9, 13, 2], accent, 2)),
    ...(isOld ? [] : [prop('sunset', -20, 48, 26, 18), prop('tokyo-tower', 22, 8, 26, 20)]),
  ],
  decoVanity: vanity(({ main, trim, accent }) =>
    [-1, 1].flatMap((side) => [
      block([side * 38, 4, 0], [30, 56, 46], main, 2),
      ...[10, 28, 46].map((y) => block([side * 38, y, 24], [24, 13, 2], [main[0], main[0], main[1]], 1)),
      ball([side * 38, 34, 26], 3, accent),
      block([side * 38, 0, 0], [32, 5, 48], trim, 1),
    ]),
  ),
  paintedVanity: vanity(({ trim, accent }) => [
    ...along(3, 100).flatMap((x) => [
      block([x, 60, 24], [28, 11, 2], accent, 2),
      ball([x, 63, 27], 2.4, trim),
    ]),
    prop('tulip', 0, 56, 28, 16),
  ]),
  makeUp: () => [
    prop('lipstick', -38, 0, 8, 20),
    prop('lotion-bottle', -20, 0, 0, 24),
    prop('ribbon', 36, 0, 6, 20),
  ],
  jewels: () => [prop('crown', -36, 0, 6, 22), prop('gem-stone', 36, 0, 8, 17), prop('ring', 18, 0, 14, 13)],
  flowersAndHat: () => [
    prop('bouquet', -38, 0, 2, 28),
    prop('womans-hat', 36, 0, 6, 24),
    prop('nail-polish', 14, 0, 12, 15),
  ],

  poster: ({ main, accent, isOld }) => [
    block([0, 0, 2], [68, 88, 5], main, 3),
    block([0, 7, 5], [54, 74, 2], accent, 1),
    ...(isOld ? [] : [prop('woman-dancing-light', 0, 16, 8, 54)]),
  ],
  filmStill: ({ main, accent, isOld }) => [
    block([0, 8, 2], [92, 66, 5], main, 1),
    ...along(6, 86).flatMap((x) => [12, 66].map((y) => block([x, y, 5], [8, 5, 1], accent, 1))),
    block([0, 20, 5], [80, 42, 1], [accent[0], accent[0], accent[1]], 1),
    ...(isOld ? [] : [prop('movie-camera', 0, 22, 8, 36)]),
  ],
  pressedFlowers: ({ main, accent, isOld }) => [
    ...[-25, 25].flatMap((x, i) => [
      block([x, i * 14, 2], [42, 54, 4], main, 8),
      block([x, i * 14 + 6, 4], [32, 42, 2], accent, 6),
      ...(isOld ? [] : [prop(i ? 'hibiscus' : 'tulip', x, i * 14 + 10, 7, 32)]),
    ]),
  ],
  hats: ({ main, accent }) => [
    drum([-24, 0, 0], 19, 18, main),
    drum([-24, 16, 0], 20.5, 4, accent),
    prop('top-hat', 24, 0, 4, 30),
  ],
  awards: ({ trim }) => [
    prop('trophy', -24, 0, 2, 36),
    prop('clapper-board', 20, 0, 4, 30),
    block([0, 0, -10], [70, 3, 10], trim),
  ],
  songbird: ({ main, trim }) => [
    drum([-20, 0, 0], 15, 3, trim),
    ...along(5, 28).map((x) => drum([x - 20, 3, 6 - Math.abs(x) * 0.3], 0.9, 28, trim)),
    drum([-20, 30, 0], 15, 9, trim, 3),
    prop('bird', -20, 5, 0, 20),
    drum([24, 0, 0], 12, 14, main, 15),
    prop('tulip', 24, 12, 2, 28),
  ],
  champagne: () => [prop('bottle-with-popping-cork', -18, 0, 0, 34), prop('strawberry', 14, 0, 8, 18)],
  popcorn: () => [prop('popcorn', -12, 0, 2, 32), prop('cup-with-straw', 18, 0, 6, 26)],
  teaTime: () => [prop('teapot', -16, 0, 2, 26), prop('cupcake', 16, 0, 8, 20)],
};
