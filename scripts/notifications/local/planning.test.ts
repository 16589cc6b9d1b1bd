import { Inject } from '@quorvane/corebits';
import {
  DeviceInfo,
  GooglePlayGamePCLocalNotificationProvider,
  installNativeBridge,
  LocalNotificationHandler,
  LocalNotificationHandlers,
  LocalNotificationMessage,
  LocalNotificationService,
  NotificationStatus,
} from '@quorvane/hostlink';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  MicrosoftStartLocalNotificationProvider,
  MicrosoftStartLocalNotificationService,
} from './microsoftStart';
import { NativeLocalNotificationProvider } from './NativeLocalNotificationProvider';

const message = new LocalNotificationMessage({ ticker: 'tick', title: 'full', text: 'no key', delay: 60 });
const texts: Record<string, string> = { tick: 'Tick!', full: 'Full of energy' };

class Energy extends LocalNotificationHandler {
  static override readonly ID = 10;
}
class Broken extends LocalNotificationHandler {
  static override readonly ID = 20;
  override async handle(): Promise<false> {
    throw new Error('no calendar');
  }
}
class Nothing extends LocalNotificationHandler {
  static override readonly ID = 30;
}

let bridgeCalls: unknown[][];

beforeEach(() => {
  bridgeCalls = [];
  Inject.setRegistry({ getInject: () => ({ get: (key: string) => texts[key] ?? '' }) });
  vi.spyOn(console, 'error').mockReturnValue();
  installNativeBridge({
    Notification: {
      add: async (...reminder) => void bridgeCalls.push(['add', ...reminder]),
      cancel: async (id) => {
        bridgeCalls.push(['cancel', id]);
        throw new Error('there was none');
      },
    },
  });
});
afterEach(() => {
  installNativeBridge();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

function open(deviceInfo = new DeviceInfo()) {
  const provider = new GooglePlayGamePCLocalNotificationProvider(
    new NativeLocalNotificationProvider(),
    deviceInfo,
  );
  const handlers = new LocalNotificationHandlers({
    handlers: [new Broken(), new Energy({ message }), new Nothing()],
  });
  return new LocalNotificationService({ provider, handlers });
}

test('reminders are cancelled and planned anew, even if one handler fails', async () => {
  const service = open();
  await expect(service.handle()).rejects.toThrow('localNotificationService not inited');
  await service.init();
  await expect(service.handle()).rejects.toThrow('no calendar');
  // The handler that failed has the id 20: its earlier reminder stays.
  expect(bridgeCalls).toEqual([
    ['cancel', 10],
    ['add', 10, 'Tick!', 'Full of energy', '', 60],
    ['cancel', 30],
  ]);
  bridgeCalls = [];
  await service.unhandle();
  expect(bridgeCalls).toEqual([
    ['cancel', 20],
    ['cancel', 10],
    ['cancel', 30],
  ]);
});

test('reminders are available only after `init`, with handlers, and not on a computer', async () => {
  const service = open();
  expect(await service.isAvailable()).toBe(false);
  await service.init();
  expect(await service.isAvailable()).toBe(true);
  const computer = new DeviceInfo();
  // Google Play Games for PC reports this feature.
  computer.info = { features: ['HPE'] };
  for (const other of [
    open(computer),
    new LocalNotificationService({
      provider: new NativeLocalNotificationProvider(),
      handlers: new LocalNotificationHandlers(),
    }),
  ]) {
    await other.init();
    expect(await other.isAvailable()).toBe(false);
  }
});

test.each([
  [NotificationStatus.Unsettled, 1],
  [NotificationStatus.Denied, 0],
])(
  'if the permission is %s, `init` makes %i request(s) and does not wait for the answer',
  async (status, times) => {
    const requestNotificationPermission = vi.fn(() => new Promise<never>(() => {}));
    installNativeBridge({
      Device: { getNotificationStatus: async () => ({ status }), requestNotificationPermission },
    });
    await open().init();
    expect(requestNotificationPermission).toHaveBeenCalledTimes(times);
  },
);

test('Microsoft Start identifies reminders by their position in the list, and may refuse them', async () => {
  const scheduleNotificationAsync = vi.fn(async () => Promise.reject(new Error('full')));
  vi.stubGlobal('$msstart', { scheduleNotificationAsync });
  const handlers = new LocalNotificationHandlers({ handlers: [new Nothing(), new Energy({ message })] });
  const provider = new MicrosoftStartLocalNotificationProvider();
  const service = new MicrosoftStartLocalNotificationService({ provider, handlers });
  await service.init();
  await service.handle();
  const reminder = { title: 'Full of energy', description: '', type: 1, minDelayInSeconds: 60 };
  expect(scheduleNotificationAsync).toHaveBeenCalledExactlyOnceWith(reminder);
});
