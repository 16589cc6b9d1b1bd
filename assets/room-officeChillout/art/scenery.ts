import type { BoneKeys, SkeletonFile } from '@quorvane/stage';
import { paints } from '#assets/rooms/art/paints';
import { body } from '#tools/art/rooms/furniture/build';
import { catFace } from '#tools/art/rooms/shapes/cat';
import { indoorMess, roomWindow, sunbeam } from '#tools/art/rooms/shapes/indoors';
import { thingPictures } from '#tools/art/rooms/things';
import { box, disc, group, type Picture, path, picture } from '#tools/art/ui/draw';
import { things } from './things';

const flame = (colours: readonly string[]): Picture =>
  picture(60, 90, (ink) =>
    path('M30 88Q2 84 6 54Q10 36 22 26Q24 38 30 36Q28 16 38 4Q40 24 50 38Q62 78 30 88Z', {
      fill: ink.down(...colours),
    }),
  );

/** Length of the fire's animation. */
const SECONDS = 2;

/** The flames of the fire: `x`, size, and how often each flickers in this time. */
const tongues = {
  left: [-26, 0.8, 3],
  right: [26, 0.86, 4],
  middle: [0, 1.1, 2],
  heart: [0, 0.6, 5],
} as const;

const flicker = (size: number, beats: number): BoneKeys => {
  const count = beats * 2;
  const at = (i: number) => (i * SECONDS) / count;
  return {
    scaleY: Array.from(
      { length: count + 1 },
      (_, i) => [at(i), i % 2 ? size * 1.2 : size * 0.9, 'sineInOut'] as const,
    ),
    angle: Array.from({ length: count + 1 }, (_, i) => [at(i), i % 2 ? 5 : -5, 'sineInOut'] as const),
  };
};

export const skeletons: Record<string, SkeletonFile> = {
  'scene/fire': {
    bones: Object.entries(tongues).map(([name, [x, scale]]) => ({ name, x, scaleX: scale })),
    slots: Object.keys(tongues).map((name) => ({ name, bone: name, picture: 'flame' })),
    skins: {
      default: Object.fromEntries(
        Object.keys(tongues).map((name) => [
          name,
          { flame: { frame: name === 'heart' ? 'scene/flame-heart' : 'scene/flame', y: 44 } },
        ]),
      ),
    },
    animations: {
      idle: {
        length: SECONDS,
        bones: Object.fromEntries(
          Object.entries(tongues).map(([name, [, size, beats]]) => [name, flicker(size, beats)]),
        ),
      },
    },
  },
};

export const pictures = (): Record<string, Picture> => ({
  'scene/window': picture(500, 340, (ink) =>
    group({ move: 'translate(250 162)' }, roomWindow(ink, 400, 270)),
  ),
  'scene/sunbeam': picture(380, 220, sunbeam),
  'scene/flame': flame(['#ffd24a', '#ff9a3c', '#f2602f']),
  'scene/flame-heart': flame(['#fffbe0', '#fff0a0', '#ffd24a']),
  /** The portrait of a white cat, which hangs above the fireplace. */
  'scene/portrait': picture(170, 170, (ink) => [
    body(ink, [8, 8, 154, 154], 16, paints.gold),
    box(24, 24, 122, 122, 8, { fill: ink.round('#d3f5e2', '#9bdcc2') }),
    path('M44 146Q46 112 85 108Q124 112 126 146Z', { fill: '#f8eedf' }),
    group({ move: 'translate(85 88) scale(1.2)' }, catFace(ink, paints.white)),
    disc(85, 122, 6, { fill: '#f5c44e' }),
  ]),
  ...indoorMess(),
  ...thingPictures(things),
});
