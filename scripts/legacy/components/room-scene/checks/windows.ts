import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { pauseWith, untilPaid } from '#scripts/common/waits';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';

/** Options for a window: when it has been closed, a new round of checks begins. */
export const checkAfterwards = (room: roomManagerMetaComponent): object => ({
  ...opensDuring.roomUpdate,
  callbacks: [{ event: WindowComponent.EVENT_HIDDEN, once: true, callback: () => room.updateState() }],
});

const FLYING_FLAGS = [GameFlags.REWARDS_FLYING, GameFlags.TASK_REWARDS_FLYING];
/** Seconds. */
const LANDING_CHECK_INTERVAL = 0.1;
const LANDING_TIMEOUT = 5;

export const areRewardsFlying = (): boolean => FLYING_FLAGS.some((flag) => globals[flag]);

/** Waits for flying rewards: their counters stand above windows and dialogs, and would cover the words. */
export async function untilLanded(room: roomManagerMetaComponent): Promise<void> {
  for (let waited = 0; areRewardsFlying() && waited < LANDING_TIMEOUT; waited += LANDING_CHECK_INTERVAL)
    await pauseWith(room, LANDING_CHECK_INTERVAL);
}

/** Runs the action with touches allowed, because its window needs them. */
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

/** Ends when the player takes the reward, which calls `onTaken`, or when the window closes or is refused. */
export async function showReward(
  room: roomManagerMetaComponent,
  action: ActionId,
  { onPaid, ...options }: { onPaid: () => void },
  onTaken: () => void,
): Promise<void> {
  await untilLanded(room);
  room.setBlocked(false);
  try {
    await untilPaid(
      (callbackOptions) =>
        service('ActionManager').run(action, { ...options, ...callbackOptions, ...opensDuring.levelUp }),
      onPaid,
      onTaken,
    );
  } finally {
    room.setBlocked(true);
  }
}
