import { reportError } from '@quorvane/stage';
import type { Actions } from '../neighbours';

/** Starts an action while the rules run: whatever becomes of it, they go on. */
export function startAction(actions: Actions, key: string, options: object): void {
  try {
    actions.run(key, options).catch(reportError);
  } catch (error) {
    reportError(error);
  }
}
