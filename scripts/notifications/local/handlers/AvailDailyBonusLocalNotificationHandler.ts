import { LocalNotificationHandler } from '@quorvane/hostlink';

const BONUS_HOUR = 10;

export class AvailDailyBonusLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 20;

  override async handle() {
    const next = new Date();
    const days = next.getHours() < BONUS_HOUR ? 0 : 1;
    next.setDate(next.getDate() + days);
    next.setHours(BONUS_HOUR, 0, 0, 0);
    return this.remindAt(next);
  }
}
