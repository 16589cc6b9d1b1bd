import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import {
  DefaultShopOfferPurchaseBehaviorResolver,
  type ShopOfferPurchaseBehavior,
} from './DefaultShopOfferPurchaseBehaviorResolver';

/** An offer can ask for its whole group to be made anew. */
export class LegacyShopOfferPurchaseBehaviorResolver extends DefaultShopOfferPurchaseBehaviorResolver {
  override resolve(offerId: string): ShopOfferPurchaseBehavior {
    const behavior = super.resolve(offerId);
    const state = shopManagerComponent.getInstance()?.getOfferStateById(offerId) || null;
    if (state?.offer.updateGroupAfterPurchase) behavior.updateGroupAfterAnimation = true;
    return behavior;
  }
}
