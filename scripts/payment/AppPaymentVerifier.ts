import type { Product, Purchase } from '@quorvane/hostlink';

/** Confirms that a purchase was really paid for. The base believes it. */
export class AppPaymentVerifier {
  async verify(_purchase: Purchase, _product: Product): Promise<unknown> {
    return undefined;
  }
}
