import type { BoneKeys, Keys, SkeletonFile } from '@quorvane/stage';
import { fade, scale } from '../ui/skeletons/puppet';

const STARS = [1, 2, 3, 4, 5];

/** Returns a skin for each number of stars that a pack can have. */
const skins = (pictures: Readonly<Record<string, string>>): SkeletonFile['skins'] =>
  Object.fromEntries(
    STARS.map((stars) => [
      `${stars}_star`,
      Object.fromEntries(
        Object.entries(pictures).map(([slot, folder]) => [
          slot,
          { [slot]: { frame: `ui/${folder}/${stars}` } },
        ]),
      ),
    ]),
  );

/** Adds a default skin: until the game sets another one, the pack has one star. */
const withDefault = (file: SkeletonFile): SkeletonFile => ({
  ...file,
  skins: { default: file.skins!['1_star']!, ...file.skins },
});

const slot = (name: string) => ({ name, bone: name, picture: name });

const pack = withDefault({
  bones: [{ name: 'pack' }, { name: 'body', parent: 'pack' }, { name: 'strip', parent: 'pack', y: 178 }],
  slots: [slot('body'), slot('strip')],
  skins: skins({ body: 'pack', strip: 'strip' }),
  animations: {
    start: {
      length: 0.6,
      bones: {
        pack: {
          y: [
            [0, 500, 'cubicOut'],
            [0.35, 0],
          ],
          scaleX: [
            [0, 0.8],
            [0.32, 0.9, 'sineOut'],
            [0.42, 1.1, 'sineInOut'],
            [0.6, 1],
          ],
          scaleY: [
            [0, 1.1],
            [0.32, 1.08, 'sineOut'],
            [0.42, 0.9, 'sineInOut'],
            [0.6, 1],
          ],
        },
      },
    },
    idle: {
      length: 2,
      bones: {
        pack: {
          y: [
            [0, 0, 'sineInOut'],
            [1, 10, 'sineInOut'],
            [2, 0],
          ],
          angle: [
            [0, 0, 'sineInOut'],
            [0.5, 2, 'sineInOut'],
            [1.5, -2, 'sineInOut'],
            [2, 0],
          ],
        },
      },
    },
    open: {
      length: 0.85,
      bones: {
        pack: {
          angle: [
            [0, 0, 'sineInOut'],
            [0.07, 5, 'sineInOut'],
            [0.14, -5, 'sineInOut'],
            [0.21, 5, 'sineInOut'],
            [0.28, 0],
          ],
        },
        strip: {
          x: [
            [0.25, 0, 'cubicOut'],
            [0.6, 260],
          ],
          y: [
            [0.25, 0, 'cubicOut'],
            [0.6, 190],
          ],
          angle: [
            [0.25, 0],
            [0.6, -110],
          ],
        },
        body: {
          y: [
            [0.5, 0, 'cubicIn'],
            [0.85, -420],
          ],
          ...scale([
            [0.28, 1, 'sineOut'],
            [0.38, 1.08, 'sineInOut'],
            [0.5, 1, 'sineIn'],
            [0.85, 0.7],
          ]),
        },
      },
      slots: {
        strip: fade([
          [0.4, 255],
          [0.6, 0],
        ]),
        body: fade([
          [0.55, 255],
          [0.85, 0],
        ]),
      },
    },
  },
});

const glow = withDefault({
  bones: [{ name: 'light', scaleX: 3, scaleY: 3 }],
  slots: [slot('light')],
  skins: skins({ light: 'light' }),
  animations: {
    start: {
      length: 0.6,
      bones: {
        light: scale([
          [0, 0.2, 'sineOut'],
          [0.6, 1],
        ]),
      },
    },
    idle: {
      length: 2,
      calm: true,
      bones: {
        light: scale([
          [0, 1, 'sineInOut'],
          [1, 1.1, 'sineInOut'],
          [2, 1],
        ]),
      },
    },
    end: {
      length: 0.6,
      bones: {
        light: scale([
          [0, 1, 'sineOut'],
          [0.6, 1.7],
        ]),
      },
      slots: {
        light: fade([
          [0.2, 255],
          [0.6, 0],
        ]),
      },
    },
  },
});

const cardGlow: SkeletonFile = {
  bones: [{ name: 'halo' }],
  slots: [{ name: 'halo', bone: 'halo', picture: 'halo', opacity: 0 }],
  skins: { default: { halo: { halo: { frame: 'ui/card/halo' } } } },
  animations: {
    start: {
      length: 0.9,
      bones: {
        halo: scale([
          [0, 0.9, 'sineOut'],
          [0.9, 1.08],
        ]),
      },
      slots: {
        halo: fade([
          [0, 0],
          [0.2, 255, 'sineIn'],
          [0.9, 0],
        ]),
      },
    },
  },
};

/** The pictures that explain the album. They stand side by side, each above its text. */
const STEPS = ['order', 'page', 'album'];
/** From one picture to the next. The texts in `slide-1.ts` are equally far apart. */
const BETWEEN = 430;

const eachStep = <T>(make: (index: number) => T): Record<string, T> =>
  Object.fromEntries(STEPS.map((step, index) => [step, make(index)]));

const popIn = (index: number): Keys => {
  const start = index * 0.15;
  return [
    [start, 0, 'sineOut'],
    [start + 0.18, 1.15, 'sineInOut'],
    [start + 0.3, 1],
  ];
};

const hop = (index: number): BoneKeys => {
  const start = 0.3 + index * 0.5;
  return {
    y: [
      [start, 0, 'sineOut'],
      [start + 0.2, 16, 'sineIn'],
      [start + 0.4, 0],
    ],
  };
};

const howTo: SkeletonFile = {
  bones: STEPS.map((name, index) => ({ name, x: (index - 1) * BETWEEN })),
  slots: STEPS.map(slot),
  skins: {
    default: Object.fromEntries(STEPS.map((step) => [step, { [step]: { frame: `ui/how/${step}` } }])),
  },
  animations: {
    start: { length: 0.7, bones: eachStep((index) => scale(popIn(index))) },
    idle: { length: 3, bones: eachStep(hop) },
  },
};

export const albumSkeletons: Readonly<Record<string, SkeletonFile>> = {
  pack,
  glow,
  'card-glow': cardGlow,
  'how-to': howTo,
};
