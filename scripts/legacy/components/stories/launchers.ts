import { service } from '#scripts/common/services';
import { userStorage } from '../saved-data/userStorage';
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
import { talk } from './talk';
import { clearStage, quickTaskScene, taskScene } from './taskScene';

/** The scenes that tasks of the rooms start by name. */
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

/**
 * Plays the first dialog of an event. If the event counts its dialog steps, the count begins at 1. Nothing
 * uses it yet.
 */
function launchEventIntroDialog(eventKey: string, onEnd?: () => void): Promise<void> {
  const note = (): void => {
    const { hasDialogStep } = service('EventGameManager').getEventByName(eventKey)?.config ?? {};
    userStorage.setParam(`${eventKey}EventIntroDone`, true);
    if (hasDialogStep) userStorage.setParam(`${eventKey}EventDialogStep`, 1);
    service('tutorialMetaHelper').launchingEvent = false;
  };
  const words = talk(`dialog_${eventKey}_intro_part_1`, { isUnskippable: true });
  return quickTaskScene(clearStage, words, note)(onEnd);
}

/** What timed events explain to the player. */
export const lessons = { ...passLessons, ...collectionLessons, launchEventIntroDialog };

export type Launchers = typeof launchers & typeof lessons;
