import { eventPages } from './eventPages';
import type { EventRecords } from './recipes/record';

/**
 * The fixed settings of each event, by its name. Dates are wrapped here; an event's own copy has them plain.
 */
export const EventConfig: EventRecords = Object.fromEntries(
  eventPages.map(({ name, record }) => [name, record]),
);
