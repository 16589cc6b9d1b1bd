import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Lies behind a label and is always a little larger. Not used yet. */
@component('labelBackground')
export class labelBackground extends Component {
  targetLabel: Node | null = null;
  paddingHorizontal = 0;
  paddingVertical = 0;

  override onLoad(): void {
    this.node.zIndex = -1;
    this.targetLabel?.on(NodeEvent.SIZE_CHANGED, this.updateSize, this);
    this.updateSize();
  }

  private updateSize(): void {
    if (!this.targetLabel) return;
    const { width, height } = this.targetLabel;
    this.node.setSize(width + 2 * this.paddingHorizontal, height + 2 * this.paddingVertical);
  }
}
