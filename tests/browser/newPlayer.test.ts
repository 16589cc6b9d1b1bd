import { afterEach, expect, test } from 'vitest';
import { boardHand, type Place } from './boardHand';
import { gamePage } from './gamePage';
import { type OpenPage, openPage } from './page';

/** The cell in which the lesson makes the case that produces tools. */
const CASE: Place = [2, 4];

let open: OpenPage;
afterEach(() => open.close());

test('a new player hears the story, merges, pays the first order and comes back into the room', async () => {
  open = await openPage('/');
  const { scene, placeOf, money, tap, tapUntil, openTasks, shoot } = gamePage(open);
  await expect.poll(scene).toBe('main');
  // A tap in the same corner continues the dialog and leads to the board.
  const { width, height } = open.page.viewportSize()!;
  await tapUntil('merge', async () => ({ x: width - 89, y: height - 28 }));
  const { board, cellAt, placesOf, ready, dragTo, tap: tapCell } = boardHand(open);
  await ready();
  await shoot('board');

  await dragTo([3, 5], [3, 4], 'design-box-2');
  // A player who puts the item somewhere else first can still continue the lesson.
  await dragTo([3, 4], [3, 5], 'design-box-2');
  await dragTo([3, 5], [3, 3], 'design-box-3');
  await dragTo([3, 3], CASE, 'design-box-4');
  const [webbed] = await placesOf('design-tool-1');
  await tapCell(CASE);
  await expect.poll(() => placesOf('design-tool-1')).toHaveLength(2);
  await ready();
  const free = (await placesOf('design-tool-1')).find((place) => String(place) !== String(webbed))!;
  const [other] = await placesOf('design-tool-2');
  await dragTo(free, webbed!, 'design-tool-2');
  await dragTo(webbed!, other!, 'design-tool-3');

  const order = await placeOf('Canvas/layout/middle/leftBlock/ordersHand');
  await expect.poll(() => placeOf('Canvas/hand')).toEqual(order);
  await tap(order!);
  await expect.poll(money).toBe(12);
  await shoot('paid');

  // The next order needs more items, and the hand shows where they come from.
  await expect.poll(() => placeOf('Canvas/hand')).toEqual(await cellAt(CASE));
  const countThings = async () => (await board()).flat().filter(Boolean).length;
  const before = await countThings();
  const takeMore = async () => {
    await tapCell(CASE);
    return countThings();
  };
  await expect.poll(takeMore, { interval: 100 }).toBeGreaterThan(before);

  await tapUntil('main', () => placeOf('Canvas/layout/topBlock/back'));
  await expect.poll(openTasks, { interval: 100 }).toBe('tasksList');
  await shoot('back');
  expect(open.errors).toEqual([]);
});
