import { build, hangs, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

export const HORSE = [350, -62] as const;
const GATE = [-20, 36] as const;
const TRIBUNE = [-395, 4] as const;
const PODIUM = [292, -188] as const;
const JURY = [-352, -168] as const;
const fresh = { before: 'nothing' } as const;
/** Small things on a larger one. With a higher `nearer`, they are drawn in front of others there. */
const on = ([x, y]: readonly [number, number], up: number, looks: Parameters<typeof stands>[2], nearer = 1) =>
  onThing(x, y - nearer, up, looks, fresh);

/** Three styles: a derby in navy and white, a country fair in straw and green, ribbons in rose. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 52 },
  ruin: 'ivy',
  light: 'right',
  view: 'garden',
  shell: { floor: surface('lawn', 'grass') },
  personHeight: 158,
  people: {
    Doravi: [185, -98],
    Robin: [74, -83],
    Vincent: [-231, -84],
    Annette: [-115, -77],
    Eve: [-27, -122],
  },
  things: {
    // For previews. In the room itself the horse is a character, which `content.ts` adds.
    Horse: stands(...HORSE, [build('own/horse', 'copper')], fresh),
    Floor: lies(
      -20,
      -120,
      [
        build('own/sandRing', 'sand', 'white', 'cream'),
        build('own/checkRing', 'grass', 'honey', 'sage'),
        build('own/roseRing', 'blush', 'white', 'rose'),
      ],
      fresh,
    ),
    // `lies` draws the fence behind everything that stands, as it continues behind the visitors' stand.
    Fence: lies(
      0,
      44,
      [
        build('own/railFence', 'white', 'navy'),
        build('own/crossFence', 'honey', 'oak'),
        build('own/ropeFence', 'white', 'rose', 'rose'),
      ],
      fresh,
    ),
    Barrier: stands(
      -166,
      -222,
      [
        build('own/stripedHurdle', 'mustard', 'white', 'white'),
        build('own/hedgeHurdle', 'honey', 'oak', 'mustard'),
        build('own/starHurdle', 'rose', 'white', 'gold'),
      ],
      { ...fresh, size: 0.82 },
    ),
    Barrier2: stands(
      84,
      -230,
      [
        build('own/wallHurdle', 'white', 'navy', 'blue'),
        build('own/stripedHurdle', 'green', 'oak', 'cream'),
        build('own/hedgeHurdle', 'white', 'lilac', 'rose'),
      ],
      { ...fresh, size: 0.82 },
    ),
    Stable: stands(
      448,
      26,
      [
        build('own/whiteStable', 'white', 'sky', 'navy'),
        build('own/woodStable', 'oak', 'cream', 'honey'),
        build('own/tentStable', 'blush', 'white', 'rose'),
      ],
      fresh,
    ),
    Lamps: stands(
      -205,
      18,
      [
        build('own/flagLamps', 'white', 'navy', 'blue'),
        build('own/jarLamps', 'walnut', 'oak', 'green'),
        build('own/moonLamps', 'white', 'rose', 'rose'),
      ],
      fresh,
    ),
    Flowers: stands(
      -42,
      -234,
      [
        build('planter/boxes', 'mustard', 'white', 'sky'),
        build('planter/pots', 'copper', 'honey', 'mustard'),
        build('planter/lavender', 'rose', 'white', 'white'),
      ],
      { ...fresh, size: 0.75 },
    ),
    HorseTack: stands(
      452,
      -84,
      [
        build('own/saddleStand', 'navy', 'white', 'gold'),
        build('own/saddleBarrel', 'green', 'oak', 'mustard'),
        build('own/saddleTrunk', 'rose', 'white', 'gold'),
      ],
      fresh,
    ),
    Seats: on(TRIBUNE, 0, [
      build('own/cushions', 'mustard', 'white', 'sky'),
      build('own/hayBales', 'green', 'mustard', 'coral'),
      build('own/chairs', 'rose', 'white', 'lilac'),
    ]),
    Trophy: on(PODIUM, 20, [
      build('own/goldCups', 'gold'),
      build('own/horseCups', 'gold', 'walnut'),
      build('own/rosettes', 'rose', 'sky', 'lilac'),
    ]),
    JuryTable: stands(
      ...JURY,
      [
        build('own/drapedTable', 'white', 'mustard', 'mustard'),
        build('own/plankTable', 'honey', 'oak', 'green'),
        build('own/flowerTable', 'blush', 'white', 'rose'),
      ],
      fresh,
    ),
    TableItems: on(JURY, 75, [
      build('own/bells', 'sky', 'white'),
      build('own/apples', 'oak'),
      build('own/sweets', 'rose', 'white'),
    ]),
    JuryItems: on(
      JURY,
      75,
      [
        build('own/scores', 'navy', 'walnut'),
        build('own/juryHats', 'walnut', 'oak', 'green'),
        build('own/scoreHearts', 'rose', 'gold'),
      ],
      2,
    ),
    Logo: on(GATE, 122, [
      build('own/shieldLogo', 'navy', 'white', 'gold'),
      build('own/boardLogo', 'honey', 'walnut', 'green'),
      build('own/wreathLogo', 'rose', 'white', 'rose'),
    ]),
    Decor: hangs(
      0,
      30,
      [
        build('own/bunting', 'navy', 'white', 'sky'),
        build('own/pompoms', 'green', 'mustard', 'coral'),
        build('own/ribbons', 'rose', 'white', 'lilac'),
      ],
      { ...fresh, up: 84 },
    ),
    Plant: stands(
      -466,
      -64,
      [
        build('own/pottedTree', 'mustard', 'white', 'white'),
        build('own/pottedTree', 'oak', 'honey', 'mustard'),
        build('own/pottedTree', 'white', 'rose', 'rose'),
      ],
      { ...fresh, size: 0.8 },
    ),
  },
  fixed: {
    // Packed things, until the podium, the jury's table and the second hurdle are set up.
    boxes: {
      ...stands(300, -188, [build('site/boxes', 'honey', 'white')]),
      fromTask: 4,
      untilTask: 20,
    },
    crates: {
      ...stands(-352, -168, [build('site/crates', 'birch', 'oak', 'navy')]),
      fromTask: 4,
      untilTask: 22,
    },
    paints: {
      ...stands(84, -205, [build('site/paints', 'navy', 'coral', 'mustard')]),
      fromTask: 4,
      untilTask: 7,
    },
    rustyGate: { ...stands(...GATE, [build('own/rustyHorseshoe', 'drab', 'shabby')]), untilTask: 2 },
    gate: { ...stands(...GATE, [build('own/horseshoe', 'gold', 'stone')]), fromTask: 2 },
    junk: { ...stands(-330, -150, [build('own/junk', 'shabby', 'drab')]), untilTask: 1 },
    moreJunk: { ...stands(110, -180, [build('own/junk', 'shabby', 'drab')]), untilTask: 1 },
    stump: { ...stands(-180, -175, [build('own/stump', 'walnut', 'oak')]), untilTask: 2 },
    bareEarth: { ...lies(0, -130, [build('own/bareEarth', 'oak')]), untilTask: 3 },
    lawn: { ...lies(0, -130, [build('own/mownLawn', 'grass')]), fromTask: 3 },
    oldFence: { ...stands(0, 44, [build('own/oldFence', 'drab', 'shabby')]), untilTask: 4 },
    anger: { ...onThing(HORSE[0], HORSE[1], 200, [build('own/anger', 'coral')]), untilTask: 9 },
    saddle: {
      ...onThing(HORSE[0] + 8, HORSE[1], 76, [build('own/saddle', 'navy', 'white', 'gold')]),
      fromTask: 14,
      isInFront: true,
    },
    braid: {
      ...onThing(HORSE[0], HORSE[1], 0, [build('own/braid', 'coral')]),
      fromTask: 15,
      isInFront: true,
    },
    bareTribune: {
      ...stands(...TRIBUNE, [build('own/tribune', 'birch', 'oak')]),
      fromTask: 16,
      untilTask: 17,
    },
    tribune: { ...stands(...TRIBUNE, [build('own/tribune', 'white', 'sky')]), fromTask: 17 },
    tribuneRoof: { ...onThing(...TRIBUNE, 0, [build('own/tribuneRoof', 'coral', 'white')]), fromTask: 17 },
    podium: { ...stands(...PODIUM, [build('own/podium', 'white', 'gold')]), fromTask: 20 },
    jury: { ...onThing(JURY[0], JURY[1] + 12, 86, [build('own/jury', 'oak')]), fromTask: 25 },
    meadow: { ...stands(618, -292, [build('own/grassFront', 'grass')]), isInFront: true },
  },
};
