import { afterEach, expect, test } from 'vitest';
import type { Hand } from '#tools/play/Hand';
import { walk } from '#tools/play/walk';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

test('a room is done by touch, from its first cleaning to its last piece', async () => {
  // With `calm` the player stays at the first level, where no events begin.
  hand = await openHand('?screen=room&room=artistGirlroom&calm');
  const isDone = () =>
    hand.page.evaluate(() => {
      // The player is kept in the tab's storage, under the page's query. "ready" is this room.
      const { rooms } = JSON.parse(sessionStorage.getItem(location.search) ?? '{}');
      const tasks = Object.values<{ completed: boolean }>(rooms?.ready?.tasks ?? {});
      return tasks.length > 0 && tasks.every(({ completed }) => completed);
    });
  await walk(hand, isDone);
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/game-girlroom.png`);
  expect(hand.faults).toEqual([]);
});

test('a player who leaves while choosing furniture can go on, and has all buttons after a cancel', async () => {
  const room = '?screen=room&room=officeStudio&done=3&calm';
  hand = await openHand(room);
  await hand.tap('openTasks');
  await hand.run(3);
  // Coins and ribbon stick out of the window's frame. Only a tap beside them closes the window.
  const besideRibbon = { x: 200, y: 17 };
  await hand.tap(besideRibbon);
  await hand.run(2);
  await hand.tap('openTasks');
  await hand.run(3);
  for (const part of ['purse/pill/icon', { x: 422, y: 10 }]) await hand.tap(part);
  await hand.run(1);
  await hand.tap('price/button');
  await hand.waitFor('game.placeOf("frame/onApply")');
  await hand.comeBack(room);
  await hand.waitFor('game.placeOf("frame/onApply")');
  expect(await hand.look()).toContain('counters/money');
  await hand.tap('edges/onCancel');
  await hand.run(2);
  expect(await hand.look()).toContain('playMerge');
  expect(hand.faults).toEqual([]);
});
