import type { PaymentProvider } from './PaymentProvider';
import type { Product } from './Product';
import type { Purchase } from './Purchase';

/** Another store, for those who change one of its operations. */
export class ProxyPaymentProvider implements PaymentProvider {
  constructor(protected readonly provider: PaymentProvider) {}

  getType(): string {
    return this.provider.getType();
  }
  init(): Promise<void> {
    return this.provider.init();
  }
  getProducts(products: Product[]): Promise<Product[]> {
    return this.provider.getProducts(products);
  }
  getPurchases(): Promise<Purchase[]> {
    return this.provider.getPurchases();
  }
  purchase(product: Product): Promise<Purchase> {
    return this.provider.purchase(product);
  }
  canConsume(purchase: Purchase): boolean {
    return this.provider.canConsume(purchase);
  }
  consume(purchase: Purchase): Promise<unknown> {
    return this.provider.consume(purchase);
  }
  isAvailable(): boolean {
    return this.provider.isAvailable();
  }
}
