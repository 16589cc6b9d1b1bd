import type { OffersGroup } from '../OffersGroup';

/** Makes one list of merge items of another. */
export class MergeItemsResolver {
  /** The stored group is what the category offered last; the new one grows while it is put together. */
  getItems(
    _storedGroup: OffersGroup,
    _newGroup: OffersGroup,
    _items: readonly number[] = [],
  ): readonly number[] {
    return [];
  }
}
