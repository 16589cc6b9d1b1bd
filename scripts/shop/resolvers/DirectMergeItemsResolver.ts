import type { OffersGroup } from '../OffersGroup';
import { isNews, type NoveltyOptions } from './itemFilters';
import { MergeItemsResolver } from './MergeItemsResolver';

interface Options extends NoveltyOptions {
  items: readonly number[];
}

/** Always the same items, as far as they are news. */
export class DirectMergeItemsResolver extends MergeItemsResolver {
  constructor(private readonly options: Options) {
    super();
  }

  override getItems(storedGroup: OffersGroup, newGroup: OffersGroup): readonly number[] {
    return this.options.items.filter(isNews(this.options, storedGroup, newGroup));
  }
}
