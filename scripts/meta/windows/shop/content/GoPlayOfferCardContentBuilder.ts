import type { ShopOfferCardContent } from './ShopOfferCardContent';

/** Always the same card. */
export class GoPlayOfferCardContentBuilder {
  constructor(private readonly options: { cardContent: ShopOfferCardContent }) {}

  build(): ShopOfferCardContent {
    return this.options.cardContent;
  }
}
