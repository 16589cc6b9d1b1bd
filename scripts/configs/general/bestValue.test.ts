import { expect, test } from 'vitest';
import { bestValue } from './bestValue';
import { resourcesEnum } from './resourcesEnum';
import { pay } from './rewardRecord';
import type { ShopOfferConfig } from './ShopCategoryConfig';

const { crystal, realMoney } = resourcesEnum;
const sells = (amount: number, price: number): ShopOfferConfig => ({
  take: { type: realMoney, price, currency: 'USD' },
  give: pay('crystal', amount),
});

test.each<[string, string | undefined, Record<string, ShopOfferConfig>]>([
  ['the largest pack, when it is the cheapest', 'large', { small: sells(100, 2), large: sells(900, 10) }],
  ['a smaller one that gives more for a dollar', 'small', { small: sells(100, 1), large: sells(900, 10) }],
  [
    'nothing that costs no money',
    'paid',
    { free: { take: { free: true }, give: pay('crystal', 900) }, paid: sells(1, 9) },
  ],
  ['none of several things at once', undefined, { pack: { ...sells(1, 1), give: [pay('crystal', 500)] } }],
  [
    'nothing that is paid with rubies',
    undefined,
    { energy: { take: { type: crystal, amount: 1 }, give: pay('energy', 500) } },
  ],
])('the best value is %s', (_, best, offers) => {
  expect(bestValue(offers)).toBe(best);
});
