import { type DeviceInfo, isPlayedOnPC } from '../device';
import type { LocalNotificationProvider } from './LocalNotificationProvider';
import { ProxyLocalNotificationProvider } from './ProxyLocalNotificationProvider';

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
