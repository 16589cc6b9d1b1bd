import type { ShopOfferCardContent } from './ShopOfferCardContent';

export interface ShopOfferGroupHeaderContent {
  groupId: string;
  /** When the offers change. */
  timerDate: Date | null;
  offersAvailableCount: number;
  offersMaxCount: number;
  /** In crystals, where the player can pay for new offers. */
  refreshPrice?: number;
  /** Percent. */
  extraAmount?: number;
}

/** Something that the offers themselves bring into the group. Paths lead through the group's options. */
export interface StaticItemContent {
  prefabPath?: string;
  prefabDefault?: string;
  options?: object;
}

export interface ShopOfferGroupContent {
  header: ShopOfferGroupHeaderContent;
  layout: { offers: ShopOfferCardContent[] };
  /** Some of its offers cost real money, shown or not, or are paid with ads. */
  isInAppGroup: boolean;
  isAdvertisingGroup: boolean;
  /** Its cards look after themselves. */
  containsLegacyCards: boolean;
  staticItemsFromBuilder?: Readonly<Record<string, StaticItemContent>>;
  characterOverride?: unknown;
  skipAnimation?: boolean;
}
