import {
  build,
  covers,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const EASEL = [-335, -86] as const;
/** Every easel holds Tom's canvas this high. */
const CANVAS = 54;

/** Three styles: bare birch and one red, a bohemian's wine and gold, pop art. */
export const design: RoomDesign = {
  space: spaces.attic,
  ruin: 'dust',
  light: 'left',
  view: 'street',
  shell: {
    walls: surface('plaster', 'white', 'snow', 'birch'),
    floor: surface('planks', 'birch'),
    ceiling: surface('boards', 'birch', 'honey', 'birch'),
  },
  people: { Doravi: [-70, -96], Robin: [64, -100] },
  guests: { Eve: [172, -120], Tom: [-306, -132], Sheikh: [-258, -112], Karima: [-400, -186] },
  things: {
    Floor: covers('floor', [
      surface('planks', 'birch', 'honey'),
      surface('herringbone', 'walnut', 'oak'),
      surface('checks', 'white', 'sky'),
    ]),
    Walls: covers('walls', [
      surface('plaster', 'mint', 'white', 'birch'),
      surface('damask/panel', 'wine', 'brick', 'walnut'),
      surface('dots', 'mustard', 'white', 'white'),
    ]),
    Windows: onWall(-92, 82, [
      build('own/atelierWindow', 'white'),
      build('own/archedWindow', 'walnut', 'gold'),
      build('own/roundWindow', 'coral', 'white'),
    ]),
    Turntable: stands(-238, -62, [
      build('own/recordPlayer', 'oak', 'white', 'coral'),
      build('decor/gramophone', 'wine', 'gold', 'walnut'),
      build('own/jukebox', 'coral', 'white', 'sky'),
    ]),
    Chair: stands(10, -62, [
      build('chair/wooden', 'oak', 'honey', 'coral'),
      build('chair/iron', 'dark', 'gold', 'wine'),
      build('chair/round', 'sky', 'white'),
    ]),
    Whatnot: stands(108, -50, [
      build('shelves/ladder', 'oak', 'white', 'coral'),
      build('cabinet/painted', 'walnut', 'gold', 'wine'),
      build('own/crateStand', 'mustard', 'coral', 'sky'),
    ]),
    Shelves: stands(238, -50, [
      build('own/canvasRack', 'oak', 'white', 'coral'),
      build('shelves/bookcase', 'walnut', 'wine', 'gold'),
      build('shelves/cubes', 'white', 'coral', 'sky'),
    ]),
    Statue: stands(350, -72, [
      build('statue/woman', 'white'),
      build('statue/bust', 'cream', 'walnut', 'gold'),
      build('statue/palette', 'sky', 'coral'),
    ]),
    Easel: stands(...EASEL, [
      build('own/easel', 'oak', 'honey', 'coral'),
      build('own/carvedEasel', 'walnut', 'gold', 'wine'),
      build('own/popEasel', 'coral', 'white', 'sky'),
    ]),
    BottomPlants: stands(-452, -128, [
      build('houseplant/monstera', 'coral', 'oak', 'coral'),
      build('houseplant/palm', 'gold', 'wine', 'gold'),
      build('houseplant/cactus', 'white', 'sky', 'mustard'),
    ]),
    Lanterns: stands(442, -128, [
      build('floorLamp/shade', 'mustard', 'oak', 'coral'),
      build('floorLamp/lighthouse', 'wine', 'gold', 'cream'),
      build('floorLamp/globe', 'white', 'coral', 'mustard'),
    ]),
    Installation: stands(
      320,
      -150,
      [
        build('own/frameTower', 'oak', 'coral', 'white'),
        build('own/birdTree', 'gold', 'walnut', 'wine'),
        build('own/soupTins', 'coral', 'white', 'sky'),
      ],
      { oldStays: false },
    ),
    Carpet: lies(0, -165, [
      build('carpet/striped', 'coral', 'white', 'white'),
      build('carpet/framed', 'wine', 'gold', 'brick'),
      build('carpet/star', 'sky', 'white', 'coral'),
    ]),
    TableDecor: stands(
      -448,
      -222,
      [
        build('own/brushes', 'oak', 'white', 'coral'),
        build('own/stillLife', 'walnut', 'gold', 'wine'),
        build('own/sprayCans', 'sky', 'coral', 'mustard'),
      ],
      { oldStays: false },
    ),
    Armchair: stands(
      455,
      -210,
      [
        build('armchair/square', 'mustard', 'oak', 'coral'),
        build('armchair/carved', 'wine', 'gold', 'gold'),
        build('armchair/round', 'sky', 'white', 'coral'),
      ],
      { faces: 'left' },
    ),
    Pillows: stands(
      300,
      -238,
      [
        build('pillows/round', 'coral', 'oak', 'white'),
        build('pillows/rolls', 'wine', 'gold', 'gold'),
        build('pillows/three', 'mustard', 'sky', 'coral'),
      ],
      { oldStays: false },
    ),
  },
  fixed: {
    rubbish: { ...stands(-250, -190, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 1 },
    partition: { ...stands(255, -49, [build('own/partition', 'brick', 'stone', 'cream')]), untilTask: 2 },
    beam: stands(-175, -46, [build('own/beams', 'oak', 'walnut')]),
    canvases: { ...stands(612, -318, [build('own/canvases', 'oak', 'white', 'sky')]), isInFront: true },
  },
  parts: {
    blank: onThing(...EASEL, CANVAS, [build('own/blank', 'white', 'birch')]),
    begun: onThing(...EASEL, CANVAS, [build('own/begun', 'white', 'birch')]),
    continued: onThing(...EASEL, CANVAS, [build('own/continued', 'white', 'birch')]),
    finished: onThing(...EASEL, CANVAS, [build('own/finished', 'gold', 'birch')]),
  },
};
