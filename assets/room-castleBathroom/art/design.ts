import {
  build,
  covers,
  type DesignLook,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const POOL = [0, -116] as const;
const SINK = [-412, 36] as const;
const TABLE = [404, -70] as const;
const fresh = { before: 'nothing' } as const;
const oldStays = { oldStays: true } as const;
/** Things so large that they need less detail. */
const wide = { detail: 1.15 } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: a Roman bath, a sultan's mosaics, a mermaid's grotto. */
export const design: RoomDesign = {
  // Seen from above, so that the water in the pool is visible.
  space: { ...spaces.hall, horizon: 320, floor: 64, ceiling: 330, left: -540, right: 540, distance: 900 },
  ruin: 'flood',
  light: 'left',
  view: 'forest',
  shell: { ceiling: surface('plain', 'white') },
  personHeight: 122,
  people: { Doravi: [-143, 8], Robin: [-312, 10], Margo: [87, 17] },
  guests: { Amber: [267, 24] },
  things: {
    Walls: covers(
      'walls',
      [
        surface('marble', 'peach', 'cream', 'gold'),
        surface('mosaic', 'blue', 'sky', 'copper'),
        surface('smallTiles', 'lilac', 'white', 'blush'),
      ],
      { detail: 1 },
    ),
    Floor: covers(
      'floor',
      [
        surface('marble', 'cream', 'white'),
        surface('checks', 'peach', 'sky'),
        surface('flagstones', 'blush'),
      ],
      { detail: 1 },
    ),
    Columns: onWall(
      0,
      0,
      [
        build('own/roundPillars', 'white', 'gold', 'mint'),
        build('own/twistedPillars', 'peach', 'copper', 'navy'),
        build('own/coralPillars', 'coral', 'white', 'white'),
      ],
      wide,
    ),
    Niches: onWall(
      0,
      92,
      [
        build('own/archNiches', 'gold', 'white', 'teal'),
        build('own/onionNiches', 'copper', 'peach', 'navy'),
        build('own/shellNiches', 'white', 'blush', 'plum'),
      ],
      wide,
    ),
    Figurine: onWall(
      -203,
      97,
      [
        build('own/muse', 'white', 'gold', 'gold'),
        build('own/oilLamp', 'gold', 'copper'),
        build('own/mermaid', 'white', 'coral'),
      ],
      fresh,
    ),
    Flowers: onWall(
      207,
      97,
      [
        build('own/lilies', 'white', 'gold', 'gold'),
        build('own/hibiscus', 'copper', 'gold', 'gold'),
        build('own/seaweed', 'blush', 'coral'),
      ],
      fresh,
    ),
    Mirror: onWall(
      SINK[0] - 6,
      112,
      [
        build('own/ovalMirror', 'gold'),
        build('own/starMirror', 'copper'),
        build('own/waveMirror', 'white', 'blush'),
      ],
      fresh,
    ),
    Lamps: onWall(
      0,
      206,
      [
        build('own/torches', 'gold', 'gold'),
        build('own/lanterns', 'copper', 'dark', 'mustard'),
        build('own/pearls', 'white', 'coral'),
      ],
      { ...fresh, ...wide },
    ),
    Sink: stands(
      ...SINK,
      [
        build('own/marbleSink', 'white', 'gold', 'mint'),
        build('own/copperSink', 'copper', 'sky', 'navy'),
        build('own/shellSink', 'blush', 'white', 'coral'),
      ],
      oldStays,
    ),
    TowelRack: stands(
      404,
      34,
      [
        build('own/towels', 'coral', 'gold', 'coral'),
        build('own/towelLadder', 'blue', 'copper', 'peach'),
        build('own/towelArch', 'lilac', 'white', 'coral'),
      ],
      fresh,
    ),
    Rug: lies(
      SINK[0] + 4,
      -8,
      [
        build('carpet/framed', 'coral', 'gold', 'white'),
        build('carpet/patches', 'copper', 'navy', 'peach'),
        build('carpet/round', 'lilac', 'coral', 'white'),
      ],
      { ...fresh, size: 0.5 },
    ),
    Plant: stands(
      -478,
      50,
      [
        build('houseplant/palm', 'teal', 'gold', 'teal'),
        build('own/floweringBush', 'copper', 'navy'),
        build('houseplant/monstera', 'coral', 'white', 'lilac'),
      ],
      { ...fresh, size: 1.1 },
    ),
    Plant2: stands(
      478,
      50,
      [
        build('houseplant/palm', 'teal', 'gold', 'teal'),
        build('own/floweringBush', 'copper', 'navy'),
        build('houseplant/monstera', 'coral', 'white', 'lilac'),
      ],
      { ...fresh, size: 1.1 },
    ),
    DeckChairs: stands(-420, -102, [
      build('own/marbleLoungers', 'white', 'gold', 'coral'),
      build('own/divans', 'blue', 'copper', 'peach'),
      build('own/shellLoungers', 'white', 'blush', 'coral'),
    ]),
    SideTable: stands(
      ...TABLE,
      [
        build('coffeeTable/round', 'white', 'gold'),
        build('coffeeTable/box', 'copper', 'navy', 'peach'),
        build('coffeeTable/round', 'blush', 'coral'),
      ],
      fresh,
    ),
    Tablecloth: onThing(
      ...TABLE,
      46,
      [
        build('own/cloth', 'coral', 'gold', 'teal'),
        build('own/cloth', 'peach', 'gold', 'blue'),
        build('own/cloth', 'lilac', 'white', 'white'),
      ],
      fresh,
    ),
    Floor2: lies(
      ...POOL,
      [
        build('own/marblePool', 'mint', 'white', 'white'),
        build('own/mosaicPool', 'blue', 'copper', 'mustard'),
        build('own/shellPool', 'lilac', 'blush', 'white'),
      ],
      { ...oldStays, ...wide },
    ),
    Stairs: stands(
      -196,
      -84,
      [
        build('own/steps', 'white', 'gold'),
        build('own/roundSteps', 'peach', 'copper', 'blue'),
        build('own/slide', 'blush', 'white', 'coral'),
      ],
      oldStays,
    ),
    Faucet: stands(
      -28,
      -20,
      [
        build('own/lion', 'white', 'gold', 'mint'),
        build('own/amphoras', 'copper', 'peach', 'blue'),
        build('own/dolphins', 'white', 'coral'),
      ],
      oldStays,
    ),
    Candles: stands(
      0,
      -236,
      [
        build('own/rowOfCandles', 'white', 'gold'),
        build('own/floatingLights', 'copper', 'gold', 'gold'),
        build('own/shellLights', 'blush', 'white'),
      ],
      { ...fresh, ...wide },
    ),
    FruitBasket: stands(
      170,
      -158,
      [
        build('own/fruit', 'white', 'gold'),
        build('own/sweets', 'peach', 'copper'),
        build('own/coconuts', 'white', 'coral'),
      ],
      fresh,
    ),
  },
  fixed: {
    roseWindow: onWall(-12, 126, [build('own/roseWindow', 'white')], { size: 0.8 }),
    stubs: { ...stands(20, -238, [old(build('own/stubs', 'cream', 'drab'))]), untilTask: 3 },
    oldTable: { ...stands(...TABLE, [old(build('coffeeTable/box', 'oak', 'walnut'))]), untilTask: 9 },
    bush: { ...stands(606, -290, [build('own/floweringBush', 'teal')], { size: 1.8 }), isInFront: true },
  },
  parts: {
    dirty: { ...lies(...POOL, [build('own/dirtyWater', 'green')], wide), untilTask: 24 },
    planks: { ...lies(...POOL, [old(build('own/planks', 'oak', 'walnut', 'walnut'))], wide), untilTask: 1 },
    leftWeb: { ...onWall(-203, 100, [build('own/web', 'white')]), untilTask: 12 },
    rightWeb: { ...onWall(207, 100, [build('own/web', 'white')]), untilTask: 13 },
    water: { ...lies(...POOL, [build('own/water', 'teal')], wide), fromTask: 28 },
    petals: { ...lies(...POOL, [build('own/petals', 'rose')], wide), fromTask: 31 },
    foam: onThing(0, -150, 0, [build('own/foam', 'white')]),
  },
};
