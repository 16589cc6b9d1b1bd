import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

export const playSound = (name: string): void => globalEvents.emit(InterfaceEvents.PLAY_SOUND, name);
