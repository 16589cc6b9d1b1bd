import type { OffersOrderResolver } from './DirectOffersOrderResolver';
import type { ShopContext } from './ShopContext';

/** Only the first pack that brings more than the player is short of. */
export class ByNeededAmountResourceOffersOrderResolver implements OffersOrderResolver {
  resolve(groupId: string, { data, userStorage, shopState }: ShopContext): readonly string[] {
    const shortfall = (data.price ?? 0) - userStorage.getResource(data.resource ?? 0);
    const offers = Object.entries(shopState[groupId]?.offers ?? {});
    const pack = offers.find(
      ([
        ,
        {
          offer: { give },
        },
      ]) => give && !Array.isArray(give) && give.amount > shortfall,
    );
    return pack ? [pack[0]] : [];
  }
}
