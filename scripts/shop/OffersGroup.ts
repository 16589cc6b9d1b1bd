import type { Offer, OfferRecord } from './Offer';

/** What an offer has besides its price and its goods, such as how often it can be bought. */
export interface OfferSlot {
  maxPurchaseCount?: number;
}

/** The offers of a category, in order. A thin group only knows their places. */
export class OffersGroup {
  private readonly _offersOrder: string[] = [];
  private readonly _offers = new Map<string, Offer | null>();
  private readonly _slots = new Map<string, OfferSlot>();
  private readonly _mergeItems = new Set<number>();

  addOffer(id: string, offer: Offer | null = null, slot: OfferSlot = {}): void {
    if (!this._offers.has(id)) this._offersOrder.push(id);
    this._offers.set(id, offer);
    this._slots.set(id, slot);
    const item = offer?.getGive().mergeItemId;
    if (item !== undefined) this._mergeItems.add(item);
  }

  getOffers(): ReadonlyMap<string, Offer | null> {
    return this._offers;
  }

  getOffersArray(): (Offer | null)[] {
    return this._offersOrder.map((id) => this._offers.get(id) ?? null);
  }

  hasMergeItem(id: number): boolean {
    return this._mergeItems.has(id);
  }

  toShopState(): Record<string, OfferSlot & Partial<OfferRecord>> {
    return Object.fromEntries(
      this._offersOrder.map((id) => [id, { ...this._slots.get(id), ...this._offers.get(id)?.toShopState() }]),
    );
  }

  /** How many offers differ. */
  compare(other: OffersGroup): number {
    const ids = new Set([...this._offers.keys(), ...other._offers.keys()]);
    return [...ids].filter((id) => {
      const [mine, others] = [this._offers.get(id), other._offers.get(id)];
      return !mine || !others || !mine.compare(others);
    }).length;
  }
}
