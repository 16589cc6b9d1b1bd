import type { EventKey } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';
import type { Emitter } from './neighbours';

/** Tells whoever listens. Their faults are their own. */
export async function tell(events: Emitter, event: EventKey, ...args: unknown[]): Promise<void> {
  try {
    await events.emit(event, ...args);
  } catch (error) {
    reportError(error);
  }
}
