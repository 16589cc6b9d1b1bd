import type { OffersGroup } from '../OffersGroup';
import type { SoldItem } from '../ShopAdapter';

export interface NoveltyOptions {
  /** Leaves out what the category offered last. */
  notInStorageGroup?: boolean;
  /** Leaves out what the new group has already. */
  notInNewGroup?: boolean;
}

export const isNews =
  (
    { notInStorageGroup = true, notInNewGroup = true }: NoveltyOptions,
    stored: OffersGroup,
    fresh: OffersGroup,
  ) =>
  (id: number): boolean =>
    !(notInStorageGroup && stored.hasMergeItem(id)) && !(notInNewGroup && fresh.hasMergeItem(id));

export interface WorthOptions {
  minItemLevel?: number;
  maxItemLevel?: number;
  /** The resource for which it is sold. What has no price yet passes. */
  itemBuyResourceType?: number;
}

export const isWorth =
  ({ minItemLevel = 0, maxItemLevel = Number.POSITIVE_INFINITY, itemBuyResourceType }: WorthOptions) =>
  (item: SoldItem | undefined): item is SoldItem => {
    if (item?.level === undefined || item.level < minItemLevel || item.level > maxItemLevel) return false;
    return !itemBuyResourceType || !item.buyCost || item.buyCost.type === itemBuyResourceType;
  };
