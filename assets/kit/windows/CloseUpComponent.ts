import { ButtonControlComponent, WindowComponent } from '@quorvane/playrig';
import { Component, component, type Node } from '@quorvane/stage';

/** Makes its window lower by the height of a row of buttons while none of them is shown. */
@component('CloseUpComponent')
export class CloseUpComponent extends Component {
  _row: Node | null = null;
  /** The height of the row. */
  height = 0;
  #isClosed = false;

  override update(): void {
    const buttons = this._row?.getComponentsInChildren(ButtonControlComponent) ?? [];
    const isClosed = !buttons.some(({ node }) => node.active);
    if (isClosed === this.#isClosed) return;
    this.#isClosed = isClosed;
    let window = this.node.parent;
    while (window && !window.getComponent(WindowComponent)) window = window.parent;
    if (window) window.height += isClosed ? -this.height : this.height;
  }
}
