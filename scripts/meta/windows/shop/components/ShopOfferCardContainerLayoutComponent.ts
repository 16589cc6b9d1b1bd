import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import {
  type ShopCardItems,
  ShopOfferCardLayoutComponent,
  type ShopOfferCardLayoutOptions,
} from './ShopOfferCardLayoutComponent';

interface Options extends ShopOfferCardLayoutOptions {
  /** The place of one item. */
  container?: LayoutOptions;
}

/** A card of the shop that makes a place for each item of its offer. Not used yet. */
@component('ShopOfferCardContainerLayoutComponent', {
  menu: 'Windows/Shop/ShopOfferCardContainerLayoutComponent',
})
export class ShopOfferCardContainerLayoutComponent extends ShopOfferCardLayoutComponent {
  _container: Node | null = null;

  override setContent(content: ShopCardItems): void {
    const { container } = this.getOptions() as Options;
    const root = this._container;
    if (root && container)
      this._holders = content.items.map(() => this._instantiateLayout(root, container).node);
    super.setContent(content);
  }
}
