import { along, type Builds, ball, block, card, drum, glow, prop } from '#tools/art/rooms/builds/kit';
import { oval, path } from '#tools/art/ui/draw';

/** Which of the jetty's planks are missing until the deck is laid. */
const isGap = (index: number): boolean => index % 6 === 2;
const planks = along(20, 480);
/** How much further the back half of the deck reaches on the left, where Doravi goes ashore. */
const LANDING = 140;
const landingAt = (z: number): number => (z < 40 ? LANDING : 0);

export const builds: Builds = {
  jetty: ({ main, trim, accent, isOld }) => [
    ...[-1, 1].flatMap((side) =>
      along(4, 480).flatMap((z) => [
        drum([side * 440, -46, z], 9, 62, trim),
        ball([side * 440, 13, z], 8, accent, 0.6),
      ]),
    ),
    drum([-440 - LANDING, -46, 36], 9, 62, trim),
    ball([-440 - LANDING, 13, 36], 8, accent, 0.6),
    block([0, -14, 0], [860, 9, 480], [trim[1], trim[2], trim[2]], 2),
    block([-430 - LANDING / 2, -14, -96], [LANDING, 9, 288], [trim[1], trim[2], trim[2]], 2),
    ...planks.flatMap((z, i) =>
      isOld && isGap(i)
        ? []
        : [
            block(
              [(isOld ? (i % 3) * 14 - 14 : 0) - landingAt(z) / 2, -5, z],
              [866 + landingAt(z) - (isOld ? (i % 4) * 30 : 0), 5, 21],
              i % 3 ? main : [main[0], main[0], main[1]],
              0.4,
            ),
          ],
    ),
  ],
  // These fill the gaps. In the front gap, the middle stays open, as the old carpet covers it.
  newPlanks: ({ main }) =>
    planks.flatMap((z, i) => {
      if (!isGap(i)) return [];
      const parts =
        z > 50
          ? [[-282, 300] as const, [290, 284] as const]
          : [[-landingAt(z) / 2, 866 + landingAt(z)] as const];
      return parts.map(([x, width]) => block([x, -5, z], [width, 5, 21], main, 0.4));
    }),
  slime: () => [
    card([0, 0, 0], 440, 90, () =>
      [
        [-110, -34, 100, 13],
        [70, -46, 120, 12],
        [10, -8, 170, 20],
      ]
        .map(
          ([x, y, rx, ry]) =>
            oval(x!, y!, rx!, ry!, { fill: '#5f7a3c', opacity: 0.85 }) +
            oval(x! - 12, y! - 3, rx! * 0.7, ry! * 0.55, { fill: '#8aa352', opacity: 0.9 }),
        )
        .join(''),
    ),
    ...[-70, 20, 44].map((x, i) => ball([x, 0, 6 + i], 7 + 3 * (i % 2), ['#dcebb0', '#a9c46a', '#7d9a48'])),
  ],
  // What lay at the bottom of the dock.
  finds: () => [
    prop('anchor', -34, 0, 0, 58),
    prop('anchor', 2, 0, -8, 48),
    prop('trumpet', 34, 0, 6, 40),
    prop('mans-shoe', 2, 0, 20, 26),
  ],
  hut: ({ main, trim, accent }) => [
    ...along(9, 190).map((x, i) => block([x, 0, 0], [21, 150, 110], i % 2 ? accent : main, 1)),
    block([-30, 0, 56], [56, 118, 3], trim, 3),
    ball([-10, 54, 58], 4, main),
    block([48, 58, 56], [56, 48, 3], main, 2),
    block([48, 62, 58], [46, 40, 1], ['#c9f0fa', '#8fd0e8', '#5fa9c9'], 1),
    ...[0, 1, 2, 3].map((i) => block([0, 150 + i * 13, 0], [214 - i * 50, 14, 126], trim, 3)),
    prop('ring-buoy', 48, 112, 60, 34),
  ],
  lighthouse: ({ main, trim, accent, isOld }) => [
    ...[0, 1, 2, 3, 4].map((i) => drum([0, i * 38, 0], 62 - i * 5, 38, i % 2 ? accent : main, 57 - i * 5)),
    drum([0, 190, 0], 46, 7, trim),
    drum([0, 197, 0], 26, 32, ['#fffbe0', '#ffe89a', '#f2bc55']),
    drum([0, 229, 0], 38, 26, accent, 4),
    block([0, 0, 60], [38, 74, 5], trim, 8),
    ...(isOld ? [] : [glow([0, 212, 20], 110)]),
  ],
  strawBar: ({ main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [-46, 46].map((z) => drum([side * 92, 0, z], 6, 140, trim))),
    block([0, 0, 30], [180, 62, 34], trim, 3),
    block([0, 62, 32], [196, 7, 46], main, 2),
    ...along(3, 150).map((x, i) => prop(['coconut', 'tropical-drink', 'pineapple'][i]!, x, 69, 34, 30)),
    ...along(8, 170).map((x, i) => block([x, 120, 62], [18, 16, 2], i % 2 ? accent : main, 4)),
    ...[0, 1, 2, 3].map((i) => drum([0, 132 + i * 20, 0], 130 - i * 30, 26, main, 96 - i * 30)),
  ],
  buoy: ({ main, trim }) => [
    drum([0, -8, 0], 40, 24, main, 34),
    drum([0, 16, 0], 24, 50, trim, 8),
    drum([0, 40, 0], 17, 12, main, 13),
    ball([0, 64, 0], 9, ['#fffbe0', '#ffe89a', '#f2bc55']),
  ],
  bags: () => [prop('luggage', -26, 0, 0, 62), prop('backpack', 24, 0, 8, 52)],
  yacht: ({ main, trim, accent }) => [
    block([0, -14, 0], [430, 52, 90], main, 26),
    block([0, 12, 1], [436, 9, 92], trim, 4),
    block([-30, 38, 0], [230, 40, 60], main, 10),
    ...along(4, 190).map((x) => block([x - 30, 48, 30], [32, 18, 2], accent, 5)),
    drum([40, 70, 0], 4, 250, accent),
    card([40, 88, 3], 240, 226, (ink) =>
      [
        path('M8 0H126Q84 -120 8 -222Z', { fill: ink.across(main[0], main[1]) }),
        path('M8 -50H108L94 -82H8Z', { fill: trim[1] }),
        path('M-8 -6Q-14 -120 -6 -214Q-40 -96 -104 -6Z', { fill: ink.across(main[1], main[0]) }),
      ].join(''),
    ),
    prop('triangular-flag', 52, 300, 2, 24),
  ],
};
