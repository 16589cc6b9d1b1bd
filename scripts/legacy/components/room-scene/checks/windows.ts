import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import { untilTaken } from '#scripts/common/waits';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';

const { UPDATING_ROOM_STATE } = GameFlags;

/** The checks themselves have set these, so they don't keep their windows from opening. */
export const OWN_FLAGS = [
  UPDATING_ROOM_STATE,
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.CONTROL_PANEL_SHOWING,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
];

/** The checks go on when the window has been closed. */
export const checkAfterwards = (room: roomManagerMetaComponent): object => ({
  ignoreBlockingGameFlags: [UPDATING_ROOM_STATE],
  callbacks: [{ event: WindowComponent.EVENT_HIDDEN, once: true, callback: () => room.updateState() }],
});

/** The player needs his hands for the window. */
export async function runUnblocked(
  room: roomManagerMetaComponent,
  action: ActionId,
  options?: object,
): Promise<void> {
  room.setBlocked(false);
  try {
    await service('ActionManager').run(action, options);
  } finally {
    room.setBlocked(true);
  }
}

/** Ends when the window is gone. `onTaken` is only called when the player took the reward; else it stays due. */
export async function showReward(
  room: roomManagerMetaComponent,
  action: ActionId,
  options: object,
  onTaken: () => void,
): Promise<void> {
  room.setBlocked(false);
  try {
    await untilTaken(
      (heard) =>
        service('ActionManager').run(action, { ...options, ...heard, ignoreBlockingGameFlags: OWN_FLAGS }),
      onTaken,
    );
  } finally {
    room.setBlocked(true);
  }
}
