import type { ActionId, RunOptionsOf } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { service } from './services';

/** For callers that go on in any case: errors are reported here, and the promise still resolves. */
export async function runAction<Id extends ActionId>(id: Id, options?: RunOptionsOf<Id>): Promise<void> {
  try {
    await service('ActionManager').run(id, options);
  } catch (error) {
    reportError(error);
  }
}
