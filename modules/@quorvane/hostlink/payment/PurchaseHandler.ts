import type { Product } from './Product';
import type { Purchase } from './Purchase';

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
