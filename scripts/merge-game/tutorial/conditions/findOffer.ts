import { service } from '../../../common/services';

interface StoredOffer {
  data?: { totalPurchasedCount?: number };
}

type ShopState = Record<string, { offers?: Record<string, StoredOffer | undefined> } | undefined>;

/** What the player's record has of a shop offer. */
export const findOffer = (categoryId: string, offerId: string): StoredOffer | undefined =>
  service('userStorage').getParam<ShopState>('shopState')?.[categoryId]?.offers?.[offerId];
