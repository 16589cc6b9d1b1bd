import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EffectName } from '#scripts/configs/general/sounds';

export const playSound = (name: EffectName): void => globalEvents.emit(InterfaceEvents.PLAY_SOUND, name);
