import { drawLayer } from './compose';
import type { BundleRecipes } from './recipe';
import { box, disc, group, type Ink, oval, type Picture, path, picture } from './ui/draw';
import { bush, house, lantern, plant } from './ui/scenery';
import { effect, ring } from './ui/skeletons/effect';

/** All paintings have this size, as they are shown in the same frame. */
const PICTURE = { width: 1080, height: 720 };

/** Counts the calls of `thing`, as each needs ids of its own. */
let things = 0;
/** An emoji as a part of a painting; `size` is its height. */
const thing = (name: string, x: number, y: number, size: number, turn = 0, flip = false) =>
  group(
    { move: `translate(${x - size / 2} ${y - size / 2}) scale(${size / 32})` },
    drawLayer({ name, turn, flip }, `thing${things++}-`),
  );

const painting = (paint: (ink: Ink) => string[]): Picture =>
  picture(PICTURE.width, PICTURE.height, (ink) => [
    ...paint(ink),
    box(0, 0, PICTURE.width, PICTURE.height, 0, { fill: ink.round('#fff6d5/0.25', '#fff/0', '#4a2410/0.3') }),
  ]);

const ground = (fill: string) => box(0, 0, PICTURE.width, PICTURE.height, 0, { fill });

const stillLife = () =>
  painting((ink) => [
    ground(ink.down('#6fa7a0', '#98c5b2', '#d7e2bd')),
    ...[120, 300, 480, 660, 840, 1020].map((x) =>
      box(x - 30, 0, 60, 500, 0, { fill: '#fff', opacity: 0.08 }),
    ),
    path('M0 510Q540 470 1080 510V720H0Z', { fill: ink.down('#f0a98c', '#d9785f') }),
    path('M0 560Q540 520 1080 560M0 640Q540 600 1080 640', { stroke: '#fff3e0', thick: 7, opacity: 0.5 }),
    oval(540, 560, 190, 26, { fill: '#8c4a3a', opacity: 0.35 }),
    thing('bouquet', 540, 322, 500),
    thing('teapot', 232, 490, 240),
    thing('lemon', 800, 560, 130),
    thing('red-apple', 900, 520, 150),
    thing('cherries', 400, 600, 120),
  ]);

const picnic = () =>
  painting((ink) => [
    ground(ink.down('#7cc8ee', '#c4ecf5', '#f9f2cf')),
    disc(880, 130, 74, { fill: '#fff3a8' }),
    thing('cloud', 330, 130, 170),
    thing('cloud', 620, 90, 110),
    path('M0 400Q300 280 620 380Q860 440 1080 340V720H0Z', { fill: ink.down('#a9da83', '#7dbb66') }),
    thing('deciduous-tree', 170, 330, 380),
    path('M0 520Q500 430 1080 520V720H0Z', { fill: ink.down('#8ecb68', '#5fa150') }),
    path('M330 560L760 530L860 660L280 690Z', { fill: '#fff6ea' }),
    ...[0, 1, 2, 3].map((i) =>
      path(`M${360 + i * 120} ${556 - i * 8}L${330 + i * 145} ${686 - i * 8}`, {
        stroke: '#ee6a6a',
        thick: 26,
      }),
    ),
    thing('basket', 470, 530, 180),
    thing('watermelon', 640, 590, 130),
    thing('sandwich', 740, 600, 110),
    thing('cat', 900, 510, 230, 0, true),
    thing('butterfly', 600, 300, 90, -14),
    ...[90, 230, 960, 1030].map((x, i) => thing('tulip', x, 620 + (i % 2) * 40, 110)),
  ]);

const harbour = () =>
  painting((ink) => [
    ground(ink.down('#f7a98a', '#fbd2a0', '#fff0c8')),
    disc(560, 330, 90, { fill: '#fff6cf' }),
    box(0, 380, 1080, 340, 0, { fill: ink.down('#5fb7cf', '#2f7fa5') }),
    ...[410, 450, 500, 560, 630].map((y, i) =>
      path(`M${520 - i * 34} ${y}H${600 + i * 34}`, { stroke: '#fff3c4', thick: 8 + i * 2, opacity: 0.7 }),
    ),
    path('M760 470Q860 350 1080 380V720H700Q700 560 760 470Z', { fill: ink.down('#9a8a86', '#6c5f68') }),
    path('M850 410L872 120H948L970 410Z', { fill: '#fffaf0' }),
    path('M857 320L863 240H957L963 320ZM870 160L874 120H946L950 160Z', { fill: '#e45b58' }),
    box(866, 78, 88, 44, 8, { fill: '#ffe27a' }),
    path('M856 80L910 30L964 80Z', { fill: '#b93d44' }),
    path('M866 98L300 20V190Z', { fill: '#fff6c4', opacity: 0.35 }),
    thing('sailboat', 260, 420, 330),
    thing('dove', 520, 150, 120),
    thing('dove', 650, 210, 80, 10),
    thing('crab', 820, 610, 110),
    thing('anchor', 980, 580, 120, 14),
  ]);

const evening = () =>
  painting((ink) => [
    ground(ink.down('#35356f', '#7a559f', '#f0958a')),
    ...[100, 240, 420, 610, 760, 980].map((x, i) => disc(x, 60 + (i % 3) * 50, 5, { fill: '#fff' })),
    disc(860, 150, 64, { fill: '#fff3cf' }),
    disc(884, 134, 54, { fill: '#5d4a90' }),
    group({ move: 'translate(-390 -166) scale(0.9)' }, house(ink)),
    bush(80, 560, 120, '#2d6153'),
    bush(1000, 560, 130, '#2d6153'),
    path('M0 520Q540 460 1080 520V720H0Z', { fill: ink.down('#4f8d68', '#2a5f50') }),
    path('M500 500H580Q600 600 760 720H320Q480 600 500 500Z', { fill: '#e8c39a' }),
    lantern(ink, 240, 430, 1.2),
    lantern(ink, 840, 430, 1.2),
    thing('black-cat', 800, 590, 190),
    thing('hedgehog', 250, 620, 130),
  ]);

const snapshot = () =>
  painting((ink) => [
    ground(ink.down('#9fdccb', '#d8efd2')),
    ...[60, 200, 340, 480, 620, 760, 900, 1040].map((x) =>
      box(x - 26, 0, 52, 500, 0, { fill: '#fff', opacity: 0.18 }),
    ),
    box(0, 490, 1080, 230, 0, { fill: ink.down('#dfa66b', '#b97c45') }),
    box(0, 476, 1080, 22, 0, { fill: '#fff7e3' }),
    oval(540, 620, 430, 62, { fill: '#f7e2bd' }),
    thing('couch-and-lamp', 500, 370, 470),
    thing('cat', 600, 400, 170),
    thing('framed-picture', 850, 180, 190),
    plant(ink, 130, 520, 1.3, '#e98a5a'),
    thing('soccer-ball', 860, 620, 100),
    thing('books', 930, 520, 140),
  ]);

/** The game enlarges the cloth to the size of a painting. */
const CLOTH = { width: 540, height: 360 };

/** Hides a picture until it is scratched free. */
const cover = () =>
  picture(CLOTH.width, CLOTH.height, (ink) => [
    box(0, 0, CLOTH.width, CLOTH.height, 0, { fill: ink.down('#fffaf0', '#f3e6cf') }),
    ...Array.from({ length: 26 }, (_, i) =>
      path(`M0 ${i * 14 + 6}H540`, { stroke: '#d9c3a0', thick: 1.5, opacity: 0.4 }),
    ),
    ...Array.from({ length: 38 }, (_, i) =>
      path(`M${i * 14 + 6} 0V360`, { stroke: '#d9c3a0', thick: 1.5, opacity: 0.3 }),
    ),
    // A question mark.
    path('M214 150Q214 96 270 96Q328 96 328 148Q328 186 284 200V230M284 268V270', {
      stroke: '#e3cfad',
      thick: 30,
    }),
  ]);

const gold = { light: '#fff0b0', base: '#f0bf5a', deep: '#c48a30', line: '#6f4316' };
const brass = (ink: Ink) => ink.down(gold.light, gold.base, gold.deep);

/** A lamp that shines on a picture from above. Its arm comes out of the wall at `x`, `y`. */
const pictureLamp = (ink: Ink, x: number, y: number, width: number): string =>
  group(
    { move: `translate(${x} ${y})` },
    path('M0 6V-30', { stroke: gold.line, thick: 17 }),
    path('M0 6V-30', { stroke: gold.base, thick: 9 }),
    path(
      `M${-width / 2} 8Q${-width / 2} -24 ${-width / 2 + 34} -24H${width / 2 - 34}Q${width / 2} -24 ${width / 2} 8Z`,
      {
        fill: brass(ink),
        stroke: gold.line,
        thick: 5,
      },
    ),
    path(`M${36 - width / 2} -12H${width / 2 - 60}`, { stroke: '#fff', thick: 5, opacity: 0.6 }),
    box(12 - width / 2, 8, width - 24, 9, 4, { fill: '#fffbe0' }),
  );

/** A gilded frame around a picture of this size. */
const gilded = (ink: Ink, x: number, y: number, width: number, height: number, edge: number): string[] => {
  const rim = (inset: number, corner: number, look: Parameters<typeof box>[5]) =>
    box(
      x - edge + inset,
      y - edge + inset,
      width + 2 * (edge - inset),
      height + 2 * (edge - inset),
      corner,
      look,
    );
  return [
    rim(0, edge / 4, {
      fill: ink.slant(gold.light, gold.base, gold.deep),
      stroke: gold.line,
      thick: edge / 9,
    }),
    rim(edge * 0.26, edge / 7, { stroke: gold.deep, thick: edge / 12 }),
    rim(edge * 0.34, edge / 8, { stroke: '#fff6cf', thick: edge / 16, opacity: 0.8 }),
    rim(edge * 0.8, edge / 14, { fill: gold.deep, stroke: gold.line, thick: edge / 14 }),
  ];
};

/** The frame with the upper left corner of its picture. `edge` is the width of the gilded part. */
const FRAME = { width: 1240, height: 950, left: 80, top: 130, edge: 54 };

/** An empty frame for the picture that is scratched free, with a lamp of its own. */
const frame = () =>
  picture(FRAME.width, FRAME.height, (ink) => {
    const { left, top, edge } = FRAME;
    const corners = [left - edge / 2, left + PICTURE.width + edge / 2].flatMap((x) =>
      [top - edge / 2, top + PICTURE.height + edge / 2].map((y) => [x, y] as const),
    );
    return [
      box(left - edge + 6, top - edge + 24, PICTURE.width + 2 * edge, PICTURE.height + 2 * edge, 16, {
        fill: '#4a2036',
        opacity: 0.34,
        filter: ink.blur(9),
      }),
      ...gilded(ink, left, top, PICTURE.width, PICTURE.height, edge),
      ...corners.flatMap(([x, y]) => [
        disc(x, y, 25, { fill: brass(ink), stroke: gold.line, thick: 5 }),
        disc(x, y, 10, { fill: gold.light, stroke: gold.deep, thick: 4 }),
      ]),
      pictureLamp(ink, FRAME.width / 2, top - edge - 12, 460),
    ];
  });

const [WIDTH, HEIGHT] = [2048, 1152];
/** Where the panelling of the wall begins, and where the floor. */
const [RAIL, FLOOR] = [812, 1010];

/** A small picture beside the large one, with its lamp and its light. */
const neighbour = (ink: Ink, x: number, y: number, sky: string, ...things: string[]) => {
  const [width, height] = [180, 230];
  return [
    path(
      `M${x + width / 2 - 60} ${y - 44}L${x - 90} ${RAIL}H${x + width + 90}L${x + width / 2 + 60} ${y - 44}Z`,
      {
        fill: ink.down('#fff3b8/0.5', '#fff3b8/0'),
      },
    ),
    box(x - 20, y - 8, width + 46, height + 46, 10, { fill: '#4a2036', opacity: 0.3, filter: ink.blur(7) }),
    ...gilded(ink, x, y, width, height, 24),
    group(
      { clip: ink.clip(box(x, y, width, height, 0, {})) },
      box(x, y, width, height, 0, { fill: sky }),
      ...things,
    ),
    pictureLamp(ink, x + width / 2, y - 38, 130),
  ];
};

const palm = (ink: Ink, x: number) => [
  oval(x, 1080, 120, 20, { fill: '#4a2036', opacity: 0.25, filter: ink.blur(6) }),
  plant(ink, x, 984, 1.7, '#e2735c'),
];

/** A hall of pictures, each below its lamp. */
const hall = () =>
  picture(WIDTH, HEIGHT, (ink) => [
    box(0, 0, WIDTH, HEIGHT, 0, { fill: ink.down('#4da29b', '#66b6aa', '#80c8b9') }),
    ...Array.from({ length: 17 * 8 }, (_, i) => {
      const [column, row] = [i % 17, Math.floor(i / 17)];
      const [x, y] = [column * 128, row * 116 + (column % 2) * 58];
      return path(`M${x} ${y - 34}Q${x + 30} ${y} ${x} ${y + 34}Q${x - 30} ${y} ${x} ${y - 34}Z`, {
        fill: '#fff',
        opacity: 0.07,
      });
    }),
    oval(WIDTH / 2, 460, 900, 640, {
      fill: ink.round('#fff6c8/0.7', '#fff3b8/0.42', '#fff3b8/0.12', '#fff3b8/0'),
    }),
    ...neighbour(ink, 262, 484, '#fbd9b4', thing('cat', 352, 629, 190)),
    ...neighbour(ink, 1606, 484, '#b7d9ee', thing('owl', 1696, 629, 180)),
    box(0, RAIL, WIDTH, FLOOR - RAIL, 0, { fill: ink.down('#fffaf0', '#f1e2cc') }),
    box(0, RAIL - 10, WIDTH, 26, 0, { fill: ink.down('#ffffff', '#e6d0b2') }),
    ...Array.from({ length: 8 }, (_, i) =>
      box(i * 256 + 26, RAIL + 44, 204, 118, 8, { fill: '#f8ecd8', stroke: '#dcc6a6', thick: 5 }),
    ),
    box(0, FLOOR - 22, WIDTH, 24, 0, { fill: ink.down('#ffffff', '#dcc6a6') }),
    box(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, { fill: ink.down('#d79a62', '#b4713f') }),
    ...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) =>
      path(`M${1024 + i * 250} ${FLOOR + 4}L${1024 + i * 400} 1152`, {
        stroke: '#96592e',
        thick: 5,
        opacity: 0.5,
      }),
    ),
    ...palm(ink, 92),
    ...palm(ink, WIDTH - 92),
    box(0, 0, WIDTH, HEIGHT, 0, {
      fill: ink.round('#3a1848/0', '#3a1848/0', '#3a1848/0.08', '#3a1848/0.28'),
    }),
  ]);

/** Plays over a reward on the progress bar when the player gets it. */
const reward = effect({
  apply: [
    { picture: 'board/rays', size: [0.2, 0.7, 0.6], time: 0.8, turn: 50, light: true },
    ...ring(9, 130, () => ({ picture: 'particles/star', size: [0.2, 0.9, 0.2], time: 0.7, turn: 140 })),
  ],
});

/** The pictures of the gallery events, and the hall in which they hang. */
export const gallerySets: BundleRecipes[] = [
  {
    bundle: 'resources',
    pictures: {
      'ui/art-gallery/still-life': stillLife(),
      'ui/art-gallery/picnic': picnic(),
      'ui/art-gallery/harbour': harbour(),
      'ui/art-gallery/evening': evening(),
      'ui/art-gallery/snapshot': snapshot(),
      'ui/art-gallery/scene/cover': cover(),
      'ui/art-gallery/scene/frame': frame(),
      'ui/scenery/gallery': hall(),
    },
    skeletons: { 'ui/skeletons/galleryReward': reward },
  },
];
