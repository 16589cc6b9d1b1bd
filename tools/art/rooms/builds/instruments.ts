import { type Paint, paints } from '#assets/rooms/art/paints';
import type { Point } from '#assets/rooms/art/space';
import { path } from '../../ui/draw';
import { along, type Builds, ball, block, card, drum, legs, prop, type Solid } from './kit';

/** White keys with black ones on them. */
const keys = (width: number, y: number, z: number): Solid[] => [
  block([0, y, z], [width, 4, 17], ['#ffffff', '#fff8ea', '#d8cbb8'], 0.6),
  ...along(Math.round(width / 9), width)
    .filter((_, i) => i % 4 !== 3)
    .map((x) => block([x, y + 4, z - 3], [4, 2, 10], ['#5a4a5c', '#3a2e40', '#2a2030'], 0.4)),
];

/** A drum to play with the hands. It has a waist, and cords hold its skin tight. */
export function handDrum(
  [x, y, z]: Point,
  radius: number,
  height: number,
  paint: Paint,
  skin: Paint,
): Solid[] {
  const waist = height * 0.4;
  const cords = Array.from({ length: 9 }, (_, i) => {
    const [share, isLow] = [i / 4 - 1, i % 2];
    const wide = radius * (isLow ? 0.52 : 0.9);
    // The drum's front is nearer to the viewer, and thus lower in the picture.
    const near = 0.3 * wide * Math.sqrt(1 - share * share);
    return `${Math.round(share * wide)} ${Math.round(near - (isLow ? waist : height))}`;
  });
  return [
    drum([x, y, z], radius * 0.7, waist, paint, radius * 0.48),
    drum([x, y + waist, z], radius * 0.48, height - waist - 5, paint, radius * 0.94),
    card([x, y, z], radius * 1.8, height, () =>
      path(`M${cords.join('L')}`, { stroke: skin[0], thick: radius * 0.1 }),
    ),
    drum([x, y + height - 5, z], radius, 4, paints.brick),
    drum([x, y + height - 1, z], radius * 0.9, 1, skin),
  ];
}

export const instruments = {
  'piano/upright': (kit) => [
    block([0, 0, -8], [146, 124, 44], kit.main, 3),
    block([0, 64, 22], [146, 9, 26], kit.main, 2),
    ...keys(128, 72, 24),
    ...[-1, 1].map((side) => block([side * 66, 0, 28], [9, 66, 9], kit.trim, 2)),
    block([0, 122, -8], [152, 5, 50], kit.trim, 2),
    block([0, 88, 15], [52, 28, 2], kit.accent, 1),
    ...(kit.isOld ? [] : [prop('bouquet', -48, 127, -4, 36), prop('musical-score', 0, 88, 18, 28)]),
  ],
  'piano/grand': (kit) => [
    ...[-56, 56].map((x) => drum([x, 0, 34], 5, 62, kit.trim)),
    drum([20, 0, -50], 5, 62, kit.trim),
    block([0, 60, 32], [148, 26, 40], kit.main, 4),
    block([10, 60, -24], [126, 26, 76], kit.main, 12),
    ...keys(124, 84, 42),
    block([-52, 84, -30], [5, 74, 90], kit.trim, 2),
    block([0, 86, 20], [52, 30, 2], kit.accent, 1),
    ...(kit.isOld ? [] : [prop('musical-score', 0, 88, 24, 26), prop('candle', 54, 86, 10, 24)]),
  ],
  'piano/painted': (kit) => [
    ...legs(126, 52, 58, kit.trim, 8),
    block([0, 56, 0], [138, 30, 60], kit.main, 8),
    ...keys(120, 84, 20),
    block([0, 86, -20], [138, 34, 16], kit.accent, 8),
    ...(kit.isOld
      ? []
      : [-44, 0, 44].map((x, i) => prop(['sunflower', 'hibiscus', 'tulip'][i]!, x, 92, -8, 26))),
  ],
  'harp/gold': ({ main, trim }) => [
    block([0, 0, 0], [54, 12, 40], trim, 4),
    drum([-24, 10, 0], 5, 150, main, 4),
    block([4, 148, 0], [66, 10, 10], main, 5),
    block([24, 12, 0], [10, 138, 12], main, 4),
    ...along(7, 36).map((x) => drum([x, 12, 0], 0.7, 138, trim)),
    ball([-24, 158, 0], 8, main),
  ],
  'stool/piano': ({ trim, accent }) => [...legs(62, 28, 40, trim), block([0, 40, 0], [66, 9, 32], accent, 4)],
} satisfies Builds;
