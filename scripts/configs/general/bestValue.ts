import type { ShopOfferConfig } from './ShopCategoryConfig';

function worthOf({ take, give }: ShopOfferConfig): number {
  const [price, more] = [take].flat();
  const isPaid = price && 'price' in price && !more;
  return isPaid && give && 'amount' in give ? give.amount / price.price : 0;
}

/** Among offers that sell a single thing for money, returns the one that gives the most per dollar. */
export const bestValue = (offers: Readonly<Record<string, ShopOfferConfig>>): string | undefined =>
  Object.keys(offers).reduce<string | undefined>(
    (best, id) => (worthOf(offers[id]!) > (best ? worthOf(offers[best]!) : 0) ? id : best),
    undefined,
  );
