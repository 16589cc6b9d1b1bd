// What a window of the shop shows: groups of offers, and a card for each.

import type { ActionId } from '@quorvane/playrig';
import type { LabelText } from '#scripts/common/LocalisedLabel';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';

/** What a generator makes until it has made `maxCount` things, or which cards a pack holds. */
export type ItemDropsContent =
  { drop: readonly { id: string }[]; maxCount?: number } | { showInfoWindowAction?: ActionId; pack: object };

export interface ShopCardItem {
  reward: ShopReward;
  drops?: ItemDropsContent;
}

export interface ShopBuyButtonContent {
  /** "tooExpensive" is for what the player can't afford. */
  style: 'default' | 'free' | 'ads' | 'tooExpensive';
  /** If it is a date, the button counts down to it. */
  label?: LabelText | Date;
  /** Missing if the button leads elsewhere instead of selling something. */
  resourcePrice?: { amount?: number };
  /** `spinner` shows a clock in place of the resource. */
  icon: { spinner: boolean; resource?: number };
  /** Whether the button has a mark in its corner that attracts attention, as for free offers. */
  accent: boolean;
  /** `grey` says whether a button that can't be tapped turns grey. */
  interactable: boolean | readonly [interactable: boolean, grey: boolean];
  /** If left out, the icon is shown when the price was lowered. */
  showDiscountIconForce?: boolean;
}

/** One offer as a card shows it. */
export interface ShopOfferCardContent {
  offerId: string;
  title?: LabelText;
  /** How often the offer can still be bought. So far always null, which hides the text. */
  leftAmount?: LabelText | null;
  outOfStock?: boolean;
  layout?: { items: readonly ShopCardItem[] };
  /** Whether a button shows the line of items to which the offered one belongs. */
  infoButton?: boolean;
  dropsButton?: ItemDropsContent;
  buyButton?: ShopBuyButtonContent;
  /** The price in real money. Empty if the offer costs something else. */
  price?: string;
  preDiscountPrice?: string;
  /** Shown after a minus sign on the button. No offer has one at present. */
  discount?: string | number;
  /** Identifies what the player was promised, and for which price. */
  deal?: string;
  /** A purchase is under way. */
  buying?: boolean;
  /** The next offer of the chain is still the same, so no card has to move. */
  skipAnimation?: boolean;

  /** The event that adds a bonus now, and the amount without the bonus. */
  extraEventName?: string;
  oldAmount?: number;

  /** In a chain, 0 is the next one to buy. */
  positionIndex?: number;

  // Only for chains that move up after each purchase.
  /** Whether an arrow leads on to the next card. */
  showArrow?: boolean;
  /** This is the next one to buy. */
  highlightCard?: boolean;
  /** The card is one of the next `cardsOnScreen` to buy. The others are invisible. */
  showCard?: boolean;
  cardsOnScreen?: number;
  /** Draws the card anew: in an endless chain, a bought offer returns at the end. */
  resetContent?: boolean;

  // Only for chains of levels, which are mostly paid for with ads.
  buttonEnabled?: boolean;
  buttonGrayscale?: boolean;
  /** From 1. */
  levelNumber?: number;
  /** Whether a bar leads on to the next level. */
  showProgressBar?: boolean;
  /** This is the level that can be bought now. */
  activeCard?: boolean;
  /** The index of the first card on screen when this one is in the middle. */
  scrollIndex?: number;
}

export interface ShopOfferGroupHeaderContent {
  groupId: string;
  /** When the offers change, or their event ends. The header counts down to it. */
  timerDate: Date | null;
  offersAvailableCount: number;
  offersMaxCount: number;
  /** What it costs to replace the offers with new ones, in crystals. Missing if that isn't possible. */
  refreshPrice?: number;
  /** The bonus of a running event, in percent. */
  extraAmount?: number;
}

/** A decoration that depends on the offers. The paths lead to its layout in the group's options. */
export interface StaticItemContent {
  prefabPath?: string;
  prefabDefault?: string;
  options?: object;
}

export interface ShopOfferGroupContent {
  header?: ShopOfferGroupHeaderContent;
  layout: { offers: ShopOfferCardContent[] };
  /** Whether some offers cost real money. The next flag says the same of ads. Hidden offers count, too. */
  isInAppGroup: boolean;
  isAdvertisingGroup: boolean;
  /** The group is drawn once and not updated. */
  containsLegacyCards: boolean;
  staticItemsFromBuilder?: Readonly<Record<string, StaticItemContent>>;
  /** Content for the window's layout "character". */
  characterOverride?: unknown;
  /** The next offer of the chain is still the same, so the cards don't move. */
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
