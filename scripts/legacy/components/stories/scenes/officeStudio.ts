import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { asDrawn, mirrored } from '../actors';
import { aside, exit, forcedOnSpots, gather, hide, onSpots, pause, place, show, tell } from '../cues';
import { talk } from '../talk';
import { clearStage, quickTaskScene } from '../taskScene';

const goToTheDoor = aside(
  pause(0.5),
  place({
    Doravi: { position: { x: 119, y: -95 }, ...mirrored },
    Robin: { position: { x: 225, y: -84 } },
  }),
  tell(InterfaceEvents.PLAY_SOUND, 'doorbell'),
);

export const studioScenes = {
  launchRavaduIntroDialog: quickTaskScene(
    clearStage,
    hide(),
    goToTheDoor,
    talk('dialog_room1_first_tasks_reward_part_2', {
      fromLine: { 3: show(['Ravadu'], forcedOnSpots), 10: exit('Ravadu') },
    }),
    // Again, for players who skip the dialog.
    exit('Ravadu'),
    aside(gather({ ...onSpots('Robin'), Doravi: asDrawn })),
  ),
};
