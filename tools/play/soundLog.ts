import { BUTTON_PRESSED, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

const sounds: string[] = [];
globalEvents.on(BUTTON_PRESSED, () => sounds.push('buttonClick'));
globalEvents.on(InterfaceEvents.PLAY_SOUND, (name: string) => sounds.push(name));

/** Sounds requested since the last call. Each counts once, as `soundManager` drops repeats of one touch. */
export const listen = (): string[] => [...new Set(sounds.splice(0))];
