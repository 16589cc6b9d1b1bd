import type { SpriteFrame } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { ShopOfferCardContent } from '../shop/content/ShopWindowContent';

/** One step of a line of merge items. */
export interface LineItem {
  itemId: number;
  image: SpriteFrame | null;
  /** From 1. */
  position: number;
  /** Whether the player has had the item. */
  isOpened: boolean;
  isLast: boolean;
  showImageIfNoOpened: boolean;
  /** The rewards for finding it; empty once they are taken. */
  rewards: readonly ShownReward[];
  offer?: ShopOfferCardContent;
  /** Whether the window is about this item. */
  showSelection: boolean;
}

/** An item of another line. */
export interface RelatedItem {
  /** The item's name; in `LineItem` it is the number. */
  itemId: string;
  image: SpriteFrame | null;
}

export interface MergeItemLineContent {
  lineItems: readonly LineItem[];
  /** What drops the items of this line: one generator from each line that does. */
  dropsFromItems: readonly RelatedItem[];
  /** What the item itself produces, without items of its own line. */
  generateItems: readonly RelatedItem[];
}
