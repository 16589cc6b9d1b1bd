import { build, covers, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const POOL = [70, -138] as const;
const BAR = [345, 42] as const;
const LOUNGE = [318, -46] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: white and aqua, driftwood and coral, a lemon grove. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 92 },
  ruin: 'sand',
  light: 'right',
  view: 'lagoon',
  shell: { floor: surface('concrete', 'sand') },
  personHeight: 100,
  people: { Doravi: [66, 30], Robin: [-240, 40], Surfer: [-153, 15], Kiana: [-56, 14] },
  things: {
    Floor: covers('floor', [
      surface('tiles', 'sand', 'white'),
      surface('deck', 'honey', 'oak'),
      surface('flagstones', 'white', 'mustard'),
    ]),
    Facade: stands(
      -452,
      62,
      [
        build('own/facade', 'white', 'teal', 'teal'),
        build('own/facade', 'sand', 'walnut', 'coral'),
        build('own/facade', 'mustard', 'white', 'grass'),
      ],
      { oldStays: true },
    ),
    Platform: lies(
      -90,
      26,
      [
        build('own/deck', 'birch', 'white', 'sky'),
        build('own/deck', 'oak', 'walnut', 'coral'),
        build('own/deck', 'white', 'honey', 'grass'),
      ],
      fresh,
    ),
    Fence: stands(
      0,
      88,
      [
        build('own/glassFence', 'sky', 'white'),
        build('own/ropeFence', 'walnut', 'sand'),
        build('own/whiteFence', 'white', 'mustard'),
      ],
      fresh,
    ),
    Arch: stands(
      -92,
      66,
      [
        build('own/flowerArch', 'white', 'sky', 'blush'),
        build('own/driftArch', 'oak', 'sand', 'coral'),
        build('own/flowerArch', 'honey', 'grass', 'mustard'),
      ],
      fresh,
    ),
    Plant: stands(-300, 52, [
      build('houseplant/palm', 'rose', 'teal', 'sky'),
      build('houseplant/monstera', 'coral', 'walnut', 'sand'),
      build('own/lemonTree', 'white', 'walnut', 'mustard'),
    ]),
    Pool: lies(
      ...POOL,
      [
        build('own/roundPool', 'white', 'sky', 'teal'),
        build('own/woodPool', 'oak', 'honey', 'sky'),
        build('own/tiledPool', 'mustard', 'white', 'mint'),
      ],
      { oldStays: false },
    ),
    AirMattress: onThing(
      POOL[0] + 60,
      POOL[1] - 8,
      4,
      [
        build('own/flamingo', 'blush', 'rose', 'white'),
        build('own/ring', 'coral', 'white'),
        build('own/pineapple', 'mustard', 'grass'),
      ],
      fresh,
    ),
    Decor: stands(
      -215,
      -62,
      [
        build('own/surfboards', 'rose', 'white', 'mustard'),
        build('own/anchor', 'walnut', 'coral'),
        build('statue/woman', 'white', 'sand'),
      ],
      fresh,
    ),
    Bar: stands(
      ...BAR,
      [
        build('own/bar', 'white', 'sky', 'teal'),
        build('own/strawBar', 'honey', 'walnut', 'coral'),
        build('own/bar', 'mustard', 'white', 'grass'),
      ],
      fresh,
    ),
    BarStools: stands(
      BAR[0],
      BAR[1] - 24,
      [
        build('own/stools', 'sky', 'white'),
        build('own/stools', 'coral', 'walnut'),
        build('own/stools', 'grass', 'honey'),
      ],
      fresh,
    ),
    Grill: stands(
      212,
      50,
      [
        build('own/grill', 'teal', 'steel'),
        build('own/stoneGrill', 'brick', 'walnut'),
        build('own/grill', 'mustard', 'dark'),
      ],
      fresh,
    ),
    Umbrella: stands(
      -410,
      -72,
      [
        build('parasol/round', 'mustard', 'white', 'white'),
        build('parasol/straw', 'honey', 'walnut', 'coral'),
        build('parasol/square', 'grass', 'honey', 'white'),
      ],
      fresh,
    ),
    DeckChairs: stands(
      -330,
      -118,
      [
        build('own/loungers', 'rose', 'white', 'white'),
        build('own/loungers', 'coral', 'oak', 'sand'),
        build('own/loungers', 'grass', 'honey', 'mustard'),
      ],
      fresh,
    ),
    DeckChairs2: stands(
      -120,
      -262,
      [
        build('own/lyingLoungers', 'rose', 'white', 'white'),
        build('own/lyingLoungers', 'mustard', 'oak', 'coral'),
        build('own/lyingLoungers', 'white', 'honey', 'grass'),
      ],
      { ...fresh, size: 0.82 },
    ),
    SideTable: stands(
      -432,
      -170,
      [
        build('own/drinks', 'white', 'sky'),
        build('own/drinks', 'oak', 'coral'),
        build('own/drinks', 'honey', 'grass'),
      ],
      fresh,
    ),
    Armchair: stands(
      405,
      -226,
      [
        build('own/hangingChair', 'white', 'sky', 'teal'),
        build('own/hangingChair', 'honey', 'walnut', 'coral'),
        build('own/hangingChair', 'mustard', 'white', 'grass'),
      ],
      { ...fresh, size: 0.78 },
    ),
    Armchairs: stands(
      ...LOUNGE,
      [
        build('own/seats', 'rose', 'white', 'white'),
        build('own/seats', 'coral', 'walnut', 'sand'),
        build('own/seats', 'grass', 'honey', 'mustard'),
      ],
      fresh,
    ),
    SideTable2: stands(
      LOUNGE[0],
      LOUNGE[1] - 6,
      [
        build('own/lowTable', 'white', 'sky'),
        build('own/lowTable', 'oak', 'walnut'),
        build('own/lowTable', 'mustard', 'white'),
      ],
      fresh,
    ),
    TableItems: onThing(
      LOUNGE[0],
      LOUNGE[1] - 7,
      46,
      [
        build('treat/fruit', 'white', 'sky'),
        build('treat/picnic', 'oak', 'coral'),
        build('treat/cake', 'white', 'mustard'),
      ],
      { ...fresh, size: 0.8 },
    ),
  },
  fixed: {
    rubbish: { ...stands(-20, -50, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 10 },
    clothesDryer: {
      ...stands(175, -20, [build('own/clothesDryer', 'steel', 'coral', 'sky')]),
      untilTask: 14,
    },
    boxes: { ...stands(430, -150, [build('own/rubbish', 'oak', 'birch', 'sky')]), untilTask: 20 },
    dirtyWater: { ...lies(...POOL, [build('own/dirtyWater', 'stone', 'shabby')]), untilTask: 5 },
    emptyBasin: { ...lies(...POOL, [build('own/emptyBasin', 'stone', 'sand')]), fromTask: 5, untilTask: 6 },
    gulls: stands(560, -300, [build('own/postWithGull', 'white', 'sand', 'coral')]),
  },
  parts: { water: lies(...POOL, [build('own/water', 'water')]) },
};
