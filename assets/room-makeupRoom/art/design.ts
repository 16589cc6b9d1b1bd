import {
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

const DESK = [-336, -56] as const;
const RACK = [420, -60] as const;
const SUPPER = [226, -222] as const;
const SHELF = [-216, 158] as const;
const STAGE = 48;
const fresh = { before: 'nothing' } as const;

/** Three styles: hearts and powder, a travelling circus, the silver screen. */
export const design: RoomDesign = {
  space: {
    ...spaces.corner,
    horizon: 204,
    floor: -26,
    ceiling: 250,
    left: -426,
    right: 900,
    vanish: 60,
    distance: 730,
  },
  ruin: 'soot',
  light: 'left',
  view: 'dusk',
  shell: { ceiling: surface('plain', 'plum') },
  people: { Doravi: [-160, -91], Robin: [-61, -62] },
  guests: { Amber: [206, -49], Ravadu: [262, -64] },
  personHeight: 160,
  things: {
    Ceiling: covers(
      'ceiling',
      [
        surface('plain', 'plum', 'blush'),
        surface('stripes', 'cream', 'coral'),
        surface('boards', 'dark', 'gold'),
      ],
      { detail: 1 },
    ),
    Walls: covers(
      'walls',
      [
        surface('damask/panel', 'plum', 'rose', 'blush'),
        surface('stripes/panel', 'mustard', 'cream', 'coral'),
        surface('boards/panel', 'teal', 'mint', 'dark'),
      ],
      { detail: 1 },
    ),
    Floor: covers(
      'floor',
      [
        surface('herringbone', 'honey', 'birch'),
        surface('planks', 'blush', 'oak'),
        surface('checks', 'white', 'dark'),
      ],
      { detail: 1.1 },
    ),
    Podium: stands(
      16,
      -186,
      [
        build('own/heartPodium', 'blush', 'gold', 'white'),
        build('own/ringPodium', 'coral', 'cream', 'mustard'),
        build('own/decoPodium', 'dark', 'teal', 'gold'),
      ],
      fresh,
    ),
    Shelves: onWall(
      ...SHELF,
      [
        build('own/heartBoards', 'white', 'gold', 'blush'),
        build('own/wagonBoards', 'mustard', 'coral', 'teal'),
        build('own/stepBoards', 'dark', 'gold', 'mint'),
      ],
      fresh,
    ),
    MakeupTable: stands(...DESK, [
      build('own/heartTable', 'blush', 'gold', 'white'),
      build('own/wagonTable', 'teal', 'mustard', 'coral'),
      build('own/decoTable', 'dark', 'gold', 'teal'),
    ]),
    MakeupChair: stands(-330, -132, [
      build('own/heartChair', 'teal', 'gold', 'blush'),
      build('own/drumChair', 'coral', 'white', 'mustard'),
      build('own/decoChair', 'mint', 'gold', 'dark'),
    ]),
    ShelfItems: onThing(
      SHELF[0],
      // At the back wall.
      -27,
      SHELF[1],
      [
        build('own/wigs', 'gold', 'teal', 'copper'),
        build('own/hatsAndBalls', 'coral', 'mustard', 'teal'),
        build('own/starsAndPlumes', 'dark', 'gold', 'teal'),
      ],
      fresh,
    ),
    DeskItems: onThing(
      DESK[0] + 44,
      inFrontOf(DESK, 2),
      75,
      [
        build('own/powderItems', 'teal', 'gold', 'lilac'),
        build('own/paintItems', 'rose', 'honey', 'coral'),
        build('own/decoItems', 'mint', 'gold', 'dark'),
      ],
      fresh,
    ),
    Mirror: onWall(
      DESK[0],
      100,
      [
        build('own/roundMirror', 'blush', 'gold'),
        build('own/tentMirror', 'coral', 'mustard', 'mustard'),
        build('own/decoMirror', 'dark', 'gold'),
      ],
      { ...fresh, size: 1.14 },
    ),
    MirrorLights: onWall(
      DESK[0],
      100,
      [
        build('own/ringLights', 'blush', 'gold'),
        build('own/gateLights', 'coral', 'gold', 'mustard'),
        build('own/tubeLights', 'dark', 'gold'),
      ],
      { ...fresh, size: 1.14 },
    ),
    Clock: onWall(-92, 216, [
      build('own/heartClock', 'teal', 'gold'),
      build('own/starClock', 'rose', 'mustard'),
      build('own/decoClock', 'dark', 'gold'),
    ]),
    Pictures: onWall(
      222,
      194,
      [
        build('own/ovalPortraits', 'gold', 'white', 'teal'),
        build('own/billPortraits', 'coral', 'gold', 'teal'),
        build('own/decoPortraits', 'mint', 'gold', 'dark'),
      ],
      { ...fresh, size: 1.1 },
    ),
    DeskLamp: stands(-432, -178, [
      build('own/fringeLamp', 'teal', 'gold', 'blush'),
      build('own/spotLamp', 'coral', 'walnut', 'mustard'),
      build('own/fanLamp', 'rose', 'gold', 'dark'),
    ]),
    Hangers: onWall(RACK[0], 204, [
      build('own/heartPegs', 'blush', 'gold', 'teal'),
      build('own/starPegs', 'teal', 'mustard', 'coral'),
      build('own/decoPegs', 'dark', 'gold', 'mint'),
    ]),
    ClothesRack: stands(...RACK, [
      build('own/knobRack', 'gold', 'white', 'teal'),
      build('own/poleRack', 'coral', 'teal', 'mustard'),
      build('own/decoRack', 'dark', 'gold', 'mint'),
    ]),
    Dresses: onThing(
      RACK[0],
      inFrontOf(RACK, 2),
      0,
      [
        build('own/ballGowns', 'rose', 'lilac', 'blush'),
        build('own/ringGowns', 'teal', 'coral', 'mustard'),
        build('own/decoGowns', 'mint', 'gold', 'wine'),
      ],
      fresh,
    ),
    Hats: stands(
      322,
      -40,
      [
        build('own/ladyHats', 'gold', 'teal', 'blush'),
        build('own/ringHats', 'teal', 'mustard', 'coral'),
        build('own/filmHats', 'dark', 'gold', 'mint'),
      ],
      fresh,
    ),
    Heels: stands(
      -206,
      -216,
      [
        build('own/heartHeels', 'teal', 'white', 'plum'),
        build('own/starHeels', 'coral', 'teal', 'mustard'),
        build('own/decoHeels', 'mint', 'gold', 'wine'),
      ],
      fresh,
    ),
    Sofa: stands(
      416,
      -168,
      [
        build('sofa/round', 'teal', 'gold', 'blush'),
        build('sofa/carved', 'coral', 'mustard', 'teal'),
        build('sofa/square', 'rose', 'gold', 'mint'),
      ],
      { ...fresh, size: 0.76 },
    ),
    Table: stands(
      ...SUPPER,
      [
        build('own/twoTable', 'blush', 'gold', 'white'),
        build('own/drumTable', 'teal', 'white', 'mustard'),
        build('own/decoTwoTable', 'mint', 'gold', 'teal'),
      ],
      fresh,
    ),
    Food: onThing(
      SUPPER[0],
      inFrontOf(SUPPER, 2),
      51,
      [
        build('own/soupSupper', 'teal'),
        build('own/popcornSupper', 'rose', 'gold', 'coral'),
        build('own/cocktailSupper', 'rose'),
      ],
      fresh,
    ),
    Flowers: onThing(
      SUPPER[0],
      inFrontOf(SUPPER),
      51,
      [
        build('own/sweetPeas', 'lilac', 'gold', 'teal'),
        build('own/daisies', 'coral', 'teal', 'mustard'),
        build('own/lilies', 'white', 'gold'),
      ],
      fresh,
    ),
  },
  fixed: {
    stage: onWall(STAGE, 0, [build('own/stage', 'wine')]),
    star: onWall(STAGE, 218, [build('own/star', 'gold')]),
    broom: onWall(-252, 0, [build('own/broom', 'oak', 'gold', 'teal')], { size: 0.82 }),
    rubbish: { ...stands(30, -190, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 2 },
    posters: { ...onWall(232, 150, [build('own/posters', 'drab', 'faded')], { size: 1.3 }), untilTask: 3 },
    hole: { ...hangs(-240, -60, [build('own/hole', 'drab')]), untilTask: 4 },
    stains: { ...lies(-60, -196, [build('own/stains', 'rose')]), untilTask: 7 },
    moreStains: { ...lies(330, -160, [build('own/stains', 'teal')]), untilTask: 7 },
    oldShelf: { ...onWall(...SHELF, [build('own/wagonBoards', 'drab', 'shabby', 'faded')]), untilTask: 10 },
    oldMirror: { ...onWall(DESK[0], 100, [build('own/oldMirror', 'shabby')], { size: 1.14 }), untilTask: 11 },
    trunk: { ...stands(...SUPPER, [build('own/trunk', 'wine', 'gold')]), untilTask: 24 },
    gown: { ...stands(136, -38, [build('own/gown', 'blush')]), fromTask: 24 },
    brushes: { ...stands(-566, -318, [build('own/brushes', 'teal', 'lilac', 'blush')]), isInFront: true },
  },
  darkness: {
    paint: 'plum',
    depth: 0.3,
    lights: [
      [STAGE, 60, 240, 'honey'],
      [DESK[0], 70, 230, 'honey'],
      [222, 120, 160],
      [420, 60, 220],
      [60, -210, 330],
    ],
  },
};
