import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { emojiBody } from '../emoji';
import { group, oval, type Picture, path, picture } from '../ui/draw';
import { motions } from './motions';
import { soft } from './soft';

/** Picture and height of each animal. A person is 252 high. */
const animals = {
  Turtle: ['turtle', 70],
  Bird: ['parrot', 90],
  Camel: ['camel', 260],
  Raccoon: ['raccoon', 110],
  Chicken: ['rooster', 100],
} as const;

const fur = { light: '#dedade', base: '#a7a3aa', dark: '#5f5a63' };

/** The emoji is only a head: it sits on a body with a striped tail. */
const raccoon = (): string =>
  [
    path('M21 27Q29 28 29 19', { stroke: fur.base, thick: 5 }),
    path('M25 25.4L26.2 27.9M27.2 23L29.9 24.1', { stroke: fur.dark, thick: 1.8 }),
    oval(16, 24, 7.4, 7, { fill: fur.base }),
    oval(16, 25.4, 4.6, 5, { fill: fur.light }),
    ...[11.4, 20.6].map((x) => oval(x, 29.4, 3.2, 1.8, { fill: fur.dark })),
    ...[12.2, 19.8].map((x) => oval(x, 24.4, 1.7, 2.6, { fill: fur.dark })),
    group({ move: 'translate(5.4 0) scale(0.66)' }, emojiBody('raccoon')),
  ].join('');

/** Keeps only the motions of the whole body, as animals have no arms. */
const whole = ({ length, bones = {} }: AnimationFile): AnimationFile => ({
  length,
  bones: Object.fromEntries(Object.entries(bones).filter(([bone]) => bone === 'body' || bone === 'root')),
});

/** Without moving legs, an animal would glide over the floor. */
const walks: readonly string[] = ['pace', 'carry'];

const nodding = (length: number, down: number, up: number, squeeze: number): AnimationFile => ({
  length,
  bones: {
    body: {
      angle: soft(length, down, up, down, up, down),
      scaleY: soft(length, 1, 1 - squeeze, 1, 1 - squeeze, 1),
    },
  },
});

/** Their own motions, for example when the turtle eats or the camel is stroked. */
const ownMotions: Record<string, AnimationFile> = {
  eat: nodding(1.5, -3, -11, 0.05),
  pettingStart: nodding(0.6, 0, 3, 0.02),
  pettingIdle: nodding(2.8, 2, 5, 0.03),
  pettingEnd: nodding(0.6, 3, 0, 0),
  sadIdle: nodding(3.6, -3, -4, 0.02),
  idleHappy: nodding(2, -2, 3, 0.04),
};

/** Pictures have two pixels for each unit of the room. */
export const animalPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(animals).flatMap(([name, [emoji, height]]) => [
      [
        // The whole animal. `characterView` asks for a picture of this name for everybody.
        `${name}/head`,
        picture(height * 2, height * 2, () =>
          group(
            { move: `scale(${height / 16}) translate(0 0.5)` },
            emoji === 'raccoon' ? raccoon() : emojiBody(emoji),
          ),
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
        // Emoji look to the left, but people are drawn looking to the right.
        bones: [{ name: 'shade' }, { name: 'root' }, { name: 'body', parent: 'root', scaleX: -1 }],
        slots: [
          { name: 'shade', bone: 'shade', picture: 'shade' },
          { name: 'body', bone: 'body', picture: 'body' },
        ],
        skins: {
          default: {
            shade: { shade: { frame: `${name}/shade`, width: height, height: 24 } },
            // Not 0.5, as a narrow edge below an emoji's feet is empty.
            body: { body: { frame: `${name}/head`, y: height * 0.46, width: height, height } },
          },
        },
        animations: {
          ...Object.fromEntries(
            Object.entries(motions)
              .filter(([motion]) => !walks.includes(motion))
              .map(([motion, file]) => [motion, whole(file)]),
          ),
          ...ownMotions,
        },
      },
    ]),
  );
