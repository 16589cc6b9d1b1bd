// Reminders on Microsoft Start, a portal that schedules them itself. Not used yet.

import { Inject } from '@quorvane/corebits';
import {
  type LocalNotificationMessage,
  LocalNotificationProvider,
  LocalNotificationService,
  microsoftStartKit,
} from '@quorvane/hostlink';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';

export class MicrosoftStartLocalNotificationProvider extends LocalNotificationProvider {
  @Inject('languageHelper') private readonly languages!: LanguageHelper;

  override async add(id: number, { title = '', text = '', delay = 0 }: LocalNotificationMessage) {
    try {
      await microsoftStartKit().scheduleNotificationAsync({
        title: this.languages.get(title, ''),
        description: this.languages.get(text, ''),
        type: id,
        minDelayInSeconds: delay,
      });
    } catch (error) {
      console.error("Can't schedule notification", error);
    }
  }
}

/** The portal identifies reminders by their index in the list, and none can be cancelled. */
export class MicrosoftStartLocalNotificationService extends LocalNotificationService {
  override async handle(): Promise<void> {
    this.checkInitialized();
    const messages = await Promise.all(this.handlers.map((handler) => handler.handle()));
    messages.forEach((message, index) => {
      if (message) this.send(this.provider.add(index, message));
    });
  }

  override async unhandle(): Promise<void> {}
}
