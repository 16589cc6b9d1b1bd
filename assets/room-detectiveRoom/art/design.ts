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

const DESK = [-40, -150] as const;
const SHELF = [-200, -40] as const;
const DRAWERS = [456, -84] as const;
const WINDOW = { x: -40, up: 98, width: 236, height: 128 } as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: tobacco and bottle green, a gentleman's red study, a crime film of the sixties. */
export const design: RoomDesign = {
  space: { ...spaces.box, floor: -34, left: -470, right: 470, vanish: -40, distance: 690, ceiling: 240 },
  ruin: 'dust',
  light: 'left',
  view: 'night',
  windows: [WINDOW],
  shell: {
    walls: surface('plain', 'oak', 'walnut', 'walnut'),
    floor: surface('planks', 'walnut'),
    ceiling: surface('boards', 'walnut', 'oak', 'walnut'),
  },
  people: { Doravi: [232, -62], Robin: [318, -53] },
  guests: { Joan: [-314, -79] },
  personHeight: 168,
  things: {
    Floor: covers('floor', [
      surface('herringbone', 'oak', 'honey'),
      surface('planks', 'walnut', 'wine'),
      surface('checks', 'white', 'dark'),
    ]),
    Walls: covers('walls', [
      surface('stripes/panel', 'copper', 'oak', 'walnut'),
      surface('damask/panel', 'wine', 'copper', 'walnut'),
      surface('dots/panel', 'teal', 'mint', 'white'),
    ]),
    Curtains: onWall(
      WINDOW.x,
      WINDOW.up,
      [
        build('own/blinds', 'teal', 'gold', 'walnut'),
        build('own/velvet', 'wine', 'gold', 'copper'),
        build('own/dotted', 'mustard', 'white', 'coral'),
      ],
      fresh,
    ),
    EvidenceBoard: onWall(
      134,
      104,
      [
        build('own/corkBoard', 'honey', 'walnut', 'coral'),
        build('own/portraits', 'copper', 'gold', 'cream'),
        build('own/glassBoard', 'white', 'teal', 'coral'),
      ],
      fresh,
    ),
    WallDecor: onWall(276, 190, [
      build('own/townMap', 'cream', 'walnut', 'teal'),
      build('own/oldMap', 'sand', 'gold', 'wine'),
      build('own/filmMap', 'mustard', 'white', 'coral'),
    ]),
    FilingCabinet: stands(
      ...SHELF,
      [
        build('own/caseShelf', 'walnut', 'gold', 'teal'),
        build('own/archShelf', 'copper', 'gold', 'wine'),
        build('own/tubeShelf', 'white', 'mustard', 'coral'),
      ],
      fresh,
    ),
    ShelfItems: onThing(
      SHELF[0],
      inFrontOf(SHELF, 2),
      9,
      [
        build('own/caseFiles', 'teal', 'gold', 'honey'),
        build('own/ledgers', 'wine', 'gold', 'copper'),
        build('own/folders', 'coral', 'mustard', 'teal'),
      ],
      fresh,
    ),
    Rack: stands(376, -38, [
      build('own/coatStand', 'walnut', 'honey', 'teal'),
      build('own/antlerStand', 'copper', 'sand', 'wine'),
      build('own/ballStand', 'white', 'mustard', 'coral'),
    ]),
    FilingCabinet2: stands(...DRAWERS, [
      build('own/drawers', 'teal', 'gold', 'walnut'),
      build('own/cardIndex', 'copper', 'gold', 'wine'),
      build('own/rollDrawers', 'coral', 'white', 'mustard'),
    ]),
    ArchiveBoxes: onThing(
      DRAWERS[0],
      inFrontOf(DRAWERS, 2),
      122,
      [
        build('own/cartons', 'honey', 'teal'),
        build('own/suitcases', 'wine', 'gold'),
        build('own/hatBoxes', 'teal', 'mustard'),
      ],
      fresh,
    ),
    Plant: stands(124, -42, [
      build('own/fern', 'teal', 'gold', 'walnut'),
      build('own/bonsai', 'copper', 'gold', 'wine'),
      build('own/cactus', 'mustard', 'white', 'coral'),
    ]),
    Carpet: lies(-40, -196, [
      build('carpet/framed', 'teal', 'gold', 'honey'),
      build('own/tigerRug', 'mustard', 'dark', 'cream'),
      build('own/swirlRug', 'coral', 'mustard', 'white'),
    ]),
    Armchair: stands(
      DESK[0],
      -66,
      [
        build('armchair/square', 'teal', 'walnut', 'gold'),
        build('own/wingChair', 'wine', 'gold', 'copper'),
        build('own/swivelChair', 'coral', 'white', 'mustard'),
      ],
      { oldStays: false },
    ),
    Table: stands(
      ...DESK,
      [
        build('own/partnerDesk', 'walnut', 'gold', 'teal'),
        build('own/clawDesk', 'copper', 'gold', 'wine'),
        build('own/trestleDesk', 'white', 'steel', 'mustard'),
      ],
      fresh,
    ),
    Typewriter: onThing(
      DESK[0] + 8,
      inFrontOf(DESK, 2),
      80,
      [
        build('own/typewriter', 'teal', 'gold', 'walnut'),
        build('own/oldTypewriter', 'dark', 'gold', 'copper'),
        build('own/roundTypewriter', 'mustard', 'white', 'coral'),
      ],
      fresh,
    ),
    Lamps: hangs(
      DESK[0],
      -136,
      [
        build('own/bankLamp', 'teal', 'gold', 'white'),
        build('chandelier/candles', 'gold', 'wine', 'copper'),
        build('own/discLamp', 'coral', 'white', 'mustard'),
      ],
      fresh,
    ),
    Armchair2: stands(
      170,
      -186,
      [
        build('armchair/round', 'teal', 'walnut', 'honey'),
        build('armchair/carved', 'wine', 'gold', 'copper'),
        build('own/swivelChair', 'brick', 'white', 'mustard'),
      ],
      { faces: 'left', ...fresh },
    ),
    Decor: stands(
      -262,
      -200,
      [
        build('own/globe', 'teal', 'gold', 'walnut'),
        build('own/phonograph', 'gold', 'copper', 'wine'),
        build('own/projector', 'green', 'mustard', 'white'),
      ],
      fresh,
    ),
    Decor2: stands(336, -216, [
      build('own/safe', 'dark', 'gold', 'teal'),
      build('own/chessTable', 'copper', 'gold', 'wine'),
      build('own/television', 'coral', 'white', 'mustard'),
    ]),
  },
  fixed: {
    eye: onWall(WINDOW.x, WINDOW.up + 22, [build('own/neonEye', 'teal', 'mustard')]),
    door: onWall(-404, 0, [build('own/door', 'walnut', 'gold', 'cream')]),
    boxes: { ...stands(-190, -130, [build('own/boxTower', 'drab', 'shabby', 'faded')]), untilTask: 1 },
    oldCurtains: { ...onWall(WINDOW.x, WINDOW.up, [build('own/rags', 'shabby', 'drab')]), untilTask: 4 },
    boards: { ...onWall(WINDOW.x, WINDOW.up, [build('own/boards', 'drab', 'shabby')]), untilTask: 6 },
    oldTable: { ...stands(...DESK, [build('own/oldDesk', 'drab', 'shabby', 'faded')]), untilTask: 7 },
    oldChair: {
      ...stands(170, -186, [build('chair/wooden', 'shabby', 'drab', 'faded')], { faces: 'left' }),
      untilTask: 9,
    },
    oldBooks: { ...stands(-262, -200, [build('own/bookPile', 'brick', 'sage', 'shabby')]), untilTask: 11 },
    oldShelf: { ...stands(...SHELF, [build('own/caseShelf', 'drab', 'shabby', 'faded')]), untilTask: 12 },
    oldLamp: { ...hangs(DESK[0], -136, [build('own/bareBulb', 'drab', 'faded')]), untilTask: 16 },
    oldBoard: { ...onWall(134, 104, [build('own/oldBoard', 'drab', 'shabby', 'coral')]), untilTask: 18 },
    crossword: { ...onWall(-318, 178, [build('own/crossword', 'white', 'walnut', 'coral')]), fromTask: 20 },
    hat: { ...stands(566, -300, [build('own/hat', 'oak', 'dark', 'honey')]), isInFront: true },
  },
};
