import { Component, component, NodeEvent, Sprite } from '@quorvane/stage';
import { visible } from './pieces';

/** Shows the picture that is added to its node as large as fits, without the picture's empty margins. */
@component('FitPicture')
export class FitPicture extends Component {
  override onLoad(): void {
    this.node.on(NodeEvent.CHILD_ADDED, this.#fit, this);
    this.#fit();
  }

  #fit(): void {
    const [added] = this.node.children;
    const image = added?.getComponentInChildren(Sprite)?.node;
    const frame = image?.getComponent(Sprite)?.spriteFrame;
    if (!added || !image || !frame) return;
    const part = visible(frame);
    // The sprite may be on a child of the added node, with a scale of its own.
    const imageScale = image === added ? 1 : image.scaleX;
    const scale = Math.min(this.node.width / part.width, this.node.height / part.height) / imageScale;
    added.scale = scale;
    const middle = { x: part.x * imageScale, y: part.y * imageScale };
    if (image !== added) Object.assign(middle, { x: middle.x + image.x, y: middle.y + image.y });
    added.setPosition(-middle.x * scale, -middle.y * scale);
  }
}
