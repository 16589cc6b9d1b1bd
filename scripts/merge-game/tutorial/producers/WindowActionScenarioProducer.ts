import type { ActionManager } from '@quorvane/playrig';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { ActionScenarioProducer, type ActionStep } from './ActionScenarioProducer';

interface WindowActionStep extends ActionStep {
  /** Key of the window that makes the action needless. */
  blockerWindow?: string;
}

/** Opens a window, unless the blocker is there or on its way; without one, unless any window is open. */
export class WindowActionScenarioProducer extends ActionScenarioProducer {
  constructor(
    actionManager: Pick<ActionManager, 'run'>,
    private readonly _windowsHelper: Pick<WindowsHelper, 'isWindowOpened' | 'isWindowLoading'>,
  ) {
    super(actionManager);
  }

  protected override _canRun({ blockerWindow }: WindowActionStep): boolean {
    const isLoading = blockerWindow !== undefined && this._windowsHelper.isWindowLoading(blockerWindow);
    return !isLoading && !this._windowsHelper.isWindowOpened(blockerWindow);
  }
}
