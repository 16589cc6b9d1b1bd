import { BlockInput, Component, component, globalEvents, type Node } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';

/** Blocks every touch of the scene while it is on. There is only one switch: the last call counts. */
@component('inputBlocker', { requires: [BlockInput] })
export class inputBlocker extends Component {
  /** A spinner. Only calls with `showVisual` show or hide it. */
  visualNode: Node | null = null;
  blockOnLoad = false;

  override onLoad(): void {
    globalEvents.on(GameEvents.BLOCK_USER_INPUT, this.setState, this);
    this.setState(this.blockOnLoad);
  }

  get isBlocking(): boolean {
    return this.getComponent(BlockInput)?.enabled === true;
  }

  setState(isBlocked: boolean, showVisual = false): void {
    if (this.visualNode && showVisual) this.visualNode.active = isBlocked;
    const blocker = this.getComponent(BlockInput);
    if (blocker) blocker.enabled = isBlocked;
  }
}
