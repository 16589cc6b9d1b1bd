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

const POOL = [0, -208] as const;
const TREE = [-40, 26] as const;
const TABLE = [424, -62] as const;
const ARCH = [226, -6] as const;
const BOMBS = [0, -150] as const;
/** Pixels per unit. Smoke is soft, so a few are enough. */
export const SMOKE = 0.8;
const fresh = { before: 'nothing' } as const;
const onTable = (x: number) => [TABLE[0] + x, inFrontOf(TABLE), 74] as const;

/**
 * All of it is half pink and half blue. Three styles: a bed of clouds, a box of toys, a harbour for ducks.
 */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'ivy',
  light: 'left',
  view: 'hills',
  shell: { floor: surface('lawn', 'grass', 'green') },
  personHeight: 146,
  people: { Doravi: [-341, -117], Robin: [-211, -93], William: [64, -90] },
  guests: { Surfer: [166, -110], Kiana: [-275, -156], Rudur: [-130, -112] },
  things: {
    Lawn: covers(
      'floor',
      [surface('lawn', 'grass', 'green'), surface('lawn', 'green', 'mint'), surface('lawn', 'sage', 'grass')],
      { detail: 1 },
    ),
    Fence: stands(
      0,
      26,
      [
        build('own/cloudFence', 'blush', 'sky', 'white'),
        build('own/crayonFence', 'rose', 'blue', 'gold'),
        build('own/harbourFence', 'coral', 'teal', 'white'),
      ],
      { oldStays: true, detail: 1 },
    ),
    Floor: lies(
      0,
      -112,
      [
        build('own/roundSlabs', 'blush', 'sky', 'white'),
        build('own/playMat', 'rose', 'blue', 'gold'),
        build('own/jetty', 'honey', 'teal', 'coral'),
      ],
      { ...fresh, detail: 1 },
    ),
    Shrubs: stands(-392, 12, [
      build('own/cloudShrubs', 'blush', 'sky', 'white'),
      build('own/ballShrubs', 'rose', 'blue', 'gold'),
      build('own/duckShrubs', 'coral', 'teal', 'white'),
    ]),
    FlowerBeds: stands(
      TREE[0],
      TREE[1] - 14,
      [
        build('own/cloudBed', 'blush', 'sky', 'white'),
        build('own/blockBed', 'rose', 'blue', 'gold'),
        build('own/boatBed', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
    Pool: lies(
      ...POOL,
      [
        build('own/cloudPool', 'white', 'blush', 'sky'),
        build('own/striped', 'rose', 'blue', 'white'),
        build('own/harbourPool', 'honey', 'coral', 'teal'),
      ],
      fresh,
    ),
    PoolToys: onThing(
      POOL[0] - 62,
      POOL[1] + 6,
      6,
      [
        build('own/whale', 'sky', 'blush', 'white'),
        build('own/balls', 'rose', 'blue', 'gold'),
        build('own/ducks', 'gold', 'coral', 'teal'),
      ],
      fresh,
    ),
    RubberRing: onThing(
      POOL[0] + 58,
      POOL[1] - 10,
      6,
      [
        build('own/unicornRing', 'white', 'blush', 'sky'),
        build('own/stripedRing', 'rose', 'blue', 'white'),
        build('own/flamingoRing', 'coral', 'white', 'teal'),
      ],
      fresh,
    ),
    Garland: hangs(
      0,
      -30,
      [
        build('garland/paper', 'blush', 'white', 'sky'),
        build('garland/flags', 'rose', 'blue', 'gold'),
        build('garland/bulbs', 'coral', 'teal', 'white'),
      ],
      { ...fresh, up: -26, size: 1.2 },
    ),
    Balloons: stands(
      102,
      -4,
      [
        build('balloons/hearts', 'blush', 'sky', 'white'),
        build('balloons/column', 'rose', 'blue', 'gold'),
        build('balloons/bunch', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
    Banners: stands(
      -274,
      8,
      [
        build('own/cloudBanner', 'blush', 'sky', 'white'),
        build('own/blockBanner', 'rose', 'blue', 'gold'),
        build('own/sailBanner', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
    Arch: stands(
      ...ARCH,
      [
        build('own/balloonArch', 'blush', 'sky', 'white'),
        build('own/rainbowArch', 'rose', 'blue', 'gold'),
        build('own/shellArch', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
    Flowers: stands(
      ARCH[0],
      ARCH[1] - 16,
      [
        build('own/cloudPots', 'blush', 'sky', 'white'),
        build('own/drumPots', 'rose', 'blue', 'gold'),
        build('own/bucketPots', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
    SmokeBombs: stands(
      ...BOMBS,
      [
        build('own/cloudBombs', 'blush', 'sky', 'white'),
        build('own/cannons', 'rose', 'blue', 'gold'),
        build('own/barrels', 'coral', 'teal', 'walnut'),
      ],
      fresh,
    ),
    Tables: stands(...TABLE, [
      build('own/clothTable', 'white', 'blush', 'sky'),
      build('own/blockTable', 'gold', 'rose', 'blue'),
      build('own/boatTable', 'white', 'coral', 'teal'),
    ]),
    Chairs: stands(
      352,
      -152,
      [
        build('own/cloudChairs', 'blush', 'sky', 'white'),
        build('own/toyChairs', 'rose', 'blue', 'gold'),
        build('own/deckChairs', 'coral', 'teal', 'honey'),
      ],
      { ...fresh, size: 0.82 },
    ),
    LoungeSofa: stands(
      -450,
      -66,
      [
        build('own/cloudSofa', 'white', 'blush', 'sky'),
        build('own/trainSofa', 'gold', 'rose', 'blue'),
        build('own/boatSofa', 'white', 'coral', 'teal'),
      ],
      { size: 0.95 },
    ),
    Cake: onThing(
      ...onTable(0),
      [
        build('own/cloudCake', 'blush', 'sky', 'white'),
        build('own/blockCake', 'rose', 'blue', 'gold'),
        build('own/duckCake', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
    Drinks: onThing(
      ...onTable(-58),
      [
        build('own/shakes', 'blush', 'sky'),
        build('own/juices', 'rose', 'blue'),
        build('own/coconuts', 'coral', 'teal'),
      ],
      fresh,
    ),
    Snacks: onThing(
      ...onTable(54),
      [
        build('own/candyfloss', 'blush', 'sky', 'white'),
        build('own/cupcakes', 'rose', 'blue', 'gold'),
        build('own/popcorn', 'coral', 'teal', 'white'),
      ],
      fresh,
    ),
  },
  fixed: {
    tree: stands(...TREE, [build('own/tree', 'rose', 'blue', 'walnut')]),
    // Behind the fence. `stands` would move it forward, as the lawn ends there.
    shed: { ...onThing(340, 38, 0, [build('own/shed', 'shabby', 'drab', 'faded')]), untilTask: 6 },
    oldPool: { ...lies(...POOL, [build('own/oldPool', 'stone', 'drab', 'sage')]), untilTask: 7 },
    rubbish: { ...stands(-186, -196, [build('own/rubbish', 'drab', 'shabby')]), untilTask: 1 },
    junk: { ...stands(196, -180, [build('own/junk', 'shabby', 'drab', 'faded')]), untilTask: 2 },
    litter: { ...lies(0, -130, [build('own/litter', 'cream')]), untilTask: 3 },
    dryGrass: { ...lies(0, -120, [build('own/dryGrass', 'mustard')]), untilTask: 11 },
    daisies: { ...lies(0, -120, [build('own/daisies', 'white')]), fromTask: 11 },
    pit: { ...lies(...POOL, [build('own/pit', 'drab', 'walnut')]), fromTask: 12, untilTask: 13 },
    cradle: {
      ...stands(-266, -248, [build('own/cradle', 'honey', 'white', 'coral')], { size: 0.85 }),
      fromTask: 2,
    },
    ladder: { ...stands(118, -160, [build('own/ladder', 'steel', 'white')]), fromTask: 16 },
    lights: {
      ...hangs(0, -60, [build('own/lights', 'gold', 'walnut')], { up: 74, detail: 1 }),
      fromTask: 29,
    },
    hydrangeas: { ...stands(592, -352, [build('own/hydrangeas', 'rose', 'blue')]), isInFront: true },
  },
  parts: {
    pinkSmoke: onThing(...BOMBS, 24, [build('own/smoke', 'rose', 'blush')], { detail: SMOKE }),
    blueSmoke: onThing(...BOMBS, 24, [build('own/smoke', 'blue', 'sky')], { detail: SMOKE }),
  },
};
