import type { ShopOfferGroupContent } from './ShopOfferGroupContent';

export interface ShopExtraContent {
  /** "left", or else the right. */
  side?: string;
  /** Stands in the row of offers, ahead of them. */
  scrollable?: boolean;
}

export interface ShopWindowContent {
  offerGroups: Record<string, ShopOfferGroupContent>;
  extraContent: Record<string, ShopExtraContent>;
  /** Groups that are there at once, and those behind the button for more. */
  shownGroups?: readonly string[];
  hiddenGroups?: readonly string[];
  scrollToGroup?: string;
}
