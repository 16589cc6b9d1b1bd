import type { OfferCreator } from './OfferCreator';
import { type OfferSlot, OffersGroup } from './OffersGroup';

export interface OfferEntry {
  id: string;
  creator: OfferCreator;
  slot?: OfferSlot;
}

/** Fills a group offer by offer; each sees those before it. */
export class OffersGroupCreator {
  constructor(private readonly entries: readonly OfferEntry[]) {}

  create(storedGroup: OffersGroup, thin = false): OffersGroup {
    const group = new OffersGroup();
    for (const { id, creator, slot } of this.entries) {
      const offer = thin ? null : creator.create(storedGroup, group);
      if (thin || offer) group.addOffer(id, offer, slot);
      else console.warn(`Can't create offer '${id}'`);
    }
    return group;
  }
}
