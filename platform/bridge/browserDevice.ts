import type { NativeBridge } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { browserPermission } from './browserReminders';
import { recall, remember } from './memory';

const [WINDOWED, FULLSCREEN] = [1, 2];

function keptId(name: string): string {
  const id = recall(name, () => crypto.randomUUID() as string);
  remember(name, id);
  return id;
}

/** Whoever knows it plays as this player: it can't be guessed, and only the backend may hear of it. */
export const deviceId = (): string => keptId('deviceId');

/** The one for everybody else. */
export const advertisingId = (): string => keptId('advertisingId');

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
