import {
  type BuildLook,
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

const SOFA = [-405, -122] as const;
const SIDE = [-468, -212] as const;
const TABLE = [-285, -228] as const;
const fresh = { before: 'nothing' } as const;
/** Small things on a table, a little in front of its middle. */
const on = ([x, y]: readonly [number, number], up: number, looks: readonly BuildLook[]) =>
  onThing(x, y - 1, up, looks, fresh);
/** Things of the former tenant, which disappear task by task. */
const old = (...look: Parameters<typeof build>): BuildLook => ({ ...build(...look), isOld: true });

/** Three styles: black and jade under one red lamp, a white cloud, copper and night blue. */
export const design: RoomDesign = {
  space: { ...spaces.box, distance: 760, ceiling: 240 },
  ruin: 'dust',
  light: 'right',
  view: 'dusk',
  shell: {
    walls: surface('concrete', 'stone', 'cream', 'dark'),
    floor: surface('concrete', 'stone'),
    ceiling: surface('plain', 'stone'),
  },
  people: { Doravi: [-185, -112], Robin: [118, -98], Cheng: [238, -114] },
  things: {
    Windows: onWall(-70, 26, [
      build('own/blackWindows', 'dark', 'white'),
      build('own/softWindows', 'white', 'birch'),
      build('own/copperWindows', 'copper', 'navy'),
    ]),
    Floor: covers(
      'floor',
      [
        surface('herringbone', 'oak', 'honey'),
        surface('planks', 'birch', 'white'),
        surface('herringbone', 'walnut', 'copper'),
      ],
      { detail: 1 },
    ),
    Walls: covers(
      'walls',
      [
        surface('plain', 'teal', 'green', 'dark'),
        surface('plaster', 'white', 'cream', 'birch'),
        surface('boards', 'navy', 'blue', 'copper'),
      ],
      { detail: 1 },
    ),
    Ceiling: covers('ceiling', [
      surface('plain', 'dark', 'green', 'green'),
      surface('plain', 'white', 'birch', 'birch'),
      surface('boards', 'navy', 'walnut', 'copper'),
    ]),
    Curtains: onWall(
      -70,
      26,
      [
        build('own/silkCurtains', 'cream', 'dark', 'gold'),
        build('own/sheerCurtains', 'white', 'birch', 'cream'),
        build('own/silkCurtains', 'navy', 'copper', 'gold'),
      ],
      { ...fresh, detail: 1.25 },
    ),
    WallDecor: onWall(
      -372,
      148,
      [
        build('own/jadeDisc', 'white', 'gold'),
        build('own/branch', 'green', 'walnut', 'blush'),
        build('own/moons', 'copper', 'gold'),
      ],
      fresh,
    ),
    Door: onWall(262, 0, [
      build('own/slidingDoor', 'dark', 'white', 'gold'),
      build('own/slidingDoor', 'white', 'birch', 'cream'),
      build('own/slidingDoor', 'navy', 'copper', 'gold'),
    ]),
    Lamps: hangs(
      -40,
      -95,
      [
        build('own/redLamp', 'coral', 'gold'),
        build('own/paperMoons', 'white', 'birch'),
        build('own/copperBells', 'copper', 'navy'),
      ],
      fresh,
    ),
    Bar: stands(
      412,
      -82,
      [
        build('own/bar', 'dark', 'white', 'gold'),
        build('own/bar', 'white', 'birch', 'cream'),
        build('own/bar', 'navy', 'copper', 'gold'),
      ],
      fresh,
    ),
    Instrument: stands(
      -262,
      -66,
      [
        build('own/zither', 'dark', 'gold', 'coral'),
        build('piano/upright', 'white', 'birch', 'cream'),
        build('harp/gold', 'copper', 'gold'),
      ],
      fresh,
    ),
    Statue: stands(
      62,
      -54,
      [
        build('own/horse', 'dark', 'white', 'gold'),
        build('own/pebbles', 'white', 'birch'),
        build('own/heron', 'navy', 'copper'),
      ],
      fresh,
    ),
    Plant: stands(
      172,
      -54,
      [
        build('own/bonsai', 'dark', 'white', 'coral'),
        build('houseplant/ficus', 'white', 'birch', 'cream'),
        build('houseplant/monstera', 'copper', 'navy', 'gold'),
      ],
      fresh,
    ),
    Carpet: lies(
      -20,
      -165,
      [
        build('carpet/round', 'cream', 'gold', 'coral'),
        build('carpet/framed', 'white', 'birch', 'cream'),
        build('carpet/striped', 'navy', 'copper', 'blue'),
      ],
      fresh,
    ),
    Sofa: stands(
      ...SOFA,
      [
        build('sofa/square', 'dark', 'gold', 'white'),
        build('sofa/round', 'white', 'birch', 'cream'),
        build('sofa/carved', 'navy', 'copper', 'copper'),
      ],
      { ...fresh, faces: 'right' },
    ),
    SofaPillows: onThing(
      SOFA[0],
      inFrontOf(SOFA),
      46,
      [
        build('pillows/three', 'coral', 'gold', 'mint'),
        build('pillows/round', 'blush', 'white', 'birch'),
        build('pillows/rolls', 'copper', 'gold', 'gold'),
      ],
      { ...fresh, faces: 'right' },
    ),
    SideTable: stands(
      ...SIDE,
      [
        build('own/cube', 'dark', 'white', 'gold'),
        build('own/cube', 'white', 'birch', 'cream'),
        build('own/cube', 'navy', 'copper', 'gold'),
      ],
      fresh,
    ),
    TableItems: on(SIDE, 48, [
      build('own/fishBowl', 'sky', 'coral'),
      build('vase/tulips', 'white', 'birch', 'cream'),
      build('own/stones', 'copper', 'navy'),
    ]),
    Table: stands(
      ...TABLE,
      [
        build('own/lowTable', 'dark', 'white', 'gold'),
        build('own/lowTable', 'birch', 'white', 'cream'),
        build('own/lowTable', 'walnut', 'copper', 'gold'),
      ],
      fresh,
    ),
    TableItems2: on([TABLE[0] - 36, TABLE[1]], 38, [
      build('own/go', 'honey', 'dark', 'white'),
      build('books/pile', 'white', 'birch', 'blush'),
      build('own/candles', 'copper', 'gold'),
    ]),
    // On the carpet, as the table comes later.
    TeaSet: stands(
      -24,
      -190,
      [
        build('own/tea', 'white', 'gold'),
        build('own/tea', 'green', 'birch'),
        build('own/tea', 'navy', 'copper'),
      ],
      fresh,
    ),
    Armchair: stands(
      392,
      -190,
      [
        build('armchair/square', 'white', 'gold', 'coral'),
        build('armchair/round', 'green', 'birch', 'blush'),
        build('armchair/carved', 'copper', 'navy', 'gold'),
      ],
      { ...fresh, faces: 'left' },
    ),
    Ottoman: stands(
      292,
      -236,
      [
        build('pouf/round', 'coral', 'gold'),
        build('pouf/cube', 'cream', 'birch', 'white'),
        build('pouf/round', 'navy', 'copper'),
      ],
      fresh,
    ),
    FloorLamp: stands(
      470,
      -142,
      [
        build('floorLamp/globe', 'dark', 'gold', 'cream'),
        build('floorLamp/shade', 'white', 'birch', 'cream'),
        build('floorLamp/lighthouse', 'copper', 'navy', 'gold'),
      ],
      fresh,
    ),
  },
  fixed: {
    boxes: { ...stands(-5, -110, [build('own/boxes', 'oak', 'birch', 'sky')]), untilTask: 1 },
    oldCurtains: {
      ...onWall(-70, 26, [old('own/silkCurtains', 'plum', 'oak', 'mustard')], { detail: 1.25 }),
      untilTask: 2,
    },
    oldDecor: { ...onWall(-372, 148, [old('painting/flowers', 'oak', 'rose')]), untilTask: 5 },
    oldLamps: { ...hangs(-40, -95, [old('chandelier/ring', 'copper', 'oak', 'cream')]), untilTask: 11 },
    oldOttoman: { ...stands(292, -236, [old('pouf/cube', 'plum', 'oak', 'rose')]), untilTask: 13 },
    oldSofa: {
      ...stands(...SOFA, [old('sofa/carved', 'plum', 'oak', 'mustard')], { faces: 'right' }),
      untilTask: 14,
    },
    oldPlant: { ...stands(172, -54, [build('houseplant/withered', 'shabby', 'drab')]), untilTask: 15 },
    oldCarpet: { ...lies(-20, -165, [old('carpet/patches', 'plum', 'mustard', 'brick')]), untilTask: 16 },
    oldArmchair: {
      ...stands(-152, -236, [old('armchair/carved', 'plum', 'oak', 'mustard')], { faces: 'left' }),
      untilTask: 31,
    },
    oldTable: { ...stands(...TABLE, [old('coffeeTable/round', 'oak', 'walnut')]), untilTask: 31 },
    // It is cut off by the corner of the picture.
    cupboard: { ...stands(-640, -330, [build('own/cube', 'dark', 'gold', 'coral')]), isInFront: true },
  },
};
