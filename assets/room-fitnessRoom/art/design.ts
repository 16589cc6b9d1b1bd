import {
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

/** The height of the old loading platform, on which things can be seen behind the people in front. */
const PLATFORM = 56;
const BAR = [330, -62] as const;
const TABLE = [92, -66] as const;
const COUNTER = PLATFORM + 104;
const fresh = { before: 'nothing' } as const;
const raised = { ...fresh, up: PLATFORM } as const;

/** Three styles: a factory in lime and black, a surfers' hut, aerobics on television. */
export const design: RoomDesign = {
  space: { ...spaces.box, horizon: 175, floor: -42, ceiling: 222, left: -500, right: 500, distance: 850 },
  ruin: 'dust',
  light: 'left',
  view: 'city',
  shell: {},
  people: { Doravi: [-332, -152], Robin: [-212, -122], William: [162, -116] },
  guests: { Surfer: [374, -164], Emily: [270, -134], Kiana: [62, -104] },
  things: {
    Walls: covers(
      'upperWalls',
      [
        surface('bricks', 'white', 'stone', 'dark'),
        surface('siding', 'sky', 'white', 'birch'),
        surface('stripes', 'blush', 'cream', 'plum'),
      ],
      { detail: 1 },
    ),
    Floor: covers(
      'floor',
      [
        surface('planks', 'honey', 'oak', 'dark'),
        surface('planks', 'birch', 'sand', 'honey'),
        surface('checks', 'lilac', 'white', 'plum'),
      ],
      { detail: 1 },
    ),
    Ceiling: covers(
      'ceiling',
      [
        surface('siding', 'dark', 'steel'),
        surface('deck', 'honey', 'birch'),
        surface('dots', 'plum', 'rose'),
      ],
      { detail: 1 },
    ),
    CeilingLights: hangs(
      0,
      -80,
      [
        build('own/factoryLamps', 'dark', 'grass'),
        build('own/basketLamps', 'honey', 'walnut'),
        build('own/neonLamps', 'rose', 'teal', 'mustard'),
      ],
      fresh,
    ),
    Windows: onWall(-215, 88, [
      build('own/steelWindow', 'dark', 'grass'),
      build('own/hutWindow', 'white', 'teal', 'coral'),
      build('own/neonWindow', 'plum', 'rose', 'teal'),
    ]),
    WallPanels: covers(
      'lowerWalls',
      [
        surface('concrete', 'grass', 'white', 'dark'),
        surface('boards', 'honey', 'birch', 'walnut'),
        surface('smallTiles', 'teal', 'rose', 'plum'),
      ],
      { detail: 1 },
    ),
    Mirrors: onWall(
      -408,
      72,
      [
        build('own/tallMirrors', 'dark', 'grass'),
        build('own/boardMirrors', 'honey', 'teal', 'coral'),
        build('own/bulbMirror', 'rose', 'mustard', 'teal'),
      ],
      fresh,
    ),
    Logo: onWall(
      92,
      168,
      [
        build('own/armLogo', 'dark', 'grass', 'white'),
        build('own/waveLogo', 'teal', 'birch', 'white'),
        build('own/heartLogo', 'plum', 'rose', 'mustard'),
      ],
      fresh,
    ),
    Slogan: onWall(
      340,
      212,
      [
        build('own/race', 'dark', 'grass', 'white'),
        build('own/signpost', 'honey', 'teal', 'coral'),
        build('own/neonRace', 'plum', 'rose', 'mustard'),
      ],
      fresh,
    ),
    Treadmills: stands(
      -215,
      -64,
      [
        build('own/treadmills', 'dark', 'steel', 'grass'),
        build('own/woodenTreadmills', 'honey', 'walnut', 'teal'),
        build('own/discoTreadmills', 'rose', 'white', 'teal'),
      ],
      raised,
    ),
    ExerciseBikes: stands(
      -404,
      -66,
      [
        build('own/spinBikes', 'grass', 'dark', 'steel'),
        build('own/cruisers', 'teal', 'honey', 'coral'),
        build('own/highWheels', 'plum', 'mustard', 'rose'),
      ],
      raised,
    ),
    Mats: lies(
      -18,
      -196,
      [
        build('own/mats', 'coral', 'dark', 'white'),
        build('own/towels', 'teal', 'sand', 'coral'),
        build('own/petals', 'rose', 'mustard', 'teal'),
      ],
      fresh,
    ),
    Dumbbells: stands(
      -440,
      -124,
      [
        build('own/rack', 'dark', 'steel', 'grass'),
        build('own/melons', 'honey', 'walnut', 'teal'),
        build('own/candies', 'white', 'plum', 'rose'),
      ],
      fresh,
    ),
    GymBalls: stands(
      458,
      -112,
      [
        build('own/ballTower', 'coral', 'grass', 'white'),
        build('own/ballNet', 'honey', 'teal', 'coral'),
        build('own/ballTotem', 'rose', 'mustard', 'teal'),
      ],
      fresh,
    ),
    Bar: stands(
      ...BAR,
      [
        build('own/steelBar', 'dark', 'steel', 'grass'),
        build('own/boatBar', 'teal', 'honey', 'white'),
        build('own/juicyBar', 'rose', 'white', 'mustard'),
      ],
      raised,
    ),
    // At the end of the bar, as people stand in front of the rest.
    BarStools: stands(
      BAR[0] - 122,
      -84,
      [
        build('barStools/round', 'coral', 'dark', 'steel'),
        build('barStools/barrels', 'honey', 'teal', 'coral'),
        build('barStools/backed', 'mustard', 'plum', 'white'),
      ],
      { ...raised, size: 0.9 },
    ),
    Juicer: onThing(
      BAR[0] - 62,
      BAR[1],
      COUNTER,
      [
        build('own/blender', 'dark', 'steel', 'grass'),
        build('own/press', 'honey', 'copper', 'mustard'),
        build('own/fountainMixer', 'white', 'rose', 'coral'),
      ],
      fresh,
    ),
    Drinks: onThing(
      BAR[0] + 36,
      BAR[1],
      COUNTER,
      [
        build('own/greens', 'grass', 'dark', 'green'),
        build('own/coconuts', 'walnut', 'coral', 'teal'),
        build('own/shakes', 'blush', 'mustard', 'rose'),
      ],
      fresh,
    ),
    Table: stands(
      ...TABLE,
      [
        build('own/wheelTable', 'steel', 'dark', 'grass'),
        build('own/surfTable', 'white', 'honey', 'coral'),
        build('own/drumTable', 'white', 'plum', 'mustard'),
      ],
      raised,
    ),
    Tablecloth: stands(
      ...TABLE,
      [
        build('own/runnerCloth', 'coral', 'white', 'dark'),
        build('own/leafCloth', 'sand', 'teal', 'coral'),
        build('own/frillCloth', 'blush', 'rose', 'mustard'),
      ],
      raised,
    ),
  },
  fixed: {
    // Packed mats, balls and dumbbells.
    crates: {
      ...stands(-18, -200, [build('site/crates', 'birch', 'oak', 'coral')]),
      fromTask: 8,
      untilTask: 20,
    },
    moreBoxes: { ...stands(452, -112, [build('site/boxes', 'honey', 'white')]), fromTask: 10, untilTask: 23 },
    boxes: {
      ...stands(-440, -124, [build('site/boxes', 'honey', 'white')]),
      fromTask: 6,
      untilTask: 22,
    },
    paints: {
      ...stands(-18, -205, [build('site/paints', 'grass', 'coral', 'mustard')]),
      fromTask: 6,
      untilTask: 8,
    },
    ladder: {
      ...stands(458, -112, [build('site/ladder', 'birch', 'oak', 'coral')]),
      fromTask: 6,
      untilTask: 10,
    },
    platform: stands(0, -64, [build('own/platform', 'stone', 'dark', 'mustard')], { detail: 1.25 }),
    steps: stands(-48, -102, [build('own/steps', 'stone', 'mustard')]),
    barbell: hangs(0, -96, [build('own/barbell', 'dark', 'grass', 'steel')]),
    pipes: onWall(446, 96, [build('own/pipes', 'copper', 'steel')]),
    cracks: { ...onWall(96, 170, [build('own/cracks', 'brick', 'drab')]), untilTask: 6 },
    door: { ...onWall(-48, PLATFORM, [build('own/door', 'drab', 'shabby')]), untilTask: 5 },
    openDoor: { ...onWall(-48, PLATFORM, [build('own/openDoor', 'cream', 'coral', 'mustard')]), fromTask: 5 },
    brokenAir: { ...onWall(-408, 276, [build('own/brokenAir', 'drab', 'shabby')]), untilTask: 18 },
    air: { ...onWall(-408, 276, [build('own/air', 'white', 'steel', 'grass')]), fromTask: 18 },
    socket: { ...onWall(238, 178, [build('own/socket', 'white', 'dark')]), fromTask: 24 },
    machines: {
      ...stands(324, -64, [build('own/oldMachines', 'drab', 'shabby', 'faded')], { up: PLATFORM }),
      untilTask: 3,
    },
    oldMats: { ...lies(-20, -214, [build('own/oldMats', 'faded', 'drab', 'shabby')]), untilTask: 4 },
    weights: { ...stands(-20, -140, [build('own/weights', 'faded', 'dark', 'shabby')]), untilTask: 2 },
    rubbish: { ...stands(-424, -130, [build('own/rubbish', 'drab', 'shabby', 'coral')]), untilTask: 1 },
    rolls: { ...stands(-18, -190, [build('own/rolls', 'steel', 'dark')]), fromTask: 20, untilTask: 21 },
    girder: { ...onWall(0, 402, [build('own/girder', 'dark', 'grass')], { detail: 1 }), isInFront: true },
    kettlebell: { ...stands(-566, -318, [build('own/kettlebell', 'grass', 'dark')]), isInFront: true },
  },
  parts: { breeze: { ...onWall(-408, 270, [build('own/breeze', 'sky', 'grass', 'coral')]), fromTask: 19 } },
};
