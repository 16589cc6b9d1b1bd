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
  ['the large pack if it gives most per dollar', 'large', { small: sells(100, 2), large: sells(900, 10) }],
  ['the small pack if that gives more per dollar', 'small', { small: sells(100, 1), large: sells(900, 10) }],
  [
    'the paid pack, however much a free one gives',
    'paid',
    { free: { take: { free: true }, give: pay('crystal', 900) }, paid: sells(1, 9) },
  ],
  ['nothing if the pack gives a list', undefined, { pack: { ...sells(1, 1), give: [pay('crystal', 500)] } }],
  [
    'nothing if the only offer is paid with crystals',
    undefined,
    { energy: { take: { type: crystal, amount: 1 }, give: pay('energy', 500) } },
  ],
])('bestValue returns %s', (_, best, offers) => {
  expect(bestValue(offers)).toBe(best);
});
