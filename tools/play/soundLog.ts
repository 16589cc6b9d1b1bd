import { BUTTON_PRESSED, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

const sounds: string[] = [];
globalEvents.on(BUTTON_PRESSED, () => sounds.push('buttonClick'));
globalEvents.on(InterfaceEvents.PLAY_SOUND, (name: string) => sounds.push(name));

/**
 * Returns the sounds requested since the last call, each only once: a button, its action and a window may all
 * request the same one for a touch.
 */
export const listen = (): string[] => [...new Set(sounds.splice(0))];
