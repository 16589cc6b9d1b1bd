// What the window does while the player gets what he has bought.

import type { ActionCaller, WindowComponent } from '@quorvane/playrig';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';

export interface ShopOfferPurchaseBehavior {
  blockInputDuringAnimation: boolean;
  /** Despite its name, closes the window as soon as the goods have left their card, while they still fly. */
  closeWindowAfterAnimation: boolean;
  /** Headers and rewards are updated, too, not only prices and buttons. */
  updateGroupAfterAnimation: boolean;
  /** From this purchase on, the window isn't updated any more. */
  disableUpdatesAfterPurchase: boolean;
}

export interface PurchaseBehaviorOptions extends Partial<ShopOfferPurchaseBehavior> {
  /** Runs the actions that are set for `BEFORE_PURCHASE` and the other keys below. */
  caller?: ActionCaller | null;
}

/** Returns the behaviour that its options set. */
export class DefaultShopOfferPurchaseBehaviorResolver {
  // The offer is already paid: these run before and after the goods fly to the player's counters.
  static readonly BEFORE_PURCHASE = 'beforePurchase';
  static readonly AFTER_PURCHASE = 'afterPurchase';
  /** Only for windows that close with the purchase. They wait for this. */
  static readonly BEFORE_CLOSE_WINDOW = 'beforeCloseWindow';

  constructor(private readonly options: PurchaseBehaviorOptions = {}) {}

  afterPurchase(window: WindowComponent, offerId: string, groupId: string): Promise<void> {
    return this.run(DefaultShopOfferPurchaseBehaviorResolver.AFTER_PURCHASE, { window, offerId, groupId });
  }

  beforePurchase(window: WindowComponent, offerId: string, groupId: string): Promise<void> {
    return this.run(DefaultShopOfferPurchaseBehaviorResolver.BEFORE_PURCHASE, { window, offerId, groupId });
  }

  beforeCloseWindow(window: WindowComponent, offerId: string, groupId: string): Promise<void> {
    const slot = DefaultShopOfferPurchaseBehaviorResolver.BEFORE_CLOSE_WINDOW;
    return this.run(slot, { window, offerId, groupId });
  }

  resolve(_offerId: string): ShopOfferPurchaseBehavior {
    const { options } = this;
    return {
      blockInputDuringAnimation: options.blockInputDuringAnimation ?? false,
      closeWindowAfterAnimation: options.closeWindowAfterAnimation ?? false,
      updateGroupAfterAnimation: options.updateGroupAfterAnimation ?? false,
      disableUpdatesAfterPurchase: options.disableUpdatesAfterPurchase ?? false,
    };
  }

  private async run(slot: string, options: object): Promise<void> {
    await this.options.caller?.run(slot, options);
  }
}

/** Lets an offer ask for an update of its whole group. */
export class LegacyShopOfferPurchaseBehaviorResolver extends DefaultShopOfferPurchaseBehaviorResolver {
  override resolve(offerId: string): ShopOfferPurchaseBehavior {
    const behavior = super.resolve(offerId);
    const state = shopManagerComponent.getInstance()?.getOfferStateById(offerId) || null;
    if (state?.offer.updateGroupAfterPurchase) behavior.updateGroupAfterAnimation = true;
    return behavior;
  }
}
