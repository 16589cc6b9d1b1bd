import { along, type Builds, ball, block, books, drum, type Kit, legs, prop, type Solid } from './kit';

/** An open case: back, sides and boards, with what stands on them. */
function openCase(
  width: number,
  height: number,
  depth: number,
  levels: readonly number[],
  { main, trim }: Kit,
  fill: (y: number, row: number) => Solid[],
): Solid[] {
  const shade = [main[1], main[2], main[2]] as const;
  return [
    block([0, 2, -depth / 2 + 1], [width - 4, height - 4, 2], shade),
    ...[-1, 1].map((side) => block([side * (width / 2 - 2), 0, 0], [4, height, depth], main)),
    ...[3, ...levels].map((y) => block([0, y - 3, 0], [width - 8, 3, depth - 1], main, 0.6)),
    block([0, height - 3, 0], [width + 3, 5, depth + 3], trim, 2),
    // The lowest board, at 3, is the last row.
    ...[...levels, 3].flatMap(fill),
  ];
}

const twoDoors = ({ main, trim }: Kit, width: number, y: number, height: number, z: number): Solid[] =>
  along(2, width).flatMap((x, i) => [
    block([x, y, z], [width / 2 - 3, height, 2], main, 1.5),
    block([x, y + 7, z + 1.5], [width / 2 - 16, height - 14, 1], [main[0], main[0], main[1]], 1.5),
    ball([x + (i === 0 ? 1 : -1) * (width / 4 - 7), y + height / 2, z + 2], 2.4, trim),
  ]);

export const storage = {
  'shelves/bookcase': (kit) =>
    openCase(96, 190, 32, [44, 82, 120, 156], kit, (y, row) =>
      kit.isOld && row % 2
        ? []
        : books(y + row, -42, row % 2 ? 18 : 42, y, 2, [kit.accent, kit.trim, kit.main]).concat(
            row % 2 ? [prop(row > 2 ? 'potted-plant' : 'teddy-bear', 31, y, 4, 26)] : [],
          ),
    ),
  'shelves/cubes': (kit) =>
    openCase(110, 112, 36, [38, 74], kit, (y, row) => [
      ...[-18, 18].map((x) => block([x, y, 0], [3, 34, 34], kit.main)),
      ...along(3, 106).flatMap((x, i) =>
        (i + row) % 2
          ? [block([x, y + 1, 4], [27, 24, 26], kit.accent, 3), block([x, y + 13, 18], [9, 3, 1], kit.trim)]
          : [prop(['kite', 'rocket', 'puzzle-piece', 'unicorn', 'books'][(i + row * 2) % 5]!, x, y, 6, 25)],
      ),
    ]),
  'shelves/ladder': (kit) => [
    ...[-1, 1].flatMap((side) => [
      block([side * 40, 0, 12], [5, 176, 5], kit.trim),
      block([side * 40, 0, -14], [5, 176, 5], kit.trim),
    ]),
    ...[24, 66, 108, 150].flatMap((y, row) => [
      block([0, y - 4, 0], [84, 4, 34], kit.main),
      ...(kit.isOld
        ? []
        : row % 2
          ? books(row + 8, -34, 8, y, 0, [kit.accent, kit.main]).concat(prop('potted-plant', 24, y, 4, 28))
          : [
              prop(['backpack', 'parachute'][row / 2]!, -20, y, 4, 28),
              prop(['teddy-bear', 'globe-showing-americas'][row / 2]!, 18, y, 4, 28),
            ]),
    ]),
  ],
  'cabinet/doors': (kit) => [
    ...legs(112, 44, 12, kit.trim, 6),
    block([0, 10, 0], [116, 170, 48], kit.main, 2),
    ...twoDoors(kit, 112, 15, 158, 24),
    block([0, 178, 0], [124, 8, 54], kit.trim, 3),
  ],
  'cabinet/painted': (kit) => [
    ...legs(104, 44, 14, kit.trim, 6),
    block([0, 12, 0], [108, 150, 48], kit.main, 5),
    ...twoDoors(kit, 104, 52, 106, 24),
    ...[16, 33].flatMap((y) => [
      block([0, y, 24], [98, 15, 2], kit.accent, 2),
      ball([0, y + 6, 26], 2.5, kit.trim),
    ]),
    drum([0, 160, 0], 52, 8, kit.accent, 40),
  ],
  'cabinet/house': (kit) => [
    block([0, 0, 0], [104, 146, 46], kit.main, 2),
    ...twoDoors(kit, 92, 8, 128, 23),
    ...[0, 1, 2, 3].map((i) => block([0, 146 + i * 10, 0], [112 - i * 28, 10, 50], kit.accent, 2)),
    prop('red-heart', 0, 150, 26, 17),
  ],
} satisfies Builds;
