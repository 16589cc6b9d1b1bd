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
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';

type Paints = readonly [PaintName, PaintName, PaintName];
/** Three hotels: a palm court, a rose palace for two duchesses, a white house on the beach. */
const hotels: readonly Paints[] = [
  ['green', 'gold', 'cream'],
  ['rose', 'walnut', 'blush'],
  ['sky', 'birch', 'coral'],
];
/** For things in front of the palms, from which the green of the first hotel wouldn't stand out. */
const inWine: readonly Paints[] = [['wine', 'gold', 'cream'], hotels[1]!, hotels[2]!];
const looks = (names: readonly [string, string, string], paints = hotels) =>
  names.map((name, i) => build(`own/${name}`, ...paints[i]!));

/** The window. `x` is in units of the picture, all else in centimetres. */
export const BAY = { x: -225, up: 92, width: 400, height: 196 };
const SEATS = -392;
const TABLE = [SEATS, -142] as const;
const DESK = [372, -76] as const;
const fresh = { before: 'nothing' } as const;

export const design: RoomDesign = {
  space: { ...spaces.hall, floor: -20, ceiling: 238, left: -505, right: 505, vanish: -20, distance: 820 },
  ruin: 'dust',
  light: 'left',
  view: 'lagoon',
  shell: {
    walls: surface('plaster/panel', 'cream', 'sand', 'birch'),
    floor: surface('concrete', 'stone', 'faded'),
    ceiling: surface('plain', 'cream'),
  },
  personHeight: 158,
  people: { Doravi: [-268, -164], Robin: [-134, -122], Ravadu: [49, -124] },
  guests: { William: [198, -127] },
  things: {
    Floor: covers('floor', [
      surface('marble', 'cream', 'sand'),
      surface('herringbone', 'honey', 'oak'),
      surface('deck', 'birch', 'sand'),
    ]),
    Ceiling: covers(
      'ceiling',
      [
        surface('tiles', 'cream', 'gold', 'gold'),
        surface('boards', 'blush', 'rose', 'walnut'),
        surface('planks', 'white', 'sky', 'birch'),
      ],
      { detail: 1 },
    ),
    Walls: covers(
      'walls',
      [
        surface('damask/panel', 'cream', 'sage', 'green'),
        surface('stripes/panel', 'blush', 'cream', 'white'),
        surface('siding', 'sky', 'white', 'white'),
      ],
      { detail: 1 },
    ),
    Curtains: onWall(BAY.x, BAY.up, looks(['palmCurtains', 'duchessCurtains', 'sailCurtains'])),
    WindowDecor: onWall(BAY.x, BAY.up, looks(['orchidSill', 'porcelainSill', 'shellSill']), fresh),
    Clock: onWall(
      232,
      178,
      looks(
        ['sunClock', 'cuckooClock', 'wheelClock'],
        [
          ['gold', 'green', 'cream'],
          ['walnut', 'rose', 'cream'],
          ['birch', 'coral', 'white'],
        ],
      ),
    ),
    KeyRack: onWall(338, 134, looks(['archRack', 'houseRack', 'boardRack'])),
    Keys: onWall(
      338,
      138,
      looks(
        ['tasselKeys', 'heartKeys', 'floatKeys'],
        [
          ['gold', 'wine', 'cream'],
          ['copper', 'rose', 'white'],
          ['steel', 'coral', 'sky'],
        ],
      ),
      fresh,
    ),
    Picture: onWall(
      438,
      132,
      looks(
        ['ovalFounder', 'carvedFounder', 'plainFounder'],
        [
          ['gold', 'green', 'cream'],
          ['walnut', 'rose', 'blush'],
          ['birch', 'sky', 'white'],
        ],
      ),
    ),
    PottedPalm: stands(-474, -48, looks(['brassPalm', 'fanPalm', 'basketPalm'])),
    Armchairs: stands(SEATS, -82, looks(['clubPair', 'buttonPair', 'wickerPair'], inWine)),
    SideTable: stands(...TABLE, looks(['marbleTable', 'carvedTable', 'driftTable']), { size: 0.9 }),
    FlowerVase: onThing(
      TABLE[0] - 28,
      TABLE[1],
      46,
      looks(
        ['tallVase', 'roseVase', 'glassVase'],
        [
          ['wine', 'gold', 'cream'],
          ['white', 'rose', 'blush'],
          ['sky', 'coral', 'white'],
        ],
      ),
      { ...fresh, size: 0.9 },
    ),
    TableLamps: onThing(
      TABLE[0] + 34,
      TABLE[1],
      46,
      looks(
        ['palmLamp', 'fringeLamp', 'coralLamp'],
        [
          ['wine', 'gold', 'green'],
          ['rose', 'gold', 'blush'],
          ['white', 'coral', 'sky'],
        ],
      ),
      { ...fresh, size: 0.9 },
    ),
    Magazines: onThing(
      TABLE[0] + 2,
      inFrontOf(TABLE, 3),
      46,
      looks(['travelPile', 'gossipPile', 'surfPile']),
      {
        ...fresh,
        size: 0.9,
      },
    ),
    FloorVases: stands(
      238,
      -46,
      looks(
        ['urnVases', 'porcelainVases', 'bottleVases'],
        [
          ['gold', 'green', 'cream'],
          ['white', 'rose', 'blush'],
          ['sky', 'birch', 'coral'],
        ],
      ),
    ),
    LuggageCart: stands(-42, -54, looks(['brassCart', 'woodCart', 'beachCart']), fresh),
    ReceptionDesk: stands(...DESK, looks(['palmDesk', 'swanDesk', 'boatDesk'])),
    ReceptionBell: onThing(
      DESK[0] - 62,
      DESK[1],
      104,
      looks(
        ['brassBell', 'towerBell', 'shellBell'],
        [
          ['gold', 'walnut', 'cream'],
          ['steel', 'rose', 'white'],
          ['coral', 'birch', 'gold'],
        ],
      ),
      fresh,
    ),
    Decor: onThing(DESK[0] + 44, DESK[1], 104, looks(['bookDecor', 'bustDecor', 'shipDecor']), fresh),
    Plant: stands(
      474,
      -118,
      [
        build('houseplant/monstera', 'gold', 'green', 'cream'),
        build('houseplant/ficus', 'rose', 'gold', 'blush'),
        build('houseplant/palm', 'sky', 'birch', 'coral'),
      ],
      { size: 0.68 },
    ),
    Drinks: stands(324, -196, looks(['brassTrolley', 'teaTrolley', 'iceTrolley'], inWine), {
      ...fresh,
      size: 0.86,
    }),
    Carpet: lies(
      -36,
      -188,
      looks(
        ['palmRug', 'roseRug', 'waveRug'],
        [
          ['wine', 'gold', 'cream'],
          ['green', 'blush', 'rose'],
          ['sky', 'white', 'coral'],
        ],
      ),
      { size: 0.88 },
    ),
  },
  fixed: {
    /** A little behind its frame, so that ships fit between them. */
    view: { ...onWall(BAY.x, BAY.up, [build('own/view', 'sky', 'green', 'coral')]), spot: [BAY.x, 20] },
    window: onWall(BAY.x, BAY.up, [build('own/window', 'white', 'gold', 'cream')]),
    lift: onWall(122, 0, [build('own/lift', 'gold', 'copper', 'wine')]),
    chandelier: hangs(28, -110, [build('chandelier/candles', 'gold', 'cream', 'cream')], {
      size: 0.62,
      up: -10,
    }),
    sheetChair: { ...stands(-52, -70, [build('own/sheetChair', 'snow', 'faded')]), untilTask: 3 },
    oldSofa: { ...stands(130, -92, [build('sofa/carved', 'shabby', 'drab', 'faded')]), untilTask: 4 },
    oldCase: { ...stands(210, -188, [build('own/oldCase', 'shabby', 'drab', 'coral')]), untilTask: 2 },
    trunk: {
      ...stands(-566, -384, [build('own/trunk', 'walnut', 'gold', 'green')], { size: 0.56 }),
      isInFront: true,
    },
  },
  parts: {
    yacht: { ...onWall(-268, 130, [build('own/yacht', 'white', 'coral')]), fromTask: 6 },
    birds: { ...onWall(-190, 226, [build('own/birds', 'white')]), fromTask: 6 },
    leftovers: {
      ...onThing(TABLE[0], TABLE[1], 46, [build('own/leftovers', 'drab', 'faded')], { size: 0.9 }),
      untilTask: 12,
    },
    crumbs: { ...lies(-36, -202, [build('own/crumbs', 'drab', 'shabby')]), untilTask: 17 },
  },
};
