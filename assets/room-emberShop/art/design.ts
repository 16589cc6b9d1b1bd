import {
  build,
  covers,
  hangs,
  inFrontOf,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const SHELF = { x: -234, up: 172 } as const;
const DISPLAY = [-378, -42] as const;
const CORNER = [-474, -66] as const;
const SINK = [412, -48] as const;
const COUNTER = [-408, -176] as const;
const TABLE = [404, -190] as const;
const ISLAND = [16, -212] as const;
const WINDOW = { x: -78, up: 100, width: 160, height: 128 } as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: pearl and coral, an old pharmacy, an ice-cream parlour. */
export const design: RoomDesign = {
  space: {
    ...spaces.box,
    floor: -30,
    ceiling: 244,
    left: -510,
    right: 480,
    vanish: -30,
    distance: 760,
  },
  ruin: 'dust',
  light: 'right',
  view: 'dusk',
  windows: [WINDOW],
  shell: { ceiling: surface('plain', 'white') },
  people: { Doravi: [-243, -123], Robin: [194, -98] },
  guests: { Amber: [308, -97], Emily: [-130, -94] },
  personHeight: 165,
  things: {
    Floor: covers(
      'floor',
      [
        surface('marble', 'white', 'blush'),
        surface('checks', 'cream', 'green'),
        surface('tiles', 'mint', 'white'),
      ],
      { detail: 1.1 },
    ),
    Wallpaper: covers(
      'walls',
      [
        surface('damask/panel', 'mint', 'white'),
        surface('boards/panel', 'sage', 'green', 'walnut'),
        surface('stripes/panel', 'lilac', 'white', 'white'),
      ],
      { detail: 1 },
    ),
    Ceiling: covers(
      'ceiling',
      [
        surface('plain', 'white', 'gold'),
        surface('boards', 'walnut', 'oak'),
        surface('dots', 'lilac', 'white'),
      ],
      { detail: 1 },
    ),
    Shelves: onWall(SHELF.x, SHELF.up, [
      build('own/fanShelf', 'white', 'gold', 'coral'),
      build('own/chestShelf', 'walnut', 'gold', 'green'),
      build('own/hoopShelf', 'white', 'lilac', 'mint'),
    ]),
    Soaps: onThing(
      SHELF.x,
      // Just in front of the wall, whose foot is at -30.
      -31,
      SHELF.up,
      [
        build('own/fanSoaps', 'coral', 'gold', 'peach'),
        build('own/barSoaps', 'green'),
        build('own/macaronSoaps', 'rose', 'mint', 'mustard'),
      ],
      fresh,
    ),
    LightBoxes: onWall(WINDOW.x + 10, 256, [
      build('own/pearlLights', 'blush', 'gold', 'coral'),
      build('own/lanternLights', 'cream', 'walnut', 'green'),
      build('own/coneLights', 'rose', 'lilac', 'mint'),
    ]),
    DisplayShelves: stands(...DISPLAY, [
      build('own/fanDisplay', 'white', 'gold', 'coral'),
      build('own/drawerDisplay', 'walnut', 'gold', 'sage'),
      build('own/coneDisplay', 'rose', 'mint', 'lilac'),
    ]),
    Creams: onThing(
      DISPLAY[0],
      inFrontOf(DISPLAY, 2),
      43,
      [
        build('own/pearlCreams', 'blush', 'gold', 'coral'),
        build('own/brownCreams', 'green', 'gold', 'wine'),
        build('own/swirlCreams', 'rose', 'mustard', 'mint'),
      ],
      fresh,
    ),
    CornerShelves: stands(...CORNER, [
      build('own/coralCorner', 'white', 'gold', 'coral'),
      build('own/ladderCorner', 'oak', 'walnut', 'gold'),
      build('own/cubeCorner', 'mint', 'rose', 'mustard'),
    ]),
    Perfumes: onThing(
      CORNER[0],
      inFrontOf(CORNER, 2),
      24,
      [
        build('own/atomisers', 'coral', 'gold', 'peach'),
        build('own/decanters', 'green', 'gold', 'copper'),
        build('own/flasks', 'rose', 'sky', 'lilac'),
      ],
      fresh,
    ),
    TowelRack: onWall(334, 118, [
      build('own/ringTowels', 'coral', 'gold', 'peach'),
      build('own/ladderTowels', 'green', 'walnut', 'cream'),
      build('own/rolledTowels', 'rose', 'lilac', 'mint'),
    ]),
    Mirror: onWall(SINK[0] + 16, 148, [
      build('own/fanMirror', 'white', 'gold', 'coral'),
      build('own/ovalMirror', 'walnut', 'gold', 'green'),
      build('own/flowerMirror', 'rose', 'mint', 'lilac'),
    ]),
    Sink: stands(...SINK, [
      build('own/fanSink', 'white', 'gold', 'coral'),
      build('own/copperSink', 'walnut', 'copper', 'green'),
      build('own/tubSink', 'white', 'mustard', 'mint'),
    ]),
    SinkItems: onThing(
      SINK[0],
      inFrontOf(SINK, 2),
      84,
      [
        build('own/fanToilette', 'peach', 'gold', 'coral'),
        build('own/jugToilette', 'cream', 'gold', 'green'),
        build('own/chickToilette', 'rose', 'mint', 'mustard'),
      ],
      fresh,
    ),
    Gifts: stands(208, -222, [
      build('own/hatBoxes', 'coral', 'gold', 'blush'),
      build('own/parcels', 'green', 'gold', 'wine'),
      build('own/bags', 'rose', 'mint', 'lilac'),
    ]),
    Baskets: stands(
      -186,
      -226,
      [
        build('own/wovenBaskets', 'honey', 'gold', 'coral'),
        build('own/trug', 'walnut', 'oak', 'green'),
        build('own/cart', 'mint', 'lilac', 'rose'),
      ],
      { size: 0.86 },
    ),
    Counter: stands(...COUNTER, [
      build('own/fanCounter', 'coral', 'white', 'gold'),
      build('own/drawerCounter', 'walnut', 'gold', 'green'),
      build('own/stripedCounter', 'lilac', 'mint', 'rose'),
    ]),
    CashRegister: onThing(
      COUNTER[0] + 34,
      inFrontOf(COUNTER, 2),
      87,
      [
        build('own/roundTill', 'blush', 'gold', 'coral'),
        build('own/brassTill', 'gold', 'walnut', 'green'),
        build('own/sweetTill', 'mint', 'white', 'rose'),
      ],
      fresh,
    ),
    Counter2: stands(...TABLE, [
      build('own/pearlTable', 'white', 'gold', 'blush'),
      build('own/jarTable', 'walnut', 'gold', 'green'),
      build('own/wagon', 'rose', 'mustard', 'lilac'),
    ]),
    Bouquets: onThing(
      ISLAND[0],
      inFrontOf(ISLAND, 2),
      44,
      [
        build('vase/roses', 'coral', 'gold', 'peach'),
        build('own/herbVase', 'cream', 'copper', 'green'),
        build('own/flowerVase', 'rose', 'mint', 'lilac'),
      ],
      fresh,
    ),
    Signs: onWall(242, 226, [
      build('own/lipsSign', 'coral', 'gold', 'gold'),
      build('own/mortarSign', 'green', 'gold', 'cream'),
      build('own/scoopSign', 'mint', 'white', 'rose'),
    ]),
    Plant: stands(
      -318,
      -232,
      [
        build('houseplant/palm', 'coral', 'gold', 'white'),
        build('houseplant/ficus', 'copper', 'walnut', 'gold'),
        build('houseplant/monstera', 'mint', 'white', 'rose'),
      ],
      { size: 0.56, before: build('houseplant/withered', 'drab', 'faded') },
    ),
    Counter3: stands(...ISLAND, [
      build('own/oysterTable', 'white', 'gold', 'coral'),
      build('own/chestTable', 'walnut', 'gold', 'green'),
      build('own/macaronTable', 'rose', 'white', 'mint'),
    ]),
    Candles: onThing(
      TABLE[0],
      inFrontOf(TABLE, 2),
      74,
      [
        build('own/pearlCandles', 'blush', 'gold', 'coral'),
        build('own/tinCandles', 'copper', 'gold', 'cream'),
        build('own/coneCandles', 'lilac', 'mint', 'mustard'),
      ],
      fresh,
    ),
    Decor: hangs(
      110,
      -90,
      [
        build('own/featherLamp', 'blush', 'gold', 'coral'),
        build('own/herbBeam', 'walnut', 'gold', 'wine'),
        build('own/pompoms', 'rose', 'mint', 'mustard'),
      ],
      { ...fresh, size: 0.84 },
    ),
  },
  fixed: {
    lipstick: stands(84, -36, [build('own/lipstick', 'coral', 'gold', 'white')], { size: 0.9 }),
    door: onWall(242, 0, [build('own/door', 'coral', 'white', 'gold')]),
    help: { ...onWall(WINDOW.x, WINDOW.up + 36, [build('own/help', 'coral')]), untilTask: 5 },
    crates: { ...stands(120, -170, [build('own/crates', 'drab', 'shabby', 'faded')]), untilTask: 2 },
    crack: { ...onWall(150, 210, [build('own/crack', 'drab')]), untilTask: 5 },
    oldLamps: { ...hangs(110, -90, [build('own/tubes', 'faded', 'drab')]), untilTask: 9 },
    opened: {
      ...onWall(WINDOW.x, WINDOW.up + 36, [build('own/opened', 'coral', 'gold', 'rose')]),
      fromTask: 30,
    },
    bag: { ...stands(572, -306, [build('own/bag', 'coral', 'gold', 'blush')]), isInFront: true },
  },
};
