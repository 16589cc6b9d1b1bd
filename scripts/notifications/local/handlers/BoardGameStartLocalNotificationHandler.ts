import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const { friday } = config.general.daysOfWeek;

export class BoardGameStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 70;

  override async handle() {
    if (!this.getEvent(EventNames.BOARD_GAME)) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ dayOfWeek: friday, hourOfDay: 10 }));
  }
}
