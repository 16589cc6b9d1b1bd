import { BUTTON_PRESSED, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

const sounds: string[] = [];
globalEvents.on(BUTTON_PRESSED, () => sounds.push('buttonClick'));
globalEvents.on(InterfaceEvents.PLAY_SOUND, (name: string) => sounds.push(name));

/** Sounds that the game has played since the last call, each once, as a touch is heard only once. */
export const listen = (): string[] => [...new Set(sounds.splice(0))];
