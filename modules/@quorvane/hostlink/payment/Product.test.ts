import { afterEach, expect, test } from 'vitest';
import { installNativeBridge } from '../bridge';
import { NativePaymentProvider, Product, Purchase } from '.';

afterEach(() => installNativeBridge());

test.each([
  [0, 4.99, 4.99],
  [20, 8, 10],
  [30, 10, 14.29],
  // Counts as 100 percent, from which the old price can't be computed.
  [150, 8, 8],
  [-5, 8, 8],
])('with %i percent off and a price of %f, the old price is %f', (discountPercentage, amount, before) => {
  const product = new Product({ currency: 'USD', priceAmounts: { USD: amount }, discountPercentage });
  expect(product.preDiscountPrice).toBe(before);
});

test('a formatter writes the prices that it knows', () => {
  const priceFormatter = {
    getPrice: ({ priceType, amount }: { priceType: string; amount: number }) =>
      priceType === 'current' ? null : `was ${amount}`,
  };
  const product = new Product({ currency: 'USD', priceAmounts: { USD: 5 }, priceFormatter });
  product.price = '$5';
  expect([product.price, product.preDiscountPrice]).toEqual(['$5', 'was 5']);
});

test('a product takes the store’s price, but texts and payload only on request; a copy has the price', () => {
  const store = new Product({ currency: 'EUR', prices: { EUR: '1 €' }, payload: { b: 2 } });
  const own = { title: 'Gems', currency: 'USD', prices: { USD: '$1' }, payload: { a: 1 } };
  const [keeping, taking] = [new Product(own), new Product({ ...own, mergeContent: true })];
  keeping.merge(store);
  taking.merge(store);
  expect([keeping.title, keeping.price, keeping.payload]).toEqual(['Gems', '1 €', { a: 1 }]);
  expect([taking.title, taking.payload]).toEqual(['', { a: 1, b: 2 }]);
  // Null leaves the currency as it is.
  const copy = keeping.clone({ title: 'Few gems', currency: null });
  expect([copy.title, copy.price, copy.isAvailable]).toEqual(['Few gems', '1 €', false]);
  expect(taking.clone()).toMatchObject({ mergeContent: true, mergePriceFormatter: true });
});

test('products have prefixed ids in the phone’s store, and get its prices', async () => {
  const asked: unknown[] = [];
  const record = { productId: 'hm.gems', transactionId: 't1', token: 'abc' };
  installNativeBridge({
    InAppPurchase: {
      getProducts: async (ids) => {
        asked.push(ids);
        return [{ productId: 'hm.gems', currencyCode: 'EUR', price: '1,23 €', priceMicros: 1_234_567 }];
      },
      purchase: async () => record,
      consume: async (id) => {
        asked.push(id);
        return record;
      },
    },
  });
  const store = new NativePaymentProvider({ providerType: 'google-play', prefixProductId: 'hm.' });
  const [gems] = await store.getProducts([new Product({ id: 'gems' })]);
  expect(gems?.serialize()).toMatchObject({
    id: 'gems',
    currency: 'EUR',
    price: '1,23 €',
    priceAmount: 1.23,
  });
  const purchase = await store.purchase(gems!);
  const payload = { ...record, product: gems!.serialize() };
  expect(purchase).toEqual(new Purchase('google-play', 'gems', payload, 't1'));
  expect(store.canConsume(purchase)).toBe(true);
  await store.consume(purchase);
  expect(asked).toEqual([['hm.gems'], 'hm.gems']);
});
