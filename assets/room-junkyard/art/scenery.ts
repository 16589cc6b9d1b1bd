import type { SkeletonFile } from '@quorvane/stage';
import { DETAIL, PERSON_HEIGHT } from '#assets/rooms/art/design';
import { person } from '#tools/art/rooms/kit/person';
import { type Picture, picture } from '#tools/art/ui/draw';
import { design } from './design';

/** Doravi is as large as the story shows her at the opening: a fifth larger than `personHeight`. */
const SIZE = (1.2 * design.personHeight!) / PERSON_HEIGHT;
const SCISSORS = 0.5 / DETAIL.thing;

export const skeletons: Record<string, SkeletonFile> = {
  'scene/cutting': {
    bones: [
      { name: 'doravi', y: 16 },
      { name: 'scissors', x: -26, y: 30, angle: -24, scaleX: SCISSORS, scaleY: SCISSORS },
    ],
    slots: [
      { name: 'doravi', bone: 'doravi', picture: 'doravi' },
      { name: 'scissors', bone: 'scissors', picture: 'scissors' },
    ],
    skins: {
      default: {
        doravi: { doravi: { frame: 'scene/doravi', scaleX: SIZE, scaleY: SIZE } },
        scissors: { scissors: { frame: 'scene/scissors' } },
      },
    },
    animations: {
      cut: {
        length: 1.6,
        bones: {
          scissors: {
            angle: [
              [0, 0, 'sineInOut'],
              [0.4, 26, 'quadIn'],
              [0.55, -8, 'sineInOut'],
              [0.9, 26, 'quadIn'],
              [1.05, -8, 'sineInOut'],
              [1.6, 60],
            ],
            y: [
              [0, 0],
              [1.05, -10, 'sineInOut'],
              [1.6, 46],
            ],
          },
          doravi: {
            y: [
              [0, 0],
              [1.1, 0, 'quadOut'],
              [1.3, 16, 'quadIn'],
              [1.5, 0],
              [1.6, 0],
            ],
          },
        },
      },
    },
  },
};

export const pictures = (): Record<string, Picture> => {
  const { svg, width, height } = person('Doravi');
  return { 'scene/doravi': picture(width, height, () => svg) };
};
