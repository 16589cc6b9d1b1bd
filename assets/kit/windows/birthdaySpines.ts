import { getAsset, make, Skeleton, SkeletonData, type SkeletonFile, SpriteFrame } from '@quorvane/stage';

const frameAt = (path: string) => getAsset(SpriteFrame, `resources/${path}`);

function skeleton(file: SkeletonFile): Skeleton {
  // Asked for here, they are loaded together with the prefab.
  for (const skin of Object.values(file.skins ?? {}))
    for (const slot of Object.values(skin))
      for (const [name, { frame = name }] of Object.entries(slot)) frameAt(frame);
  return make(Skeleton, { skeletonData: new SkeletonData(file, frameAt) });
}

const one = (name: string, picture: string, scale = 1) => ({
  [name]: { [name]: { frame: `ui/${picture}`, scaleX: scale, scaleY: scale } },
});

/** An envelope that falls in, and the paper that unfolds out of it. */
export const letterSpine = (): Skeleton =>
  skeleton({
    bones: [{ name: 'paper' }, { name: 'envelope' }],
    slots: [
      { name: 'paper', bone: 'paper', picture: 'paper', opacity: 0 },
      { name: 'envelope', bone: 'envelope', picture: 'envelope' },
    ],
    skins: { default: { ...one('paper', 'panels/letter'), ...one('envelope', 'emblems/letter', 1.3) } },
    animations: {
      start: {
        length: 0.9,
        bones: {
          envelope: {
            y: [
              [0, 420],
              [0.45, 0, 'cubicIn'],
              [0.62, 50, 'sineOut'],
              [0.8, 0, 'sineIn'],
            ],
            angle: [
              [0, -24],
              [0.8, 0, 'sineOut'],
            ],
          },
        },
      },
      idleClose: {
        length: 2.4,
        bones: {
          envelope: {
            angle: [
              [0, 0],
              [0.6, 5, 'sineInOut'],
              [1.8, -5, 'sineInOut'],
              [2.4, 0, 'sineInOut'],
            ],
          },
        },
      },
      open: {
        length: 0.8,
        bones: {
          envelope: {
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
          envelope: {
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
        slots: { envelope: { opacity: [[0, 0]] }, paper: { opacity: [[0, 255]] } },
      },
    },
  });

/** A present that jumps, and then lets go of what is in it. */
export const presentSpine = (): Skeleton =>
  skeleton({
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
