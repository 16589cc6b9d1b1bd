import { userStorage } from '../../saved-data/userStorage';
import { enter, exit } from '../cues';
import { talk } from '../talk';
import { clearStage, quickTaskScene, taskScene } from '../taskScene';

/** The last step of `sheikhRoom`, to which only this scene leads. */
const GIFT_SEEN_STEP = 117;

export const sheikhScenes = {
  launchTalkSheikhDialog: quickTaskScene(
    clearStage,
    enter('Sheikh'),
    talk('dialog_room8_sheikh_talk', { fromLine: { 7: exit('Sheikh') } }),
    // Again, for players who skip the dialog.
    exit('Sheikh'),
  ),
  launchFindEvidenceDialog: taskScene('dialog_room8_find_evidence'),
  launchTakeRewardDialog: taskScene(clearStage, enter('Sheikh'), 'dialog_room9_before_inspecting_gift'),
  launchSeeRewardDialog: quickTaskScene(
    clearStage,
    enter('Sheikh'),
    talk('dialog_room9_after_inspecting_gift', { fromLine: { 6: enter('Karima') } }),
    // Again, for players who skip the dialog.
    enter('Karima'),
    () => userStorage.setTutorial(GIFT_SEEN_STEP),
  ),
};
