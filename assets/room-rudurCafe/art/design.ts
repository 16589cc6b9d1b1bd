import {
  behind,
  build,
  covers,
  hangs,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const TABLE = [352, -212] as const;
const SIDE = [-452, -214] as const;
const COUNTER = [350, -66] as const;

/** Three styles: strawberry and cream, a dark espresso bar, mint and sunshine. */
export const design: RoomDesign = {
  space: { ...spaces.corner, left: -345 },
  ruin: 'soot',
  light: 'left',
  view: 'dusk',
  shell: {
    walls: surface('plain', 'cream', 'white', 'oak'),
    floor: surface('checks', 'cream', 'stone'),
    ceiling: surface('plain', 'cream'),
  },
  people: { Doravi: [-232, -122], Robin: [122, -106] },
  guests: { Rudur: [238, -98], Cheng: [-318, -178] },
  things: {
    Floor: covers('floor', [
      surface('checks', 'cream', 'white'),
      surface('herringbone', 'walnut', 'oak'),
      surface('mosaic', 'mint', 'mustard'),
    ]),
    Walls: covers('walls', [
      surface('stripes/panel', 'blush', 'cream', 'white'),
      surface('bricks', 'brick', 'wine', 'dark'),
      surface('smallTiles/panel', 'mint', 'white', 'honey'),
    ]),
    Ceiling: covers('ceiling', [
      surface('plain', 'white', 'blush', 'blush'),
      surface('boards', 'dark', 'walnut', 'dark'),
      surface('boards', 'honey'),
    ]),
    Windows: onWall(-120, 74, [
      build('own/awningWindow', 'teal', 'white', 'gold'),
      build('own/steelWindow', 'dark', 'steel', 'copper'),
      build('own/gardenWindow', 'honey', 'green', 'mustard'),
    ]),
    WindowTable: stands(-120, -55, [
      build('own/windowBar', 'white', 'teal', 'gold'),
      build('own/windowBar', 'walnut', 'dark', 'copper'),
      build('own/windowBar', 'honey', 'green', 'mustard'),
    ]),
    WindowChairs: stands(-120, -74, [
      build('own/stools', 'coral', 'gold', 'white'),
      build('own/stools', 'copper', 'dark', 'walnut'),
      build('own/stools', 'mustard', 'honey', 'green'),
    ]),
    Plant: stands(52, -54, [
      build('houseplant/ficus', 'teal', 'white', 'gold'),
      build('houseplant/monstera', 'dark', 'copper', 'wine'),
      build('houseplant/palm', 'mustard', 'honey', 'green'),
    ]),
    WallDecor: onWall(55, 168, [
      build('own/plates', 'teal', 'white', 'gold'),
      build('own/beanPicture', 'sand', 'dark', 'copper'),
      build('painting/flowers', 'honey', 'mint'),
    ]),
    Signboard: onWall(182, 226, [
      build('own/neonCup', 'coral', 'white', 'gold'),
      build('own/neonBean', 'copper', 'dark', 'mustard'),
      build('own/neonSun', 'mustard', 'green', 'white'),
    ]),
    Shelves: onWall(350, 130, [
      build('own/cupShelves', 'white', 'teal', 'gold'),
      build('own/jarShelves', 'walnut', 'copper', 'dark'),
      build('own/plantShelves', 'honey', 'green', 'mustard'),
    ]),
    Counter: stands(...COUNTER, [
      build('own/roundCounter', 'teal', 'white', 'gold'),
      build('own/woodCounter', 'walnut', 'dark', 'copper'),
      build('own/tiledCounter', 'mint', 'honey', 'mustard'),
    ]),
    Chairs2: stands(COUNTER[0], -104, [
      build('own/stools', 'mint', 'gold', 'white'),
      build('own/stools', 'wine', 'dark', 'walnut'),
      build('own/stools', 'green', 'honey', 'mustard'),
    ]),
    WallDecor2: onWall(472, 168, [
      build('own/cakePicture', 'white', 'teal', 'gold'),
      build('own/clock', 'copper', 'dark', 'cream'),
      build('own/kite', 'mustard', 'green', 'coral'),
    ]),
    WallDecor3: onWall(-262, 150, [
      build('own/cakePicture', 'gold', 'mint', 'teal'),
      build('own/records', 'dark', 'copper', 'wine'),
      build('own/kite', 'coral', 'mint', 'mustard'),
    ]),
    Mascot: stands(
      190,
      -70,
      [
        build('own/cupMascot', 'coral', 'teal', 'gold'),
        build('own/catMascot', 'dark', 'copper', 'wine'),
        build('own/bearMascot', 'honey', 'mustard', 'green'),
      ],
      { oldStays: false },
    ),
    Chandelier: hangs(0, -92, [
      build('own/cupLamps', 'teal', 'gold', 'white'),
      build('chandelier/iron', 'dark', 'copper', 'mustard'),
      build('own/cupLamps', 'mustard', 'honey', 'green'),
    ]),
    Sofa: stands(
      -452,
      -112,
      [
        build('sofa/round', 'teal', 'gold', 'white'),
        build('sofa/square', 'wine', 'dark', 'copper'),
        build('sofa/carved', 'green', 'honey', 'mustard'),
      ],
      { faces: 'right' },
    ),
    SideTable: stands(
      ...SIDE,
      [
        build('own/smallTable', 'white', 'gold', 'teal'),
        build('own/smallTable', 'walnut', 'dark', 'copper'),
        build('own/smallTable', 'mustard', 'honey', 'green'),
      ],
      { oldStays: false },
    ),
    TableItems2: onThing(
      SIDE[0],
      inFrontOf(SIDE),
      52,
      [
        build('own/cupcakes', 'white', 'teal'),
        build('own/newspaper', 'cream', 'copper'),
        build('own/lemonade', 'mint', 'mustard'),
      ],
      { before: 'nothing' },
    ),
    Carpet: lies(-20, -165, [
      build('carpet/round', 'coral', 'white', 'white'),
      build('carpet/framed', 'wine', 'copper', 'brick'),
      build('carpet/striped', 'mustard', 'white', 'mint'),
    ]),
    Chairs: stands(
      TABLE[0],
      behind(TABLE, 2),
      [
        build('own/chairs', 'teal', 'gold', 'white'),
        build('own/chairs', 'copper', 'dark', 'walnut'),
        build('own/chairs', 'green', 'honey', 'mustard'),
      ],
      { oldStays: false },
    ),
    Table: stands(...TABLE, [
      build('own/cafeTable', 'white', 'gold', 'teal'),
      build('own/cafeTable', 'walnut', 'dark', 'copper'),
      build('own/cafeTable', 'mustard', 'honey', 'green'),
    ]),
    TableItems: onThing(
      TABLE[0],
      inFrontOf(TABLE),
      72,
      [
        build('own/strawberryCake', 'white', 'teal'),
        build('own/espresso', 'dark', 'copper'),
        build('own/breakfast', 'mint', 'mustard'),
      ],
      { before: 'nothing' },
    ),
  },
  fixed: {
    sweepings: { ...stands(-300, -208, [build('mess/sweepings', 'drab', 'sage', 'cream')]), untilTask: 5 },
    umbrellas: { ...stands(-620, -300, [build('own/umbrellas', 'gold', 'teal', 'sky')]), isInFront: true },
  },
  parts: {
    oldCurtains: { ...onWall(-120, 60, [build('own/oldCurtains', 'shabby', 'drab', 'faded')]), untilTask: 2 },
    steam: { ...onThing(COUNTER[0], COUNTER[1], 118, [build('own/steam', 'white')]), fromTask: 28 },
  },
};
