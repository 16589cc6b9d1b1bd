import type { WindowLayoutComponent } from '@quorvane/playrig';

/** Shows and hides one page of a window, and updates it each time it is shown. */
export abstract class WindowLayoutPresenter {
  protected abstract get _mainLayout(): WindowLayoutComponent | null;

  abstract updateContent(): void;

  show(): void {
    if (!this._mainLayout) return;
    this.updateContent();
    this._mainLayout.node.active = true;
  }

  hide(): void {
    if (this._mainLayout) this._mainLayout.node.active = false;
  }
}
