import { expect, test } from 'vitest';
import { UploadBudget } from './UploadBudget';

// A quarter of the shorter one of the last two frames, but at least 6 ms and at most 50.
test.each([
  ['quick frames', [16, 17, 16], 6],
  ['a single slow frame, as after building a room', [16, 16, 60_000], 6],
  ['the frames of a phone that saves power', [33, 33, 33], 8],
  ['the frames of a computer without a graphics card', [120, 100, 140], 25],
  ['extremely slow frames', [900, 900, 900], 50],
])('after %s (%j ms), a frame may send pictures for %i ms', (_case, frames, milliseconds) => {
  const time = new UploadBudget();
  let now = 1000;
  let sending = time.next(now);
  for (const frame of frames) {
    now += frame;
    sending = time.next(now);
  }
  expect(Math.round(sending)).toBe(milliseconds);
});
