import type { ShopPrice } from '#scripts/legacy/components/shop/ShopState';
import { services } from '../../../components/helpers/services';

/** As the store writes it, or else as the player's language does. */
export function priceTextOf({ price, amount, currency }: ShopPrice = {}): string {
  if (price) return String(price).trim();
  if (!amount || !currency) return '';
  const pattern = String(services.languageHelper.get(`currency_${currency}`, '') || '');
  return pattern ? pattern.replace('{0}', String(amount)) : `${amount} ${currency}`.trim();
}
