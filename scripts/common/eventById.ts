import { EventEnums } from '#scripts/configs/event-games/EventEnums';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { service } from './services';

/** Scenes and prefabs refer to events by number. Most widgets have 1 by default, which means none. */
export function eventById<Event extends EventGame = EventGame>(id: number): Event | null {
  const name = EventEnums[id];
  return name === undefined ? null : service('EventGameManager').getEventByName<Event>(String(name));
}
