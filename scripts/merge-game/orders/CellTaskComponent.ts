import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** On while the item is seen to be a part of a shown order. The board's views switch it. */
export class CellTaskComponent extends Component {
  static override readonly KEY: ComponentKey<CellTaskComponent> = 'cellTask';

  override enable = false;
}
