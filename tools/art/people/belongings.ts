import type { BoneFile } from '@quorvane/stage';
import { box, disc, group, type Ink, oval, type Picture, path, picture } from '../ui/draw';
import { ROOM_SIZE } from './build';
import { effects, outlined } from './strokes';
import { drawThing } from './things';

interface Thing extends Omit<BoneFile, 'name'> {
  owners: readonly string[];
  width: number;
  height: number;
  draw(ink: Ink): string;
}

const inHand = { parent: 'foreRight', y: -31 };
const line = { stroke: '#5a3a32', thick: 3.5 };

/** Things that are only seen with their owners in some animations. Each is drawn around its centre. */
const belongings = {
  broom: {
    owners: ['Rirov'],
    parent: 'body',
    x: 30,
    y: 16,
    width: 60,
    height: 170,
    draw: (ink) =>
      [
        path('M0 -80V40', { stroke: '#a8703f', thick: 8 }),
        path('M-2 -78V38', { stroke: '#d69a5c', thick: 3 }),
        path('M-13 34H13L24 80Q0 86 -24 80Z', { fill: ink.down('#f0c65f', '#c98a35'), ...line }),
        path('M-12 50L-16 78M-4 50L-5 80M4 50L6 80M12 50L17 78', {
          stroke: '#9a6424',
          thick: 2.5,
          opacity: 0.7,
        }),
        box(-15, 30, 30, 9, 4, { fill: '#d9503f' }),
      ].join(''),
  },
  /** Rises in front of the broom. */
  dust: {
    owners: ['Rirov'],
    parent: 'body',
    x: 62,
    y: -58,
    width: 110,
    height: 60,
    draw: (ink) =>
      (
        [
          [-30, 12, 18],
          [-4, 2, 25],
          [26, 10, 20],
          [42, -8, 11],
        ] as const
      )
        .map(([x, y, radius]) =>
          disc(x, y, radius, { fill: ink.round('#fff6e2', '#f3dfba/0.95', '#dcb984/0') }),
        )
        .join(''),
  },
  crate: {
    owners: ['Doravi', 'Rirov'],
    parent: 'body',
    x: 2,
    y: 23,
    width: 54,
    height: 54,
    draw: (ink) =>
      group({ move: `translate(0 6) scale(${ROOM_SIZE})` }, effects, outlined(8, drawThing(ink, 'crate'))),
  },
  loudspeaker: {
    owners: ['Diego'],
    parent: 'head',
    x: 58,
    y: 26,
    width: 92,
    height: 76,
    draw: (ink) =>
      [
        path('M-38 -9L22 -32V32L-38 9Z', { fill: ink.down('#fff6e6', '#e2cdb2'), ...line }),
        path('M22 -34Q38 0 22 34Q12 0 22 -34Z', { fill: '#ea6690', ...line }),
        box(-22, 6, 12, 24, 5, { fill: '#7b4fc9', ...line }),
      ].join(''),
  },
  mask: {
    owners: ['Kiana'],
    parent: 'head',
    y: 44,
    width: 120,
    height: 150,
    draw: (ink) =>
      [
        ...[-44, -24, 0, 24, 44].map((angle) =>
          group(
            { move: `rotate(${angle})` },
            path('M-11 -36Q-14 -62 0 -72Q14 -62 11 -36Z', { fill: ink.down('#ffd35c', '#3fa99b'), ...line }),
          ),
        ),
        path('M-42 -34Q0 -54 42 -34Q46 26 0 60Q-46 26 -42 -34Z', {
          fill: ink.down('#d99a5c', '#a8633c'),
          ...line,
        }),
        ...[-18, 18].map((x) => disc(x, -10, 11, { fill: '#fff6e6', ...line })),
        ...[-18, 18].map((x) => disc(x, -10, 4.5, { fill: '#3a2430' })),
        path('M-18 24Q0 38 18 24Q0 30 -18 24Z', { fill: '#fff6e6', ...line }),
        path('M-34 6H-24M24 6H34M-32 14H-24M24 14H32', { stroke: '#fff6e6', thick: 4 }),
      ].join(''),
  },
  brush: {
    owners: ['Tom'],
    ...inHand,
    angle: -140,
    width: 26,
    height: 76,
    draw: () =>
      [
        path('M0 34V-12', { stroke: '#a8703f', thick: 7 }),
        path('M-6 -12H6L4 -20H-4Z', { fill: '#c9ced8' }),
        path('M-5 -20H5Q4 -32 0 -36Q-5 -30 -5 -20Z', { fill: '#3f8fd6', ...line }),
      ].join(''),
  },
  scissors: {
    owners: ['Doravi'],
    ...inHand,
    y: -43,
    angle: 170,
    width: 46,
    height: 76,
    draw: () =>
      [
        path('M-4 0L8 -36M4 0L-8 -36', { stroke: '#8e96a6', thick: 7 }),
        ...[-10, 10].map((x) => disc(x, 14, 9, { stroke: '#ea4b55', thick: 6 })),
      ].join(''),
  },
  sponge: {
    owners: ['Doravi'],
    ...inHand,
    y: -42,
    width: 52,
    height: 52,
    draw: (ink) =>
      [
        box(-18, -9, 36, 18, 5, { fill: ink.down('#ffe27a', '#f0b13c'), ...line }),
        ...[-13, 2, 15].map((x, i) => disc(x, 12, 5 + i, { fill: '#eafaff', stroke: '#8fc9e6', thick: 2 })),
      ].join(''),
  },
  /** A framed painting. */
  gift: {
    owners: ['Doravi'],
    parent: 'body',
    y: 20,
    width: 88,
    height: 70,
    draw: (ink) =>
      [
        box(-40, -31, 80, 62, 5, { fill: ink.down('#e8b65c', '#b97a35'), ...line }),
        box(-31, -22, 62, 44, 2, { fill: '#bfe6f5' }),
        disc(16, -10, 7, { fill: '#ffd35c' }),
        path('M-31 22V8Q-14 -8 2 8Q16 -2 31 10V22Z', { fill: '#6cc06a' }),
        path('M-12 8V-4M-17 0H-7', { stroke: '#ea6690', thick: 4 }),
      ].join(''),
  },
  cup: {
    owners: ['Rirov'],
    ...inHand,
    // Beside the hand that lifts it to the mouth.
    x: 8,
    y: -42,
    angle: -180,
    width: 48,
    height: 44,
    draw: (ink) =>
      [
        disc(14, 0, 8, { stroke: line.stroke, thick: 10 }),
        disc(14, 0, 8, { stroke: '#d9503f', thick: 4.5 }),
        path('M-14 -15H13L10 14Q0 19 -11 14Z', { fill: ink.down('#ff8a6b', '#d9503f'), ...line }),
        oval(0, -15, 13, 4, { fill: '#fff6e6', ...line }),
      ].join(''),
  },
} satisfies Record<string, Thing>;

export type Belonging = keyof typeof belongings;

export const belongingsOf = (person: string): [Belonging, Thing][] =>
  (Object.entries(belongings) as [Belonging, Thing][]).filter(([, { owners }]) => owners.includes(person));

/** These pictures have a sheet of their own, as few of them are ever shown. */
export const belongingPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(belongings).map(([name, { width, height, draw }]) => [
      `belongings/${name}`,
      picture(width * 2, height * 2, (ink) =>
        group({ move: `translate(${width} ${height}) scale(2)` }, draw(ink)),
      ),
    ]),
  );
