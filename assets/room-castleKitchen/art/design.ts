import {
  build,
  covers,
  type DesignLook,
  hangs,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const OVEN = [76, -52] as const;
/** `y` of the row of cupboards. */
const ROW = -56;
/** `x` of the sink in this row. */
const SINK = -292;
const TABLE = [6, -206] as const;
const SIDEBOARD = [-436, -142] as const;
const fresh = { before: 'nothing' } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: copper for a king's feast, a confectioner's pink, a witch of the woods. */
export const design: RoomDesign = {
  space: {
    ...spaces.box,
    horizon: 190,
    floor: -40,
    ceiling: 224,
    left: -452,
    right: 475,
    vanish: 30,
    distance: 780,
  },
  ruin: 'soot',
  light: 'right',
  view: 'hills',
  shell: {},
  personHeight: 142,
  people: {
    Doravi: [322, -45],
    Robin: [412, -33],
    Margo: [195, -152],
    Amber: [-33, -46],
    Annette: [-183, -82],
  },
  things: {
    Floor: covers('floor', [
      surface('flagstones', 'stone', 'sand'),
      surface('checks', 'white', 'blush'),
      surface('planks', 'walnut', 'oak'),
    ]),
    Walls: covers('walls', [
      surface('bricks', 'cream', 'sand', 'copper'),
      surface('stripes/panel', 'blush', 'white', 'white'),
      surface('boards/panel', 'sage', 'green', 'walnut'),
    ]),
    Ceiling: covers('ceiling', [
      surface('boards', 'oak', 'walnut'),
      surface('plain', 'white'),
      surface('logs', 'walnut', 'oak'),
    ]),
    Windows: onWall(OVEN[0], 118, [
      build('own/windows', 'white', 'copper'),
      build('own/shutterWindows', 'oak', 'rose', 'gold'),
      build('own/archedWindows', 'walnut', 'green'),
    ]),
    Door: onWall(367, 0, [
      build('own/plankDoor', 'blue', 'stone', 'copper'),
      build('own/glassDoor', 'rose', 'white', 'gold'),
      build('own/leafDoor', 'green', 'walnut', 'mustard'),
    ]),
    StoveHood: onWall(
      OVEN[0],
      166,
      [
        build('own/copperHood', 'copper', 'oak', 'gold'),
        build('own/creamHood', 'white', 'gold', 'rose'),
        build('own/witchHood', 'plum', 'walnut', 'mustard'),
      ],
      fresh,
    ),
    UpperCabinets: onWall(
      SINK,
      158,
      [
        build('own/oakCupboard', 'blue', 'copper', 'white'),
        build('own/creamCupboard', 'rose', 'gold', 'white'),
        build('own/openShelves', 'walnut', 'green', 'mustard'),
      ],
      fresh,
    ),
    Decor: onWall(
      SINK,
      150,
      [
        build('own/copperRail', 'copper', 'copper', 'gold'),
        build('own/laceRail', 'white', 'blush', 'gold'),
        build('own/branchRail', 'walnut', 'walnut', 'mustard'),
      ],
      fresh,
    ),
    Decor2: onWall(
      367,
      222,
      [
        build('own/copperPots', 'copper', 'dark'),
        build('own/cakeTins', 'rose', 'gold', 'white'),
        build('own/potions', 'plum', 'walnut'),
      ],
      fresh,
    ),
    Lamps2: onWall(
      OVEN[0],
      124,
      [
        build('own/wallCandles', 'copper', 'gold', 'cream'),
        build('own/wallCandles', 'gold', 'white', 'rose'),
        build('own/wallCandles', 'dark', 'walnut', 'sage'),
      ],
      fresh,
    ),
    LowerCabinets: stands(
      SINK,
      ROW,
      [
        build('own/oakCounter', 'blue', 'copper', 'white'),
        build('own/creamCounter', 'white', 'gold', 'rose'),
        build('own/openCounter', 'green', 'walnut', 'mustard'),
      ],
      fresh,
    ),
    Sink: stands(
      SINK,
      ROW - 1,
      [
        build('own/stoneSink', 'stone', 'oak', 'copper'),
        build('own/creamSink', 'white', 'rose', 'gold'),
        build('own/barrelSink', 'copper', 'walnut', 'dark'),
      ],
      { oldStays: true },
    ),
    Sideboard: stands(
      ...SIDEBOARD,
      [
        build('own/castleDresser', 'blue', 'copper', 'white'),
        build('own/cakeDresser', 'white', 'gold', 'rose'),
        build('own/treeDresser', 'green', 'walnut', 'mustard'),
      ],
      { ...fresh, faces: 'right' },
    ),
    BakingTable: stands(
      ...TABLE,
      [
        build('own/oakTable', 'honey', 'walnut', 'copper'),
        build('own/creamTable', 'white', 'gold', 'rose'),
        build('own/stumpTable', 'oak', 'walnut', 'green'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Decor3: stands(
      312,
      -222,
      [
        build('own/provisions', 'blue', 'dark'),
        build('own/flourSacks', 'white', 'gold', 'rose'),
        build('own/cauldron', 'dark', 'dark', 'grass'),
      ],
      fresh,
    ),
    Herbs: hangs(
      -210,
      -110,
      [
        build('own/driedHerbs', 'copper', 'walnut', 'mustard'),
        build('own/driedFlowers', 'gold', 'white', 'blush'),
        build('own/magicHerbs', 'plum', 'walnut', 'lilac'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Lamps: hangs(
      240,
      -120,
      [
        build('own/wheelLamp', 'dark', 'oak', 'cream'),
        build('own/cupLamp', 'rose', 'gold', 'white'),
        build('own/mushroomLamp', 'coral', 'walnut'),
      ],
      { ...fresh, size: 0.9 },
    ),
  },
  fixed: {
    vault: onWall(24, 0, [build('own/vault', 'stone', 'drab')]),
    hole: { ...onWall(-60, 324, [build('own/ceilingHole', 'drab')]), untilTask: 27 },
    oldShelf: { ...onWall(SINK, 158, [old(build('own/openShelves', 'oak', 'walnut'))]), untilTask: 6 },
    oldCupboard: { ...stands(SINK, ROW, [old(build('own/openCounter', 'oak', 'walnut'))]), untilTask: 7 },
    oldSideboard: {
      ...stands(...SIDEBOARD, [old(build('own/castleDresser', 'oak', 'walnut'))], { faces: 'right' }),
      untilTask: 18,
    },
    oldOven: { ...stands(...OVEN, [old(build('own/oven', 'brick', 'stone', 'drab'))]), untilTask: 12 },
    oven: { ...stands(...OVEN, [build('own/oven', 'brick', 'stone', 'copper')]), fromTask: 12 },
    oldTable: {
      ...stands(...TABLE, [old(build('own/oakTable', 'oak', 'walnut'))], { size: 0.9 }),
      untilTask: 5,
    },
    crates: {
      ...stands(...TABLE, [build('site/crates', 'birch', 'rose', 'white')], { detail: 1 }),
      fromTask: 5,
      untilTask: 31,
    },
    rubbish: { ...stands(-150, -212, [old(build('own/rubbish', 'oak', 'brick', 'teal'))]), untilTask: 1 },
    apples: {
      ...stands(-556, -296, [build('own/apples', 'honey', 'oak', 'coral')], { size: 1.1 }),
      isInFront: true,
    },
  },
  parts: {
    dishes: { ...onThing(SINK, ROW - 1, 90, [build('own/dishes', 'white', 'drab', 'sky')]), untilTask: 4 },
    soot: onWall(OVEN[0], 166, [build('own/soot', 'dark')]),
    tools: { ...onWall(SINK, 150, [build('own/tools', 'copper')]), fromTask: 23 },
    plates: { ...onThing(...SIDEBOARD, 0, [build('own/plates', 'white')], { faces: 'right' }), fromTask: 20 },
    thief: onThing(...SIDEBOARD, 0, [build('own/thief', 'white')], { faces: 'right' }),
    lampLight: { ...hangs(240, -120, [build('own/lampLight', 'gold')], { size: 0.9 }), fromTask: 26 },
    dough: onThing(...TABLE, 80, [build('own/dough', 'cream')], { size: 0.9 }),
    rawCake: onThing(...TABLE, 80, [build('own/rawCake', 'cream')], { size: 0.9 }),
    ovenCake: {
      // In the opening of the oven, which is nearer to the viewer than its middle.
      ...onThing(OVEN[0] + 3, OVEN[1] - 16, 27, [build('own/ovenCake', 'cream')], { size: 0.62 }),
      fromTask: 34,
      untilTask: 36,
    },
    bakedCake: onThing(...TABLE, 80, [build('own/bakedCake', 'cream')], { size: 0.9 }),
    slices: { ...onThing(...TABLE, 80, [build('own/slices', 'cream')], { size: 0.9 }), fromTask: 37 },
  },
};
