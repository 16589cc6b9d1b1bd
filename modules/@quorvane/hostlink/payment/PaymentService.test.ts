import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  MemoryPurchaseLedger,
  MockPaymentProvider,
  PaymentService,
  Product,
  Purchase,
  PurchaseHandler,
  StoreAwayError,
} from '.';

/** A store that counts its sales and can lose the network when a purchase is consumed. */
class Store extends MockPaymentProvider {
  sold = 0;
  isConsumingBroken = false;
  override async purchase(product: Product): Promise<Purchase> {
    this.sold += 1;
    return super.purchase(product);
  }
  override async consume(purchase: Purchase): Promise<void> {
    if (this.isConsumingBroken) throw new Error('no network');
    await super.consume(purchase);
  }
}

/** Records the goods that the player gets, and can refuse one. */
class Goods extends PurchaseHandler {
  given: string[] = [];
  refused = '';
  override async handle({ productId }: Purchase): Promise<string> {
    await new Promise((resolve) => setTimeout(resolve));
    if (productId === this.refused) throw new Error(`${productId} is refused`);
    this.given.push(productId);
    return `${productId} given`;
  }
}

/** A purchase that the store lists because it is paid and not consumed. */
const paid = (id: string, transactionId = id) => new Purchase('mock', id, {}, transactionId);

let goods: Goods;
/** Kept across restarts, like the player's saved data. */
let ledger: MemoryPurchaseLedger;
let heard: string[];
const open = (store: Store) => {
  const service = new PaymentService([gems, gold], store, goods, ledger);
  const names = ['payment', 'purchase', 'consume'].flatMap((step) => [
    `${step}Begin`,
    `${step}Complete`,
    `${step}End`,
  ]);
  for (const name of names) service.events.on(name, () => void heard.push(name));
  return service;
};

let gems: Product;
let gold: Product;

beforeEach(() => {
  ledger = new MemoryPurchaseLedger();
  [goods, heard, gems, gold] = [new Goods(), [], new Product({ id: 'gems' }), new Product({ id: 'gold' })];
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => void vi.restoreAllMocks());

test('a purchase is paid, given and released, and can be made again', async () => {
  const store = new Store();
  const service = open(store);
  const results: unknown[] = [];
  service.events.on('consumeComplete', (_product, _purchase, result) => void results.push(result));
  expect(await service.purchase(gems)).toBe(gems);
  expect(heard).toEqual([
    'paymentBegin',
    'purchaseBegin',
    'purchaseComplete',
    'purchaseEnd',
    'consumeBegin',
    'consumeComplete',
    'consumeEnd',
    'paymentComplete',
    'paymentEnd',
  ]);
  await service.purchase(gems);
  expect([store.sold, goods.given, results]).toEqual([2, ['gems', 'gems'], ['gems given', 'gems given']]);
  await vi.waitFor(async () => expect(await store.getPurchases()).toEqual([]));
});

test('a purchase that was paid for but never received is given instead of sold again', async () => {
  const store = new Store([paid('gems')]);
  await open(store).purchase(gems);
  expect([store.sold, goods.given]).toEqual([0, ['gems']]);
});

test('the goods of a purchase that the store did not release are given once, also after a restart', async () => {
  const store = new Store();
  store.isConsumingBroken = true;
  const service = open(store);
  await service.purchase(gems);
  await expect(service.purchase(gems)).rejects.toThrow(StoreAwayError);
  expect([store.sold, goods.given, service.hasUnreleased]).toEqual([1, ['gems'], true]);
  store.isConsumingBroken = false;
  expect(await open(store).sync()).toEqual([gems]);
  await vi.waitFor(async () => expect(await store.getPurchases()).toEqual([]));
  expect(goods.given).toEqual(['gems']);

  // After a restart, the next purchase first releases the last one.
  store.isConsumingBroken = true;
  await open(store).purchase(gems);
  store.isConsumingBroken = false;
  await open(store).purchase(gems);
  expect([store.sold, goods.given]).toEqual([3, ['gems', 'gems', 'gems']]);
});

test('a purchase that `sync` finds while the store releases it is given and released once', async () => {
  const store = new Store();
  const service = open(store);
  let letGo = () => {};
  const consume = vi.spyOn(store, 'consume').mockReturnValueOnce(
    new Promise((resolve) => {
      letGo = () => resolve(undefined);
    }),
  );
  await service.purchase(gems);
  await service.sync();
  // The store answers just when the purchase is about to be given a second time.
  service.events.on('consumeBegin', async () => {
    letGo();
    await new Promise((resolve) => setTimeout(resolve));
  });
  await service.sync();
  expect([goods.given, consume.mock.calls.length, service.hasUnreleased]).toEqual([['gems'], 1, false]);
});

test('after a release whose answer was lost, the next purchase is not released in its place', async () => {
  const store = new Store();
  const service = open(store);
  const release = store.consume.bind(store);
  const consume = vi.spyOn(store, 'consume').mockImplementationOnce(async (purchase) => {
    await release(purchase);
    throw new Error('no answer');
  });
  await service.purchase(gems);
  await store.purchase(gems);
  // As if the store had been asked before it released the first one.
  vi.spyOn(store, 'getPurchases').mockResolvedValueOnce([consume.mock.calls[0]![0]]);
  await service.sync();
  await new Promise((resolve) => setTimeout(resolve));
  expect(await store.getPurchases()).toHaveLength(1);
});

test('a pack can be bought again even if the store has left out its last purchase for a moment', async () => {
  const store = new Store();
  const service = open(store);
  store.isConsumingBroken = true;
  await service.purchase(gems);
  store.isConsumingBroken = false;
  vi.spyOn(store, 'getPurchases')
    .mockResolvedValueOnce(await store.getPurchases())
    .mockResolvedValueOnce([]);
  await service.sync();
  await new Promise((resolve) => setTimeout(resolve));
  await service.purchase(gems);
  expect(store.sold).toBe(2);
});

test('a purchase without a transaction id is done only when the store has released it', async () => {
  const store = new Store([paid('gems', '')]);
  store.isConsumingBroken = true;
  await expect(open(store).sync()).rejects.toThrow('no network');
  store.isConsumingBroken = false;
  await open(store).sync();
  expect(await store.getPurchases()).toEqual([]);
});

test('a purchase is given once, even if two callers request it or the store lists it twice', async () => {
  const store = new Store([paid('gems', '1'), paid('gems', '1'), paid('gold', '2')]);
  const service = open(store);
  await Promise.all([service.sync(), service.purchase(gems)]);
  expect(goods.given.sort()).toEqual(['gems', 'gold']);
  expect(store.sold).toBe(0);
});

test('a purchase that is refused or unknown stays in the store, and does not hold up the ones behind it', async () => {
  const store = new Store([paid('gems'), paid('unknown'), paid('gold')]);
  goods.refused = 'gems';
  await expect(open(store).sync()).rejects.toThrow('gems is refused');
  expect(goods.given).toEqual(['gold']);
  expect((await store.getPurchases()).map(({ productId }) => productId)).toEqual(['gems', 'unknown']);
});

// Before the payment a failing listener stops the purchase, afterwards it doesn't.
test.each([
  ['paymentBegin', 0],
  ['purchaseBegin', 0],
  ['purchaseComplete', 1],
  ['consumeBegin', 1],
  ['paymentComplete', 1],
])('when a listener of "%s" fails, the number of purchases sold and given is %i', async (event, count) => {
  const store = new Store();
  const service = open(store);
  service.events.on(event, () => Promise.reject(new Error('broken')));
  const [result] = await Promise.allSettled([service.purchase(gems)]);
  expect([result.status, store.sold, goods.given.length]).toEqual([
    count ? 'fulfilled' : 'rejected',
    count,
    count,
  ]);
  expect(heard.at(-1)).toBe('paymentEnd');
});

test('the store decides which products can be bought, and none can be added afterwards', async () => {
  class SmallStore extends Store {
    override async getProducts(): Promise<Product[]> {
      const price = { currency: 'EUR', prices: { EUR: '4,99 €' }, priceAmounts: { EUR: 4.99 } };
      return [new Product({ id: 'gems', ...price }), new Product({ id: 'elsewhere' })];
    }
  }
  const service = open(new SmallStore());
  const ids = () => service.getProducts().map(({ id }) => id);
  // The service already has "gems".
  service.addProducts([new Product({ id: 'gems' }), new Product({ id: 'wood' })]);
  expect(ids()).toEqual(['gems', 'gold', 'wood']);
  await service.init();
  service.addProducts([new Product({ id: 'stone' })]);
  expect(ids()).toEqual(['gems', 'gold', 'wood']);
  expect([gems.isAvailable, gems.price, gems.priceAmount, gold.isAvailable]).toEqual([
    true,
    '4,99 €',
    4.99,
    false,
  ]);
});
