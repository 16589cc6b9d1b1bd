import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type ScrollView } from '@quorvane/stage';
import type { ToysContent } from './ToyShopContent';

/** The cards of one group in a row. */
@component('ToyShopItemsContainerComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ToyShop/ToyShopItemsContainerComponent',
})
export class ToyShopItemsContainerComponent extends WindowLayoutComponent {
  _root: Node | null = null;
  _scrollView: ScrollView | null = null;

  override setContent({ bigCards, items }: ToysContent): void {
    const { item, itemBig } = this.getOptions() as { item?: LayoutOptions; itemBig?: LayoutOptions };
    const card = bigCards ? itemBig : item;
    if (!this._root || !card) return;
    this._clearRoot(this._root);
    for (const content of items) this._instantiateLayout(this._root, card, content);
    // The row has its new length from the next frame on.
    this.scheduleOnce(() => {
      this._scrollView?.stopScroll();
      this._scrollView?.scrollToLeft();
    }, 0);
  }
}
