import { build, covers, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const FOUNTAIN = [0, -95] as const;
const TABLE = [-345, -190] as const;

/** Three styles: turquoise and white, peach and brick red, sand and blue. */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'sand',
  light: 'left',
  view: 'desert',
  shell: { floor: surface('sand', 'sand') },
  people: { Doravi: [-172, -206], Robin: [160, -206], Sheikh: [312, -172] },
  things: {
    Floor: covers('floor', [
      surface('mosaic', 'mint', 'teal'),
      surface('flagstones', 'peach', 'cream'),
      surface('checks', 'sand', 'sky'),
    ]),
    Facade: stands(
      0,
      30,
      [
        build('own/domes', 'teal', 'gold', 'teal'),
        build('own/towers', 'peach', 'brick', 'wine'),
        build('own/roofGarden', 'sand', 'walnut', 'blue'),
      ],
      { up: 255, oldStays: true },
    ),
    Walls: stands(
      0,
      28,
      [
        build('own/pointedArcade', 'white', 'gold', 'teal'),
        build('own/stripedArcade', 'peach', 'cream', 'brick'),
        build('own/latticeArcade', 'sand', 'walnut', 'blue'),
      ],
      { oldStays: true },
    ),
    Windows: stands(
      0,
      27,
      [
        build('own/starWindows', 'teal', 'gold'),
        build('own/latticeWindows', 'brick', 'cream'),
        build('own/shutterWindows', 'blue', 'walnut'),
      ],
      { up: 262, oldStays: true },
    ),
    Pillars: stands(
      0,
      5,
      [
        build('own/smoothPillars', 'white', 'gold', 'teal'),
        build('own/twistedPillars', 'peach', 'cream', 'coral'),
        build('own/tiledPillars', 'sand', 'walnut', 'blue'),
      ],
      { oldStays: true },
    ),
    FountainPartA: stands(
      ...FOUNTAIN,
      [
        build('fountain/clover', 'white', 'gold', 'teal'),
        build('fountain/bowl', 'peach', 'brick', 'cream'),
        build('fountain/square', 'sand', 'walnut', 'blue'),
      ],
      { oldStays: true },
    ),
    FountainPartB: onThing(
      ...FOUNTAIN,
      28,
      [
        build('fountain/column', 'white', 'gold'),
        build('fountain/fish', 'peach', 'brick'),
        build('fountain/pots', 'copper', 'walnut', 'blue'),
      ],
      { before: 'nothing' },
    ),
    FountainPartC: onThing(
      ...FOUNTAIN,
      100,
      [
        build('fountain/top-flower', 'gold', 'teal', 'gold'),
        build('fountain/top-bird', 'copper'),
        build('fountain/top-ball', 'blue', 'walnut', 'gold'),
      ],
      { before: 'nothing' },
    ),
    Carpet: lies(-365, -200, [
      build('carpet/framed', 'coral', 'gold', 'gold'),
      build('carpet/patches', 'wine', 'coral', 'cream'),
      build('carpet/striped', 'blue', 'sand', 'mustard'),
    ]),
    Table: stands(...TABLE, [
      build('sideTable/carved', 'gold', 'gold', 'teal'),
      build('coffeeTable/round', 'copper', 'brick'),
      build('coffeeTable/chest', 'walnut', 'gold'),
    ]),
    Chair: stands(
      -462,
      -160,
      [
        build('own/divan', 'coral', 'gold', 'gold'),
        build('own/divan', 'wine', 'brick', 'coral'),
        build('own/divan', 'blue', 'walnut', 'mustard'),
      ],
      { oldStays: false },
    ),
    Decor: stands(
      255,
      -125,
      [
        build('own/coffeePot', 'coral', 'gold', 'mint'),
        build('own/jars', 'brick', 'cream', 'peach'),
        build('own/sundial', 'sand', 'gold', 'blue'),
      ],
      { oldStays: false },
    ),
    Flowers: stands(-160, -30, [
      build('planter/boxes', 'copper', 'gold', 'rose'),
      build('planter/pots', 'brick', 'copper', 'coral'),
      build('planter/lavender', 'sand', 'walnut', 'blue'),
    ]),
    Lanterns: stands(
      -300,
      -70,
      [
        build('own/brassLamp', 'gold', 'gold'),
        build('own/fireBowl', 'copper', 'dark'),
        build('own/towerLamp', 'blue', 'walnut', 'mustard'),
      ],
      { oldStays: false },
    ),
    BottomPlants: stands(455, -75, [
      build('houseplant/palm', 'coral', 'teal', 'gold'),
      build('houseplant/monstera', 'brick', 'cream', 'copper'),
      build('houseplant/ficus', 'blue', 'walnut', 'gold'),
    ]),
    Pet: stands(
      390,
      -205,
      [
        build('own/falcon', 'walnut', 'gold'),
        build('own/camel', 'wine', 'gold'),
        build('own/tortoise', 'grass', 'sand', 'stone'),
      ],
      { before: 'nothing' },
    ),
  },
  fixed: {
    palm: stands(-640, -20, [build('own/palm', 'copper')]),
    // At the edge of the picture: little more than a leaf is in sight.
    leaf: { ...stands(618, -290, [build('own/palm', 'teal')], { size: 0.8 }), isInFront: true },
  },
  parts: { jet: onThing(...FOUNTAIN, 122, [build('water/jet', 'sky')]) },
};
