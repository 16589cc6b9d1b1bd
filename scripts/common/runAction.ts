import type { ActionId, RunOptionsOf } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { service } from './services';

/** For whoever goes on whatever becomes of the action: its faults end here, and it completes after them, too. */
export async function runAction<Id extends ActionId>(id: Id, options?: RunOptionsOf<Id>): Promise<void> {
  try {
    await service('ActionManager').run(id, options);
  } catch (error) {
    reportError(error);
  }
}
