import type { ShopOfferConfig } from './ShopCategoryConfig';

function worthOf({ take, give }: ShopOfferConfig): number {
  const [price, more] = [take].flat();
  const isPaid = price && 'price' in price && !more;
  return isPaid && give && 'amount' in give ? give.amount / price.price : 0;
}

/** Of offers that sell one thing for money, the one that gives most of it for a dollar. */
export const bestValue = (offers: Readonly<Record<string, ShopOfferConfig>>): string | undefined =>
  Object.keys(offers).reduce<string | undefined>(
    (best, id) => (worthOf(offers[id]!) > (best ? worthOf(offers[best]!) : 0) ? id : best),
    undefined,
  );
