import { deepMerge } from '@quorvane/corebits';
import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, Layout, type Node } from '@quorvane/stage';
import type { ShopOfferCardContent } from '../content/ShopWindowContent';
import type { ShopOfferCardComponent } from './ShopOfferCardComponent';

export interface OffersContent {
  offers: readonly ShopOfferCardContent[];
}

export interface ShopOfferGroupLayoutOptions extends LayoutOptions {
  defaultCard?: LayoutOptions;
  /** By offer, laid over the default. */
  cards?: Readonly<Record<string, LayoutOptions>>;
}

/** A card for each offer, in their order. */
@component('ShopOfferGroupLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/OfferGroupLayouts/ShopOfferGroupLayoutComponent',
})
export class ShopOfferGroupLayoutComponent extends WindowLayoutComponent {
  _offersRoot: Node | null = null;
  #cardOptions: Readonly<Record<string, LayoutOptions>> = {};
  readonly #cards = new Map<string, ShopOfferCardComponent>();

  override initialize(options: ShopOfferGroupLayoutOptions = {}): void {
    super.initialize(options);
    const { cards = {}, defaultCard = {} } = this.getOptions() as ShopOfferGroupLayoutOptions;
    const entries = Object.entries(cards).map(([id, card]) => [id, deepMerge(defaultCard, card)]);
    this.#cardOptions = Object.fromEntries(entries);
  }

  override setContent({ offers }: OffersContent): void {
    this.#cards.clear();
    if (this._offersRoot) this._clearRoot(this._offersRoot);
    for (const offer of offers) this.#addCard(offer);
  }

  updateContent({ offers }: OffersContent, force = false): void {
    const remaining = offers.filter(({ offerId }) => this.#cards.has(offerId));
    const ids = new Set(offers.map(({ offerId }) => offerId));
    for (const [id, card] of this.#cards) {
      if (ids.has(id)) continue;
      this.#cards.delete(id);
      card.node.destroy();
    }
    for (const offer of offers) if (!this.#cards.has(offer.offerId)) this.#addCard(offer);
    for (const [index, { offerId }] of offers.entries()) {
      const card = this.#cards.get(offerId);
      if (card) card.node.siblingIndex = index;
    }
    for (const offer of remaining) this.#cards.get(offer.offerId)?.updateContent(offer, force);
    this._offersRoot?.getComponent(Layout)?.refresh();
  }

  getOffer(offerId: string): ShopOfferCardComponent | undefined {
    return this.#cards.get(offerId);
  }

  getOfferIds(): string[] {
    return [...this.#cards.keys()];
  }

  #addCard(offer: ShopOfferCardContent): void {
    const { defaultCard } = this.getOptions() as ShopOfferGroupLayoutOptions;
    const options = this.#cardOptions[offer.offerId] ?? defaultCard;
    if (!this._offersRoot || !options) return;
    this.#cards.set(offer.offerId, this._instantiateLayout(this._offersRoot, options, offer));
  }
}
