import { Button } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { inputBlocker } from '#scripts/legacy/components/interface/inputBlocker';
import { blockInput } from './ask';
import { frameWith, withInputEnabled } from './waits';

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['ends only after that frame', false, [[], ['next']]],
  ['never ends if the component is destroyed just after that frame', true, [[], []]],
])('a wait for the next frame %s', async (_, isDestroyed, expected) => {
  vi.useFakeTimers();
  const stage = createStage();
  const waiter = stage.canvas.addComponent(Button);
  const heard: string[] = [];
  void frameWith(waiter).then(() => heard.push('next'));
  await stage.play(0.02);
  const afterFrame = [...heard];
  if (isDestroyed) waiter.node.destroy();
  await vi.advanceTimersByTimeAsync(10);
  expect([afterFrame, heard]).toEqual(expected);
  stage.destroy();
});

test.each([
  ['again', () => {}, true],
  ['no longer if a purchase had blocked them, which is over by then', () => blockInput(false), false],
])('after a window, touches are blocked %s', async (_, meanwhile, expected) => {
  const stage = createStage();
  const blocker = stage.canvas.addComponent(inputBlocker);
  blockInput(true);
  await withInputEnabled(async () => {
    await null;
    meanwhile();
  });
  expect(blocker.isBlocking).toBe(expected);
  stage.destroy();
});
