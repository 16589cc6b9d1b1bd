import { Component, component, type Node } from '@quorvane/stage';

/** Full fades per second. */
const SPEED = 4;

/** Fades its node in and out with a leader that appears and disappears at once. */
@component('FadeWithComponent')
export class FadeWithComponent extends Component {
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
