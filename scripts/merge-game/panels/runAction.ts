import { reportError } from '@quorvane/stage';
import { services } from '../../meta/components/helpers/services';

/** For buttons: nobody waits for the action, so its faults are reported here. */
export async function runAction(key: string, options: object = {}): Promise<void> {
  try {
    await services.actionManager.run(key, options);
  } catch (error) {
    reportError(error);
  }
}
