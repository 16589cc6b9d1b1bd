import { canPayWithAd, countBought } from './chainPosition';
import { LegacyOfferCardContentBuilder, type OfferCardOptions } from './LegacyOfferCardContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferCardContent } from './ShopOfferCardContent';

/** A link of a chain in which only the next offer can be bought. */
export class LegacyEndlessOfferCardContentBuilder extends LegacyOfferCardContentBuilder {
  private readonly cardsOnScreen: number;

  constructor({ cardsOnScreen, ...options }: OfferCardOptions & { cardsOnScreen: number }) {
    super(options);
    this.cardsOnScreen = cardsOnScreen;
  }

  override build(offerId: string, category: string, context: ShopContext): ShopOfferCardContent {
    const { position, length, hasNext } = this._resolvePositionIndex(offerId, category, context);
    const isNext = position === 0;
    const isShown = position >= 0 && position < this.cardsOnScreen;
    const card = super.build(offerId, category, context);
    const button = card.buyButton!;
    const interactable = isNext && this._resolveAdsButton(offerId, category, context);
    return {
      ...card,
      buyButton: { ...button, interactable, accent: button.accent && isNext },
      positionIndex: position,
      showArrow: hasNext && isShown,
      highlightCard: isNext,
      showCard: isShown,
      resetContent: position === length - 1,
      cardsOnScreen: this.cardsOnScreen,
    };
  }

  protected _resolvePositionIndex(
    offerId: string,
    category: string,
    { shopConfig, shopManager }: ShopContext,
  ) {
    const rules = shopConfig[category]?.offers ?? {};
    const { event: name, groupId } = rules[offerId] ?? {};
    const event = (name && shopManager.eventGameManager.getEventByName(name)) || null;
    const chain = Object.keys(rules).filter((id) => rules[id]?.groupId === groupId);
    const { length } = chain;
    const index = chain.indexOf(offerId);
    const ahead = index - countBought(event);
    const isCycle = event?.skipBoughtStatusUpdate === true;
    return {
      position: isCycle ? ((ahead % length) + length) % length : ahead,
      length,
      hasNext: isCycle || index < length - 1,
    };
  }

  protected _resolveAdsButton(offerId: string, category: string, context: ShopContext): boolean {
    return canPayWithAd(offerId, category, context);
  }
}
