import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Scales its node so that it is as large as its parent allows. */
@component('FitGroupComponent')
export class FitGroupComponent extends Component {
  /** The largest scale of the node. */
  maxScale = 1.75;
  #parent: Node | null = null;

  override onEnable(): void {
    this.#parent = this.node.parent;
    for (const node of [this.node, this.#parent]) node?.on(NodeEvent.SIZE_CHANGED, this.#fit, this);
    this.#fit();
  }

  override onDisable(): void {
    for (const node of [this.node, this.#parent]) node?.off(NodeEvent.SIZE_CHANGED, this.#fit, this);
  }

  #fit(): void {
    const { node } = this;
    if (!this.#parent || !node.width || !node.height) return;
    const { width, height } = this.#parent;
    node.scale = Math.min(this.maxScale, width / node.width, height / node.height);
  }
}
