import { setImmediate as turn } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { Turns } from './Turns';

function table() {
  const turns = new Turns();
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

test('moves for which nobody waits come one after the other, and between the lines of a talk', async () => {
  const { turns, seen, shot, hear } = table();
  void shot('before');
  void hear((line) => shot(line));
  void shot('end');
  await turns.end();
  expect(seen).toEqual(['before', 'Hello', 'after Hello', 'Goodbye', 'after Goodbye', 'end']);
});

test('what goes wrong in the midst of a move is told once, and the next ones have their turn', async () => {
  const { turns, seen, shot, hear } = table();
  hear((line) => void shot(line === 'Hello' ? 'nothing' : line).catch(() => {}));
  await expect(turns.end()).rejects.toThrow('nothing to be seen');
  await shot('later');
  await turns.end();
  expect(seen).toEqual(['after Hello', 'after Goodbye', 'Goodbye', 'later']);
});
