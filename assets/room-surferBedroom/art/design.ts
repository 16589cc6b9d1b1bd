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

const BED = [300, -98] as const;
const CABINET = [-345, -50] as const;
const BEDSIDE = [165, -62] as const;
const fresh = { before: 'nothing' } as const;
/** A thing on another one. If several are on the same one, the largest `nearer` is in front. */
const on = ([x, y]: readonly [number, number], up: number, looks: Parameters<typeof stands>[2], nearer = 1) =>
  onThing(x, y - nearer, up, looks, fresh);

/** Three styles: white linen and driftwood, a reef in coral, a lagoon at night. */
export const design: RoomDesign = {
  space: { ...spaces.small, distance: 680, left: -420, right: 420 },
  ruin: 'sand',
  light: 'left',
  view: 'lagoon',
  shell: {
    walls: surface('siding', 'white', 'cream', 'birch'),
    floor: surface('planks', 'birch'),
    ceiling: surface('boards', 'birch', 'white', 'white'),
  },
  people: { Doravi: [-150, -94], Robin: [104, -94] },
  guests: { Surfer: [184, -128], Kiana: [-312, -194] },
  things: {
    Floor: covers(
      'floor',
      [
        surface('planks', 'birch', 'white'),
        surface('herringbone', 'honey', 'oak'),
        surface('tiles', 'teal', 'mint'),
      ],
      { detail: 1 },
    ),
    Walls: covers(
      'walls',
      [
        surface('siding', 'sky', 'white'),
        surface('plaster', 'peach', 'coral', 'white'),
        surface('boards/panel', 'navy', 'teal', 'white'),
      ],
      { detail: 1 },
    ),
    Ceiling: covers('ceiling', [
      surface('boards', 'white', 'birch', 'birch'),
      surface('boards', 'honey', 'oak', 'honey'),
      surface('boards', 'teal'),
    ]),
    Doorway: onWall(-105, 2, [
      build('own/foldingDoors', 'white'),
      build('own/archway', 'honey', 'coral'),
      build('own/glassWall', 'navy', 'white'),
    ]),
    Terrace: onWall(-105, 2, [
      build('own/deckOutside', 'oak', 'white', 'white'),
      build('own/hammockOutside', 'honey', 'coral', 'mustard'),
      build('own/poolOutside', 'white', 'teal', 'mint'),
    ]),
    WallDecor: onWall(165, 165, [
      build('own/surfboard', 'coral', 'white', 'mustard'),
      build('own/shellWreath', 'sky', 'honey'),
      build('own/moonPicture', 'navy', 'white', 'gold'),
    ]),
    Cabinet: stands(...CABINET, [
      build('own/openShelf', 'oak', 'white', 'white'),
      build('own/openShelf', 'honey', 'coral', 'cream'),
      build('own/openShelf', 'white', 'navy', 'teal'),
    ]),
    ShelfItems: on(CABINET, 0, [
      build('own/shells', 'white'),
      build('own/travels', 'coral'),
      build('own/lights', 'teal'),
    ]),
    Bed: stands(
      ...BED,
      [
        build('own/woodenBed', 'oak', 'white'),
        build('own/shellBed', 'honey', 'coral'),
        build('own/boatBed', 'navy', 'white'),
      ],
      { oldStays: false },
    ),
    Bedding: on(BED, 30, [
      build('own/mattress', 'white', 'white', 'white'),
      build('own/mattress', 'coral', 'honey', 'cream'),
      build('own/mattress', 'teal', 'white', 'mint'),
    ]),
    Bedding2: on(
      BED,
      56,
      [
        build('own/blanket', 'coral', 'oak', 'mustard'),
        build('own/blanket', 'mustard', 'coral', 'cream'),
        build('own/blanket', 'navy', 'gold', 'white'),
      ],
      2,
    ),
    Canopy: on(
      BED,
      0,
      [
        build('own/canopy', 'white', 'oak', 'white'),
        build('own/canopy', 'peach', 'honey', 'coral'),
        build('own/canopy', 'mint', 'white', 'teal'),
      ],
      0.5,
    ),
    Banquette: stands(300, -212, [
      build('own/bench', 'coral', 'oak', 'white'),
      build('own/bench', 'sky', 'honey'),
      build('own/bench', 'teal', 'white', 'gold'),
    ]),
    BedsideTable: stands(...BEDSIDE, [
      build('own/nightstand', 'oak', 'white', 'white'),
      build('own/nightstand', 'honey', 'coral', 'cream'),
      build('own/nightstand', 'white', 'navy', 'teal'),
    ]),
    BedsideItems: on(BEDSIDE, 52, [
      build('own/candles', 'white'),
      build('own/conch', 'coral', 'honey'),
      build('own/nightBooks', 'navy', 'teal'),
    ]),
    Lamps: onWall(
      300,
      186,
      [
        build('own/wallLamps', 'white'),
        build('own/wallLamps', 'coral', 'gold'),
        build('own/wallLamps', 'mint', 'navy'),
      ],
      fresh,
    ),
    Chandelier: hangs(-40, -90, [
      build('own/shellLamp', 'white', 'oak', 'white'),
      build('own/shellLamp', 'coral', 'gold', 'cream'),
      build('chandelier/clouds', 'white', 'navy', 'gold'),
    ]),
    Sofa: stands(
      -395,
      -128,
      [
        build('sofa/square', 'white', 'oak', 'coral'),
        build('sofa/round', 'coral', 'honey', 'cream'),
        build('sofa/carved', 'teal', 'white', 'gold'),
      ],
      { faces: 'right' },
    ),
    Carpet: lies(
      -20,
      -168,
      [
        build('carpet/striped', 'coral', 'white', 'white'),
        build('carpet/round', 'sky', 'peach'),
        build('carpet/star', 'mint', 'gold'),
      ],
      { oldStays: false },
    ),
    Gift: stands(
      -240,
      -92,
      [
        build('own/gift', 'mustard', 'mustard'),
        build('own/gift', 'coral', 'white'),
        build('own/gift', 'navy', 'gold'),
      ],
      fresh,
    ),
    FlowerVase: stands(-465, -212, [
      build('own/tallVase', 'white', 'white', 'blush'),
      build('own/tallVase', 'coral', 'honey', 'mustard'),
      build('own/tallVase', 'teal', 'white', 'lilac'),
    ]),
    Plant: stands(-248, -54, [
      build('houseplant/palm', 'white', 'oak', 'white'),
      build('houseplant/monstera', 'coral', 'honey', 'cream'),
      build('houseplant/ficus', 'navy', 'white', 'gold'),
    ]),
    Plant2: stands(42, -54, [
      build('houseplant/monstera', 'white', 'oak', 'white'),
      build('houseplant/palm', 'coral', 'honey', 'cream'),
      build('houseplant/cactus', 'navy', 'white', 'rose'),
    ]),
    Plant3: stands(448, -216, [
      build('houseplant/ficus', 'white', 'oak', 'white'),
      build('houseplant/cactus', 'coral', 'honey', 'rose'),
      build('houseplant/palm', 'navy', 'white', 'gold'),
    ]),
    Plant4: onWall(62, 312, [
      build('hanging/basket', 'oak', 'white', 'white'),
      build('hanging/basket', 'honey', 'coral', 'mustard'),
      build('hanging/lanterns', 'navy', 'white', 'gold'),
    ]),
  },
  fixed: {
    boxes: { ...stands(-235, -172, [build('own/boxes', 'oak', 'oak', 'coral')]), untilTask: 1 },
    board: {
      ...stands(585, -300, [build('own/standingBoard', 'mustard', 'white', 'coral')]),
      isInFront: true,
    },
  },
  parts: {
    curtains: { ...onWall(-105, 2, [build('own/curtains', 'white', 'oak', 'white')]), fromTask: 14 },
  },
};
