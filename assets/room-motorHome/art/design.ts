import { build, hangs, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const VAN = [0, 8] as const;
const VAN_SIZE = 1.4;
const FIRE = [-20, -206] as const;
const DRYER = [-442, -78] as const;
const fresh = { before: 'nothing' } as const;

/** All parts of the van share its place; later ones are drawn in front. */
const partOfVan = (...looks: Parameters<typeof stands>[2]) =>
  stands(...VAN, looks, { ...fresh, size: VAN_SIZE });
const ofOldVan = (...looks: Parameters<typeof stands>[2]) =>
  stands(...VAN, looks, { oldStays: true, size: VAN_SIZE });
/**
 * Clutter in the van, `up` centimetres above the ground. It hangs, as fixed parts that stand are behind all
 * furniture, even the van's walls. What hangs here is measured down from 349 cm.
 */
const inVan = (x: number, up: number, ...looks: Parameters<typeof hangs>[2]) =>
  hangs(x, VAN[1], looks, { up: 349 - up });

/** Three styles: flowers in mint and coral, a sailor's blue, the sun in plum and mustard. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 34 },
  ruin: 'ivy',
  light: 'right',
  view: 'sunset',
  shell: { floor: surface('lawn', 'sage', 'grass') },
  personHeight: 150,
  people: { Doravi: [-168, -73], Robin: [-305, -57], Kiana: [162, -72], Surfer: [281, -49] },
  things: {
    InnerWalls: ofOldVan(
      build('own/woodInside', 'honey', 'birch', 'white'),
      build('own/stripedInside', 'sky', 'white', 'white'),
      build('own/starInside', 'plum', 'honey', 'mustard'),
    ),
    Windows: partOfVan(
      build('own/roundPanes', 'white'),
      build('own/squarePanes', 'blue'),
      build('own/archPanes', 'mustard'),
    ),
    Curtains: partOfVan(
      build('own/swags', 'coral', 'oak', 'white'),
      build('own/cafeCurtains', 'blue', 'oak', 'white'),
      build('own/beadCurtains', 'mustard', 'teal', 'coral'),
    ),
    CurtainRods: partOfVan(
      build('own/ballRods', 'oak', 'mustard'),
      build('own/oarRods', 'honey', 'coral'),
      build('own/starRods', 'gold', 'mustard'),
    ),
    Sofa: partOfVan(
      build('own/buttonSofa', 'teal', 'oak', 'white'),
      build('own/boxSofa', 'navy', 'white', 'coral'),
      build('own/softSofa', 'rose', 'walnut', 'mustard'),
    ),
    SofaPillows: partOfVan(
      build('own/daisyPillows', 'white', 'oak', 'coral'),
      build('own/seaPillows', 'white', 'oak', 'coral'),
      build('own/sunPillows', 'mustard', 'teal', 'coral'),
    ),
    Door: partOfVan(
      build('own/portholeDoor', 'coral', 'white', 'gold'),
      build('own/shutterDoor', 'white', 'blue', 'coral'),
      build('own/archDoor', 'teal', 'mustard', 'rose'),
    ),
    Decor: partOfVan(
      build('own/records', 'coral', 'teal'),
      build('own/postcards', 'white', 'oak', 'cream'),
      build('own/dreamcatcher', 'mustard', 'cream', 'teal'),
    ),
    Decor2: partOfVan(
      build('own/kettle', 'coral'),
      build('own/bread', 'white'),
      build('own/candles', 'rose', 'oak', 'cream'),
    ),
    HangingPlants: partOfVan(
      build('own/macrame', 'white', 'cream', 'coral'),
      build('own/shells', 'white'),
      build('own/cans', 'mustard', 'oak', 'teal'),
    ),
    Wheels: partOfVan(
      build('own/flowerWheels', 'coral'),
      build('own/whiteWalls', 'blue', 'white'),
      build('own/spokeWheels', 'mustard', 'walnut'),
    ),
    VanPaint: ofOldVan(
      build('own/flowerPaint', 'mint', 'white', 'coral'),
      build('own/wavePaint', 'blue', 'white', 'coral'),
      build('own/sunPaint', 'plum', 'cream', 'mustard'),
    ),
    Surfboard: partOfVan(
      build('own/daisyBoard', 'coral', 'oak', 'white'),
      build('own/stripedBoard', 'white', 'blue', 'coral'),
      build('own/sunBoard', 'teal', 'rose', 'mustard'),
    ),
    Lamps: partOfVan(
      build('own/roundBulbs', 'coral', 'dark', 'mint'),
      build('own/paperLamps', 'white', 'navy', 'sky'),
      build('own/starLamps', 'rose', 'walnut'),
    ),
    Dryer: stands(
      ...DRYER,
      [
        build('own/foldRack', 'white', 'teal'),
        build('own/umbrellaRack', 'blue', 'white'),
        build('own/ropeRack', 'mustard', 'walnut'),
      ],
      fresh,
    ),
    Flowers: stands(
      -237,
      -44,
      [
        build('planter/pots', 'coral', 'white', 'mustard'),
        build('planter/lavender', 'blue', 'white', 'white'),
        build('vase/sunflowers', 'teal', 'oak', 'mustard'),
      ],
      { ...fresh, size: 0.72 },
    ),
    Chairs: stands(
      FIRE[0],
      FIRE[1] + 8,
      [
        build('own/campStool', 'coral', 'white'),
        build('own/deckChairs', 'blue', 'honey', 'white'),
        build('own/wickerChairs', 'rose', 'mustard', 'teal'),
      ],
      fresh,
    ),
    SideTable: stands(
      248,
      -196,
      [
        build('own/logTable', 'oak', 'birch'),
        build('own/crateTable', 'honey', 'white'),
        build('own/trayTable', 'mustard', 'walnut', 'teal'),
      ],
      fresh,
    ),
    Decor3: stands(
      446,
      -64,
      [
        build('own/signpost', 'teal', 'oak', 'coral'),
        build('own/anchorDecor', 'navy', 'coral'),
        build('own/pinwheel', 'rose', 'oak', 'mustard'),
      ],
      fresh,
    ),
    Carpet: lies(
      -4,
      -112,
      [
        build('carpet/round', 'coral', 'white', 'mint'),
        build('carpet/striped', 'blue', 'white', 'white'),
        build('carpet/patches', 'rose', 'mustard', 'teal'),
      ],
      { ...fresh, size: 0.95 },
    ),
    Instrument: stands(
      352,
      -150,
      [
        build('own/guitar', 'oak', 'mint'),
        build('own/accordion', 'coral', 'white', 'white'),
        build('own/handDrums', 'mustard', 'cream', 'rose'),
      ],
      fresh,
    ),
  },
  fixed: {
    leftPines: stands(-520, 20, [build('own/pines', 'teal')]),
    rightPines: stands(540, 16, [build('own/pines', 'teal')]),
    branches: { ...stands(-60, -120, [build('own/branches', 'sage', 'walnut')]), untilTask: 1 },
    moreBranches: { ...stands(330, -140, [build('own/branches', 'sage', 'walnut')]), untilTask: 1 },
    ashes: { ...stands(...FIRE, [build('own/ashes', 'stone')]), untilTask: 2 },
    hearth: { ...stands(...FIRE, [build('own/hearth', 'stone')]), fromTask: 2 },
    oldTyres: { ...partOfVan(build('own/wheels', 'shabby')), untilTask: 3 },
    dust: { ...inVan(-40, 88, build('own/dustHeap', 'drab')), untilTask: 8 },
    oldDryer: { ...stands(...DRYER, [build('own/oldDryer', 'drab', 'shabby')]), untilTask: 12 },
    corner: { ...inVan(180, 146, build('own/clutter', 'oak', 'drab')), untilTask: 15 },
    hatch: { ...partOfVan(build('own/hatch', 'steel')), fromTask: 16 },
    iceBox: { ...stands(-306, -166, [build('own/iceBox', 'white', 'coral')]), untilTask: 27 },
    fullIceBox: { ...stands(-306, -166, [build('own/fullIceBox', 'white', 'coral')]), fromTask: 27 },
    ladder: { ...partOfVan(build('own/ladderAndSteps', 'steel')), fromTask: 29 },
    mushrooms: {
      ...stands(-574, -296, [build('own/mushrooms', 'coral', 'cream')], { size: 0.7 }),
      isInFront: true,
    },
  },
  parts: {
    blocks: { ...partOfVan(build('own/blocks', 'oak', 'walnut')), fromTask: 3, untilTask: 5 },
    jack: { ...partOfVan(build('own/jack', 'coral', 'dark')), fromTask: 5, untilTask: 6 },
    // On the rack, or in a basket as long as there is none.
    laundry: { ...onThing(...DRYER, 0, [build('own/laundry', 'white')]), fromTask: 14 },
    basket: { ...stands(...DRYER, [build('own/basket', 'honey', 'oak')]), fromTask: 14, untilTask: 13 },
    wrench: stands(...VAN, [build('own/wrench', 'steel')], { size: VAN_SIZE }),
    shine: stands(...VAN, [build('own/shine', 'brick')], { size: VAN_SIZE }),
    flame: onThing(...FIRE, 8, [build('own/flame', 'mustard')], { detail: 1 }),
  },
};
