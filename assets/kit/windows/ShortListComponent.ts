import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Lowers the rows of a list that don't fill it, so that they stand in its middle. */
@component('ShortListComponent')
export class ShortListComponent extends Component {
  rows: Node | null = null;

  override onEnable(): void {
    this.rows?.on(NodeEvent.SIZE_CHANGED, this.#settle, this);
    this.#settle();
  }

  override onDisable(): void {
    this.rows?.off(NodeEvent.SIZE_CHANGED, this.#settle, this);
  }

  #settle(): void {
    const view = this.rows?.parent;
    // Not the list itself: it would hang out below the window, where taps have to close the window.
    if (view) view.y = -Math.max(0, this.node.height - this.rows!.height) / 2;
  }
}
