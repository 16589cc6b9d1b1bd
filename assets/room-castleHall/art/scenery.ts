import type { AnimationFile, SkeletonFile } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { projection } from '#assets/rooms/art/space';
import { design } from './design';

const fine = { scaleX: 1 / DETAIL.thing, scaleY: 1 / DETAIL.thing };
/** Height in units at which the helmet sits and turns. Its picture is placed by the armour's foot. */
const NECK = 136 * projection(design.space).sizeAt(design.parts!['helmet']!.spot[1]);

const shown = (vase: number, shards: number): AnimationFile['slots'] => ({
  vase: { opacity: [[0, vase]] },
  shards: { opacity: [[0, shards]] },
});

/** The helmet turns from one angle to the next, and the body a little the other way. */
const nod = (length: number, ...angles: readonly number[]): AnimationFile => ({
  length,
  bones: {
    helmet: { angle: angles.map((angle, i) => [(i * length) / (angles.length - 1), angle, 'sineInOut']) },
    body: { angle: angles.map((angle, i) => [(i * length) / (angles.length - 1), -angle / 8, 'sineInOut']) },
  },
});

export const skeletons: Record<string, SkeletonFile> = {
  'scene/falling-vase': {
    bones: [
      { name: 'vase', ...fine },
      { name: 'shards', ...fine },
    ],
    slots: [
      { name: 'shards', bone: 'shards', picture: 'shards', opacity: 0 },
      { name: 'vase', bone: 'vase', picture: 'vase' },
    ],
    skins: {
      default: {
        vase: { vase: { frame: 'scene/vase' } },
        shards: { shards: { frame: 'scene/shards' } },
      },
    },
    animations: {
      animation: {
        length: 1.4,
        bones: {
          vase: {
            angle: [
              [0, 0, 'sineInOut'],
              [0.25, 9, 'sineInOut'],
              [0.5, -14, 'sineInOut'],
              [0.75, 16, 'quadIn'],
              [1.1, -84],
            ],
          },
        },
        slots: {
          vase: {
            opacity: [
              [0, 255],
              [1.08, 255],
              [1.12, 0],
            ],
          },
          shards: {
            opacity: [
              [0, 0],
              [1.08, 0],
              [1.12, 255],
            ],
          },
        },
      },
      broken: { length: 1, slots: shown(0, 255) },
    },
  },
  'scene/old-armour': {
    bones: [{ name: 'body' }, { name: 'helmet', parent: 'body', y: NECK }],
    slots: [
      { name: 'body', bone: 'body', picture: 'body' },
      { name: 'helmet', bone: 'helmet', picture: 'helmet' },
    ],
    skins: {
      default: {
        body: { body: { frame: 'scene/oldArmour', ...fine } },
        helmet: { helmet: { frame: 'scene/helmet', y: -NECK, ...fine } },
      },
    },
    animations: {
      default: nod(1, 0, 0),
      armorStart: nod(0.8, 0, 20, -18, 14),
      armorIdle: nod(0.9, 14, -16, 18, -12, 14),
      armorEnd: nod(0.8, 14, -8, 4, 0),
    },
  },
};
