import { MarketURLBuilder } from './MarketURLBuilder';

export class MicrosoftStoreURLBuilder extends MarketURLBuilder {
  constructor(private readonly productId: string) {
    super();
  }

  override build(): string[] {
    return [`ms-windows-store://review/?ProductId=${encodeURIComponent(this.productId)}`];
  }
}
