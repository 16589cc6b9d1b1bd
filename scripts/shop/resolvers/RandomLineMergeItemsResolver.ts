import { Random } from '@quorvane/corebits';
import type { OffersGroup } from '../OffersGroup';
import type { ShopAdapter } from '../ShopAdapter';
import { isNews, isWorth, type NoveltyOptions, type WorthOptions } from './itemFilters';
import { MergeItemsResolver } from './MergeItemsResolver';

interface Options extends NoveltyOptions, WorthOptions {
  shopAdapter: Pick<ShopAdapter, 'getMergeItemConfig' | 'getMergeItemLine' | 'getMergeItemLineName'>;
  /** The offer whose line is left to it. */
  notSameLineAsInOffer?: string;
  /** Whether the item that led to a line may be chosen itself. */
  includeBaseItem?: boolean;
}

/** Widens each item to its relatives and draws one of these families. */
export class RandomLineMergeItemsResolver extends MergeItemsResolver {
  private readonly random = new Random();

  constructor(private readonly options: Options) {
    super();
  }

  override getItems(storedGroup: OffersGroup, newGroup: OffersGroup, items: readonly number[] = []) {
    const { shopAdapter, includeBaseItem = false } = this.options;
    const taken = this.lineOfOtherOffer(newGroup);
    const isNew = isNews(this.options, storedGroup, newGroup);
    const isFit = isWorth(this.options);
    const families = items
      .filter((id) => taken === undefined || shopAdapter.getMergeItemLineName(id) !== taken)
      .map((base) =>
        shopAdapter
          .getMergeItemLine(base)
          .filter((id) => (includeBaseItem || id !== base) && isNew(id))
          .filter((id) => isFit(shopAdapter.getMergeItemConfig(id))),
      )
      .filter((family) => family.length > 0);
    return families.length > 0 ? families[this.random.getInteger(0, families.length)]! : [];
  }

  private lineOfOtherOffer(newGroup: OffersGroup): string | undefined {
    const { shopAdapter, notSameLineAsInOffer } = this.options;
    const other = notSameLineAsInOffer && newGroup.getOffers().get(notSameLineAsInOffer);
    const item = other ? other.getGive().mergeItemId : undefined;
    return item === undefined ? undefined : shopAdapter.getMergeItemLineName(item);
  }
}
