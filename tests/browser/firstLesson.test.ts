import { afterEach, expect, test } from 'vitest';
import type { Hand } from '#tools/play/Hand';
import type { Place } from './boardHand';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const MONEY = 1;
/** The cell of `design-box-4`, which gives tools. */
const TOOLBOX: Place = [2, 4];
/** Where the lesson's hand points to the first order. */
const FIRST_ORDER = 'leftBlock/ordersHand';

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);

async function placesOf(type: string): Promise<Place[]> {
  return (await hand.board()).flatMap((things, row) =>
    things.flatMap((thing, col): Place[] => (thing === type ? [[row, col]] : [])),
  );
}

const toTheBoard = () =>
  hand.tryUntil(
    () => hand.page.evaluate(() => window.game.scene() === 'merge' && window.game.isBoardReady()),
    async () => {
      await hand.hear();
      await hand.tapFirst('playMerge');
      await hand.run(10, 'game.scene() === "merge"');
    },
  );

/** Tries every pair, because only one of the items is free and the others are caught in webs. */
const merge = (type: string, makes: string) => async () => {
  const before = (await placesOf(makes)).length;
  const isMade = async () => (await placesOf(makes)).length > before;
  await hand.tryUntil(isMade, async () => {
    const places = await placesOf(type);
    for (const from of places)
      for (const to of places) if (from !== to && !(await isMade())) await hand.drag(from, to);
  });
};

test('a player who leaves after any move of the first lesson goes on with the next one', async () => {
  hand = await openHand('');
  const moves = [
    // Merges two boxes, though the lesson's hand shows the opposite direction.
    () => hand.drag([3, 4], [3, 5]),
    merge('design-box-2', 'design-box-3'),
    // Only moves the result, which the lesson doesn't ask for.
    () => hand.drag([3, 3], [3, 4]),
    merge('design-box-3', 'design-box-4'),
    async () => {
      const before = (await placesOf('design-tool-1')).length;
      await hand.tryUntil(
        async () => (await placesOf('design-tool-1')).length > before,
        () => hand.tap(TOOLBOX),
      );
    },
    merge('design-tool-1', 'design-tool-2'),
    merge('design-tool-2', 'design-tool-3'),
    () =>
      hand.tryUntil(
        async () => (await amountOf(MONEY)) === 12,
        () => hand.tap(FIRST_ORDER),
      ),
  ];
  for (const move of moves) {
    await toTheBoard();
    await move();
    await hand.comeBack();
  }
  expect(await amountOf(MONEY)).toBe(12);
  expect(hand.faults).toEqual([]);
});
