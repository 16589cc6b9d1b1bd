// What a lesson waits for on the screen.

import { globals } from '@quorvane/stage';
import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { GameFlags } from '../../../common/GameFlags';

const BUSY = [
  GameFlags.WINDOW_IS_OPEN,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.UPDATING_MERGE_STATE,
];

/** The screen is free. */
export class OpenedWindowCondition extends TutorialStepCondition {
  override check(): boolean {
    return !BUSY.some((flag) => globals[flag]);
  }
}

/** This window lies in front, or none at all when none is named. */
export class WindowOpenedCondition extends TutorialStepCondition {
  constructor(private readonly _windowsHelper: Pick<WindowsHelper, 'getCurrentWindowKey'>) {
    super();
  }

  override check({ windowKey }: ConditionRecord & { windowKey?: string }): boolean {
    return (this._windowsHelper.getCurrentWindowKey() ?? null) === (windowKey ?? null);
  }
}
