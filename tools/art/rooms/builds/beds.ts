import { path } from '../../ui/draw';
import { along, type Builds, ball, block, card, drum, type Kit, legs, prop, type Solid } from './kit';

/** A mattress at the height `y`, with a blanket and one or two pillows. */
export const bedding = ({ main, accent }: Kit, width: number, y: number): Solid[] => [
  block([0, y, 0], [width - 8, 16, 186], [accent[0], accent[0], accent[1]], 5),
  block([0, y + 4, 26], [width - 2, 17, 136], main, 7),
  block([0, y + 16, -34], [width - 1, 7, 22], accent, 3),
  ...along(width > 120 ? 2 : 1, width - 12).map((x) =>
    block([x, y + 14, -72], [width > 120 ? 62 : width - 26, 14, 32], [accent[0], accent[0], accent[1]], 7),
  ),
];

/** A bed for two. Each room adds its own frame. */
export const doubleBed = (kit: Kit, width = 164): Solid[] => [
  block([0, 10, 0], [width + 6, 24, 204], kit.trim, 4),
  ...bedding(kit, width, 31),
];

/** Beds for people and pets. A person's head lies at the back. */
export const beds = {
  'bed/wooden': (kit) => [
    ...legs(98, 196, 20, kit.trim, 8),
    block([0, 16, 0], [102, 16, 200], kit.trim, 3),
    ...bedding(kit, 98, 31),
    block([0, 16, -99], [106, 74, 7], kit.trim, 6),
    block([0, 16, 99], [104, 34, 7], kit.trim, 5),
  ],
  'bed/canopy': (kit) => [
    block([0, 14, 0], [102, 18, 200], kit.trim, 4),
    ...bedding(kit, 98, 31),
    ...[-1, 1].flatMap((side) =>
      [-98, 98].flatMap((z) => [
        drum([side * 50, 0, z], 3.2, 170, kit.trim),
        ball([side * 50, 168, z], 6, kit.accent),
      ]),
    ),
    ...[-1, 1].map((side) => block([side * 50, 158, 0], [5, 10, 196], kit.main, 2)),
    block([0, 154, -98], [100, 14, 5], kit.main, 3),
    ...[-1, 1].map((side) => block([side * 42, 36, -97], [16, 120, 6], kit.main, 5)),
    block([0, 154, 98], [100, 13, 4], kit.main, 3),
  ],
  'bed/boat': (kit) => [
    block([0, 0, 0], [108, 34, 190], kit.trim, 12),
    block([0, 30, 0], [114, 8, 200], kit.accent, 4),
    ...bedding(kit, 94, 30),
    drum([0, 34, -94], 4, 130, kit.trim),
    card([0, 84, -93], 110, 80, () => path('M3 0H50L3 -74Z', { fill: kit.accent[1] })),
    prop('anchor', 0, 7, 98, 24),
  ],
  'petBed/basket': ({ main, trim, isOld }) => [
    drum([0, 0, 0], 30, 16, trim, 35),
    drum([0, 12, 0], 30, 5, main),
    ...(isOld ? [] : [prop('rabbit', 0, 14, 6, 34)]),
  ],
  'petBed/house': ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [62, 40, 46], main, 2),
    ...[0, 1, 2].map((i) => block([0, 40 + i * 8, 0], [70 - i * 24, 9, 52], trim, 2)),
    card([0, 1, 24], 34, 34, () =>
      path('M-14 0V-16A14 14 0 0 1 14 -16V0Z', { fill: '#5b4a58', stroke: accent[1], thick: 4 }),
    ),
    ...(isOld ? [] : [prop('rabbit', 0, 4, 40, 34)]),
  ],
  'petBed/cushion': ({ main, accent, isOld }) => [
    block([0, 0, 0], [76, 15, 60], main, 7),
    block([0, 11, 0], [52, 8, 40], accent, 4),
    ...(isOld ? [] : [prop('rabbit', 0, 15, 6, 34)]),
  ],
} satisfies Builds;
