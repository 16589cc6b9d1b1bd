import { reportError } from '@quorvane/stage';
import { service } from '../../common/services';

/** For buttons: nobody waits for the action, so its faults are reported here. */
export async function runAction(key: string, options: object = {}): Promise<void> {
  try {
    await service('ActionManager').run(key, options);
  } catch (error) {
    reportError(error);
  }
}
