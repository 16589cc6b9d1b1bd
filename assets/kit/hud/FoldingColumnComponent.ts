import { Component, component } from '@quorvane/stage';

/** Makes its node so wide that a grid in it reaches no further down than the screen allows. */
@component('FoldingColumnComponent')
export class FoldingColumnComponent extends Component {
  /** Above the first row and below the last one. */
  _taken = 0;
  _columnWidth = 0;
  _rowHeight = 0;

  override update(): void {
    const { parent: screen } = this.node;
    if (!screen) return;
    const rows = Math.max(1, Math.floor((screen.height - this._taken) / this._rowHeight));
    const count = this.node.children.filter(({ active }) => active).length;
    const width = Math.max(1, Math.ceil(count / rows)) * this._columnWidth;
    if (this.node.width !== width) this.node.width = width;
  }
}
