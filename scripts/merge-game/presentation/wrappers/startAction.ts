import type { ActionManager } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';

/** Starts an action while the rules run: whatever becomes of it, they go on. */
export function startAction(actions: Pick<ActionManager, 'run'>, key: string, options: object): void {
  try {
    actions.run(key, options).catch(reportError);
  } catch (error) {
    reportError(error);
  }
}
