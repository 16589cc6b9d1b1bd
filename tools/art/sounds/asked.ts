import { effectNames, tuneNames } from '#scripts/configs/general/sounds';
import { eventSounds, sceneSounds } from '#scripts/game-loader/states/soundLists';

/** What the game plays, and what scenes and events load before they open. */
export const askedSounds: readonly string[] = [
  ...effectNames,
  ...tuneNames,
  ...Object.values({ ...sceneSounds, ...eventSounds }).flat(),
];
