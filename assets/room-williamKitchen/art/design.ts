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

const COUNTER = [272, -60] as const;
const DESK = [232, -226] as const;
export const OVEN = [-385, -122] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: a ship's galley in white and sea blue, a trattoria in brick, a bright fish market. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -470, right: 470, vanish: -30, distance: 760 },
  ruin: 'soot',
  light: 'right',
  view: 'sea',
  shell: {
    walls: surface('smallTiles', 'white', 'snow', 'sky'),
    floor: surface('tiles', 'stone', 'snow'),
    ceiling: surface('plain', 'white'),
  },
  people: { Doravi: [-109, -95], Robin: [-227, -89], William: [74, -89] },
  personHeight: 172,
  things: {
    Floor: covers('floor', [
      surface('herringbone', 'honey', 'oak'),
      surface('flagstones', 'brick', 'copper'),
      surface('checks', 'cream', 'sand'),
    ]),
    Walls: covers('walls', [
      surface('smallTiles/panel', 'white', 'sky', 'blue'),
      surface('plaster/panel', 'sand', 'cream', 'brick'),
      surface('smallTiles', 'mint', 'teal', 'mustard'),
    ]),
    Ceiling: covers('ceiling', [
      surface('boards', 'white', 'snow', 'blue'),
      surface('planks', 'oak', 'walnut', 'walnut'),
      surface('plain', 'cream', 'white', 'mustard'),
    ]),
    KitchenSet: stands(...COUNTER, [
      build('own/galleySet', 'blue', 'gold', 'white'),
      build('own/woodenSet', 'oak', 'walnut', 'brick'),
      build('own/steelSet', 'steel', 'mustard', 'white'),
    ]),
    Stove: stands(COUNTER[0] - 8, inFrontOf(COUNTER), [
      build('stove/range', 'white', 'gold', 'coral'),
      build('stove/tiled', 'brick', 'gold', 'sand'),
      build('stove/glass', 'steel', 'white', 'mustard'),
    ]),
    Ventilation: onWall(COUNTER[0] - 8, 168, [
      build('hood/dome', 'gold', 'blue', 'white'),
      build('hood/mantel', 'sand', 'walnut', 'brick'),
      build('hood/box', 'steel', 'mustard', 'white'),
    ]),
    Sink: onThing(
      COUNTER[0] + 92,
      inFrontOf(COUNTER, 2),
      88,
      [
        build('sink/belfast', 'white', 'gold'),
        build('sink/copper', 'copper', 'gold'),
        build('sink/double', 'steel', 'teal', 'mustard'),
      ],
      fresh,
    ),
    Fridge: stands(
      462,
      -74,
      [
        build('fridge/round', 'coral', 'gold'),
        build('fridge/wooden', 'oak', 'walnut', 'sand'),
        build('fridge/double', 'mustard', 'steel', 'white'),
      ],
      { before: 'nothing' },
    ),
    SpiceRack: onWall(162, 142, [
      build('own/barRack', 'blue', 'gold'),
      build('own/crateRack', 'walnut', 'oak'),
      build('own/netRack', 'mustard', 'teal'),
    ]),
    Spices: onWall(
      162,
      147,
      [
        build('own/jars', 'coral', 'gold', 'coral'),
        build('own/herbs', 'brick', 'copper', 'mustard'),
        build('own/tins', 'teal', 'coral', 'white'),
      ],
      fresh,
    ),
    Pans: onWall(COUNTER[0] + 94, 138, [
      build('own/panRow', 'gold', 'copper', 'blue'),
      build('own/panBoard', 'walnut', 'dark', 'copper'),
      build('own/panFish', 'teal', 'steel', 'mustard'),
    ]),
    PizzaOven: stands(
      ...OVEN,
      [
        build('own/bellOven', 'blue', 'gold', 'white'),
        build('own/brickOven', 'brick', 'sand', 'walnut'),
        build('own/whaleOven', 'teal', 'white', 'mustard'),
      ],
      { before: build('own/rustyOven', 'drab', 'shabby', 'faded'), oldStays: false },
    ),
    WorkDesk: stands(
      ...DESK,
      [
        build('own/galleyDesk', 'white', 'blue', 'gold'),
        build('own/butcherDesk', 'walnut', 'oak', 'brick'),
        build('own/marketDesk', 'steel', 'teal', 'mustard'),
      ],
      { oldStays: false },
    ),
    Cookware: onThing(
      DESK[0] + 92,
      inFrontOf(DESK, 2),
      90,
      [
        build('own/soupPot', 'coral', 'white', 'blue'),
        build('own/clayPots', 'copper', 'brick', 'sand'),
        build('own/steamer', 'steel', 'mustard', 'teal'),
      ],
      fresh,
    ),
    Ingredients: onThing(
      DESK[0] - 48,
      inFrontOf(DESK, 2),
      90,
      [
        build('own/fishPlate', 'white', 'sky'),
        build('own/pizzaBoard', 'oak', 'sand'),
        build('own/iceTray', 'snow', 'steel'),
      ],
      fresh,
    ),
    Decor: stands(-305, -222, [
      build('own/anchorBarrel', 'coral', 'gold', 'white'),
      build('own/wineBarrel', 'walnut', 'copper', 'brick'),
      build('own/gullCrate', 'mustard', 'teal', 'white'),
    ]),
    Clock: onWall(-18, 178, [
      build('own/shipClock', 'gold', 'blue', 'white'),
      build('own/pizzaClock', 'copper', 'walnut', 'sand'),
      build('own/fishClock', 'teal', 'mustard', 'white'),
    ]),
    Lamps: hangs(28, -130, [
      build('own/bearLamps', 'coral', 'blue', 'white'),
      build('own/onionLamps', 'copper', 'walnut', 'mustard'),
      build('own/buoyLamps', 'gold', 'white', 'teal'),
    ]),
  },
  fixed: {
    boxes: {
      ...stands(-385, -122, [build('site/boxes', 'honey', 'white')]),
      fromTask: 7,
      untilTask: 19,
    },
    crates: {
      ...stands(232, -205, [build('site/crates', 'birch', 'oak', 'coral')]),
      fromTask: 13,
      untilTask: 21,
    },
    wheelWindow: onWall(-168, 172, [build('own/wheelWindow', 'walnut', 'gold')]),
    firstPan: { ...onWall(74, 180, [build('own/firstPan', 'dark', 'gold')]), fromTask: 15 },
    dishes: { ...stands(300, -190, [build('own/dishes', 'faded', 'drab')]), untilTask: 4 },
    oldOven: { ...stands(...OVEN, [build('own/rustyOven', 'drab', 'shabby', 'faded')]), untilTask: 7 },
    oldTools: { ...stands(-92, -200, [build('own/oldTools', 'shabby', 'drab')]), untilTask: 10 },
    oldEquipment: { ...stands(462, -74, [build('fridge/round', 'faded', 'drab')]), untilTask: 11 },
    oldPans: { ...stands(180, -160, [build('own/oldPans', 'shabby', 'drab')]), untilTask: 13 },
    bricks: { ...stands(...OVEN, [build('own/ovenFoot', 'brick', 'sand')]), fromTask: 19, untilTask: 20 },
    fog: { ...onThing(262, -62, 196, [build('own/fog', 'white')]), untilTask: 6 },
    splashes: { ...onWall(-304, 150, [build('own/splashes', 'brick', 'mustard')]), untilTask: 14 },
    moreSplashes: { ...onWall(72, 134, [build('own/splashes', 'mustard', 'drab')]), untilTask: 14 },
    leak: { ...stands(-18, -158, [build('own/leak', 'steel', 'water')]), untilTask: 16 },
    rope: { ...stands(-560, -290, [build('own/rope', 'sand', 'honey')]), isInFront: true },
  },
  parts: {
    flame: onThing(OVEN[0], OVEN[1], 66, [build('own/flame', 'mustard')]),
  },
};
