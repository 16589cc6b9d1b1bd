import type { SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';

const rise: SkeletonFile['animations'][string] = {
  length: 0.5,
  bones: {
    jet: {
      scaleX: [
        [0, 0.1],
        [0.5, 1],
      ],
      scaleY: [
        [0, 0.1, 'backOut'],
        [0.5, 1],
      ],
    },
  },
};

/** The water of a fountain, for rooms with a `jet` in their `parts`. It rises from the origin. */
export const jetSkeletons: Record<string, SkeletonFile> = {
  'scene/water': {
    bones: [{ name: 'jet', scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing }],
    slots: [{ name: 'jet', bone: 'jet', picture: 'jet' }],
    skins: { default: { jet: { jet: { frame: 'scene/jet' } } } },
    animations: {
      // How `FountainController` turns the water on.
      appear: rise,
      // How `fountainTaskAnimationMetaComponent` does it.
      start: rise,
      idle: {
        length: 1.2,
        bones: {
          jet: {
            scaleY: [
              [0, 1, 'sineInOut'],
              [0.6, 1.12, 'sineInOut'],
              [1.2, 1],
            ],
            scaleX: [
              [0, 1, 'sineInOut'],
              [0.6, 0.95, 'sineInOut'],
              [1.2, 1],
            ],
          },
        },
      },
    },
  },
};
