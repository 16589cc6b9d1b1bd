import { PaymentProvider } from './PaymentProvider';
import type { Product } from './Product';
import { Purchase } from './Purchase';

/** A store in memory that takes no money. */
export class MockPaymentProvider extends PaymentProvider {
  static override readonly PROVIDER_TYPE: string = 'mock';

  constructor(private purchases: Purchase[] = []) {
    super();
  }

  override async getPurchases(): Promise<Purchase[]> {
    return [...this.purchases];
  }

  /** Like a real store it sells nothing twice before the first one is consumed. */
  override async purchase(product: Product): Promise<Purchase> {
    if (this.purchases.some(({ productId }) => productId === product.id)) throw undefined;
    const transactionId = String(Math.round(Math.random() * 1_000_000));
    const purchase = new Purchase(this.getType(), product.id, product.serialize(), transactionId);
    this.purchases.push(purchase);
    return purchase;
  }

  override async consume({ productId }: Purchase): Promise<void> {
    this.purchases = this.purchases.filter((held) => held.productId !== productId);
  }
}
