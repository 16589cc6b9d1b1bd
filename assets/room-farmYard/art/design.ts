import {
  build,
  type DesignLook,
  hangs,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const BARN = [-190, 14] as const;
/** Small enough for the whole barn to fit below the upper edge of the picture. */
const BARN_SIZE = 0.87;
const TREE = [-520, -22] as const;
const TABLE = [-268, -196] as const;
const fresh = { before: 'nothing' } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Walls, roof and doors follow one outline, so that all looks fit together. */
const partOfBarn = (...looks: Parameters<typeof stands>[2]) =>
  stands(...BARN, looks, { oldStays: true, size: BARN_SIZE });
/** In front of the barn; `up` is the distance from the upper edge of the picture, in centimetres. */
const onBarn = (x: number, up: number, ...looks: Parameters<typeof hangs>[2]) => hangs(x, -6, looks, { up });

/**
 * Three styles: a red barn with white crosses, a stone house under thatch in Provence, a green log barn in
 * honey.
 */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 44 },
  ruin: 'dust',
  light: 'left',
  view: 'hills',
  shell: { floor: surface('lawn', 'mustard', 'sand') },
  people: { Doravi: [25, -130], Robin: [231, -165], Rudur: [135, -185], Vincent: [-75, -157] },
  guests: { Chicken: [-61, -248] },
  things: {
    Facade: partOfBarn(
      build('own/plankWalls', 'brick', 'white', 'coral'),
      build('own/stoneWalls', 'cream', 'stone', 'blue'),
      build('own/logWalls', 'sage', 'honey', 'green'),
    ),
    Roof: partOfBarn(
      build('own/shingles', 'wine', 'white', 'white'),
      build('own/thatch', 'honey', 'oak', 'oak'),
      build('own/tin', 'green', 'honey', 'mustard'),
    ),
    BarnDoors: partOfBarn(
      build('own/crossDoors', 'coral', 'white'),
      build('own/heartDoors', 'blue', 'sky', 'white'),
      build('own/dutchDoors', 'honey', 'green'),
    ),
    Fence: stands(
      330,
      32,
      [
        build('own/railFence', 'white', 'white'),
        build('own/pointedFence', 'sky', 'blue', 'white'),
        build('own/wattleFence', 'honey', 'walnut', 'green'),
      ],
      fresh,
    ),
    Scarecrow: stands(
      128,
      -14,
      [
        build('own/patchedScarecrow', 'coral', 'walnut', 'white'),
        build('own/ladyScarecrow', 'blue', 'oak', 'lilac'),
        build('own/pumpkinScarecrow', 'green', 'walnut', 'mustard'),
      ],
      fresh,
    ),
    Tractor: stands(
      -352,
      -74,
      [
        build('own/classicTractor', 'teal', 'dark', 'white'),
        build('own/cabinTractor', 'blue', 'steel', 'white'),
        build('own/steamTractor', 'green', 'dark', 'gold'),
      ],
      fresh,
    ),
    Lamps: stands(
      296,
      -48,
      [
        build('own/postLamp', 'white', 'dark', 'coral'),
        build('lantern/street', 'blue', 'steel'),
        build('lantern/jars', 'walnut', 'oak', 'mustard'),
      ],
      fresh,
    ),
    ChickenHouse: stands(
      404,
      -62,
      [
        build('own/plainHouse', 'teal', 'white', 'white'),
        build('own/wagonHouse', 'sky', 'white', 'blue'),
        build('own/towerHouse', 'honey', 'walnut', 'green'),
      ],
      fresh,
    ),
    FeedTrough: stands(
      340,
      -150,
      [
        build('own/woodTrough', 'white', 'coral'),
        build('own/bathTrough', 'white', 'steel', 'blue'),
        build('own/barrowTrough', 'green', 'walnut', 'honey'),
      ],
      fresh,
    ),
    Ladder: stands(
      -474,
      -62,
      [
        build('own/stepLadder', 'white', 'coral'),
        build('own/orchardLadder', 'blue', 'sky'),
        build('own/boxSteps', 'honey', 'walnut', 'green'),
      ],
      fresh,
    ),
    Chairs: stands(
      TABLE[0],
      TABLE[1] + 6,
      [
        build('own/woodenChairs', 'white', 'white', 'teal'),
        build('own/ironChairs', 'blue', 'sky', 'white'),
        build('own/baleChairs', 'honey', 'oak', 'green'),
      ],
      fresh,
    ),
    SideTable: stands(
      ...TABLE,
      [
        build('own/roundTable', 'teal', 'white'),
        build('own/spoolTable', 'white', 'blue'),
        build('own/barrelTable', 'oak', 'honey', 'green'),
      ],
      fresh,
    ),
    Treats: onThing(
      TABLE[0],
      inFrontOf(TABLE),
      75,
      [build('own/pie', 'white'), build('own/corn', 'sky'), build('own/honey', 'green')],
      fresh,
    ),
  },
  fixed: {
    silo: stands(28, 30, [build('own/silo', 'stone', 'steel', 'coral')]),
    road: lies(-150, -80, [build('own/road', 'sand', 'oak')]),
    tree: stands(...TREE, [build('own/appleTree', 'green', 'walnut')]),
    apples: { ...onThing(...TREE, 0, [build('own/apples', 'coral')]), untilTask: 30 },
    basket: { ...stands(-430, -126, [build('own/appleBasket', 'honey')]), fromTask: 30 },
    trash: { ...stands(110, -100, [build('own/trash', 'shabby', 'drab')]), untilTask: 1 },
    weeds: { ...stands(-130, -120, [build('own/weeds', 'sage', 'green')]), untilTask: 2 },
    moreWeeds: { ...stands(-40, -190, [build('own/weeds', 'sage', 'green')]), untilTask: 2 },
    puddles: { ...lies(-120, -165, [build('own/puddles', 'sky')]), untilTask: 3 },
    barnJunk: { ...onBarn(-190, 345, build('own/barnJunk', 'shabby', 'drab')), untilTask: 6 },
    hay: { ...stands(548, -8, [build('own/haystack', 'honey')]), untilTask: 9 },
    bales: { ...stands(548, -8, [build('own/bales', 'honey', 'oak', 'coral')]), fromTask: 9 },
    moreHay: { ...stands(446, 6, [build('own/haystack', 'honey')]), untilTask: 10 },
    moreBales: { ...stands(446, 6, [build('own/bales', 'honey', 'oak', 'coral')]), fromTask: 10 },
    oldScarecrow: {
      ...stands(128, -14, [build('own/oldScarecrow', 'drab', 'shabby', 'faded')]),
      untilTask: 11,
    },
    oldFence: { ...stands(330, 32, [build('own/oldFence', 'drab', 'shabby')]), untilTask: 13 },
    grass: { ...stands(330, -70, [build('own/tallGrass', 'sage', 'green')]), untilTask: 15 },
    moreGrass: { ...stands(480, -96, [build('own/tallGrass', 'sage', 'green')]), untilTask: 15 },
    chicks: { ...stands(498, -126, [build('own/chicks', 'honey')]), fromTask: 18 },
    plough: { ...stands(-190, -205, [build('own/plough', 'copper', 'shabby')]), untilTask: 19 },
    bluntTools: {
      ...stands(-190, -212, [old(build('own/toolBench', 'oak', 'walnut'))]),
      fromTask: 19,
      untilTask: 20,
    },
    sharpTools: {
      ...stands(-190, -212, [build('own/toolBench', 'oak', 'walnut')]),
      fromTask: 20,
      untilTask: 22,
    },
    sparkles: { ...onThing(-190, -212, 0, [build('own/sparkles', 'gold')]), fromTask: 20, untilTask: 22 },
    toolRack: { ...onBarn(-88, 285, build('own/toolRack', 'walnut', 'steel')), fromTask: 21 },
    tools: { ...onBarn(-88, 285, build('own/tools', 'steel')), fromTask: 22 },
    sacks: { ...stands(-226, -46, [build('own/sacks', 'sand', 'coral', 'mustard')]), fromTask: 23 },
    grain: { ...lies(490, -146, [build('own/grain', 'honey')]), fromTask: 25 },
    oldLadder: {
      ...onBarn(-262, 345, build('own/oldLadder', 'honey', 'walnut')),
      fromTask: 26,
      untilTask: 28,
    },
    siloLadder: { ...stands(28, 26, [build('own/siloLadder', 'coral')]), fromTask: 29 },
    vane: {
      ...onThing(BARN[0], BARN[1], 352 * BARN_SIZE, [build('own/vane', 'gold', 'dark')]),
      fromTask: 27,
    },
    sunflowers: { ...stands(-560, -290, [build('own/sunflowers', 'green')]), isInFront: true },
  },
};
