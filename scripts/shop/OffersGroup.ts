// The offers of a category, and how they are put together.

import type { ShopOfferConfig } from '#scripts/configs/general/ShopCategoryConfig';
import type { Offer, OfferRecord } from './Offer';
import type { OfferCreator } from './OfferCreator';
import type { ShopAdapter } from './ShopAdapter';

/** What an offer has besides its price and its goods, such as how often it can be bought. */
export type OfferSlot = Omit<ShopOfferConfig, 'take' | 'give'>;

/** The offers of a category, in order. A thin group has only their ids and slots. */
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

  /** How many offers differ in what they give. Their prices don't matter. */
  compare(other: OffersGroup): number {
    const ids = new Set([...this._offers.keys(), ...other._offers.keys()]);
    return [...ids].filter((id) => {
      const [mine, others] = [this._offers.get(id), other._offers.get(id)];
      return !mine || !others || !mine.compare(others);
    }).length;
  }
}

export interface OfferEntry {
  id: string;
  creator: OfferCreator;
  slot?: OfferSlot;
}

/** Fills a group offer by offer; each creator sees the offers before its own. */
export class OffersGroupCreator {
  constructor(private readonly entries: readonly OfferEntry[]) {}

  create(storedGroup: OffersGroup, thin = false): OffersGroup {
    const group = new OffersGroup();
    for (const { id, creator, slot } of this.entries) {
      const offer = thin ? null : creator.create(storedGroup, group);
      if (thin || offer) group.addOffer(id, offer, slot);
      else console.warn(`Can't create offer '${id}'`);
    }
    return group;
  }
}

interface Options {
  shopAdapter: Pick<ShopAdapter, 'getOffersGroupFromStorage' | 'preserveLogs'>;
  groups: Readonly<Record<string, OffersGroupCreator>>;
}

/** Creates the offers of a category, given its name. */
export class OffersGroupFactory {
  constructor(private readonly options: Options) {}

  /** A thin group only tells which offers there are. */
  create(name: string, thin = false): OffersGroup {
    const { shopAdapter, groups } = this.options;
    const creator = Object.hasOwn(groups, name) ? groups[name] : undefined;
    if (!creator) throw new Error(`Unknown offers group: '${name}'`);
    const group = creator.create(shopAdapter.getOffersGroupFromStorage(name), thin);
    if (!thin && shopAdapter.preserveLogs()) console.log(`[SHOP] Create group: ${name}`, group.toShopState());
    return group;
  }
}

declare module '#scripts/common/services' {
  interface Services {
    OffersGroupFactory: OffersGroupFactory;
  }
}
