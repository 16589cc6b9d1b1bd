import type { SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { flicker } from '#assets/rooms/art/motion';
import { cast } from '#tools/art/people/cast/index';
import { partPicture, wholeHead } from '#tools/art/people/figure';
import { moodOf } from '#tools/art/people/moods';
import type { Picture } from '#tools/art/ui/draw';

/** Who sits in the bath, and how far from its middle. */
const bathers = { Doravi: -150, Amber: -32, Margo: 86 } as const;
const names = Object.keys(bathers) as (keyof typeof bathers)[];

/** The pictures of heads are larger than a room needs them. */
const HEAD = 0.33;
/** The foam around one bather is smaller than that around all three. */
const FOAM = 0.42 / DETAIL.thing;
/** The y position below the foam, from which a head rises to its place at 0. */
const UNDER = -84;

const each = <Value>(make: (name: keyof typeof bathers, index: number) => Value): Record<string, Value> =>
  Object.fromEntries(names.map((name, i) => [name, make(name, i)]));

export const skeletons: Record<string, SkeletonFile> = {
  'scene/bathers': {
    bones: names.map((name) => ({ name, x: bathers[name] })),
    slots: names.flatMap((name) => [
      { name, bone: name, picture: 'head' },
      { name: `${name}-foam`, bone: name, picture: 'foam' },
    ]),
    skins: {
      default: Object.fromEntries(
        names.flatMap((name) => [
          [name, { head: { frame: `scene/bather-${name}`, y: 40, scaleX: HEAD, scaleY: HEAD } }],
          [`${name}-foam`, { foam: { frame: 'scene/foam', scaleX: FOAM, scaleY: FOAM } }],
        ]),
      ),
    },
    animations: {
      bathingStart: {
        length: 1,
        bones: each((_, i) => ({
          y: [
            [0, UNDER],
            [i * 0.2, UNDER, 'backOut'],
            [0.6 + i * 0.2, 0],
          ],
        })),
        slots: each((_, i) => ({
          opacity: [
            [0, 0],
            [i * 0.2, 0],
            [0.3 + i * 0.2, 255],
          ],
        })),
      },
      bathingIdle: {
        length: 4,
        calm: true,
        bones: each((_, i) => ({
          y: [
            [0, 0, 'sineInOut'],
            [1.4 + i * 0.5, 5, 'sineInOut'],
            [4, 0],
          ],
          angle: [
            [0, -2, 'sineInOut'],
            [2 + i * 0.3, 3, 'sineInOut'],
            [4, -2],
          ],
        })),
      },
      bathingEnd: {
        length: 1,
        bones: each(() => ({
          y: [
            [0, 0, 'quadIn'],
            [1, UNDER / 2],
          ],
        })),
        slots: each(() => ({
          opacity: [
            [0, 255],
            [0.9, 0],
          ],
        })),
      },
    },
  },
  'scene/bubbles': {
    bones: [{ name: 'part', scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing }],
    slots: [{ name: 'part', bone: 'part', picture: 'part' }],
    skins: { default: { part: { part: { frame: 'scene/foam' } } } },
    animations: {
      start: {
        length: 0.8,
        bones: {
          part: {
            scaleX: [
              [0, 0.2, 'backOut'],
              [0.8, 1],
            ],
            scaleY: [
              [0, 0.2, 'backOut'],
              [0.8, 1],
            ],
          },
        },
      },
      idle: flicker,
    },
  },
};

export const pictures = (): Record<string, Picture> =>
  Object.fromEntries(
    names.map((name) => [
      `scene/bather-${name}`,
      partPicture(wholeHead(cast[name], moodOf(cast[name], 'happy'))),
    ]),
  );
