import type { EventGame } from './EventGame';
import type { EventGameManager } from './EventGameManager';

/** Looks up an event by its name each time it is needed. */
export class EventGameResolver<Event extends EventGame = EventGame> {
  constructor(
    private readonly eventGameManager: Pick<EventGameManager, 'getEventByName'>,
    private readonly eventName: string,
  ) {}

  getGame(): Event | null {
    return this.eventGameManager.getEventByName<Event>(this.eventName);
  }
}
