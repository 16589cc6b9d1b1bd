// Which offers a group has, and in which order.

import type { ShopContext } from './ShopContext';

export interface OffersOrderResolver {
  resolve(groupId: string, context: ShopContext): readonly string[];
}

/** Uses a given order, unless the context contains another one. */
export class DirectOffersOrderResolver implements OffersOrderResolver {
  constructor(private readonly offers: readonly string[] = []) {}

  resolve(_groupId: string, { data }: ShopContext): readonly string[] {
    return data.offersOrder ?? this.offers;
  }
}

/** Returns only the first pack on sale that brings more than the player is short of. */
export class ByNeededAmountResourceOffersOrderResolver implements OffersOrderResolver {
  resolve(groupId: string, { data, userStorage, shopManager, shopState }: ShopContext): readonly string[] {
    const shortfall = (data.price ?? 0) - userStorage.getResource(data.resource ?? 0);
    const offers = Object.entries(shopState[groupId]?.offers ?? {});
    const pack = offers.find(([id, { offer }]) => {
      const { give } = offer;
      const isEnough = give && !Array.isArray(give) && give.amount > shortfall;
      return isEnough && !shopManager.isOfferLockedByOtherOffers(id);
    });
    return pack ? [pack[0]] : [];
  }
}
