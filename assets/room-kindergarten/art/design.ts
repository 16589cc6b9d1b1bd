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

const SHELF = [-132, -56] as const;
const TABLE = [118, -222] as const;
const LOCKERS = [-455, -100] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: a meadow in the sun, a circus, the sky at night. */
export const design: RoomDesign = {
  space: { ...spaces.small, left: -445, right: 445, vanish: 30, ceiling: 238 },
  ruin: 'dust',
  light: 'right',
  view: 'garden',
  shell: {
    walls: surface('plain', 'cream', 'white', 'honey'),
    floor: surface('planks', 'birch', 'honey'),
    ceiling: surface('plain', 'white'),
  },
  people: { Doravi: [51, -111], Robin: [167, -100], Eve: [-225, -159], Annette: [-316, -106] },
  guests: { William: [248, -132] },
  personHeight: 166,
  things: {
    Floor: covers('floor', [
      surface('planks', 'honey', 'oak'),
      surface('checks', 'cream', 'peach'),
      surface('plain', 'sky', 'blue'),
    ]),
    Walls: covers('walls', [
      surface('flowers/panel', 'sand', 'mustard', 'grass'),
      surface('stripes/panel', 'coral', 'cream', 'white'),
      surface('stars/panel', 'blue', 'gold', 'lilac'),
    ]),
    Ceiling: covers('ceiling', [
      surface('boards', 'white', 'cream', 'grass'),
      surface('stripes', 'cream', 'coral', 'white'),
      surface('stars', 'navy', 'gold', 'lilac'),
    ]),
    Windows: onWall(104, 132, [
      build('own/sunWindow', 'white', 'grass', 'mustard'),
      build('own/tentWindow', 'coral', 'cream', 'gold'),
      build('own/moonWindow', 'lilac', 'white', 'gold'),
    ]),
    Curtains: onWall(
      104,
      128,
      [
        build('own/leafCurtains', 'coral', 'white', 'mustard'),
        build('own/tentCurtains', 'grass', 'gold'),
        build('own/cloudCurtains', 'lilac', 'gold', 'white'),
      ],
      fresh,
    ),
    WallStickers: onWall(
      -268,
      168,
      [
        build('own/drawings', 'white', 'grass', 'mustard'),
        build('own/masks', 'coral', 'gold', 'cream'),
        build('own/planets', 'gold', 'lilac', 'white'),
      ],
      fresh,
    ),
    House: stands(
      358,
      -92,
      [
        build('own/cottage', 'coral', 'white', 'sky'),
        build('own/circusTent', 'white', 'cream', 'gold'),
        build('own/rocket', 'white', 'lilac', 'gold'),
      ],
      { before: 'nothing', size: 0.9 },
    ),
    Lockers: stands(
      ...LOCKERS,
      [
        build('own/lockers', 'grass', 'white', 'mustard'),
        build('own/wagonLockers', 'coral', 'cream', 'gold'),
        build('own/roundLockers', 'lilac', 'white', 'gold'),
      ],
      { faces: 'right' },
    ),
    Rack: stands(...SHELF, [
      build('own/lowShelf', 'honey', 'white', 'grass'),
      build('own/stepShelf', 'sky', 'cream', 'coral'),
      build('own/houseShelf', 'white', 'lilac', 'gold'),
    ]),
    ShelfToys: onThing(
      SHELF[0],
      inFrontOf(SHELF, 2),
      84,
      [
        build('own/farmToys', 'grass', 'mustard'),
        build('own/circusToys', 'coral', 'gold'),
        build('own/spaceToys', 'lilac', 'white'),
      ],
      fresh,
    ),
    PlayMat: lies(
      -122,
      -212,
      [
        build('own/meadowMat', 'grass', 'mustard', 'white'),
        build('own/ringMat', 'coral', 'cream', 'sky'),
        build('own/moonMat', 'navy', 'gold', 'lilac'),
      ],
      { oldStays: false },
    ),
    Carpet: lies(110, -142, [
      build('carpet/striped', 'sky', 'white', 'white'),
      build('carpet/round', 'cream', 'coral', 'gold'),
      build('carpet/star', 'gold', 'lilac', 'white'),
    ]),
    Chairs: stands(
      TABLE[0],
      behind(TABLE, 3),
      [
        build('own/mushrooms', 'coral', 'white', 'grass'),
        build('own/drumStools', 'coral', 'gold', 'cream'),
        build('own/starStools', 'lilac', 'white', 'gold'),
      ],
      { oldStays: false },
    ),
    Tables: stands(
      ...TABLE,
      [
        build('own/leafTable', 'grass', 'honey', 'white'),
        build('own/ringTable', 'cream', 'coral', 'gold'),
        build('own/cloudTable', 'white', 'lilac', 'gold'),
      ],
      { before: 'nothing' },
    ),
    TableItems: onThing(
      TABLE[0],
      inFrontOf(TABLE, 2),
      50,
      [
        build('own/craft', 'mustard', 'coral', 'sky'),
        build('own/paints', 'coral', 'sky', 'gold'),
        build('own/blocks', 'lilac', 'gold', 'sky'),
      ],
      fresh,
    ),
    Decor: stands(
      236,
      -64,
      [
        build('own/easel', 'honey', 'white', 'grass'),
        build('own/blackboard', 'green', 'coral', 'gold'),
        build('own/telescope', 'lilac', 'white', 'gold'),
      ],
      { oldStays: false, size: 0.9 },
    ),
    Decor2: stands(304, -222, [
      build('own/rockingHorse', 'honey', 'coral', 'white'),
      build('own/rockingLion', 'mustard', 'coral', 'sky'),
      build('own/rockingMoon', 'gold', 'lilac', 'white'),
    ]),
    Plant: stands(456, -136, [
      build('own/sunflowers', 'coral', 'white', 'mustard'),
      build('houseplant/palm', 'coral', 'gold', 'cream'),
      build('houseplant/ficus', 'lilac', 'white', 'gold'),
    ]),
    TeddyBear: stands(-318, -222, [
      build('own/duck', 'coral', 'sky', 'mustard'),
      build('own/bear', 'coral', 'gold', 'cream'),
      build('own/dragon', 'lilac', 'white', 'gold'),
    ]),
    Lamps: hangs(-140, -120, [
      build('own/sunLamp', 'mustard', 'white', 'grass'),
      build('chandelier/balloon', 'coral', 'gold', 'cream'),
      build('chandelier/clouds', 'white', 'gold', 'sky'),
    ]),
    Mobile: hangs(
      318,
      -120,
      [
        build('own/beeMobile', 'mustard', 'grass'),
        build('own/acrobats', 'gold', 'coral'),
        build('own/starMobile', 'gold', 'lilac'),
      ],
      fresh,
    ),
  },
  fixed: {
    giraffe: stands(-40, -52, [build('own/giraffe', 'mustard', 'copper', 'white')]),
    cracks: { ...onWall(-268, 150, [build('own/cracks', 'drab')]), untilTask: 4 },
    oldTable: { ...stands(...TABLE, [build('own/oldTable', 'shabby', 'drab', 'faded')]), untilTask: 6 },
    oldToys: { ...stands(-118, -222, [build('own/oldToys', 'drab', 'faded', 'shabby')]), untilTask: 7 },
    corner: { ...stands(352, -100, [build('own/boxes', 'drab', 'shabby', 'faded')]), untilTask: 9 },
    family: { ...onWall(410, 148, [build('own/familyDrawing', 'white', 'coral', 'grass')]), fromTask: 9 },
    rubble: { ...stands(243, -80, [build('own/rubble', 'faded', 'drab', 'shabby')]), untilTask: 19 },
    ball: { ...stands(-590, -285, [build('own/ball', 'coral', 'white', 'sky')]), isInFront: true },
  },
  parts: {
    oldBlinds: { ...onWall(104, 128, [build('own/oldBlinds', 'shabby', 'drab')]), untilTask: 2 },
    books: {
      ...onThing(SHELF[0], inFrontOf(SHELF, 3), 8, [build('own/thickBooks', 'coral', 'sky', 'grass')]),
      fromTask: 18,
    },
    names: {
      ...stands(LOCKERS[0], LOCKERS[1], [build('own/names', 'white', 'coral')], { faces: 'right' }),
      fromTask: 27,
    },
  },
};
