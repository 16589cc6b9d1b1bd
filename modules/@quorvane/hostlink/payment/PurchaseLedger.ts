import type { Purchase } from './Purchase';

/**
 * Where it is noted which purchases the player has the goods of while the store still holds them, so that none is given
 * twice. Best kept with the goods themselves. Purchases without a transaction can't be told apart and are not noted.
 */
export interface PurchaseLedger {
  isGranted(purchase: Purchase): boolean;
  /** Ends when the note and the goods outlast the run. */
  noteGranted(purchase: Purchase): Promise<void>;
  /** The store has let go of it. */
  forget(purchase: Purchase): void;
}

export const purchaseKey = ({ type, productId, transactionId }: Purchase): string =>
  [type, productId, transactionId].join(':');

/** Keeps the notes for this run. */
export class RunPurchaseLedger implements PurchaseLedger {
  private readonly granted = new Set<string>();

  isGranted(purchase: Purchase): boolean {
    return this.granted.has(purchaseKey(purchase));
  }
  async noteGranted(purchase: Purchase): Promise<void> {
    if (purchase.transactionId) this.granted.add(purchaseKey(purchase));
  }
  forget(purchase: Purchase): void {
    this.granted.delete(purchaseKey(purchase));
  }
}
