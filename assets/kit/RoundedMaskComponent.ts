import { Component, component, Mask, NodeEvent } from '@quorvane/stage';

/** Clips the node's content to its box, which has round corners. */
@component('RoundedMaskComponent')
export class RoundedMaskComponent extends Component {
  radius = 30;

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.#cut, this);
    this.#cut();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this.#cut, this);
  }

  #cut(): void {
    const mask = this.getComponent(Mask) ?? this.node.addComponent(Mask);
    mask.type = 'drawn';
    const { x, y, width, height } = this.node.ownBox();
    mask.graphics.clear();
    mask.graphics.roundRect(x, y, width, height, this.radius).fill();
  }
}
