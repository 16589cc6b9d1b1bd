import {
  build,
  covers,
  hangs,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const PLATFORM = [330, -18] as const;
const HOUSE = [330, -12] as const;
const RACK = [-235, -22] as const;
const NEST = [-150, 0] as const;

/** Three styles: jungle, fairies, birds. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, horizon: 250, floor: 8 },
  ruin: 'ivy',
  light: 'right',
  view: 'forest',
  shell: { floor: surface('deck', 'shabby') },
  people: { Doravi: [-178, -115], Robin: [24, -76], Kiana: [-76, -130] },
  guests: { Bird: [170, -222] },
  things: {
    Floor: covers('floor', [
      surface('planks', 'honey', 'oak'),
      surface('herringbone', 'birch'),
      surface('deck', 'oak'),
    ]),
    // Drawn behind the trunk, because it `lies` and the trunk `stands`.
    Fence: lies(
      0,
      6,
      [
        build('fence/pickets', 'oak', 'walnut', 'green'),
        build('fence/hedge', 'green', 'white'),
        build('fence/pickets', 'teal', 'birch', 'coral'),
      ],
      { size: 1.3, oldStays: true },
    ),
    Platform: stands(
      ...PLATFORM,
      [
        build('own/plankPlatform', 'honey', 'walnut'),
        build('own/roundPlatform', 'white', 'birch', 'lilac'),
        build('own/logPlatform', 'birch', 'teal'),
      ],
      { before: 'nothing' },
    ),
    House: onThing(
      ...HOUSE,
      96,
      [
        build('own/leafHouse', 'teal', 'walnut', 'grass'),
        build('own/mushroomHouse', 'white', 'white', 'rose'),
        build('own/birdHouse', 'sky', 'white', 'coral'),
      ],
      { before: 'nothing', size: 1.02 },
    ),
    Curtains: onThing(
      HOUSE[0],
      inFrontOf(HOUSE),
      96,
      [
        build('own/beadCurtain', 'teal', 'oak', 'green'),
        build('own/clothCurtain', 'lilac', 'gold', 'blush'),
        build('own/stripeCurtain', 'coral', 'white', 'white'),
      ],
      { before: 'nothing', size: 1.02 },
    ),
    Stairs: stands(
      205,
      -52,
      [
        build('own/boardSteps', 'honey', 'walnut'),
        build('own/boxSteps', 'white', 'birch', 'lilac'),
        build('own/logSteps', 'oak', 'teal', 'birch'),
      ],
      { before: 'nothing' },
    ),
    Nest: onThing(
      ...NEST,
      191,
      [
        build('own/twigNest', 'oak', 'walnut', 'honey'),
        build('own/woolNest', 'blush', 'white', 'lilac'),
        build('own/featherNest', 'teal', 'oak', 'birch'),
      ],
      { before: 'nothing', size: 1.4 },
    ),
    Rack: stands(...RACK, [
      build('own/rack', 'teal', 'walnut', 'green'),
      build('own/trunkRack', 'white', 'lilac', 'blush'),
      build('own/crateRack', 'honey', 'birch', 'coral'),
    ]),
    ShelfItems: onThing(
      ...RACK,
      104,
      [build('own/treasures', 'oak'), build('own/potions', 'lilac'), build('own/books', 'teal')],
      { before: 'nothing' },
    ),
    Bed: stands(-400, -105, [
      build('bed/wooden', 'coral', 'walnut', 'mustard'),
      build('bed/canopy', 'lilac', 'white', 'blush'),
      build('bed/boat', 'sky', 'birch', 'coral'),
    ]),
    Plant: stands(-470, -18, [
      build('houseplant/monstera', 'oak', 'green', 'mustard'),
      build('houseplant/ficus', 'lilac', 'white', 'blush'),
      build('houseplant/palm', 'teal', 'birch', 'coral'),
    ]),
    Flowers: stands(
      -275,
      -200,
      [
        build('planter/pots', 'coral', 'walnut', 'mustard'),
        build('planter/lavender', 'white', 'oak', 'lilac'),
        build('planter/boxes', 'teal', 'oak', 'coral'),
      ],
      { oldStays: false },
    ),
    SideTable: stands(290, -165, [
      build('coffeeTable/chest', 'oak', 'mustard'),
      build('pouf/mushroom', 'rose', 'white'),
      build('coffeeTable/round', 'teal', 'birch'),
    ]),
    HangingChair: stands(
      430,
      -125,
      [
        build('own/eggChair', 'honey', 'walnut', 'coral'),
        build('own/moonChair', 'gold', 'white', 'lilac'),
        build('own/basketChair', 'birch', 'oak', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Instrument: stands(
      128,
      -92,
      [
        build('own/drums', 'oak', 'cream', 'green'),
        build('own/chimes', 'gold', 'white', 'lilac'),
        build('own/guitar', 'teal', 'walnut'),
      ],
      { before: 'nothing' },
    ),
    Mask: onThing(
      18,
      -8,
      156,
      [
        build('own/tribalMask', 'mustard', 'walnut', 'dark'),
        build('own/flowerMask', 'lilac', 'white', 'plum'),
        build('own/leafMask', 'teal', 'coral', 'navy'),
      ],
      { before: 'nothing' },
    ),
    Totem: stands(
      -128,
      -48,
      [
        build('own/owlTotem', 'teal', 'mustard', 'green'),
        build('own/crystalTotem', 'lilac', 'white', 'blush'),
        build('own/birdTotem', 'oak', 'birch', 'coral'),
      ],
      { before: 'nothing' },
    ),
    DreamCatcher: hangs(
      -335,
      -60,
      [
        build('own/roundCatcher', 'oak', 'green', 'cream'),
        build('own/starCatcher', 'lilac', 'gold', 'white'),
        build('own/hexCatcher', 'teal', 'coral', 'white'),
      ],
      { before: 'nothing' },
    ),
    Lamps: hangs(-440, -60, [
      build('own/lanterns', 'oak', 'walnut', 'green'),
      build('own/blossoms', 'blush', 'white', 'lilac'),
      build('own/cages', 'teal', 'birch', 'coral'),
    ]),
    Lamps2: hangs(
      205,
      -60,
      [
        build('own/lanterns', 'oak', 'walnut', 'mustard'),
        build('own/blossoms', 'lilac', 'white', 'blush'),
        build('own/cages', 'coral', 'birch', 'sky'),
      ],
      { before: 'nothing' },
    ),
    Garland: hangs(
      0,
      -80,
      [
        build('own/flags', 'coral', 'walnut', 'green'),
        build('own/flowers', 'lilac', 'white', 'blush'),
        build('own/feathers', 'mustard', 'birch', 'sky'),
      ],
      { before: 'nothing' },
    ),
  },
  fixed: {
    trunk: stands(18, -4, [build('own/trunk', 'walnut')]),
    branch: onThing(-120, 2, 186, [build('own/branch', 'walnut')]),
    canopy: hangs(0, -30, [build('own/canopy', 'green')]),
    rope: { ...stands(560, -250, [build('own/rope', 'honey', 'oak')]), isInFront: true },
  },
};
