import {
  build,
  covers,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** The place of the dining room, which has a boat's hull for a roof and is open to the terrace. */
const HALL = [-260, 32] as const;
const COUNTER = [402, -28] as const;
const CORNER = [-428, -142] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: navy and white, a fisherman's oak and coral, a lemon grove by the sea. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 56, vanish: HALL[0], left: -900, right: 1100 },
  ruin: 'flood',
  light: 'right',
  view: 'sunset',
  shell: { floor: surface('deck', 'stone', 'faded') },
  personHeight: 122,
  people: { Doravi: [47, -19], Robin: [-36, -15], William: [153, 1] },
  things: {
    Floor2: covers('floor', [
      surface('deck', 'birch', 'sand'),
      surface('flagstones', 'stone', 'sand'),
      surface('tiles', 'cream', 'white'),
    ]),
    Walls: lies(
      ...HALL,
      [
        build('own/sidingHall', 'white', 'navy', 'gold'),
        build('own/brickHall', 'brick', 'walnut', 'oak'),
        build('own/tiledHall', 'teal', 'white', 'mustard'),
      ],
      { oldStays: true },
    ),
    Floor: lies(
      HALL[0],
      -38,
      [
        build('own/planks', 'blue', 'white', 'navy'),
        build('own/planks', 'oak', 'honey', 'walnut'),
        build('own/chessTiles', 'mustard', 'white', 'teal'),
      ],
      { oldStays: true },
    ),
    Fence: stands(
      256,
      50,
      [
        build('own/ropeFence', 'white', 'navy', 'gold'),
        build('own/crossFence', 'walnut', 'oak', 'coral'),
        build('own/flowerFence', 'mustard', 'white', 'teal'),
      ],
      { oldStays: true },
    ),
    Curtains: onThing(
      HALL[0],
      30,
      76,
      [
        build('curtains/short', 'mustard', 'gold', 'white'),
        build('curtains/blind', 'sand', 'walnut', 'coral'),
        build('curtains/long', 'navy', 'white', 'teal'),
      ],
      { ...fresh, size: 0.82 },
    ),
    Cushions: onThing(
      HALL[0],
      22,
      48,
      [
        build('pillows/three', 'mustard', 'gold', 'white'),
        build('pillows/rolls', 'coral', 'oak', 'sand'),
        build('pillows/round', 'navy', 'white', 'teal'),
      ],
      fresh,
    ),
    Signboard: onThing(HALL[0], 26, 222, [
      build('own/fishSign', 'white', 'navy', 'gold'),
      build('own/boardSign', 'oak', 'walnut', 'coral'),
      build('own/lemonSign', 'teal', 'white', 'mustard'),
    ]),
    Aquarium: lies(-400, 12, [
      build('own/longTank', 'navy', 'gold', 'white'),
      build('own/barrelTank', 'walnut', 'oak', 'coral'),
      build('own/roundTank', 'mustard', 'teal', 'white'),
    ]),
    Sideboard: stands(-122, 12, [
      build('own/plateBoard', 'white', 'navy', 'gold'),
      build('own/wineRack', 'walnut', 'oak', 'coral'),
      build('own/lemonCart', 'mustard', 'white', 'teal'),
    ]),
    DiningTables2: stands(
      -222,
      -80,
      [
        build('own/roundTables', 'white', 'navy', 'gold'),
        build('own/barrelTables', 'oak', 'walnut', 'coral'),
        build('own/clothTables', 'mustard', 'white', 'teal'),
      ],
      { oldStays: false },
    ),
    Chairs2: stands(
      -222,
      -78,
      [
        build('own/woodenPairs', 'mustard', 'white', 'gold'),
        build('own/stoolPairs', 'coral', 'walnut', 'oak'),
        build('own/ironPairs', 'teal', 'white', 'mustard'),
      ],
      { oldStays: false },
    ),
    Table: stands(...CORNER, [
      build('own/cornerTable', 'white', 'navy', 'gold'),
      build('own/cornerBarrel', 'oak', 'walnut', 'coral'),
      build('own/cornerCloth', 'teal', 'white', 'mustard'),
    ]),
    Appetizers: onThing(
      CORNER[0] + 26,
      inFrontOf(CORNER, 2),
      77,
      [
        build('own/soup', 'white', 'navy'),
        build('own/oysters', 'oak', 'sand'),
        build('own/salad', 'mustard', 'white'),
      ],
      fresh,
    ),
    MainCourse: onThing(
      CORNER[0] - 14,
      inFrontOf(CORNER, 3),
      77,
      [
        build('own/burntFish', 'white', 'navy'),
        build('own/burntLobster', 'copper', 'oak'),
        build('own/burntPaella', 'teal', 'white'),
      ],
      fresh,
    ),
    Awning: stands(
      COUNTER[0],
      -6,
      [
        build('own/stripedAwning', 'mustard', 'white', 'gold'),
        build('own/sailAwning', 'sand', 'walnut', 'coral'),
        build('own/wavyAwning', 'navy', 'teal', 'white'),
      ],
      { oldStays: false },
    ),
    Counter: stands(
      ...COUNTER,
      [
        build('own/glassCounter', 'white', 'navy', 'gold'),
        build('own/boatCounter', 'coral', 'oak', 'sand'),
        build('own/tiledCounter', 'teal', 'mustard', 'white'),
      ],
      { oldStays: false },
    ),
    SeafoodDisplay: onThing(
      COUNTER[0] - 24,
      inFrontOf(COUNTER),
      94,
      [
        build('own/iceBed', 'snow', 'steel'),
        build('own/netBed', 'sand', 'oak'),
        build('own/shellTower', 'white', 'gold'),
      ],
      fresh,
    ),
    SeafoodDecor: onThing(
      COUNTER[0] + 54,
      inFrontOf(COUNTER, 2),
      94,
      [
        build('own/gustav', 'navy', 'gold'),
        build('own/squid', 'navy', 'sand'),
        build('own/lemons', 'mustard', 'teal'),
      ],
      fresh,
    ),
    IceCounter: stands(266, -34, [
      build('own/iceTub', 'steel', 'navy', 'snow'),
      build('own/iceChest', 'coral', 'white', 'snow'),
      build('own/iceSwan', 'teal', 'white', 'snow'),
    ]),
    Plant: stands(-456, 2, [
      build('houseplant/palm', 'mustard', 'navy', 'gold'),
      build('planter/lavender', 'walnut', 'oak', 'coral'),
      build('own/lemonTree', 'teal', 'white', 'mustard'),
    ]),
    Lamps: stands(262, 42, [
      build('own/bulbString', 'navy', 'gold', 'white'),
      build('own/lanternString', 'walnut', 'coral', 'mustard'),
      build('own/fishString', 'teal', 'mustard', 'coral'),
    ]),
    Decor: stands(-128, -212, [
      build('own/buoys', 'navy', 'white', 'gold'),
      build('own/anchorStand', 'walnut', 'coral', 'sand'),
      build('own/diver', 'gold', 'teal', 'white'),
    ]),
    Chairs: stands(
      212,
      -182,
      [
        build('own/ironSet', 'mustard', 'white', 'gold'),
        build('own/woodenSet', 'oak', 'walnut', 'coral'),
        build('own/roundSet', 'teal', 'white', 'mustard'),
      ],
      { oldStays: false },
    ),
    DiningTables: stands(
      212,
      -184,
      [
        build('own/longTable', 'white', 'navy', 'gold'),
        build('own/plankTable', 'oak', 'walnut', 'coral'),
        build('own/ovalTable', 'mustard', 'teal', 'white'),
      ],
      { oldStays: false },
    ),
  },
  fixed: {
    lighthouse: stands(96, 55, [build('own/lighthouse', 'white', 'coral', 'gold')]),
    ship: stands(372, 55, [build('own/ship', 'wine', 'walnut', 'cream')]),
    hull: stands(HALL[0], 29, [build('own/hull', 'blue', 'white', 'gold')]),
    oldPictures: { ...onThing(HALL[0], 30, 100, [build('own/oldPictures', 'shabby', 'drab')]), untilTask: 2 },
    oldTables: { ...stands(-222, -80, [build('own/oldTables', 'drab', 'shabby', 'faded')]), untilTask: 4 },
    rubble: { ...stands(200, -150, [build('own/rubble', 'faded', 'drab', 'shabby')]), untilTask: 6 },
    sweepings: { ...stands(96, -168, [build('mess/sweepings', 'drab', 'sage', 'cream')]), untilTask: 7 },
    catch: { ...stands(458, -108, [build('own/catch', 'honey', 'oak', 'snow')]), fromTask: 14 },
    balloons: { ...stands(20, 38, [build('balloons/bunch', 'coral', 'navy', 'mustard')]), fromTask: 33 },
    moreBalloons: { ...stands(506, 38, [build('balloons/bunch', 'mustard', 'navy', 'coral')]), fromTask: 33 },
    oldChairs: { ...stands(400, -60, [build('own/oldChairs', 'shabby', 'drab', 'faded')]), untilTask: 10 },
    leftPole: stands(-14, 43, [build('own/pole', 'walnut', 'gold')]),
    rightPole: stands(540, 43, [build('own/pole', 'walnut', 'gold')]),
    bollard: { ...stands(600, -300, [build('own/bollard', 'dark', 'sand', 'gold')]), isInFront: true },
  },
  parts: {
    critic: onThing(CORNER[0], CORNER[1] + 10, 66, [build('own/critic', 'dark')], { size: 0.9 }),
    fork: onThing(CORNER[0] + 34, CORNER[1] - 4, 88, [build('own/fork', 'steel')]),
  },
};
