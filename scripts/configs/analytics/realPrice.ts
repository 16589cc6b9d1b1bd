import { parseLocaleNumber } from '#scripts/utils/parseLocaleNumber';
import type { SoldOffer } from './AnalyticsEventMap';

/** Returns the price of a real payment, or 0 if it is unknown. */
export function realPrice(offer: SoldOffer): number {
  return Number(offer.price) || parseLocaleNumber(String(offer.formatedPrice ?? '')) || 0;
}
