import { config } from '#scripts/configs/config';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { EventNames } from '#scripts/meta/modules/events/EventNames';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const { friday } = config.general.daysOfWeek;

export class BoardGameStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 70;

  override async handle() {
    if (!this.getEvent(EventNames.BOARD_GAME)) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ dayOfWeek: friday, hourOfDay: 10 }));
  }
}
