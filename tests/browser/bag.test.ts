import { afterEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const things = async () => (await hand.board()).flat().filter(Boolean).sort();

test.each([
  [844, 390, 'rightBlock/inventory'],
  [1024, 768, 'bottomBlock/inventory'],
])('what was put into the bag comes out again at %i × %i', async (width, height, bag) => {
  hand = await openHand('?screen=merge', { width, height });
  const before = await things();
  await hand.drag([1, 2], bag);
  await hand.run(2);
  expect(await things()).toHaveLength(before.length - 1);
  await opens(hand, bag, 'inventoryMetaWindow');
  await hand.tap('cards/card');
  await hand.run(3);
  expect(await things()).toEqual(before);
  expect(hand.faults).toEqual([]);
});

test('who can’t pay for another slot hears what is missing', async () => {
  hand = await openHand('?screen=merge');
  await hand.run(3);
  await hand.change((record) => {
    (record.resources as Record<number, number>)[resourcesEnum.crystal] = 1;
  });
  await opens(hand, 'rightBlock/inventory', 'inventoryMetaWindow');
  await opens(hand, '40', 'noRuby');
  expect(hand.faults).toEqual([]);
});
