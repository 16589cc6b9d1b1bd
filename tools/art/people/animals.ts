import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { emojiBody } from '../emoji';
import { group, oval, type Picture, picture } from '../ui/draw';
import { motions } from './motions';

/** Name and height beside a person of 252. */
const animals = {
  Turtle: ['turtle', 70],
  Bird: ['bird', 70],
  Camel: ['camel', 260],
  Raccoon: ['raccoon', 110],
  Chicken: ['chicken', 90],
} as const;

/** What people do with their arms they do with all of themselves. */
const whole = ({ length, bones = {} }: AnimationFile): AnimationFile => ({
  length,
  bones: Object.fromEntries(Object.entries(bones).filter(([bone]) => bone === 'body' || bone === 'root')),
});

export const animalPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(animals).flatMap(([name, [emoji, height]]) => [
      [
        `${name}/head`,
        picture(height * 2, height * 2, () =>
          group({ move: `scale(${height / 16}) translate(0 0.5)` }, emojiBody(emoji)),
        ),
      ],
      [
        `${name}/shade`,
        picture(height * 2, 48, (ink) =>
          oval(height, 24, height * 0.84, 20, {
            fill: ink.round('#26401f/0.45', '#26401f/0.25', '#26401f/0'),
          }),
        ),
      ],
    ]),
  );

export const animalFigures = (): Record<string, SkeletonFile> =>
  Object.fromEntries(
    Object.entries(animals).map(([name, [, height]]): [string, SkeletonFile] => [
      `${name}/figure`,
      {
        bones: [{ name: 'shade' }, { name: 'root' }, { name: 'body', parent: 'root' }],
        slots: [
          { name: 'shade', bone: 'shade', picture: 'shade' },
          { name: 'body', bone: 'body', picture: 'body' },
        ],
        skins: {
          default: {
            shade: { shade: { frame: `${name}/shade`, width: height, height: 24 } },
            body: { body: { frame: `${name}/head`, y: height * 0.46, width: height, height } },
          },
        },
        animations: Object.fromEntries(
          Object.entries(motions).map(([motion, file]) => [motion, whole(file)]),
        ),
      },
    ]),
  );
