import type { ResourceId } from '../configs/general/resourcesEnum';
import { Offer } from './Offer';
import { OfferCreator } from './OfferCreator';
import type { OffersGroup } from './OffersGroup';
import type { MergeItemsResolver } from './resolvers/MergeItemsResolver';
import type { ShopAdapter } from './ShopAdapter';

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
