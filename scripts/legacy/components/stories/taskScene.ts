import type { ActionId } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { opensDuring } from '#scripts/common/opensDuring';
import { reportFault } from '#scripts/common/reportFault';
import { service } from '#scripts/common/services';
import { untilPaid } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { perform } from './cues';
import { hideHud, keepHudHidden, restoreHud } from './hud';
import type { Cue, DialogOrCue } from './Story';

/** Plays a scene. `onEnd` ends the task that has started it. */
export type Launcher = (onEnd?: () => void) => Promise<void>;

async function performAll(beats: readonly DialogOrCue[]): Promise<void> {
  try {
    await perform(beats);
  } catch (error) {
    reportFault('The scene of a task was stopped by an error:', error);
  }
}

/** Plays a task's scene, shows the interface again and ends the task, even if the scene has failed. */
export const taskScene =
  (...beats: readonly DialogOrCue[]): Launcher =>
  async (onEnd) => {
    await performAll(beats);
    await restoreHud();
    blockInput(false);
    onEnd?.();
  };

/** As `taskScene`, but the task ends while the interface is still coming back. */
export const quickTaskScene =
  (...beats: readonly DialogOrCue[]): Launcher =>
  async (onEnd) => {
    await performAll(beats);
    const isBack = restoreHud();
    blockInput(false);
    onEnd?.();
    await isBack;
  };

/** Plays a part of another scene, which hides and shows the interface itself. */
export const scenePart =
  (...beats: readonly DialogOrCue[]): Launcher =>
  async (onEnd) => {
    blockInput(true);
    await performAll(beats);
    blockInput(false);
    onEnd?.();
  };

/** Plays a scene and, once the interface is back, these cues. */
export const andThen =
  (launch: Launcher, ...cues: readonly Cue[]): Launcher =>
  (onEnd) =>
    performAll([() => launch(onEnd), ...cues]);

/** Blocks input and hides the interface, for scenes whose caller hasn't done so. */
export const clearStage: Cue = () => {
  blockInput(true);
  return hideHud();
};

/** Unblocks input for a window. The scene goes on when all windows are closed, or if none has opened. */
const withWindow =
  (open: () => Promise<unknown>): Cue =>
  async () => {
    blockInput(false);
    try {
      await open();
      keepHudHidden();
      await service('ActionManager').run(ACTIONS.WAIT_CLOSE_WINDOWS);
    } catch (error) {
      reportError(error);
    }
    blockInput(true);
  };

/** Opens a window in the middle of a scene, which goes on when the window is closed. */
export const throughWindow = (action: ActionId, options: object = {}): Cue =>
  withWindow(() => service('ActionManager').run(action, { ...opensDuring.taskScene, ...options }));

/** As `throughWindow`, for a window that hands out a gift. */
export const throughGift = (action: ActionId, gift: () => { onPaid: () => void }): Cue =>
  withWindow(() => {
    const { onPaid, ...options } = gift();
    return untilPaid(
      (callbackOptions) =>
        service('ActionManager').run(action, { ...opensDuring.taskScene, ...options, ...callbackOptions }),
      onPaid,
    );
  });
