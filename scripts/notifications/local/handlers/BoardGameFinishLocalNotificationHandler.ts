import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const { sunday } = config.general.daysOfWeek;

export class BoardGameFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 71;

  override async handle() {
    if (!this.getEvent(EventNames.BOARD_GAME)?.isActive) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ dayOfWeek: sunday, hourOfDay: 10 }));
  }
}
