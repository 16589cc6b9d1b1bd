import { hasProducts } from '#scripts/legacy/components/shop/products';
import type { ShopContext } from './ShopContext';

interface Options {
  /** Hides ad offers while no ad is loaded. */
  adOfferUnavailableIfNoAds?: boolean;
  /** Hides ad offers where ads can't be loaded at all. */
  adOfferUnavailableIfNoAdService?: boolean;
  /** Hides ad offers from players whose record has `isAdDisabled`. Nothing in the game switches it on. */
  adOfferUnavailableIfAdsDisabled?: boolean;
  /** If off, only big cards disappear when they are sold out; the others say so themselves. */
  checkPurchaseLimits?: boolean;
  availableOnEvent?: string;
}

/** Whether an offer may be shown. */
export class LegacyShopOfferAvailabilityCondition {
  constructor(private readonly options: Options = {}) {}

  isAvailable(offerId: string, context: ShopContext): boolean {
    const { config, shopManager, userStorage, activeEventGames } = context;
    const category = shopManager.getOfferCategoryById(offerId) ?? '';
    const state = context.shopState[category]?.offers?.[offerId];
    const rules = context.shopConfig[category]?.offers[offerId];
    if (!state || !rules) return false;
    const { availableOnEvent, checkPurchaseLimits } = this.options;
    const event = activeEventGames.find(({ eventName }) => eventName === availableOnEvent);
    // An event may still be active when its time is up.
    if (availableOnEvent && (!event || event.timeLeftForEnd === 0)) return false;
    const { take, give } = state.offer;
    const { bigCard, maxPurchaseCount, purchasedCount = 0 } = state.data;
    const { maxAllowedEnergy, showIfLocked, showIfPurchased = [] } = rules;
    const owned = give && !Array.isArray(give) ? userStorage.getResource(give.type) : 0;
    if (maxAllowedEnergy && owned > maxAllowedEnergy) return false;
    if (!take) return false;
    const isLimited = (bigCard || checkPurchaseLimits) && maxPurchaseCount;
    if (isLimited && purchasedCount >= maxPurchaseCount) return false;
    const { realMoney, advertising } = config.general.resources;
    if (take.type === realMoney && !(hasProducts() && (take.price || take.amount))) return false;
    const isLocked =
      shopManager.isOfferLockedByOtherOffers(offerId) || shopManager.isOfferLockedByRequiredResource(offerId);
    if (isLocked && !showIfLocked) return false;
    if (!showIfPurchased.every((id) => shopManager.isOfferBought(id))) return false;
    return take.type !== advertising || this.canWatchAd(context);
  }

  private canWatchAd({ userStorage, adService }: ShopContext): boolean {
    const { options } = this;
    if (options.adOfferUnavailableIfAdsDisabled && userStorage.getParam('isAdDisabled')) return false;
    if (options.adOfferUnavailableIfNoAds && !adService.hasAd()) return false;
    return !options.adOfferUnavailableIfNoAdService || adService.isAvailable();
  }
}
