import { Component, component, NodeEvent, Sprite, type Vec2, vec2 } from '@quorvane/stage';

/** A picture that grows a little under the mouse. Not used yet. */
@component('scaleSpriteByHoverComponent', {
  requires: [Sprite],
  menu: 'Hover/ScaleSpriteByHoverComponent',
})
export class scaleSpriteByHoverComponent extends Component {
  /** The node's scale under the mouse, whatever it was before. */
  _targetScale: Vec2 = vec2(1.05, 1.05);
  #scale = 1;

  override onLoad(): void {
    this.#scale = this.node.scale;
    this.node.on(
      NodeEvent.MOUSE_ENTER,
      () => this.node.setScale(this._targetScale.x, this._targetScale.y),
      this,
    );
    this.node.on(NodeEvent.MOUSE_LEAVE, () => this.node.setScale(this.#scale), this);
  }
}
