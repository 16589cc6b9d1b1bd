import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Shows a node in the middle of its parent, as large as fits, without stretching it. */
@component('FitComponent')
export class FitComponent extends Component {
  #parent: Node | null = null;

  override onEnable(): void {
    this.#parent = this.node.parent;
    this.#parent?.on(NodeEvent.SIZE_CHANGED, this.#fit, this);
    this.#fit();
  }

  override onDisable(): void {
    this.#parent?.off(NodeEvent.SIZE_CHANGED, this.#fit, this);
  }

  #fit(): void {
    const { node } = this;
    if (!this.#parent || !node.width || !node.height) return;
    const { width, height, anchorX, anchorY } = this.#parent;
    // Until the parent is laid out. With a scale of 0, no place inside could be found.
    if (!width || !height) return;
    node.scale = Math.min(width / node.width, height / node.height);
    node.setPosition((0.5 - anchorX) * width, (0.5 - anchorY) * height);
  }
}
