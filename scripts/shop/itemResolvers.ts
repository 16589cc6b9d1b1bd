// Resolvers that choose which merge items may be offered.

import { Random } from '@quorvane/corebits';
import type { OffersGroup } from './OffersGroup';
import type { ShopAdapter, SoldItem } from './ShopAdapter';

export interface NoveltyOptions {
  /** Leaves out what the category offered last. */
  notInStorageGroup?: boolean;
  /** Leaves out what the new group has already. */
  notInNewGroup?: boolean;
}

const isNovel =
  (
    { notInStorageGroup = true, notInNewGroup = true }: NoveltyOptions,
    stored: OffersGroup,
    fresh: OffersGroup,
  ) =>
  (id: number): boolean =>
    !(notInStorageGroup && stored.hasMergeItem(id)) && !(notInNewGroup && fresh.hasMergeItem(id));

export interface SuitabilityOptions {
  minItemLevel?: number;
  maxItemLevel?: number;
  /** The resource for which the item is sold. Items without a price pass, too. */
  itemBuyResourceType?: number;
}

const isSuitable =
  ({ minItemLevel = 0, maxItemLevel = Number.POSITIVE_INFINITY, itemBuyResourceType }: SuitabilityOptions) =>
  (item: SoldItem | undefined): item is SoldItem => {
    if (item?.level === undefined || item.level < minItemLevel || item.level > maxItemLevel) return false;
    return !itemBuyResourceType || !item.buyCost || item.buyCost.type === itemBuyResourceType;
  };

/** Subclasses turn one list of merge items into another, or create a list. */
export class MergeItemsResolver {
  /** `_storedGroup` has what the category offered last, `_newGroup` the new offers so far. */
  getItems(
    _storedGroup: OffersGroup,
    _newGroup: OffersGroup,
    _items: readonly number[] = [],
  ): readonly number[] {
    return [];
  }
}

/** Passes the items that each resolver finds on to the next one. */
export class ChainMergeItemResolver extends MergeItemsResolver {
  constructor(private readonly resolvers: readonly MergeItemsResolver[] = []) {
    super();
  }

  override getItems(storedGroup: OffersGroup, newGroup: OffersGroup, items: readonly number[] = []) {
    return this.resolvers.reduce((found, each) => each.getItems(storedGroup, newGroup, found), items);
  }
}

interface DirectItemsOptions extends NoveltyOptions {
  items: readonly number[];
}

/** Returns a fixed list of items, without those that aren't new. */
export class DirectMergeItemsResolver extends MergeItemsResolver {
  constructor(private readonly options: DirectItemsOptions) {
    super();
  }

  override getItems(storedGroup: OffersGroup, newGroup: OffersGroup): readonly number[] {
    return this.options.items.filter(isNovel(this.options, storedGroup, newGroup));
  }
}

interface TasksItemsOptions extends SuitabilityOptions {
  shopAdapter: Pick<ShopAdapter, 'getTasksInfo' | 'getMergeItemConfig' | 'getMergeItemId'>;
  /** Such as "base" or "generator". */
  itemTypes?: readonly string[];
  /** How many waves of orders after the current one are searched, too. */
  searchInNextWavesLimit?: number;
  /** Whether completed orders count as well. */
  searchInCompletedTasks?: boolean;
}

/** Returns the items that the player's orders ask for. */
export class TasksMergeItemsResolver extends MergeItemsResolver {
  constructor(private readonly options: TasksItemsOptions) {
    super();
  }

  override getItems(): readonly number[] {
    const { shopAdapter, itemTypes = ['base'] } = this.options;
    const { searchInNextWavesLimit = 1, searchInCompletedTasks = false } = this.options;
    const { waves, currentWaveIndex, currentWaveCompletedTasks } = shopAdapter.getTasksInfo();
    const [current = [], ...next] = waves.slice(
      currentWaveIndex,
      currentWaveIndex + searchInNextWavesLimit + 1,
    );
    const open = current.filter(({ type }) => searchInCompletedTasks || !currentWaveCompletedTasks.has(type));
    const names = [...open, ...next.flat()].flatMap(({ parts }) => Object.keys(parts));
    const isFit = isSuitable(this.options);
    const ids = names.flatMap((name) => {
      const id = shopAdapter.getMergeItemId(name);
      const item = id === undefined ? undefined : shopAdapter.getMergeItemConfig(id);
      return id !== undefined && isFit(item) && itemTypes.includes(item.entityType ?? '') ? id : [];
    });
    return [...new Set(ids)];
  }
}

/** Picks one item at random. */
export class RandomMergeItemsResolver extends MergeItemsResolver {
  private readonly random = new Random();

  override getItems(_storedGroup: OffersGroup, _newGroup: OffersGroup, items: readonly number[] = []) {
    if (items.length === 0) return [];
    const index = this.random.getInteger(0, items.length);
    return items.slice(index, index + 1);
  }
}

interface RandomLineOptions extends NoveltyOptions, SuitabilityOptions {
  shopAdapter: Pick<ShopAdapter, 'getMergeItemConfig' | 'getMergeItemLine' | 'getMergeItemLineName'>;
  /** Id of an offer in the new group. The line of its item isn't used again. */
  notSameLineAsInOffer?: string;
  /** Whether the given items may be chosen themselves, and not only others of their lines. */
  includeBaseItem?: boolean;
}

/** Replaces each item by the suitable items of its line, and picks one of these groups at random. */
export class RandomLineMergeItemsResolver extends MergeItemsResolver {
  private readonly random = new Random();

  constructor(private readonly options: RandomLineOptions) {
    super();
  }

  override getItems(storedGroup: OffersGroup, newGroup: OffersGroup, items: readonly number[] = []) {
    const { shopAdapter, includeBaseItem = false } = this.options;
    const otherLine = this.lineOfOtherOffer(newGroup);
    const isNew = isNovel(this.options, storedGroup, newGroup);
    const isFit = isSuitable(this.options);
    const families = items
      .filter((id) => otherLine === undefined || shopAdapter.getMergeItemLineName(id) !== otherLine)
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
