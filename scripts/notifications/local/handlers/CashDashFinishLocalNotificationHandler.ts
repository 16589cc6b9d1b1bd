import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const { thursday } = config.general.daysOfWeek;
const THREE_HOURS = 3 * 3_600_000;

export class CashDashFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 41;

  override async handle() {
    if (!this.getEvent(EventNames.CASH_DASH)?.isActive || this.isChampionshipAvailable()) return false;
    const end = timerHelper.getDateByDayOfWeek({ dayOfWeek: thursday, hourOfDay: 10 });
    return this.remindIn(end.getTime() - Date.now() - THREE_HOURS);
  }
}
