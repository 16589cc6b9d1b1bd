import type { AnimationFile, BoneKeys, SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';

/** The heights between which the snow falls, above and below the picture, and how long that takes. */
const [TOP, BOTTOM, SECONDS] = [420, -420, 14];
/** Each swarm of flakes begins at another height, so that it never stops snowing. */
const swarms = Array.from({ length: 15 }, (_, i) => ({
  name: `flakes-${i}`,
  x: -520 + (i % 5) * 260 + Math.floor(i / 5) * 50,
  /** Seconds for which it has been falling when the animation starts. */
  elapsed: (((i * 7) % 15) / 15) * SECONDS,
}));

const fall = (elapsed: number): BoneKeys => {
  const at = TOP - ((TOP - BOTTOM) * elapsed) / SECONDS;
  const landing = SECONDS - elapsed;
  return {
    y: [
      [0, at],
      [landing, BOTTOM],
      // Back to the top within a millisecond.
      [landing + 0.001, TOP],
      [SECONDS + 0.001, at],
    ],
  };
};

const snowing: AnimationFile = {
  length: SECONDS + 0.001,
  calm: true,
  bones: Object.fromEntries(swarms.map(({ name, elapsed }) => [name, fall(elapsed)])),
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/snowfall': {
    bones: swarms.map(({ name, x }) => ({ name, x, scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing })),
    slots: swarms.map(({ name }) => ({ name, bone: name, picture: 'flakes' })),
    skins: {
      default: Object.fromEntries(swarms.map(({ name }) => [name, { flakes: { frame: 'scene/flakes' } }])),
    },
    animations: { idle: snowing },
  },
};
