import { isPlainRecord } from '@quorvane/corebits';
import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { getByPath } from '#scripts/configs/paths';
import type { HoldersMapComponent } from '../../../components/HoldersMapComponent';
import type { ShopOfferGroupContent, StaticItemContent } from '../content/ShopWindowContent';
import type { ShopOfferCardComponent } from './ShopOfferCardComponent';
import type { ShopOfferGroupLayoutComponent } from './ShopOfferGroupLayoutComponent';

export interface ShopOfferGroupOptions extends LayoutOptions {
  /** Decorations, keyed by their place in `_staticItemHolders`. A text is the address of a prefab. */
  staticItems?: Readonly<Record<string, string | LayoutOptions>>;
  layout?: LayoutOptions;
}

/** One group of offers in a window of the shop. */
@component('ShopOfferGroupComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferGroups/ShopOfferGroupComponent',
})
export class ShopOfferGroupComponent extends WindowLayoutComponent {
  _layoutRoot: Node | null = null;
  _staticItemHolders: HoldersMapComponent | null = null;
  #cards: ShopOfferGroupLayoutComponent | null = null;

  override setContent(content: ShopOfferGroupContent): void {
    const { staticItems, layout } = this.getOptions() as ShopOfferGroupOptions;
    if (staticItems) this._staticItemHolders?.instantiateItems(staticItems, this.window);
    const offerDecorations = Object.entries(content.staticItemsFromBuilder ?? {}).flatMap(([key, item]) => {
      const options = this.#findItem(item);
      return options ? [[key, { ...options, ...item.options }] as const] : [];
    });
    this._staticItemHolders?.instantiateItems(Object.fromEntries(offerDecorations), this.window);
    if (content.characterOverride) this.window?.getLayout('character')?.setContent(content.characterOverride);
    if (!this._layoutRoot || !layout) return;
    this.#cards = this._instantiateLayout(this._layoutRoot, layout, content.layout);
  }

  updateContent(content: ShopOfferGroupContent, force = false): void {
    this.#cards?.updateContent(content.layout, force);
  }

  getOffer(offerId: string): ShopOfferCardComponent | undefined {
    return this.#cards?.getOffer(offerId);
  }

  getOfferIds(): string[] {
    return this.#cards?.getOfferIds() ?? [];
  }

  getOffers(): ShopOfferCardComponent[] {
    return this.getOfferIds().flatMap((id) => this.getOffer(id) ?? []);
  }

  #findItem({ prefabPath, prefabDefault }: StaticItemContent): LayoutOptions | undefined {
    const found = [prefabPath, prefabDefault].map((path) => path && getByPath(this.getOptions(), path));
    return found.find((options) => isPlainRecord(options)) as LayoutOptions | undefined;
  }
}
