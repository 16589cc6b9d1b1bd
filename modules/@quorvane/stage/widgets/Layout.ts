import { NodeEvent } from '../events';
import { Component, component, type Node } from '../nodes';
import { watched } from './fields';
import { markLayout } from './layoutStep';

export type LayoutType = 'none' | 'row' | 'column' | 'grid';
export type LayoutResize = 'none' | 'container';

const OWN_EVENTS = [NodeEvent.CHILDREN_REORDERED, NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED];
const CHILD_EVENTS = [NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED, NodeEvent.ACTIVE_CHANGED];

/**
 * Lines up its node's active children by their unscaled sizes. Changes only mark it: it runs once at
 * the frame's layout step, so callers can change a text and then listen for the new size.
 */
@component('Layout')
export class Layout extends Component {
  /** A row leaves every y as it is, a column every x. */
  @watched type: LayoutType = 'none';
  /** `container` fits the node's width to a row, or its height to a column or a grid. */
  @watched resize: LayoutResize = 'none';
  @watched paddingLeft = 0;
  @watched paddingRight = 0;
  @watched paddingTop = 0;
  @watched paddingBottom = 0;
  @watched spacingX = 0;
  @watched spacingY = 0;
  /** A child in a column takes less space while it is scaled down, so that the others move up smoothly. */
  @watched followsScale = false;
  /** Whether it is resizing its node itself, which must not mark it again. */
  #sizing = false;

  override onEnable(): void {
    this.node.on(NodeEvent.CHILD_ADDED, this.childAdded, this);
    this.node.on(NodeEvent.CHILD_REMOVED, this.childRemoved, this);
    for (const event of OWN_EVENTS) this.node.on(event, this.ownChanged, this);
    for (const child of this.node.children) this.childAdded(child);
    this.fieldChanged();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.CHILD_ADDED, this.childAdded, this);
    this.node.off(NodeEvent.CHILD_REMOVED, this.childRemoved, this);
    for (const event of OWN_EVENTS) this.node.off(event, this.ownChanged, this);
    for (const child of this.node.children) this.childRemoved(child);
  }

  fieldChanged(): void {
    if (this.isRunning) markLayout(this);
  }

  private ownChanged(): void {
    if (!this.#sizing) this.fieldChanged();
  }

  /** Runs immediately, even while detached. Inner layouts go first, because their sizes count here. */
  refresh(): void {
    if (!this.enabled || this.type === 'none' || !this.node) return;
    const children = this.node.children.filter((child) => child.active);
    for (const child of children) child.getComponent(Layout)?.refresh();
    if (this.type === 'row') this.layRow(children);
    else if (this.type === 'column') this.layColumn(children);
    else this.layGrid(children);
  }

  private layRow(children: readonly Node[]): void {
    const { node, spacingX } = this;
    const width =
      this.resize === 'container'
        ? this.paddingLeft + lengthOf(children, 'width', spacingX) + this.paddingRight
        : node.width;
    let x = this.paddingLeft - node.anchorX * width;
    for (const child of children) {
      child.x = x + child.anchorX * child.width;
      x += child.width + spacingX;
    }
    this.setSize(width, node.height);
  }

  private layColumn(children: readonly Node[]): void {
    const { node, spacingY } = this;
    const shareOf = ({ scaleY }: Node): number => (this.followsScale ? scaleY : 1);
    const saved = children.reduce((sum, child) => sum + (1 - shareOf(child)) * (child.height + spacingY), 0);
    const length = Math.max(0, lengthOf(children, 'height', spacingY) - saved);
    const height = this.resize === 'container' ? this.paddingTop + length + this.paddingBottom : node.height;
    let y = (1 - node.anchorY) * height - this.paddingTop;
    for (const child of children) {
      const share = shareOf(child);
      child.y = y - (1 - child.anchorY) * child.height * share;
      y -= (child.height + spacingY) * share;
    }
    this.setSize(node.width, height);
  }

  private layGrid(children: readonly Node[]): void {
    const { node, spacingX, spacingY } = this;
    const rows = this.rowsOf(children);
    const heights = rows.map((row) => Math.max(...row.map((child) => child.height)));
    const gaps = Math.max(0, rows.length - 1) * spacingY;
    const height =
      this.resize === 'container'
        ? heights.reduce((sum, row) => sum + row, this.paddingTop + gaps + this.paddingBottom)
        : node.height;
    let y = (1 - node.anchorY) * height - this.paddingTop;
    rows.forEach((row, i) => {
      let x = this.paddingLeft - node.anchorX * node.width;
      for (const child of row) {
        child.setPosition(x + child.anchorX * child.width, y - (1 - child.anchorY) * child.height);
        x += child.width + spacingX;
      }
      y -= heights[i] + spacingY;
    });
    this.setSize(node.width, height);
  }

  /** Called last, so that listeners for the new size find everything in its place. */
  private setSize(width: number, height: number): void {
    this.#sizing = true;
    this.node.setSize(width, height);
    this.#sizing = false;
  }

  private rowsOf(children: readonly Node[]): Node[][] {
    const freeWidth = this.node.width - this.paddingLeft - this.paddingRight;
    const rows: Node[][] = [];
    let used = 0;
    for (const child of children) {
      const needed = used + this.spacingX + child.width;
      if (rows.length > 0 && needed <= freeWidth + 1e-6) {
        rows.at(-1)!.push(child);
        used = needed;
      } else {
        rows.push([child]);
        used = child.width;
      }
    }
    return rows;
  }

  private childAdded(child: Node): void {
    for (const event of CHILD_EVENTS) child.on(event, this.fieldChanged, this);
    if (this.followsScale) child.on(NodeEvent.SCALE_CHANGED, this.fieldChanged, this);
    this.fieldChanged();
  }
  private childRemoved(child: Node): void {
    for (const event of [...CHILD_EVENTS, NodeEvent.SCALE_CHANGED]) child.off(event, this.fieldChanged, this);
    this.fieldChanged();
  }
}

function lengthOf(children: readonly Node[], side: 'width' | 'height', spacing: number): number {
  const gaps = Math.max(0, children.length - 1) * spacing;
  return children.reduce((sum, child) => sum + child[side], gaps);
}
