import type { WindowComponent } from '../ui/window-manager';
import type { Presenter } from './PresenterManager';

/** Accompanies the window of a `WindowAction` from before it opens until the action closes it. */
export class WindowPresenter implements Presenter {
  protected _window: WindowComponent | null = null;

  async init(window: WindowComponent): Promise<void> {
    this._window = window;
  }

  /** Called when the window is shown, but not if the action has put it in the queue. */
  async run(): Promise<void> {}

  /** Called before the window closes. */
  release(): void {
    this._window = null;
  }
}
