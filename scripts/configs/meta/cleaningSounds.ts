import type { EffectName } from '../general/sounds';
import { rooms } from './rooms';

/** All other rooms have the usual sound. */
const sounds: Readonly<Record<number, EffectName>> = {
  [rooms.richladyGarden]: 'cleaningGarden',
  [rooms.officeFrontYard]: 'cleaningGarden',
  [rooms.officeChillout]: 'cleaningChill',
};

/** Returns the sound of a room's first cleaning. */
export const cleaningSoundOf = (roomId: number): EffectName => sounds[roomId] ?? 'cleaningOffice';
