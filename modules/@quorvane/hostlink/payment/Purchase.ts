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
