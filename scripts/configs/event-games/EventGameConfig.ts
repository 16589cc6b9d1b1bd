import { eventPages } from './eventPages';
import type { EventPage } from './recipes/event';

// The other tables of the events, so that all of them can be imported from here.
export { EventConfig } from './EventConfig';
export { EventEnums } from './EventEnums';
export type { EventGameRecord } from './recipes/record';

/**
 * The events that have a page, in the order in which they are checked; pages of former events have no `game`.
 * `eventGames` adds all others.
 */
export const Events = eventPages.flatMap(({ game }: EventPage) => game ?? []);
