import type { Keys, SkeletonFile } from '@quorvane/stage';
import { box, oval, type Picture, picture } from '#tools/art/ui/draw';
import { SMOKE } from './design';

/** Where the clouds of smoke rise: each from its own bomb. */
const clouds = { pinkSmoke: -200, blueSmoke: 200 } as const;
const names = ['pinkSmoke', 'blueSmoke'] as const;

const both = (length: number, size: Keys, opacity: Keys) => ({
  length,
  bones: Object.fromEntries(names.map((name) => [name, { scaleX: size, scaleY: size }])),
  slots: Object.fromEntries(names.map((name) => [name, { opacity }])),
});

export const skeletons: Record<string, SkeletonFile> = {
  'scene/smoke': {
    bones: names.map((name) => ({
      name,
      x: clouds[name],
      scaleX: 1 / SMOKE,
      scaleY: 1 / SMOKE,
    })),
    slots: names.map((name) => ({ name, bone: name, picture: name })),
    skins: {
      default: Object.fromEntries(names.map((name) => [name, { [name]: { frame: `scene/${name}` } }])),
    },
    animations: {
      start: both(
        1.2,
        [
          [0, 0.05, 'quadOut'],
          [1.2, 1],
        ],
        [
          [0, 255],
          [1.2, 255],
        ],
      ),
      idle: both(
        2.4,
        [
          [0, 1, 'sineInOut'],
          [0.8, 1.12, 'sineInOut'],
          [1.6, 1.04, 'sineInOut'],
          [2.4, 1.16],
        ],
        [
          [0, 255],
          [2.4, 255],
        ],
      ),
      end: both(
        1.8,
        [
          [0, 1.16, 'quadOut'],
          [1.8, 1.6],
        ],
        [
          [0, 255],
          [1.8, 0],
        ],
      ),
    },
  },
};

/** The evening is lighter where lamps and bulbs will hang. */
const LIGHTS = [
  [0, 60, 70],
  [-84, 54, 46],
  [88, 52, 52],
  [0, 110, 60],
] as const;

export const pictures = (): Record<string, Picture> => ({
  'scene/dark': picture(256, 144, (ink) => {
    const holes = LIGHTS.map(([x, y, radius]) =>
      oval(128 + x, y, radius, radius * 0.7, { fill: ink.round('#000/0.75', '#000/0.45', '#000/0') }),
    );
    const evening = `<rect width="256" height="144" fill="#fff"/>${holes.join('')}`;
    return box(0, 0, 256, 144, 0, { fill: '#1d1450', opacity: 0.62, mask: ink.mask(evening) });
  }),
});
