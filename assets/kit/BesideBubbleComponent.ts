import { Component, component, type Node } from '@quorvane/stage';

/** Carries a speaker where the speech bubble doesn't reach, and is gone where it does. */
@component('BesideBubbleComponent')
export class BesideBubbleComponent extends Component {
  bubble: Node | null = null;
  /** Of a bubble that reaches everybody. */
  whole = 0;

  override update(): void {
    this.node.opacity = (this.bubble?.width ?? 0) < this.whole ? 255 : 0;
  }
}
