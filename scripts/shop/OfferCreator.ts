import type { Offer } from './Offer';
import type { OffersGroup } from './OffersGroup';

/** Thinks up an offer, if it can. */
export class OfferCreator {
  /** It may look at the last offers of the category, and at what the new ones have so far. */
  create(_storedGroup: OffersGroup, _newGroup: OffersGroup): Offer | null {
    throw new Error('Not implemented');
  }
}
