import { Inject } from '@quorvane/corebits';
import {
  type LocalNotificationMessage,
  LocalNotificationProvider,
  NotificationStatus,
  nativeBridge,
} from '@quorvane/hostlink';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';

/** The phone's own reminders. */
export class NativeLocalNotificationProvider extends LocalNotificationProvider {
  @Inject('languageHelper', false) private readonly languages!: LanguageHelper;

  /** The game starts while the player still decides about the permission. */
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
