import type { WindowComponent } from '../ui/window-manager';
import type { Presenter } from './PresenterManager';

/** Accompanies one window from before it opens until its action closes it. */
export class WindowPresenter implements Presenter {
  protected _window: WindowComponent | null = null;

  async init(window: WindowComponent): Promise<void> {
    this._window = window;
  }

  /** Called when the window is shown. */
  async run(): Promise<void> {}

  /** Called before the window closes. */
  release(): void {
    this._window = null;
  }
}
