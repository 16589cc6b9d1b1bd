import { BOUGHT_OFFERS } from '#scripts/legacy/components/shop/offerRules';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { ShopContext } from './ShopContext';

export const countBought = (event: EventGame | null | undefined): number =>
  event?.getParam<readonly string[]>(BOUGHT_OFFERS)?.length ?? 0;

/** False when the offer is paid with an ad and there is none. */
export function canPayWithAd(
  offerId: string,
  category: string,
  { config, shopState, adService }: ShopContext,
): boolean {
  const take = shopState[category]?.offers?.[offerId]?.offer.take;
  return take?.type !== config.general.resources.advertising || adService.hasAd();
}
