import { globals } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';

const BUSY_FLAGS = [
  GameFlags.UPDATING_ROOM_STATE,
  // Nothing sets this one yet.
  'awaitReceivedEventReward',
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.STARS_FLYING_TO_TASKS_BUTTON,
  GameFlags.PLACING_ITEM,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.WINDOW_IS_OPEN,
];

export const isSet = (flag: string): boolean => Boolean(globals[flag]);

export const isGameBusy = (): boolean => BUSY_FLAGS.some(isSet);

/** Whether the story is deciding what comes next. During a dialog it isn't: then it waits for taps. */
export const isStoryChecking = (): boolean =>
  isSet(GameFlags.CHECKING_TUTORIAL) && !isSet(GameFlags.DIALOG_IS_ACTIVE);

/**
 * Whether a tap on the interface counts. During a dialog, a button that rewards fly to may lie above the
 * text, and a tap there is meant for the next line.
 */
export const takesTaps = (): boolean =>
  !isGameBusy() &&
  !isStoryChecking() &&
  !isSet(GameFlags.DIALOG_TAKES_TAPS) &&
  !isSet(GameFlags.WINDOW_HAS_JUST_GONE);
