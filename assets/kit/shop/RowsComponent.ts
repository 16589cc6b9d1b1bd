import { Component, component, NodeEvent } from '@quorvane/stage';
import { rowsThatFit } from '../rowsThatFit';

/** Arranges its visible children in centred rows. */
@component('RowsComponent')
export class RowsComponent extends Component {
  /** The most children in a row, unless `fills` is set. */
  columns = 2;
  spacing = 12;
  /** Sets the node's size to that of all rows. */
  resizes = false;
  /** The children are as large as the parent of the node allows. */
  fills = false;
  /** The largest scale of the children, if `fills` is set. */
  maxScale = 1.8;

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
    const [first] = shown;
    if (!first) return;
    const { columns, spacing } = this;
    const area = this.fills ? this.node.parent : null;
    // Rows of equal length: four children in up to three columns stand two by two.
    const evenLength = Math.ceil(shown.length / Math.ceil(shown.length / columns));
    const { length, scale } = area
      ? rowsThatFit(shown.length, first, area, spacing, this.maxScale)
      : { length: evenLength, scale: 1 };
    const rows = Math.ceil(shown.length / length);
    for (const [index, child] of shown.entries()) {
      const row = Math.floor(index / length);
      const inRow = Math.min(length, shown.length - row * length);
      const x = (index % length) - (inRow - 1) / 2;
      const y = (rows - 1) / 2 - row;
      child.setPosition(x * (child.width + spacing) * scale, y * (child.height + spacing) * scale);
      if (area) child.scale = scale;
    }
    if (!this.resizes) return;
    this.node.setSize(length * (first.width + spacing), rows * (first.height + spacing));
  }
}
