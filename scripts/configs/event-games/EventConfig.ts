import { eventPages } from './eventPages';
import type { EventRecords } from './recipes/record';

/**
 * The fixed settings of the events in `eventPages.ts`, by their names. Unlike in the event's own copy, dates
 * are in `DI.raw`.
 */
export const EventConfig: EventRecords = Object.fromEntries(
  eventPages.map(({ name, record }) => [name, record]),
);
