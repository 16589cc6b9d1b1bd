import {
  build,
  covers,
  hangs,
  lies,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/**
 * The case on whose shelves `content.ts` puts the cups. `at` is its place in the picture; the heights of its
 * shelves and its width are in centimetres.
 */
export const CASE = { at: [0, -60], shelves: [72, 122, 172], width: 290 } as const;

/** A box room that becomes a hall of fame: navy, gold, and spotlights. */
export const design: RoomDesign = {
  space: { ...spaces.stage, ceiling: 250 },
  ruin: 'dust',
  light: 'left',
  view: 'night',
  shell: {
    walls: { ...surface('boards', 'stone', 'drab', 'shabby'), isOld: true },
    floor: { ...surface('planks', 'oak', 'drab'), isOld: true },
    ceiling: { ...surface('plain', 'stone'), isOld: true },
  },
  // The story leads Doravi from the case to the front, and makes her larger on the way.
  people: { Doravi: [15, -95], Robin: [-215, -88] },
  personHeight: 128,
  things: {},
  fixed: {
    boxes: {
      ...stands(300, -120, [build('own/boxes', 'oak', 'honey', 'coral')], { size: 1.1 }),
      untilTask: 7,
    },
    moreBoxes: { ...stands(-330, -150, [build('own/boxes', 'birch', 'oak', 'sky')]), untilTask: 6 },
    walls: { ...covers('walls', [surface('damask/panel', 'navy', 'blue', 'walnut')]), fromTask: 2 },
    floor: { ...covers('floor', [surface('herringbone', 'oak', 'honey')]), fromTask: 3 },
    ceiling: { ...covers('ceiling', [surface('plain', 'navy', 'gold', 'gold')]), fromTask: 3 },
    case: stands(...CASE.at, [build('own/case', 'walnut', 'gold', 'wine')]),
    eggCup: { ...stands(...CASE.at, [build('own/eggCup', 'white', 'sky')]), fromTask: 1 },
    shelves: { ...onWall(0, 118, [build('own/shelves', 'walnut', 'gold', 'coral')]), fromTask: 4 },
    carpet: {
      ...lies(0, -165, [build('carpet/framed', 'wine', 'gold', 'coral')], { size: 1.5 }),
      fromTask: 5,
    },
    table: { ...stands(-330, -80, [build('own/model', 'walnut', 'gold', 'teal')]), fromTask: 6 },
    podium: { ...stands(268, -125, [build('own/podium', 'white', 'gold', 'navy')]), fromTask: 7 },
    leftPlant: { ...stands(-455, -72, [build('houseplant/palm', 'gold', 'navy', 'gold')]), fromTask: 8 },
    rightPlant: { ...stands(430, -72, [build('houseplant/ficus', 'gold', 'navy', 'gold')]), fromTask: 9 },
    secondTable: {
      ...stands(-455, -228, [build('own/guestBook', 'walnut', 'gold', 'wine')], { size: 0.95 }),
      fromTask: 10,
    },
    lamp: { ...stands(368, -70, [build('floorLamp/globe', 'gold', 'gold', 'cream')]), fromTask: 11 },
    lighting: { ...hangs(0, -95, [build('own/spots', 'dark', 'gold')], { up: 22 }), fromTask: 12 },
    armchair: {
      ...stands(-296, -206, [build('armchair/carved', 'coral', 'walnut', 'gold')], { faces: 'right' }),
      fromTask: 13,
    },
    stairs: { ...stands(470, -222, [build('own/steps', 'walnut', 'gold', 'wine')]), fromTask: 14 },
  },
};
