import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import { rowsThatFit } from '../rowsThatFit';

const GAP = 22;
/** The distance between the places and the one that is for sale. */
const SALE_GAP = 70;
const MAX_SCALE = 1.45;
const MARGIN = 14;

/**
 * The places of a bag in rows, as large as fits. The one for sale stands apart, so that nobody takes it for
 * an empty one, and stays in sight while the others are scrolled.
 */
@component('BagRowsComponent')
export class BagRowsComponent extends Component {
  /** The name of the node that a place shows while it is for sale. */
  _sale = 'buy';
  /** The size of the area in which the list can be seen. */
  _width = 0;
  _height = 0;

  override onEnable(): void {
    this.node.on(NodeEvent.CHILD_ADDED, this.#added, this);
    this.node.on(NodeEvent.CHILD_REMOVED, this.#removed, this);
    this.node.on(NodeEvent.POSITION_CHANGED, this.#keepInSight, this);
    for (const card of this.node.children) this.#added(card);
  }

  override onDisable(): void {
    this.node.off(NodeEvent.CHILD_ADDED, this.#added, this);
    this.node.off(NodeEvent.CHILD_REMOVED, this.#removed, this);
    this.node.off(NodeEvent.POSITION_CHANGED, this.#keepInSight, this);
    for (const card of this.node.children) this.#forget(card);
  }

  #added(card: Node): void {
    card.child(this._sale)?.on(NodeEvent.ACTIVE_CHANGED, this.#spread, this);
    this.#spread();
  }

  #removed(card: Node): void {
    this.#forget(card);
    this.#spread();
  }

  #forget(card: Node): void {
    card.child(this._sale)?.off(NodeEvent.ACTIVE_CHANGED, this.#spread, this);
  }

  #spread(): void {
    const places = this.node.children.filter((card) => !this.#isForSale(card));
    const sale = this.node.children.find(this.#isForSale, this);
    const [first] = places;
    if (!first) return;
    const saleSize = sale ? sale.width * MAX_SCALE : 0;
    const saleWidth = sale ? saleSize + SALE_GAP : 0;
    const { length, scale } = this.#fit(places.length, first, this._width - saleWidth);
    const rows = Math.ceil(places.length / length);
    const size = first.width * scale;
    const step = size + GAP * scale;
    const height = Math.max(saleSize, rows * step - GAP * scale) + 2 * MARGIN;
    this.node.setSize(this._width, height);
    const firstX = (size - (length * step - GAP * scale) - saleWidth) / 2;
    const lastRowY = (size - (rows * step - GAP * scale) - height) / 2;
    for (const [index, card] of places.entries()) {
      card.scale = scale;
      const rowsBelow = rows - 1 - Math.floor(index / length);
      card.setPosition(firstX + (index % length) * step, lastRowY + rowsBelow * step);
    }
    if (!sale) return;
    sale.scale = MAX_SCALE;
    sale.x = firstX + (length * step - size / 2 + SALE_GAP) - GAP * scale + saleSize / 2;
    this.#keepInSight();
  }

  #isForSale(card: Node): boolean {
    return card.child(this._sale)?.active === true;
  }

  /** Keeps the place for sale in the middle of the visible rows. */
  #keepInSight(): void {
    const sale = this.node.children.find(this.#isForSale, this);
    if (!sale) return;
    const { height, y } = this.node;
    sale.y = height > this._height ? -y : -height / 2;
  }

  /** Returns how many places stand in a row, and their scale. */
  #fit(count: number, card: Node, width: number): { length: number; scale: number } {
    const area = { width, height: this._height - 2 * MARGIN };
    const fit = rowsThatFit(count, card, area, GAP, MAX_SCALE);
    if (fit.scale >= 1) return fit;
    // The list has to scroll. Places a little smaller than usual let the upper edge of the next row be seen.
    const length = Math.ceil((width + GAP) / (card.width + GAP));
    return { length, scale: (width - 2 * MARGIN) / (length * (card.width + GAP) - GAP) };
  }
}
