import { LocalNotificationHandler } from '@quorvane/hostlink';
import { config } from '#scripts/configs/config';
import { boardItems } from './boardItems';

const CHESTS = ['chest-1', 'chest-2', 'magic-chest-1', 'magic-chest-2'] as const;

export class ChestTimerUnlockedLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 21;

  override async handle() {
    const chests = CHESTS.map((name) => config.merge.items[name]);
    const opening = boardItems().find(
      ({ id, components, timeLeft }) =>
        chests.some((chest) => chest === id) && components.activation?.activated && timeLeft > 0,
    );
    return this.remindIn(opening?.timeLeft ?? 0);
  }
}
