import type { EventEmitter, EventKey } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';

/** Tells whoever listens. Their faults are their own. */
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
