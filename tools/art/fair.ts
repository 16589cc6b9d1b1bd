import type { Layer } from '#assets/merge/art/look';
import type { BundleRecipes, PictureRecipe } from './recipe';
import { box, disc, group, type Ink, oval, type Picture, path, picture, round, starPath } from './ui/draw';
import { type Tone, tones } from './ui/palette';
import { effect, ring } from './ui/skeletons/effect';

const BALLOONS = { blue: tones.blue, green: tones.green, pink: tones.pink, yellow: tones.yellow };

/** Pixels for each side of a cell. */
const CELL = 128;

/** Larger than its cell, so that no gap between two clouds shows what they hide. */
const cloud = (): Picture => {
  const puffs = [
    ...[26, 60, 96, 128].flatMap((x) => [
      [x, 26],
      [x, 128],
    ]),
    ...[60, 96].flatMap((y) => [
      [26, y],
      [128, y],
    ]),
  ] as const;
  const size = 154;
  return picture(size, size, (ink) => [
    ...puffs.map(([x, y]) => disc(x!, y! + 3, 25, { fill: '#8fb4cc' })),
    ...puffs.map(([x, y]) => disc(x!, y!, 24, { fill: '#f4fbff' })),
    box(20, 20, size - 40, size - 40, 20, { fill: ink.down('#ffffff', '#e2f1fb') }),
    ...[40, 77, 112].map((x) => disc(x, 30, 17, { fill: '#fff' })),
  ]);
};

const balloon = ({ light, base, deep, lip, line }: Tone): Picture =>
  picture(112, 128, (ink) => [
    path('M47 110L42 124H70L65 110Z', { fill: lip, stroke: line, thick: 5 }),
    path('M56 5Q104 5 104 54Q104 98 56 114Q8 98 8 54Q8 5 56 5Z', {
      fill: ink.down(light, base, base, deep),
      stroke: line,
      thick: 5,
    }),
    path('M93 58Q90 92 56 107Q82 86 84 50Z', { fill: lip, opacity: 0.35 }),
    oval(36, 34, 13, 19, { fill: '#fff', opacity: 0.75, move: 'rotate(24 36 34)' }),
    disc(28, 62, 5, { fill: '#fff', opacity: 0.6 }),
  ]);

/** Printed on some balloons. Without gold, as it promises nothing. */
const star = (): Picture =>
  picture(56, 56, () => [path(starPath(28, 29, 5, 25, 12), { fill: '#fff', opacity: 0.45 })]);

/** A piece of a burst balloon. */
const shard = ({ light, base, line }: Tone): Picture =>
  picture(64, 64, (ink) =>
    path('M10 20Q30 4 52 14Q44 28 54 44Q34 40 18 56Q20 38 10 20Z', {
      fill: ink.down(light, base),
      stroke: line,
      thick: 4,
    }),
  );

const snake = (): Picture =>
  picture(CELL, 3 * CELL, (ink) => {
    const body = 'M40 352Q104 336 92 284Q78 240 46 212Q16 176 44 136Q84 108 72 70';
    const spots = [
      [84, 330],
      [90, 284],
      [66, 240],
      [38, 196],
      [40, 150],
      [70, 112],
    ] as const;
    return [
      path(body, { stroke: '#fff', thick: 62 }),
      path(body, { stroke: '#1c7d63', thick: 52 }),
      path(body, { stroke: ink.down('#5fe3b0', '#35bf93', '#2aa184'), thick: 44 }),
      ...spots.map(([x, y]) => oval(x, y, 9, 7, { fill: '#d6ec5a' })),
      path('M62 24L54 6M62 24L70 6', { stroke: '#e0336a', thick: 6 }),
      path('M24 66Q22 22 64 20Q106 22 104 66Q100 96 64 98Q28 96 24 66Z', {
        fill: ink.down('#74efbd', '#37c297'),
        stroke: '#fff',
        thick: 14,
      }),
      path('M24 66Q22 22 64 20Q106 22 104 66Q100 96 64 98Q28 96 24 66Z', {
        fill: ink.down('#74efbd', '#37c297'),
        stroke: '#1c7d63',
        thick: 5,
      }),
      ...[44, 84].flatMap((x) => [
        disc(x, 58, 12, { fill: '#fff' }),
        disc(x + 1, 60, 7, { fill: '#2b1b3d' }),
        disc(x + 3, 57, 2.5, { fill: '#fff' }),
      ]),
      path('M50 80Q64 90 78 80', { stroke: '#1c7d63', thick: 5 }),
    ];
  });

const emoji = (width: number, height: number, ...layers: (string | Layer)[]): PictureRecipe => ({
  width,
  height,
  look: { layers },
});

/** Each toy's picture on the board, and the one in the list of toys to find. */
const toys: Readonly<Record<string, [PictureRecipe, PictureRecipe]>> = {
  snake: [snake(), emoji(128, 128, 'snake')],
  goose: [emoji(2 * CELL, 2 * CELL, { name: 'goose', scale: 1.02 }), emoji(128, 128, 'goose')],
  rabbit: [emoji(CELL, CELL, 'rabbit'), emoji(128, 128, 'rabbit')],
  turtle: [emoji(2 * CELL, 2 * CELL, { name: 'turtle', y: 0.42 }), emoji(128, 128, 'turtle')],
  giraffe: [emoji(3 * CELL, 3 * CELL, { name: 'giraffe', scale: 1.02 }), emoji(128, 128, 'giraffe')],
};

/** The rewards for levels, by state. `Last` is the chest for the last level. */
const gifts: Readonly<Record<string, PictureRecipe>> = {
  taken: emoji(112, 112, { name: 'wrapped-gift', saturation: 0.2, light: 1.15, opacity: 0.45 }),
  unavailable: emoji(112, 112, { name: 'wrapped-gift', saturation: 0.55, light: 1.1 }),
  available: { width: 112, height: 112, look: { layers: ['wrapped-gift'], glow: '#ffe77a', sparkle: 2 } },
  unavailableLast: emoji(112, 112, { name: ':chest', paint: '#a973ea' }),
  availableLast: {
    width: 112,
    height: 112,
    look: { layers: [{ name: ':chest', paint: '#a973ea' }], glow: '#ffe77a', sparkle: 3 },
  },
};

const [WIDTH, HEIGHT] = [2048, 1152];

const tent = (ink: Ink, x: number, y: number, size: number, paint: string, pale: string) => {
  const stripes = [-3, -2, -1, 0, 1, 2, 3].map((i) =>
    path(`M0 -230L${i * 62 - 31} 0H${i * 62 + 31}Z`, { fill: i % 2 ? pale : paint }),
  );
  const walls = [-3, -2, -1, 0, 1, 2, 3].map((i) =>
    box(i * 56 - 28, 0, 56, 190, 0, { fill: i % 2 ? pale : paint }),
  );
  const edge = [-3, -2, -1, 0, 1, 2, 3].map((i) => disc(i * 62, 4, 31, { fill: i % 2 ? paint : pale }));
  return group(
    { move: `translate(${x} ${y}) scale(${size})`, opacity: 0.85 },
    ...walls,
    path('M-46 190V96Q0 30 46 96V190Z', { fill: ink.down('#8a6a92', '#6d5480') }),
    ...edge,
    ...stripes,
    path('M0 -230V-286', { stroke: '#b98a5a', thick: 7 }),
    path('M2 -284Q36 -280 62 -262Q36 -250 2 -248Z', { fill: paint }),
  );
};

const bunting = (from: number, to: number, y: number, sag: number) => {
  const flags = ['#ff9d8f', '#ffd884', '#8fd9c6', '#a8c8f5', '#f5b1d2'];
  const count = 11;
  const at = (t: number) => ({ x: from + (to - from) * t, y: y + sag * 4 * t * (1 - t) });
  return [
    path(`M${from} ${y}Q${(from + to) / 2} ${y + sag * 2} ${to} ${y}`, { stroke: '#fff', thick: 5 }),
    ...Array.from({ length: count }, (_, i) => {
      const { x, y: top } = at((i + 0.7) / (count + 0.4));
      return path(`M${round(x - 30)} ${round(top)}H${round(x + 30)}L${round(x)} ${round(top + 62)}Z`, {
        fill: flags[i % flags.length]!,
      });
    }),
  ];
};

/** The background of the game: a meadow with tents, in pale colours. */
const fair = (): Picture =>
  picture(WIDTH, HEIGHT, (ink) => [
    box(0, 0, WIDTH, HEIGHT, 0, { fill: ink.down('#9cd8ee', '#c6ebf0', '#f6efd2') }),
    ...[
      [300, 250, 1],
      [980, 190, 0.8],
      [1700, 290, 1.1],
    ].map(([x, y, size]) =>
      group(
        { move: `translate(${x} ${y}) scale(${size})`, opacity: 0.75 },
        ...[
          [-70, 12, 44],
          [-20, -14, 58],
          [44, 2, 50],
          [92, 18, 34],
        ].map(([dx, dy, r]) => disc(dx!, dy!, r!, { fill: '#fff' })),
      ),
    ),
    path('M0 800Q420 640 900 760Q1400 880 2048 690V1152H0Z', { fill: ink.down('#b8dd9c', '#9acb8c') }),
    tent(ink, 250, 700, 1.15, '#f4a79b', '#fff3e0'),
    tent(ink, 1800, 690, 1.25, '#9cc6ef', '#fff6e6'),
    tent(ink, 1420, 730, 0.7, '#f7cf86', '#fff6e6'),
    path('M0 900Q620 800 1100 880Q1560 960 2048 850V1152H0Z', { fill: ink.down('#a4d487', '#7fbb74') }),
    ...bunting(-60, 1060, 40, 62),
    ...bunting(990, 2110, 40, 62),
    box(0, 0, WIDTH, HEIGHT, 0, { fill: ink.round('#fff6d5/0.3', '#fff6d5/0.1', '#2c5a4a/0.28') }),
  ]);

const PATH = 'ui/precise-throw';

const pictures: Readonly<Record<string, PictureRecipe>> = {
  cloud: cloud(),
  star: star(),
  ...Object.fromEntries(Object.entries(BALLOONS).map(([name, tone]) => [`balloon-${name}`, balloon(tone)])),
  ...Object.fromEntries(Object.entries(BALLOONS).map(([name, tone]) => [`shard-${name}`, shard(tone)])),
  ...Object.fromEntries(
    Object.entries(toys).flatMap(([name, [toy, sign]]) => [
      [`toy-${name}`, toy],
      [`sign-${name}`, sign],
    ]),
  ),
  ...Object.fromEntries(Object.entries(gifts).map(([name, gift]) => [`gift-${name}`, gift])),
};

const burst = effect({
  pop: [
    ...ring(8, 96, (i) => ({
      picture: 'precise-throw/shard',
      size: [0.5, 1 - (i % 3) * 0.18, 0.3],
      time: 0.5,
      turn: i % 2 ? 160 : -130,
    })),
    { picture: 'decorators/mergeGlowAnim', size: [0.2, 0.5, 0.6], time: 0.25, light: true },
    ...ring(6, 70, () => ({ picture: 'particles/star', size: [0.2, 0.6, 0.2], time: 0.4, turn: 90 }), 22),
  ],
});

/** One skin for each colour, with shards of that colour in place of `shard`, which has no picture. */
const balloonPop = {
  ...burst,
  skins: Object.fromEntries(
    Object.keys(BALLOONS).map((colour) => [
      colour,
      Object.fromEntries(
        Object.entries(burst.skins!['default']!).map(([slot, frames]) => [
          slot,
          Object.fromEntries(
            // An empty entry shows the picture of that name.
            Object.keys(frames).map((name) => [
              name,
              name === `${PATH}/shard` ? { frame: `${PATH}/shard-${colour}` } : {},
            ]),
          ),
        ]),
      ),
    ]),
  ),
};

/** The event `precise-throw`: a fair where the player bursts balloons with darts. */
export const fairSets: BundleRecipes[] = [
  {
    bundle: 'resources',
    pictures: {
      ...Object.fromEntries(Object.entries(pictures).map(([name, recipe]) => [`${PATH}/${name}`, recipe])),
      'ui/scenery/fair': fair(),
    },
    skeletons: { 'ui/skeletons/balloonPop': balloonPop },
  },
];
