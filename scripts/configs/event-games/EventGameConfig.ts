import { eventPages } from './eventPages';
import type { EventPage } from './recipes/event';

export { EventConfig } from './EventConfig';
export { EventEnums } from './EventEnums';
export type { EventGameRecord } from './recipes/record';

/** If several events are due in one check, they begin in this order. */
export const Events = eventPages.flatMap(({ game }: EventPage) => game ?? []);
