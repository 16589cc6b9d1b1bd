import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Makes its node as wide as its widest child, and as high as its highest. */
@component('AlignNodeToContentSize', { menu: 'Ruzid/Common/Components/AlignNodeToContentSize' })
export class AlignNodeToContentSize extends Component {
  isAlignWidth = true;
  isAlignHeight = true;

  override onEnable(): void {
    this.node.on(NodeEvent.CHILD_ADDED, this.#added, this);
    // The size stays as it is until another child changes or is added.
    this.node.on(NodeEvent.CHILD_REMOVED, this.#unfollow, this);
    for (const child of this.node.children) this.#follow(child);
    this.#align();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.CHILD_ADDED, this.#added, this);
    this.node.off(NodeEvent.CHILD_REMOVED, this.#unfollow, this);
    for (const child of this.node.children) this.#unfollow(child);
  }

  #added(child: Node): void {
    this.#follow(child);
    this.#align();
  }

  #follow(child: Node): void {
    child.on(NodeEvent.SIZE_CHANGED, this.#align, this);
    child.on(NodeEvent.SCALE_CHANGED, this.#align, this);
  }

  #unfollow(child: Node): void {
    child.off(NodeEvent.SIZE_CHANGED, this.#align, this);
    child.off(NodeEvent.SCALE_CHANGED, this.#align, this);
  }

  #align(): void {
    const { children } = this.node;
    if (this.isAlignWidth) this.node.width = Math.max(0, ...children.map((c) => c.width * c.scaleX));
    if (this.isAlignHeight) this.node.height = Math.max(0, ...children.map((c) => c.height * c.scaleY));
  }
}
