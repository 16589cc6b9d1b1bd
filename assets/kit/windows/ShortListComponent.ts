import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Lowers a list whose few rows don't fill it, so that they stand in its middle. */
@component('ShortListComponent')
export class ShortListComponent extends Component {
  rows: Node | null = null;
  #yWhenFull = 0;

  override onLoad(): void {
    this.#yWhenFull = this.node.y;
  }

  override onEnable(): void {
    this.rows?.on(NodeEvent.SIZE_CHANGED, this.#settle, this);
    this.#settle();
  }

  override onDisable(): void {
    this.rows?.off(NodeEvent.SIZE_CHANGED, this.#settle, this);
  }

  #settle(): void {
    const emptyHeight = this.node.height - (this.rows?.height ?? 0);
    this.node.y = this.#yWhenFull - Math.max(0, emptyHeight) / 2;
  }
}
