import { expect, test } from 'vitest';
import { UploadBudget } from './UploadBudget';

test.each([
  ['frames are quick', [16, 17, 16], 6],
  ['a quick machine has built a room, or nobody has looked for a minute', [16, 16, 60_000], 6],
  ['a phone saves its power', [33, 33, 33], 8],
  ['a computer draws without a graphics card', [120, 100, 140], 25],
  ['frames take for ever', [900, 900, 900], 50],
])('where %s, sending pictures makes no frame much longer', (_case, frames, milliseconds) => {
  const time = new UploadBudget();
  let now = 1000;
  let sending = time.next(now);
  for (const frame of frames) {
    now += frame;
    sending = time.next(now);
  }
  expect(Math.round(sending)).toBe(milliseconds);
});
