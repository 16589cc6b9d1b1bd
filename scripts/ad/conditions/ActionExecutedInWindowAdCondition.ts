import { AdCondition, type AdConditionOptions } from './AdCondition';

interface Options extends AdConditionOptions {
  windowsActionsTracker: { getWindowsWhichActionWasExecuted(action: string): readonly string[] };
  targetActions: readonly string[];
  excludeWindows?: readonly string[];
}

/** The player has just done one of some things in a window. */
export class ActionExecutedInWindowAdCondition extends AdCondition<Options> {
  getTargetWindow(): string | undefined {
    const { windowsActionsTracker, targetActions, excludeWindows = [] } = this.options;
    return targetActions
      .flatMap((action) => windowsActionsTracker.getWindowsWhichActionWasExecuted(action))
      .find((window) => !excludeWindows.includes(window));
  }

  protected override _check(): boolean {
    return this.getTargetWindow() !== undefined;
  }
}
