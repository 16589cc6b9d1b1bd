import {
  behind,
  build,
  covers,
  hangs,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** `y` of things that stand in the counter's row, with their backs at the wall. */
const ROW = -56.4;
/** The counter's height in centimetres. */
const COUNTER = 88;
/** `x` of the stove and the sink. */
const [STOVE, SINK] = [-88, 18];
const BAR = [-430, -130] as const;
const TABLE = [395, -140] as const;

/** Three styles: mint and marble, a farmhouse in copper, a blue bistro. */
export const design: RoomDesign = {
  space: spaces.corner,
  ruin: 'soot',
  light: 'left',
  view: 'garden',
  shell: { ceiling: surface('plain', 'white') },
  people: { Doravi: [-150, -182], Robin: [106, -92], Amber: [222, -122], Ravadu: [-282, -152] },
  things: {
    Floor: covers('floor', [
      surface('herringbone', 'honey', 'oak'),
      surface('flagstones', 'peach'),
      surface('checks', 'white', 'navy'),
    ]),
    Walls: covers('walls', [
      surface('plain/panel', 'peach', 'white'),
      surface('plaster', 'cream', 'peach', 'oak'),
      surface('stripes', 'sky', 'white', 'navy'),
    ]),
    WallTiles: onWall(
      STOVE,
      COUNTER,
      [
        build('own/metroTiles', 'white', 'teal', 'teal'),
        build('own/squareTiles', 'cream', 'copper', 'copper'),
        build('own/slabTiles', 'white', 'gold', 'sky'),
      ],
      { oldStays: false },
    ),
    Windows: onWall(SINK, 118, [
      build('own/bars', 'white', 'teal', 'gold'),
      build('own/shutters', 'white', 'copper', 'honey'),
      build('own/arched', 'navy', 'gold', 'white'),
    ]),
    UpperSet: onWall(
      -192,
      152,
      [
        build('own/framedCupboard', 'teal', 'gold', 'white'),
        build('own/shelves', 'honey', 'copper', 'brick'),
        build('own/smoothCupboard', 'navy', 'gold', 'white'),
      ],
      { oldStays: false },
    ),
    Hood: onWall(
      STOVE,
      152,
      [
        build('hood/dome', 'white', 'gold'),
        build('hood/mantel', 'cream', 'honey', 'copper'),
        build('hood/box', 'gold', 'navy'),
      ],
      { size: 1.1, oldStays: false },
    ),
    Fridge: stands(
      -285,
      ROW,
      [
        build('fridge/round', 'coral', 'gold'),
        build('fridge/wooden', 'honey', 'copper', 'cream'),
        build('fridge/double', 'steel', 'gold', 'navy'),
      ],
      { size: 0.94 },
    ),
    LowerSet: stands(STOVE, ROW, [
      build('own/framedCounter', 'teal', 'gold', 'white'),
      build('own/openCounter', 'honey', 'oak', 'copper'),
      build('own/smoothCounter', 'navy', 'gold', 'white'),
    ]),
    Stove: stands(STOVE, ROW, [
      build('stove/range', 'white', 'gold', 'teal'),
      build('stove/tiled', 'cream', 'gold', 'copper'),
      build('stove/glass', 'steel', 'gold', 'navy'),
    ]),
    Sink: onThing(SINK, ROW, COUNTER, [
      build('sink/belfast', 'white', 'gold'),
      build('sink/copper', 'copper', 'copper'),
      build('sink/double', 'steel', 'gold', 'dark'),
    ]),
    CoffeeMaker: onThing(-215, ROW, COUNTER, [
      build('coffeeMaker/machine', 'white', 'gold', 'teal'),
      build('coffeeMaker/moka', 'copper', 'walnut', 'honey'),
      build('coffeeMaker/siphon', 'gold', 'navy', 'walnut'),
    ]),
    Utensils: onThing(
      -152,
      ROW,
      COUNTER,
      [
        build('utensils/jar', 'coral', 'gold', 'white'),
        build('utensils/knives', 'oak', 'copper', 'steel'),
        build('utensils/mixer', 'navy', 'steel', 'gold'),
      ],
      { before: 'nothing' },
    ),
    Carpet: lies(0, -165, [
      build('carpet/framed', 'coral', 'white', 'white'),
      build('carpet/patches', 'copper', 'honey', 'cream'),
      build('carpet/striped', 'white', 'gold', 'navy'),
    ]),
    Table: stands(...BAR, [
      build('own/marbleBar', 'teal', 'gold', 'white'),
      build('own/butcherBar', 'honey', 'oak', 'copper'),
      build('own/roundBar', 'navy', 'gold', 'white'),
    ]),
    Chair: stands(-415, -188, [
      build('own/brassStools', 'white', 'gold', 'coral'),
      build('own/woodenStools', 'honey', 'oak', 'copper'),
      build('own/barChairs', 'sky', 'gold', 'gold'),
    ]),
    Food: onThing(
      ...BAR,
      95,
      [build('own/breakfast', 'white'), build('own/bread', 'honey'), build('own/pastry', 'white', 'gold')],
      { before: 'nothing' },
    ),
    Armchair: stands(TABLE[0], behind(TABLE), [
      build('own/ironChairs', 'gold', 'white', 'coral'),
      build('own/woodenChairs', 'honey', 'oak', 'copper'),
      build('own/roundChairs', 'navy', 'gold'),
    ]),
    Table2: stands(...TABLE, [
      build('table/round', 'white', 'gold'),
      build('table/box', 'honey', 'oak'),
      build('table/cloth', 'white', 'gold', 'navy'),
    ]),
    TableDecor: onThing(
      ...TABLE,
      75,
      [build('treat/fruit', 'gold'), build('treat/picnic', 'copper'), build('treat/cake', 'sky')],
      { before: 'nothing' },
    ),
    Flowers: stands(170, -62, [
      build('vase/tulips', 'coral', 'gold', 'teal'),
      build('vase/sunflowers', 'copper', 'oak', 'honey'),
      build('vase/roses', 'navy', 'gold'),
    ]),
    Lamps: stands(472, -70, [
      build('floorLamp/globe', 'white', 'gold'),
      build('lantern/jars', 'walnut', 'oak', 'copper'),
      build('floorLamp/shade', 'navy', 'gold'),
    ]),
    Chandelier: hangs(130, -110, [
      build('chandelier/ring', 'gold', 'gold', 'teal'),
      build('chandelier/iron', 'copper', 'oak', 'cream'),
      build('chandelier/candles', 'gold', 'gold', 'navy'),
    ]),
  },
  fixed: {
    alcove: { ...onWall(300, 0, [build('own/alcove', 'teal', 'white', 'gold')]), fromTask: 2 },
    wall: { ...onWall(300, 0, [build('own/wall', 'brick', 'stone')]), untilTask: 2 },
    frame: onWall(300, 0, [build('own/frame', 'white', 'gold')]),
    rubble: { ...stands(265, -95, [build('own/rubble', 'brick')]), untilTask: 2 },
    herbs: onThing(-446, -100, 150, [build('own/herbs', 'gold')], { faces: 'right' }),
    shopping: { ...stands(-585, -300, [build('own/shopping', 'honey')], { size: 0.85 }), isInFront: true },
  },
};
