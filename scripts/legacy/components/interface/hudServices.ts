import { globalEvents } from '@quorvane/stage';
import type { EffectName } from '#scripts/configs/general/sounds';
import { SoundEvents } from '../sound/SoundEvents';

export const playSound = (name: EffectName): void => globalEvents.emit(SoundEvents.PLAY_SOUND, name);
