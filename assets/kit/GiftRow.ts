import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** A row of gifts. Hides the shadow of a gift that flies away. */
@component('GiftRow')
export class GiftRow extends Component {
  override onLoad(): void {
    this.node.on(NodeEvent.CHILD_REMOVED, this.#hideShadow, this);
  }

  #hideShadow(gift: Node): void {
    const shadow = gift.child('shadow');
    if (shadow) shadow.active = false;
  }
}
