import { EventNames } from '#scripts/configs/event-games/EventNames';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const DAY = 24 * 3_600_000;

/** A day before it is over. */
export class EasterFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 61;

  override async handle() {
    const event = this.getEvent(EventNames.EASTER);
    return event?.isActive ? this.remindIn((event.timeLeftForEnd || 0) - DAY) : false;
  }
}
