import type { Offer } from './Offer';
import { OfferCreator } from './OfferCreator';
import type { OffersGroup } from './OffersGroup';

/** The first that has an idea is taken at its word. */
export class CompositeOfferCreator extends OfferCreator {
  constructor(private readonly creators: readonly OfferCreator[]) {
    super();
  }

  override create(storedGroup: OffersGroup, newGroup: OffersGroup): Offer | null {
    for (const creator of this.creators) {
      const offer = creator.create(storedGroup, newGroup);
      if (offer) return offer;
    }
    return null;
  }
}
