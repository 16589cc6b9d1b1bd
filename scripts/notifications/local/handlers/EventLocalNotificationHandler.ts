import { LocalNotificationHandler, type LocalNotificationMessage } from '@quorvane/hostlink';
import { EventNames } from '#scripts/meta/modules/events/EventNames';

/** A timed event, as far as reminders look at it. */
interface TimedEvent {
  readonly enabled: boolean;
  readonly isActive: boolean;
  readonly availableCondition?: { check(): boolean } | null;
  /** Milliseconds; false when it doesn't end by itself. */
  readonly timeLeftForEnd: number | false;
}

interface Options {
  di: { create(key: string): unknown };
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
  protected getEvent(name: string): TimedEvent | null {
    const events = this.di.create('EventGameManager') as {
      getEventByName(name: string): TimedEvent | undefined;
    };
    const event = events.getEventByName(name);
    return event?.enabled ? event : null;
  }

  protected isChampionshipAvailable(): boolean {
    return this.getEvent(EventNames.CHAMPIONSHIP)?.availableCondition?.check() ?? false;
  }
}
