import { service } from '#scripts/common/services';
import type { ShopPrice } from '#scripts/legacy/components/shop/ShopState';

/** As the store writes it, or else as the player's language does. */
export function priceTextOf({ price, amount, currency }: ShopPrice = {}): string {
  if (price) return String(price).trim();
  if (!amount || !currency) return '';
  const pattern = String(service('languageHelper').get(`currency_${currency}`, '') || '');
  return pattern ? pattern.replace('{0}', String(amount)) : `${amount} ${currency}`.trim();
}
