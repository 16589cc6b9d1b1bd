import { Component, component, Label, NodeEvent } from '@quorvane/stage';

/** Shrinks a label's letters if its text is wider than `_targetWidth`. Not used yet. */
@component('LabelOverflowWidth', { menu: 'Ruzid/Common/Components/LabelOverflowWidth' })
export class LabelOverflowWidth extends Component {
  _targetWidth = 100;

  override onLoad(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.#limit, this);
    this.#limit();
  }

  #limit(): void {
    if (!this.getComponent(Label) || this.node.width <= this._targetWidth) return;
    this.node.width = this._targetWidth;
    // Waits until the label has set its own size.
    this.scheduleOnce(this.#shrink);
  }

  #shrink(): void {
    const label = this.getComponent(Label);
    if (!label) return;
    label.overflow = 'shrink';
    this.node.width = Math.min(this.node.width, this._targetWidth);
  }
}
