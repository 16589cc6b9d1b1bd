import { act, aside, enter } from './cues';
import { collectionLessons } from './lessons/collectionLessons';
import { passLessons } from './lessons/passLessons';
import { garretScenes } from './scenes/artistGarret';
import { girlroomScenes } from './scenes/artistGirlroom';
import { jettyScenes } from './scenes/captainJetty';
import { chaletScenes } from './scenes/chaletInside';
import { courtyardScenes } from './scenes/christmasCourtyard';
import { desertScenes } from './scenes/desertHouse';
import { frontYardScenes } from './scenes/officeFrontYard';
import { studioScenes } from './scenes/officeStudio';
import { partyScenes } from './scenes/parties';
import { bathroomScenes } from './scenes/richladyBathroom';
import { sheikhScenes } from './scenes/sheikh';
import { islandScenes } from './scenes/surferIsland';
import { weddingScenes } from './scenes/surferWedding';
import { taskScene } from './taskScene';

/** What the tasks of the rooms start by name. */
export const launchers = {
  ...frontYardScenes,
  ...studioScenes,
  ...bathroomScenes,
  ...girlroomScenes,
  ...garretScenes,
  ...sheikhScenes,
  ...partyScenes,
  ...islandScenes,
  ...jettyScenes,
  ...courtyardScenes,
  ...desertScenes,
  ...weddingScenes,
  ...chaletScenes,
  launchPartyLightEnableTask: taskScene(aside(act('Party_Office_Robin', 'approve')), 'dialog_party_light'),
  launchHeartToHeartMetaTaskDialog: taskScene(enter('Kiana'), 'dialog_surfer_treehouse_heart_to_heart'),
};

/** What an event explains when it begins. */
export const lessons = { ...passLessons, ...collectionLessons };

export type Launchers = typeof launchers & typeof lessons;
