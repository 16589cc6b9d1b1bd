import { storage } from '@quorvane/stage';
import type { Purchase } from './Purchase';

const KEY = 'grantedPurchases';

/**
 * What became of purchases, so that none is given twice: the store may go on listing one although the player
 * has the goods. Purchases without a transaction can't be told apart and are not noted.
 */
export class PurchaseLedger {
  private readonly finished = new Set<string>();

  /** The player has the goods, but the store still holds the purchase. This outlasts the run. */
  isGranted(purchase: Purchase): boolean {
    return read().includes(idOf(purchase));
  }

  noteGranted(purchase: Purchase): void {
    if (purchase.transactionId) write([...read(), idOf(purchase)]);
  }

  /** Nothing is left to do for it; the store may list it a while longer. */
  isFinished(purchase: Purchase): boolean {
    return this.finished.has(idOf(purchase));
  }

  noteFinished(purchase: Purchase): void {
    if (!purchase.transactionId) return;
    this.finished.add(idOf(purchase));
    write(read().filter((id) => id !== idOf(purchase)));
  }
}

export const idOf = ({ type, productId, transactionId }: Purchase): string =>
  [type, productId, transactionId].join(':');

function read(): string[] {
  try {
    const ids: unknown = JSON.parse(storage.get(KEY) ?? '[]');
    return Array.isArray(ids) ? ids.map(String) : [];
  } catch {
    return [];
  }
}

function write(ids: string[]): void {
  try {
    if (ids.length) storage.set(KEY, JSON.stringify(ids));
    else storage.remove(KEY);
  } catch (error) {
    console.error('A purchase could not be noted:', error);
  }
}
