import { Action, type ActionOptions, type WindowComponent } from '@quorvane/playrig';
import { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';

interface Options extends ActionOptions {
  window: WindowComponent;
  /** The offer that was bought, with all others of its group. */
  offerId: string;
  groupId: string;
}

/**
 * Shows the purchase of an offer that brings the others of its group too: they fly as well, and the window
 * closes.
 */
export class AnimateGroupOfferPurchaseAction extends Action<Options> {
  override async run(): Promise<void> {
    const { window, offerId, groupId } = this.options;
    const group = window.getLayout('content', ShopWindowLayoutComponent)?.getGroup(groupId);
    const others = group?.getOffers().filter((card) => card.getContent()?.offerId !== offerId) ?? [];
    const flights = others.map((card) => {
      card.prepareRewardNodes();
      card.getBuyButton()?.setInteractable(false);
      return card.animatePurchase();
    });
    await Promise.all(flights);
    if (window.isValid) await window.emitEventClose();
  }
}
