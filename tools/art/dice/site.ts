import type { Keys, SkeletonFile } from '@quorvane/stage';
import { box, type Picture, path, picture } from '../ui/draw';
import { effect, ring } from '../ui/skeletons/effect';
import { joined, puppet } from '../ui/skeletons/puppet';

const plank = '#e0a765';
const line = '#7a4a26';

/** Poles and planks that stand around a building while it grows. */
const scaffold = (): Picture =>
  picture(210, 210, (ink) => {
    const wood = ink.across('#f0c088', '#d99a5b');
    return [
      ...[18, 105, 192].map((x) => path(`M${x} 6V204`, { stroke: line, thick: 13 })),
      ...[18, 105, 192].map((x) => path(`M${x} 6V204`, { stroke: plank, thick: 7 })),
      path('M18 196L105 132M192 196L105 132M18 128L105 64M192 128L105 64', { stroke: line, thick: 8 }),
      path('M18 196L105 132M192 196L105 132M18 128L105 64M192 128L105 64', { stroke: '#c98a4a', thick: 4 }),
      ...[52, 118, 182].map((y) => box(3, y, 204, 15, 5, { fill: wood, stroke: line, thick: 3.5 })),
    ];
  });

const hammer = (): Picture =>
  picture(96, 96, (ink) => [
    path('M50 40L20 86', { stroke: line, thick: 17 }),
    path('M50 40L20 86', { stroke: '#f0b06a', thick: 10 }),
    path('M30 18L72 46L62 62L20 34Z', { fill: ink.down('#dfe8f2', '#94a4ba'), stroke: '#3d4668', thick: 5 }),
  ]);

export const sitePictures = (): Record<string, Picture> => ({
  'ui/board-game/scaffold': scaffold(),
  'ui/board-game/hammer': hammer(),
});

const LENGTH = 2.5;
const seen: Keys = [
  [0, 0],
  [0.15, 255],
  [LENGTH - 0.35, 255, 'sineIn'],
  [LENGTH - 0.1, 0],
];
const blows = Array.from({ length: 13 }, (_, i) => [0.13 + i * 0.15, i % 2 ? -46 : 18, 'sineIn'] as const);

/** Scaffolding, hammers and dust around a building that gains a level. */
export const site: SkeletonFile = joined(
  puppet(
    {
      scaffold: { picture: 'board-game/scaffold', y: 78 },
      left: { picture: 'board-game/hammer', x: -74, y: 96, at: [14, 18] },
      right: { picture: 'board-game/hammer', x: 82, y: 60, scaleX: -1, at: [14, 18] },
    },
    {
      animation: {
        length: LENGTH,
        bones: {
          scaffold: {
            scaleY: [
              [0, 0.2, 'backOut'],
              [0.3, 1],
            ],
          },
          left: { angle: blows },
          right: { angle: blows.map(([time, angle, curve]) => [time + 0.07, angle, curve] as const) },
        },
        slots: { scaffold: { opacity: seen }, left: { opacity: seen }, right: { opacity: seen } },
      },
    },
  ),
  effect({
    animation: [0, 0.45, 0.9, 1.35, 1.8].flatMap((start, turn) =>
      ring(
        7,
        110,
        (i) => ({
          picture: i % 3 ? 'particles/puff' : 'particles/star',
          size: [0.4, i % 3 ? 1.5 : 0.9, 0.6],
          time: 0.6,
          start,
          opacity: 235,
        }),
        turn * 23,
      ),
    ),
  }),
);
