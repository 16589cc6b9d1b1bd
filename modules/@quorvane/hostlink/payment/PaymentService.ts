import { EventObject } from '@quorvane/corebits';
import { withTimeout } from '../bridge/withTimeout';
import type { PaymentProvider } from './PaymentProvider';
import type { Product } from './Product';
import {
  MemoryPurchaseLedger,
  type Purchase,
  type PurchaseHandler,
  type PurchaseLedger,
  purchaseKey,
} from './Purchase';

/** Seconds to wait for the release of the last purchase when the player buys the same product again. */
const RELEASE_TIMEOUT = 5;

/** Nothing was paid: the store can't be reached, or hasn't released the last purchase of the product yet. */
export class StoreAwayError extends Error {}

/**
 * Sells products for real money: the store takes the money, the handler gives the goods, and then the store
 * releases the purchase in the background. Before the payment, a failing listener stops the purchase;
 * afterwards its error is only logged, so that the player still gets the goods.
 */
export class PaymentService extends EventObject {
  static readonly EVENT_INIT = 'init';
  /** `purchase` has been called. */
  static readonly EVENT_PAYMENT_BEGIN = 'paymentBegin';
  /** The player has paid and has the goods. */
  static readonly EVENT_PAYMENT_COMPLETE = 'paymentComplete';
  /** `purchase` is done or has failed. */
  static readonly EVENT_PAYMENT_END = 'paymentEnd';
  /**
   * The product is about to be paid, unless an earlier payment is still waiting for its goods. The argument
   * is the product.
   */
  static readonly EVENT_PURCHASE_BEGIN = 'purchaseBegin';
  /** The product is paid. Arguments: the product and the purchase. */
  static readonly EVENT_PURCHASE_COMPLETE = 'purchaseComplete';
  /** The payment is done or has failed. */
  static readonly EVENT_PURCHASE_END = 'purchaseEnd';
  /**
   * The player is about to get the goods, or has them from an earlier delivery. Arguments: the product and
   * the purchase.
   */
  static readonly EVENT_CONSUME_BEGIN = 'consumeBegin';
  /**
   * The player has the goods. Arguments: the product, the purchase, and the handler's result if this delivery
   * gave the goods.
   */
  static readonly EVENT_CONSUME_COMPLETE = 'consumeComplete';
  /** The delivery is done or has failed. */
  static readonly EVENT_CONSUME_END = 'consumeEnd';

  private isStarted = false;
  private isOpened = false;
  /** Released purchases, which the store may go on listing for a while. */
  private readonly finished = new Set<string>();
  /** Deliveries that aren't finished yet, by `purchaseKey`. */
  private readonly running = new Map<string, Promise<void>>();
  /** Releases that the store hasn't answered yet, by `purchaseKey`. */
  private readonly releases = new Map<string, Promise<void>>();
  /** Keys of purchases whose goods the player has, and whose release is still running or has failed. */
  private readonly unreleased = new Set<string>();

  constructor(
    protected _products: Product[],
    private readonly provider: PaymentProvider,
    private readonly handler: PurchaseHandler,
    private readonly ledger: PurchaseLedger = new MemoryPurchaseLedger(),
  ) {
    super();
  }

  /** Whether the store has reported its products. */
  get isReady(): boolean {
    return this.isOpened;
  }

  /**
   * Whether the store may still hold a purchase whose goods the player already has. After a restart, `sync`
   * has to find it first.
   */
  get hasUnreleased(): boolean {
    return this.unreleased.size > 0;
  }

  getProducts(): Product[] {
    return this._products;
  }

  /** Works only before `init`. */
  addProducts(products: readonly Product[]): void {
    if (this.isStarted) {
      console.warn('Service has been initialized');
      return;
    }
    for (const product of products) {
      if (this.findProduct(product.id)) console.warn(`Product with ID '${product.id}' exists`);
      else this._products.push(product);
    }
  }

  async init(): Promise<void> {
    this.isStarted = true;
    await this.provider.init();
    this._updateProducts(await this.provider.getProducts(this._products));
    this.isOpened = true;
    await this.events.emit(PaymentService.EVENT_INIT);
  }

  isAvailable(): boolean {
    return this.provider.isAvailable();
  }

  async purchase(product: Product): Promise<Product> {
    try {
      await this.events.emit(PaymentService.EVENT_PAYMENT_BEGIN);
      const purchase = await this.pay(product);
      await this._consume(purchase, product);
      await this.tell(PaymentService.EVENT_PAYMENT_COMPLETE);
      return product;
    } finally {
      await this.tell(PaymentService.EVENT_PAYMENT_END);
    }
  }

  /**
   * Delivers purchases that were paid for but never received. A failed one doesn't hold up the others, but
   * makes the call fail at the end.
   */
  async sync(): Promise<Product[]> {
    const products: Product[] = [];
    const failures: unknown[] = [];
    for (const purchase of await this.provider.getPurchases()) {
      const product = this.findProduct(purchase.productId);
      if (!product) continue;
      products.push(product);
      try {
        await this._consume(purchase, product);
      } catch (error) {
        console.error(`A purchase of "${product.id}" is still pending:`, error);
        failures.push(error);
      }
    }
    if (failures.length) throw failures[0];
    return products;
  }

  /** Takes over the store's selection of products and their prices. */
  protected _updateProducts(storeProducts: readonly Product[] = []): void {
    for (const product of this._products) product.isAvailable = false;
    const byId = new Map(this._products.map((product) => [product.id, product]));
    for (const storeProduct of storeProducts) {
      const product = byId.get(storeProduct.id);
      if (!product) continue;
      product.isAvailable = true;
      product.merge(storeProduct);
    }
  }

  /**
   * Delivers the goods of a purchase exactly once, however often it is called. Without a transaction id, a call
   * after the delivery delivers again, since another purchase of the same product would look the same.
   */
  protected async _consume(purchase: Purchase, product: Product): Promise<void> {
    const id = purchaseKey(purchase);
    if (this.finished.has(id)) return;
    const delivery = this.running.get(id) ?? this.deliver(purchase, product);
    this.running.set(id, delivery);
    try {
      await delivery;
    } finally {
      this.running.delete(id);
    }
  }

  private findProduct(id: string): Product | undefined {
    return this._products.find((product) => product.id === id);
  }

  private async pay(product: Product): Promise<Purchase> {
    try {
      await this.events.emit(PaymentService.EVENT_PURCHASE_BEGIN, product);
      const purchase = (await this.findPaid(product)) ?? (await this.provider.purchase(product));
      await this.tell(PaymentService.EVENT_PURCHASE_COMPLETE, product, purchase);
      return purchase;
    } finally {
      await this.tell(PaymentService.EVENT_PURCHASE_END);
    }
  }

  /**
   * Returns a purchase of the product whose goods the player hasn't received yet. Makes the store release the
   * other ones, since it doesn't sell the product again before that.
   */
  private async findPaid(product: Product): Promise<Purchase | undefined> {
    for (const purchase of await this.provider.getPurchases()) {
      if (purchase.productId !== product.id || this.finished.has(purchaseKey(purchase))) continue;
      if (!this.ledger.isGranted(purchase)) return purchase;
      await this.ledger.stored();
      await withTimeout(
        this.release(purchase, product),
        RELEASE_TIMEOUT,
        `the release of "${product.id}"`,
      ).catch((cause) => {
        throw new StoreAwayError(`The last "${product.id}" is still at the store`, { cause });
      });
    }
    return undefined;
  }

  private async deliver(purchase: Purchase, product: Product): Promise<void> {
    try {
      await this.tell(PaymentService.EVENT_CONSUME_BEGIN, product, purchase);
      // The store may have released the purchase in the meantime.
      if (this.finished.has(purchaseKey(purchase))) return;
      let result: unknown;
      if (!this.ledger.isGranted(purchase)) {
        result = await this.handler.handle(purchase, product);
        this.ledger.noteGranted(purchase);
      }
      // Until the goods are stored only the store knows that the player has paid.
      await this.ledger.stored();
      const release = this.release(purchase, product);
      // Without a ledger entry (no transaction), a restart before the release would give the goods again.
      if (!purchase.transactionId) await release;
      release.catch((error) =>
        console.error(`Cannot release the purchase of "${product.id}" in the store:`, error),
      );
      await this.tell(PaymentService.EVENT_CONSUME_COMPLETE, product, purchase, result);
    } finally {
      await this.tell(PaymentService.EVENT_CONSUME_END);
    }
  }

  /**
   * Never releases a purchase twice: stores release by product, so the second release would hit the next
   * purchase.
   */
  private async release(purchase: Purchase, product: Product): Promise<void> {
    const id = purchaseKey(purchase);
    if (this.finished.has(id)) return;
    const running = this.releases.get(id);
    if (running) return running;
    const release = this.releaseAtStore(purchase, product).finally(() => this.releases.delete(id));
    this.releases.set(id, release);
    return release;
  }

  private async releaseAtStore(purchase: Purchase, product: Product): Promise<void> {
    const id = purchaseKey(purchase);
    const isRetry = this.unreleased.has(id);
    this.unreleased.add(id);
    // Goods saved only on this phone can be lost with it: the store holds the purchase until they are safe.
    if (purchase.transactionId) await this.ledger.delivered();
    // If only the answer to the last try was lost, this one would hit the next purchase. It stays in `unreleased`, as
    // stores sometimes leave out a purchase that they still hold.
    if (isRetry && !(await this.provider.getPurchases()).some((one) => purchaseKey(one) === id)) return;
    await this.provider.consume(purchase);
    this.unreleased.delete(id);
    if (purchase.transactionId) this.finished.add(id);
    await this.handler.complete(purchase, product);
  }

  private async tell(event: string, ...args: unknown[]): Promise<void> {
    try {
      await this.events.emit(event, ...args);
    } catch (error) {
      console.error(`A listener of "${event}" failed:`, error);
    }
  }
}
