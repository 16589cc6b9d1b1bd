import {
  build,
  covers,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const FOUNTAIN = [-20, -112] as const;
const CASES = [312, -18] as const;
const SOFA = [-414, -104] as const;
const TABLE = [-352, -218] as const;
/** Where the desk stands until an armchair replaces it. */
const DESK = [430, -96] as const;
const SIDE_TABLE = [396, -166] as const;
const WINDOW = [-216, 96] as const;
const NICHES = [-398, 96] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: a night full of stars, a palace of rose sandstone, a green garden court of carved wood. */
export const design: RoomDesign = {
  space: { ...spaces.hall, ceiling: 262, vanish: -20, distance: 900 },
  ruin: 'sand',
  light: 'left',
  view: 'desert',
  shell: { ceiling: surface('stars', 'navy', 'gold') },
  personHeight: 158,
  people: { Doravi: [-264, -155], Robin: [-150, -123], Sheikh: [294, -140] },
  guests: { Karima: [112, -152] },
  things: {
    Floor: covers(
      'floor',
      [
        surface('herringbone', 'honey', 'oak'),
        surface('mosaic', 'peach', 'white'),
        surface('herringbone', 'walnut', 'oak'),
      ],
      { detail: 1 },
    ),
    Walls: covers(
      'walls',
      [
        surface('stars/panel', 'navy', 'gold', 'walnut'),
        surface('damask/panel', 'peach', 'cream', 'white'),
        surface('smallTiles/panel', 'teal', 'mint', 'walnut'),
      ],
      { detail: 1 },
    ),
    Windows: onWall(...WINDOW, [
      build('own/moonWindow', 'gold', 'navy', 'white'),
      build('own/roseWindow', 'white', 'coral', 'gold'),
      build('own/latticeWindow', 'walnut', 'oak', 'green'),
    ]),
    Curtains: onWall(...WINDOW, [
      build('own/starCurtains', 'rose', 'gold', 'lilac'),
      build('own/swagCurtains', 'coral', 'gold', 'blush'),
      build('own/beadCurtains', 'green', 'walnut', 'gold'),
    ]),
    Niches: onWall(...NICHES, [
      build('own/moonNiches', 'gold', 'blue', 'lilac'),
      build('own/onionNiches', 'white', 'coral', 'teal'),
      build('own/woodNiches', 'walnut', 'green', 'gold'),
    ]),
    NicheLights: onWall(
      NICHES[0],
      200,
      [
        build('own/starLights', 'gold', 'gold'),
        build('own/glassLights', 'rose', 'gold', 'teal'),
        build('own/paperLights', 'cream', 'walnut', 'green'),
      ],
      fresh,
    ),
    Bookcases: stands(
      ...CASES,
      [
        build('own/starCase', 'blue', 'gold', 'navy'),
        build('own/archCase', 'white', 'coral', 'peach'),
        build('own/woodCase', 'oak', 'walnut', 'green'),
      ],
      fresh,
    ),
    Books: onThing(
      ...CASES,
      0,
      [
        build('own/books', 'coral', 'gold', 'lilac'),
        build('own/rainbow', 'teal', 'rose', 'mustard'),
        build('own/scrolls', 'cream', 'wine', 'grass'),
      ],
      fresh,
    ),
    Ornaments: onThing(
      ...CASES,
      212,
      [
        build('own/moonThings', 'gold', 'lilac', 'navy'),
        build('own/palaceThings', 'coral', 'gold', 'teal'),
        build('own/caravan', 'honey', 'green', 'walnut'),
      ],
      fresh,
    ),
    Plant: stands(-207, -44, [
      build('own/moonPlant', 'blue', 'gold', 'lilac'),
      build('own/rosePlant', 'white', 'coral', 'rose'),
      build('own/figPlant', 'walnut', 'gold', 'green'),
    ]),
    Globe: stands(
      204,
      -72,
      [
        build('own/skyGlobe', 'navy', 'gold', 'white'),
        build('own/earthGlobe', 'sky', 'coral', 'grass'),
        build('own/ringGlobe', 'copper', 'walnut', 'green'),
      ],
      fresh,
    ),
    FloorLamp: stands(
      362,
      -84,
      [
        build('own/moonLamp', 'gold', 'navy', 'white'),
        build('own/tulipLamp', 'gold', 'white', 'rose'),
        build('own/lanternLamp', 'green', 'walnut', 'gold'),
      ],
      fresh,
    ),
    Fountain: stands(
      ...FOUNTAIN,
      [
        build('own/starFountain', 'teal', 'gold', 'white'),
        build('own/lotusFountain', 'blush', 'coral', 'white'),
        build('own/bookFountain', 'green', 'walnut', 'gold'),
      ],
      fresh,
    ),
    Sofa: stands(...SOFA, [
      build('own/moonSofa', 'rose', 'gold', 'lilac'),
      build('own/palaceSofa', 'coral', 'white', 'blush'),
      build('own/woodSofa', 'green', 'walnut', 'cream'),
    ]),
    Blankets: onThing(
      ...SOFA,
      40,
      [
        build('own/starBlanket', 'gold', 'navy', 'white'),
        build('own/fringeBlanket', 'teal', 'gold', 'white'),
        build('own/patchBlanket', 'mustard', 'coral', 'cream'),
      ],
      fresh,
    ),
    Carpet: lies(
      10,
      -206,
      [
        build('own/moonCarpet', 'wine', 'gold', 'lilac'),
        build('own/palaceCarpet', 'coral', 'gold', 'teal'),
        build('own/gardenCarpet', 'green', 'gold', 'wine'),
      ],
      { detail: 1.2, oldStays: false },
    ),
    Cushions: stands(
      8,
      -222,
      [
        build('own/roundCushions', 'gold', 'lilac', 'blue'),
        build('own/squareCushions', 'teal', 'blush', 'gold'),
        build('own/rollCushions', 'wine', 'mustard', 'cream'),
      ],
      fresh,
    ),
    Armchair: stands(
      ...DESK,
      [
        build('own/moonChair', 'teal', 'gold', 'lilac'),
        build('own/palaceChair', 'blue', 'white', 'gold'),
        build('own/woodChair', 'wine', 'walnut', 'cream'),
      ],
      fresh,
    ),
    Table2: stands(
      ...SIDE_TABLE,
      [
        build('own/starTable', 'gold', 'navy', 'white'),
        build('own/lotusTable', 'white', 'coral', 'gold'),
        build('own/chestTable', 'walnut', 'gold', 'green'),
      ],
      { ...fresh, size: 0.85 },
    ),
    Table: stands(...TABLE, [
      build('own/trayTable', 'gold', 'walnut', 'navy'),
      build('own/tiledTable', 'white', 'coral', 'teal'),
      build('own/bookTable', 'walnut', 'wine', 'mustard'),
    ]),
    Food: onThing(
      ...TABLE,
      42,
      [
        build('own/figs', 'gold', 'rose'),
        build('own/sweets', 'white', 'coral'),
        build('own/mintTea', 'walnut', 'green'),
      ],
      fresh,
    ),
  },
  fixed: {
    arch: onWall(FOUNTAIN[0], 0, [build('own/arch', 'cream', 'gold', 'navy')]),
    elephant: onWall(FOUNTAIN[0], 66, [build('own/elephant', 'gold', 'coral', 'cream')]),
    ink: { ...onWall(120, 270, [build('own/ink', 'navy')]), untilTask: 8 },
    oldShelves: {
      ...stands(...CASES, [{ ...build('own/woodCase', 'shabby', 'drab', 'faded'), isOld: true }]),
      untilTask: 5,
    },
    boards: { ...stands(178, -84, [build('own/boards', 'shabby', 'drab')]), untilTask: 4 },
    hole: { ...lies(...FOUNTAIN, [build('own/hole', 'stone', 'copper')]), untilTask: 7 },
    paper: { ...stands(FOUNTAIN[0], FOUNTAIN[1] - 4, [build('own/paper', 'cream')]), untilTask: 2 },
    rubble: { ...stands(80, -196, [build('own/rubble', 'stone', 'drab')]), untilTask: 3 },
    litter: { ...stands(-116, -214, [build('own/litter', 'drab', 'faded', 'shabby')]), untilTask: 1 },
    desk: { ...stands(...DESK, [build('own/desk', 'walnut', 'oak', 'gold')]), untilTask: 25 },
    garland: {
      ...onWall(FOUNTAIN[0], 288, [build('own/bookGarland', 'coral', 'gold', 'teal')]),
      fromTask: 29,
    },
    bouquet: { ...stands(222, -178, [build('own/bouquet', 'white', 'coral')]), fromTask: 30 },
    pile: { ...stands(556, -338, [build('own/pile', 'coral', 'navy', 'gold')]), isInFront: true },
  },
  parts: { jet: onThing(...FOUNTAIN, 50, [build('own/jet', 'water')]) },
};
