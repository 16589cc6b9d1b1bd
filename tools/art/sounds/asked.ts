import { mergeConfig } from '#scripts/configs/merge/mergeConfig';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import { eventSounds, sceneSounds } from '#scripts/game-loader/states/soundLists';

const ofRooms = Object.values(metaConfig.roomsConfig).flatMap(({ sounds = {} }) => Object.values(sounds));

/** What scenes, events and rooms load before they open. */
export const askedSounds = [
  mergeConfig.defaultMergeMusic,
  metaConfig.defaultMetaMusic,
  ...Object.values({ ...sceneSounds, ...eventSounds }).flat(),
  ...ofRooms,
];
