import type { BoneKeys } from '@quorvane/stage';
import { effect, ring } from './effect';
import { fade, joined, puppet } from './puppet';

const flap = (away: number, turn: number): BoneKeys => ({
  x: [
    [0.12, 0, 'cubicOut'],
    [0.5, away],
  ],
  y: [
    [0.12, 0, 'cubicOut'],
    [0.3, 70, 'sineIn'],
    [0.5, 10],
  ],
  angle: [
    [0, 0, 'sineOut'],
    [0.12, turn * 0.2, 'linear'],
    [0.5, turn],
  ],
});

const fadeOut = fade([
  [0, 255],
  [0.3, 255, 'sineIn'],
  [0.5, 0],
]);

/** The box whose flaps fly off and leave dust and splinters. */
export const carton = joined(
  puppet(
    {
      body: { picture: 'board/carton-body', y: -100, at: [0, 100] },
      left: { picture: 'board/carton-flap-left', x: -88, y: 36, at: [88, -36] },
      right: { picture: 'board/carton-flap-right', x: 88, y: 36, at: [-88, -36] },
    },
    {
      idle: { length: 1 },
      broke: {
        length: 0.6,
        bones: {
          body: {
            scaleX: [
              [0, 1, 'sineOut'],
              [0.12, 1.12, 'sineOut'],
              [0.24, 0.94, 'sineIn'],
              [0.42, 1.2],
            ],
            scaleY: [
              [0, 1, 'sineOut'],
              [0.12, 0.84, 'sineOut'],
              [0.24, 1.1, 'sineIn'],
              [0.42, 0.5],
            ],
          },
          left: flap(-120, 150),
          right: flap(120, -150),
        },
        slots: {
          body: fade([
            [0.2, 255, 'sineIn'],
            [0.42, 0],
          ]),
          left: fadeOut,
          right: fadeOut,
        },
      },
    },
  ),
  effect({
    broke: [
      ...ring(
        6,
        110,
        () => ({ picture: 'particles/puff', size: [0.4, 1.2, 1.5], time: 0.42, start: 0.14, opacity: 230 }),
        30,
      ),
      ...ring(7, 165, (i) => ({
        picture: 'particles/shard',
        size: [0.5, 0.9, 0.5],
        time: 0.4 + (i % 3) * 0.05,
        start: 0.14,
        turn: i % 2 ? 260 : -220,
      })),
    ],
  }),
);
