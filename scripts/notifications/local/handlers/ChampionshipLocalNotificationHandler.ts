import { EventNames } from '#scripts/configs/event-games/EventNames';
import { EventLocalNotificationHandler } from './EventLocalNotificationHandler';

const DELAY = 300_000;

export class ChampionshipLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID: number = 30;

  override async handle() {
    const isRunning = this.getEvent(EventNames.CHAMPIONSHIP)?.isActive;
    if (!this.message || !this.isChampionshipAvailable() || isRunning) return false;
    // There are two sets of texts, so that the invitation doesn't wear out.
    const key = `${Math.random() < 0.5 ? 30 : 31}-local-notification`;
    Object.assign(this.message, { ticker: `${key}-ticker`, title: `${key}-title`, text: `${key}-text` });
    return this.remindIn(DELAY);
  }
}
