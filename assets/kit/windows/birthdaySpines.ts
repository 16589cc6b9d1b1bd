import type { Skeleton } from '@quorvane/stage';
import { skeletonOf } from '../skeletonOf';

/** The skin of a slot with a single picture, which has the same name as the slot. */
const one = (name: string, picture: string) => ({ [name]: { [name]: { frame: `ui/${picture}` } } });

/**
 * A cake that drops in (`start`) and waits for a tap (`idleClose`), then gives way to a letter that unfolds
 * (`open`) and stays (`idleOpen`).
 */
export const letterSpine = (): Skeleton =>
  skeletonOf({
    bones: [{ name: 'paper' }, { name: 'cake' }],
    slots: [
      { name: 'paper', bone: 'paper', picture: 'paper', opacity: 0 },
      { name: 'cake', bone: 'cake', picture: 'cake' },
    ],
    skins: { default: { ...one('paper', 'panels/letter'), ...one('cake', 'birthday/cake') } },
    animations: {
      start: {
        length: 0.9,
        bones: {
          cake: {
            y: [
              [0, 420],
              [0.45, 0, 'cubicIn'],
              [0.62, 36, 'sineOut'],
              [0.8, 0, 'sineIn'],
            ],
            scaleY: [
              [0.45, 1],
              [0.5, 0.92, 'sineOut'],
              [0.62, 1.04, 'sineInOut'],
              [0.8, 1, 'sineInOut'],
            ],
          },
        },
      },
      idleClose: {
        length: 2.4,
        bones: {
          cake: {
            scaleX: [
              [0, 1],
              [1.2, 1.03, 'sineInOut'],
              [2.4, 1, 'sineInOut'],
            ],
            scaleY: [
              [0, 1],
              [1.2, 1.03, 'sineInOut'],
              [2.4, 1, 'sineInOut'],
            ],
          },
        },
      },
      open: {
        length: 0.8,
        bones: {
          cake: {
            y: [
              [0, 0],
              [0.4, 180, 'sineOut'],
            ],
            scaleX: [
              [0, 1],
              [0.4, 0.5, 'sineIn'],
            ],
            scaleY: [
              [0, 1],
              [0.4, 0.5, 'sineIn'],
            ],
          },
          paper: {
            scaleX: [
              [0.2, 0.3],
              [0.6, 1, 'backOut'],
            ],
            scaleY: [
              [0.2, 0.1],
              [0.7, 1, 'backOut'],
            ],
          },
        },
        slots: {
          cake: {
            opacity: [
              [0.2, 255],
              [0.4, 0],
            ],
          },
          paper: {
            opacity: [
              [0.2, 0],
              [0.3, 255],
            ],
          },
        },
      },
      idleOpen: {
        length: 1,
        slots: { cake: { opacity: [[0, 0]] }, paper: { opacity: [[0, 255]] } },
      },
    },
  });

/** A present that pops up (`start`), shakes and stretches when opened (`open`), then pulses (`idleOpen`). */
export const presentSpine = (): Skeleton =>
  skeletonOf({
    bones: [{ name: 'box' }],
    slots: [{ name: 'box', bone: 'box', picture: 'box' }],
    skins: { default: one('box', 'emblems/present') },
    animations: {
      start: {
        length: 0.6,
        bones: {
          box: {
            scaleX: [
              [0, 0.2],
              [0.35, 1.1, 'backOut'],
              [0.6, 1, 'sineInOut'],
            ],
            scaleY: [
              [0, 0.2],
              [0.35, 1.1, 'backOut'],
              [0.6, 1, 'sineInOut'],
            ],
          },
        },
      },
      open: {
        length: 1.1,
        bones: {
          box: {
            angle: [
              [0, 0],
              [0.12, 9],
              [0.28, -9],
              [0.44, 8],
              [0.6, 0],
            ],
            scaleY: [
              [0.6, 1],
              [0.74, 0.7, 'sineOut'],
              [0.9, 1.2, 'sineOut'],
              [1.1, 1, 'sineInOut'],
            ],
          },
        },
      },
      idleOpen: {
        length: 2,
        bones: {
          box: {
            scaleY: [
              [0, 1],
              [1, 1.04, 'sineInOut'],
              [2, 1, 'sineInOut'],
            ],
          },
        },
      },
    },
  });
