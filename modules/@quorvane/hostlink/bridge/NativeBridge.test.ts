import { afterEach, expect, test, vi } from 'vitest';
import { hasNativeService, installNativeBridge, nativeBridge } from './NativeBridge';

afterEach(() => {
  installNativeBridge();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a call reaches the phone with its arguments, and with its service as `this`', async () => {
  const Notification = {
    planned: [] as unknown[],
    async add(...reminder: unknown[]) {
      this.planned.push(reminder);
    },
  };
  installNativeBridge({ Notification });
  await nativeBridge.Notification.add(10, 'hey', 'Energy', 'is full', 60);
  expect(Notification.planned).toEqual([[10, 'hey', 'Energy', 'is full', 60]]);
});

test('a call ends even if the phone lacks the method, throws or never answers', async () => {
  vi.useFakeTimers();
  await expect(nativeBridge.Device.getDeviceId()).rejects.toThrow(
    'Not supported on this phone: Device.getDeviceId',
  );
  installNativeBridge({
    Device: {
      getDeviceId: () => new Promise(() => {}),
      getSystemInfo: () => {
        throw new Error('broken');
      },
    },
  });
  expect([hasNativeService('Device'), hasNativeService('Adjust')]).toEqual([true, false]);
  await expect(nativeBridge.Device.getSystemInfo()).rejects.toThrow('broken');
  const silent = expect(nativeBridge.Device.getDeviceId()).rejects.toThrow('Timed out: Device.getDeviceId');
  await vi.runAllTimersAsync();
  await silent;
});

test('an answer still counts if the phone was put away for an hour meanwhile', async () => {
  const timers: (() => void)[] = [];
  vi.stubGlobal('setTimeout', (ring: () => void) => timers.push(ring));
  let answer = (_device: { id: string }): void => {};
  const getDeviceId = () =>
    new Promise<{ id: string }>((resolve) => {
      answer = resolve;
    });
  installNativeBridge({ Device: { getDeviceId } });
  const device = nativeBridge.Device.getDeviceId();
  // The page stood still, and now all timers are due.
  for (const ring of timers.splice(0)) ring();
  answer({ id: '7' });
  expect(await device).toEqual({ id: '7' });
});
