import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** Keeps the item from ever being offered for sale. */
export class SellingDisabledComponent extends Component {
  static override readonly KEY: ComponentKey<SellingDisabledComponent> = 'sellingDisabled';
}
