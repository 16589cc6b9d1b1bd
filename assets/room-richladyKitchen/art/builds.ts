import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  glow,
  type Kit,
  moved,
  prop,
  type Solid,
} from '#tools/art/rooms/builds/kit';
import { counter, cupboard } from '#tools/art/rooms/builds/kitchen';
import { seats } from '#tools/art/rooms/builds/seats';
import { opening, window } from '#tools/art/rooms/builds/windows';

/** The gap for the stove, in the middle of the lower cupboards. */
const STOVE = [[0, 70]] as const;
const outside = { view: 'garden', width: 112, height: 112 } as const;

/** A round arch, twice as wide as its radius. It begins `lift` above the ground. */
const arch = (radius: number, high: number, lift = 0) =>
  `M${-radius} ${-lift}V${-high + radius}A${radius} ${radius} 0 0 1 ${radius} ${-high + radius}V${-lift}Z`;

/** Tiles up to the wall cupboards. Every second row begins and ends `shift` further inside. */
const tiles =
  (wide: number, high: number, shift: number): Build =>
  ({ main, accent, trim }) => [
    block([0, 0, 1], [400, 62, 1.4], trim, 0.3),
    ...along(Math.round(62 / high), 62).flatMap((y, row) =>
      along(Math.round(396 / wide), 396 - (row % 2) * 2 * shift).map((x, i) =>
        block(
          [x, 31 + y - high / 2 + 1, 2],
          [wide - 1.6, high - 1.6, 0.8],
          (i * 3 + row * 5) % 7 === 0 ? accent : (i + row) % 3 ? main : [main[0], main[0], main[1]],
          0.4,
        ),
      ),
    ),
  ];

/** Two chairs that face each other across a table. */
const facing =
  (kind: 'chair/wooden' | 'chair/iron' | 'chair/round'): Build =>
  (kit) =>
    [-1, 1].flatMap((side) =>
      moved(seats[kind](kit), [side * 92, 0, 0], { faces: side < 0 ? 'right' : 'left' }),
    );

const stools =
  (stool: (x: number, kit: Kit) => Solid[]): Build =>
  (kit) =>
    [-34, 34].flatMap((x) => stool(x, kit));

export const builds: Builds = {
  /** The wall that hides an alcove. */
  wall: ({ main, trim }) => [
    card([0, 0, 1], 240, 250, (ink) => {
      const bricks = along(17, 250).flatMap((y, row) =>
        along(7, 240).map(
          (x, i) =>
            `<rect x="${x - 17 + (row % 2) * 15}" y="${-125 + y - 6}" width="31" height="12" rx="2" fill="${main[(i * 2 + row) % 3]}"/>`,
        ),
      );
      const clip = ink.clip(`<path d="${arch(106, 246)}"/>`);
      return `<g clip-path="${clip}"><rect x="-130" y="-260" width="260" height="262" fill="${trim[2]}"/>${bricks.join('')}<path d="M-30 -246L-8 -196L-34 -160L-4 -120L-22 -84L-12 -60" fill="none" stroke="#3a2832" stroke-width="4"/><path d="M-4 -120L-40 -108L-36 -78L-12 -70L8 -92Z" fill="#ffe9a8"/></g>`;
    }),
    glow([-16, 92, 4], 70),
  ],
  alcove: ({ main, accent, trim }) => [
    opening(
      { view: 'garden', width: 108, height: 132 },
      (ink, view) => {
        const clip = ink.clip(`<path d="${arch(106, 246)}"/>`);
        return `<g clip-path="${clip}"><rect x="-130" y="-260" width="260" height="262" fill="${ink.across(main[2], main[1], main[2])}"/><path d="${arch(84, 226, 16)}" fill="${ink.down(main[0], main[1])}"/><path d="M-106 2L-84 -16H84L106 2Z" fill="${accent[2]}"/><g transform="translate(0 -84)"><path d="${arch(62, 142)}" fill="${trim[0]}"/>${view}<path d="M0 0V-132M-54 -74H54" stroke="${trim[0]}" stroke-width="4"/></g></g>`;
      },
      // The view is cut to an arch, like the window.
      true,
    ),
    block([0, 0, 4], [168, 44, 16], [trim[0], trim[1], trim[2]], 2),
    ...along(4, 164).map((x) => block([x, 6, 13], [35, 30, 1], main, 2)),
    block([0, 43, 6], [172, 10, 20], accent, 4),
    ...[-58, 0, 58].map((x, i) => block([x, 52, 6], [34, 26, 9], i % 2 ? main : accent, 6)),
    glow([0, 140, 6], 120, '#fff3c0'),
  ],
  frame: ({ main, trim }) => [
    card(
      [0, 0, 3],
      260,
      270,
      (ink) =>
        `<path d="M-114 0V-140A114 114 0 0 1 114 -140V0" fill="none" stroke="${ink.across(main[0], main[1], main[2])}" stroke-width="19"/><path d="M-104 0V-140A104 104 0 0 1 104 -140V0" fill="none" stroke="${trim[1]}" stroke-width="4"/>`,
    ),
    ...[-1, 1].map((side) => block([side * 114, 0, 4], [28, 16, 10], main, 1)),
    block([0, 236, 4], [34, 36, 8], main, 3),
    prop('mantelpiece-clock', 0, 272, 8, 40),
  ],
  herbs: ({ main }) => [
    block([0, 40, 3], [130, 4, 4], main, 1.8),
    ...along(5, 120).map((x, i) => prop(['herb', 'garlic', 'hot-pepper', 'herb', 'onion'][i]!, x, 6, 6, 36)),
  ],
  /** A shopping basket that is half outside the picture. */
  shopping: () => [
    prop('basket', 0, 0, 0, 92),
    prop('baguette-bread', -14, 46, -8, 62),
    prop('leafy-green', 22, 48, -6, 46),
  ],
  rubble: ({ main }) => [
    ...[-36, -8, 20, 40, 2].map((x, i) =>
      block([x, i > 3 ? 9 : 0, (i % 3) * 8], [24, 9, 12], [main[0], main[1], main[2]], 2),
    ),
    prop('pick', 34, 4, 24, 60),
  ],

  framedCounter: counter('framed', 380, STOVE),
  openCounter: counter('open', 380, STOVE),
  smoothCounter: counter('smooth', 380, STOVE),
  framedCupboard: cupboard.framed(126),
  shelves: cupboard.shelves(126),
  smoothCupboard: cupboard.smooth(126),
  metroTiles: tiles(22, 10.3, 11),
  squareTiles: tiles(20.8, 20.6, 0),
  slabTiles: tiles(66, 31, 0),
  bars: window.bars(outside),
  shutters: window.shutters(outside),
  arched: window.arched(outside),

  marbleBar: ({ main, trim, accent }) => [
    block([0, 0, 0], [150, 10, 50], trim, 1),
    block([0, 9, 0], [158, 80, 56], main, 2),
    ...along(4, 152).map((x) => block([x, 16, 28], [33, 64, 2], [main[0], main[0], main[1]], 2)),
    block([0, 89, 4], [176, 6, 74], accent, 2),
  ],
  butcherBar: ({ main, trim, accent }) => [
    ...[-66, 66].flatMap((x) => [-22, 22].map((z) => block([x, 0, z], [13, 80, 13], trim, 3))),
    block([0, 20, 0], [138, 5, 50], main, 1),
    ...[-40, 0, 40].map((x, i) => drum([x, 25, 4], 15, 26, i % 2 ? accent : trim, 18)),
    block([0, 78, 0], [166, 17, 68], main, 3),
  ],
  roundBar: ({ main, trim, accent }) => [
    drum([0, 0, 0], 60, 8, trim),
    drum([0, 8, 0], 54, 78, main),
    drum([0, 28, 0], 55.5, 4, trim),
    drum([0, 64, 0], 55.5, 4, trim),
    drum([0, 86, 0], 78, 8, accent),
  ],
  brassStools: stools((x, { main, trim, accent }) => [
    drum([x, 0, 0], 17, 3, trim),
    drum([x, 3, 0], 2.6, 60, trim),
    drum([x, 22, 0], 11, 2.4, trim),
    drum([x, 62, 0], 18, 8, main),
    drum([x, 61, 0], 18.6, 2.5, accent),
  ]),
  woodenStools: stools((x, { main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [-11, 11].map((z) => block([x + side * 12, 0, z], [4.5, 62, 4.5], trim))),
    block([x, 24, 12], [24, 4, 4], trim),
    block([x, 61, 0], [36, 7, 32], main, 3),
    block([x, 67, 0], [32, 5, 28], accent, 2.5),
  ]),
  barChairs: stools((x, { main, trim, accent }) => [
    ...[-1, 1].flatMap((side) => [-10, 10].map((z) => drum([x + side * 12, 0, z], 1.8, 62, trim))),
    block([x, 20, 10], [26, 3, 3], trim),
    block([x, 61, 0], [36, 9, 32], main, 4),
    block([x, 70, 14], [36, 24, 6], main, 6),
    ball([x, 78, 18], 3, accent, 0.6),
  ]),
  woodenChairs: facing('chair/wooden'),
  ironChairs: facing('chair/iron'),
  roundChairs: facing('chair/round'),

  breakfast: () => [
    prop('pancakes', -32, 0, 10, 34),
    prop('honey-pot', 4, 0, -2, 30),
    prop('croissant', 36, 0, 12, 30),
  ],
  bread: () => [
    prop('bread', -30, 0, 2, 40),
    prop('cheese-wedge', 8, 0, 12, 28),
    prop('tomato', 38, 0, 8, 22),
  ],
  pastry: ({ trim }) => [
    drum([0, 0, 4], 15, 3, trim, 4),
    drum([0, 3, 4], 22, 2.4, trim),
    prop('cupcake', -12, 5, 8, 25),
    prop('cupcake', 12, 5, 8, 25),
    prop('cherries', 42, 0, 10, 22),
  ],
};
