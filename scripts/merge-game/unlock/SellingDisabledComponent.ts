import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** Keeps the player from selling the item. No item has it yet. */
export class SellingDisabledComponent extends Component {
  static override readonly KEY: ComponentKey<SellingDisabledComponent> = 'sellingDisabled';
}
