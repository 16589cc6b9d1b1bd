import {
  build,
  covers,
  hangs,
  onThing,
  onWall,
  type RoomDesign,
  type Row,
  stands,
  surface,
} from '#assets/rooms/art/design';
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';

const STAGE = [0, -44] as const;
/** Pixels per unit, for things as wide as the stage. */
const SOFT = 1;
type Paints = readonly [PaintName, PaintName, PaintName];
/** Three plays: lovers under the moon, a tale of the wood, a sea voyage. */
const plays: readonly Paints[] = [
  ['wine', 'gold', 'blush'],
  ['green', 'copper', 'mustard'],
  ['navy', 'birch', 'coral'],
];
const looks = (names: readonly [string, string, string], paints = plays) =>
  names.map((name, i) => build(`own/${name}`, ...paints[i]!));

/** All parts of the stage share its place, and are drawn around it. Only `proscenium` is further back. */
const onStage = (
  names: readonly [string, string, string],
  options: Parameters<typeof stands>[3] = {},
  paints = plays,
): Row =>
  onThing(STAGE[0], STAGE[1], 0, looks(names, paints), { before: 'nothing', detail: SOFT, ...options });

const oldStays = { oldStays: true, before: 'old' } as const;

export const design: RoomDesign = {
  space: { ...spaces.stage, left: -470, right: 470, floor: -40, ceiling: 268 },
  ruin: 'dust',
  light: 'left',
  view: 'night',
  shell: {
    walls: surface('plain', 'wine', 'brick', 'walnut'),
    floor: surface('planks', 'walnut', 'brick'),
    ceiling: surface('boards', 'walnut', 'dark', 'gold'),
  },
  darkness: {
    paint: 'wine',
    depth: 0.5,
    lights: [
      [0, 70, 430, 'mustard'],
      [-400, 70, 170],
      [400, 70, 170],
      [0, -160, 380],
    ],
  },
  personHeight: 134,
  people: { Doravi: [21, -78], Robin: [112, -72] },
  guests: { Margo: [-87, -80], Diego: [-173, -70], Amber: [197, -74], Eve: [-235, -84] },
  things: {
    Walls: covers('walls', [
      surface('damask/panel', 'teal', 'mint', 'gold'),
      surface('boards/panel', 'green', 'sage', 'copper'),
      surface('stripes/panel', 'navy', 'blue', 'birch'),
    ]),
    Backstage: onStage(['nightCloth', 'forestCloth', 'palaceCloth'], {}, [
      ['navy', 'gold', 'cream'],
      ['mint', 'copper', 'sage'],
      ['peach', 'gold', 'coral'],
    ]),
    Floor: onStage(['boardsOnStage', 'boardsOnStage', 'boardsOnStage'], {}, [
      ['honey', 'gold', 'oak'],
      ['walnut', 'copper', 'dark'],
      ['birch', 'white', 'honey'],
    ]),
    StageScenery: onStage(['balconySet', 'treeSet', 'shipSet'], {}, [
      ['cream', 'gold', 'rose'],
      ['green', 'walnut', 'mustard'],
      ['oak', 'gold', 'white'],
    ]),
    StageScenery2: onStage(['benchSet', 'campSet', 'throneSet']),
    StageScenery3: onStage(['moonSet', 'cloudSet', 'shieldSet'], {}, [
      ['cream', 'gold', 'mustard'],
      ['snow', 'steel', 'mustard'],
      ['blue', 'gold', 'gold'],
    ]),
    StageCurtain: onStage(['bowCurtain', 'fringeCurtain', 'pointCurtain'], oldStays, [
      ['coral', 'gold', 'mustard'],
      ['green', 'copper', 'mustard'],
      ['blue', 'gold', 'cream'],
    ]),
    StageLights: onThing(STAGE[0], STAGE[1], 236, looks(['spots', 'lanternRow', 'starRow']), {
      before: 'nothing',
    }),
    Columns: onStage(['scrollColumns', 'palmColumns', 'ringColumns'], oldStays, [
      ['cream', 'gold', 'gold'],
      ['sage', 'copper', 'green'],
      ['white', 'birch', 'blue'],
    ]),
    Balcony: onStage(['goldBoxes', 'starBoxes', 'plainBoxes'], oldStays, [
      ['cream', 'gold', 'wine'],
      ['green', 'copper', 'walnut'],
      ['white', 'birch', 'navy'],
    ]),
    Seats: onStage(['boxSeats', 'archSeats', 'sofaSeats']),
    WallSconces: onStage(['sconces', 'shells', 'globes'], {}, [
      ['cream', 'gold', 'wine'],
      ['mustard', 'copper', 'green'],
      ['white', 'birch', 'navy'],
    ]),
    Ladder: stands(-346, -84, looks(['spiral', 'ladder', 'stairs']), { before: 'nothing', size: 0.85 }),
    Door: onWall(-424, 0, looks(['velvetDoor', 'panelDoor', 'glassDoor']), { size: 0.78 }),
    Door2: onWall(424, 0, looks(['velvetDoor', 'panelDoor', 'glassDoor']), { size: 0.78 }),
    Posters: stands(458, -136, looks(['comedies', 'tales', 'voyages']), { before: 'nothing', size: 0.8 }),
    Plant: stands(
      350,
      -84,
      [
        build('houseplant/palm', 'wine', 'gold', 'coral'),
        build('houseplant/monstera', 'copper', 'walnut', 'mustard'),
        build('houseplant/ficus', 'navy', 'white', 'gold'),
      ],
      { size: 0.7 },
    ),
    Chandelier: hangs(
      0,
      -150,
      [
        build('chandelier/candles', 'gold', 'coral', 'cream'),
        build('chandelier/iron', 'copper', 'green', 'cream'),
        build('chandelier/ring', 'white', 'birch', 'gold'),
      ],
      { up: -20, size: 0.6 },
    ),
    Armchairs: stands(
      0,
      -222,
      looks(
        ['heartSeats', 'roundSeats', 'squareSeats'],
        [
          ['wine', 'gold', 'blush'],
          ['green', 'copper', 'mustard'],
          ['blue', 'birch', 'cream'],
        ],
      ),
      { before: 'nothing' },
    ),
  },
  fixed: {
    proscenium: onThing(STAGE[0], STAGE[1] + 4, 0, [build('own/proscenium', 'gold', 'mustard', 'wine')], {
      detail: 1.25,
    }),
    props: { ...stands(-110, -150, [build('own/props', 'drab', 'shabby')]), untilTask: 1 },
    flats: { ...stands(220, -110, [build('own/flats', 'faded', 'drab')]), untilTask: 2 },
    brokenLadder: { ...stands(-346, -84, [build('own/brokenLadder', 'shabby')]), untilTask: 3 },
    oldChairs: { ...stands(20, -216, [build('own/oldChairs', 'drab', 'shabby')]), untilTask: 11 },
    dustSheets: { ...stands(-330, -196, [build('own/dustSheets', 'faded')]), untilTask: 11 },
    wallMask: { ...onWall(-424, 176, [build('own/wallMask', 'gold', 'wine', 'cream')]), fromTask: 10 },
    wallMask2: { ...onWall(424, 176, [build('own/wallMask', 'gold', 'wine', 'cream')]), fromTask: 10 },
    dustyBulbs: {
      ...onThing(STAGE[0], STAGE[1], 0, [{ ...build('own/bulbs', 'drab', 'drab', 'wine'), isOld: true }]),
      untilTask: 13,
    },
    bulbs: { ...onThing(STAGE[0], STAGE[1], 0, [build('own/bulbs', 'gold', 'gold', 'wine')]), fromTask: 13 },
    printedPosters: {
      ...stands(440, -150, [build('own/printedPosters', 'cream', 'blush')]),
      fromTask: 24,
      untilTask: 25,
    },
    opera: {
      ...stands(600, -352, [build('own/boxRail', 'coral', 'gold', 'wine')], { size: 0.72 }),
      isInFront: true,
    },
  },
  parts: {
    diego: onThing(-30, -60, 150, [build('own/diego', 'navy')]),
    balconyDust: { ...onThing(STAGE[0], STAGE[1], 0, [build('own/balconyDust', 'faded')]), untilTask: 18 },
    flowersOnStage: {
      ...onThing(STAGE[0], STAGE[1], 0, [build('own/flowersOnStage', 'rose')]),
      fromTask: 31,
    },
  },
};
