import { Inject } from '@quorvane/corebits';
import { errorHook } from '@quorvane/stage';
import { expect, test, vi } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { runAction } from './runAction';

test.each([
  [
    'can not be built',
    () => {
      throw new Error('broken');
    },
  ],
  ['fails', () => Promise.reject(new Error('broken'))],
])('the caller of an action that %s goes on, and the fault is reported once', async (_how, run) => {
  Inject.setRegistry({ getInject: () => ({ run }) });
  const report = vi.fn();
  const unhook = errorHook.on(report);
  await runAction(ACTIONS.OPEN_ROOM);
  unhook();
  Inject.setRegistry(null);
  expect(report).toHaveBeenCalledExactlyOnceWith(new Error('broken'));
});
