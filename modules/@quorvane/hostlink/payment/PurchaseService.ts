import type { Purchase } from './Purchase';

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
