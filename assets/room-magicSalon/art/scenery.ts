import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { flicker, movingPart } from '#assets/rooms/art/motion';

/** The mist in the crystal ball, which is always moving, and grows while the ball shows the future. */
const mist = (
  length: number,
  from: number,
  to: number,
  opacity: readonly [number, number],
): AnimationFile => ({
  length,
  bones: {
    part: {
      scaleX: [
        [0, from, 'sineInOut'],
        [length / 2, (from + to) / 2 + 0.08, 'sineInOut'],
        [length, to],
      ],
      scaleY: [
        [0, from, 'sineInOut'],
        [length / 2, (from + to) / 2 + 0.08, 'sineInOut'],
        [length, to],
      ],
      angle: [
        [0, 0, 'sineInOut'],
        [length / 2, 14, 'sineInOut'],
        [length, 0],
      ],
    },
  },
  slots: {
    part: {
      opacity: [
        [0, opacity[0]],
        [length, opacity[1]],
      ],
    },
  },
});

/** The kettle swings on its hook. Its steam is only visible while it boils. */
const boiling = (length: number, swing: number, from: number, to: number): AnimationFile => ({
  length,
  bones: {
    pot: {
      angle: [
        [0, 0, 'sineInOut'],
        [length / 4, swing, 'sineInOut'],
        [(length * 3) / 4, -swing, 'sineInOut'],
        [length, 0],
      ],
    },
    steam: {
      y: [
        [0, 0, 'sineInOut'],
        [length / 2, 9, 'sineInOut'],
        [length, 0],
      ],
    },
  },
  slots: {
    steam: {
      opacity: [
        [0, from],
        [length, to],
      ],
    },
  },
});

const size = { scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing };

export const skeletons: Record<string, SkeletonFile> = {
  'scene/fire': movingPart('flame', {
    start: {
      length: 0.7,
      bones: {
        part: {
          scaleX: [
            [0, 0.1, 'backOut'],
            [0.7, 1],
          ],
          scaleY: [
            [0, 0.1, 'backOut'],
            [0.7, 1],
          ],
        },
      },
    },
    idle: flicker,
  }),
  'scene/glassBall': movingPart(
    'mist',
    {
      idle: mist(4, 0.7, 0.7, [120, 120]),
      glassBallWowStart: mist(1, 0.7, 1.5, [120, 255]),
      glassBallWowIdle: mist(1.8, 1.5, 1.5, [255, 255]),
      glassBallWowEnd: mist(1, 1.5, 0.7, [255, 120]),
    },
    'additive',
  ),
  'scene/kettle': {
    bones: [
      { name: 'steam', ...size },
      { name: 'pot', ...size },
    ],
    slots: [
      { name: 'steam', bone: 'steam', picture: 'steam', opacity: 0 },
      { name: 'pot', bone: 'pot', picture: 'pot' },
    ],
    skins: {
      default: {
        steam: { steam: { frame: 'scene/steam' } },
        pot: { pot: { frame: 'scene/pot' } },
      },
    },
    animations: {
      idle: boiling(4, 1, 0, 0),
      potWowFireStart: boiling(0.8, 4, 0, 255),
      potWowFireIdle: boiling(1.2, 5, 255, 255),
      potWowFireEnd: boiling(0.8, 3, 255, 0),
    },
  },
};
