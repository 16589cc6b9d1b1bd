import {
  behind,
  build,
  covers,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const COUNTER = [-392, -44] as const;
const TABLE = [14, -204] as const;
const WINDOW = [-58, 128] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: apricot and paw prints, a tea house of bamboo, a harbour full of fish. */
export const design: RoomDesign = {
  space: {
    ...spaces.box,
    horizon: 190,
    floor: 2,
    ceiling: 236,
    left: -500,
    right: 500,
    vanish: 40,
    distance: 820,
  },
  ruin: 'ivy',
  light: 'left',
  view: 'street',
  shell: {
    walls: surface('plain', 'peach', 'cream', 'white'),
    floor: surface('planks', 'oak'),
    ceiling: surface('plain', 'cream'),
  },
  people: { Doravi: [303, -65], Robin: [196, -62] },
  guests: { Cheng: [0, -43], Rudur: [-223, -57], Cat: [265, -202] },
  personHeight: 132,
  things: {
    Walls: covers('walls', [
      surface('dots/panel', 'peach', 'white', 'white'),
      surface('plaster/panel', 'cream', 'sage', 'walnut'),
      surface('siding/panel', 'sky', 'white', 'white'),
    ]),
    Floor: covers('floor', [
      surface('herringbone', 'honey', 'oak'),
      surface('tatami', 'sage', 'sand'),
      surface('deck', 'birch', 'white'),
    ]),
    Windows: onWall(...WINDOW, [
      build('own/earWindow', 'white', 'peach', 'sky'),
      build('own/paperWindow', 'walnut', 'cream', 'green'),
      build('own/shipWindow', 'blue', 'white', 'coral'),
    ]),
    Curtains: onWall(...WINDOW, [
      build('own/tornCurtains', 'sky', 'gold', 'white'),
      build('own/bannerCurtains', 'green', 'walnut', 'cream'),
      build('own/netCurtains', 'white', 'blue', 'coral'),
    ]),
    WallShelves: onWall(
      256,
      130,
      [
        build('own/cloudSteps', 'white', 'sky', 'peach'),
        build('own/logSteps', 'walnut', 'green', 'sand'),
        build('own/boatSteps', 'coral', 'white', 'blue'),
      ],
      { size: 1.28 },
    ),
    DisplayShelves: onWall(
      -232,
      146,
      [
        build('own/cupShelves', 'white', 'sky', 'gold'),
        build('own/teaShelves', 'walnut', 'green', 'sand'),
        build('own/canShelves', 'blue', 'coral', 'white'),
      ],
      { size: 1.25 },
    ),
    MenuBoard: onWall(
      -404,
      160,
      [
        build('own/pawMenu', 'sky', 'white', 'gold'),
        build('own/scrollMenu', 'walnut', 'cream', 'green'),
        build('own/fishMenu', 'white', 'blue', 'coral'),
      ],
      { ...fresh, size: 1.25 },
    ),
    Plant: stands(-292, -6, [
      build('own/catGrass', 'sky', 'white', 'gold'),
      build('own/bamboo', 'walnut', 'green', 'sand'),
      build('houseplant/palm', 'blue', 'white', 'coral'),
    ]),
    CatTree: stands(
      434,
      -52,
      [
        build('own/towerTree', 'white', 'sky', 'gold'),
        build('own/realTree', 'walnut', 'grass', 'sand'),
        build('own/mast', 'honey', 'blue', 'coral'),
      ],
      { size: 1.12 },
    ),
    Counter: stands(
      ...COUNTER,
      [
        build('own/catCounter', 'sky', 'white', 'gold'),
        build('own/teaCounter', 'walnut', 'green', 'cream'),
        build('own/boatCounter', 'blue', 'white', 'coral'),
      ],
      { before: 'nothing' },
    ),
    CoffeeMachine: onThing(
      COUNTER[0] - 58,
      inFrontOf(COUNTER, 2),
      92,
      [
        build('coffeeMaker/machine', 'white', 'sky', 'gold'),
        build('coffeeMaker/siphon', 'green', 'walnut', 'sand'),
        build('coffeeMaker/moka', 'steel', 'blue', 'coral'),
      ],
      { ...fresh, size: 1.2 },
    ),
    Cake: onThing(
      COUNTER[0] + 6,
      inFrontOf(COUNTER, 2),
      92,
      [
        build('own/pawCake', 'white', 'sky', 'blush'),
        build('own/moonCakes', 'green', 'sand', 'walnut'),
        build('own/salmonCake', 'white', 'peach', 'blue'),
      ],
      { ...fresh, size: 1.3 },
    ),
    Decor2: onThing(
      COUNTER[0] + 62,
      inFrontOf(COUNTER, 3),
      92,
      [
        build('own/wavingCat', 'white', 'sky', 'gold'),
        build('own/incense', 'walnut', 'green', 'gold'),
        build('own/fishBowl', 'blue', 'coral', 'white'),
      ],
      { ...fresh, size: 1.3 },
    ),
    CatBeds: stands(
      -206,
      -124,
      [
        build('own/pawBeds', 'rose', 'white', 'blush'),
        build('own/templeBed', 'walnut', 'green', 'sand'),
        build('own/sardineBed', 'steel', 'blue', 'coral'),
      ],
      { size: 1.2 },
    ),
    CatPillows: stands(
      212,
      -132,
      [
        build('own/heartPillows', 'rose', 'white', 'gold'),
        build('own/sushiPillows', 'white', 'coral', 'green'),
        build('own/fishPillows', 'blue', 'coral', 'white'),
      ],
      { size: 1.15 },
    ),
    CatBaskets: stands(-332, -222, [
      build('own/basket', 'honey', 'sky', 'white'),
      build('own/box', 'sand', 'oak', 'green'),
      build('own/lifeboat', 'coral', 'white', 'blue'),
    ]),
    Carpet: lies(14, -160, [
      build('own/pawRug', 'sky', 'white', 'white'),
      build('carpet/framed', 'green', 'walnut', 'sand'),
      build('own/fishRug', 'blue', 'white', 'coral'),
    ]),
    Chairs: stands(
      TABLE[0],
      behind(TABLE, 2),
      [
        build('own/earChairs', 'white', 'sky', 'rose'),
        build('own/bambooChairs', 'honey', 'walnut', 'green'),
        build('own/deckChairs', 'white', 'blue', 'coral'),
      ],
      { oldStays: false },
    ),
    Cushions: onThing(
      TABLE[0],
      behind(TABLE),
      46,
      [
        build('own/cushions', 'rose', 'gold', 'white'),
        build('own/squareCushions', 'green', 'sand', 'walnut'),
        build('own/cushions', 'blue', 'white', 'coral'),
      ],
      fresh,
    ),
    Tables: stands(
      ...TABLE,
      [
        build('own/pawTable', 'white', 'sky', 'blush'),
        build('own/trunkTable', 'oak', 'walnut', 'green'),
        build('own/wheelTable', 'honey', 'blue', 'white'),
      ],
      { before: 'nothing' },
    ),
    Toys: stands(
      334,
      -226,
      [
        build('own/mice', 'sky', 'gold', 'white'),
        build('own/bells', 'green', 'sand', 'gold'),
        build('own/fishToys', 'blue', 'coral', 'white'),
      ],
      { size: 1.15 },
    ),
    Decor: stands(
      452,
      -138,
      [
        build('own/yarnPile', 'sky', 'gold', 'white'),
        build('own/stoneCat', 'stone', 'green', 'sand'),
        build('own/treasure', 'honey', 'blue', 'coral'),
      ],
      { size: 1.15 },
    ),
  },
  fixed: {
    door: onWall(112, 0, [build('own/door', 'sky', 'white', 'gold')]),
    bridge: onWall(30, 290, [build('own/bridge', 'oak', 'honey', 'sky')]),
    swordfish: { ...onWall(256, 160, [build('own/swordfish', 'shabby', 'drab', 'faded')]), untilTask: 2 },
    rubbish: { ...stands(120, -170, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 1 },
    oldFurniture: {
      ...stands(...TABLE, [build('own/oldFurniture', 'shabby', 'drab', 'faded')]),
      untilTask: 3,
    },
    oldCounter: { ...stands(...COUNTER, [build('own/oldCounter', 'drab', 'shabby', 'faded')]), untilTask: 7 },
    oldSigns: { ...onWall(-404, 160, [build('own/oldSign', 'shabby', 'drab')]), untilTask: 8 },
    guests: { ...onWall(30, 300, [build('own/sleepingCats', 'white', 'peach', 'dark')]), fromTask: 29 },
    yarn: { ...stands(-600, -306, [build('own/yarn', 'sky', 'peach', 'white')]), isInFront: true },
  },
  parts: {
    mouse: onThing(430, -196, 4, [build('own/mouse', 'stone', 'coral', 'gold')]),
  },
};
