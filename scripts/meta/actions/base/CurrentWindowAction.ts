import { Action, type ActionOptions, type WindowComponent, WindowManager } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

export interface CurrentWindowActionOptions extends ActionOptions {
  windowManager: Pick<WindowManager, 'on' | 'remove'>;
  windowsHelper: Pick<WindowsHelper, 'getCurrentWindow'>;
  /** If the window isn't in front now, acts when it is shown. The action itself doesn't wait for that. */
  waitForWindow?: boolean;
}

/** Base of actions on the window with the key `_windowKey`. */
export abstract class CurrentWindowAction<
  Options extends CurrentWindowActionOptions = CurrentWindowActionOptions,
> extends Action<Options> {
  protected abstract readonly _windowKey: string;

  protected abstract _run(window: WindowComponent): Promise<unknown>;

  override async run(): Promise<void> {
    const { windowsHelper, waitForWindow = true } = this.options;
    const window = windowsHelper.getCurrentWindow();
    if (window?.key === this._windowKey) await this._run(window);
    else if (waitForWindow) this.actLater();
  }

  private actLater(): void {
    const { windowManager } = this.options;
    const act = (window: WindowComponent): void => {
      if (window.key !== this._windowKey) return;
      windowManager.remove(WindowManager.EVENT_SHOW, act);
      // The window must not wait for this action.
      Promise.resolve()
        .then(() => this._run(window))
        .catch(reportError);
    };
    windowManager.on(WindowManager.EVENT_SHOW, act);
  }
}
