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

const BED = [352, -40] as const;
const BATH = [-398, -34] as const;
const RACK = [-28, -20] as const;
const TABLE = [-36, -232] as const;
const CART = [216, -216] as const;
const GIFT = [58, -176] as const;
const fresh = { before: 'nothing' } as const;
const inShell = { up: 9, size: 1.2 } as const;
const onBed = { ...fresh, size: 1.15 } as const;
const above = (up: number) => [...BED, up] as const;

/** Three styles: a beach house of cane, a grand hotel with rose velvet, a cabin on a white ship. */
export const design: RoomDesign = {
  space: {
    ...spaces.box,
    horizon: 190,
    floor: 2,
    ceiling: 250,
    left: -900,
    right: 505,
    vanish: -40,
    distance: 800,
  },
  ruin: 'flood',
  light: 'left',
  view: 'sea',
  shell: {
    walls: surface('boards/panel', 'mint', 'white'),
    ceiling: surface('boards', 'white', 'cream'),
  },
  personHeight: 150,
  people: { Doravi: [-252, -119], Robin: [-122, -63], William: [141, -100] },
  guests: { Rudur: [62, -77] },
  things: {
    Floor: covers(
      'floor',
      [
        surface('planks', 'honey', 'oak'),
        surface('herringbone', 'oak', 'honey'),
        surface('deck', 'walnut', 'oak'),
      ],
      { detail: 1 },
    ),
    Floor2: lies(
      -402,
      -44,
      [
        build('own/mosaicStep', 'mint', 'white', 'teal'),
        build('own/marbleStep', 'white', 'gold', 'blush'),
        build('own/deckStep', 'honey', 'navy', 'white'),
      ],
      { oldStays: true },
    ),
    Windows: onWall(-46, 112, [
      build('own/caneWindow', 'white', 'honey', 'coral'),
      build('own/grandWindow', 'white', 'gold'),
      build('own/shipWindow', 'navy', 'gold', 'white'),
    ]),
    Curtains: onWall(-46, 112, [
      build('own/airyCurtains', 'white', 'honey', 'coral'),
      build('own/velvetCurtains', 'rose', 'gold', 'blush'),
      build('own/sailCurtains', 'white', 'navy', 'coral'),
    ]),
    WallDecor: onWall(
      196,
      132,
      [
        build('own/caneFans', 'honey', 'white', 'coral'),
        build('own/goldMirror', 'gold', 'rose', 'white'),
        build('own/lifeRing', 'coral', 'white', 'navy'),
      ],
      { size: 1.15 },
    ),
    Headboard: onWall(
      352,
      38,
      [
        build('own/caneHead', 'honey', 'white', 'mint'),
        build('own/velvetHead', 'rose', 'gold', 'blush'),
        build('own/wheelHead', 'navy', 'walnut', 'gold'),
      ],
      onBed,
    ),
    Chandelier: hangs(70, -120, [
      build('own/caneLamps', 'honey', 'white'),
      build('own/crystals', 'gold', 'blush', 'white'),
      build('own/shipLamps', 'navy', 'gold', 'white'),
    ]),
    PottedPalm: stands(-192, -4, [
      build('own/basketPalm', 'honey', 'white', 'mint'),
      build('own/urnPalm', 'white', 'gold', 'rose'),
      build('own/barrelPalm', 'walnut', 'gold', 'navy'),
    ]),
    TableLamps: stands(
      ...BED,
      [
        build('own/shellLamps', 'honey', 'white', 'coral'),
        build('own/grandLamps', 'white', 'gold', 'rose'),
        build('own/lighthouses', 'navy', 'white', 'coral'),
      ],
      onBed,
    ),
    Bed: stands(
      ...BED,
      [
        build('own/caneBed', 'honey', 'white'),
        build('own/grandBed', 'white', 'gold', 'rose'),
        build('own/boatBed', 'navy', 'white', 'gold'),
      ],
      onBed,
    ),
    Linen: onThing(
      ...above(48),
      [
        build('own/sheet', 'white', 'mint', 'white'),
        build('own/laceSheet', 'cream', 'blush', 'white'),
        build('own/stripedSheet', 'white', 'blue', 'white'),
      ],
      onBed,
    ),
    Bedding: onThing(
      ...above(52),
      [
        build('own/wavyQuilt', 'coral', 'white', 'white'),
        build('own/buttonQuilt', 'rose', 'gold', 'blush'),
        build('own/signalQuilt', 'navy', 'white', 'coral'),
      ],
      onBed,
    ),
    Pillows: onThing(
      ...above(53),
      [
        build('own/shellPillows', 'coral', 'white', 'mint'),
        build('own/rollPillows', 'blush', 'gold', 'rose'),
        build('own/anchorPillows', 'white', 'navy', 'coral'),
      ],
      onBed,
    ),
    Banquette: stands(
      368,
      -130,
      [
        build('own/caneBench', 'honey', 'white', 'coral'),
        build('own/velvetBench', 'rose', 'gold', 'blush'),
        build('own/seaChest', 'walnut', 'gold', 'navy'),
      ],
      { size: 0.9 },
    ),
    LuggageRack: stands(...RACK, [
      build('own/caneRack', 'honey', 'coral', 'white'),
      build('own/porterCart', 'gold', 'coral', 'rose'),
      build('own/netRack', 'navy', 'coral', 'white'),
    ]),
    Bathtub: stands(
      ...BATH,
      [
        build('own/clawTub', 'white', 'gold', 'mint'),
        build('own/swanTub', 'blush', 'gold', 'white'),
        build('own/boatTub', 'navy', 'honey', 'white'),
      ],
      { ...inShell, before: 'nothing' },
    ),
    Towels: stands(
      -476,
      -100,
      [
        build('own/towelLadder', 'honey', 'mint', 'white'),
        build('own/towelRings', 'gold', 'rose', 'white'),
        build('own/towelRope', 'navy', 'coral', 'white'),
      ],
      { ...fresh, up: 9 },
    ),
    BathItems: stands(
      -322,
      -84,
      [
        build('own/caneStool', 'honey', 'mint', 'coral'),
        build('own/goldStool', 'gold', 'white', 'rose'),
        build('own/bucketStool', 'coral', 'navy', 'white'),
      ],
      { ...fresh, up: 9 },
    ),
    Bathrobe: onWall(
      -276,
      62,
      [
        build('own/robe', 'white', 'honey', 'mint'),
        build('own/longRobe', 'rose', 'gold', 'blush'),
        build('own/stripedRobe', 'white', 'navy', 'blue'),
      ],
      { ...fresh, size: 1.15 },
    ),
    ServiceCart: stands(
      ...CART,
      [
        build('own/caneCart', 'honey', 'white', 'mint'),
        build('own/goldCart', 'gold', 'white', 'rose'),
        build('own/shipCart', 'white', 'gold', 'navy'),
      ],
      fresh,
    ),
    Food: onThing(
      ...CART,
      69,
      [
        build('own/pancakes', 'white', 'honey', 'coral'),
        build('own/cloche', 'steel', 'gold', 'white'),
        build('own/lobster', 'white', 'blue', 'coral'),
      ],
      fresh,
    ),
    Armchair: stands(-156, -222, [
      build('own/peacockChair', 'honey', 'white', 'coral'),
      build('own/clubChair', 'rose', 'gold', 'blush'),
      build('own/deckChair', 'honey', 'navy', 'white'),
    ]),
    Table: stands(
      ...TABLE,
      [
        build('own/drumTable', 'honey', 'white', 'mint'),
        build('own/grandTable', 'white', 'gold', 'rose'),
        build('own/barrelTable', 'walnut', 'gold', 'navy'),
      ],
      fresh,
    ),
    Treats: onThing(
      ...TABLE,
      48,
      [
        build('own/teaBiscuits', 'white', 'blue', 'gold'),
        build('own/teaCakes', 'white', 'blue', 'gold'),
        build('own/teaFruit', 'white', 'blue', 'gold'),
      ],
      fresh,
    ),
    Carpet: lies(
      40,
      -158,
      [
        build('own/shellRug', 'coral', 'white', 'white'),
        build('own/grandRug', 'rose', 'gold', 'blush'),
        build('own/compassRug', 'navy', 'white', 'coral'),
      ],
      { ...fresh, detail: 1.2 },
    ),
  },
  fixed: {
    scallop: onWall(-398, 58, [build('own/shell', 'white', 'gold', 'peach')]),
    door: onWall(112, 0, [build('own/door', 'peach', 'white', 'gold')]),
    waterfall: onWall(-207, 176, [build('own/waterfall', 'gold', 'white')]),
    rubbish: { ...stands(-20, -196, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 1 },
    puddle: { ...lies(-170, -150, [build('own/puddle', 'water')]), untilTask: 2 },
    oldCarpet: { ...lies(40, -158, [build('own/oldCarpet', 'faded', 'drab')]), untilTask: 3 },
    oldTables: { ...stands(...BED, [build('own/oldTables', 'shabby', 'drab')], onBed), untilTask: 11 },
    oldBed: { ...stands(...BED, [build('own/oldBed', 'shabby', 'drab', 'faded')], onBed), untilTask: 10 },
    oldBath: {
      ...stands(...BATH, [{ ...build('own/clawTub', 'white', 'gold', 'mint'), isOld: true }], inShell),
      untilTask: 4,
    },
    bell: { ...stands(-540, -346, [build('own/bell', 'gold', 'walnut')], { detail: 1.2 }), isInFront: true },
  },
  parts: {
    breakfastTray: {
      ...onThing(BED[0] - 30, BED[1] - 12, 62, [build('own/breakfastTray', 'walnut', 'steel', 'white')]),
      fromTask: 29,
    },
    spray: onThing(BATH[0] + 30, BATH[1], 62, [build('own/spray', 'water')]),
    // On the old rack.
    suitcase: onThing(...RACK, 42, [build('own/suitcase', 'coral', 'gold', 'walnut')]),
    box: stands(...GIFT, [build('own/giftBox', 'white', 'coral')]),
    lid: onThing(...GIFT, 0, [build('own/giftLid', 'white', 'coral')]),
    teapot: onThing(...GIFT, 0, [build('own/teapot', 'white', 'blue', 'gold')]),
  },
};
