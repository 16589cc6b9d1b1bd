import type { EventName } from '#scripts/meta/modules/events/EventNames';

/** What the shop asks of parts of the game that are found by name. */

/** A timed event that sells something. */
export interface ShopEvent {
  readonly eventName: string;
  readonly isActive?: boolean;
  readonly isAwaitingExtension?: boolean;
  isExtended?: boolean;
  extensionCurrentCount?: number;
  startedAt?: Date | null;
  /** Milliseconds, or nothing when no end is known. */
  readonly timeLeftForEnd?: number | false | null;
  /** Its offers can be bought again and again. */
  readonly skipBoughtStatusUpdate?: boolean;
  readonly config?: ShopEventConfig;
  getParam<T = unknown>(name: string): T | undefined;
  setParam(name: string, value: unknown, save?: boolean): void;
  isOfferAvailable?(offerId: string): boolean;
  /** Of a battle pass. */
  isBattlePassOffer?(offerId: string): boolean;
  getPossibleRewards?(options: { onlyPaid: boolean; consume: boolean }): readonly ShopEventReward[];
}

export interface ShopEventReward {
  type: number;
  amount: number;
  mergeItemId?: number;
}

export interface ShopEventConfig {
  /** Milliseconds. */
  readonly durationAfterStarted?: number;
  readonly boughtOffersCountToComplete?: number;
  readonly parentEventName?: EventName;
  readonly requiredUserLevel?: number;
  readonly relatedRoomConfigId?: number;
}

export interface ShopEventGames {
  readonly gameEvents: readonly ShopEvent[];
  getEventByName(name: string): ShopEvent | null | undefined;
  getActiveEvents(): readonly ShopEvent[];
  check(): Promise<unknown>;
}

export interface ShopBoards {
  getCurrentGameKey(): string;
  getCurrentGameConfig(): object;
  getCurrentGameParams(): { startInventorySlotsCount: number };
}

export interface Ads {
  hasAd(): boolean;
}

export const BOUGHT_OFFERS = 'boughtEventOffers';

/** Under this name an event counts how often an offer was bought. */
export const purchasesParam = (offerId: string): string => `${offerId}_purchasedTimes`;
