import { Action, type ActionOptions } from '@quorvane/playrig';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

export interface CloseAllWindowsActionOptions extends ActionOptions {
  windowsHelper: Pick<WindowsHelper, 'closeAllWindows'>;
}

export class CloseAllWindowsAction extends Action<CloseAllWindowsActionOptions> {
  override run(): Promise<void> {
    return this.options.windowsHelper.closeAllWindows();
  }
}
