import { Component, component, type Node, NodeEvent, Sprite } from '@quorvane/stage';

/** Makes a picture fill its parent without stretching it; the excess hangs over the edges. */
@component('CoverComponent', { requires: [Sprite] })
export class CoverComponent extends Component {
  #parent: Node | null = null;

  override onEnable(): void {
    this.#parent = this.node.parent;
    this.#parent?.on(NodeEvent.SIZE_CHANGED, this.#cover, this);
    this.#cover();
  }

  override onDisable(): void {
    this.#parent?.off(NodeEvent.SIZE_CHANGED, this.#cover, this);
  }

  #cover(): void {
    const picture = this.getComponent(Sprite)?.spriteFrame?.originalSize;
    const parent = this.#parent;
    if (!picture || !parent) return;
    const scale = Math.max(parent.width / picture.width, parent.height / picture.height);
    this.node.setSize(picture.width * scale, picture.height * scale);
  }
}
