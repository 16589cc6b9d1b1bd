import type { EventEmitter } from '@quorvane/corebits';
import type { ShopOfferCardContent } from './ShopOfferCardContent';

/** What handlers need of a card and its window. */
export interface TappedCard {
  getContent(): ShopOfferCardContent | null;
  getBuyButton(): { readonly isValid: boolean; setInteractable(on: boolean): void } | null;
}

export interface ShopWindow {
  readonly key: string | null;
  readonly events: Pick<EventEmitter, 'emit'>;
}

/** Answers a tap on a card's button. False leaves it to the next one. */
export interface ShopOfferBuyButtonHandler {
  handle(window: ShopWindow, card: TappedCard): boolean;
}
