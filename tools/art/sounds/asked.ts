import { effectNames, tuneNames } from '#scripts/configs/general/sounds';
import { eventSounds, sceneSounds } from '#scripts/game-loader/states/soundLists';

/** Names of the sounds that the game plays, and of those that it loads for a scene or an event. */
export const askedSounds: readonly string[] = [
  ...effectNames,
  ...tuneNames,
  ...Object.values({ ...sceneSounds, ...eventSounds }).flat(),
];
