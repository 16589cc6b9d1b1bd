import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const { tuesday } = config.general.daysOfWeek;

export class CashDashStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 40;

  override async handle() {
    const event = this.getEvent(EventNames.CASH_DASH);
    if (!event || event.isActive || this.isChampionshipAvailable()) return false;
    return this.remindAt(
      timerHelper.getDateByDayOfWeek({ dayOfWeek: tuesday, hourOfDay: 10, nextIfLate: true }),
    );
  }
}
