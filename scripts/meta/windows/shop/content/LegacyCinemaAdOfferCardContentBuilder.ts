import { canPayWithAd, countBought } from './chainPosition';
import { LegacyOfferCardContentBuilder, type OfferCardOptions } from './LegacyOfferCardContentBuilder';
import type { ShopContext } from './ShopContext';
import type { ShopOfferCardContent } from './ShopOfferCardContent';

/** A step on a way that is paid with ads. */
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

  /** By name: tables number their offers so that this is their order. */
  protected _resolveCurrentPosition(offerId: string, category: string, { shopState }: ShopContext): number {
    const offers = shopState[category]?.offers ?? {};
    const groupId = offers[offerId]?.offer.groupId;
    const ids = Object.keys(offers).filter((id) => offers[id]?.offer.groupId === groupId);
    return ids.sort((a, b) => a.localeCompare(b)).indexOf(offerId);
  }
}
