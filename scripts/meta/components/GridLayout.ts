import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Where a row is within the node's width. `#place` calculates with these numbers, and with those below. */
export enum GridLayoutAlignmentX {
  LEFT = 0,
  CENTER = 1,
  RIGHT = 2,
}

export enum GridLayoutAlignmentY {
  TOP = 0,
  CENTER = 1,
  BOTTOM = 2,
}

interface Row {
  /** The width of the children, without the spacing. */
  width: number;
  spacing: number;
  height: number;
  readonly children: Node[];
}

/** After these, the children are arranged again. Showing, hiding or resizing a child doesn't lead to it. */
const EVENTS = [
  NodeEvent.SIZE_CHANGED,
  NodeEvent.ANCHOR_CHANGED,
  NodeEvent.CHILDREN_REORDERED,
  NodeEvent.CHILD_ADDED,
  NodeEvent.CHILD_REMOVED,
];

/** Arranges the visible children in rows, with as many in each as fit. */
@component('GridLayout', { menu: 'UI-Kit/Custom/GridLayout' })
export class GridLayout extends Component {
  _alignX = GridLayoutAlignmentX.CENTER;
  /** Where a child is within the height of its row. The first row is always at the top. */
  _alignY = GridLayoutAlignmentY.TOP;
  /** Makes the node as high as its rows. */
  _changeContainerHeight = false;
  _spacingX = 0;
  _spacingY = 0;

  override onEnable(): void {
    for (const event of EVENTS) this.node.on(event, this.#layOut, this);
    this.#layOut();
  }

  override onDisable(): void {
    for (const event of EVENTS) this.node.off(event, this.#layOut, this);
  }

  updateSpacing({ x, y }: { x?: number; y?: number }): void {
    this._spacingX = x ?? this._spacingX;
    this._spacingY = y ?? this._spacingY;
    this.#layOut();
  }

  #layOut(): void {
    const rows = this.#rows();
    this.#place(rows);
    if (!this._changeContainerHeight || rows.length === 0) return;
    const gaps = (rows.length - 1) * this._spacingY;
    // A new height arranges the children once more, as they hang from the upper edge.
    this.node.height = rows.reduce((sum, { height }) => sum + height, gaps);
  }

  #rows(): Row[] {
    const rows: Row[] = [];
    for (const child of this.node.children) {
      if (!child.active) continue;
      let row = rows.at(-1);
      // The gap before the child isn't counted, so a row may be wider than the node by one gap.
      if (!row || child.width > this.node.width - row.width - row.spacing) {
        row = { width: 0, spacing: 0, height: 0, children: [] };
        rows.push(row);
      }
      row.children.push(child);
      row.width += child.width;
      row.height = Math.max(row.height, child.height);
      if (row.children.length > 1) row.spacing += this._spacingX;
    }
    return rows;
  }

  /**
   * `LEFT`, `CENTER` and `RIGHT` leave none, half or all of the free room before the row; `TOP`, `CENTER` and
   * `BOTTOM` do the same above a child that is lower than its row.
   */
  #place(rows: readonly Row[]): void {
    const { width, height, anchorX, anchorY } = this.node;
    let top = anchorY * height;
    for (const row of rows) {
      let x = (this._alignX / 2) * (width - row.width - row.spacing) - anchorX * width;
      for (const child of row.children) {
        const lower = (this._alignY / 2) * (row.height - child.height);
        child.setPosition(x + child.anchorX * child.width, top - child.anchorY * child.height - lower);
        x += child.width + this._spacingX;
      }
      top -= row.height + this._spacingY;
    }
  }
}
