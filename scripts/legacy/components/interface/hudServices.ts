import { globalEvents, reportError } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { SoundEvents } from '../sound/SoundEvents';

/** Completes also when the action has failed: whoever is blocked meanwhile must come free. */
export async function runAction(key: string, options?: object): Promise<void> {
  try {
    await service('ActionManager').run(key, options);
  } catch (error) {
    reportError(error);
  }
}

export const playSound = (name: string): void => globalEvents.emit(SoundEvents.PLAY_SOUND, name);
