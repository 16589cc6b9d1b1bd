import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { Shop } from '../../components/helpers/shop';

/** What an offer costs: a resource, or a price in a currency. */
interface OfferTake {
  type?: number;
  amount?: number;
  price?: number;
}

export interface OfferState {
  offer: { give?: { type: number } | null; take?: OfferTake | null };
  data?: { bigCard?: boolean; maxPurchaseCount?: number; purchasedCount?: number };
}

export interface OfferRules {
  /** More of the resource than this, and the offer isn't shown. */
  maxAllowedEnergy?: number;
  showIfLocked?: boolean;
}

/** The shop at one moment, as far as conditions look at it. */
export interface ShopContext {
  shopState: Readonly<Record<string, { offers?: Readonly<Record<string, OfferState>> } | undefined>>;
  shopConfig: Readonly<Record<string, { offers?: Readonly<Record<string, OfferRules>> } | undefined>>;
  shopManager: Pick<Shop, 'isOfferLockedByOtherOffers' | 'isOfferLockedByRequiredResource'>;
  userStorage: Pick<UserStorage, 'getResource'>;
}
