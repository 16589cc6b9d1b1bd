import { afterEach, expect, test, vi } from 'vitest';
import { installNativeBridge } from '../bridge';
import {
  DeviceInfo,
  isPlayedOnPC,
  MockScreenProvider,
  NativeDeviceInfo,
  NativeScreenProvider,
  ScreenManager,
  ScreenWindowMode,
  WebScreenProvider,
} from '.';

const { WINDOWED, FULLSCREEN } = ScreenWindowMode;

afterEach(() => {
  installNativeBridge();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('the game reads the device info of the phone, and starts even without it', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const device = new NativeDeviceInfo();
  await device.init();
  expect([device.info, isPlayedOnPC(device), isPlayedOnPC(new DeviceInfo())]).toEqual([{}, false, false]);
  expect(log).toHaveBeenCalledWith('Error get device system info', expect.any(Error));
  installNativeBridge({ Device: { getSystemInfo: async () => ({ features: ['HPE'] }) } });
  await device.init();
  expect(isPlayedOnPC(device)).toBe(true);
});

test('the window mode needs an enabled, initialized provider, and the phone is only told when it changes', async () => {
  const modesSet: number[] = [];
  let mode: number = WINDOWED;
  const Device = {
    getWindowMode: async () => ({ mode }),
    setWindowMode: async (next: number) => {
      mode = next;
      modesSet.push(next);
    },
  };
  installNativeBridge({ Device });
  const off = new ScreenManager({ screenProvider: new NativeScreenProvider({ enabled: false }) });
  await off.init();
  for (const refused of [
    off.getWindowMode(),
    off.setWindowMode(FULLSCREEN),
    off.isWindowModeAvailable(WINDOWED),
  ]) {
    await expect(refused).rejects.toBe('ScreenManager not available');
  }
  const manager = new ScreenManager({ screenProvider: new NativeScreenProvider({ enabled: true }) });
  expect(manager.isAvailable()).toBe(false);
  await manager.init();
  await manager.setWindowMode(WINDOWED);
  expect(modesSet).toEqual([]);
  expect([await manager.toggleFullScreenWindowMode(), await manager.isFullScreenWindowMode()]).toEqual([
    FULLSCREEN,
    true,
  ]);
  expect(await manager.toggleFullScreenWindowMode()).toBe(WINDOWED);
  expect(modesSet).toEqual([FULLSCREEN, WINDOWED]);
  // There is no mode 7.
  await expect(manager.setWindowMode(7 as ScreenWindowMode)).rejects.toBe('ScreenWindowMode 7 not support');
  mode = 7;
  await expect(manager.toggleFullScreenWindowMode()).rejects.toBe('ScreenWindowMode type 7 not support');
});

test('the game counts as windowed where it can’t switch to full screen', async () => {
  const manager = new ScreenManager({ screenProvider: new MockScreenProvider() });
  expect([manager.isAvailable(), await manager.isFullScreenWindowMode()]).toEqual([false, false]);
});

test('full screen works in browsers with only an older name for it, and an error from it is ignored', async () => {
  const page = {
    webkitIsFullScreen: false,
    documentElement: {
      async webkitRequestFullscreen() {
        page.webkitIsFullScreen = true;
        throw new Error('too late');
      },
    },
    webkitExitFullscreen() {
      page.webkitIsFullScreen = false;
    },
  };
  const provider = new WebScreenProvider({ enabled: true });
  await provider.init();
  // Node.js has no document.
  expect(provider.isAvailable()).toBe(false);
  vi.stubGlobal('document', page);
  vi.stubGlobal('screen', {});
  expect(provider.isAvailable()).toBe(true);
  const manager = new ScreenManager({ screenProvider: provider });
  expect(await manager.toggleFullScreenWindowMode()).toBe(FULLSCREEN);
  expect(await manager.toggleFullScreenWindowMode()).toBe(WINDOWED);
  expect(await provider.getWindowMode()).toBe(WINDOWED);
});
