import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** Enabled by the board's views while the item is shown as part of an order. */
export class CellTaskComponent extends Component {
  static override readonly KEY: ComponentKey<CellTaskComponent> = 'cellTask';

  override enable = false;
}
