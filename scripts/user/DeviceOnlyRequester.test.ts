import { MemoryBacking, storage } from '@quorvane/stage';
import { beforeEach, expect, test, vi } from 'vitest';
import { DeviceOnlyRequester } from './DeviceOnlyRequester';
import { UserAdapter } from './UserAdapter';
import { UserBackendStorage } from './UserBackendStorage';
import { UserLocalStorage } from './UserLocalStorage';
import { UserManager } from './UserManager';

const platform = 'google-play';

beforeEach(() => {
  storage.setBacking(new MemoryBacking());
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

/** Starts the game and returns its user adapter. */
function start(): UserAdapter {
  const localStorage = new UserLocalStorage({ platform });
  const backendStorage = new UserBackendStorage({
    platform,
    backendRequester: new DeviceOnlyRequester(localStorage),
    appAnalyticsService: { getDeviceID: () => 'phone' },
  });
  const authService = { getAuthorizations: () => [{ type: 'device', userId: 'anna' }] };
  return new UserAdapter({ userManager: new UserManager({ localStorage, backendStorage, authService }) });
}

test('without a backend, the game continues from the record on the device', async () => {
  const first = start();
  const { data, backendAvail, isNewUserData } = await first.load(true);
  expect({ backendAvail, isNewUserData, hasId: Boolean(data.id) }).toEqual({
    // `DeviceOnlyRequester` has answered for it.
    backendAvail: true,
    isNewUserData: true,
    hasId: true,
  });
  // A record that is bound to an account must not be taken for somebody else's.
  const auth = [{ type: 'device', id: 'anna', status: 1 }];
  await first.save({ ...data, resources: { 1: 12 }, auth });
  // Longer than the pause between two saves.
  await vi.advanceTimersByTimeAsync(5000);

  const again = await start().load();
  expect(again).toMatchObject({
    isNew: false,
    isNewUserData: false,
    data: { id: data.id, resources: { 1: 12 } },
  });
});
