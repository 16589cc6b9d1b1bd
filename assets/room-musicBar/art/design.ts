import {
  type BuildLook,
  behind,
  build,
  covers,
  onThing,
  onWall,
  type RoomDesign,
  type Row,
  stands,
  surface,
} from '#assets/rooms/art/design';
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';

type Paints = readonly [PaintName, PaintName, PaintName];
/** Three evenings: a jazz club after midnight, a saloon at sundown, a beach bar with a band. */
const evenings: readonly Paints[] = [
  ['navy', 'gold', 'mustard'],
  ['brick', 'honey', 'cream'],
  ['teal', 'birch', 'coral'],
];
const looks = (names: readonly [string, string, string], paints = evenings) =>
  // Names with a slash are builds that all rooms share.
  names.map((name, i) =>
    build(name.includes('/') ? (name as BuildLook['build']) : `own/${name}`, ...paints[i]!),
  );

const STAGE = [40, -8] as const;
/** The height of the stage in centimetres. */
const STEP = 40;
const fresh = { before: 'nothing' } as const;
const onStage = (x: number, y: number, names: readonly [string, string, string], paints = evenings): Row =>
  onThing(x, y, STEP, looks(names, paints), fresh);

const BAR = [-372, -58] as const;
const TABLES = [24, -228] as const;
/** The scale of the tables before the stage, with their cloths and chairs. */
const SMALL = 0.84;
const CORNER = [364, -142] as const;

export const design: RoomDesign = {
  space: { ...spaces.box, floor: -5, ceiling: 262, left: -490, right: 490, vanish: 20, distance: 760 },
  ruin: 'flood',
  light: 'left',
  view: 'night',
  shell: {
    walls: surface('bricks', 'navy', 'blue', 'walnut'),
    floor: surface('planks', 'walnut', 'oak'),
    ceiling: surface('boards', 'dark', 'navy', 'walnut'),
  },
  darkness: {
    paint: 'navy',
    depth: 0.42,
    lights: [
      [40, 90, 330, 'mustard'],
      [-380, 60, 210, 'mustard'],
      [400, 0, 190],
      [20, -170, 380],
    ],
  },
  personHeight: 162,
  people: { Doravi: [-240, -175], Robin: [-107, -147], Amber: [261, -155] },
  guests: { Emily: [153, -181], Margo: [343, -178], Annette: [30, -155], Ravadu: [413, -149] },
  things: {
    Walls: covers(
      'walls',
      [
        surface('damask/panel', 'navy', 'blue', 'walnut'),
        surface('boards/panel', 'brick', 'copper', 'walnut'),
        surface('siding', 'teal', 'mint', 'birch'),
      ],
      { detail: 1 },
    ),
    Floor: covers(
      'floor',
      [surface('checks', 'wine'), surface('planks', 'honey', 'oak'), surface('deck', 'birch', 'sand')],
      { detail: 1 },
    ),
    StageBackdrop: onWall(STAGE[0], STEP, looks(['moonCloth', 'canyonCloth', 'palmCloth']), {
      ...fresh,
      detail: 1.25,
    }),
    BottleShelf: onWall(-386, 118, looks(['mirrorShelf', 'woodenShelf', 'boatShelf'])),
    Bottles: onWall(-386, 122, looks(['decanters', 'jugs', 'coconuts']), fresh),
    NeonSign: onWall(-386, 240, looks(['trebleNeon', 'bootNeon', 'birdNeon']), fresh),
    WallLamps: onWall(
      40,
      210,
      looks(
        ['fanLamps', 'lanternLamps', 'shellLamps'],
        [
          ['gold', 'navy', 'mustard'],
          ['copper', 'walnut', 'mustard'],
          ['coral', 'birch', 'white'],
        ],
      ),
    ),
    Decor: onWall(
      424,
      128,
      looks(
        ['framedStars', 'wantedStars', 'paintedStars'],
        [
          ['gold', 'cream', 'navy'],
          ['walnut', 'sand', 'brick'],
          ['white', 'coral', 'teal'],
        ],
      ),
      { size: 1.12 },
    ),
    StageFloor: onThing(
      ...STAGE,
      0,
      looks(
        ['decoStage', 'crateStage', 'bambooStage'],
        [
          ['honey', 'navy', 'gold'],
          ['oak', 'brick', 'honey'],
          ['sand', 'teal', 'coral'],
        ],
      ),
      { oldStays: true },
    ),
    StageCurtain: onThing(
      STAGE[0],
      -12,
      STEP,
      looks(
        ['velvetCurtain', 'ropeCurtain', 'beadCurtain'],
        [
          ['wine', 'gold', 'mustard'],
          ['brick', 'honey', 'cream'],
          ['coral', 'birch', 'mustard'],
        ],
      ),
      fresh,
    ),
    Spotlights: onThing(
      STAGE[0],
      -13,
      232,
      looks(
        ['canLights', 'wheelLights', 'floatLights'],
        [
          ['dark', 'gold', 'mustard'],
          ['walnut', 'copper', 'mustard'],
          ['coral', 'birch', 'teal'],
        ],
      ),
      fresh,
    ),
    Piano: onStage(
      -76,
      -20,
      ['piano/grand', 'piano/upright', 'piano/painted'],
      [
        ['dark', 'gold', 'navy'],
        ['walnut', 'honey', 'cream'],
        ['mint', 'birch', 'coral'],
      ],
    ),
    Drums: onStage(
      132,
      -16,
      ['jazzDrums', 'bongos', 'steelDrums'],
      [
        ['blue', 'gold', 'cream'],
        ['copper', 'walnut', 'cream'],
        ['coral', 'steel', 'white'],
      ],
    ),
    Saxophone: onStage(
      12,
      -18,
      ['goldSax', 'woodSax', 'mintSax'],
      [
        ['gold', 'dark', 'mustard'],
        ['copper', 'walnut', 'honey'],
        ['mint', 'birch', 'coral'],
      ],
    ),
    DoubleBass: onStage(
      -188,
      -24,
      ['roundBass', 'crateBass', 'slimBass'],
      [
        ['copper', 'dark', 'gold'],
        ['honey', 'walnut', 'brick'],
        ['coral', 'birch', 'teal'],
      ],
    ),
    Guitars: onStage(
      258,
      -24,
      ['electricGuitars', 'banjos', 'ukuleles'],
      [
        ['navy', 'gold', 'wine'],
        ['honey', 'copper', 'walnut'],
        ['coral', 'teal', 'mustard'],
      ],
    ),
    Microphone: onStage(
      54,
      -32,
      ['roundMic', 'ribbedMic', 'handMic'],
      [
        ['steel', 'gold', 'navy'],
        ['copper', 'walnut', 'cream'],
        ['white', 'birch', 'coral'],
      ],
    ),
    Bar: stands(...BAR, looks(['fanBar', 'barrelBar', 'thatchBar'])),
    BarStools: stands(
      BAR[0],
      -112,
      looks(
        ['roundStools', 'saddleStools', 'drumStools'],
        [
          ['copper', 'gold', 'mustard'],
          ['wine', 'walnut', 'cream'],
          ['coral', 'birch', 'white'],
        ],
      ),
    ),
    Sofa: stands(
      464,
      -130,
      [
        build('sofa/round', 'copper', 'gold', 'mustard'),
        build('sofa/square', 'wine', 'walnut'),
        build('sofa/carved', 'mint', 'birch', 'coral'),
      ],
      { faces: 'left', size: 0.82 },
    ),
    Armchairs: stands(
      340,
      -60,
      [
        build('armchair/round', 'copper', 'gold', 'mustard'),
        build('armchair/square', 'brick', 'walnut', 'cream'),
        build('armchair/carved', 'coral', 'birch', 'white'),
      ],
      { size: 0.8 },
    ),
    Table: stands(...CORNER, looks(['recordTable', 'caskTable', 'surfTable'])),
    Tablecloth: onThing(...CORNER, 50, looks(['roundCloth', 'checkCloth', 'leafCloth']), fresh),
    Tables: stands(...TABLES, looks(['footTables', 'barrelTables', 'drumTables']), {
      size: SMALL,
      oldStays: false,
    }),
    Linen: onThing(
      ...TABLES,
      72 * SMALL,
      looks(
        ['roundLinen', 'squareLinen', 'petalLinen'],
        [
          ['cream', 'gold', 'navy'],
          ['white', 'brick', 'honey'],
          ['coral', 'mint', 'white'],
        ],
      ),
      { ...fresh, size: SMALL },
    ),
    Chairs: stands(
      TABLES[0],
      behind(TABLES, 2),
      looks(
        ['clubChairs', 'ranchChairs', 'wickerChairs'],
        [
          ['copper', 'gold', 'mustard'],
          ['honey', 'walnut', 'brick'],
          ['birch', 'sand', 'coral'],
        ],
      ),
      { size: SMALL, oldStays: false },
    ),
  },
  fixed: {
    boxes: { ...stands(24, -205, [build('site/boxes', 'honey', 'white')]), fromTask: 2, untilTask: 24 },
    paints: {
      ...stands(220, -190, [build('site/paints', 'coral', 'navy', 'mustard')]),
      fromTask: 2,
      untilTask: 4,
    },
    arch: onThing(STAGE[0], -9, STEP - 6, [build('own/arch', 'walnut', 'gold', 'coral')], { detail: 1.25 }),
    door: onWall(334, 0, [build('own/door', 'wine', 'gold', 'mustard')]),
    lit: { ...onThing(STAGE[0], -10, STEP - 6, [build('own/lit', 'mustard')], { detail: 1 }), fromTask: 25 },
    rubbish: { ...stands(90, -100, [build('own/rubbish', 'shabby', 'faded')]), untilTask: 1 },
    hat: {
      ...stands(-600, -398, [build('own/hatChair', 'wine', 'gold', 'coral')], { size: 0.72 }),
      isInFront: true,
    },
  },
  parts: {
    oldBass: { ...onThing(-90, -22, STEP, [build('own/lyingBass', 'shabby', 'drab')]), untilTask: 11 },
    oldAmps: { ...onThing(130, -20, STEP, [build('own/oldAmps', 'drab', 'shabby')]), untilTask: 12 },
  },
};
