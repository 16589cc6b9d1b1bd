import { parseLocaleNumber } from '../../utils/parseLocaleNumber';
import type { SoldOffer } from './AnalyticsEventMap';

/** What a real payment cost; 0 when nothing tells. */
export function realPrice(offer: SoldOffer): number {
  return Number(offer.price) || parseLocaleNumber(String(offer.formatedPrice ?? '')) || 0;
}
