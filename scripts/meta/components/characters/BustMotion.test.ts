import { make, node } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { BustMotion } from './BustMotion';

test.each([
  ['calm', true],
  ['sad', true],
  ['surprised', false],
  ['angry', false],
])('a character who is %s blinks: %s', (mood, blinks) => {
  const lids = node({ opacity: 0 });
  const bust = make(BustMotion, { _layers: [lids], _lids: lids });
  bust.feel(mood);
  const seen = Array.from({ length: 200 }, () => {
    bust.update(0.05);
    return lids.opacity;
  });
  expect(seen.includes(255)).toBe(blinks);
});
