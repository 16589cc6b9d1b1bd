import type { Component } from '@quorvane/stage';

/** What the panels around the board ask of parts of the game that are found by name. */

export interface Boards {
  /** Whose orders are played. */
  getCurrentGameTasksKey(): string;
  getCurrentGameParams(): {
    minLevelForEnableSelling: number;
    minCompletedTasksForEnableSelling: number;
    maxInventorySlotsCount: number;
    /** Slot number to crystals. */
    inventorySlotsCost: Readonly<Record<number, number>>;
  };
}

export interface Ads {
  /** Whether one that pays the player could be shown now. */
  hasAd(): boolean;
}

/** Draws the eye to something. */
export interface AttentionMark extends Component {
  showIndicator(isOn: boolean): void;
}

/** Live offers beside the board. */
export interface OffersWidget extends Component {
  initPrefab(): void;
  init(): void;
}

export interface ShopContexts {
  build(): object;
}

/** The offers of one shop category; none while it has nothing for this board. */
export interface OfferGroups {
  build(groupId: string, context: object): OfferGroup | null | undefined;
  /** What the category is called. */
  readonly category: string;
}

export interface OfferGroup {
  readonly header: { readonly groupId: string };
  readonly layout: { readonly offers: readonly Offer[] };
}

export interface Offer {
  readonly offerId: string;
  readonly outOfStock?: boolean;
  readonly layout: {
    readonly items: readonly { readonly reward: { readonly mergeItemId?: number | string } }[];
  };
}
