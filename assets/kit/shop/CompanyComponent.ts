import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import { CardRowsLayout } from './ShelvesComponent';

/** Shows somebody beside a card that is alone in its window. */
@component('CompanyComponent')
export class CompanyComponent extends Component {
  /** The person, and the node that keeps room for them. */
  _companion: Node[] = [];

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.#look, this);
    this.#look();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this.#look, this);
  }

  #look(): void {
    const cards = this.getComponentsInChildren(CardRowsLayout).flatMap(({ node }) => node.children);
    for (const part of this._companion) part.active = cards.length === 1;
  }
}
