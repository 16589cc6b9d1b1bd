// Something that is sold for real money, and how its price is written.

export const PriceType = { Current: 'current', PreDiscount: 'preDiscount' } as const;
export type PriceType = (typeof PriceType)[keyof typeof PriceType];

export interface IPriceFormatter {
  /** Null leaves the text to the product. */
  getPrice(price: { priceType: PriceType; currency: string; amount: number }): string | null;
}

export interface ProductOptions {
  /** The product's id in the game; a store may use another. */
  id: string;
  /** A second id, for the game's own use. */
  key: string;
  /** For the game's own use, like `paymentType`. */
  type: string;
  title: string;
  description: string;
  /** What the player pays with, such as "money". */
  currencyType: string;
  /** The currency of the displayed price, such as "USD". */
  currency: string;
  /** Whether the written prices include their currency. */
  hasPriceWithCurrency: boolean;
  /** The written price in each currency: { USD: "$4.99" }. */
  prices: Record<string, string>;
  /** The same prices as numbers: { USD: 4.99 }. */
  priceAmounts: Record<string, number>;
  payload: Record<string, unknown>;
  /** Whether the store's title and description replace the game's own, and its payload is merged in. */
  mergeContent: boolean;
  /** Whether the store's formatter replaces the game's own. */
  mergePriceFormatter: boolean;
  /** Writes the prices instead of `prices`. */
  priceFormatter: IPriceFormatter | null;
  /** From 0 to 100. */
  discountPercentage: number;
  paymentType: string;
}

type SomeOptions = { [K in keyof ProductOptions]?: ProductOptions[K] | null };

const defaults = () => ({
  id: '',
  key: '',
  type: '',
  title: '',
  description: '',
  currencyType: '',
  currency: '',
  hasPriceWithCurrency: false,
  prices: {},
  priceAmounts: {},
  payload: {},
  mergeContent: false,
  mergePriceFormatter: true,
  priceFormatter: null,
  discountPercentage: 0,
  paymentType: '',
});

/** Something that is sold for real money. */
export class Product {
  /** Whether the store offers it. */
  isAvailable = false;

  private readonly options: ProductOptions;

  constructor(options: SomeOptions = {}) {
    this.options = overlay<ProductOptions>(defaults(), options);
    this.discountPercentage = this.options.discountPercentage;
  }

  get id(): string {
    return this.options.id;
  }
  get key(): string {
    return this.options.key;
  }
  get type(): string {
    return this.options.type;
  }
  get title(): string {
    return this.options.title;
  }
  get description(): string {
    return this.options.description;
  }
  get currencyType(): string {
    return this.options.currencyType;
  }
  get currency(): string {
    return this.options.currency;
  }
  get hasPriceWithCurrency(): boolean {
    return this.options.hasPriceWithCurrency;
  }
  get prices(): Record<string, string> {
    return this.options.prices;
  }
  get priceAmounts(): Record<string, number> {
    return this.options.priceAmounts;
  }
  get payload(): Record<string, unknown> {
    return this.options.payload;
  }
  get mergeContent(): boolean {
    return this.options.mergeContent;
  }
  get mergePriceFormatter(): boolean {
    return this.options.mergePriceFormatter;
  }
  get paymentType(): string {
    return this.options.paymentType;
  }
  get priceFormatter(): IPriceFormatter | null {
    return this.options.priceFormatter;
  }

  get discountPercentage(): number {
    return this.options.discountPercentage;
  }
  set discountPercentage(percentage: number) {
    this.options.discountPercentage = Math.min(Math.max(percentage, 0), 100);
  }

  get price(): string {
    return this.format(PriceType.Current, this.priceAmount) ?? this.prices[this.currency];
  }
  set price(text: string) {
    this.prices[this.currency] = text;
  }

  get priceAmount(): number {
    return this.priceAmounts[this.currency];
  }

  /** The price before the discount. A gift (100% off) returns its current price. */
  get preDiscountPrice(): string | number {
    const share = 1 - this.discountPercentage / 100;
    const amount = roundToCents(share > 0 ? this.priceAmount / share : this.priceAmount);
    return this.format(PriceType.PreDiscount, amount) ?? amount;
  }

  /** Takes over the store's data for the same product. */
  merge(other: Product): void {
    const { options } = this;
    options.currency = other.currency;
    options.hasPriceWithCurrency = other.hasPriceWithCurrency;
    Object.assign(options.prices, other.prices);
    Object.assign(options.priceAmounts, other.priceAmounts);
    if (options.mergePriceFormatter) options.priceFormatter = other.priceFormatter ?? options.priceFormatter;
    if (!options.mergeContent) return;
    options.title = other.title;
    options.description = other.description;
    options.payload = { ...options.payload, ...other.payload };
  }

  /** The copy shares the price records, so it gets the store's later prices, too, but not a new currency. */
  clone(overrides: SomeOptions = {}): Product {
    return new Product(overlay(this.options, overrides));
  }

  serialize() {
    const { id, key, type, currencyType, currency, price, priceAmount } = this;
    return { id, key, type, currencyType, currency, price, priceAmount };
  }

  private format(priceType: PriceType, amount: number): string | null {
    return this.priceFormatter?.getPrice({ priceType, currency: this.currency, amount }) ?? null;
  }
}

export const roundToCents = (amount: number): number => Math.round(amount * 100) / 100;

/** Missing values keep those of `base`. */
function overlay<T extends object>(base: T, given: { [K in keyof T]?: T[K] | null }): T {
  const definedFields = Object.entries(given).filter(([, value]) => value !== undefined && value !== null);
  return { ...base, ...Object.fromEntries(definedFields) };
}
