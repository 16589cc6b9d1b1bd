import { globalEvents } from '@quorvane/stage';
import { FunctionAnimation } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { InterfaceEvents } from '../../../common/InterfaceEvents';

export const playSound = (name: EffectName): void => globalEvents.emit(InterfaceEvents.PLAY_SOUND, name);

/** Sounds as steps among animations. Nobody waits for their end. */
export const AudioEffectsHelper = {
  create: (soundName: EffectName): FunctionAnimation => new FunctionAnimation(() => playSound(soundName)),
};
