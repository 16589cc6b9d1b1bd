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

const WINDOW = -136;
const CLOSET = [-332, -54] as const;
const TABLE = [-35, -152] as const;
const HEARTH = [250, -58] as const;
/** The height of the table. */
const TOP = 75;
const fresh = { before: 'nothing' } as const;

/** Three styles: velvet and gold stars, a witch of the woods, moonlight and silver. */
export const design: RoomDesign = {
  space: { ...spaces.small, left: -430, right: 440, vanish: 20, distance: 640, ceiling: 232 },
  ruin: 'dust',
  light: 'right',
  view: 'night',
  shell: { ceiling: surface('stars', 'plum', 'gold', 'gold') },
  darkness: {
    paint: 'plum',
    depth: 0.42,
    lights: [
      [-136, 90, 210, 'mustard'],
      [52, 150, 200, 'lilac'],
      [250, -20, 240, 'green'],
      [-35, -130, 300, 'mustard'],
    ],
  },
  people: { Doravi: [-332, -185], Robin: [-154, -168] },
  guests: { Margo: [128, -186], Kiana: [303, -203] },
  things: {
    Floor: covers(
      'floor',
      [
        surface('herringbone', 'walnut', 'oak'),
        surface('planks', 'oak', 'walnut'),
        surface('checks', 'navy', 'lilac'),
      ],
      { detail: 1 },
    ),
    Walls: covers(
      'walls',
      [
        surface('damask/panel', 'plum', 'rose', 'gold'),
        surface('logs', 'sage', 'green', 'walnut'),
        surface('stars/panel', 'navy', 'steel', 'steel'),
      ],
      { detail: 1 },
    ),
    StainedGlass: onWall(WINDOW, 88, [
      build('own/sunGlass', 'gold', 'teal', 'mustard'),
      build('own/toadstoolGlass', 'walnut', 'green', 'coral'),
      build('own/moonGlass', 'steel', 'navy', 'lilac'),
    ]),
    Drapes: onWall(
      WINDOW,
      88,
      [
        build('own/velvet', 'wine', 'gold', 'mustard'),
        build('own/vines', 'green', 'walnut', 'coral'),
        build('own/veils', 'lilac', 'steel', 'white'),
      ],
      fresh,
    ),
    Ornaments: hangs(
      -20,
      -60,
      [
        build('own/stars', 'gold', 'mustard', 'rose'),
        build('own/herbs', 'green', 'walnut', 'coral'),
        build('own/crystals', 'lilac', 'sky', 'white'),
      ],
      fresh,
    ),
    Fireplace: stands(
      ...HEARTH,
      [
        build('own/goldHearth', 'teal', 'gold', 'plum'),
        build('own/stoneHearth', 'stone', 'walnut', 'green'),
        build('own/moonHearth', 'navy', 'steel', 'lilac'),
      ],
      { oldStays: true },
    ),
    Closet: stands(
      ...CLOSET,
      [
        build('own/crownedCloset', 'teal', 'gold', 'plum'),
        build('own/treeCloset', 'oak', 'walnut', 'green'),
        build('own/pointedCloset', 'navy', 'steel', 'lilac'),
      ],
      fresh,
    ),
    ShelfItems: onThing(
      ...CLOSET,
      0,
      [
        build('own/starRobe', 'plum', 'gold', 'rose'),
        build('own/leafRobe', 'green', 'copper', 'mustard'),
        build('own/moonRobe', 'lilac', 'blue', 'white'),
      ],
      fresh,
    ),
    Carpet: lies(
      -35,
      -190,
      [
        build('own/sunCarpet', 'teal', 'gold', 'mustard'),
        build('own/leafCarpet', 'green', 'sage', 'grass'),
        build('own/moonCarpet', 'blue', 'steel', 'white'),
      ],
      fresh,
    ),
    Armchair: stands(
      -35,
      -74,
      [
        build('own/peacockChair', 'gold', 'teal', 'rose'),
        build('own/antlerChair', 'oak', 'walnut', 'green'),
        build('own/crescentChair', 'white', 'navy', 'lilac'),
      ],
      fresh,
    ),
    Tablecloth: stands(
      ...TABLE,
      [
        build('own/starCloth', 'plum', 'gold', 'mustard'),
        build('own/patchCloth', 'sage', 'walnut', 'coral'),
        build('own/layeredCloth', 'lilac', 'navy', 'white'),
      ],
      fresh,
    ),
    TableItems: onThing(
      ...TABLE,
      TOP,
      [
        build('own/lamp', 'gold', 'teal', 'rose'),
        build('own/skull', 'green', 'walnut', 'coral'),
        build('own/sandglass', 'steel', 'lilac', 'navy'),
      ],
      fresh,
    ),
    CrystalBall: onThing(
      ...TABLE,
      TOP,
      [
        build('own/pawBall', 'gold', 'rose'),
        build('own/rootBall', 'walnut', 'mint'),
        build('own/cloudBall', 'white', 'sky'),
      ],
      fresh,
    ),
    TarotCards: onThing(
      ...TABLE,
      TOP,
      [
        build('own/cards', 'teal', 'gold'),
        build('own/runes', 'sage', 'walnut', 'cream'),
        build('own/moonCards', 'navy', 'steel', 'white'),
      ],
      fresh,
    ),
    Chairs: stands(
      -35,
      -232,
      [
        build('own/tasselPoufs', 'rose', 'gold', 'teal'),
        build('own/toadstools', 'coral', 'cream', 'white'),
        build('own/moonStools', 'blue', 'steel', 'white'),
      ],
      fresh,
    ),
  },
  fixed: {
    ladder: {
      ...stands(-410, -84, [build('site/ladder', 'birch', 'oak', 'rose')]),
      fromTask: 5,
      untilTask: 11,
    },
    crates: {
      ...stands(388, -100, [build('site/crates', 'birch', 'oak', 'plum')]),
      fromTask: 5,
      untilTask: 16,
    },
    palm: onWall(52, 152, [build('own/palm', 'plum', 'gold', 'rose')]),
    chimney: onWall(250, 118, [build('own/chimney', 'dark', 'gold', 'teal')]),
    soot: { ...onWall(250, 118, [build('own/soot', 'dark')]), untilTask: 14 },
    honey: { ...onWall(250, 132, [build('own/honey', 'gold')]), fromTask: 31 },
    webs: { ...onWall(120, 190, [build('own/webs', 'white')]), untilTask: 1 },
    oldCurtains: { ...onWall(WINDOW, 88, [build('own/oldCurtains', 'faded', 'shabby')]), untilTask: 5 },
    boards: { ...hangs(140, -110, [build('own/boards', 'drab', 'shabby')]), untilTask: 10 },
    hole: { ...lies(206, -140, [build('own/hole', 'drab', 'dark', 'coral')]), untilTask: 7 },
    trapdoor: { ...lies(206, -140, [build('own/trapdoor', 'oak', 'gold')]), fromTask: 7 },
    dirtyRug: { ...lies(-35, -190, [build('own/oldRug', 'faded', 'drab')]), untilTask: 8 },
    rug: { ...lies(-35, -190, [build('own/oldRug', 'blush', 'peach')]), fromTask: 8, untilTask: 21 },
    oldCards: { ...lies(-30, -222, [build('own/oldCards', 'cream', 'teal')]), untilTask: 2 },
    oldProps: { ...stands(-20, -92, [build('own/oldProps', 'faded', 'shabby', 'drab')]), untilTask: 3 },
    boxes: { ...stands(-344, -62, [build('own/boxes', 'drab', 'shabby', 'faded')]), untilTask: 4 },
    cat: { ...stands(396, -96, [build('own/catStatue', 'dark', 'gold', 'green')]), fromTask: 16 },
    table: { ...stands(...TABLE, [build('own/table', 'oak', 'walnut')]), fromTask: 22, untilTask: 23 },
    canopy: { ...onWall(0, 374, [build('own/canopy', 'wine', 'gold')], { detail: 1 }), isInFront: true },
    curtain: {
      ...stands(-566, -330, [build('own/curtain', 'wine', 'gold')], { detail: 1 }),
      isInFront: true,
    },
  },
  parts: {
    flame: { ...onThing(HEARTH[0], inFrontOf(HEARTH, 3), 12, [build('own/flame', 'green')]), fromTask: 17 },
    steam: { ...onThing(HEARTH[0], HEARTH[1] - 6, 70, [build('own/steam', 'mint')]), fromTask: 31 },
    pot: { ...onThing(HEARTH[0], HEARTH[1] - 6, 70, [build('own/pot', 'dark', 'copper')]), fromTask: 17 },
    labels: { ...onThing(...CLOSET, 0, [build('own/labels', 'cream')]), fromTask: 20 },
    mist: onThing(TABLE[0], inFrontOf(TABLE, 2), TOP + 25, [build('own/mist', 'lilac', 'white')]),
    vision: {
      ...onThing(TABLE[0], inFrontOf(TABLE, 2), TOP + 14, [build('own/vision', 'rose')]),
      fromTask: 30,
    },
    candles: { ...onThing(TABLE[0], TABLE[1], TOP, [build('own/candles', 'cream', 'gold')]), fromTask: 29 },
    cups: {
      ...onThing(TABLE[0], inFrontOf(TABLE, 3), TOP, [build('own/cups', 'white', 'gold')]),
      fromTask: 31,
    },
  },
};
