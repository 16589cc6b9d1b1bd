import { BlockInput, director, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SpeedUp } from './SpeedUp';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test('a tap speeds up an animation until it ends, even where touches are blocked', () => {
  const { canvas } = stage;
  const blocker = node({ width: 500, height: 500, components: [make(BlockInput)] });
  canvas.addChild(blocker);
  const haste = new SpeedUp();
  stage.tap(blocker);
  expect(director.speed).toBe(1);
  // Neither a second call nor a second tap adds anything.
  haste.begin(canvas);
  haste.begin(canvas);
  stage.tap(blocker);
  stage.tap(blocker);
  expect(director.speed).toBe(5);
  haste.end();
  expect(director.speed).toBe(1);
  stage.tap(blocker);
  expect(director.speed).toBe(1);
});

test('after overlapping animations the game returns to its own speed', () => {
  const { canvas } = stage;
  const [first, second] = [new SpeedUp(), new SpeedUp()];
  first.begin(canvas);
  stage.tap(canvas);
  second.begin(canvas);
  first.end();
  stage.tap(canvas);
  expect(director.speed).toBe(5);
  second.end();
  expect(director.speed).toBe(1);
});
