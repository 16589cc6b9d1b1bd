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

const PLATFORM = [-318, -136] as const;
const CASE = [314, -50] as const;
const CASE2 = [438, -126] as const;
/** Heights at which things stand in and on every showcase, in centimetres. */
const INSIDE = 67;
const TOP = 164;
const fresh = { before: 'nothing' } as const;

/** Three styles: sandstone and verdigris, a sultan's treasury, white walls with coral. */
export const design: RoomDesign = {
  space: {
    ...spaces.hall,
    horizon: 150,
    floor: -22,
    ceiling: 212,
    left: -480,
    right: 480,
    vanish: 60,
    distance: 880,
  },
  ruin: 'sand',
  light: 'right',
  view: 'city',
  shell: {
    walls: surface('plaster', 'sand', 'cream', 'stone'),
    floor: surface('flagstones', 'stone', 'sand'),
    ceiling: surface('tiles', 'sky', 'white'),
  },
  people: { Doravi: [193, -58], Robin: [107, -62], Sheikh: [9, -61] },
  guests: { Cheng: [-74, -96] },
  personHeight: 138,
  things: {
    Floor: covers('floor', [
      surface('marble', 'sand', 'cream'),
      surface('mosaic', 'teal', 'gold'),
      surface('herringbone', 'birch', 'cream'),
    ]),
    Walls: covers(
      'walls',
      [
        surface('stones/panel', 'sand', 'cream', 'mint'),
        surface('damask/panel', 'navy', 'gold', 'gold'),
        surface('plain/panel', 'white', 'snow', 'coral'),
      ],
      { detail: 1 },
    ),
    Ceiling: covers('ceiling', [
      surface('tiles', 'sky', 'white', 'mint'),
      surface('checks', 'water', 'gold', 'gold'),
      surface('boards', 'peach'),
    ]),
    Windows: onWall(104, 124, [
      build('own/archWindows', 'teal', 'white', 'gold'),
      build('own/latticeWindows', 'gold', 'teal', 'wine'),
      build('own/bandWindows', 'coral', 'white', 'dark'),
    ]),
    Columns: stands(24, -26, [
      build('own/grooved', 'white', 'teal', 'gold'),
      build('own/golden', 'teal', 'gold', 'wine'),
      build('own/discs', 'white', 'coral', 'dark'),
    ]),
    DisplayShelves: onWall(-322, 178, [
      build('own/stoneShelf', 'teal', 'white', 'copper'),
      build('own/domeShelf', 'gold', 'teal', 'wine'),
      build('own/boxShelf', 'white', 'coral', 'dark'),
    ]),
    Platform: stands(
      ...PLATFORM,
      [
        build('own/steps', 'white', 'teal', 'gold'),
        build('own/cushionStage', 'wine', 'gold', 'teal'),
        build('own/disc', 'coral', 'white', 'dark'),
      ],
      { oldStays: false },
    ),
    Skeleton: onThing(
      PLATFORM[0],
      inFrontOf(PLATFORM),
      30,
      [
        build('own/lizard', 'cream', 'teal', 'gold'),
        build('own/mammoth', 'white', 'gold', 'wine'),
        build('own/foundAgain', 'coral', 'mustard', 'teal'),
      ],
      fresh,
    ),
    Showcase: stands(...CASE, [
      build('own/stoneCase', 'teal', 'white', 'gold'),
      build('own/goldenCase', 'wine', 'gold', 'teal'),
      build('own/whiteCase', 'white', 'coral', 'dark'),
    ]),
    Exhibits: onThing(
      CASE[0],
      inFrontOf(CASE),
      INSIDE,
      [
        build('own/antiques', 'teal', 'gold'),
        build('own/crown', 'wine', 'gold'),
        build('own/gloves', 'coral', 'mustard'),
      ],
      fresh,
    ),
    ShowcaseLight: onThing(
      CASE[0],
      inFrontOf(CASE, 2),
      TOP,
      [
        build('own/spots', 'gold', 'teal'),
        build('own/lantern', 'gold', 'wine'),
        build('own/lightBar', 'white', 'coral'),
      ],
      fresh,
    ),
    ExhibitLabels: onThing(
      CASE[0],
      inFrontOf(CASE, 3),
      30,
      [
        build('own/brassLabel', 'gold', 'walnut'),
        build('own/scrollLabel', 'sand', 'wine'),
        build('own/cardLabel', 'white', 'dark'),
      ],
      fresh,
    ),
    Showcase2: stands(
      ...CASE2,
      [
        build('own/goldenCase', 'white', 'gold', 'teal'),
        build('own/stoneCase', 'teal', 'gold', 'wine'),
        build('own/roundCase', 'coral', 'white', 'dark'),
      ],
      { oldStays: false },
    ),
    Exhibits2: onThing(
      CASE2[0],
      inFrontOf(CASE2),
      INSIDE,
      [
        build('own/slipper', 'copper', 'gold'),
        build('own/falcon', 'teal', 'gold'),
        build('own/ladle', 'mustard', 'coral'),
      ],
      fresh,
    ),
    ShowcaseLight2: onThing(
      CASE2[0],
      inFrontOf(CASE2, 2),
      TOP,
      [
        build('own/lightBar', 'gold', 'teal'),
        build('own/spots', 'gold', 'wine'),
        build('own/halo', 'coral', 'white'),
      ],
      fresh,
    ),
    ExhibitLabels2: onThing(
      CASE2[0],
      inFrontOf(CASE2, 3),
      30,
      [
        build('own/cardLabel', 'cream', 'walnut'),
        build('own/brassLabel', 'gold', 'wine'),
        build('own/bubbleLabel', 'white', 'coral'),
      ],
      fresh,
    ),
    Runner: lies(70, -134, [
      build('own/runner', 'wine', 'gold'),
      build('own/orientRunner', 'mint', 'gold', 'teal'),
      build('own/footsteps', 'white', 'coral', 'mustard'),
    ]),
    Ropes: stands(
      PLATFORM[0] + 10,
      -206,
      [
        build('own/velvetRopes', 'gold', 'wine'),
        build('own/tasselRopes', 'gold', 'wine', 'teal'),
        build('own/beltRopes', 'dark', 'coral', 'white'),
      ],
      { oldStays: false },
    ),
    Decor: stands(118, -226, [
      build('own/stoneBench', 'white', 'teal', 'wine'),
      build('own/divan', 'wine', 'gold', 'teal'),
      build('own/waveBench', 'coral', 'white', 'dark'),
    ]),
  },
  fixed: {
    boxes: {
      ...stands(...PLATFORM, [build('site/boxes', 'honey', 'white')]),
      fromTask: 13,
      untilTask: 24,
    },
    whale: hangs(64, -90, [build('own/whale', 'white', 'stone')]),
    leftCrack: { ...onWall(-430, 90, [build('own/crack', 'drab')], { size: 1.7 }), untilTask: 4 },
    rightCrack: { ...onWall(424, 130, [build('own/crack', 'drab')], { size: 1.7 }), untilTask: 5 },
    oldLamps: { ...hangs(300, -120, [build('own/oldLamps', 'shabby', 'drab')]), untilTask: 7 },
    oldRopes: { ...stands(PLATFORM[0], -206, [build('own/oldRopes', 'drab', 'shabby')]), untilTask: 9 },
    oldSigns: { ...stands(262, -120, [build('own/signpost', 'shabby', 'drab', 'faded')]), untilTask: 10 },
    scaffolding: {
      ...stands(...PLATFORM, [build('own/scaffolding', 'drab', 'shabby', 'faded')]),
      untilTask: 13,
    },
    crates: { ...stands(...CASE2, [build('own/crates', 'oak', 'honey', 'walnut')]), untilTask: 14 },
    elephant: {
      ...stands(-132, -214, [build('own/elephant', 'steel', 'gold', 'wine')]),
      fromTask: 25,
      isInFront: true,
    },
    // The guest book. Visitors sign it once the museum is open.
    open: { ...stands(300, -214, [build('own/guestBook', 'gold', 'wine', 'white')]), fromTask: 29 },
    vase: { ...stands(640, -352, [build('own/vase', 'copper', 'dark', 'sand')]), isInFront: true },
  },
};
