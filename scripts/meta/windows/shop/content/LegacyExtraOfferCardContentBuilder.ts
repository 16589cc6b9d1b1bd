import { LegacyExtraOfferGroupContentBuilder } from './LegacyExtraOfferGroupContentBuilder';
import { LegacyOfferCardContentBuilder } from './LegacyOfferCardContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferCardContent } from './ShopOfferCardContent';

/** Says how much more than usual there is. */
export class LegacyExtraOfferCardContentBuilder extends LegacyOfferCardContentBuilder {
  override build(offerId: string, category: string, context: ShopContext): ShopOfferCardContent {
    const usual = context.shopState[category]?.offers?.[offerId]?.offer.give_default;
    return {
      ...super.build(offerId, category, context),
      extraEventName: LegacyExtraOfferGroupContentBuilder.resolveExtraEventName(category, context),
      oldAmount: [usual].flat()[0]?.amount,
    };
  }
}
