import type { BoneKeys, Keys } from '@quorvane/stage';
import { fade, puppet } from './puppet';

const rise: Keys = [
  [0, 0, 'backOut'],
  [0.4, 1],
];
const sink: Keys = [
  [0, 1, 'sineIn'],
  [0.2, 0],
];
const sway = (length: number, ...angles: readonly number[]): BoneKeys => ({
  angle: angles.map((angle, i) => [(length * i) / (angles.length - 1), angle, 'sineInOut'] as const),
});

/** The head is this far above the ground, and sinks as far while the cat disappears. */
const HEAD_HEIGHT = 104;

/** A cat that gets up, looks around while something loads, and disappears. It sits on the origin. */
export const loaderCat = puppet(
  {
    tail: { picture: 'cat/tail', x: 42, y: 12, at: [31, 36] },
    body: { picture: 'cat/body', at: [0, 54] },
    head: { picture: 'cat/head', y: HEAD_HEIGHT, at: [0, 38] },
    lids: { picture: 'cat/lids', parent: 'head', at: [0, 31], hidden: true },
  },
  {
    catStart: {
      length: 0.4,
      bones: {
        tail: { scaleX: rise, scaleY: rise },
        body: { scaleY: rise },
        head: {
          y: [
            [0, -HEAD_HEIGHT, 'backOut'],
            [0.4, 0],
          ],
          scaleY: rise,
        },
      },
    },
    catIdle: {
      length: 4,
      bones: { tail: sway(4, 0, 14, -6, 14, 0), head: sway(4, 0, 7, 7, -7, -7, 0) },
      slots: {
        lids: fade([
          [0, 0, 'step'],
          [1.6, 255, 'step'],
          [1.75, 0, 'step'],
          [3.1, 255, 'step'],
          [3.25, 0, 'step'],
          [4, 0],
        ]),
      },
    },
    catEnd: {
      length: 0.2,
      bones: {
        tail: { scaleX: sink, scaleY: sink },
        body: { scaleY: sink },
        head: {
          y: [
            [0, 0, 'sineIn'],
            [0.2, -HEAD_HEIGHT],
          ],
          scaleY: sink,
        },
      },
    },
  },
);
