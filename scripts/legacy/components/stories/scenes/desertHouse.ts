import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomEvents } from '../../meta/RoomEvents';
import { IS_LOOPED, SoundEvents } from '../../sound/SoundEvents';
import { type Actor, at } from '../actors';
import { act, aside, enter, freeze, hideAtOnce, pause, playOnce, pose, tell, unlock } from '../cues';
import { taskScene } from '../taskScene';

const cast: readonly Actor[] = ['Doravi', 'Robin', 'Hakim'];

/**
 * If the player leaves in the middle of the scene, Doravi stands like this when the room opens again: a
 * little behind her place in the scene.
 */
const atTheCamel = {
  isLookingLocked: true,
  isMovingLocked: true,
  isInitPositionLocked: true,
  lockedInitPosition: { x: -110, y: -90 },
  isInitScaleLocked: true,
  lockedInitScale: 0.8,
};

const forced = { forceAnimation: true };

export const desertScenes = {
  launchGetToKnowHakimMetaTask: taskScene(enter('Hakim'), 'dialog_desert_house_before_cleaning'),
  // The first letter of "Сamel" is a Cyrillic one, as in the name of the task's scene.
  launchPetСamelMetaTask: taskScene(
    hideAtOnce(...cast),
    pose({
      Doravi: at(-110, -110, 1, -1),
      Robin: at(12.4, -84.4, 0.8, -1),
      Hakim: at(110, -163.4, 1.05, -1),
    }),
    aside(() => playOnce('Camel', ['pettingStart'], forced), freeze('Camel', 'pettingIdle')),
    aside(() => playOnce('Doravi', ['camelStart'], forced), freeze('Doravi', 'camelIdle', atTheCamel)),
    tell(RoomEvents.SORT_ITEMS),
    pause(0.2),
    tell(InterfaceEvents.PLAY_SOUND, 'camelPet', IS_LOOPED),
    enter(...cast),
    pause(0.2),
    'dialog_desert_house_camel',
    tell(SoundEvents.STOP_SOUND, 'camelPet'),
    unlock('Doravi', 'Camel'),
    aside(act('Doravi', 'camelEnd')),
    aside(act('Camel', 'pettingEnd')),
  ),
};
