import type { Product } from './Product';
import { Purchase } from './Purchase';

/** A store. The base sells everything at once and for nothing. */
export class PaymentProvider {
  static readonly PROVIDER_TYPE: string = 'unknown';

  getType(): string {
    return (this.constructor as typeof PaymentProvider).PROVIDER_TYPE;
  }

  async init(): Promise<void> {}

  /** Those of the products that the store offers, with its prices. */
  async getProducts(products: Product[]): Promise<Product[]> {
    return products;
  }

  /** What is paid for and not consumed yet. */
  async getPurchases(): Promise<Purchase[]> {
    return [];
  }

  async purchase(product: Product): Promise<Purchase> {
    return new Purchase(this.getType(), product.id);
  }

  canConsume(purchase: Purchase): boolean {
    return purchase.type === this.getType();
  }

  /** Lets the product be bought again. */
  async consume(_purchase: Purchase): Promise<unknown> {
    return undefined;
  }

  isAvailable(): boolean {
    return true;
  }
}
