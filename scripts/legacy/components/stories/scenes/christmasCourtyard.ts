import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { userStorage } from '../../saved-data/userStorage';
import { pause } from '../cues';
import { hideHud } from '../hud';
import { talk } from '../talk';
import { clearStage, taskScene, throughGift } from '../taskScene';

/** What the winter fair pays with the photo: only once, even if the game is closed before the scene ends. */
const prize = () => {
  const room = userStorage.getCurrentRoom();
  const fair = service('EventGameManager').getEventByName(EventNames.NEW_YEAR);
  const onPaid = (): void => {
    room.isPhotoPaid = true;
  };
  return { reward: room.isPhotoPaid ? [] : (fair?.config.completionReward ?? []), onPaid, save: false };
};

export const courtyardScenes = {
  launchChristmasPhotoChain: taskScene(
    clearStage,
    'dialog_ny_upgrade_tree_part_2',
    talk('dialog_ny_photo_part_1', { isUnskippable: true }),
    throughGift(ACTIONS.SHOW_NEW_YEAR_EVENT_PHOTO_WINDOW, prize),
    pause(0.1),
    // The window may have brought the interface back.
    hideHud,
    'dialog_ny_photo_part_2',
  ),
};
