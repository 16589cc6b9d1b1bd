import { Component, component, type Node } from '@quorvane/stage';

/** Full fades per second. */
const SPEED = 4;

/** Fades its node in while another one can be seen, and out while it can't. */
@component('FadeWithComponent')
export class FadeWithComponent extends Component {
  /** The other node. It counts as hidden while its opacity, or that of its parent, is 0. */
  _leader: Node | null = null;

  override onEnable(): void {
    this.node.opacity = 0;
  }

  override update(dt: number): void {
    const isSeen = this._leader !== null && this._leader.opacity > 0 && this._leader.parent?.opacity !== 0;
    const step = (isSeen ? SPEED : -SPEED) * 255 * dt;
    this.node.opacity = Math.min(255, Math.max(0, this.node.opacity + step));
  }
}
