import { EventEmitter } from '@quorvane/corebits';
import { ScenarioTargetResolver, WindowManager } from '@quorvane/playrig';
import { type Node, NodeEvent, node } from '@quorvane/stage';
import { expect, test, vi } from 'vitest';
import { WindowTouchScenarioProducer } from './producers';

const PASS = { key: 'pass' };

/** Starts a step that waits for a tap on a reward in the pass. `open` is the window in front. */
function startStep({ open = PASS as { key: string } | null, reward = node() as Node | null } = {}) {
  const windows = Object.assign(new EventEmitter(), { getCurrentWindow: () => open });
  const resolver = Object.assign(new ScenarioTargetResolver(), {
    resolveTarget: () => (reward ? [reward] : []),
  });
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
  return { windows, reward, hasEnded };
}

test('a step that waits for a tap on a reward ends with that tap, or when the window closes', async () => {
  const touched = startStep();
  expect(await touched.hasEnded()).toBe(false);
  touched.reward!.emit(NodeEvent.TOUCH_END);
  expect(await touched.hasEnded()).toBe(true);

  const closed = startStep();
  await closed.windows.emit(WindowManager.EVENT_HIDE, { key: 'offer' });
  expect(await closed.hasEnded()).toBe(false);
  await closed.windows.emit(WindowManager.EVENT_HIDE, PASS);
  expect(await closed.hasEnded()).toBe(true);
});

test('the step ends at once when the reward or the window is missing', async () => {
  expect(await startStep({ open: null }).hasEnded()).toBe(true);
  expect(await startStep({ reward: null }).hasEnded()).toBe(true);
});
