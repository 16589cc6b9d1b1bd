import type { EffectName } from '../general/sounds';
import { rooms } from './rooms';

const sounds: Readonly<Partial<Record<number, EffectName>>> = {
  [rooms.officeStudio]: 'cleaningOffice',
  [rooms.richladyBathroom]: 'cleaningOffice',
  [rooms.artistGirlroom]: 'cleaningOffice',
  [rooms.richladyGarden]: 'cleaningGarden',
  [rooms.officeFrontYard]: 'cleaningGarden',
  [rooms.officeChillout]: 'cleaningChill',
};

/** Returns the sound of a room's first cleaning, which is silent in most rooms. */
export const cleaningSoundOf = (roomId: number): EffectName | undefined => sounds[roomId];
