import { EventEmitter } from '@quorvane/corebits';
import { ScenarioTargetResolver, WindowManager } from '@quorvane/playrig';
import { NodeEvent, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WindowTouchScenarioProducer } from './producers';

const PASS = { key: 'pass' };

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

/** Starts a step that waits for a tap on a reward in the pass. `open` is the window in front. */
function startStep({ open = PASS as object | null, rewards = [node()] } = {}) {
  const windows = Object.assign(new EventEmitter(), { getCurrentWindow: () => open });
  const resolver = Object.assign(new ScenarioTargetResolver(), { resolveTarget: () => rewards });
  const onEnd = vi.fn();
  const producer = new WindowTouchScenarioProducer(windows as never, resolver);
  void producer
    .produce({ type: 'windowTouch', window: 'pass', targets: ['reward'] })
    .run()
    .then(onEnd);
  const hasEnded = async () => {
    await new Promise((resolve) => setTimeout(resolve));
    return onEnd.mock.calls.length === 1;
  };
  return { windows, hasEnded };
}

test('a step that waits for a tap on a reward ends with that tap, or when the window closes', async () => {
  const rewards = [node()];
  const touched = startStep({ rewards });
  // As when the window is drawn again.
  const [old] = rewards.splice(0, 1, node());
  stage.canvas.emit(NodeEvent.TOUCH_END, { target: old });
  expect(await touched.hasEnded()).toBe(false);
  stage.canvas.emit(NodeEvent.TOUCH_END, { target: rewards[0] });
  expect(await touched.hasEnded()).toBe(true);

  const closed = startStep();
  await closed.windows.emit(WindowManager.EVENT_HIDE, { key: 'offer' });
  expect(await closed.hasEnded()).toBe(false);
  await closed.windows.emit(WindowManager.EVENT_HIDE, PASS);
  expect(await closed.hasEnded()).toBe(true);
});

test('the step ends at once when the reward or the window is missing', async () => {
  expect(await startStep({ open: null }).hasEnded()).toBe(true);
  expect(await startStep({ rewards: [] }).hasEnded()).toBe(true);
});
