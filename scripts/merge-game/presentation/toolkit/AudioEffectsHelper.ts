import { globalEvents } from '@quorvane/stage';
import { FunctionAnimation } from '@quorvane/tesselix/view';
import { InterfaceEvents } from '../../../common/InterfaceEvents';

export const playSound = (name: string): void => globalEvents.emit(InterfaceEvents.PLAY_SOUND, name);

/** Sounds as steps among animations. Nobody waits for their end. */
export const AudioEffectsHelper = {
  create: (soundName: string): FunctionAnimation => new FunctionAnimation(() => playSound(soundName)),
};
