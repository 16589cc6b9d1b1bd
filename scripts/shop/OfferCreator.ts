// How an offer is thought up.

import type { ResourceId } from '../configs/general/resourcesEnum';
import type { MergeItemsResolver } from './itemResolvers';
import { Offer } from './Offer';
import type { OffersGroup } from './OffersGroup';
import type { ShopAdapter } from './ShopAdapter';

/** Thinks up an offer, if it can. */
export class OfferCreator {
  /** It may look at the last offers of the category, and at what the new ones have so far. */
  create(_storedGroup: OffersGroup, _newGroup: OffersGroup): Offer | null {
    throw new Error('Not implemented');
  }
}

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

interface Options {
  shopAdapter: Pick<ShopAdapter, 'getMergeItemResourceType'>;
  resolver: MergeItemsResolver;
}

/** Offers a merge item for what it is worth on the board. */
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
