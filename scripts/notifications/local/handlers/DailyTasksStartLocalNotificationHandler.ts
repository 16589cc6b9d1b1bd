import { EventNames } from '#scripts/configs/event-games/EventNames';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

export class DailyTasksStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 50;

  override async handle() {
    if (!this.getEvent(EventNames.DAILY_TASKS)) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ hourOfDay: 10 }));
  }
}
