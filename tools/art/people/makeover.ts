import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { disc, group, type Ink, oval, type Picture, path, picture } from '../ui/draw';
import type { CastName } from './cast';
import { shutEyes } from './doll';

/** Units of the room for each unit in which `doll.ts` draws the figure. */
const FIGURE = 1.41;
/** Height of the figure's face above its feet. */
const FACE = 254 * FIGURE;

const comesAndGoes = (length: number): NonNullable<AnimationFile['slots']>[string] => ({
  opacity: [
    [0, 0],
    [0.1, 255],
    [length - 0.2, 255],
    [length, 0],
  ],
});

/** The animations, named as the room component asks for them, each with the tool that it moves. */
const tools = { brush: 'brush', cottonPad: 'pad', parfume: 'perfume', powder: 'powder' } as const;
const SECONDS = 2.2;

/** Moves something to and fro over the face. */
const stroking = (name: string): AnimationFile => ({
  length: SECONDS,
  bones: {
    [name]: {
      x: [
        [0, -36, 'sineInOut'],
        [0.5, 40, 'sineInOut'],
        [1, -34, 'sineInOut'],
        [1.5, 36, 'sineInOut'],
        [SECONDS, -10],
      ],
      y: [
        [0, 34, 'sineInOut'],
        [1, -4, 'sineInOut'],
        [SECONDS, -40],
      ],
    },
  },
  slots: Object.fromEntries(
    Object.values(tools).map((tool) => [
      tool,
      { opacity: [[0, tool === name ? 255 : 0]] as [number, number][] },
    ]),
  ),
});

const treatment: SkeletonFile = {
  bones: Object.values(tools).map((name) => ({
    name,
    y: FACE,
    scaleX: 1 / DETAIL.thing,
    scaleY: 1 / DETAIL.thing,
  })),
  slots: Object.values(tools).map((name) => ({ name, bone: name, picture: name, opacity: 0 })),
  skins: {
    default: Object.fromEntries(
      Object.values(tools).map((name) => [name, { [name]: { frame: `scene/${name}` } }]),
    ),
  },
  animations: Object.fromEntries(
    Object.entries(tools).map(([animation, name]) => [animation, stroking(name)]),
  ),
};

const SHOWER = 2.4;
const water = ['mist', 'drops'] as const;

const shower: SkeletonFile = {
  bones: water.map((name) => ({ name, scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing })),
  slots: water.map((name) => ({ name, bone: name, picture: name, opacity: 0 })),
  skins: { default: Object.fromEntries(water.map((name) => [name, { [name]: { frame: `scene/${name}` } }])) },
  animations: {
    animation: {
      length: SHOWER,
      bones: {
        drops: {
          y: Array.from({ length: 13 }, (_, i) => [i * 0.2, i % 2 ? -14 : 14] as [number, number]),
        },
      },
      slots: Object.fromEntries(water.map((name) => [name, comesAndGoes(SHOWER)])),
    },
  },
};

const blink: SkeletonFile = {
  bones: [{ name: 'lids', y: FACE, scaleX: 0.5, scaleY: 0.5 }],
  slots: [{ name: 'lids', bone: 'lids', picture: 'lids', opacity: 0 }],
  skins: { default: { lids: { lids: { frame: 'scene/lids' } } } },
  animations: {
    blink: {
      length: 0.2,
      slots: {
        lids: {
          opacity: [
            [0, 0],
            [0.02, 0],
            [0.02, 255],
            [0.17, 255],
            [0.17, 0],
          ],
        },
      },
    },
  },
};

/** Size of the lids' picture. The rest of the face is drawn in the margin around it and cut off. */
const LIDS = { width: 180, height: 116, margin: 300 };

/** Both eyes shut, at twice their size. */
export const eyelids = (name: CastName): Record<string, Picture> => {
  const { width, height, margin } = LIDS;
  const whole = picture(width + 2 * margin, height + 2 * margin, (ink) => {
    const place = `translate(${margin + width / 2} ${margin + height / 2}) scale(${2 * FIGURE}) translate(0 254)`;
    return group({ move: place }, shutEyes(ink, name));
  });
  return { 'scene/lids': { ...whole, ...LIDS } };
};

/** Skeletons for the rooms where somebody takes a shower or is made up. */
export const beauty: Record<string, SkeletonFile> = {
  'scene/shower': shower,
  'scene/treatment': treatment,
  'scene/blink': blink,
};

const spotlights: SkeletonFile = {
  bones: [{ name: 'sparkle', scaleX: 2, scaleY: 2 }],
  slots: [{ name: 'sparkle', bone: 'sparkle', picture: 'sparkle', blend: 'additive' }],
  skins: { default: { sparkle: { sparkle: { frame: 'scene/sparkle' } } } },
  animations: {
    transform: {
      length: 0.9,
      bones: {
        sparkle: {
          scaleX: [
            [0, 0.2, 'quadOut'],
            [0.9, 1],
          ],
          scaleY: [
            [0, 0.2, 'quadOut'],
            [0.9, 1],
          ],
        },
      },
      slots: {
        sparkle: {
          opacity: [
            [0, 0],
            [0.3, 255],
          ],
        },
      },
    },
    idle: {
      length: 3,
      calm: true,
      slots: {
        sparkle: {
          opacity: [
            [0, 255, 'sineInOut'],
            [1.5, 120, 'sineInOut'],
            [3, 255],
          ],
        },
      },
    },
  },
};

/** Skeletons for the rooms where somebody shows a new look. */
export const podiumSkeletons: Record<string, SkeletonFile> = {
  'scene/blink': blink,
  'scene/spotlights': spotlights,
};

/** Curtains, and a round stage with all the light on it. */
export const podiumPictures = (cloth: readonly [string, string, string]): Record<string, Picture> => ({
  'scene/podium': picture(640, 360, (ink: Ink) => {
    const [light, base, deep] = cloth;
    return [
      path('M0 0H640V360H0Z', { fill: ink.down(deep, base, deep) }),
      ...Array.from({ length: 16 }, (_, i) =>
        path(
          `M${i * 42 - 6} 0Q${i * 42 + 14} 170 ${i * 42 - 2} 330H${i * 42 + 18}Q${i * 42 + 34} 170 ${i * 42 + 14} 0Z`,
          {
            fill: light,
            opacity: 0.22,
          },
        ),
      ),
    ].join('');
  }),
  'scene/stage': picture(640, 360, (ink: Ink) =>
    [
      path('M260 0L130 330H510L380 0Z', { fill: ink.down('#fff6cf/0.6', '#fff6cf/0.1') }),
      oval(320, 312, 170, 34, { fill: cloth[2] }),
      oval(320, 300, 170, 34, { fill: ink.down('#fff8e4', '#f0c98a') }),
      ...Array.from({ length: 15 }, (_, i) =>
        disc(170 + i * 21.4, 318 + Math.sin((i / 14) * Math.PI) * 20, 4, { fill: '#ffe27a' }),
      ),
    ].join(''),
  ),
  'scene/sparkle': picture(640, 360, (ink: Ink) =>
    Array.from({ length: 34 }, (_, i) => {
      const [x, y] = [60 + ((i * 0.618) % 1) * 520, 20 + ((i * 0.7549) % 1) * 280];
      return disc(x, y, 4 + (i % 3) * 2, { fill: ink.round('#ffffff/0.95', '#ffe9a0/0.3', '#ffe9a0/0') });
    }).join(''),
  ),
});
