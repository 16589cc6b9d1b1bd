import { beforeEach, expect, test } from 'vitest';
import { CurtainProgress } from './CurtainProgress';

let progress: CurtainProgress;
beforeEach(() => {
  progress = new CurtainProgress();
});

function settle(): number {
  for (let i = 0; i < 600; i++) progress.advance(1 / 60);
  return Math.round(progress.shown * 100) / 100;
}

test('the bar never jumps, overshoots or goes back, even when there is suddenly more to load', () => {
  progress.report({ current: 5, target: 10 });
  // However long a frame takes, the bar moves by a tenth at most.
  progress.advance(1);
  expect(progress.shown).toBeCloseTo(0.1);
  expect(settle()).toBe(0.5);
  progress.report({ current: 5, target: 20 });
  // The bar keeps its half, and a quarter of the rest is added.
  expect(settle()).toBe(0.62);
  progress.report({ current: 20, target: 20 });
  expect(settle()).toBe(1);
});

test('a report without a target changes nothing', () => {
  progress.report({ current: 0, target: 0 });
  expect(settle()).toBe(0);
});

test('fake progress never fills more than its share of the bar, and real progress the rest', () => {
  progress.startFakeProgress(0.6);
  progress.report({ current: 1, target: 2 });
  expect(settle()).toBe(0.2);
  progress.addFakeProgress(5);
  expect(settle()).toBe(0.8);
  progress.fill();
  expect(settle()).toBe(1);
  progress.reset();
  expect(settle()).toBe(0);
});
