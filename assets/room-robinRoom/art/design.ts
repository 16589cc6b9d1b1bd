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

const BED = [118, -72] as const;
const CHEST = [-438, -158] as const;
const DESK = [366, -66] as const;
const WINDOW = [118, 138] as const;
const wardrobeSize = { size: 1.12, detail: 1.3 } as const;
const windowSize = { size: 1.22, detail: 1.4 } as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: denim and pine, a ranger's hut, a capsule on its way to the moon. */
export const design: RoomDesign = {
  space: {
    ...spaces.attic,
    horizon: 222,
    floor: -18,
    ceiling: 246,
    left: -500,
    right: 476,
    vanish: -20,
    distance: 640,
    slant: 'right',
  },
  ruin: 'dust',
  light: 'right',
  view: 'night',
  shell: { ceiling: surface('boards', 'honey', 'oak', 'honey') },
  people: { Doravi: [-300, -97], Robin: [-170, -58] },
  personHeight: 176,
  things: {
    Windows: onWall(
      ...WINDOW,
      [
        build('own/pineWindow', 'honey', 'white'),
        build('own/loftWindow', 'white', 'walnut', 'brick'),
        build('own/hatchWindow', 'white', 'steel', 'coral'),
      ],
      windowSize,
    ),
    Ceiling: covers(
      'ceiling',
      [
        surface('boards', 'honey', 'oak', 'honey'),
        surface('logs', 'oak', 'walnut', 'walnut'),
        surface('boards', 'navy', 'blue', 'white'),
      ],
      { detail: 0.9 },
    ),
    WallLamps: onWall(-236, 196, [
      build('own/tinLamps', 'blue', 'honey'),
      build('own/stableLamps', 'brick', 'gold'),
      build('own/moonLamps', 'mustard', 'white', 'coral'),
    ]),
    Wallpaper: covers(
      'walls',
      [
        surface('plaster/panel', 'blue', 'sky', 'honey'),
        surface('siding/panel', 'sage', 'green', 'walnut'),
        surface('stars/panel', 'navy', 'sky', 'white'),
      ],
      { detail: 1 },
    ),
    Curtains: onWall(
      ...WINDOW,
      [
        build('own/denimCurtains', 'navy', 'honey', 'mustard'),
        build('own/plaidCurtains', 'brick', 'walnut', 'cream'),
        build('own/rollCurtains', 'coral', 'white', 'mustard'),
      ],
      windowSize,
    ),
    Wardrobe: stands(
      -448,
      -40,
      [
        build('own/plankWardrobe', 'honey', 'oak', 'blue'),
        build('own/paintedWardrobe', 'green', 'walnut', 'cream'),
        build('own/lockerWardrobe', 'white', 'steel', 'coral'),
      ],
      { ...wardrobeSize, before: 'nothing' },
    ),
    Cabinet: stands(
      ...CHEST,
      [
        build('own/plankChest', 'blue', 'honey', 'mustard'),
        build('own/heartChest', 'walnut', 'brick', 'cream'),
        build('own/trunkChest', 'coral', 'gold', 'white'),
      ],
      { size: 0.94 },
    ),
    ShelfItems: onThing(
      CHEST[0],
      inFrontOf(CHEST, 2),
      72,
      [
        build('own/soupBooks', 'honey', 'white', 'sky'),
        build('own/radio', 'green', 'gold', 'cream'),
        build('own/models', 'mustard', 'white', 'teal'),
      ],
      fresh,
    ),
    Plant: stands(
      -336,
      -236,
      [
        build('houseplant/monstera', 'brick', 'honey', 'white'),
        build('houseplant/ficus', 'blue', 'walnut'),
        build('houseplant/cactus', 'white', 'coral', 'mustard'),
      ],
      { size: 0.56, before: build('houseplant/withered', 'drab', 'faded') },
    ),
    Floor: covers(
      'floor',
      [
        surface('planks', 'honey', 'oak'),
        surface('planks', 'walnut', 'oak'),
        surface('planks', 'birch', 'white'),
      ],
      { detail: 1 },
    ),
    Bed: stands(
      ...BED,
      [
        build('own/pineBed', 'honey', 'blue', 'sky'),
        build('own/logBed', 'oak', 'honey', 'brick'),
        build('own/capsuleBed', 'white', 'mustard', 'coral'),
      ],
      { before: build('own/mattress', 'faded', 'sky', 'drab'), oldStays: false },
    ),
    BedsideTable: stands(
      16,
      -52,
      [
        build('own/stoolTable', 'honey', 'white'),
        build('own/stumpTable', 'walnut', 'honey'),
        build('own/drumTable', 'coral', 'white', 'mustard'),
      ],
      fresh,
    ),
    Bedding: onThing(
      BED[0],
      inFrontOf(BED),
      39,
      [
        build('own/denimLinen', 'blue', 'navy', 'brick'),
        build('own/plaidLinen', 'brick', 'green', 'cream'),
        build('own/starLinen', 'navy', 'white', 'mustard'),
      ],
      fresh,
    ),
    Decor: hangs(
      266,
      -60,
      [
        build('own/planes', 'mustard', 'honey', 'coral'),
        build('own/leafMobile', 'brick', 'walnut', 'mustard'),
        build('own/planets', 'coral', 'teal', 'mustard'),
      ],
      fresh,
    ),
    FloorCushions: stands(
      -156,
      -220,
      [
        build('own/jeansCushions', 'brick', 'mustard', 'honey'),
        build('own/logCushions', 'oak', 'cream'),
        build('own/starCushions', 'mustard', 'cream', 'coral'),
      ],
      fresh,
    ),
    Carpet: lies(
      -40,
      -182,
      [
        build('carpet/patches', 'brick', 'cream', 'white'),
        build('carpet/framed', 'blue', 'cream', 'green'),
        build('carpet/round', 'coral', 'white', 'mustard'),
      ],
      { detail: 1.3 },
    ),
    Partition: stands(
      238,
      -84,
      [
        build('own/slatDivider', 'honey', 'oak'),
        build('own/plantDivider', 'oak', 'walnut', 'brick'),
        build('own/canvasDivider', 'teal', 'white', 'mustard'),
      ],
      { ...fresh, faces: 'left' },
    ),
    Table: stands(
      ...DESK,
      [
        build('own/trestleDesk', 'honey', 'white', 'blue'),
        build('own/benchDesk', 'walnut', 'oak', 'green'),
        build('own/wingDesk', 'white', 'steel', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Computer: onThing(
      DESK[0] - 16,
      inFrontOf(DESK, 2),
      76,
      [
        build('own/laptop', 'steel', 'white'),
        build('own/oldComputer', 'cream', 'oak'),
        build('own/bigScreen', 'white', 'steel', 'coral'),
      ],
      fresh,
    ),
    Sofa: stands(
      418,
      -160,
      [
        build('sofa/square', 'brick', 'honey', 'mustard'),
        build('sofa/carved', 'green', 'walnut', 'brick'),
        build('sofa/round', 'coral', 'steel', 'mustard'),
      ],
      { ...fresh, size: 0.74 },
    ),
    ReadingLamp: stands(
      468,
      -96,
      [
        build('own/cupLamp', 'mustard', 'dark', 'white'),
        build('own/branchLamp', 'walnut', 'oak', 'cream'),
        build('own/orbitLamp', 'white', 'steel', 'coral'),
      ],
      fresh,
    ),
    Shelves: onWall(352, 152, [
      build('own/pineShelf', 'honey', 'white', 'blue'),
      build('own/ropeShelf', 'walnut', 'cream', 'green'),
      build('own/wingShelf', 'coral', 'white', 'teal'),
    ]),
    TableItems: onThing(
      DESK[0] + 42,
      inFrontOf(DESK, 2),
      76,
      [
        build('own/photoAndPencils', 'honey', 'mustard', 'blue'),
        build('own/photoAndMug', 'cream', 'gold', 'brick'),
        build('own/photoAndSatellite', 'white', 'steel', 'coral'),
      ],
      fresh,
    ),
    WallDecor: onWall(
      -236,
      200,
      [
        build('own/clipPictures', 'cream', 'honey', 'mustard'),
        build('own/woodPictures', 'walnut', 'cream'),
        build('own/portholePictures', 'coral', 'white'),
      ],
      { ...fresh, size: 1.2 },
    ),
  },
  fixed: {
    crates: {
      ...stands(378, -120, [build('site/crates', 'birch', 'oak', 'sky')]),
      fromTask: 9,
      untilTask: 25,
    },
    stove: stands(-74, -34, [build('own/stove', 'dark', 'copper', 'copper')]),
    bucket: stands(-18, -106, [build('own/bucket', 'steel', 'steel')]),
    oldWardrobe: {
      ...stands(-448, -40, [build('own/plankWardrobe', 'drab', 'shabby', 'faded')], wardrobeSize),
      untilTask: 8,
    },
    oldDesk: { ...stands(...DESK, [build('own/trestleDesk', 'drab', 'shabby', 'faded')]), untilTask: 9 },
    oldBed: { ...stands(...BED, [build('own/mattress', 'faded', 'sky', 'drab')]), untilTask: 14 },
    mess: { ...stands(330, -196, [build('own/mess', 'blue', 'coral', 'mustard')]), untilTask: 1 },
    laundry: { ...stands(-190, -226, [build('own/laundry', 'blue', 'coral', 'mustard')]), untilTask: 1 },
    box: { ...stands(20, -206, [build('own/box', 'honey')]), untilTask: 15 },
    openBox: {
      ...stands(20, -206, [build('own/openBox', 'white', 'blue')]),
      fromTask: 15,
      untilTask: 17,
    },
    chalkDesk: { ...onWall(DESK[0] - 8, 6, [build('own/chalkDesk', 'white')]), fromTask: 24, untilTask: 25 },
    socks: { ...stands(-528, -292, [build('own/socks', 'blue', 'coral', 'mustard')]), isInFront: true },
  },
  darkness: {
    paint: 'navy',
    depth: 0.34,
    lights: [
      [-74, 0, 210, 'honey'],
      [20, 20, 150, 'honey'],
      [-236, 150, 190, 'honey'],
      [420, 20, 190, 'honey'],
      [0, -210, 260],
    ],
  },
  parts: {
    broken: { ...onWall(...WINDOW, [build('own/broken', 'drab')], windowSize), untilTask: 2 },
  },
};
