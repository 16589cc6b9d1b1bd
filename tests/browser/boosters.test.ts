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

test('scissors that miss the bag are not used up on the item that they passed', async () => {
  hand = await openHand('?screen=merge');
  await hand.change(({ mergeGames }) => {
    const { items } = mergeGames!['main']!;
    items['0-1']!.id = mergeItemsEnum['booster-scissors-1'];
    Object.assign(items['1-0']!.state!, { x: 9, y: 6 });
  });
  const before = await hand.board();
  const { x, y } = (await hand.find([6, 9]))!;
  await hand.drag([0, 1], [6, 8]);
  await hand.run(1);
  await hand.drag([6, 8], { x: x + 50, y });
  await hand.run(2);
  const after = await hand.board();
  expect([after[6]!.slice(8), after.flat().sort()]).toEqual([
    ['booster-scissors-1', 'design-tool-2'],
    before.flat().sort(),
  ]);
  expect(hand.faults).toEqual([]);
});
