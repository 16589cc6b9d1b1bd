import { EventEnums } from '#scripts/configs/event-games/EventGameConfig';
import type { TimedEvent, TimedEvents } from './neighbours';
import { service } from './services';

/** Prefabs store events by their numbers. */
export function eventById(id: number): TimedEvent | null {
  const name = EventEnums[id];
  if (name === undefined) return null;
  return service<TimedEvents>('EventGameManager').getEventByName(String(name)) ?? null;
}
