import { Component, component, NodeEvent, Sprite } from '@quorvane/stage';
import { visible } from './pieces';

/** Shows the picture that is added to its node as large as the node, without the picture's empty margins. */
@component('FitPicture')
export class FitPicture extends Component {
  override onLoad(): void {
    this.node.on(NodeEvent.CHILD_ADDED, this.#fit, this);
    this.#fit();
  }

  override onDestroy(): void {
    this.node.off(NodeEvent.CHILD_ADDED, this.#fit, this);
  }

  #fit(): void {
    const [shown] = this.node.children;
    const image = shown?.getComponentInChildren(Sprite)?.node;
    const frame = image?.getComponent(Sprite)?.spriteFrame;
    if (!shown || !image || !frame) return;
    const seen = visible(frame);
    // The sprite may be on a child of the added node, with a scale of its own.
    const own = image === shown ? 1 : image.scaleX;
    const scale = Math.min(this.node.width / seen.width, this.node.height / seen.height) / own;
    shown.scale = scale;
    const middle = { x: seen.x * own, y: seen.y * own };
    if (image !== shown) Object.assign(middle, { x: middle.x + image.x, y: middle.y + image.y });
    shown.setPosition(-middle.x * scale, -middle.y * scale);
  }
}
