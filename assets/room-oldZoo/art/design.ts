import {
  build,
  type DesignLook,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const SHOP = [140, 6] as const;
const AVIARY = [-112, 8] as const;
const SQUARE = [4, -112] as const;
const POOL = [-424, -92] as const;
const FOUNTAIN = [6, -172] as const;
const BOWL2 = [-214, -12] as const;
const BAMBOO = [472, -42] as const;
const fresh = { before: 'nothing' } as const;
const oldStays = { oldStays: true } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: safari in sandstone, a circus, an island of bamboo and plum. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, horizon: 205, floor: 26, distance: 1000 },
  ruin: 'ivy',
  light: 'right',
  view: 'jungle',
  shell: { floor: surface('lawn', 'grass', 'green') },
  personHeight: 120,
  people: { Doravi: [-84.6, -82.7], Robin: [-165, -87.6], Ravadu: [55.7, -21.7] },
  things: {
    Floor: lies(
      ...SQUARE,
      [
        build('own/sandSlabs', 'sand', 'honey', 'peach'),
        build('own/circusTiles', 'white', 'sky', 'coral'),
        build('own/deckTiles', 'oak', 'walnut', 'honey'),
      ],
      oldStays,
    ),
    Facade: stands(
      ...SHOP,
      [
        build('own/stoneFront', 'sand', 'walnut', 'green'),
        build('own/stripeFront', 'white', 'gold', 'coral'),
        build('own/bambooFront', 'honey', 'walnut', 'plum'),
      ],
      oldStays,
    ),
    Roof: onThing(
      SHOP[0],
      inFrontOf(SHOP),
      148,
      [
        build('own/tiledRoof', 'coral', 'gold', 'copper'),
        build('own/tentRoof', 'brick', 'gold', 'white'),
        build('own/strawRoof', 'mustard', 'walnut', 'plum'),
      ],
      oldStays,
    ),
    Signboard: onThing(
      SHOP[0],
      SHOP[1] - 12,
      152,
      [
        build('own/lionSign', 'cream', 'walnut', 'gold'),
        build('own/giraffeSign', 'sky', 'gold', 'mustard'),
        build('own/leafSign', 'walnut', 'lilac', 'mustard'),
      ],
      fresh,
    ),
    Tree: stands(
      AVIARY[0],
      -6,
      [
        build('own/fig', 'green', 'walnut', 'coral'),
        build('own/blossomTree', 'blush', 'walnut', 'rose'),
        build('own/palm', 'grass', 'oak'),
      ],
      { oldStays: false },
    ),
    TicketBooth: stands(
      256,
      -34,
      [
        build('own/domeBooth', 'teal', 'gold', 'sand'),
        build('own/tentBooth', 'white', 'gold', 'coral'),
        build('own/strawBooth', 'plum', 'walnut', 'honey'),
      ],
      { ...fresh, size: 0.92 },
    ),
    Souvenirs: stands(
      164,
      -74,
      [
        build('own/plushTable', 'coral', 'walnut', 'green'),
        build('own/balloonCart', 'oak', 'gold', 'white'),
        build('own/maskStand', 'honey', 'walnut', 'plum'),
      ],
      { ...fresh, size: 0.82 },
    ),
    Swing: stands(
      338,
      8,
      [
        build('own/tireSwing', 'coral', 'walnut', 'dark'),
        build('own/starSwing', 'sky', 'gold', 'coral'),
        build('own/basketSwing', 'honey', 'walnut', 'lilac'),
      ],
      { ...fresh, size: 0.84 },
    ),
    ClimbingFrame: stands(
      420,
      8,
      [
        build('own/logTower', 'oak', 'walnut', 'green'),
        build('own/castleTower', 'white', 'coral', 'sky'),
        build('own/ropePyramid', 'honey', 'walnut', 'plum'),
      ],
      { ...fresh, size: 0.92 },
    ),
    Bamboo: stands(
      ...BAMBOO,
      [
        build('own/bambooGrove', 'green', 'sand'),
        build('own/bambooBox', 'coral', 'white', 'sky'),
        build('own/bambooGate', 'plum', 'walnut', 'honey'),
      ],
      { ...fresh, size: 0.92 },
    ),
    Bowl: stands(-292, -126, [
      build('own/stoneBowl', 'stone', 'drab', 'sand'),
      build('own/dottedBowl', 'coral', 'gold', 'mustard'),
      build('own/logBowl', 'walnut', 'oak'),
    ]),
    Bowl2: stands(...BOWL2, [
      build('own/stoneBowl', 'teal', 'drab', 'green'),
      build('own/dottedBowl', 'sky', 'gold', 'white'),
      build('own/logBowl', 'walnut', 'honey'),
    ]),
    Bowl3: stands(
      326,
      -136,
      [
        build('own/stoneBowl', 'stone', 'drab', 'copper'),
        build('own/dottedBowl', 'white', 'gold', 'coral'),
        build('own/logBowl', 'walnut', 'honey'),
      ],
      { oldStays: false },
    ),
    Spotlights: stands(
      6,
      -116,
      [
        build('own/floodLights', 'teal', 'walnut'),
        build('own/bulbPosts', 'white', 'gold', 'coral'),
        build('own/torches', 'plum', 'walnut'),
      ],
      fresh,
    ),
    Bushes: stands(
      4,
      -234,
      [
        build('own/roundBushes', 'green', 'oak', 'coral'),
        build('own/animalBushes', 'green', 'white', 'rose'),
        build('own/tropicalBushes', 'green', 'plum', 'mustard'),
      ],
      fresh,
    ),
  },
  fixed: {
    den: stands(-402, -12, [build('own/den', 'sand', 'honey', 'oak')], { size: 0.98 }),
    aviary: stands(...AVIARY, [build('own/aviary', 'gold', 'sand', 'grass')], { size: 0.98 }),
    basin: lies(...POOL, [build('own/basin', 'sand', 'stone')]),
    murk: { ...lies(...POOL, [build('own/murk', 'green')]), untilTask: 5 },
    slime: { ...lies(...POOL, [build('own/slime', 'green')]), untilTask: 6 },
    clear: { ...lies(...POOL, [build('own/clearWater', 'water')]), fromTask: 7 },
    mess: { ...stands(-398, -42, [old(build('own/mess', 'sage', 'drab', 'walnut'))]), untilTask: 4 },
    reeds: { ...stands(-466, -62, [build('own/reeds', 'grass')], { size: 0.8 }), fromTask: 10 },
    tiger: { ...stands(-318, -56, [build('own/tiger', 'gold')]), fromTask: 9 },
    dish: { ...stands(-252, -64, [build('own/dish', 'copper', 'dark')]), fromTask: 11 },
    meat: { ...stands(-252, -65, [build('own/meat', 'coral')]), fromTask: 12 },
    webs: { ...stands(AVIARY[0], -2, [build('own/webs', 'white')]), untilTask: 14 },
    peacocks: { ...stands(AVIARY[0], -16, [build('own/peacocks', 'teal')]), fromTask: 15 },
    oldFountain: { ...stands(...FOUNTAIN, [old(build('own/oldFountain', 'stone', 'drab'))]), untilTask: 20 },
    moss: { ...stands(FOUNTAIN[0], inFrontOf(FOUNTAIN), [build('own/moss', 'green')]), untilTask: 19 },
    fountain: {
      ...stands(...FOUNTAIN, [build('own/elephantFountain', 'sand', 'gold', 'green')]),
      fromTask: 20,
    },
    panda: { ...stands(396, -78, [build('own/panda', 'white')], { size: 0.8 }), fromTask: 25 },
    brokenFence: {
      ...stands(388, -112, [old(build('own/brokenFence', 'oak', 'walnut'))], { size: 0.8 }),
      untilTask: 21,
    },
    fence: { ...stands(388, -112, [build('own/fence', 'honey', 'walnut')], { size: 0.8 }), fromTask: 21 },
    tickets: { ...stands(256, -92, [build('own/tickets', 'gold')]), fromTask: 34, untilTask: 36 },
    opening: { ...onWall(0, 350, [build('own/opening', 'coral', 'gold', 'mustard')]), fromTask: 35 },
    perch: { ...stands(-560, -316, [build('own/perch', 'walnut')], { size: 0.72 }), isInFront: true },
  },
  parts: {
    leaves: stands(...BOWL2, [build('own/deadLeaves', 'drab')]),
    grain: { ...stands(...BOWL2, [build('own/grain', 'gold')]), fromTask: 18 },
    sprouts: { ...stands(...BAMBOO, [build('own/sprouts', 'grass')], { size: 0.92 }), fromTask: 24 },
  },
};
