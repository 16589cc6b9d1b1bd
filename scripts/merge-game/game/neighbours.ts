import type { TimedEvent, TimedEvents } from '../neighbours';

export interface BoardEventGame extends TimedEvent {
  /** The board that the event is played on. */
  readonly mergeGameKey?: string;
  /** The event's own orders. */
  readonly mergeGameTasksKey?: string;
}

export interface BoardEventGames extends TimedEvents {
  getActiveEvents(): readonly BoardEventGame[];
}
