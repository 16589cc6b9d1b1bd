import { afterEach, expect, test } from 'vitest';
import type { Hand } from '#tools/play/Hand';
import { walk } from '#tools/play/walk';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

test('a room is done by touch, from its first cleaning to its last piece', async () => {
  hand = await openHand('?screen=room&room=artistGirlroom&calm');
  const isDone = () =>
    hand.page.evaluate(() => {
      const { rooms } = JSON.parse(sessionStorage.getItem(location.search) ?? '{}');
      const tasks = Object.values<{ completed: boolean }>(rooms?.ready?.tasks ?? {});
      return tasks.length > 0 && tasks.every(({ completed }) => completed);
    });
  await walk(hand, isDone);
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/game-girlroom.png`);
  expect(hand.faults).toEqual([]);
});
