import { LocalNotificationHandler, LocalNotificationMessage } from '@quorvane/hostlink';

/** Shows a tester soon that reminders arrive. */
export class TestLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 1;

  override async handle(): Promise<LocalNotificationMessage> {
    const texts = { ticker: 'Test ticker', title: 'Test title', text: 'Test text' };
    return new LocalNotificationMessage({ ...texts, delay: 10 });
  }
}
