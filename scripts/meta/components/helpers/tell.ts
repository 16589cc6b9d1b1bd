import type { EventEmitter, EventKey } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';

/** Emits an event. A listener's error is reported and doesn't reach the caller. */
export async function tell(
  events: Pick<EventEmitter, 'emit'>,
  event: EventKey,
  ...args: unknown[]
): Promise<void> {
  try {
    await events.emit(event, ...args);
  } catch (error) {
    reportError(error);
  }
}
