import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { paints } from '#assets/rooms/art/paints';
import { catFace } from '../rooms/shapes/cat';
import { group, type Ink, oval, type Picture, path, picture } from '../ui/draw';
import { motions } from './motions';

const fur = paints.white;

/** A part of the cat, drawn around its centre. */
interface Part {
  width: number;
  height: number;
  draw(ink: Ink): string;
}

const parts: Record<string, Part> = {
  shade: {
    width: 130,
    height: 30,
    draw: (ink) => oval(0, 0, 50, 11, { fill: ink.round('#26401f/0.45', '#26401f/0.25', '#26401f/0') }),
  },
  tail: {
    width: 70,
    height: 70,
    draw: () => path('M-22 26Q26 26 20 -10Q16 -26 4 -20', { stroke: fur[2], thick: 14 }),
  },
  body: {
    width: 100,
    height: 92,
    draw: (ink) =>
      [
        path('M-36 40Q-48 -22 -16 -36H16Q48 -22 36 40Z', { fill: ink.across(...fur) }),
        path('M-20 -32Q0 -18 20 -32', { stroke: '#ea6690', thick: 8 }),
        ...[-14, 14].map((x) => oval(x, 37, 13, 7, { fill: fur[0] })),
      ].join(''),
  },
  head: { width: 90, height: 84, draw: (ink) => group({ move: 'translate(0 6)' }, catFace(ink, fur)) },
};

export const catPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(parts).map(([name, { width, height, draw }]) => [
      `Cat/${name}`,
      picture(width * 2, height * 2, (ink) =>
        group({ move: `translate(${width} ${height}) scale(2)` }, draw(ink)),
      ),
    ]),
  );

/** Keeps only the motions of body and head, as the cat has no arms. */
const ofCat = ({ length, bones = {} }: AnimationFile): AnimationFile => ({
  length,
  bones: Object.fromEntries(Object.entries(bones).filter(([bone]) => bone === 'body' || bone === 'head')),
});

/** The cat crouches, follows a toy with her eyes, and strikes. */
const hunting: AnimationFile = {
  length: 1.8,
  bones: {
    body: {
      scaleY: [
        [0, 0.86, 'sineInOut'],
        [0.7, 0.8, 'sineInOut'],
        [0.95, 1.08, 'sineInOut'],
        [1.8, 0.86],
      ],
      angle: [
        [0, -5, 'sineInOut'],
        [0.7, 6, 'sineInOut'],
        [0.95, -9, 'sineInOut'],
        [1.8, -5],
      ],
    },
    head: {
      angle: [
        [0, 8, 'sineInOut'],
        [0.9, -10, 'sineInOut'],
        [1.8, 8],
      ],
    },
    tail: {
      angle: [
        [0, -8, 'sineInOut'],
        [0.45, 10, 'sineInOut'],
        [0.9, -8, 'sineInOut'],
        [1.35, 10, 'sineInOut'],
        [1.8, -8],
      ],
    },
  },
};

/** The cat's head hangs, and only her tail moves now and then. */
const moping: AnimationFile = {
  length: 3.2,
  bones: {
    body: { scaleY: [[0, 0.9]] },
    head: {
      y: [[0, -12]],
      angle: [
        [0, -8, 'sineInOut'],
        [1.6, -12, 'sineInOut'],
        [3.2, -8],
      ],
    },
    tail: {
      angle: [
        [0, 0, 'sineInOut'],
        [2.4, 0, 'sineInOut'],
        [2.8, 7, 'sineInOut'],
        [3.2, 0],
      ],
    },
  },
};

/** The skeleton's origin is where the cat sits. */
export const catFigure: SkeletonFile = {
  bones: [
    { name: 'shade' },
    { name: 'tail', x: 46, y: 20 },
    { name: 'body', y: 42 },
    { name: 'head', parent: 'body', y: 46 },
  ],
  slots: Object.keys(parts).map((name) => ({ name, bone: name, picture: name })),
  skins: {
    default: Object.fromEntries(
      Object.entries(parts).map(([name, { width, height }]) => [
        name,
        { [name]: { frame: `Cat/${name}`, width, height } },
      ]),
    ),
  },
  animations: {
    ...Object.fromEntries(Object.entries(motions).map(([name, motion]) => [name, ofCat(motion)])),
    // A shorter length cuts the movement off, and doesn't make it faster.
    catPlayingStart: { ...hunting, length: 0.7 },
    catPlayingIdle: hunting,
    catPlayingEnd: { ...hunting, length: 0.6 },
    catSad: moping,
  },
};
