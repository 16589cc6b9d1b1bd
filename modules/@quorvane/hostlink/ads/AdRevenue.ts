interface Fields {
  /** The type of the `AdProvider`, such as "AppLovinMax:rewarded". */
  provider: string;
  amount: number;
  currency: string;
  /** How exact the amount is, in the platform's own terms. */
  precision?: unknown;
  adUnitId: string;
  network: string;
}

/** The revenue from an ad that was shown. */
export class AdRevenue {
  readonly provider: string;
  readonly amount: number;
  readonly currency: string;
  readonly precision?: unknown;
  readonly adUnitId: string;
  readonly network: string;

  constructor({
    provider = '',
    amount = 0,
    currency = '',
    precision,
    adUnitId = '',
    network = '',
  }: Partial<Fields> = {}) {
    this.provider = provider;
    this.amount = amount;
    this.currency = currency;
    this.precision = precision;
    this.adUnitId = adUnitId;
    this.network = network;
  }

  isValid(): boolean {
    return this.amount > 0 && this.currency !== '';
  }

  toJSON(): Fields {
    const { provider, amount, currency, precision, adUnitId, network } = this;
    const fields = { provider, amount, currency, adUnitId, network };
    return precision === undefined || precision === null ? fields : { ...fields, precision };
  }
}
