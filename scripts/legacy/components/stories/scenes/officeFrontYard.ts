import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { FrontYardEvents } from '../../room-scene/rooms/FrontYardEvents';
import { tell } from '../cues';
import { clearStage, taskScene, throughWindow } from '../taskScene';

export const frontYardScenes = {
  launchDoorPlateChain: taskScene(
    clearStage,
    tell(FrontYardEvents.SHOW_STUDIO_NAME, true),
    'dialog_room0_studio_name_part_1',
    throughWindow(ACTIONS.SHOW_STUDIO_NAME_WINDOW, {
      studioNameKey: 'studioName',
      placeHolderKey: 'officeHouse',
    }),
    'dialog_room0_studio_name_part_2',
  ),
};
