import { config } from '#scripts/configs/config';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventNames } from '#scripts/meta/modules/events/EventNames';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const { sunday } = config.general.daysOfWeek;

export class BoardGameFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 71;

  override async handle() {
    if (!this.getEvent(EventNames.BOARD_GAME)?.isActive) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ dayOfWeek: sunday, hourOfDay: 10 }));
  }
}
