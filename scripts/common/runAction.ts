import type { ActionId } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { service } from './services';

/** For whoever goes on whatever becomes of the action: its faults end here, and it completes after them, too. */
export async function runAction(id: ActionId, options: object = {}): Promise<void> {
  try {
    await service('ActionManager').run(id, options);
  } catch (error) {
    reportError(error);
  }
}
