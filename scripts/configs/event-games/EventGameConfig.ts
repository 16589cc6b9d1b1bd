import { eventPages } from './eventPages';
import type { EventPage } from './recipes/event';

export { EventConfig } from './EventConfig';
export { EventEnums } from './EventEnums';
export type { EventGameRecord } from './recipes/record';

/** Of those that are due in one check, the first begins first. */
export const Events = eventPages.flatMap(({ game }: EventPage) => game ?? []);
