import { globalEvents } from '@quorvane/stage';
import { SoundEvents } from '../sound/SoundEvents';

export const playSound = (name: string): void => globalEvents.emit(SoundEvents.PLAY_SOUND, name);
