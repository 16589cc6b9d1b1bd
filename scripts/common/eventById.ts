import { EventEnums } from '#scripts/configs/event-games/EventEnums';
import type { EventGame } from '../meta/modules/events/EventGame';
import { service } from './services';

/** Scenes and prefabs store events by their numbers; most widgets start with 1, which is none. */
export function eventById<Event extends EventGame = EventGame>(id: number): Event | null {
  const name = EventEnums[id];
  return name === undefined ? null : service('EventGameManager').getEventByName<Event>(String(name));
}
