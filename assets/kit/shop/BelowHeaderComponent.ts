import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Places a header above the cards, and keeps its node as large as both together. */
@component('BelowHeaderComponent')
export class BelowHeaderComponent extends Component {
  _header: Node | null = null;
  _cards: Node | null = null;

  override onLoad(): void {
    for (const part of [this._header, this._cards]) part?.on(NodeEvent.SIZE_CHANGED, this.#follow, this);
    this.#follow();
  }

  #follow(): void {
    const [header, cards] = [this._header, this._cards];
    if (!header || !cards) return;
    header.y = cards.height / 2;
    cards.y = -header.height / 2;
    this.node.setSize(Math.max(header.width, cards.width), header.height + cards.height);
  }
}
