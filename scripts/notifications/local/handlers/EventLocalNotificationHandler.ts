import type { DI } from '@quorvane/corebits';
import { LocalNotificationHandler, type LocalNotificationMessage } from '@quorvane/hostlink';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';

interface Options {
  di: Pick<DI, 'create'>;
  message?: LocalNotificationMessage;
}

/** Base of the rules about timed events. */
export class EventLocalNotificationHandler extends LocalNotificationHandler {
  private readonly di: Options['di'];

  constructor({ di, message }: Options) {
    super({ message });
    this.di = di;
  }

  /** Nothing when the event is switched off or unknown. */
  protected getEvent(name: string): EventGame | null {
    const event = this.di.create<EventGameManager>('EventGameManager').getEventByName(name);
    return event?.enabled ? event : null;
  }

  protected isChampionshipAvailable(): boolean {
    return this.getEvent(EventNames.CHAMPIONSHIP)?.availableCondition?.check() ?? false;
  }
}
