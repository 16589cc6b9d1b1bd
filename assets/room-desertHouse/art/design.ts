import { build, inFrontOf, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const HOUSE = [-60, 8] as const;
const FOUNTAIN = [-392, -112] as const;
const SHOP = [395, -72] as const;

/** All parts of the house share its place; later ones are drawn in front. */
const partOfHouse = (...looks: Parameters<typeof stands>[2]) =>
  stands(...HOUSE, looks, { before: 'nothing' });

/** Three styles: burnt clay with a blue door, a white oasis with domes, a pink house with dark blue parts. */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'sand',
  light: 'right',
  view: 'desert',
  shell: { floor: surface('sand', 'peach') },
  people: { Doravi: [-128, -88], Robin: [52, -74], Sheikh: [162, -98], Camel: [-262, -132] },
  guests: { Hakim: [290, -126] },
  things: {
    Floor: lies(
      0,
      -135,
      [
        build('own/slabs', 'sand', 'peach', 'white'),
        build('own/slabs', 'white', 'sand', 'teal'),
        build('own/slabs', 'blush', 'navy', 'lilac'),
      ],
      { before: 'nothing' },
    ),
    FirstFloor: partOfHouse(
      build('own/clayFloor', 'copper', 'walnut', 'brick'),
      build('own/whiteFloor', 'white', 'gold', 'teal'),
      build('own/roseFloor', 'blush', 'plum', 'navy'),
    ),
    LeftExtension: partOfHouse(
      build('own/clayLeft', 'copper', 'walnut', 'brick'),
      build('own/whiteLeft', 'white', 'gold', 'teal'),
      build('own/roseLeft', 'blush', 'plum', 'navy'),
    ),
    RightExtension: partOfHouse(
      build('own/clayRight', 'copper', 'walnut', 'brick'),
      build('own/whiteRight', 'white', 'gold', 'teal'),
      build('own/roseRight', 'blush', 'plum', 'navy'),
    ),
    SecondFloor: partOfHouse(
      build('own/claySecond', 'copper', 'walnut', 'brick'),
      build('own/whiteSecond', 'white', 'gold', 'teal'),
      build('own/roseSecond', 'blush', 'plum', 'navy'),
    ),
    Stairs: partOfHouse(
      build('own/stairs', 'peach', 'walnut', 'brick'),
      build('own/stairs', 'white', 'gold', 'teal'),
      build('own/stairs', 'blush', 'plum', 'navy'),
    ),
    Door: partOfHouse(
      build('own/archedDoor', 'blue', 'walnut', 'gold'),
      build('own/studdedDoor', 'teal', 'gold', 'gold'),
      build('own/latticeDoor', 'navy', 'plum', 'mustard'),
    ),
    Balcony: partOfHouse(
      build('own/woodenBalcony', 'walnut', 'oak', 'coral'),
      build('own/whiteBalcony', 'white', 'gold', 'teal'),
      build('own/ironBalcony', 'navy', 'plum', 'rose'),
    ),
    Awning: partOfHouse(
      build('own/awning', 'plum', 'walnut', 'coral'),
      build('own/awning', 'teal', 'gold', 'white'),
      build('own/awning', 'navy', 'plum', 'blush'),
    ),
    Plant: stands(
      -448,
      -62,
      [
        build('houseplant/cactus', 'blue', 'brick', 'coral'),
        build('houseplant/palm', 'white', 'teal', 'gold'),
        build('own/flowerJars', 'navy', 'plum', 'rose'),
      ],
      { before: 'nothing' },
    ),
    FountainBowl: stands(
      ...FOUNTAIN,
      [
        build('fountain/bowl', 'blue', 'white', 'walnut'),
        build('fountain/clover', 'white', 'gold', 'teal'),
        build('fountain/square', 'blush', 'plum', 'navy'),
      ],
      { before: 'nothing' },
    ),
    FountainTop: onThing(
      ...FOUNTAIN,
      28,
      [
        build('own/risingPots', 'copper', 'brick', 'plum'),
        build('fountain/column', 'white', 'gold'),
        build('fountain/fish', 'navy', 'plum'),
      ],
      { before: 'nothing' },
    ),
    Lanterns: stands(
      198,
      -64,
      [
        build('own/fireBowl', 'plum', 'walnut'),
        build('lantern/street', 'gold', 'teal', 'white'),
        build('own/lanternTree', 'navy', 'plum', 'mustard'),
      ],
      { before: 'nothing' },
    ),
    Rack: stands(
      283,
      -60,
      [
        build('own/potRack', 'walnut', 'copper', 'blue'),
        build('own/clothRack', 'honey', 'teal', 'gold'),
        build('own/carpetRack', 'plum', 'navy', 'rose'),
      ],
      { before: 'nothing' },
    ),
    TradeShops: stands(
      ...SHOP,
      [
        build('own/stall', 'walnut', 'oak', 'coral'),
        build('own/stall', 'white', 'honey', 'teal'),
        build('own/stall', 'plum', 'navy', 'rose'),
      ],
      { before: 'nothing' },
    ),
    Goods: onThing(
      SHOP[0],
      inFrontOf(SHOP),
      66,
      [
        build('own/fruit', 'coral', 'walnut'),
        build('own/teapots', 'gold', 'teal'),
        build('own/spices', 'navy', 'mustard', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Awning2: onThing(
      SHOP[0],
      inFrontOf(SHOP, 2),
      140,
      [
        build('own/stallRoof', 'plum', 'walnut', 'coral'),
        build('own/stallRoof', 'teal', 'gold', 'white'),
        build('own/stallRoof', 'navy', 'plum', 'blush'),
      ],
      { before: 'nothing' },
    ),
    CamelBed: lies(
      -262,
      -136,
      [
        build('own/roundBed', 'plum', 'oak', 'coral'),
        build('carpet/framed', 'teal', 'gold', 'white'),
        build('carpet/patches', 'navy', 'plum', 'rose'),
      ],
      { before: 'nothing' },
    ),
  },
  fixed: {
    dunes: stands(-520, 20, [build('own/dune', 'peach')]),
    oldHouse: { ...stands(...HOUSE, [build('own/ruinedHouse', 'drab', 'shabby', 'faded')]), untilTask: 3 },
    oldWell: { ...stands(...FOUNTAIN, [build('own/well', 'stone', 'shabby', 'drab')]), untilTask: 14 },
    oldCounter: { ...stands(...SHOP, [build('own/oldCounter', 'shabby', 'drab', 'faded')]), untilTask: 18 },
    cactus: { ...stands(-600, -285, [build('own/bigCactus', 'green', 'copper', 'rose')]), isInFront: true },
  },
  parts: {
    jet: onThing(...FOUNTAIN, 118, [build('water/jet', 'sky')]),
    potFalls: onThing(...FOUNTAIN, 28, [build('own/potFalls', 'sky')]),
  },
};
