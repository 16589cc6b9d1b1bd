import { BUTTON_PRESSED, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

const sounds: string[] = [];
globalEvents.on(BUTTON_PRESSED, () => sounds.push('buttonClick'));
globalEvents.on(InterfaceEvents.PLAY_SOUND, (name: string) => sounds.push(name));

/** Sounds that the game has asked for since the last time; each once, since that is how a touch is heard. */
export const listen = (): string[] => [...new Set(sounds.splice(0))];
