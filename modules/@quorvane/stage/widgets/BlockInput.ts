import { Component, component } from '../nodes';
import { onJoined } from './fields';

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

  override onDestroy(): void {
    this.node.blocksInput = false;
  }

  apply(): void {
    if (this.node) this.node.blocksInput = this.enabled;
  }
}

onJoined(BlockInput, (blocker) => blocker.apply());
