import { createStage } from '@quorvane/stage/testing';
import { expect, test, vi } from 'vitest';
import { format, getOrientation, replaceAt, step, updateTimer } from './helpers';

test('placeholders without a value stay, and `replaceAt` overwrites characters', () => {
  expect(format('{0} of {1}, {0}', 'a')).toBe('a of {1}, a');
  expect(replaceAt('abcdef', 1, 'XY')).toBe('aXYdef');
});

test('a step never passes its target, from either side', () => {
  expect([step(0, 5, 3), step(4, 5, 3), step(9, 5, 3), step(6, 5, 3)]).toEqual([3, 5, 6, 5]);
});

test('a countdown begins anew when it is over', () => {
  const [record, over] = [{} as { left?: number }, vi.fn()];
  for (let i = 0; i < 5; i++) updateTimer(record, 'left', 2, 1, over);
  expect([over.mock.calls.length, record.left]).toEqual([2, 1]);
});

test.each([
  [1000, 1050, 10, 'square'],
  [1920, 1080, 0, 'landscape'],
  [1080, 1920, 10, 'portrait'],
])('%i × %i with a tolerance of %i percent is %s', (width, height, tolerance, orientation) => {
  const stage = createStage({ width, height });
  expect(getOrientation(tolerance)).toBe(orientation);
  stage.destroy();
});
