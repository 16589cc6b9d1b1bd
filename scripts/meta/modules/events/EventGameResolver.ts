import type { EventGame } from './EventGame';

interface Events<Event> {
  getEventByName(name: string): Event | null | undefined;
}

/** Names an event now, and finds it when it is asked for. */
export class EventGameResolver<Event extends object = EventGame> {
  constructor(
    private readonly eventGameManager: Events<Event>,
    private readonly eventName: string,
  ) {}

  getGame(): Event | null {
    return this.eventGameManager.getEventByName(this.eventName) ?? null;
  }
}
