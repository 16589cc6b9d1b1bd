// Stores that take the player's payments.

import type { Product } from './Product';
import { Purchase } from './Purchase';

/** A store. The base class sells everything immediately and for free. */
export class PaymentProvider {
  static readonly PROVIDER_TYPE: string = 'unknown';

  getType(): string {
    return (this.constructor as typeof PaymentProvider).PROVIDER_TYPE;
  }

  async init(): Promise<void> {}

  /** Returns the products that the store offers, with its prices. */
  async getProducts(products: Product[]): Promise<Product[]> {
    return products;
  }

  /** Returns the purchases that are paid but not yet consumed. */
  async getPurchases(): Promise<Purchase[]> {
    return [];
  }

  async purchase(product: Product): Promise<Purchase> {
    return new Purchase(this.getType(), product.id);
  }

  /** Whether the purchase was made at this store. For games with several stores; this one has only one. */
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

/** Forwards everything to another store, for subclasses that change one of its operations. */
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

/** A store in memory that takes no money. */
export class MockPaymentProvider extends PaymentProvider {
  static override readonly PROVIDER_TYPE: string = 'mock';

  constructor(private purchases: Purchase[] = []) {
    super();
  }

  override async getPurchases(): Promise<Purchase[]> {
    return [...this.purchases];
  }

  /** Like real stores, refuses a product whose last purchase isn't consumed yet. Gives no reason. */
  override async purchase(product: Product): Promise<Purchase> {
    if (this.purchases.some(({ productId }) => productId === product.id)) throw undefined;
    const transactionId = String(Math.round(Math.random() * 1_000_000));
    const purchase = new Purchase(this.getType(), product.id, product.serialize(), transactionId);
    this.purchases.push(purchase);
    return purchase;
  }

  override async consume({ productId }: Purchase): Promise<void> {
    this.purchases = this.purchases.filter((purchase) => purchase.productId !== productId);
  }
}
