import { eventPages } from './eventPages';
import type { EventRecords } from './recipes/record';

/**
 * The fixed settings of the events in `eventPages.ts`, by their names. Here dates are still wrapped in
 * `DI.raw`; the `config` of an `EventGame` has plain dates.
 */
export const EventConfig: EventRecords = Object.fromEntries(
  eventPages.map(({ name, record }) => [name, record]),
);
