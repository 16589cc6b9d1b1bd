import {
  type IPriceFormatter,
  type PaymentProvider,
  PaymentService,
  Product,
  type PurchaseHandler,
  type PurchaseLedger,
} from '@quorvane/hostlink';
import { globals } from '@quorvane/stage';
import { requester } from '#scripts/backend/requester';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { RecordPurchaseLedger } from './AppPurchaseHandler';

/** One product as the backend lists it. Further fields are passed on to the shop as they are. */
interface ProductRecord {
  id: string;
  name: string;
  description: string;
  price: number;
  currency: string;
  [field: string]: unknown;
}

interface Options {
  currency?: string;
  showPriceWithCurrency?: boolean;
  priceFormatterGetter?: { get(): IPriceFormatter | null | undefined };
  ledger?: PurchaseLedger;
}

/** The global from which the shop reads what can be bought for real money, and for how much. */
const PRODUCTS = '_products';

/** Sells the products that the backend lists, at the prices of the phone's store. */
export class AppPaymentService extends PaymentService {
  private readonly _options: Options;
  private _productsData: Record<string, ProductRecord> = {};
  private starting: Promise<void> | null = null;

  constructor(provider: PaymentProvider, handler: PurchaseHandler, options: Options = {}) {
    super([], provider, handler, options.ledger ?? new RecordPurchaseLedger(service('userStorage')));
    this._options = options;
  }

  /** Never fails: the game can be played without products, and this can be tried again. */
  override async init(): Promise<void> {
    if (this.isReady) return;
    this.starting ??= this.start();
    await this.starting;
    this.starting = null;
  }

  protected override _updateProducts(storeProducts?: readonly Product[]): void {
    super._updateProducts(storeProducts);
    const available = this._products.filter(({ isAvailable }) => isAvailable);
    globals[PRODUCTS] = Object.fromEntries(available.map((one) => [one.id, this._serializeProduct(one)]));
  }

  private async start(): Promise<void> {
    try {
      await this._initProducts();
      await super.init();
    } catch (error) {
      console.error('Error init payment service:', error);
    }
  }

  protected async _initProducts(): Promise<void> {
    this._productsData = await this._fetchProducts();
    this._products = Object.values(this._productsData).map((record) => this._createProduct(record));
  }

  protected _fetchProducts(): Promise<Record<string, ProductRecord>> {
    const { currency = 'USD' } = this._options;
    const path = `/products?format=json&currency=${encodeURIComponent(currency)}`;
    return new Promise((resolve, reject) => {
      const done = (payload: Record<string, ProductRecord> | string | null, failure: unknown): void => {
        const reasons = [failure, payload].map((reason) => JSON.stringify(reason));
        if (!failure && payload && typeof payload === 'object') resolve(payload);
        else reject(new Error(`Can't get products, error: ${reasons.join(' | ')}`));
      };
      requester.get(path, done, 'json', config.jwt);
    });
  }

  protected _createProduct({ id, name, description, price, currency }: ProductRecord): Product {
    return new Product({
      id,
      key: id,
      currencyType: 'money',
      currency,
      priceAmounts: { [currency]: price },
      title: name,
      description,
      priceFormatter: this._options.priceFormatterGetter?.get(),
    });
  }

  protected _serializeProduct(product: Product): object {
    const { id, price, priceAmount, currency, preDiscountPrice } = product;
    const formatedPrice = this._options.showPriceWithCurrency ? `${price} ${currency}` : price;
    return { ...this._productsData[id], price: priceAmount, formatedPrice, currency, preDiscountPrice };
  }
}
