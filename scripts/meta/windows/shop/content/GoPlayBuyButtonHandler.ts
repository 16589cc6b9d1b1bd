import { reportError } from '@quorvane/stage';
import type { ShopOfferBuyButtonHandler, ShopWindow, TappedCard } from './ShopOfferBuyButtonHandler';

const GO_PLAY = 'goPlay';

/** What this card has can only be earned. */
export class GoPlayBuyButtonHandler implements ShopOfferBuyButtonHandler {
  handle(window: ShopWindow, card: TappedCard): boolean {
    if (card.getContent()?.offerId !== GO_PLAY) return false;
    window.events.emit(GO_PLAY).catch(reportError);
    return true;
  }
}
