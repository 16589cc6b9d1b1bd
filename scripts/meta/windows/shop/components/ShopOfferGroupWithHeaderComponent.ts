import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { ShopOfferGroupContent } from '../content/ShopWindowContent';
import { ShopOfferGroupComponent, type ShopOfferGroupOptions } from './ShopOfferGroupComponent';
import type { ShopOfferGroupHeaderComponent } from './ShopOfferGroupHeaderComponent';

interface Options extends ShopOfferGroupOptions {
  header?: LayoutOptions;
}

/** A group of offers, with its name and a countdown above it. */
@component('ShopOfferGroupWithHeaderComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferGroups/ShopOfferGroupWithHeaderComponent',
})
export class ShopOfferGroupWithHeaderComponent extends ShopOfferGroupComponent {
  _headerRoot: Node | null = null;
  #header: ShopOfferGroupHeaderComponent | null = null;

  override setContent(content: ShopOfferGroupContent): void {
    const { header } = this.getOptions() as Options;
    if (this._headerRoot && header) {
      this.#header = this._instantiateLayout(this._headerRoot, header, content.header);
    }
    super.setContent(content);
    if (this._layoutRoot) this.#header?.setGroupContentNode(this._layoutRoot);
  }

  /** `force` also updates the header, and draws the goods again. */
  override updateContent(content: ShopOfferGroupContent, force = false): void {
    if (force && content.header) this.#header?.setContent(content.header);
    super.updateContent(content, force);
  }

  getHeader(): ShopOfferGroupHeaderComponent | null {
    return this.#header;
  }
}
