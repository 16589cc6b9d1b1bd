import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  books,
  drum,
  type Kit,
  legs,
  prop,
  type Solid,
} from './kit';

/**
 * Heights of dining tables and desks, and of coffee tables. All of a kind have the same, so that the things on a
 * table fit every one that the player can choose.
 */
const HIGH = 75;
const LOW = 45;

const bareTables: Record<string, (kit: Kit, height: number, width: number, depth: number) => Solid[]> = {
  box: ({ main, trim }, height, width, depth) => [
    ...legs(width - 4, depth - 4, height - 5, trim, 7),
    block([0, height - 14, 0], [width - 12, 9, depth - 10], trim),
    block([0, height - 5, 0], [width, 5, depth], main, 2),
  ],
  round: ({ main, trim }, height, width) => [
    drum([0, 0, 0], width * 0.24, 5, trim),
    drum([0, 5, 0], 5, height - 9, trim, 7),
    drum([0, height - 5, 0], width / 2, 5, main),
  ],
  cloth: ({ main, accent }, height, width) => [
    drum([0, 2, 0], width * 0.47, height - 2, main, width / 2),
    drum([0, height - 1, 0], width * 0.52, 0.6, accent),
    drum([0, height - 1, 0], width * 0.5, 1.5, main),
  ],
};

/** A table with things on it, which old ones lack. */
const tableWith =
  (
    kind: keyof typeof bareTables,
    height: number,
    width: number,
    depth: number,
    things: (kit: Kit) => Solid[],
  ): Build =>
  (kit) => [...bareTables[kind]!(kit, height, width, depth), ...(kit.isOld ? [] : things(kit))];

const drawers = (
  { main, trim }: Kit,
  x: number,
  width: number,
  levels: readonly number[],
  z: number,
  height: number,
): Solid[] =>
  levels.flatMap((y) => [
    block([x, y, z], [width, height, 2], main, 1.5),
    ball([x, y + height / 2 - 2, z + 2], 2.2, trim),
  ]);

export const tables = {
  'table/box': tableWith('box', HIGH, 130, 74, () => [
    prop('bouquet', -30, HIGH, 0, 34),
    prop('hot-beverage', 26, HIGH, 10, 16),
  ]),
  'table/round': tableWith('round', HIGH, 104, 104, () => [
    prop('potted-plant', 0, HIGH, -10, 30),
    prop('teapot', -26, HIGH, 14, 18),
    prop('shortcake', 24, HIGH, 14, 15),
  ]),
  'table/cloth': tableWith('cloth', HIGH, 112, 112, () => [
    prop('bouquet', 0, HIGH, -8, 36),
    prop('grapes', -28, HIGH, 12, 18),
    prop('hot-beverage', 26, HIGH, 14, 15),
  ]),
  'coffeeTable/box': tableWith('box', LOW, 86, 54, ({ accent, main }) => [
    block([-18, LOW, 0], [26, 4, 18], accent, 1),
    block([-17, LOW + 4, 0], [22, 4, 17], main, 1),
    prop('hot-beverage', 20, LOW, 6, 15),
  ]),
  'coffeeTable/round': tableWith('round', LOW, 74, 74, () => [
    prop('cookie', -14, LOW, 8, 14),
    prop('potted-plant', 12, LOW, -4, 24),
  ]),
  'coffeeTable/chest': ({ main, trim }) => [
    block([0, 0, 0], [78, 30, 50], main, 3),
    block([0, 30, 0], [80, 15, 52], main, 6),
    ...[-26, 26].flatMap((x) => [
      block([x, 2, 26.5], [6, 43.5, 1], trim, 0.5),
      block([x, 45, 0], [6, 1, 54], trim, 0.5),
    ]),
    block([0, 24, 26], [11, 13, 3], trim),
  ],
  'desk/drawers': (kit) => [
    block([44, 0, 0], [42, 70, 56], kit.main, 2),
    ...drawers(kit, 44, 36, [6, 28, 50], 28, 18),
    block([-60, 0, 0], [6, 70, 56], kit.main),
    block([0, 70, 0], [136, 5, 62], kit.main, 2),
    ...(kit.isOld
      ? []
      : [
          prop('laptop', -8, HIGH, 0, 34),
          prop('crayon', -48, HIGH, 4, 18),
          ...books(4, 34, 62, HIGH, -10, [kit.accent, kit.trim]),
        ]),
  ],
  'desk/trestle': (kit) => [
    ...[-1, 1].flatMap((side) => [-20, 20].map((z) => block([side * 50, 0, z], [5, 70, 5], kit.trim))),
    ...[-1, 1].map((side) => block([side * 50, 30, 0], [4, 5, 40], kit.trim)),
    block([0, 70, 0], [140, 5, 64], kit.main, 2),
    ...(kit.isOld
      ? []
      : [
          prop('artist-palette', -14, HIGH, 4, 28),
          prop('paintbrush', 24, HIGH, 0, 24),
          prop('potted-plant', 52, HIGH, -8, 30),
          prop('framed-picture', -52, HIGH, -10, 30),
        ]),
  ],
  'desk/cabinet': (kit) => [
    ...legs(128, 56, 50, kit.trim, 6),
    block([0, 48, 0], [132, 24, 60], kit.main, 2),
    ...along(3, 126).flatMap((x) => drawers(kit, x, 38, [52], 30, 16)),
    block([0, 72, 0], [138, 4, 64], kit.main, 2),
    block([0, HIGH, -22], [134, 28, 18], kit.main, 2),
    ...along(4, 128).map((x) => block([x, HIGH + 5, -12], [26, 18, 1], kit.trim, 1)),
    ...(kit.isOld
      ? []
      : [
          prop('open-book', -6, HIGH, 8, 22),
          prop('globe-showing-europe-africa', 46, HIGH + 28, -20, 26),
          prop('fountain-pen', 30, HIGH, 10, 16),
        ]),
  ],
  'sideTable/round': tableWith('round', 60, 44, 44, () => [prop('potted-plant', 0, 60, 0, 30)]),
  'sideTable/box': tableWith('box', 60, 46, 40, ({ accent }) => [
    drum([0, 60, 0], 7, 16, accent, 10),
    prop('tulip', 0, 70, 0, 26),
  ]),
  'sideTable/carved': ({ main, trim, accent, isOld }) => [
    ...legs(54, 40, 58, trim, 6),
    block([0, 50, 0], [60, 8, 46], trim, 3),
    block([0, 57, 0], [66, 5, 50], main, 2),
    ...(isOld ? [] : [drum([-12, 62, 0], 4, 20, accent), prop('candle', 12, 62, 4, 22)]),
  ],
} satisfies Builds;
