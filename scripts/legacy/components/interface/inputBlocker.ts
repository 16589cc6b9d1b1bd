import { BlockInput, Component, component, globalEvents, type Node } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';

/** Swallows every touch of the scene while somebody wants it. One switch: the last word counts. */
@component('inputBlocker', { requires: [BlockInput] })
export class inputBlocker extends Component {
  /** Seen while touches are blocked, for those who ask for it. */
  visualNode: Node | null = null;
  blockOnLoad = false;

  override onLoad(): void {
    globalEvents.on(GameEvents.BLOCK_USER_INPUT, this.setState, this);
    this.setState(this.blockOnLoad);
  }

  override onDestroy(): void {
    globalEvents.offOwner(this);
  }

  get isBlocking(): boolean {
    return this.getComponent(BlockInput)?.enabled === true;
  }

  setState(isBlocked: boolean, showVisual = false): void {
    if (this.visualNode && showVisual) this.visualNode.active = Boolean(isBlocked);
    const blocker = this.getComponent(BlockInput);
    if (blocker) blocker.enabled = Boolean(isBlocked);
  }
}
