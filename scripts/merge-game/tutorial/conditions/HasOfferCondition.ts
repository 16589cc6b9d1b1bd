import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { findOffer } from './findOffer';

export interface OfferRecord extends ConditionRecord {
  offerCategoryId: string;
  offerId: string;
}

/** The offer has been made to the player. */
export class HasOfferCondition extends TutorialStepCondition {
  override check({ offerCategoryId, offerId }: OfferRecord): boolean {
    return Boolean(findOffer(offerCategoryId, offerId));
  }
}
