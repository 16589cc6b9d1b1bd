// Reminders of what happens on the merge boards.

import { LocalNotificationHandler } from '@quorvane/hostlink';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

/** The saved components of an item. Times are in milliseconds. */
interface Components {
  /** `skipDuration` is the part of `duration` that has been skipped. */
  timer?: { startTime: number; duration: number; skipDuration: number };
  activation?: { activated?: boolean };
  lock?: { type?: string };
}

/** What reminders need to know of an item on a board. */
export interface BoardItem {
  id: number;
  components: Components;
  /** Milliseconds; 0 without a timer. */
  timeLeft: number;
}

/** Returns the items on the boards of all merge games. */
function boardItems(): BoardItem[] {
  return service('userStorage')
    .getMergeItemsOnFieldFromAllGames()
    .map(({ id, state }) => {
      const components: Components = state?.components ?? {};
      const { startTime = 0, duration = 0, skipDuration = 0 } = components.timer ?? {};
      return { id, components, timeLeft: Math.max(startTime + duration - skipDuration - Date.now(), 0) };
    });
}

/** The chests whose opening is announced. Larger ones and other kinds aren't among them. */
const CHESTS = ['chest-1', 'chest-2', 'magic-chest-1', 'magic-chest-2'] as const;

/** Reminds the player when a chest that is being opened is ready. */
export class ChestTimerUnlockedLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 21;

  override async handle() {
    const chests = CHESTS.map((name) => config.merge.items[name]);
    const opening = boardItems().find(
      ({ id, components, timeLeft }) =>
        chests.some((chest) => chest === id) && components.activation?.activated && timeLeft > 0,
    );
    return opening ? this.remindIn(opening.timeLeft) : false;
  }
}

/** Reminds the player when the first lock of the type "timer" opens. Only old saved games still have any. */
export class GeneratorsRecoveredLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 22;

  override async handle() {
    const locked = boardItems().filter(({ components }) => components.lock?.type === 'timer');
    const times = locked.map(({ timeLeft }) => timeLeft).filter((timeLeft) => timeLeft > 0);
    return times.length ? this.remindIn(Math.min(...times)) : false;
  }
}
