import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { pause } from '../cues';
import { hideHud } from '../hud';
import { talk } from '../talk';
import { clearStage, taskScene, throughGift } from '../taskScene';

/** What the winter fair pays with the photo. */
const prize = () =>
  service('EventGameManager').getEventByName(EventNames.NEW_YEAR)?.config.completionReward ?? [];

export const courtyardScenes = {
  launchChristmasPhotoChain: taskScene(
    clearStage,
    'dialog_ny_upgrade_tree_part_2',
    talk('dialog_ny_photo_part_1', { isUnskippable: true }),
    // The reward is saved with the completed task, so that a restart in between doesn't pay it twice.
    throughGift(ACTIONS.SHOW_NEW_YEAR_EVENT_PHOTO_WINDOW, () => ({ reward: prize(), save: false })),
    pause(0.1),
    // The window may have brought the interface back.
    hideHud,
    'dialog_ny_photo_part_2',
  ),
};
