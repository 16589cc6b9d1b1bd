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
  /** A date is counted down to. */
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
  /** What the player is promised for which price. */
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
