import { MarketURLBuilder } from './MarketURLBuilder';

export class GooglePlayURLBuilder extends MarketURLBuilder {
  constructor(
    private readonly packageName: string,
    private readonly storeAddress = 'https://play.google.com',
  ) {
    super();
  }

  override build(): string[] {
    const id = encodeURIComponent(this.packageName);
    return [`market://details?id=${id}`, `${this.storeAddress}/store/apps/details?id=${id}`];
  }
}
