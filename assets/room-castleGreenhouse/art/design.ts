import {
  build,
  covers,
  type DesignLook,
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

const DESK = [392, 30] as const;
const TEA = [-396, -104] as const;
const FOUNTAIN = [206, -128] as const;
const fresh = { before: 'nothing' } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: clay and copper, a white orangery for butterflies, the hut of a plant hunter. */
export const design: RoomDesign = {
  // Walls higher than 500 cm, as only then the `view` is drawn behind their glass.
  space: { ...spaces.hall, horizon: 220, floor: 46, ceiling: 350, left: -680, right: 680, distance: 900 },
  ruin: 'ivy',
  light: 'right',
  view: 'forest',
  shell: { walls: surface('panes', 'green') },
  personHeight: 126,
  people: { Doravi: [-247, -83], Robin: [-155, -38], Margo: [-41, -6], Amber: [39, 11] },
  guests: { Annette: [103, 0] },
  things: {
    Floor: covers('floor', [
      surface('bricks', 'sand', 'peach'),
      surface('checks', 'white', 'sage'),
      surface('deck', 'oak', 'walnut'),
    ]),
    Walls: onWall(0, 0, [
      build('own/brickWall', 'brick', 'copper', 'peach'),
      build('own/panelWall', 'white', 'gold', 'blush'),
      build('own/plankWall', 'teal', 'honey', 'navy'),
    ]),
    Arch: onWall(230, 0, [
      build('own/roundGate', 'teal', 'copper', 'gold'),
      build('own/crownGate', 'white', 'blush', 'gold'),
      build('own/leafGate', 'honey', 'teal', 'mustard'),
    ]),
    ToolRack: onWall(
      DESK[0],
      124,
      [
        build('own/hooks', 'copper', 'gold'),
        build('own/toolBoard', 'blush', 'white', 'gold'),
        build('own/basketRack', 'honey', 'walnut'),
      ],
      fresh,
    ),
    ShelfItems: onWall(
      DESK[0],
      208,
      [
        build('own/jars', 'brick', 'gold', 'copper'),
        build('own/beeAndJars', 'white'),
        build('own/bookRow', 'teal', 'mustard', 'wine'),
      ],
      fresh,
    ),
    Oven: stands(
      -304,
      34,
      [
        build('own/ironOven', 'teal', 'copper', 'gold'),
        build('own/tiledOven', 'white', 'gold', 'blush'),
        build('own/potOven', 'brick', 'dark', 'mustard'),
      ],
      fresh,
    ),
    Rack: stands(
      478,
      32,
      [
        build('own/woodRack', 'honey', 'copper', 'brick'),
        build('own/ironRack', 'white', 'gold', 'blush'),
        build('own/crateRack', 'oak', 'walnut', 'teal'),
      ],
      fresh,
    ),
    WorkDesk: stands(
      ...DESK,
      [
        build('own/drawerDesk', 'honey', 'copper', 'gold'),
        build('own/slatDesk', 'white', 'gold', 'blush'),
        build('own/barrelDesk', 'oak', 'walnut', 'teal'),
      ],
      fresh,
    ),
    DeskItems: onThing(
      ...DESK,
      76,
      [
        build('own/pottingThings', 'brick'),
        build('own/microscope', 'white'),
        build('own/herbarium', 'honey'),
      ],
      fresh,
    ),
    Chairs: stands(
      DESK[0] + 22,
      -24,
      [
        build('own/workStool', 'copper', 'teal', 'gold'),
        build('own/heartSeat', 'white', 'gold', 'blush'),
        build('own/crateSeat', 'honey', 'walnut', 'teal'),
      ],
      fresh,
    ),
    Planter: stands(470, -88, [
      build('own/woodBed', 'oak', 'copper'),
      build('own/tubBed', 'white', 'gold', 'blush'),
      build('own/boatBed', 'teal', 'honey'),
    ]),
    Seedlings: stands(
      366,
      -122,
      [
        build('own/seedTrays', 'rose'),
        build('own/seedDomes', 'blush', 'white'),
        build('own/seedCart', 'honey', 'walnut', 'teal'),
      ],
      { ...fresh, size: 0.86 },
    ),
    Fountain: stands(
      ...FOUNTAIN,
      [
        build('own/bowlBasin', 'stone', 'copper', 'copper'),
        build('own/lilyBasin', 'white', 'gold', 'blush'),
        build('own/barrelBasin', 'honey', 'teal', 'walnut'),
      ],
      { ...fresh, size: 0.86 },
    ),
    Pergola: stands(
      TEA[0] - 42,
      -72,
      [
        build('own/leafPergola', 'teal', 'copper', 'coral'),
        build('own/tentPergola', 'white', 'gold', 'blush'),
        build('own/bambooPergola', 'honey', 'walnut', 'mustard'),
      ],
      { ...fresh, size: 0.92 },
    ),
    TeaTable: stands(
      ...TEA,
      [
        build('own/ironTable', 'white', 'teal', 'gold'),
        build('own/clothTable', 'copper', 'gold', 'blush'),
        build('own/trunkTable', 'honey', 'walnut', 'grass'),
      ],
      { ...fresh, size: 0.9 },
    ),
    TeaSet: onThing(
      ...TEA,
      68,
      [build('own/roseTea', 'white'), build('own/milkTea', 'white'), build('own/mateTea', 'honey')],
      { ...fresh, size: 0.9 },
    ),
    Treats: onThing(
      TEA[0],
      inFrontOf(TEA),
      68,
      [build('own/cake', 'white'), build('own/biscuits', 'white'), build('own/fruits', 'honey')],
      { ...fresh, size: 0.9 },
    ),
    Chairs2: stands(
      TEA[0] - 80,
      inFrontOf(TEA, 2),
      [
        build('own/ironSeat', 'white', 'white', 'rose'),
        build('own/heartSeat', 'green', 'gold', 'blush'),
        build('own/wickerSeat', 'honey', 'walnut', 'teal'),
      ],
      { ...fresh, faces: 'right', size: 0.95 },
    ),
    Chairs3: stands(
      TEA[0] + 78,
      inFrontOf(TEA, 2),
      [
        build('own/ironSeat', 'white', 'white', 'rose'),
        build('own/heartSeat', 'green', 'gold', 'blush'),
        build('own/wickerSeat', 'honey', 'walnut', 'teal'),
      ],
      { ...fresh, faces: 'left', size: 0.95 },
    ),
    Plant: stands(
      -196,
      -204,
      [
        build('own/orchid', 'rose', 'copper', 'gold'),
        build('own/bigLeaf', 'white', 'gold'),
        build('own/lotusPot', 'teal', 'honey', 'mustard'),
      ],
      fresh,
    ),
    Bonsai: stands(
      328,
      -222,
      [
        build('own/bonsai', 'rose', 'copper', 'coral'),
        build('own/bonsai', 'white', 'gold', 'blush'),
        build('own/bonsai', 'teal', 'walnut', 'mustard'),
      ],
      fresh,
    ),
    Stones: lies(
      20,
      -196,
      [
        build('own/roundStones', 'stone', 'copper', 'sand'),
        build('own/leafStones', 'white', 'gold', 'sage'),
        build('own/woodStones', 'walnut', 'honey', 'honey'),
      ],
      fresh,
    ),
    Vines: onWall(
      0,
      350,
      [
        build('own/greenVines', 'teal', 'copper', 'coral'),
        build('own/greenVines', 'white', 'gold', 'white'),
        build('own/greenVines', 'green', 'honey', 'plum'),
      ],
      fresh,
    ),
    HangingPots: hangs(
      300,
      -60,
      [
        build('own/clayPots', 'brick', 'copper', 'coral'),
        build('own/glassPots', 'white', 'gold', 'blush'),
        build('own/basketPots', 'honey', 'walnut', 'mustard'),
      ],
      fresh,
    ),
    PottedTrees: stands(
      -70,
      -246,
      [
        build('own/orangeTrees', 'brick', 'copper', 'gold'),
        build('own/lemonTrees', 'white', 'gold', 'blush'),
        build('own/bananaTrees', 'teal', 'honey', 'mustard'),
      ],
      { ...fresh, size: 0.6 },
    ),
  },
  fixed: {
    boxes: {
      ...stands(-396, -110, [build('site/boxes', 'honey', 'white')]),
      fromTask: 2,
      untilTask: 22,
    },
    crates: {
      ...stands(206, -128, [build('site/crates', 'birch', 'oak', 'teal')]),
      fromTask: 2,
      untilTask: 20,
    },
    paints: {
      ...stands(-30, -200, [build('site/paints', 'teal', 'copper', 'mustard')]),
      fromTask: 2,
      untilTask: 5,
    },
    broken: { ...onWall(0, 90, [build('own/brokenPanes', 'steel')]), untilTask: 4 },
    ivy: { ...onWall(0, 40, [build('own/ivy', 'teal')]), untilTask: 2 },
    oldTree: stands(-20, 34, [build('own/oldTree', 'walnut')], { size: 1.06 }),
    shelf: { ...onWall(DESK[0], 202, [build('own/shelf', 'oak', 'copper')]), fromTask: 17 },
    pipe: { ...lies(...FOUNTAIN, [build('own/pipe', 'copper', 'gold', 'coral')]), fromTask: 19 },
    tools: { ...stands(470, 6, [old(build('own/clutter', 'brick', 'oak', 'drab'))]), untilTask: 10 },
    pots: { ...stands(330, 0, [old(build('own/clutter', 'copper', 'drab', 'brick'))]), untilTask: 13 },
    weeds: { ...stands(-430, -90, [build('own/weeds', 'drab')]), untilTask: 1 },
    fern: { ...stands(-612, -322, [build('own/fern', 'teal')]), isInFront: true },
  },
  parts: {
    jet: { ...onThing(...FOUNTAIN, 77, [build('own/jet', 'sky')]), fromTask: 21 },
    kettle: { ...onThing(...TEA, 68, [build('own/kettle', 'copper')]), fromTask: 24, untilTask: 25 },
  },
};
