import { build, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const FOUNTAIN = [0, -85] as const;

/** Three styles: a village, a painter's south, a fairy tale. */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'ivy',
  light: 'left',
  view: 'hills',
  shell: { floor: surface('lawn', 'grass') },
  people: {
    Doravi: [-172, -165],
    Robin: [130, -194],
    Tom: [322, -178],
    Annette: [-262, -142],
    Eve: [212, -172],
  },
  things: {
    Facade: stands(
      -215,
      15,
      [
        build('facade/cottage', 'lilac', 'white', 'copper'),
        build('facade/tiled', 'peach', 'white', 'brick'),
        build('facade/studio', 'cream', 'white', 'plum'),
      ],
      { oldStays: true, size: 1.1 },
    ),
    Fence: stands(
      60,
      42,
      [
        build('fence/pickets', 'white', 'birch', 'sky'),
        build('fence/stones', 'peach', 'brick', 'cream'),
        build('fence/hedge', 'green', 'walnut'),
      ],
      { oldStays: true, size: 1.7 },
    ),
    Pavilion: stands(
      370,
      -10,
      [
        build('pavilion/wooden', 'white', 'lilac', 'copper'),
        build('pavilion/tent', 'cream', 'copper', 'coral'),
        build('pavilion/greenhouse', 'white', 'blush', 'lilac'),
      ],
      { oldStays: true },
    ),
    Path: lies(
      -190,
      -95,
      [
        build('path/boards', 'copper', 'white'),
        build('path/bricks', 'brick', 'cream'),
        build('path/slabs', 'white', 'oak', 'lilac'),
      ],
      { oldStays: true },
    ),
    FountainPartA: stands(
      ...FOUNTAIN,
      [
        build('fountain/bowl', 'steel', 'white', 'white'),
        build('fountain/square', 'peach', 'brick', 'teal'),
        build('fountain/clover', 'white', 'lilac', 'blush'),
      ],
      { oldStays: true },
    ),
    FountainPartB: onThing(
      ...FOUNTAIN,
      28,
      [
        build('fountain/column', 'steel', 'white'),
        build('fountain/pots', 'copper', 'brick', 'teal'),
        build('fountain/fish', 'blush', 'white'),
      ],
      { before: 'nothing' },
    ),
    FountainPartC: onThing(
      ...FOUNTAIN,
      100,
      [
        build('fountain/top-ball', 'steel', 'white', 'gold'),
        build('fountain/top-bird', 'copper'),
        build('fountain/top-flower', 'white'),
      ],
      { before: 'nothing' },
    ),
    Table: stands(
      -400,
      -150,
      [
        build('table/box', 'white', 'lilac'),
        build('table/round', 'teal', 'copper'),
        build('table/cloth', 'oak', 'white', 'lilac'),
      ],
      { oldStays: false },
    ),
    Chair: stands(
      -305,
      -165,
      [
        build('chair/wooden', 'white', 'white', 'coral'),
        build('chair/iron', 'teal', 'copper', 'coral'),
        build('chair/round', 'lilac', 'white'),
      ],
      { oldStays: false },
    ),
    GardenFigure: stands(215, -95, [
      build('statue/bust', 'white', 'steel', 'green'),
      build('statue/palette', 'copper', 'peach'),
      build('statue/woman', 'white', 'lilac'),
    ]),
    Decor: stands(
      446,
      -75,
      [
        build('decor/birdhouse', 'copper', 'white', 'coral'),
        build('decor/gramophone', 'walnut', 'gold', 'dark'),
        build('decor/swing', 'white', 'plum', 'lilac'),
      ],
      { before: 'nothing' },
    ),
    Lanterns: stands(
      -130,
      -60,
      [
        build('lantern/street', 'plum', 'white'),
        build('lantern/jars', 'walnut', 'oak', 'teal'),
        build('lantern/paper', 'white', 'plum', 'blush'),
      ],
      { oldStays: false },
    ),
    OutdoorPlants: stands(110, -20, [
      build('planter/boxes', 'copper', 'white', 'coral'),
      build('planter/lavender', 'white', 'oak', 'teal'),
      build('planter/pots', 'lilac', 'white', 'rose'),
    ]),
    Piano: stands(-456, -60, [
      build('piano/upright', 'white', 'white'),
      build('piano/painted', 'teal', 'copper', 'mustard'),
      build('piano/grand', 'oak', 'gold', 'lilac'),
    ]),
    Easel: stands(395, -170, [
      build('easel/tripod', 'white', 'walnut', 'white'),
      build('easel/studio', 'copper', 'teal', 'cream'),
      build('easel/table', 'oak', 'lilac', 'oak'),
    ]),
  },
  fixed: {
    tree: stands(590, 5, [build('tree/round', 'green', 'walnut', 'coral')], { size: 1.5 }),
    lavender: { ...stands(-560, -275, [build('own/lavender', 'lilac', 'copper', 'plum')]), isInFront: true },
    pit: { ...lies(-8, -206, [build('own/pit', 'walnut')]), untilTask: 1 },
  },
  parts: { jet: onThing(...FOUNTAIN, 122, [build('water/jet', 'sky')]) },
};
