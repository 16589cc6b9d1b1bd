import { beforeEach, expect, test } from 'vitest';
import { createStage, type TestStage } from '../testing';
import { browserOf, systemOf } from './system';
import { view } from './view';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});

test.each([
  ['a screen of that size', 1920, 1080, 1, 1920, 1080],
  ['a long phone', 844, 390, 3, 2337.23, 1080],
  ['a tablet', 1024, 768, 2, 1920, 1440],
])('the whole design size is visible on %s', (_case, width, height, ratio, visibleWidth, visibleHeight) => {
  view.setFrame(width, height, ratio);
  expect(view.visibleSize.width).toBeCloseTo(visibleWidth, 1);
  expect(view.visibleSize.height).toBeCloseTo(visibleHeight, 1);
  expect((width * ratio) / view.scaleX).toBeCloseTo(visibleWidth, 1);
  expect(view.viewport).toEqual({ x: 0, y: 0, width: width * ratio, height: height * ratio });
  expect(stage.canvas.size).toEqual(view.visibleSize);
});

test('resize listeners find the new size until they are removed; a window without size calls none', () => {
  const heights: number[] = [];
  const stop = view.onResize(() => heights.push(stage.canvas.height));
  // A square page shows the design width of 1920, and is as high.
  view.setFrame(1080, 1080);
  view.setFrame(0, 0);
  stop();
  view.setFrame(1920, 1080);
  expect(heights).toEqual([1920]);
});

const chrome = 'AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0 Safari/537.36';
test.each([
  [`Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${chrome} Edg/130.0`, 0, 'windows', 'edge'],
  [`Mozilla/5.0 (Linux; Android 14; SM-S911B) ${chrome}`, 5, 'android', 'chrome'],
  // An iPad that identifies itself as a Mac.
  [
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605 Version/17 Safari/605',
    5,
    'ios',
    'safari',
  ],
  [
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605 Version/17 Safari/605',
    0,
    'macos',
    'safari',
  ],
  ['', 0, 'unknown', 'unknown'],
])('the user agent "%s" with %i touch points means %s and %s', (agent, touchPoints, os, browser) => {
  expect([systemOf(agent, touchPoints), browserOf(agent)]).toEqual([os, browser]);
});
