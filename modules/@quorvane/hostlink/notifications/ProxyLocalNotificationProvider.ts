import type { LocalNotificationMessage } from './LocalNotificationMessage';
import type { LocalNotificationProvider } from './LocalNotificationProvider';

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
