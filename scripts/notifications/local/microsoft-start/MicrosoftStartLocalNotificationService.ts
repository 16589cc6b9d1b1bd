import { LocalNotificationService } from '@quorvane/hostlink';

/** The portal keeps reminders by their place in the list, and none can be taken back. */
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
