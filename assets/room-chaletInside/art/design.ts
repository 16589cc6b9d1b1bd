import {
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

const HEARTH = [0, -46] as const;
const TABLE = [-335, -214] as const;
const CHEST = [262, -62] as const;
const [LEFT, RIGHT] = [[-438, -104] as const, [438, -104] as const];
const GRAMOPHONE = [-262, -60] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: red wool and pine, a hunter's green and antlers, a white winter with blue tiles. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -425, right: 425, ceiling: 228, distance: 720 },
  ruin: 'frost',
  light: 'left',
  view: 'snow',
  shell: {
    walls: surface('logs', 'oak', 'walnut', 'walnut'),
    floor: surface('planks', 'oak'),
    ceiling: surface('boards', 'walnut', 'oak', 'walnut'),
  },
  windows: [{ x: 168, up: 92, width: 92, height: 100 }],
  // They talk in the middle of the room, in front of the fire.
  people: { Doravi: [166, -88], Robin: [-166, -88] },
  guests: { Diego: [0, -96] },
  things: {
    Walls: covers(
      'walls',
      [
        surface('logs', 'honey', 'oak', 'walnut'),
        surface('boards/panel', 'green', 'sage', 'walnut'),
        surface('siding/panel', 'white', 'sky', 'birch'),
      ],
      { detail: 1 },
    ),
    Floor: covers(
      'floor',
      [
        surface('planks', 'walnut', 'oak'),
        surface('herringbone', 'oak', 'honey'),
        surface('planks', 'birch', 'white'),
      ],
      { detail: 1.15 },
    ),
    Ceiling: covers('ceiling', [
      surface('boards', 'honey', 'oak', 'walnut'),
      surface('boards', 'walnut', 'dark', 'walnut'),
      surface('boards', 'white', 'birch', 'birch'),
    ]),
    Fireplace: stands(...HEARTH, [
      build('own/stoneHearth', 'stone', 'walnut', 'coral'),
      build('own/brickHearth', 'brick', 'walnut', 'gold'),
      build('own/tiledHearth', 'white', 'birch', 'blue'),
    ]),
    Curtains: onWall(
      168,
      84,
      [
        build('curtains/short', 'coral', 'walnut', 'white'),
        build('curtains/long', 'green', 'walnut', 'gold'),
        build('curtains/blind', 'sky', 'birch', 'white'),
      ],
      fresh,
    ),
    WallDecor: onWall(-205, 172, [
      build('own/snowshoes', 'honey', 'coral'),
      build('own/antlers', 'cream', 'walnut', 'green'),
      build('own/mountain', 'white', 'blue', 'sky'),
    ]),
    BookShelf: stands(-342, -48, [
      build('shelves/bookcase', 'blue', 'coral', 'mustard'),
      build('shelves/bookcase', 'oak', 'green', 'gold'),
      build('shelves/cubes', 'white', 'blue', 'sky'),
    ]),
    FloorLamp: stands(
      316,
      -52,
      [
        build('floorLamp/shade', 'coral', 'walnut', 'cream'),
        build('floorLamp/lighthouse', 'green', 'gold', 'cream'),
        build('floorLamp/globe', 'white', 'birch', 'cream'),
      ],
      fresh,
    ),
    Chest: stands(...CHEST, [
      build('own/paintedChest', 'blue', 'walnut', 'coral'),
      build('coffeeTable/chest', 'walnut', 'gold'),
      build('own/paintedChest', 'white', 'blue', 'sky'),
    ]),
    LeftCupboard: stands(
      ...LEFT,
      [
        build('cabinet/painted', 'blue', 'walnut', 'coral'),
        build('cabinet/doors', 'walnut', 'gold', 'green'),
        build('cabinet/doors', 'white', 'blue', 'sky'),
      ],
      { faces: 'right' },
    ),
    RightCupboard: stands(
      ...RIGHT,
      [
        build('cabinet/painted', 'blue', 'walnut', 'coral'),
        build('cabinet/doors', 'walnut', 'gold', 'green'),
        build('cabinet/doors', 'white', 'blue', 'sky'),
      ],
      { faces: 'left' },
    ),
    Chandelier: hangs(0, -120, [
      build('own/sledLamp', 'honey', 'coral'),
      build('own/antlerLamp', 'cream', 'walnut'),
      build('chandelier/clouds', 'white', 'birch', 'gold'),
    ]),
    Carpet: lies(
      0,
      -178,
      [
        build('carpet/patches', 'coral', 'walnut', 'cream'),
        build('own/fur', 'cream', 'walnut'),
        build('carpet/star', 'white', 'blue'),
      ],
      { before: 'nothing' },
    ),
    Chairs: stands(TABLE[0], TABLE[1] + 20, [
      build('own/chairs', 'honey', 'walnut', 'coral'),
      build('own/chairs', 'walnut', 'oak', 'green'),
      build('own/chairs', 'white', 'birch', 'blue'),
    ]),
    Table: stands(...TABLE, [
      build('table/box', 'oak', 'walnut', 'coral'),
      build('table/round', 'walnut', 'oak', 'green'),
      build('table/cloth', 'white', 'birch', 'blue'),
    ]),
    Sofa: stands(
      362,
      -172,
      [
        build('sofa/square', 'blue', 'walnut', 'coral'),
        build('sofa/carved', 'green', 'walnut', 'gold'),
        build('sofa/round', 'white', 'birch', 'sky'),
      ],
      { faces: 'left', before: 'nothing' },
    ),
    SideTable: stands(
      240,
      -236,
      [
        build('coffeeTable/round', 'oak', 'walnut', 'coral'),
        build('coffeeTable/box', 'walnut', 'oak', 'green'),
        build('coffeeTable/round', 'white', 'birch', 'blue'),
      ],
      fresh,
    ),
    Banquette: stands(
      52,
      -247,
      [
        build('own/bench', 'blue', 'walnut', 'coral'),
        build('own/bench', 'green', 'walnut', 'gold'),
        build('own/bench', 'sky', 'birch', 'white'),
      ],
      fresh,
    ),
    Armchair: stands(
      -118,
      -232,
      [
        build('armchair/round', 'coral', 'walnut', 'cream'),
        build('armchair/carved', 'green', 'walnut', 'gold'),
        build('armchair/square', 'white', 'birch', 'sky'),
      ],
      { ...fresh, faces: 'right', size: 0.8 },
    ),
  },
  fixed: {
    oldCarpet: {
      ...lies(0, -178, [{ ...build('carpet/patches', 'coral', 'walnut', 'cream'), isOld: true }]),
      untilTask: 8,
    },
    oddThings: { ...stands(-60, -150, [build('own/oddThings', 'plum', 'drab', 'teal')]), untilTask: 2 },
    oldShelf: { ...stands(-255, -120, [build('shelves/ladder', 'shabby', 'drab', 'faded')]), untilTask: 3 },
    bookPiles: { ...stands(110, -165, [build('own/bookPiles', 'wine', 'green', 'navy')]), untilTask: 4 },
    oldMan: { ...onWall(-92, 176, [build('own/oldMan', 'gold', 'walnut', 'green')]), fromTask: 6 },
    lady: { ...onWall(318, 196, [build('own/lady', 'gold', 'walnut', 'wine')]), fromTask: 7 },
    camera: { ...stands(326, -112, [build('own/camera', 'dark', 'walnut')]), untilTask: 13 },
    monster: {
      ...stands(102, -64, [build('own/monster', 'plum', 'dark', 'drab')]),
      fromTask: 33,
      untilTask: 35,
    },
    record: { ...stands(-92, -118, [build('own/record', 'wine', 'cream', 'gold')]), untilTask: 30 },
    brokenGramophone: {
      ...stands(...GRAMOPHONE, [build('own/brokenGramophone', 'wine', 'gold')]),
      untilTask: 31,
    },
    gramophone: {
      ...stands(...GRAMOPHONE, [build('decor/gramophone', 'wine', 'gold', 'walnut')]),
      fromTask: 31,
    },
  },
  parts: {
    flame: onThing(HEARTH[0], HEARTH[1], 14, [build('own/flame', 'mustard')]),
    notes: onThing(GRAMOPHONE[0], GRAMOPHONE[1], 130, [build('own/notes', 'gold')]),
    key: onThing(TABLE[0], inFrontOf(TABLE, 2), 62, [build('own/key', 'gold')]),
    breakfasts: { ...onThing(...TABLE, 76, [build('own/breakfasts', 'cream', 'mustard')]), untilTask: 16 },
    leftDoors: {
      ...stands(...LEFT, [{ ...build('own/leftDoors', 'blue', 'walnut'), isOld: true }], { faces: 'right' }),
      fromTask: 38,
      untilTask: 41,
    },
    rightDoors: {
      ...stands(...RIGHT, [{ ...build('own/rightDoors', 'blue', 'walnut'), isOld: true }], { faces: 'left' }),
      fromTask: 39,
      untilTask: 42,
    },
    oldSofa: {
      ...stands(362, -172, [{ ...build('sofa/square', 'blue', 'walnut', 'coral'), isOld: true }], {
        faces: 'left',
      }),
      untilTask: 20,
    },
    openLid: {
      ...onThing(...CHEST, 0, [{ ...build('own/openLid', 'blue', 'walnut'), isOld: true }]),
      fromTask: 25,
      untilTask: 27,
    },
    stoneInSock: { ...stands(250, -104, [build('own/stoneInSock', 'coral')]), fromTask: 26, untilTask: 27 },
    skisFound: {
      ...stands(-342, -66, [build('own/skis', 'teal', 'coral')]),
      fromTask: 38,
      untilTask: 40,
    },
    sledFound: {
      ...onThing(352, -176, 50, [build('own/sled', 'coral', 'honey')]),
      fromTask: 39,
      untilTask: 40,
    },
    sled: stands(126, -60, [build('own/sled', 'coral', 'honey')]),
    skis: stands(-119, -58, [build('own/skis', 'teal', 'coral')]),
  },
};
