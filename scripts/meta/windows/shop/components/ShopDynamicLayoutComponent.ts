import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, Layout } from '@quorvane/stage';
import { AlignNodeToContentSize } from '../../../components/AlignNodeToContentSize';
import { type DynamicLayoutOptions, followChildren } from './ShopCardDynamicPlaceholder';

interface Options extends DynamicLayoutOptions {
  /** In both directions. */
  spacing?: number | null;
}

/** Lines up its content and takes its size. Not used yet. */
@component('ShopDynamicLayoutComponent', {
  requires: [AlignNodeToContentSize, Layout],
  menu: 'Ruzid/Common/Windows/Layouts/Shop/ShopDynamicLayoutComponent',
})
export class ShopDynamicLayoutComponent extends WindowLayoutComponent {
  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { spacing } = options;
    const layout = this.getComponent(Layout);
    if (layout && typeof spacing === 'number')
      Object.assign(layout, { spacingX: spacing, spacingY: spacing });
    followChildren(this, options);
  }
}
