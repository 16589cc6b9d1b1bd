// The services that show reminders while the game is closed.

import { type DeviceInfo, isPlayedOnPC } from '../device';
import type { LocalNotificationMessage } from './LocalNotificationHandler';

/** Shows reminders while the game is closed. The base class does nothing. */
export class LocalNotificationProvider {
  async init(): Promise<void> {}

  async isAvailable(): Promise<boolean> {
    return true;
  }

  async add(_id: number, _message: LocalNotificationMessage): Promise<void> {}

  async cancel(_id: number): Promise<void> {}
}

export class ProxyLocalNotificationProvider implements LocalNotificationProvider {
  constructor(protected readonly provider: LocalNotificationProvider) {}

  init(): Promise<void> {
    return this.provider.init();
  }
  isAvailable(): Promise<boolean> {
    return this.provider.isAvailable();
  }
  add(id: number, message: LocalNotificationMessage): Promise<void> {
    return this.provider.add(id, message);
  }
  cancel(id: number): Promise<void> {
    return this.provider.cancel(id);
  }
}

/** No reminders where a phone game is played on a computer. */
export class GooglePlayGamePCLocalNotificationProvider extends ProxyLocalNotificationProvider {
  constructor(
    provider: LocalNotificationProvider,
    private readonly deviceInfo: DeviceInfo,
  ) {
    super(provider);
  }

  override async isAvailable(): Promise<boolean> {
    return !isPlayedOnPC(this.deviceInfo) && super.isAvailable();
  }
}
