import { beforeEach, expect, test } from 'vitest';
import { DataStorage } from '../data-storage';
import { type PendingPurchase, PurchaseStorage } from './PurchaseStorage';

/** Answers late, like a real device, and sometimes fails. */
class SlowStorage extends DataStorage {
  text: string | null = null;
  broken = false;
  override async getItem<T>(): Promise<T | null> {
    await new Promise((resolve) => setTimeout(resolve));
    if (this.broken) throw new Error('unreadable');
    return this.text === null ? null : JSON.parse(this.text);
  }
  override async setItem(_key: string, value: unknown): Promise<void> {
    this.text = JSON.stringify(value);
  }
}

const buy = (transactionId: string): PendingPurchase => ({
  productId: 'gems',
  transactionId,
  currency: 'EUR',
  amount: 5,
  payload: undefined,
});

let storage: SlowStorage;
let purchases: PurchaseStorage;
const ids = async () => (await purchases.getPurchases()).map((purchase) => purchase.transactionId);

beforeEach(() => {
  storage = new SlowStorage();
  purchases = new PurchaseStorage({ storage });
});

test('purchases that arrive together are all kept, each transaction once', async () => {
  expect(await ids()).toEqual([]);
  const other = new PurchaseStorage({ storage });
  await Promise.all([
    purchases.addPurchase(buy('a')),
    other.addPurchase(buy('b')),
    purchases.addPurchase(buy('a')),
    purchases.addPurchase(buy('c')),
    other.removePurchase('b'),
  ]);
  expect(await ids()).toEqual(['a', 'c']);
});

test('after a failed read nothing is overwritten, and the next change works again', async () => {
  await purchases.addPurchase(buy('a'));
  storage.broken = true;
  expect(await ids()).toEqual([]);
  await expect(purchases.addPurchase(buy('b'))).rejects.toThrow('unreadable');
  await expect(purchases.removePurchase('x')).rejects.toThrow('unreadable');
  storage.broken = false;
  await purchases.addPurchase(buy('c'));
  expect(await ids()).toEqual(['a', 'c']);
});

test('an incomplete purchase is not stored, and the next removal deletes one already there', async () => {
  const { amount: _, ...incomplete } = buy('b');
  await expect(purchases.addPurchase(incomplete as PendingPurchase)).rejects.toThrow('amount');
  // JSON can't store the `undefined` of `buy`, so null stands for it.
  storage.text = JSON.stringify([{ ...buy('a'), payload: null }, incomplete, 5]);
  expect(await ids()).toEqual(['a']);
  await purchases.removePurchase('x');
  expect(JSON.parse(storage.text)).toHaveLength(1);
});
