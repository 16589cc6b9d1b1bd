import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { flicker, movingPart } from '#assets/rooms/art/motion';
import { box, group, type Picture, path, picture } from '#tools/art/ui/draw';

/** Notes that float up and down, while their opacity changes `from` one value `to` another. */
const sway = (length: number, from: number, to: number): AnimationFile => ({
  length,
  bones: {
    part: {
      y: [
        [0, 0, 'sineInOut'],
        [length / 2, 12, 'sineInOut'],
        [length, 0],
      ],
      angle: [
        [0, -5, 'sineInOut'],
        [length / 2, 6, 'sineInOut'],
        [length, -5],
      ],
    },
  },
  slots: {
    part: {
      opacity: [
        [0, from],
        [length, to],
      ],
    },
  },
});

export const skeletons: Record<string, SkeletonFile> = {
  'scene/fire': movingPart('flame', { idle: flicker }),
  'scene/music': movingPart('notes', {
    musicStart: sway(0.6, 0, 255),
    musicIdle: sway(2.4, 255, 255),
    musicEnd: sway(0.6, 255, 0),
  }),
};

/**
 * Frost and dusk, which cover the room while no fire burns. They are strong at the edges, and weak where new
 * furniture has to show its colours.
 */
export const pictures = (): Record<string, Picture> => ({
  'scene/cold': picture(640, 360, (ink) => [
    box(0, 0, 640, 360, 0, { fill: ink.round('#2a55d0/0.17', '#2448b0/0.25', '#1a2f80/0.44') }),
    group(
      { opacity: 0.5 },
      ...[0, 1, 2, 3].map((i) =>
        path('M0 0L70 12M0 0L52 46M0 0L14 66M34 6L40 22M30 26L48 24', {
          stroke: '#dff1ff',
          thick: 2.4,
          move: `translate(${i % 2 ? 640 : 0} ${i < 2 ? 0 : 360}) scale(${i % 2 ? -1 : 1} ${i < 2 ? 1 : -1})`,
        }),
      ),
    ),
  ]),
});
