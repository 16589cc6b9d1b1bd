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
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';

type Paints = readonly [PaintName, PaintName, PaintName];
/** Three ways to wait for a comet: with a king's astronomer, in Grannie's tea house, on a space station. */
const nights: readonly Paints[] = [
  ['navy', 'gold', 'cream'],
  ['brick', 'walnut', 'mustard'],
  ['lilac', 'white', 'teal'],
];
/** The colours of heavy furniture, which must stand out from all the navy. */
const inWalnut: readonly Paints[] = [['walnut', 'gold', 'cream'], nights[1]!, nights[2]!];
const looks = (names: readonly [string, string, string], paints = nights) =>
  names.map((name, i) => build(`own/${name}`, ...paints[i]!));

const MIDDLE = 24;
/** Where the walls end and the dome begins, in centimetres. */
const CORNICE = 206;
const PLATFORM = [MIDDLE, -66] as const;
/** The height of the platform. */
const STEP = 24;
const CLOSET = [-392, -46] as const;
const STAND = [-187, -44] as const;
const TABLE = [-340, -160] as const;
const SEATS = [-436, -112] as const;
const DESK = [374, -66] as const;
const fresh = { before: 'nothing' } as const;
const oldStays = { oldStays: true } as const;

export const design: RoomDesign = {
  space: { ...spaces.box, floor: -28, ceiling: 262, left: -470, right: 500, vanish: MIDDLE, distance: 700 },
  ruin: 'dust',
  light: 'right',
  view: 'night',
  shell: {
    walls: surface('stones', 'stone', 'faded', 'walnut'),
    floor: surface('flagstones', 'stone', 'faded'),
    ceiling: surface('plain', 'navy'),
  },
  darkness: {
    paint: 'navy',
    depth: 0.34,
    lights: [
      [MIDDLE, 20, 300, 'sky'],
      [MIDDLE, -150, 420],
      [-300, 80, 150, 'mustard'],
      [350, 80, 170, 'mustard'],
    ],
  },
  personHeight: 158,
  people: { Doravi: [-256, -122], Robin: [-118, -113], Cheng: [172, -120] },
  guests: { Grannie: [312, -172] },
  things: {
    Floor: covers('floor', [
      surface('herringbone', 'oak', 'honey'),
      surface('tatami', 'sand', 'mustard'),
      surface('tiles', 'white', 'lilac'),
    ]),
    Walls: covers(
      'walls',
      [
        surface('stones', 'sand', 'stone', 'walnut'),
        surface('boards/panel', 'brick', 'copper', 'walnut'),
        surface('plain/panel', 'lilac', 'white', 'white'),
      ],
      { detail: 1 },
    ),
    DomeRoof: onWall(MIDDLE, CORNICE, looks(['chartDome', 'beamDome', 'stationDome']), {
      ...oldStays,
      detail: 0.9,
    }),
    Picture: onWall(STAND[0], 144, looks(['moonPicture', 'scrollPicture', 'rocketPicture'])),
    WallLamps: onWall(
      MIDDLE - 14,
      124,
      looks(
        ['moonLamps', 'paperLamps', 'ringLamps'],
        [
          ['gold', 'navy', 'cream'],
          ['coral', 'walnut', 'mustard'],
          ['white', 'steel', 'teal'],
        ],
      ),
    ),
    StarMap: onWall(240, 118, looks(['roundMap', 'silkMap', 'lightMap']), fresh),
    Maps: onWall(396, 126, looks(['pinnedMaps', 'rolledMaps', 'screenMaps'])),
    Closet: stands(...CLOSET, looks(['royalCloset', 'lacquerCloset', 'podCloset'], inWalnut)),
    Books: onThing(
      CLOSET[0],
      CLOSET[1],
      94,
      looks(
        ['thickBooks', 'cookBooks', 'thinBooks'],
        [
          ['wine', 'gold', 'cream'],
          ['mustard', 'coral', 'cream'],
          ['teal', 'lilac', 'white'],
        ],
      ),
      fresh,
    ),
    Plant: stands(
      -472,
      -56,
      [
        build('houseplant/palm', 'gold', 'navy', 'cream'),
        build('own/bonsai', 'brick', 'walnut', 'mustard'),
        build('houseplant/cactus', 'white', 'teal', 'lilac'),
      ],
      { size: 0.86 },
    ),
    Stand: stands(...STAND, looks(['columnStand', 'stoolStand', 'tubeStand']), fresh),
    Globe: onThing(...STAND, 66, looks(['starGlobe', 'lanternGlobe', 'planetGlobe']), fresh),
    Platform: stands(
      ...PLATFORM,
      looks(
        ['brassPlatform', 'woodPlatform', 'lightPlatform'],
        [
          ['walnut', 'gold', 'navy'],
          ['brick', 'walnut', 'mustard'],
          ['white', 'steel', 'teal'],
        ],
      ),
      oldStays,
    ),
    Telescope: onThing(
      PLATFORM[0] - 12,
      PLATFORM[1],
      STEP,
      looks(
        ['brassTelescope', 'redTelescope', 'whiteTelescope'],
        [
          ['gold', 'walnut', 'navy'],
          ['coral', 'walnut', 'mustard'],
          ['white', 'steel', 'teal'],
        ],
      ),
      oldStays,
    ),
    ObserverChair: onThing(
      PLATFORM[0] + 66,
      PLATFORM[1] - 8,
      STEP,
      looks(
        ['throneSeat', 'bambooSeat', 'eggSeat'],
        [
          ['wine', 'gold', 'cream'],
          ['honey', 'walnut', 'coral'],
          ['white', 'steel', 'lilac'],
        ],
      ),
      fresh,
    ),
    StarAtlas: stands(252, -42, looks(['lecternAtlas', 'lowAtlas', 'floatAtlas']), fresh),
    WorkDesk: stands(...DESK, looks(['royalDesk', 'teaDesk', 'controlDesk'], inWalnut)),
    DeskItems: onThing(DESK[0] - 22, DESK[1], 78, looks(['brassItems', 'brushItems', 'robotItems']), fresh),
    DeskLamp: onThing(
      DESK[0] + 32,
      DESK[1],
      78,
      looks(
        ['greenLamp', 'paperLamp', 'ballLamp'],
        [
          ['green', 'gold', 'cream'],
          ['coral', 'walnut', 'cream'],
          ['white', 'steel', 'teal'],
        ],
      ),
      fresh,
    ),
    WorkChair: stands(
      384,
      -126,
      [
        build('chair/wooden', 'gold', 'walnut', 'navy'),
        build('stool/round', 'coral', 'walnut', 'mustard'),
        build('workChair/swivel', 'teal', 'steel', 'white'),
      ],
      { faces: 'left' },
    ),
    Plant2: stands(
      472,
      -92,
      [
        build('houseplant/ficus', 'teal', 'gold'),
        build('own/bambooPot', 'brick', 'walnut', 'mustard'),
        build('own/glassPlant', 'white', 'steel', 'teal'),
      ],
      { size: 0.84 },
    ),
    Armchairs: stands(
      ...SEATS,
      looks(['wingChairs', 'teaChairs', 'podChairs'], [['wine', 'gold', 'cream'], nights[1]!, nights[2]!]),
      { faces: 'right' },
    ),
    Blankets: onThing(
      SEATS[0] + 6,
      SEATS[1],
      46,
      looks(
        ['starBlankets', 'patchBlankets', 'foilBlankets'],
        [
          ['wine', 'gold', 'cream'],
          ['mustard', 'coral', 'cream'],
          ['teal', 'white', 'lilac'],
        ],
      ),
      { ...fresh, faces: 'right' },
    ),
    Table: stands(
      ...TABLE,
      looks(
        ['compassTable', 'trayTable', 'moonTable'],
        [
          ['walnut', 'gold', 'cream'],
          ['brick', 'walnut', 'mustard'],
          ['white', 'steel', 'lilac'],
        ],
      ),
    ),
    Treats: onThing(...TABLE, 46, looks(['royalTreats', 'soupTreats', 'spaceTreats']), fresh),
    Carpet: lies(
      MIDDLE,
      -178,
      looks(
        ['sunRug', 'waveRug', 'orbitRug'],
        [
          ['wine', 'gold', 'navy'],
          ['coral', 'mustard', 'brick'],
          ['teal', 'white', 'lilac'],
        ],
      ),
      { size: 0.86 },
    ),
  },
  fixed: {
    pillars: onWall(15, 0, [build('own/pillars', 'stone')]),
    /** Once it is oiled, the dome opens and shows the night sky. */
    sky: {
      ...onThing(MIDDLE, -29, CORNICE, [build('own/sky', 'gold')], { detail: 1 }),
      fromTask: 25,
    },
    /** It comes when there is a chair at the telescope. */
    comet: {
      ...onThing(MIDDLE, -30, CORNICE, [build('own/comet', 'cream')], { detail: 1 }),
      fromTask: 28,
    },
    trash: { ...stands(250, -160, [build('own/trash', 'shabby', 'drab', 'faded')]), untilTask: 2 },
    papers: { ...lies(350, -150, [build('own/papers', 'cream', 'sand', 'navy')]), untilTask: 15 },
    rings: {
      ...stands(588, -372, [build('own/rings', 'gold', 'walnut', 'navy')], { size: 0.46 }),
      isInFront: true,
    },
  },
  parts: {
    /** Somebody has left it on the old telescope. */
    soupPot: {
      ...onThing(PLATFORM[0] + 36, inFrontOf(PLATFORM), 222, [build('own/soupPot', 'copper', 'steel')]),
      untilTask: 2,
    },
  },
};
