import { globals } from '@quorvane/stage';
import { GameFlags, TAP_BLOCKERS } from '#scripts/common/GameFlags';

export const isSet = (flag: string): boolean => Boolean(globals[flag]);

export const isGameBusy = (): boolean => TAP_BLOCKERS.some(isSet);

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
