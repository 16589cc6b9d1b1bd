import { Component, component, NodeEvent } from '@quorvane/stage';

/** Scales its node down when it gets too wide for its place. */
@component('MostWidthComponent')
export class MostWidthComponent extends Component {
  /** The width of the place. */
  width = 0;

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this.fit, this);
  }

  /** Call it again when the width of the place has changed. */
  fit(): void {
    this.node.scale = Math.min(1, this.width / (this.node.width || 1));
  }
}
