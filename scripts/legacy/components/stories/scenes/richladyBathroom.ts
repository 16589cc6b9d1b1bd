import { BathSceneEvents } from '../../room-scene/rooms/BathSceneEvents';
import { BathTasks } from '../../room-scene/rooms/bathScene';
import { forcedOnSpots, show, tell, together } from '../cues';
import { talk } from '../talk';
import { quickTaskScene, taskScene } from '../taskScene';

const amberComesIn = together(
  tell(BathSceneEvents.HIDE_SHADE),
  tell(BathSceneEvents.DORAVI_SURPRISED, {}),
  show(['Amber'], forcedOnSpots),
);
const doraviGetsOut = together(
  tell(BathSceneEvents.HIDE_DORAVI),
  // Takes the petals off the water.
  tell(BathSceneEvents.SHOW_BY_TASK, { state: false, taskId: BathTasks.RELAX }),
  show(['Doravi'], forcedOnSpots),
);

export const bathroomScenes = {
  launchRunBathDialog: taskScene('dialog_room4_bath_scene_part_2'),
  launchPlaceCandlesDialog: taskScene('dialog_room4_bath_scene_part_3'),
  launchDoraviRelaxDialog: quickTaskScene(
    talk('dialog_room4_bath_scene_part_4', {
      isUnskippable: true,
      fromLine: { 2: amberComesIn, 10: doraviGetsOut },
    }),
    tell(BathSceneEvents.END_SCENE),
  ),
};
