import {
  build,
  covers,
  type DesignLook,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const BED = [-330, -84] as const;
/** The middle of the small stage in the wall, where the head of the bed is. */
const STAGE = -279;
const BEDSIDE = [-176, -52] as const;
const VANITY = [76, -52] as const;
const DRAWERS = [392, -54] as const;
const SOFA = [418, -168] as const;
const TABLE = [196, -228] as const;
const [LEFT_WINDOW, RIGHT_WINDOW] = [-98, 232];
const fresh = { before: 'nothing' } as const;
const sill = 128;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: an old theatre, the silver screen, a bed of roses. */
export const design: RoomDesign = {
  space: { ...spaces.box, ceiling: 330, left: -455, right: 480, vanish: 40, distance: 760 },
  ruin: 'dust',
  light: 'right',
  view: 'sunset',
  shell: { ceiling: surface('plain', 'cream') },
  personHeight: 158,
  people: { Doravi: [174, -113], Robin: [281, -97], Margo: [-22, -103] },
  things: {
    Walls: covers('walls', [
      surface('damask/panel', 'blush', 'rose', 'white'),
      surface('stripes/panel', 'lilac', 'white', 'dark'),
      surface('flowers/panel', 'mint', 'blush', 'white'),
    ]),
    Floor: covers('floor', [
      surface('herringbone', 'honey'),
      surface('checks', 'white', 'dark'),
      surface('planks', 'birch', 'white'),
    ]),
    LeftCurtains: onWall(
      LEFT_WINDOW,
      sill,
      [
        build('curtains/long', 'teal', 'gold', 'gold'),
        build('curtains/blind', 'white', 'dark', 'lilac'),
        build('curtains/short', 'white', 'oak', 'blush'),
      ],
      { ...fresh, size: 0.62 },
    ),
    RightCurtains: onWall(
      RIGHT_WINDOW,
      sill,
      [
        build('curtains/long', 'teal', 'gold', 'gold'),
        build('curtains/blind', 'white', 'dark', 'lilac'),
        build('curtains/short', 'white', 'oak', 'blush'),
      ],
      { ...fresh, size: 0.62 },
    ),
    Bed: stands(
      ...BED,
      [
        build('own/shellBed', 'teal', 'gold'),
        build('own/decoBed', 'white', 'dark', 'gold'),
        build('own/ironBed', 'mint', 'white', 'gold'),
      ],
      { oldStays: true },
    ),
    Bedding: onThing(
      ...BED,
      44,
      [
        build('own/quilt', 'plum', 'gold', 'blush'),
        build('own/satin', 'lilac', 'gold', 'white'),
        build('own/patchwork', 'mint', 'white', 'blush'),
      ],
      fresh,
    ),
    Canopy: onWall(
      STAGE,
      128,
      [
        build('own/crownCanopy', 'teal', 'gold', 'gold'),
        build('own/fanCanopy', 'white', 'lilac', 'gold'),
        build('own/gardenCanopy', 'white', 'mint', 'blush'),
      ],
      fresh,
    ),
    BedsideTable: stands(...BEDSIDE, [
      build('sideTable/carved', 'teal', 'gold'),
      build('sideTable/box', 'white', 'dark', 'lilac'),
      build('sideTable/round', 'white', 'mint'),
    ]),
    Lamps: stands(
      -428,
      -72,
      [
        build('floorLamp/shade', 'teal', 'gold'),
        build('floorLamp/globe', 'white', 'dark', 'cream'),
        build('candelabrum/tree', 'white', 'mint', 'blush'),
      ],
      fresh,
    ),
    DressingTable: stands(
      ...VANITY,
      [
        build('own/skirtVanity', 'teal', 'gold', 'blush'),
        build('own/decoVanity', 'white', 'dark', 'gold'),
        build('own/paintedVanity', 'white', 'mint', 'blush'),
      ],
      { oldStays: false },
    ),
    Mirror: onWall(
      VANITY[0],
      92,
      [
        build('own/bulbMirror', 'gold', 'walnut'),
        build('own/moonMirror', 'dark', 'gold'),
        build('own/tripleMirror', 'mint', 'white'),
      ],
      fresh,
    ),
    DressingItems: onThing(
      ...VANITY,
      76,
      [build('own/makeUp', 'gold'), build('own/jewels', 'gold'), build('own/flowersAndHat', 'gold')],
      fresh,
    ),
    Stool: stands(VANITY[0], -128, [
      build('pouf/round', 'rose', 'gold'),
      build('stool/piano', 'white', 'dark', 'lilac'),
      build('stool/round', 'mint', 'white'),
    ]),
    Painting: onWall(
      DRAWERS[0],
      150,
      [
        build('own/poster', 'gold', 'walnut', 'cream'),
        build('own/filmStill', 'dark', 'gold', 'white'),
        build('own/pressedFlowers', 'white', 'mint', 'cream'),
      ],
      fresh,
    ),
    Drawers: stands(...DRAWERS, [
      build('own/trunk', 'plum', 'gold', 'honey'),
      build('own/decoVanity', 'white', 'dark', 'gold'),
      build('own/paintedVanity', 'white', 'mint', 'blush'),
    ]),
    ShelfItems: onThing(
      ...DRAWERS,
      76,
      [
        build('own/hats', 'teal', 'gold', 'gold'),
        build('own/awards', 'gold', 'dark'),
        build('own/songbird', 'blush', 'gold'),
      ],
      fresh,
    ),
    Sofa: stands(
      ...SOFA,
      [
        build('sofa/carved', 'teal', 'gold', 'blush'),
        build('sofa/square', 'white', 'dark', 'lilac'),
        build('sofa/round', 'mint', 'white', 'blush'),
      ],
      { faces: 'left', size: 0.86 },
    ),
    SofaPillows: onThing(
      SOFA[0],
      inFrontOf(SOFA, 2),
      42,
      [
        build('pillows/three', 'rose', 'plum'),
        build('pillows/rolls', 'dark', 'white', 'gold'),
        build('pillows/round', 'blush', 'white', 'mustard'),
      ],
      { ...fresh, faces: 'left', size: 0.8 },
    ),
    Lamps2: stands(
      -224,
      -196,
      [
        build('candelabrum/three', 'gold', 'gold', 'cream'),
        build('floorLamp/shade', 'lilac', 'dark', 'white'),
        build('lantern/paper', 'mint', 'white', 'blush'),
      ],
      { ...fresh, size: 0.8 },
    ),
    SideTable: stands(...TABLE, [
      build('coffeeTable/round', 'teal', 'gold'),
      build('coffeeTable/box', 'white', 'dark', 'lilac'),
      build('coffeeTable/round', 'white', 'mint'),
    ]),
    Food: onThing(
      TABLE[0],
      inFrontOf(TABLE),
      45,
      [build('own/champagne', 'gold'), build('own/popcorn', 'gold'), build('own/teaTime', 'gold')],
      fresh,
    ),
    Carpet: lies(
      -10,
      -178,
      [
        build('carpet/framed', 'rose', 'gold', 'white'),
        build('carpet/star', 'dark', 'gold'),
        build('carpet/round', 'mint', 'white', 'blush'),
      ],
      fresh,
    ),
    FlowerVase: onThing(
      BEDSIDE[0],
      inFrontOf(BEDSIDE),
      60,
      [
        build('vase/roses', 'rose', 'plum'),
        build('vase/tulips', 'dark', 'gold', 'white'),
        build('vase/sunflowers', 'mint', 'white', 'blush'),
      ],
      { ...fresh, size: 0.8 },
    ),
    FlowerVase2: stands(
      -120,
      -222,
      [
        build('vase/roses', 'rose', 'plum'),
        build('vase/tulips', 'dark', 'gold', 'white'),
        build('vase/sunflowers', 'mint', 'white', 'blush'),
      ],
      { ...fresh, size: 1.1 },
    ),
  },
  fixed: {
    stage: onWall(STAGE, 0, [build('own/stage', 'gold', 'plum', 'plum')]),
    podium: stands(BED[0] - 2, inFrontOf(BED, 2), [build('own/podium', 'plum', 'gold')]),
    leftOld: {
      ...onWall(LEFT_WINDOW, sill, [old(build('own/brokenWindow', 'walnut', 'oak', 'oak'))]),
      untilTask: 2,
    },
    rightOld: {
      ...onWall(RIGHT_WINDOW, sill, [old(build('own/brokenWindow', 'walnut', 'oak', 'oak'))]),
      untilTask: 3,
    },
    leftWindow: { ...onWall(LEFT_WINDOW, sill, [build('own/newWindow', 'white', 'gold')]), fromTask: 2 },
    rightWindow: { ...onWall(RIGHT_WINDOW, sill, [build('own/newWindow', 'white', 'gold')]), fromTask: 3 },
    leftRags: { ...onWall(LEFT_WINDOW, sill, [build('own/rags', 'drab')]), untilTask: 1 },
    rightRags: { ...onWall(RIGHT_WINDOW, sill, [build('own/rags', 'drab')]), untilTask: 1 },
    sweepings: { ...stands(-236, -214, [build('mess/sweepings', 'drab', 'wine', 'cream')]), untilTask: 4 },
    oldCarpet: {
      ...lies(-10, -178, [old(build('carpet/framed', 'rose', 'gold', 'white'))]),
      untilTask: 5,
    },
    oldShelf: { ...stands(-20, -52, [old(build('shelves/ladder', 'oak', 'walnut'))]), untilTask: 6 },
    drape: { ...stands(618, -250, [build('own/drape', 'plum', 'gold', 'gold')]), isInFront: true },
  },
  parts: {
    oldBedding: { ...onThing(...BED, 44, [old(build('own/quilt', 'wine', 'gold', 'blush'))]), untilTask: 11 },
  },
};
