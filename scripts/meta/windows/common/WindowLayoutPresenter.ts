import type { WindowLayoutComponent } from '@quorvane/playrig';

/** Fills one page of a window each time it comes up. */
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
