import type { OffersGroup } from '../OffersGroup';
import { MergeItemsResolver } from './MergeItemsResolver';

/** Each works on what the one before it has found. */
export class ChainMergeItemResolver extends MergeItemsResolver {
  constructor(private readonly resolvers: readonly MergeItemsResolver[] = []) {
    super();
  }

  override getItems(storedGroup: OffersGroup, newGroup: OffersGroup, items: readonly number[] = []) {
    return this.resolvers.reduce((found, each) => each.getItems(storedGroup, newGroup, found), items);
  }
}
