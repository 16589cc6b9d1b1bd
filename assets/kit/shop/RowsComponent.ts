import { Component, component, NodeEvent } from '@quorvane/stage';

/** Spreads what is shown of its children over rows that are as long as each other, each in the middle. */
@component('RowsComponent')
export class RowsComponent extends Component {
  columns = 2;
  spacing = 12;
  /** Gives the node the size of all rows. */
  resizes = false;

  override onEnable(): void {
    for (const child of this.node.children) child.on(NodeEvent.ACTIVE_CHANGED, this.#spread, this);
    this.node.on(NodeEvent.CHILD_ADDED, this.#spread, this);
    this.#spread();
  }

  override onDisable(): void {
    for (const child of this.node.children) child.off(NodeEvent.ACTIVE_CHANGED, this.#spread, this);
    this.node.off(NodeEvent.CHILD_ADDED, this.#spread, this);
  }

  #spread(): void {
    const shown = this.node.children.filter((child) => child.active);
    const rows = Math.ceil(shown.length / this.columns);
    const length = Math.ceil(shown.length / rows);
    for (const [index, child] of shown.entries()) {
      const row = Math.floor(index / length);
      const inRow = Math.min(length, shown.length - row * length);
      const x = (index % length) - (inRow - 1) / 2;
      const y = (rows - 1) / 2 - row;
      child.setPosition(x * (child.width + this.spacing), y * (child.height + this.spacing));
    }
    const [first] = shown;
    if (!this.resizes || !first) return;
    this.node.setSize(length * (first.width + this.spacing), rows * (first.height + this.spacing));
  }
}
