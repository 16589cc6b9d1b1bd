// Tutorial conditions about the screen.

import { globals } from '@quorvane/stage';
import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { GameFlags } from '#scripts/common/GameFlags';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

const BUSY_FLAGS = [
  GameFlags.WINDOW_IS_OPEN,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.UPDATING_MERGE_STATE,
];

/** Despite its name, true when no window is open, no new level is being rewarded and no checks run. */
export class OpenedWindowCondition extends TutorialStepCondition {
  override check(): boolean {
    return !BUSY_FLAGS.some((flag) => globals[flag]);
  }
}

/** True when this window is in front or, if none is named, when no window is open. */
export class WindowOpenedCondition extends TutorialStepCondition {
  constructor(private readonly _windowsHelper: Pick<WindowsHelper, 'getCurrentWindowKey'>) {
    super();
  }

  override check({ windowKey }: ConditionRecord & { windowKey?: string }): boolean {
    return (this._windowsHelper.getCurrentWindowKey() ?? null) === (windowKey ?? null);
  }
}
