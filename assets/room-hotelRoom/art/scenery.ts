import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { movingPart } from '#assets/rooms/art/motion';

/** The jet of water grows or shrinks from one scale to another. */
const gush = (length: number, from: number, to: number): AnimationFile => ({
  length,
  bones: {
    part: {
      scaleX: [
        [0, from, 'sineInOut'],
        [length, to],
      ],
      scaleY: [
        [0, from, 'sineInOut'],
        [length, to],
      ],
    },
  },
});

const scale = { scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing };

type BoneKeys = NonNullable<AnimationFile['bones']>[string];

const grown = (size: NonNullable<BoneKeys['scaleX']>) => ({ scaleX: size, scaleY: size });

/** The lid jumps off, and shows the teapot. */
const opening: AnimationFile = {
  length: 2,
  bones: {
    lid: {
      x: [
        [0, 0],
        [0.5, 0, 'sineOut'],
        [1.1, 104],
      ],
      y: [
        [0, 0, 'sineInOut'],
        [0.2, -4, 'sineInOut'],
        [0.5, 0, 'sineOut'],
        [0.8, 84, 'sineIn'],
        [1.1, -66],
      ],
      angle: [
        [0, 0],
        [0.5, 0],
        [1.1, -14],
      ],
    },
    teapot: {
      y: [
        [0, 0],
        [0.9, 0, 'backOut'],
        [2, 76],
      ],
      ...grown([
        [0, 1],
        [0.9, 1, 'backOut'],
        [2, 1.6],
      ]),
    },
  },
};

const shown: AnimationFile = {
  length: 3,
  bones: {
    lid: { x: [[0, 104]], y: [[0, -66]], angle: [[0, -14]] },
    teapot: {
      y: [
        [0, 76, 'sineInOut'],
        [1.5, 82, 'sineInOut'],
        [3, 76],
      ],
      ...grown([[0, 1.6]]),
    },
  },
};

const gift = ['teapot', 'box', 'lid'] as const;

export const skeletons: Record<string, SkeletonFile> = {
  'scene/water': movingPart('spray', {
    start: gush(0.6, 0.1, 1),
    idle: {
      length: 0.5,
      bones: {
        part: {
          scaleX: [
            [0, 1, 'sineInOut'],
            [0.25, 1.08, 'sineInOut'],
            [0.5, 1],
          ],
          scaleY: [
            [0, 1, 'sineInOut'],
            [0.25, 0.9, 'sineInOut'],
            [0.5, 1],
          ],
        },
      },
    },
    end: gush(0.8, 1, 0.1),
  }),
  'scene/gift': {
    bones: gift.map((name) => ({ name, ...scale })),
    slots: gift.map((name) => ({ name, bone: name, picture: name })),
    skins: {
      default: Object.fromEntries(gift.map((name) => [name, { [name]: { frame: `scene/${name}` } }])),
    },
    animations: { play: opening, idle: shown },
  },
};
