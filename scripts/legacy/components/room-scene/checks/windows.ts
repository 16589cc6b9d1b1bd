import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import { pauseWith, untilTaken } from '#scripts/common/waits';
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

const FLIGHTS = [GameFlags.REWARDS_FLYING, GameFlags.TASK_REWARDS_FLYING];
/** Seconds. */
const LANDING_LOOK = 0.1;
const LANDING_LIMIT = 5;

/** The counters to which rewards fly stand above windows and talks, and would lie over their words. */
export async function untilLanded(room: roomManagerMetaComponent): Promise<void> {
  const isFlying = (): boolean => FLIGHTS.some((flag) => globals[flag]);
  for (let waited = 0; isFlying() && waited < LANDING_LIMIT; waited += LANDING_LOOK)
    await pauseWith(room, LANDING_LOOK);
}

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
  await untilLanded(room);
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
