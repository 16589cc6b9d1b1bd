// Cards of a chain, in which only the next offer can be bought.

import { BOUGHT_OFFERS } from '#scripts/legacy/components/shop/offerRules';
import type { EventGame } from '../../../modules/events/EventGame';
import { LegacyOfferCardContentBuilder, type OfferCardOptions } from './LegacyOfferCardContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferCardContent } from './ShopWindowContent';

const countBought = (event: EventGame | null | undefined): number =>
  event?.getParam<readonly string[]>(BOUGHT_OFFERS)?.length ?? 0;

/** Returns false when the offer is paid with an ad and there is none. */
function canPayWithAd(
  offerId: string,
  category: string,
  { config, shopState, adService }: ShopContext,
): boolean {
  const take = shopState[category]?.offers?.[offerId]?.offer.take;
  return take?.type !== config.general.resources.advertising || adService.hasAd();
}

/** An offer of a chain that moves up after each purchase. */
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
    // In such an event offers never count as bought, and the chain begins again after the last one.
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

/** A level in a chain of offers, most of which are paid for with ads. */
export class LegacyCinemaAdOfferCardContentBuilder extends LegacyOfferCardContentBuilder {
  private readonly cardsOnScreen: number;

  constructor({ cardsOnScreen, ...options }: OfferCardOptions & { cardsOnScreen: number }) {
    super(options);
    this.cardsOnScreen = cardsOnScreen;
  }

  override build(offerId: string, category: string, context: ShopContext): ShopOfferCardContent {
    const { event: name = '' } = context.shopState[category]?.offers?.[offerId]?.data ?? {};
    const event = context.shopManager.eventGameManager.getEventByName(name);
    const index = this._resolveCurrentPosition(offerId, category, context);
    const position = index - countBought(event);
    const canWatch = canPayWithAd(offerId, category, context);
    return {
      ...super.build(offerId, category, context),
      positionIndex: position,
      levelNumber: index + 1,
      showProgressBar: index + 1 < (event?.config?.boughtOffersCountToComplete ?? 0),
      activeCard: position === 0,
      buttonEnabled: canWatch,
      buttonGrayscale: !canWatch,
      scrollIndex: index - Math.floor(this.cardsOnScreen / 2),
    };
  }

  /**
   * Returns the offer's position in its group, sorted by name: the tables number the offers in this order.
   */
  protected _resolveCurrentPosition(offerId: string, category: string, { shopState }: ShopContext): number {
    const offers = shopState[category]?.offers ?? {};
    const groupId = offers[offerId]?.offer.groupId;
    const ids = Object.keys(offers).filter((id) => offers[id]?.offer.groupId === groupId);
    return ids.sort((a, b) => a.localeCompare(b)).indexOf(offerId);
  }
}
