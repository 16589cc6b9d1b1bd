import { expect, test } from 'vitest';
import { betweenFrames } from './betweenFrames';

test('many pieces of work that are due at once leave time for timers in between', async () => {
  let done = 0;
  const work = (): void => {
    const end = performance.now() + 4;
    while (performance.now() < end);
    done++;
  };
  const pieces = Array.from({ length: 6 }, () => betweenFrames(work));
  const seen: number[] = [];
  const look = (): void => {
    seen.push(done);
    if (done < pieces.length) setTimeout(look);
  };
  setTimeout(look);
  await Promise.all(pieces);
  expect(seen.some((count) => count > 0 && count < pieces.length)).toBe(true);
});
