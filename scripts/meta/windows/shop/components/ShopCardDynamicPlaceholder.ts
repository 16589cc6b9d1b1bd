// Not used yet.

import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { AlignNodeToContentSize } from '../../../components/AlignNodeToContentSize';

export interface DynamicLayoutOptions extends LayoutOptions {
  /** Makes the layout as high as its highest child. The next option is for the width. */
  alignChildHeight?: boolean;
  alignChildWidth?: boolean;
}

/** A placeholder that takes the size of its content. */
@component('ShopCardDynamicPlaceholder', {
  requires: [AlignNodeToContentSize],
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/ShopCardDynamicPlaceholder',
})
export class ShopCardDynamicPlaceholder extends WindowLayoutComponent {
  override initialize(options: DynamicLayoutOptions = {}): void {
    super.initialize(options);
    followChildren(this, options);
  }
}

export function followChildren(layout: WindowLayoutComponent, options: DynamicLayoutOptions): void {
  const { alignChildHeight = true, alignChildWidth = true } = options;
  const size = layout.getComponent(AlignNodeToContentSize);
  if (!size) return;
  Object.assign(size, { isAlignHeight: alignChildHeight, isAlignWidth: alignChildWidth });
  size.enabled = alignChildHeight || alignChildWidth;
}
