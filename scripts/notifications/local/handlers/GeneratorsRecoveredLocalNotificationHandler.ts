import { LocalNotificationHandler } from '@quorvane/hostlink';
import { boardItems } from './boardItems';

/** For the first item whose timer sets it free. */
export class GeneratorsRecoveredLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 22;

  override async handle() {
    const locked = boardItems().filter(({ components }) => components.lock?.type === 'timer');
    const times = locked.map(({ timeLeft }) => timeLeft).filter((timeLeft) => timeLeft > 0);
    return times.length ? this.remindIn(Math.min(...times)) : false;
  }
}
