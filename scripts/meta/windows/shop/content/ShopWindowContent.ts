// What a window of the shop shows: groups of offers, and a card for each.

import type { ActionId } from '@quorvane/playrig';
import type { LabelText } from '#scripts/common/LocalisedLabel';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';

/** What a generator makes, or which cards a pack holds. */
export type ItemDropsContent =
  { drop: readonly { id: string }[]; maxCount?: number } | { showInfoWindowAction?: ActionId; pack: object };

export interface ShopCardItem {
  reward: ShopReward;
  drops?: ItemDropsContent;
}

export interface ShopBuyButtonContent {
  /** "free" for whatever costs neither money nor crystals, "dear" for what the player can't pay. */
  style: 'default' | 'free' | 'ads' | 'dear';
  /** If it is a date, the button counts down to it. */
  label?: LabelText | Date;
  resourcePrice: { amount?: number };
  icon: { spinner: boolean; resource?: number };
  accent: boolean;
  /** The second one says whether a button that can't be tapped turns gray. */
  interactable: boolean | readonly [interactable: boolean, grey: boolean];
  showDiscountIconForce?: boolean;
}

/** One offer as a card shows it. */
export interface ShopOfferCardContent {
  offerId: string;
  title?: LabelText;
  leftAmount?: LabelText | null;
  outOfStock?: boolean;
  layout?: { items: readonly ShopCardItem[] };
  infoButton?: boolean;
  dropsButton?: ItemDropsContent;
  buyButton?: ShopBuyButtonContent;
  price?: string;
  preDiscountPrice?: string;
  discount?: string | number;
  /** Identifies what the player was promised, and for which price. */
  deal?: string;
  /** A purchase is under way. */
  buying?: boolean;
  skipAnimation?: boolean;

  /** While an event brings more of something. */
  extraEventName?: string;
  oldAmount?: number;

  /** In a chain, 0 is the next one to buy. */
  positionIndex?: number;
  showArrow?: boolean;
  highlightCard?: boolean;
  showCard?: boolean;
  resetContent?: boolean;
  buttonEnabled?: boolean;
  buttonGrayscale?: boolean;
  cardsOnScreen?: number;
  /** From 1. */
  levelNumber?: number;
  showProgressBar?: boolean;
  activeCard?: boolean;
  scrollIndex?: number;
}

export interface ShopOfferGroupHeaderContent {
  groupId: string;
  /** When the offers change. */
  timerDate: Date | null;
  offersAvailableCount: number;
  offersMaxCount: number;
  /** The price of new offers in crystals, if the player can buy them. */
  refreshPrice?: number;
  /** Percent. */
  extraAmount?: number;
}

/** Something that the offers themselves add to the group. The paths are paths in the group's options. */
export interface StaticItemContent {
  prefabPath?: string;
  prefabDefault?: string;
  options?: object;
}

export interface ShopOfferGroupContent {
  header: ShopOfferGroupHeaderContent;
  layout: { offers: ShopOfferCardContent[] };
  /** Whether some offers cost real money. The next flag says the same of ads. Hidden offers count, too. */
  isInAppGroup: boolean;
  isAdvertisingGroup: boolean;
  /** The group's cards update themselves. */
  containsLegacyCards: boolean;
  staticItemsFromBuilder?: Readonly<Record<string, StaticItemContent>>;
  characterOverride?: unknown;
  skipAnimation?: boolean;
}

export interface ShopExtraContent {
  /** "left", or else the right. */
  side?: string;
  /** Whether it stands in the row of offers, ahead of them. */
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
