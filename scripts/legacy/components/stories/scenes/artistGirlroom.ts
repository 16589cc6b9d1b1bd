import { call, delay, director, forever, run, sequence, stopAction } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { RoomEvents } from '../../meta/RoomEvents';
import { find } from '../actors';
import {
  act,
  aside,
  enter,
  exit,
  freeze,
  hide,
  keep,
  onTheirSpots,
  pause,
  pose,
  show,
  tell,
  together,
  unlock,
} from '../cues';
import type { Cue } from '../Story';
import { talk } from '../talk';
import { clearStage, taskScene } from '../taskScene';

const JUMPING = 'jumping for joy';

/** Ends Eve's jumping, even if the game was closed meanwhile. */
export const calmEve: Cue = () => {
  const eve = find('Eve');
  if (!eve?.data?.lockedData?.isAnimationLocked) return;
  stopAction(eve.node, JUMPING);
  unlock('Eve')();
  aside(act('Eve', 'idle'))();
};

/** Eve jumps, with a sound each second, until all windows are closed. */
const jumpForJoy: Cue = () => {
  const eve = find('Eve');
  if (!eve) return;
  freeze('Eve', 'jump')();
  const jump = call(() => tell(InterfaceEvents.PLAY_SOUND, 'jumpSound')());
  void run(eve.node, forever(sequence(jump, delay(1))), JUMPING);
  const { scene } = director;
  service('WindowManager').once('closeWindows', () => {
    if (director.scene === scene) void calmEve();
  });
};

export const girlroomScenes = {
  launchPictureGiftChain: taskScene(
    clearStage,
    hide(),
    // Without a point, `LOOK_TO_POINT` turns everybody to the middle of the room.
    aside(pause(0.5), show(['Robin', 'Doravi'], onTheirSpots), tell(RoomEvents.LOOK_TO_POINT, true)),
    talk('dialog_room6_gift_picture_part_1', { isUnskippable: true, fromLine: { 2: enter('Eve') } }),
    aside(act('Eve', 'idleAction2')),
    keep('Doravi', 'picture'),
    pause(3),
    talk('dialog_room6_gift_picture_part_2', {
      isUnskippable: true,
      fromLine: {
        7: enter('Tom'),
        // Otherwise Doravi would still hold the picture when she comes back.
        10: together(exit('Tom', 'Doravi', 'Robin'), aside(act('Doravi', 'idle'))),
      },
    }),
    pose({ Eve: { position: { x: 205, y: -215 }, scaleRatio: 1.6 } }),
    jumpForJoy,
  ),
};
