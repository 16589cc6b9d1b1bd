import { SkeletonData } from '@quorvane/stage';
import { describe, expect, test } from 'vitest';
import { uiPictures } from '../pictures';
import { uiSkeletons } from '.';

/** Animations that the game plays by their names, by skeleton. */
const played: Record<string, string[]> = {
  hand: ['idle', 'tap', 'hold'],
  carton: ['broke'],
  web: ['animation'],
  mergeGlowAnim: ['default', 'merge', 'star'],
  landingAnim: ['animation'],
  findEntityGlowAnim: ['animation'],
  timerSkipAnim: ['timer'],
  generatorAnim: ['idle'],
  autogeneratorAnim: ['idle'],
  autogenerator: ['idle'],
  closedChest: ['idle'],
  lightning: ['idle'],
  furnitureAnim: ['play'],
  arrivalAnim: ['land'],
  loaderCat: ['catStart', 'catIdle', 'catEnd'],
};

const endless = ['idle', 'tap', 'hold', 'catIdle'];
const pictures = uiPictures();

test.each(Object.entries(played))('%s has the animations that the game plays', (name, animations) => {
  expect(Object.keys(uiSkeletons[name]!.animations)).toEqual(expect.arrayContaining(animations));
});

describe.each(Object.entries(uiSkeletons))('%s', (_, file) => {
  test('names only bones, slots and pictures that exist', () => {
    const missing: string[] = [];
    const data = new SkeletonData(file);
    // Throws if the animation moves a bone or slot that the skeleton lacks.
    for (const name of data.animationNames) data.rig.animation(name);
    for (const slot of file.slots!) {
      if (!pictures[slot.picture!.slice('ui/'.length)]) missing.push(slot.picture!);
      // Only what a skin lists is loaded with the skeleton.
      if (!file.skins!['default']![slot.name]![slot.picture!]) missing.push(`${slot.name} in the skin`);
    }
    expect(missing).toEqual([]);
  });

  test('has no keys after the end of an animation, and repeats endless ones without a jump', () => {
    for (const [name, { length, bones = {}, slots = {} }] of Object.entries(file.animations)) {
      const lines = [...Object.entries(bones), ...Object.entries(slots)].flatMap(([part, keys]) =>
        Object.entries(keys).map(([field, line]) => ({ part, field, line: line as [number, number][] })),
      );
      for (const { part, field, line } of lines) {
        const [[, first], [end, last]] = [line[0]!, line.at(-1)!];
        expect(end, `${name} ${part} ${field}`).toBeLessThanOrEqual(length + 1e-9);
        const isUnseen = slots[part]?.opacity?.at(-1)?.[1] === 0 || bones[part]?.scaleX?.at(-1)?.[1] === 0;
        const turns = field === 'angle' && (last - first) % 360 === 0;
        if (endless.includes(name) && !isUnseen && !turns)
          expect(last, `${name} ${part} ${field}`).toBe(first);
      }
    }
  });
});
