import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import { CardRowsLayout } from './ShelvesComponent';

/** Shows a character beside a card that is alone in its window. */
@component('CompanyComponent')
export class CompanyComponent extends Component {
  /** The character, and the node that keeps room for them. */
  _companion: Node[] = [];

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.#refresh, this);
    this.#refresh();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this.#refresh, this);
  }

  #refresh(): void {
    const cards = this.getComponentsInChildren(CardRowsLayout).flatMap(({ node }) => node.children);
    for (const part of this._companion) part.active = cards.length === 1;
  }
}
