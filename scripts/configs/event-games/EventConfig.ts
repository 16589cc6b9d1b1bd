import { eventPages } from './eventPages';
import type { EventRecords } from './recipes/record';

/** The fixed settings of each event, by its name. Unlike in the event's own copy, dates are in `DI.raw`. */
export const EventConfig: EventRecords = Object.fromEntries(
  eventPages.map(({ name, record }) => [name, record]),
);
