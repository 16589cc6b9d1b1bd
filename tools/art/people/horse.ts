import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { disc, group, type Ink, oval, type Picture, path, picture } from '../ui/draw';
import { motions } from './motions';

const coat = ['#e3a06a', '#c47a48', '#96532f'] as const;
const mane = ['#fff0c8', '#f3d59a', '#cfa262'] as const;
const line = { stroke: '#6b3a24', thick: 3.5 };
const MUD = '#8a6a4c';

interface Part {
  width: number;
  height: number;
  /** The part's centre, relative to the bone that it hangs on. */
  at: readonly [x: number, y: number];
  /** Draws the part around its centre. */
  draw(ink: Ink): string;
}

const hoof = (x: number) => path(`M${x - 14} 0L${x - 11} -18H${x + 11}L${x + 14} 0Z`, { fill: '#5a3a32' });
const leg = (x: number, fill: string) =>
  path(`M${x - 18} -118L${x - 12} -16H${x + 12}L${x + 18} -118Z`, { fill, ...line }) + hoof(x);

const body = (ink: Ink): string =>
  [
    leg(-34, coat[2]),
    leg(70, coat[2]),
    path('M-86 -196Q-20 -214 44 -206Q116 -206 124 -156Q126 -110 92 -98Q20 -82 -50 -98Q-94 -110 -92 -150Z', {
      fill: ink.down(coat[0], coat[1], coat[2]),
      ...line,
    }),
    path('M-90 -128Q-106 -190 -136 -238Q-130 -284 -92 -282Q-62 -236 -22 -204Q-36 -116 -90 -128Z', {
      fill: ink.down(coat[0], coat[1]),
      ...line,
    }),
    path('M-84 -122Q-38 -116 -24 -196L-14 -190Q-16 -104 -74 -108Z', { fill: coat[1] }),
    leg(-62, coat[1]),
    leg(100, coat[1]),
    path(
      'M-100 -292Q-58 -282 -44 -240Q-26 -218 -2 -206Q-22 -190 -40 -202Q-44 -180 -60 -190Q-62 -214 -76 -226Q-92 -246 -100 -292Z',
      { fill: ink.down(...mane), stroke: mane[2], thick: 3 },
    ),
  ].join('');

const mud = (): string =>
  [
    [-20, -120, 26, 15],
    [40, -158, 20, 12],
    [88, -122, 20, 15],
    [-78, -176, 12, 16],
    [6, -184, 13, 8],
  ]
    .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, { fill: MUD, opacity: 0.75 }))
    .join('') +
  [-62, 100]
    .map((x) =>
      path(`M${x - 14} -52Q${x} -66 ${x + 14} -50L${x + 12} -18H${x - 12}Z`, { fill: MUD, opacity: 0.8 }),
    )
    .join('');

const shine = (): string =>
  path('M-30 -192Q20 -200 70 -192', { stroke: '#fff3dc', thick: 8, opacity: 0.6 }) +
  [
    [30, -150],
    [96, -170],
  ]
    .map(([x, y]) =>
      path(
        `M${x} ${y! - 13}L${x! + 3} ${y! - 3}L${x! + 13} ${y}L${x! + 3} ${y! + 3}L${x} ${y! + 13}L${x! - 3} ${y! + 3}L${x! - 13} ${y}L${x! - 3} ${y! - 3}Z`,
        { fill: '#ffffff', opacity: 0.85 },
      ),
    )
    .join('');

const head = (ink: Ink): string =>
  [
    path('M2 -26L4 -56Q20 -44 20 -20Z', { fill: coat[1], ...line }),
    path('M18 -24Q-8 -38 -34 -20Q-62 4 -82 32Q-88 58 -64 64Q-44 66 -30 44Q-4 38 14 20Q28 0 18 -24Z', {
      fill: ink.down(coat[0], coat[1]),
      ...line,
    }),
    path('M-68 16Q-88 36 -82 52Q-76 64 -62 62Q-46 62 -36 46Q-46 22 -68 16Z', { fill: '#f7dcc0' }),
    path('M-30 -20Q-46 2 -62 16L-56 22Q-38 8 -20 -18Z', { fill: '#fff6e6' }),
    oval(-70, 40, 4, 5.5, { fill: '#6b3a24' }),
    path('M-62 56Q-50 56 -42 44', { stroke: '#6b3a24', thick: 3.4 }),
    oval(-16, 2, 10, 12, { fill: '#ffffff' }),
    oval(-18, 4, 7, 9, { fill: '#3a2430' }),
    disc(-20, 0, 2.6, { fill: '#ffffff' }),
    path('M-10 -30L-12 -58Q6 -50 8 -26Z', { fill: coat[0], ...line }),
    path('M8 -38Q-20 -42 -36 -16Q-16 -14 -6 -22Q0 -12 12 -16Z', {
      fill: ink.down(...mane),
      stroke: mane[2],
      thick: 3,
    }),
  ].join('');

const parts: Record<string, Part> = {
  shade: {
    width: 330,
    height: 50,
    at: [10, 0],
    draw: (ink) => oval(0, 0, 150, 19, { fill: ink.round('#26401f/0.45', '#26401f/0.25', '#26401f/0') }),
  },
  tail: {
    width: 100,
    height: 170,
    at: [16, -64],
    draw: (ink) =>
      path('M-24 -66Q18 -84 30 -30Q34 20 22 70Q10 56 2 66Q-8 30 2 -14Q-2 -40 -24 -44Z', {
        fill: ink.down(...mane),
        stroke: mane[2],
        thick: 3,
      }),
  },
  body: {
    width: 290,
    height: 310,
    at: [0, 150],
    draw: (ink) => group({ move: 'translate(0 150)' }, body(ink), mud()),
  },
  head: { width: 190, height: 170, at: [0, 0], draw: head },
};

const clean = (ink: Ink): string => group({ move: 'translate(0 150)' }, body(ink), shine());

/** Where the horse's tail and head turn. */
const joints = { tail: [116, 186], head: [-106, 258] } as const;

/** Draws the clean horse around the point between its hooves, for pictures in which nothing moves. */
export function standingHorse(ink: Ink): string {
  const tail = parts['tail']!;
  const [x, y] = [joints.tail[0] + tail.at[0], joints.tail[1] + tail.at[1]];
  return (
    group({ move: `translate(${x} ${-y})` }, tail.draw(ink)) +
    body(ink) +
    shine() +
    group({ move: `translate(${joints.head[0]} ${-joints.head[1]})` }, head(ink))
  );
}

const drawn = ({ width, height }: Part, draw: Part['draw']): Picture =>
  picture(width * 1.5, height * 1.5, (ink) =>
    group({ move: `translate(${width * 0.75} ${height * 0.75}) scale(1.5)` }, draw(ink)),
  );

export const horsePictures = (): Record<string, Picture> => ({
  ...Object.fromEntries(
    Object.entries(parts).map(([name, part]) => [`Horse/${name}`, drawn(part, part.draw)]),
  ),
  'Horse/clean': drawn(parts['body']!, clean),
});

type Angles = readonly (readonly [time: number, angle: number])[];

const turning = (length: number, nod: Angles, wag: number, hop = 0): AnimationFile => ({
  length,
  bones: {
    head: { angle: nod.map(([at, angle]) => [at, angle, 'sineInOut'] as const) },
    tail: {
      angle: [0, 1, 2, 3, 4].map((i) => [(length * i) / 4, i % 2 ? wag : 0, 'sineInOut'] as const),
    },
    ...(hop && {
      root: {
        y: [0, 1, 2, 3, 4].map((i) => [(length * i) / 4, i % 2 ? hop : 0, 'sineInOut'] as const),
      },
    }),
  },
});

const still: AnimationFile = {
  ...turning(
    3.2,
    [
      [0, 0],
      [1.2, -4],
      [2.4, 3],
      [3.2, 0],
    ],
    9,
  ),
  calm: true,
};

const placeOf = (frame: string, { at: [x, y], width, height }: Part) => ({ frame, x, y, width, height });

/** It looks to the left, where people come from, and is muddy until the story gives it the skin "clean". */
export const horseFigure: SkeletonFile = {
  bones: [
    { name: 'shade' },
    { name: 'root' },
    { name: 'tail', parent: 'root', x: joints.tail[0], y: joints.tail[1] },
    { name: 'body', parent: 'root' },
    { name: 'head', parent: 'root', x: joints.head[0], y: joints.head[1] },
  ],
  slots: Object.keys(parts).map((name) => ({ name, bone: name, picture: name })),
  skins: {
    default: Object.fromEntries(
      Object.entries(parts).map(([name, part]) => [name, { [name]: placeOf(`Horse/${name}`, part) }]),
    ),
    clean: { body: { body: placeOf('Horse/clean', parts['body']!) } },
  },
  animations: {
    // The horse stands still in all motions of people, except for those below.
    ...Object.fromEntries(Object.keys(motions).map((name) => [name, still])),
    petHorse: turning(
      2.4,
      [
        [0, 0],
        [0.5, 14],
        [1.9, 16],
        [2.4, 0],
      ],
      16,
    ),
    horseHappy: turning(
      1.6,
      [
        [0, 0],
        [0.4, -16],
        [0.8, 4],
        [1.2, -14],
        [1.6, 0],
      ],
      26,
      16,
    ),
    idleHappy: {
      ...turning(
        2.6,
        [
          [0, 0],
          [0.7, -7],
          [1.4, 4],
          [2, -5],
          [2.6, 0],
        ],
        18,
      ),
      calm: true,
    },
  },
};
