import { Component, component } from '../nodes';

/** While enabled, nothing behind its node gets touches or mouse events. */
@component('BlockInput')
export class BlockInput extends Component {
  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(value: boolean) {
    super.enabled = value;
    this.apply();
  }

  override $joined(): void {
    this.apply();
  }

  override onDestroy(): void {
    this.node.blocksInput = false;
  }

  private apply(): void {
    if (this.node) this.node.blocksInput = this.enabled;
  }
}
