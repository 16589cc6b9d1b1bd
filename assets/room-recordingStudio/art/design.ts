import {
  build,
  covers,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const CONSOLE = [-126, -234] as const;
const SHELF = [186, -48] as const;
const SOFA = [462, -104] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: violet velvet and gold, a walnut studio with warm valves, neon at midnight. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -425, right: 425, vanish: 20, ceiling: 226, distance: 600 },
  ruin: 'soot',
  light: 'left',
  view: 'night',
  shell: {
    walls: surface('boards', 'walnut', 'oak', 'walnut'),
    floor: surface('planks', 'walnut'),
    ceiling: surface('plain', 'dark'),
  },
  people: { Doravi: [3, -96], Robin: [98, -102], Amber: [-252, -98] },
  personHeight: 168,
  things: {
    Floor: covers('floor', [
      surface('herringbone', 'oak', 'honey'),
      surface('planks', 'honey', 'oak'),
      surface('tiles', 'dark', 'navy'),
    ]),
    SoundPanels: covers(
      'walls',
      [
        surface('damask/panel', 'plum', 'lilac', 'walnut'),
        surface('boards', 'oak', 'walnut', 'copper'),
        surface('tiles', 'navy', 'dark', 'teal'),
      ],
      { detail: 1 },
    ),
    Ceiling: covers('ceiling', [
      surface('boards', 'walnut', 'plum', 'gold'),
      surface('planks', 'birch', 'cream', 'copper'),
      surface('tiles', 'dark', 'navy', 'teal'),
    ]),
    NeonLights: onWall(-4, 268, [
      build('own/noteNeon', 'rose', 'gold', 'lilac'),
      build('own/valveRow', 'copper', 'walnut', 'mustard'),
      build('own/waveNeon', 'teal', 'rose', 'water'),
    ]),
    Speakers: onWall(-4, 188, [
      build('own/velvetSpeakers', 'mustard', 'gold', 'lilac'),
      build('own/woodSpeakers', 'walnut', 'copper', 'cream'),
      build('own/ovalSpeakers', 'white', 'teal', 'rose'),
    ]),
    WallRecords: onWall(-356, 168, [
      build('own/goldRecords', 'gold', 'mustard', 'walnut'),
      build('own/sleeves', 'copper', 'mustard', 'teal'),
      build('own/lightRecords', 'teal', 'rose', 'dark'),
    ]),
    WallDiscs: onWall(360, 176, [
      build('own/emptyFrames', 'gold', 'mustard'),
      build('own/posters', 'copper', 'cream', 'walnut'),
      build('own/stars', 'rose', 'teal', 'white'),
    ]),
    Microphone: onWall(-122, 92, [
      build('own/classicMicrophone', 'gold', 'mustard', 'rose'),
      build('own/ribbonMicrophone', 'steel', 'copper', 'walnut'),
      build('own/neonMicrophone', 'dark', 'teal', 'rose'),
    ]),
    ShelfItems: onThing(
      SHELF[0],
      inFrontOf(SHELF, 2),
      10,
      [
        build('own/recordRow', 'mustard', 'gold', 'lilac'),
        build('own/tapeRow', 'copper', 'cream', 'mustard'),
        build('own/gadgets', 'teal', 'rose', 'white'),
      ],
      fresh,
    ),
    Drums: stands(306, -70, [
      build('own/drumKit', 'coral', 'gold', 'white'),
      build('own/bongos', 'copper', 'walnut', 'cream'),
      build('own/padKit', 'dark', 'teal', 'rose'),
    ]),
    Guitars: stands(-374, -58, [
      build('own/guitarRack', 'gold', 'mustard', 'rose'),
      build('own/folkRack', 'walnut', 'honey', 'copper'),
      build('own/rockRack', 'teal', 'rose', 'water'),
    ]),
    Plant: stands(
      414,
      -42,
      [
        build('houseplant/palm', 'coral', 'mustard', 'white'),
        build('houseplant/monstera', 'copper', 'walnut', 'cream'),
        build('houseplant/ficus', 'teal', 'dark', 'rose'),
      ],
      { before: 'nothing', size: 1.2 },
    ),
    Sofa: stands(
      ...SOFA,
      [
        build('sofa/carved', 'mustard', 'oak', 'coral'),
        build('sofa/square', 'copper', 'walnut', 'cream'),
        build('sofa/round', 'teal', 'dark', 'rose'),
      ],
      { faces: 'left', before: 'nothing' },
    ),
    SofaPillows: onThing(
      SOFA[0] - 6,
      inFrontOf(SOFA, 2),
      50,
      [
        build('pillows/rolls', 'coral', 'rose', 'mustard'),
        build('pillows/three', 'mustard', 'cream', 'brick'),
        build('own/plainPillows', 'rose', 'water', 'white'),
      ],
      { ...fresh, faces: 'left' },
    ),
    Carpet: lies(
      30,
      -150,
      [
        build('own/recordRug', 'wine', 'gold', 'mustard'),
        build('carpet/framed', 'brick', 'copper', 'mustard'),
        build('own/keyRug', 'white', 'dark', 'teal'),
      ],
      { before: 'nothing' },
    ),
    Amplifiers: stands(-446, -132, [
      build('own/stack', 'mustard', 'gold', 'lilac'),
      build('own/valveAmp', 'copper', 'walnut', 'cream'),
      build('own/glowStack', 'dark', 'teal', 'rose'),
    ]),
    Headphones: onThing(
      CONSOLE[0] + 4,
      inFrontOf(CONSOLE, 2),
      66,
      [
        build('own/headphones', 'gold', 'mustard', 'rose'),
        build('own/woodHeadphones', 'walnut', 'copper', 'cream'),
        build('own/catHeadphones', 'teal', 'rose', 'white'),
      ],
      fresh,
    ),
    Armchair: stands(
      150,
      -212,
      [
        build('own/studioChair', 'coral', 'gold', 'lilac'),
        build('own/leatherChair', 'brick', 'walnut', 'copper'),
        build('own/shellChair', 'rose', 'white', 'teal'),
      ],
      { faces: 'left', oldStays: false },
    ),
    Synthesizer: stands(308, -214, [
      build('own/pianoSynth', 'mustard', 'gold', 'white'),
      build('own/organ', 'walnut', 'copper', 'cream'),
      build('own/neonKeyboard', 'rose', 'teal', 'white'),
    ]),
  },
  fixed: {
    booth: onWall(-4, 66, [build('own/booth', 'walnut', 'copper', 'stone')]),
    padding: { ...onWall(-4, 76, [build('own/padding', 'lilac', 'plum')]), fromTask: 14 },
    glass: onWall(-4, 66, [build('own/glass', 'walnut', 'copper')]),
    onAir: { ...onWall(-4, 236, [build('own/onAir', 'coral', 'gold')]), fromTask: 30 },
    shelf: stands(...SHELF, [build('own/shelf', 'walnut', 'oak')]),
    oldSofa: {
      ...stands(...SOFA, [build('sofa/square', 'drab', 'shabby', 'faded')], { faces: 'left' }),
      untilTask: 2,
    },
    console: stands(...CONSOLE, [build('own/console', 'walnut', 'dark', 'coral')], { size: 0.88 }),
    consoleLights: {
      ...stands(CONSOLE[0], inFrontOf(CONSOLE), [build('own/consoleLights', 'coral', 'gold')], {
        size: 0.88,
      }),
      fromTask: 3,
    },
    oldCarpet: { ...lies(30, -150, [build('carpet/framed', 'shabby', 'drab', 'faded')]), untilTask: 5 },
    testMicrophone: {
      ...stands(-178, -116, [build('own/testMicrophone', 'gold', 'dark')]),
      fromTask: 15,
      untilTask: 19,
    },
    untunedBand: {
      ...stands(-384, -214, [{ ...build('own/instruments', 'oak', 'walnut'), isOld: true }]),
      untilTask: 20,
    },
    band: { ...stands(-384, -214, [build('own/instruments', 'oak', 'walnut')]), fromTask: 20 },
    oldLamp: { ...onWall(-4, 262, [build('own/oldTube', 'drab', 'faded')]), untilTask: 17 },
    flightCase: {
      ...stands(-606, -330, [build('own/flightCase', 'dark', 'gold', 'coral')]),
      isInFront: true,
    },
  },
  parts: {
    cables: { ...lies(60, -176, [build('own/cables', 'dark', 'coral', 'teal')]), untilTask: 16 },
    eggBoxes: { ...stands(200, -84, [build('own/eggBoxes', 'faded', 'drab')]), untilTask: 12 },
  },
};
