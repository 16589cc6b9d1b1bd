import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** On tall screens its node is shown larger, but never smaller. */
@component('GrowToHeightComponent')
export class GrowToHeightComponent extends Component {
  most = 1.35;
  #parent: Node | null = null;

  override onEnable(): void {
    this.#parent = this.node.parent;
    this.#parent?.on(NodeEvent.SIZE_CHANGED, this.#grow, this);
    this.#grow();
  }

  override onDisable(): void {
    this.#parent?.off(NodeEvent.SIZE_CHANGED, this.#grow, this);
  }

  #grow(): void {
    const room = (this.#parent?.height ?? 0) / (this.node.height || 1);
    this.node.scale = Math.max(1, Math.min(this.most, room));
  }
}
