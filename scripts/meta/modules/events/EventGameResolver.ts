import type { EventGame } from './EventGame';
import type { EventGameManager } from './EventGameManager';

/** Names an event now, and finds it when it is asked for. */
export class EventGameResolver<Event extends EventGame = EventGame> {
  constructor(
    private readonly eventGameManager: Pick<EventGameManager, 'getEventByName'>,
    private readonly eventName: string,
  ) {}

  getGame(): Event | null {
    return this.eventGameManager.getEventByName<Event>(this.eventName);
  }
}
