import type { NativeBridge } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { browserPermission } from './browserReminders';
import { deviceId } from './deviceId';

const [WINDOWED, FULLSCREEN] = [1, 2];

export const browserDevice: NativeBridge['Device'] = {
  ...browserPermission,

  getDeviceId: async () => ({ id: await deviceId() }),

  async openURL(url) {
    system.openUrl(url);
  },

  getSystemInfo: async () => ({ features: [], os: system.os, browser: system.browser }),

  getAppTrackingStatus: async () => ({ status: 'authorized' }),

  getWindowMode: async () => ({ mode: system.fullScreen.isOn ? FULLSCREEN : WINDOWED }),

  async setWindowMode(mode) {
    if (mode === FULLSCREEN) await system.fullScreen.enter();
    else if (system.fullScreen.isOn) await system.fullScreen.leave();
  },
};
