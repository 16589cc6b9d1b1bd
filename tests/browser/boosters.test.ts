import { afterEach, expect, test } from 'vitest';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { Hand } from '#tools/play/Hand';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

test('scissors cut what they are dropped on, though the screen around the board is dark by then', async () => {
  hand = await openHand('?screen=merge');
  await hand.change(({ mergeGames }) => {
    mergeGames!['main']!.items['0-1']!.id = mergeItemsEnum['booster-scissors-1'];
  });
  expect((await hand.board())[0].slice(0, 3)).toEqual([
    'design-box-4',
    'booster-scissors-1',
    'design-tool-1',
  ]);
  await hand.drag([0, 1], [1, 0]);
  await hand.run(2);
  const things = (await hand.board()).flat().filter((type) => /scissors|design-tool/.test(type));
  // The tool of level 2 has become two of level 1. The third one was there before.
  expect(things).toEqual(['design-tool-1', 'design-tool-1', 'design-tool-1']);
  expect(hand.faults).toEqual([]);
});
