import { build, inFrontOf, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const STAGE = [0, -8] as const;
const BUFFET = [-420, -128] as const;
const CAKES = [410, -128] as const;
const LOUNGE = [-335, -222] as const;
const fresh = { before: 'nothing' } as const;
/** A thing on a table, `up` centimetres above the ground and a little in front of the table's middle. */
const on = ([x, y]: readonly [number, number], up: number, looks: Parameters<typeof stands>[2]) =>
  onThing(x, y - 1, up, looks, fresh);

/**
 * Three styles: white cloth and peach roses, a reef in turquoise and gold, fireworks in coral and sun yellow.
 * The first carpet and the first dance floor have the colours of the reef.
 */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 62 },
  ruin: 'ivy',
  light: 'right',
  view: 'sunset',
  shell: { floor: surface('sand', 'sand') },
  people: { Doravi: [-205, -70], Robin: [185, -75], Surfer: [58, -62], Kiana: [-58, -62] },
  guests: {
    Rudur: [-305, -60],
    William: [300, -58],
    Turtle: [385, -215],
    Bird: [0, -112],
  },
  things: {
    Platform: lies(
      ...STAGE,
      [
        build('own/stage', 'oak', 'birch', 'peach'),
        build('own/stage', 'birch', 'gold', 'teal'),
        build('own/stage', 'honey', 'coral', 'mustard'),
      ],
      fresh,
    ),
    Arch: stands(
      0,
      12,
      [
        build('own/roseArch', 'white', 'birch', 'rose'),
        build('own/shellArch', 'teal', 'gold', 'mint'),
        build('own/sunArch', 'coral', 'honey', 'mustard'),
      ],
      fresh,
    ),
    Rings: onThing(
      0,
      -26,
      12,
      [
        build('own/ringStand', 'white', 'blush'),
        build('own/ringStand', 'teal', 'gold'),
        build('own/ringStand', 'coral', 'mustard'),
      ],
      fresh,
    ),
    Path: lies(
      0,
      -175,
      [
        build('own/petals', 'white', 'rose', 'rose'),
        build('own/petals', 'mint', 'gold', 'teal'),
        build('own/petals', 'mustard', 'coral', 'white'),
      ],
      fresh,
    ),
    Carpet: lies(
      0,
      -238,
      [
        build('own/welcome', 'teal', 'white', 'gold'),
        build('own/welcome', 'blush', 'gold', 'white'),
        build('own/welcome', 'coral', 'mustard', 'white'),
      ],
      fresh,
    ),
    Platform2: lies(
      300,
      -210,
      [
        build('own/danceFloor', 'teal', 'white', 'gold'),
        build('own/danceFloor', 'white', 'mint', 'gold'),
        build('own/danceFloor', 'coral', 'mustard', 'white'),
      ],
      fresh,
    ),
    LeftBench: stands(
      -205,
      -142,
      [
        build('own/bench', 'white', 'oak', 'teal'),
        build('own/bench', 'birch', 'gold', 'teal'),
        build('own/bench', 'honey', 'coral', 'mustard'),
      ],
      fresh,
    ),
    RightBench: stands(
      205,
      -142,
      [
        build('own/bench', 'white', 'oak', 'teal'),
        build('own/bench', 'birch', 'gold', 'teal'),
        build('own/bench', 'honey', 'coral', 'mustard'),
      ],
      fresh,
    ),
    Garland: stands(
      0,
      30,
      [
        build('own/lights', 'white', 'birch', 'gold'),
        build('own/lights', 'teal', 'gold', 'mint'),
        build('own/lights', 'coral', 'honey', 'mustard'),
      ],
      fresh,
    ),
    Garland2: stands(
      0,
      26,
      [
        build('own/pennants', 'white', 'birch', 'blush'),
        build('own/pennants', 'mint', 'gold', 'teal'),
        build('own/pennants', 'mustard', 'honey', 'coral'),
      ],
      fresh,
    ),
    Lanterns: stands(
      0,
      -200,
      [
        build('own/lanterns', 'white', 'birch'),
        build('own/lanterns', 'teal', 'gold'),
        build('own/lanterns', 'coral', 'honey'),
      ],
      fresh,
    ),
    Decor: stands(
      -150,
      2,
      [
        build('own/flowerColumn', 'white', 'birch', 'blush'),
        build('own/flowerColumn', 'birch', 'gold', 'mint'),
        build('own/flowerColumn', 'honey', 'coral', 'mustard'),
      ],
      fresh,
    ),
    Decor2: stands(
      150,
      2,
      [
        build('own/flowerColumn', 'white', 'birch', 'blush'),
        build('own/flowerColumn', 'birch', 'gold', 'mint'),
        build('own/flowerColumn', 'honey', 'coral', 'mustard'),
      ],
      fresh,
    ),
    Balloons: stands(
      455,
      -34,
      [
        build('own/balloons', 'white', 'blush', 'gold'),
        build('own/balloons', 'mint', 'gold', 'teal'),
        build('own/balloons', 'mustard', 'coral', 'white'),
      ],
      fresh,
    ),
    FoldingScreen: stands(
      -455,
      -36,
      [
        build('own/screen', 'white', 'birch', 'blush'),
        build('own/screen', 'mint', 'gold', 'teal'),
        build('own/screen', 'mustard', 'honey', 'coral'),
      ],
      fresh,
    ),
    SideTable: stands(
      ...BUFFET,
      [
        build('own/longTable', 'white', 'teal'),
        build('own/longTable', 'mint', 'gold'),
        build('own/longTable', 'mustard', 'coral'),
      ],
      fresh,
    ),
    Snacks: on([BUFFET[0] - 36, BUFFET[1]], 74, [
      build('own/oysters', 'white'),
      build('own/sushi', 'gold'),
      build('own/burgers', 'coral'),
    ]),
    Drinks: on([BUFFET[0] + 40, BUFFET[1]], 74, [
      build('own/champagne', 'white'),
      build('own/cocktails', 'gold'),
      build('own/coconuts', 'coral'),
    ]),
    SideTable2: stands(
      ...CAKES,
      [
        build('own/longTable', 'white', 'teal'),
        build('own/longTable', 'mint', 'gold'),
        build('own/longTable', 'mustard', 'coral'),
      ],
      fresh,
    ),
    CakeStand: on([CAKES[0] - 32, CAKES[1]], 74, [
      build('own/cakeStand', 'white', 'gold'),
      build('own/cakeStand', 'gold', 'teal'),
      build('own/cakeStand', 'coral', 'mustard'),
    ]),
    Cake: on([CAKES[0] - 32, inFrontOf(CAKES)], 90, [
      build('own/cake', 'white', 'blush', 'rose'),
      build('own/cake', 'mint', 'gold', 'teal'),
      build('own/cake', 'cream', 'coral', 'mustard'),
    ]),
    Gift: on([CAKES[0] + 46, CAKES[1]], 74, [
      build('own/gifts', 'white', 'blush'),
      build('own/gifts', 'teal', 'gold'),
      build('own/gifts', 'coral', 'mustard'),
    ]),
    SideTable3: stands(
      ...LOUNGE,
      [
        build('own/pallets', 'birch', 'white'),
        build('own/pallets', 'gold', 'teal'),
        build('own/pallets', 'honey', 'coral'),
      ],
      fresh,
    ),
    Pillows: stands(
      LOUNGE[0],
      LOUNGE[1] - 4,
      [
        build('own/floorPillows', 'white', 'blush', 'birch'),
        build('own/floorPillows', 'teal', 'gold', 'mint'),
        build('own/floorPillows', 'coral', 'mustard', 'white'),
      ],
      fresh,
    ),
  },
  fixed: {
    boxes: {
      ...stands(-370, -140, [build('site/boxes', 'honey', 'white')]),
      fromTask: 6,
      untilTask: 9,
    },
    crates: {
      ...stands(272, -160, [build('site/crates', 'birch', 'oak', 'coral')]),
      fromTask: 6,
      untilTask: 13,
    },
    paints: {
      ...stands(-215, -190, [build('site/paints', 'coral', 'teal', 'mustard')]),
      fromTask: 6,
      untilTask: 10,
    },
    ladder: {
      ...stands(-124, -20, [build('site/ladder', 'birch', 'oak', 'teal')]),
      fromTask: 6,
      untilTask: 7,
    },
    overgrowth: { ...stands(-330, -120, [build('own/overgrowth', 'green', 'walnut')]), untilTask: 1 },
    boulders: { ...stands(200, -130, [build('own/boulders', 'stone', 'drab')]), untilTask: 2 },
    palm: { ...stands(-60, -80, [build('own/fallenPalm', 'walnut', 'green')]), untilTask: 3 },
    oldBench: { ...stands(-330, -190, [build('bench/garden', 'shabby', 'drab', 'faded')]), untilTask: 4 },
    gazebo: { ...stands(20, 10, [build('pavilion/wooden', 'shabby', 'drab', 'faded')]), untilTask: 5 },
    bonfire: { ...stands(330, -205, [build('own/ashes', 'stone', 'dark')]), untilTask: 6 },
    leftovers: {
      ...stands(292, -214, [build('own/leftovers', 'white', 'rose', 'teal')]),
      fromTask: 31,
      untilTask: 32,
    },
    djDesk: { ...stands(345, 4, [build('own/djDesk', 'dark', 'coral', 'teal')]), fromTask: 35 },
    leftPalm: { ...stands(-640, -120, [build('own/tallPalm', 'sand')]), isInFront: true },
  },
  parts: {
    slices: {
      ...onThing(CAKES[0] - 32, inFrontOf(CAKES, 2), 74, [build('own/slices', 'white')]),
      fromTask: 31,
    },
    'burst-gold': onThing(0, -100, 0, [build('own/burst', 'mustard')]),
    'burst-rose': onThing(0, -100, 0, [build('own/burst', 'rose')]),
    'burst-blue': onThing(0, -100, 0, [build('own/burst', 'sky')]),
  },
};
