// Creators of offers.

import type { ResourceId } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemsResolver } from './itemResolvers';
import { Offer } from './Offer';
import type { OffersGroup } from './OffersGroup';
import type { ShopAdapter } from './ShopAdapter';

/** Subclasses create an offer, or return null if they can't. */
export class OfferCreator {
  /** `_storedGroup` has the category's last offers, `_newGroup` the new ones so far. */
  create(_storedGroup: OffersGroup, _newGroup: OffersGroup): Offer | null {
    throw new Error('Not implemented');
  }
}

/** Returns the offer of the first creator that has one. */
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

interface Options {
  shopAdapter: Pick<ShopAdapter, 'getMergeItemResourceType'>;
  resolver: MergeItemsResolver;
}

/** Offers the first merge item that the resolver finds, at the price in the item's config. */
export class MergeItemsOfferCreator extends OfferCreator {
  constructor(private readonly options: Options) {
    super();
  }

  override create(storedGroup: OffersGroup, newGroup: OffersGroup): Offer | null {
    const { shopAdapter, resolver } = this.options;
    const [mergeItemId] = resolver.getItems(storedGroup, newGroup);
    if (mergeItemId === undefined) return null;
    const type = shopAdapter.getMergeItemResourceType() as ResourceId;
    return new Offer({ take: { fillCostFromConfig: true }, give: { type, mergeItemId, amount: 1 } });
  }
}
