import { service } from '#scripts/common/services';
import type { LegacyOfferGroupContentBuilder } from '#scripts/meta/windows/shop/content/LegacyOfferGroupContentBuilder';
import type { ShopOfferGroupContent } from '#scripts/meta/windows/shop/content/ShopWindowContent';

export type FlashSaleBuilder =
  'FlashSaleOfferGroupContentBuilder' | 'NewYearFlashSaleOfferGroupContentBuilder';

/** Knows which items are on sale in the shop, so that orders can point to the shop. */
export class FlashSale {
  /** Item ids. Higher items of a line can be made from the one on sale, so they count as well. */
  items: readonly number[] = [];
  private _builder: LegacyOfferGroupContentBuilder | null = null;
  private _content: ShopOfferGroupContent | null = null;

  /** Whether the shop had a sale at the last refresh. */
  get isOn(): boolean {
    return this._content !== null;
  }

  setBuilder(key: FlashSaleBuilder): void {
    this._builder = service(key);
  }

  /** Whether the shop sells this offer in the sale. */
  includes(id: string): boolean {
    return this._content?.layout.offers.some(({ offerId }) => offerId === id) ?? false;
  }

  /**
   * Returns false if there is no sale; the marks on the orders then stay as they are. With `cachedOnly`, the
   * shop doesn't bring its offers up to date first.
   */
  refresh(cachedOnly = false): boolean {
    if (!this._builder) return false;
    const context = service('LegacyShopWindowContextBuilder').build(cachedOnly);
    this._content = this._builder.build(this._builder.category, context);
    if (!this._content) return false;
    const offers = this._content.layout.offers.filter(({ outOfStock }) => !outOfStock);
    this.items = offers.flatMap(({ layout }) => lineFrom(Number(layout?.items[0]?.reward.mergeItemId)));
    return true;
  }
}

function lineFrom(id: number): readonly number[] {
  const line = Number.isNaN(id) ? false : service('mergeHelper').getMergeItemLine(id);
  // Some lines are listed with only their first item. If another one is on sale, its index is -1, and `slice`
  // returns that first item.
  return line ? line.slice(line.indexOf(id)) : [];
}
