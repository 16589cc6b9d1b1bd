import { setImmediate as turn } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { MoveQueue } from './MoveQueue';

function setUp() {
  const queue = new MoveQueue();
  const seen: string[] = [];
  const shot = queue.inTurn(async (name: string) => {
    await turn();
    if (name === 'nothing') throw new Error('There is nothing to be seen');
    seen.push(name);
  });
  const hear = queue.inTurn(async (atLine: (line: string) => unknown) => {
    for (const line of ['Hello', 'Goodbye']) {
      await atLine(line);
      seen.push(`after ${line}`);
    }
  });
  return { queue, seen, shot, hear };
}

test('moves that no caller waits for run in order, also between the lines of a dialog', async () => {
  const { queue, seen, shot, hear } = setUp();
  void shot('before');
  void hear((line) => shot(line));
  void shot('end');
  await queue.end();
  expect(seen).toEqual(['before', 'Hello', 'after Hello', 'Goodbye', 'after Goodbye', 'end']);
});

test('an error that the caller ignores is reported once at the end, and the next moves still run', async () => {
  const { queue, seen, shot, hear } = setUp();
  // The callback returns nothing, so `hear` doesn't wait for the shots.
  hear((line) => void shot(line === 'Hello' ? 'nothing' : line).catch(() => {}));
  await expect(queue.end()).rejects.toThrow('nothing to be seen');
  await shot('later');
  await queue.end();
  expect(seen).toEqual(['after Hello', 'after Goodbye', 'Goodbye', 'later']);
});
