import type { NativeBridge } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { browserPermission } from './browserReminders';
import { recall, remember } from './memory';

const [WINDOWED, FULLSCREEN] = [1, 2];

/** Whoever knows it plays as this player, so it can't be guessed. */
export function deviceId(): string {
  const id = recall('deviceId', () => crypto.randomUUID() as string);
  remember('deviceId', id);
  return id;
}

export const browserDevice: NativeBridge['Device'] = {
  ...browserPermission,

  getDeviceId: async () => ({ id: deviceId() }),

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
