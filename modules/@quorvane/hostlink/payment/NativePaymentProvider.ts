import { nativeBridge, type StoreProduct, type StorePurchase } from '../bridge';
import { PaymentProvider } from './PaymentProvider';
import { Product, roundToCents } from './Product';
import { Purchase } from './Purchase';

interface Options {
  /** One of the store types below. */
  providerType: string;
  /** The prefix of the store's product ids, which the game's own ids don't have. */
  prefixProductId?: string;
}

/** The phone's own store. */
export class NativePaymentProvider extends PaymentProvider {
  static readonly PROVIDER_TYPE_GOOGLE_PLAY = 'google-play';
  static readonly PROVIDER_TYPE_APP_STORE = 'app-store';
  static readonly PROVIDER_TYPE_APP_GALLERY = 'app-gallery';
  static readonly PROVIDER_TYPE_AMAZON = 'amazon';
  static readonly PROVIDER_TYPE_MI_STORE = 'mi-store';
  static readonly PROVIDER_TYPE_CAFEBAZAAR = 'cafebazaar';
  static readonly PROVIDER_TYPE_MYKET = 'myket';
  static readonly PROVIDER_TYPE_MICROSOFT_STORE = 'microsoft-store';

  private readonly providerType: string;
  private readonly prefix: string;

  constructor({ providerType, prefixProductId = '' }: Options) {
    super();
    this.providerType = providerType;
    this.prefix = prefixProductId;
  }

  override getType(): string {
    return this.providerType;
  }

  override async init(): Promise<void> {
    await nativeBridge.InAppPurchase.init();
  }

  override async getProducts(products: Product[]): Promise<Product[]> {
    const offered = await nativeBridge.InAppPurchase.getProducts(products.map(({ id }) => this.storeId(id)));
    return offered.map((product) => this.productFrom(product));
  }

  override async getPurchases(): Promise<Purchase[]> {
    return (await nativeBridge.InAppPurchase.getPurchases()).map((record) => this.purchaseFrom(record));
  }

  override async purchase(product: Product): Promise<Purchase> {
    const record = await nativeBridge.InAppPurchase.purchase(this.storeId(product.id));
    // Record and product become the payload, with which the backend confirms the payment.
    return this.purchaseFrom({ ...record, product: product.serialize() });
  }

  override async consume({ productId }: Purchase): Promise<Purchase> {
    return this.purchaseFrom(await nativeBridge.InAppPurchase.consume(this.storeId(productId)));
  }

  private storeId(id: string): string {
    return this.prefix + id;
  }

  private gameId(storeId: string): string {
    return storeId.replace(this.prefix, '');
  }

  private productFrom({ productId, currencyCode, price, priceMicros }: StoreProduct): Product {
    return new Product({
      id: this.gameId(productId),
      currency: currencyCode,
      prices: { [currencyCode]: price },
      priceAmounts: { [currencyCode]: roundToCents(priceMicros / 1_000_000) },
    });
  }

  private purchaseFrom(record: StorePurchase): Purchase {
    return new Purchase(this.getType(), this.gameId(record.productId), record, record.transactionId);
  }
}
