import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import { CardRowsLayout } from './ShelvesComponent';

/** A single card doesn't hang alone in its window: somebody shows it. */
@component('CompanyComponent')
export class CompanyComponent extends Component {
  /** Who it is, and what keeps room for him. */
  _somebody: Node[] = [];

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.#look, this);
    this.#look();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this.#look, this);
  }

  #look(): void {
    const cards = this.getComponentsInChildren(CardRowsLayout).flatMap(({ node }) => node.children);
    for (const part of this._somebody) part.active = cards.length === 1;
  }
}
