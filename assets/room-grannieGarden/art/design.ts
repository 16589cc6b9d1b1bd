import {
  build,
  covers,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const TERRACE = [-302, 0] as const;
const PAVILION = [112, 4] as const;
const POND = [352, -108] as const;
const TREE = [352, 2] as const;
const GATE = -62;
const fresh = { before: 'nothing' } as const;

/** Places things on the boards of the terrace. */
const onTerrace = { ...fresh, up: 26 } as const;

/** Three styles: red lacquer and moss, a tea house of bamboo and sand, blue tiles under cherry blossom. */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'ivy',
  light: 'left',
  view: 'hills',
  shell: { floor: surface('lawn', 'sage', 'mint') },
  people: { Doravi: [-241, -190], Rudur: [193, -203] },
  guests: { Grannie: [-130, -229], Robin: [44, -226] },
  things: {
    Lawn: covers(
      'floor',
      [
        surface('lawn', 'grass', 'green'),
        surface('sand', 'sand', 'birch'),
        surface('flagstones', 'stone', 'lilac'),
      ],
      { detail: 1 },
    ),
    Terrace: stands(
      ...TERRACE,
      [
        build('own/deck', 'brick', 'dark', 'gold'),
        build('own/bambooDeck', 'honey', 'stone', 'green'),
        build('own/stoneDeck', 'stone', 'navy', 'blush'),
      ],
      fresh,
    ),
    TerraceWalls: stands(
      ...TERRACE,
      [
        build('own/paperWalls', 'cream', 'wine', 'gold'),
        build('own/bambooWalls', 'birch', 'honey', 'sage'),
        build('own/paintedWalls', 'sky', 'navy', 'blush'),
      ],
      onTerrace,
    ),
    RockingChair: stands(
      ...TERRACE,
      [
        build('own/rocker', 'walnut', 'walnut', 'mustard'),
        build('own/basketChair', 'honey', 'oak', 'sage'),
        build('own/swingChair', 'white', 'navy', 'blush'),
      ],
      onTerrace,
    ),
    TerracePlants: stands(
      ...TERRACE,
      [
        build('own/bonsais', 'teal', 'walnut', 'green'),
        build('own/bamboos', 'copper', 'green', 'grass'),
        build('own/orchids', 'white', 'blue', 'blush'),
      ],
      onTerrace,
    ),
    Columns: stands(
      ...TERRACE,
      [
        build('own/roundColumns', 'coral', 'gold', 'dark'),
        build('own/caneColumns', 'honey', 'walnut', 'green'),
        build('own/squareColumns', 'white', 'blue', 'gold'),
      ],
      onTerrace,
    ),
    RoofBeams: stands(
      ...TERRACE,
      [
        build('own/carvedBeams', 'wine', 'gold', 'coral'),
        build('own/caneBeams', 'honey', 'walnut', 'birch'),
        build('own/cloudBeams', 'blue', 'white', 'gold'),
      ],
      onTerrace,
    ),
    Roof: stands(
      ...TERRACE,
      [
        build('own/tiledRoof', 'teal', 'gold', 'coral'),
        build('own/strawRoof', 'mustard', 'honey', 'walnut'),
        build('own/doubleRoof', 'blue', 'white', 'gold'),
      ],
      onTerrace,
    ),
    WindChimes: stands(
      ...TERRACE,
      [
        build('own/bells', 'gold', 'coral', 'teal'),
        build('own/canes', 'honey', 'green', 'walnut'),
        build('own/glassBells', 'sky', 'white', 'rose'),
      ],
      onTerrace,
    ),
    Pond: lies(
      ...POND,
      [
        build('own/roundPond', 'stone', 'sage', 'coral'),
        build('own/squarePond', 'honey', 'walnut', 'mustard'),
        build('own/gourdPond', 'blue', 'white', 'blush'),
      ],
      fresh,
    ),
    Bridge: stands(
      POND[0],
      POND[1] + 26,
      [
        build('own/redBridge', 'coral', 'wine', 'gold'),
        build('own/caneBridge', 'honey', 'walnut', 'birch'),
        build('own/stoneBridge', 'snow', 'blue', 'stone'),
      ],
      fresh,
    ),
    Stones: lies(
      ...POND,
      [
        build('own/mossyStones', 'stone', 'sage', 'green'),
        build('own/stackedStones', 'sand', 'copper', 'stone'),
        build('own/turtles', 'mint', 'blue', 'white'),
      ],
      fresh,
    ),
    Tree: stands(
      ...TREE,
      [
        build('own/pine', 'green', 'walnut', 'sage'),
        build('own/plumTree', 'grass', 'oak', 'plum'),
        build('own/cherryTree', 'blush', 'dark', 'white'),
      ],
      fresh,
    ),
    TreeLanterns: stands(
      ...TREE,
      [
        build('own/redLanterns', 'coral', 'gold', 'mustard'),
        build('own/wishes', 'cream', 'walnut', 'teal'),
        build('own/cranes', 'white', 'blue', 'gold'),
      ],
      fresh,
    ),
    Gazebo: stands(
      ...PAVILION,
      [
        build('own/redPavilion', 'coral', 'teal', 'gold'),
        build('own/strawPavilion', 'honey', 'mustard', 'walnut'),
        build('own/moonPavilion', 'white', 'blue', 'gold'),
      ],
      fresh,
    ),
    FlowerBeds: stands(
      -394,
      -96,
      [
        build('own/peonies', 'stone', 'green', 'rose'),
        build('own/sunBed', 'honey', 'grass', 'mustard'),
        build('own/irises', 'blue', 'sage', 'lilac'),
      ],
      { ...fresh, size: 0.86 },
    ),
    Lanterns: stands(
      GATE,
      -12,
      [
        build('own/stoneLamps', 'stone', 'coral'),
        build('own/caneLamps', 'honey', 'cream', 'walnut'),
        build('own/ballLamps', 'white', 'blue', 'blush'),
      ],
      fresh,
    ),
    FlowerPots: stands(
      236,
      -24,
      [
        build('own/redPots', 'coral', 'gold', 'white'),
        build('own/jars', 'copper', 'honey', 'mustard'),
        build('own/porcelain', 'white', 'blue', 'rose'),
      ],
      fresh,
    ),
    Table: stands(
      ...PAVILION,
      [
        build('own/lowTable', 'wine', 'dark', 'gold'),
        build('own/rootTable', 'honey', 'walnut', 'oak'),
        build('own/roundTable', 'white', 'blue', 'gold'),
      ],
      { ...fresh, up: 14 },
    ),
    Cushions: stands(
      ...PAVILION,
      [
        build('own/squareCushions', 'mustard', 'teal', 'steel'),
        build('own/strawCushions', 'birch', 'green', 'steel'),
        build('own/petalCushions', 'blush', 'rose', 'steel'),
      ],
      { ...fresh, up: 14 },
    ),
    TeaSet: onThing(
      ...PAVILION,
      54,
      [
        build('own/ironPot', 'dark', 'coral', 'gold'),
        build('own/clayPot', 'copper', 'honey', 'green'),
        build('own/chinaPot', 'white', 'blue', 'blush'),
      ],
      fresh,
    ),
  },
  fixed: {
    maple: stands(GATE + 6, 30, [build('own/maple', 'coral', 'walnut', 'copper')], { size: 1.05 }),
    listener: { ...stands(240, 30, [build('own/listener', 'dark', 'peach')]), fromTask: 13, untilTask: 25 },
    wall: stands(0, 29, [build('own/gardenWall', 'cream', 'dark', 'stone')], { detail: 1.25 }),
    greeting: { ...stands(240, 27, [build('own/greeting', 'white', 'rose')]), fromTask: 25 },
    bushes: { ...stands(0, 22, [build('own/bushes', 'green')], { detail: 1.25 }), fromTask: 3 },
    thicket: { ...stands(30, 6, [build('own/thicket', 'sage', 'walnut')], { detail: 1.25 }), untilTask: 3 },
    ruin: { ...stands(...TERRACE, [build('own/oldTerrace', 'drab', 'shabby', 'faded')]), untilTask: 7 },
    sheet: {
      ...stands(TERRACE[0], inFrontOf(TERRACE, 2), [build('own/sheet', 'sand', 'stone')]),
      untilTask: 6,
    },
    hollow: { ...lies(...POND, [build('own/hollow', 'shabby', 'sage')]), fromTask: 4, untilTask: 16 },
    frame: { ...stands(...PAVILION, [build('own/frame', 'birch', 'oak')]), fromTask: 21, untilTask: 22 },
    steps: { ...lies(-40, -120, [build('own/steps', 'stone', 'sage')]), fromTask: 4 },
    heap: { ...stands(-90, -92, [build('own/heap', 'copper', 'mustard', 'brick')]), untilTask: 1 },
    rubbish: { ...stands(352, -96, [build('own/rubbish', 'drab', 'shabby', 'brick')]), untilTask: 2 },
    crane: {
      ...stands(300, -138, [build('own/crane', 'white', 'dark')], { size: 0.72 }),
      fromTask: 26,
      isInFront: true,
    },
    steam: {
      ...onThing(PAVILION[0], PAVILION[1], 92, [build('own/steam', 'white')]),
      fromTask: 30,
      isInFront: true,
    },
    leaves: {
      ...stands(606, -318, [build('own/mapleInFront', 'coral', 'copper')], { size: 0.6 }),
      isInFront: true,
    },
  },
};
