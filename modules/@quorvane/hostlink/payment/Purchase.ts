// Something that the player has paid for, who gives it to him, and where that is noted.

import type { Product } from './Product';

export interface PurchaseRecord {
  /** The kind of store that made it. */
  type: string;
  /** The game's id of the product. */
  productId: string;
  /** What the store itself wrote down. */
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

/** Gives the player what was paid for. */
export class PurchaseHandler {
  /** After a failure the purchase stays in the store, and is handed over again later. */
  async handle(_purchase: Purchase, _product: Product): Promise<unknown> {
    return undefined;
  }

  /** The store has let go of the purchase. */
  async complete(_purchase: Purchase, _product: Product): Promise<unknown> {
    return undefined;
  }
}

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
  /** Ends when they outlast the phone, too. That may take until there is a line, or for ever. */
  delivered(): Promise<void>;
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
  async delivered(): Promise<void> {}
  forget(purchase: Purchase): void {
    this.granted.delete(purchaseKey(purchase));
  }
}

/** A server's list of purchases. */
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
