import type { BoneKeys } from '@quorvane/stage';
import { carton } from './carton';
import { fade, pulse, puppet, scale } from './puppet';

/** The tip of the finger is on the skeleton's origin. */
const hand = puppet(
  {
    ripple: { picture: 'board/ripple', hidden: true },
    hand: { picture: 'board/hand', at: [42, -92] },
  },
  {
    idle: {
      length: 1.4,
      bones: {
        hand: {
          x: [
            [0, 0, 'sineInOut'],
            [0.7, 10, 'sineInOut'],
            [1.4, 0],
          ],
          y: [
            [0, 0, 'sineInOut'],
            [0.7, -14, 'sineInOut'],
            [1.4, 0],
          ],
        },
      },
    },
    tap: {
      length: 1.1,
      bones: {
        hand: {
          x: [
            [0, 22, 'sineInOut'],
            [0.3, 0],
            [0.45, 0, 'sineInOut'],
            [0.8, 22],
          ],
          y: [
            [0, -30, 'sineInOut'],
            [0.3, 0],
            [0.45, 0, 'sineInOut'],
            [0.8, -30],
          ],
          ...scale([
            [0, 1],
            [0.25, 1, 'sineOut'],
            [0.36, 0.9, 'sineInOut'],
            [0.6, 1],
          ]),
        },
        ripple: scale([
          [0.3, 0.2, 'cubicOut'],
          [0.85, 1.15],
        ]),
      },
      slots: {
        ripple: fade([
          [0.3, 0],
          [0.34, 255, 'sineIn'],
          [0.85, 0],
        ]),
      },
    },
    hold: {
      length: 0.8,
      bones: {
        hand: scale(pulse(0.8, 0.95)),
        ripple: scale([
          [0, 0.55, 'sineOut'],
          [0.8, 1],
        ]),
      },
      slots: {
        ripple: fade([
          [0, 230],
          [0.8, 0],
        ]),
      },
    },
  },
);

/** "animation" spins the web over an item. */
const web = puppet(
  { whole: { picture: 'decorators/web' } },
  {
    idle: { length: 1 },
    animation: {
      length: 0.45,
      bones: {
        whole: {
          ...scale([
            [0, 0.1, 'backOut'],
            [0.45, 1],
          ]),
          angle: [
            [0, -50, 'cubicOut'],
            [0.45, 0],
          ],
        },
      },
      slots: {
        whole: fade([
          [0, 0],
          [0.12, 255],
        ]),
      },
    },
  },
);

const twinkle = (start: number, size: number): Pick<BoneKeys, 'scaleX' | 'scaleY' | 'angle'> => ({
  ...scale([
    [start, 0, 'sineOut'],
    [start + 0.35, size, 'sineIn'],
    [start + 0.7, 0],
  ]),
  angle: [
    [start, 0],
    [start + 0.7, 70],
  ],
});

/** A quiet glow with a glint here and there, for items that give others. */
const lit = (picture: string) =>
  puppet(
    {
      halo: { picture, light: true },
      first: { picture: 'particles/glint', x: -78, y: 62 },
      second: { picture: 'particles/glint', x: 84, y: 22 },
      third: { picture: 'particles/glint', x: -40, y: -70 },
    },
    {
      idle: {
        length: 3,
        bones: {
          halo: scale(pulse(3, 1.06)),
          first: twinkle(0.2, 0.8),
          second: twinkle(1, 1),
          third: twinkle(1.9, 0.7),
        },
        slots: {
          halo: fade([
            [0, 70, 'sineInOut'],
            [1.5, 190, 'sineInOut'],
            [3, 70],
          ]),
        },
      },
    },
  );

/** A mark in the lower right corner of an item, which moves now and then to draw the eye. */
const mark = (picture: string, keys: BoneKeys, length: number) =>
  puppet({ mark: { picture, x: 78, y: -74 } }, { idle: { length, bones: { mark: keys } } });

const hop: BoneKeys = scale([
  [0, 1, 'sineOut'],
  [0.2, 1.18, 'sineInOut'],
  [0.4, 0.95, 'sineInOut'],
  [0.55, 1],
  [2.4, 1],
]);

export const puppetSkeletons = {
  hand,
  carton,
  web,
  generatorAnim: lit('decorators/generatorAnim'),
  autogeneratorAnim: lit('decorators/autogeneratorAnim'),
  lightning: mark('decorators/lightning', hop, 2.4),
  closedChest: mark(
    'decorators/closedChest',
    {
      angle: [
        [0, 0, 'sineInOut'],
        [0.12, 14, 'sineInOut'],
        [0.28, -12, 'sineInOut'],
        [0.42, 8, 'sineInOut'],
        [0.55, 0],
        [2.6, 0],
      ],
    },
    2.6,
  ),
  autogenerator: mark(
    'decorators/autogenerator',
    {
      angle: [
        [0, 0, 'sineInOut'],
        [1.2, -360],
        [2.6, -360],
      ],
    },
    2.6,
  ),
};
