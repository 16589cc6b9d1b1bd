import { Action, type ActionOptions } from '@quorvane/playrig';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

export interface CloseAllWindowsActionOptions extends ActionOptions {
  windowsHelper: Pick<WindowsHelper, 'closeAllWindows'>;
}

export class CloseAllWindowsAction extends Action {
  private readonly windowsHelper: CloseAllWindowsActionOptions['windowsHelper'];

  constructor(options: CloseAllWindowsActionOptions) {
    super(options);
    this.windowsHelper = options.windowsHelper;
  }

  override run(): Promise<void> {
    return this.windowsHelper.closeAllWindows();
  }
}
