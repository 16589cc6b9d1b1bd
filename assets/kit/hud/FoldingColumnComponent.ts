import { Component, component } from '@quorvane/stage';

/** Makes its node wide enough for a grid in it to stay within the height of the screen. */
@component('FoldingColumnComponent')
export class FoldingColumnComponent extends Component {
  /** The space above the first row and below the last one. */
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
