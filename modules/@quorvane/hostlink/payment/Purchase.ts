// A paid purchase, the handler that delivers its goods, and the ledger that records the delivery.

import type { Product } from './Product';

export interface PurchaseRecord {
  /** The kind of store that made it. */
  type: string;
  /** The game's id of the product. */
  productId: string;
  /** The store's own data. */
  payload: Record<string, unknown>;
  transactionId: string;
}

/** One thing that the player has paid for. */
export class Purchase {
  readonly type: string;
  readonly productId: string;
  readonly payload: Record<string, unknown>;
  readonly transactionId: string;

  constructor(type: string, productId: string, payload: Record<string, unknown> = {}, transactionId = '') {
    this.type = type;
    this.productId = productId;
    this.payload = payload;
    this.transactionId = transactionId;
  }

  toJSON(): PurchaseRecord {
    const { type, productId, payload, transactionId } = this;
    return { type, productId, payload, transactionId };
  }
}

/** Base of the classes that give the player what was paid for. */
export class PurchaseHandler {
  /** If this fails, the purchase stays in the store and is delivered again later. */
  async handle(_purchase: Purchase, _product: Product): Promise<unknown> {
    return undefined;
  }

  /** Called when the store has released the purchase. */
  async complete(_purchase: Purchase, _product: Product): Promise<unknown> {
    return undefined;
  }
}

/**
 * Records the purchases whose goods the player already has, so that none is delivered twice: some stores go on
 * listing them after their release, also after a restart. It should be saved together with the goods. Purchases
 * without a transaction can't be told apart and aren't recorded.
 */
export interface PurchaseLedger {
  isGranted(purchase: Purchase): boolean;
  /** Called right after the goods are given, so that both are stored together. */
  noteGranted(purchase: Purchase): void;
  /** Resolves when the goods and the ledger will survive a restart. */
  stored(): Promise<void>;
  /**
   * Resolves when the goods and the ledger will survive the loss of the phone, too. That may take until there
   * is a connection, or forever.
   */
  delivered(): Promise<void>;
}

export const purchaseKey = ({ type, productId, transactionId }: Purchase): string =>
  [type, productId, transactionId].join(':');

/** Keeps the ledger in memory, for this run. */
export class MemoryPurchaseLedger implements PurchaseLedger {
  private readonly granted = new Set<string>();

  isGranted(purchase: Purchase): boolean {
    return this.granted.has(purchaseKey(purchase));
  }
  noteGranted(purchase: Purchase): void {
    if (purchase.transactionId) this.granted.add(purchaseKey(purchase));
  }
  async stored(): Promise<void> {}
  async delivered(): Promise<void> {}
}

/** Base of the access to a server's list of purchases. `PaymentService` doesn't use it. */
export class PurchaseService {
  async getPurchases(): Promise<Purchase[]> {
    throw new Error('Not implemented');
  }
  async consumePurchase(_purchase: Purchase): Promise<Purchase> {
    throw new Error('Not implemented');
  }
  async verify(): Promise<unknown> {
    throw new Error('Not implemented');
  }
}
