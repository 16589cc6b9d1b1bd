import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** Enabled by the board's views while the item bears the mark that an order needs it. */
export class CellTaskComponent extends Component {
  static override readonly KEY: ComponentKey<CellTaskComponent> = 'cellTask';

  override enable = false;
}
