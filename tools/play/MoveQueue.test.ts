import { setImmediate as turn } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { MoveQueue } from './MoveQueue';

function table() {
  const turns = new MoveQueue();
  const seen: string[] = [];
  const shot = turns.inTurn(async (name: string) => {
    await turn();
    if (name === 'nothing') throw new Error('There is nothing to be seen');
    seen.push(name);
  });
  const hear = turns.inTurn(async (atLine: (line: string) => unknown) => {
    for (const line of ['Hello', 'Goodbye']) {
      await atLine(line);
      seen.push(`after ${line}`);
    }
  });
  return { turns, seen, shot, hear };
}

test('moves that no caller waits for run in order, also between the lines of a dialog', async () => {
  const { turns, seen, shot, hear } = table();
  void shot('before');
  void hear((line) => shot(line));
  void shot('end');
  await turns.end();
  expect(seen).toEqual(['before', 'Hello', 'after Hello', 'Goodbye', 'after Goodbye', 'end']);
});

test('an error during a move is reported once, and the next moves still run', async () => {
  const { turns, seen, shot, hear } = table();
  hear((line) => void shot(line === 'Hello' ? 'nothing' : line).catch(() => {}));
  await expect(turns.end()).rejects.toThrow('nothing to be seen');
  await shot('later');
  await turns.end();
  expect(seen).toEqual(['after Hello', 'after Goodbye', 'Goodbye', 'later']);
});
