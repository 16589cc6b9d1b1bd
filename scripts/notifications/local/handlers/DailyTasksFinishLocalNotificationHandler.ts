import { EventNames } from '#scripts/configs/event-games/EventNames';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

export class DailyTasksFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 51;

  override async handle() {
    if (!this.getEvent(EventNames.DAILY_TASKS)?.isActive) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ hourOfDay: 21 }));
  }
}
