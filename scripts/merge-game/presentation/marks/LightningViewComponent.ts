import { Component, component, type Node } from '@quorvane/stage';
import { ForeverActionComponent, ForeverActions } from '../toolkit/ForeverActionComponent';

/** A mark whose icon, and the item under it, move on and on while it is shown. */
@component('LightningViewComponent', { menu: 'MergeGame/LightningViewComponent' })
export class LightningViewComponent extends Component {
  /** Seconds of one pass. */
  _duration = 1.36;
  icon: ForeverActionComponent | null = null;
  /** Whether the item itself pulses as well. */
  pulseEntityBody = true;
  protected readonly _pulseAnimation: ForeverActions = ForeverActions.bounce;
  #pulse: ForeverActionComponent | null = null;

  setPulseNode(node: Node | null | undefined): void {
    if (!node) return;
    this.#pulse = node.getComponent(ForeverActionComponent) ?? node.addComponent(ForeverActionComponent);
    this.#pulse.anims = [this._pulseAnimation];
  }

  show(): void {
    this.node.active = true;
    for (const part of this.#parts) part.runLoopAnim(this._duration);
  }

  hide(): void {
    for (const part of this.#parts) part.stopLoopAnim();
    this.node.active = false;
  }

  get #parts(): ForeverActionComponent[] {
    return [this.icon, this.#pulse].filter((part) => part?.node?.isValid) as ForeverActionComponent[];
  }
}
