import { Random } from '@quorvane/corebits';
import type { OffersGroup } from '../OffersGroup';
import { MergeItemsResolver } from './MergeItemsResolver';

/** Draws one item. */
export class RandomMergeItemsResolver extends MergeItemsResolver {
  private readonly random = new Random();

  override getItems(_storedGroup: OffersGroup, _newGroup: OffersGroup, items: readonly number[] = []) {
    if (items.length === 0) return [];
    const index = this.random.getInteger(0, items.length);
    return items.slice(index, index + 1);
  }
}
