import {
  build,
  covers,
  hangs,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const DESK = [-400, -195] as const;
const DIORAMA = [370, -200] as const;
const LEFT_CASE = [-345, -50] as const;
const RIGHT_CASE = [345, -50] as const;
const ARMOUR = [-205, -62] as const;
const CONSOLE = [205, -56] as const;
/** Three stand in the middle, the tallest behind. */
const PEDESTALS = [0, -58] as const;
const fresh = { before: 'nothing' } as const;
/** Small things on a piece of furniture, a little in front of its middle. */
const on = ([x, y]: readonly [number, number], up: number, looks: Parameters<typeof stands>[2]) =>
  onThing(x, y - 1, up, looks, fresh);

/** Three styles: green silk and gold, red lacquer, ink and white porcelain. */
export const design: RoomDesign = {
  space: { ...spaces.stage, ceiling: 245 },
  ruin: 'dust',
  light: 'right',
  view: 'night',
  shell: {
    walls: surface('boards', 'walnut', 'dark', 'walnut'),
    floor: surface('planks', 'walnut'),
    ceiling: surface('boards', 'walnut', 'oak', 'walnut'),
  },
  people: { Doravi: [-258, -212], Robin: [122, -98], Cheng: [196, -218] },
  things: {
    Walls: covers('walls', [
      surface('damask/panel', 'green', 'gold', 'walnut'),
      surface('boards/panel', 'wine', 'brick', 'dark'),
      surface('plain/panel', 'navy', 'white', 'dark'),
    ]),
    Floor: covers('floor', [
      surface('herringbone', 'oak', 'honey'),
      surface('planks', 'dark', 'wine'),
      surface('checks', 'white', 'navy'),
    ]),
    Ceiling: covers('ceiling', [
      surface('boards', 'walnut', 'green', 'gold'),
      surface('boards', 'dark', 'wine', 'gold'),
      surface('plain', 'navy', 'white', 'white'),
    ]),
    Carpet: lies(0, -165, [
      build('carpet/framed', 'wine', 'gold', 'coral'),
      build('carpet/round', 'green', 'gold', 'coral'),
      build('carpet/framed', 'white', 'navy', 'sky'),
    ]),
    Lamps: hangs(0, -92, [
      build('own/spots', 'gold', 'walnut'),
      build('own/redLanterns', 'coral', 'gold'),
      build('own/porcelainLamps', 'white', 'blue'),
    ]),
    WallDecor: onWall(-108, 160, [
      build('own/fan', 'gold', 'cream'),
      build('own/masks', 'wine', 'gold'),
      build('own/scroll', 'white', 'navy'),
    ]),
    WallDecor2: onWall(108, 160, [
      build('own/fan', 'gold', 'teal'),
      build('own/swords', 'gold', 'wine'),
      build('own/scroll', 'white', 'blue'),
    ]),
    Painting: onWall(
      0,
      196,
      [
        build('own/mountains', 'gold', 'green'),
        build('own/dragon', 'gold', 'wine'),
        build('own/wave', 'white', 'navy'),
      ],
      { before: 'nothing' },
    ),
    Closet: stands(...LEFT_CASE, [
      build('own/case', 'walnut', 'gold'),
      build('own/case', 'dark', 'gold', 'wine'),
      build('own/case', 'white', 'navy', 'sky'),
    ]),
    ShelfItems: on(LEFT_CASE, 0, [
      build('own/vases', 'cream', 'gold', 'mint'),
      build('own/teaSets', 'coral', 'gold', 'cream'),
      build('own/vases', 'white', 'blue', 'sky'),
    ]),
    Closet2: stands(
      ...RIGHT_CASE,
      [
        build('own/case', 'walnut', 'gold'),
        build('own/case', 'dark', 'gold', 'wine'),
        build('own/case', 'white', 'navy', 'sky'),
      ],
      { oldStays: false },
    ),
    ShelfItems2: on(RIGHT_CASE, 0, [
      build('own/scrolls', 'cream', 'gold'),
      build('own/scrolls', 'coral', 'gold', 'wine'),
      build('own/teaSets', 'white', 'blue', 'sky'),
    ]),
    ArmorStand: stands(...ARMOUR, [
      build('own/stand', 'walnut', 'gold'),
      build('own/stand', 'dark', 'wine'),
      build('own/stand', 'white', 'navy'),
    ]),
    Armor: on(ARMOUR, 14, [
      build('own/armour', 'wine', 'gold', 'copper'),
      build('own/armour', 'green', 'gold', 'dark'),
      build('own/armour', 'navy', 'steel', 'white'),
    ]),
    Console: stands(
      ...CONSOLE,
      [
        build('own/console', 'walnut', 'gold'),
        build('own/console', 'wine', 'gold', 'dark'),
        build('own/console', 'white', 'navy', 'sky'),
      ],
      { oldStays: false },
    ),
    TableItems2: on(CONSOLE, 78, [
      build('own/gong', 'gold', 'walnut'),
      build('own/lute', 'wine', 'gold'),
      build('own/bonsai', 'blue', 'walnut'),
    ]),
    Pedestals: stands(...PEDESTALS, [
      build('own/pedestals', 'walnut', 'gold'),
      build('own/pedestals', 'wine', 'gold', 'dark'),
      build('own/pedestals', 'white', 'navy', 'sky'),
    ]),
    Figurine: on([PEDESTALS[0] - 64, PEDESTALS[1]], 64, [
      build('own/tiger', 'gold'),
      build('own/fish', 'coral'),
      build('own/swan', 'white'),
    ]),
    Figurine2: on([PEDESTALS[0] + 64, PEDESTALS[1]], 64, [
      build('own/elephant', 'gold'),
      build('own/turtle', 'coral'),
      build('own/rabbit', 'white'),
    ]),
    CentralFigurine: on(PEDESTALS, 92, [
      build('own/jadeDragon', 'green', 'gold'),
      build('own/goldCat', 'gold', 'wine'),
      build('own/moonVase', 'white', 'blue'),
    ]),
    WorkDesk: stands(...DESK, [
      build('own/desk', 'walnut', 'gold', 'wine'),
      build('own/desk', 'dark', 'gold', 'wine'),
      build('own/desk', 'white', 'navy', 'sky'),
    ]),
    TableItems: on(DESK, 75, [
      build('own/ink', 'dark', 'cream', 'coral'),
      build('own/abacus', 'wine', 'gold', 'cream'),
      build('own/loupe', 'navy', 'white', 'sky'),
    ]),
    Chairs2: stands(DESK[0], DESK[1] + 28, [
      build('chair/wooden', 'walnut', 'gold', 'wine'),
      build('chair/wooden', 'dark', 'wine', 'gold'),
      build('chair/round', 'navy', 'white'),
    ]),
    DioramaTable: stands(...DIORAMA, [
      build('own/dioramaTable', 'walnut', 'gold', 'wine'),
      build('own/dioramaTable', 'wine', 'gold', 'dark'),
      build('own/dioramaTable', 'white', 'navy', 'sky'),
    ]),
    Diorama: on(DIORAMA, 66, [
      build('own/village', 'grass', 'walnut'),
      build('own/battle', 'sand', 'wine'),
      build('own/harbour', 'sky', 'white'),
    ]),
    Chairs: stands(DIORAMA[0], DIORAMA[1] + 34, [
      build('own/stools', 'wine', 'gold', 'walnut'),
      build('own/stools', 'green', 'gold', 'dark'),
      build('own/stools', 'sky', 'navy', 'white'),
    ]),
  },
  fixed: {
    oldMap: { ...onWall(0, 130, [build('own/oldMap', 'drab', 'shabby')]), untilTask: 3 },
    oldShelves: { ...stands(285, -75, [build('own/oldShelves', 'shabby', 'drab', 'faded')]), untilTask: 17 },
    shutSafe: { ...stands(475, -112, [build('own/shutSafe', 'dark', 'gold', 'steel')]), untilTask: 30 },
    fullSafe: {
      ...stands(475, -112, [build('own/safeWithRelic', 'dark', 'gold', 'steel')]),
      fromTask: 30,
      untilTask: 31,
    },
    emptySafe: {
      ...stands(475, -112, [build('own/safeWithoutRelic', 'dark', 'gold', 'steel')]),
      fromTask: 31,
      untilTask: 32,
    },
    lockedSafe: { ...stands(475, -112, [build('own/shutSafe', 'dark', 'gold', 'steel')]), fromTask: 32 },
    chest: { ...stands(-620, -318, [build('coffeeTable/chest', 'walnut', 'gold')]), isInFront: true },
  },
};
