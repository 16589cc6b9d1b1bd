import { Inject } from '@quorvane/corebits';
import {
  type LocalNotificationMessage,
  LocalNotificationProvider,
  NotificationStatus,
  nativeBridge,
} from '@quorvane/hostlink';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';

/** Shows reminders as the phone's own notifications. */
export class NativeLocalNotificationProvider extends LocalNotificationProvider {
  @Inject('languageHelper') private readonly languages!: LanguageHelper;

  /** Doesn't wait for the player's decision about the permission, so that the game can start. */
  override async init(): Promise<void> {
    const report = (error: unknown): void => console.error('NativeLocalNotificationProvider error', error);
    try {
      const { status } = await nativeBridge.Device.getNotificationStatus();
      if (status !== NotificationStatus.Unsettled) return;
      nativeBridge.Device.requestNotificationPermission().catch(report);
    } catch (error) {
      report(error);
    }
  }

  override add(id: number, { ticker, title, text, delay = 0 }: LocalNotificationMessage): Promise<void> {
    const write = (key?: string): string => (key ? this.languages.get(key, '') : '');
    return nativeBridge.Notification.add(id, write(ticker), write(title), write(text), delay);
  }

  override cancel(id: number): Promise<void> {
    return nativeBridge.Notification.cancel(id);
  }
}
