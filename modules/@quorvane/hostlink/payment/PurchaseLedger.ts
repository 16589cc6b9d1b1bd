import type { Purchase } from './Purchase';

/**
 * Where it is noted which purchases the player has the goods of while the store still holds them, so that none is given
 * twice. Best kept with the goods themselves. Purchases without a transaction can't be told apart and are not noted.
 */
export interface PurchaseLedger {
  isGranted(purchase: Purchase): boolean;
  /** In the turn that brings the goods, so that both are stored together. */
  noteGranted(purchase: Purchase): void;
  /** Ends when goods and notes outlast the run. */
  stored(): Promise<void>;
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
  noteGranted(purchase: Purchase): void {
    if (purchase.transactionId) this.granted.add(purchaseKey(purchase));
  }
  async stored(): Promise<void> {}
  forget(purchase: Purchase): void {
    this.granted.delete(purchaseKey(purchase));
  }
}
