import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** The item is never offered for sale. */
export class SellingDisabledComponent extends Component {
  static override readonly KEY: ComponentKey<SellingDisabledComponent> = 'sellingDisabled';
}
