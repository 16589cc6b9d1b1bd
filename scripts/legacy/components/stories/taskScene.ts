import type { ActionId } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { untilTaken } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { blockInput } from '../../../common/ask';
import { perform } from './cues';
import { hideHud, keepHudHidden, restoreHud } from './hud';
import type { Cue, DialogOrCue } from './Story';

export type Launcher = (onEnd?: () => void) => Promise<void>;

async function performAll(beats: readonly DialogOrCue[]): Promise<void> {
  try {
    await perform(beats);
  } catch (error) {
    console.error('The scene of a task was stopped by an error:', error);
  }
}

/** The scene of a task. The task ends with it, however it ends. The caller has hidden the interface. */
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

/** A scene, and what follows once the interface is back. */
export const andThen =
  (launch: Launcher, ...cues: readonly Cue[]): Launcher =>
  (onEnd) =>
    performAll([() => launch(onEnd), ...cues]);

/** For scenes that nobody has cleared the stage for. */
export const clearStage: Cue = () => {
  blockInput(true);
  return hideHud();
};

/** Lets the player use a window. The scene goes on when no window is left, or none has come. */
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

export const throughWindow = (action: ActionId, options: object = {}): Cue =>
  withWindow(() => service('ActionManager').run(action, { ...opensDuring.taskScene, ...options }));

/** A window in which there is something to take. */
export const throughGift = (action: ActionId, options: () => object): Cue =>
  withWindow(() =>
    untilTaken((shown) =>
      service('ActionManager').run(action, { ...opensDuring.taskScene, ...options(), ...shown }),
    ),
  );
