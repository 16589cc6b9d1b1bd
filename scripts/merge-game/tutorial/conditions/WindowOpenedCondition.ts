import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

/** This window lies in front, or none at all when none is named. */
export class WindowOpenedCondition extends TutorialStepCondition {
  constructor(private readonly _windowsHelper: Pick<WindowsHelper, 'getCurrentWindowKey'>) {
    super();
  }

  override check({ windowKey }: ConditionRecord & { windowKey?: string }): boolean {
    return (this._windowsHelper.getCurrentWindowKey() ?? null) === (windowKey ?? null);
  }
}
