import { TutorialStepCondition } from '@quorvane/tesselix/engine';
import { findOffer } from './findOffer';
import type { OfferRecord } from './HasOfferCondition';

/** The offer has, or has not, been bought. One that was never shown is neither. */
export class OfferPurchasedCondition extends TutorialStepCondition {
  override check({ offerCategoryId, offerId, purchased }: OfferRecord & { purchased: boolean }): boolean {
    const data = findOffer(offerCategoryId, offerId)?.data;
    return data !== undefined && (data.totalPurchasedCount ?? 0) > 0 === purchased;
  }
}
