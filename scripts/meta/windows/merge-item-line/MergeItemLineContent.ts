import type { SpriteFrame } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { ShopOfferCardContent } from '#scripts/meta/windows/shop/content/ShopWindowContent';

/** One step of a line of merge items. */
export interface LineItem {
  itemId: number;
  image: SpriteFrame | null;
  /** From 1. */
  position: number;
  /** The player has had it. */
  isOpened: boolean;
  isLast: boolean;
  showImageIfNoOpened: boolean;
  /** For having found it; none once they are taken. */
  rewards: readonly ShownReward[];
  offer?: ShopOfferCardContent;
  /** The window is about this one. */
  showSelection: boolean;
}

/** An item of another line. */
export interface RelatedItem {
  /** Its name. */
  itemId: string;
  image: SpriteFrame | null;
}

export interface MergeItemLineContent {
  lineItems: readonly LineItem[];
  dropsFromItems: readonly RelatedItem[];
  generateItems: readonly RelatedItem[];
}
