import { Component, component, input, NodeEvent } from '@quorvane/stage';

/** Changes the mouse cursor over its node to a pointer, while enabled. */
@component('cursorPointer')
export class cursorPointer extends Component {
  override onEnable(): void {
    this.node.on(NodeEvent.MOUSE_ENTER, this.enter, this);
    this.node.on(NodeEvent.MOUSE_LEAVE, this.leave, this);
  }

  override onDisable(): void {
    this.node.offOwner(this);
    this.leave();
  }

  private enter(): void {
    input.cursor = 'pointer';
  }

  private leave(): void {
    input.cursor = 'auto';
  }
}
