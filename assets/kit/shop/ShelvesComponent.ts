import { Component, component, Layout, type Node, NodeEvent } from '@quorvane/stage';

/** All groups of the shop, as high as their parent, the wall. On a high wall, cards hang in two rows. */
@component('ShelvesComponent')
export class ShelvesComponent extends Component {
  /** The height of what a group has above its cards. */
  headerHeight = 0;
  /** The height of a row of cards. */
  rowHeight = 0;
  /** How many rows of cards fit now. */
  rows = 1;
  /** Gets larger when there are two rows, as the whole shelf is scaled down then. */
  _shopkeeper: Node | null = null;
  /** The size of `_shopkeeper` beside a single row. */
  #shopkeeperSize = { width: 0, height: 0 };
  #wall: Node | null = null;

  override onLoad(): void {
    if (this._shopkeeper) this.#shopkeeperSize = this._shopkeeper.size;
  }

  override onEnable(): void {
    this.#wall = this.node.parent;
    this.#wall?.on(NodeEvent.SIZE_CHANGED, this.#fill, this);
    this.#fill();
  }

  override onDisable(): void {
    this.#wall?.off(NodeEvent.SIZE_CHANGED, this.#fill, this);
  }

  #fill(): void {
    const { node } = this;
    const wallHeight = this.#wall?.height ?? 0;
    // Two rows of smaller cards are better than one of giant ones.
    this.rows = wallHeight > 1.2 * (this.headerHeight + this.rowHeight) ? 2 : 1;
    node.height = this.headerHeight + this.rows * this.rowHeight;
    node.scale = wallHeight / node.height || 1;
    const zoom = this.rows === 1 ? 1 : 1.34;
    this._shopkeeper?.setSize(this.#shopkeeperSize.width * zoom, this.#shopkeeperSize.height * zoom);
    // Makes them arrange their cards again.
    for (const cards of node.getComponentsInChildren(CardRowsLayout)) cards.fieldChanged();
  }
}

/** Cards side by side, in as many rows as the shelves around them have. */
@component('CardRowsLayout')
export class CardRowsLayout extends Layout {
  /** The height of a row. */
  height = 0;

  override refresh(): void {
    const { height, node, spacingX } = this;
    const cards = node.children.filter((card) => card.active);
    const rows = this.#countRows();
    const length = Math.ceil(cards.length / rows);
    const lines = [cards.slice(0, length), cards.slice(length)].filter((line) => line.length > 0);
    const widths = lines.map((line) => line.reduce((sum, card) => sum + card.width + spacingX, -spacingX));
    for (const [index, line] of lines.entries()) {
      let x = -widths[index]! / 2;
      for (const card of line) {
        card.setPosition(x + card.width / 2, ((lines.length - 1) / 2 - index) * height);
        x += card.width + spacingX;
      }
    }
    node.setSize(Math.max(0, ...widths), rows * height);
  }

  #countRows(): number {
    for (let at = this.node.parent; at; at = at.parent) {
      const shelves = at.getComponent(ShelvesComponent);
      if (shelves) return shelves.rows;
    }
    return 1;
  }
}
