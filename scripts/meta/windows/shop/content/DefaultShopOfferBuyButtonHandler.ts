import { PaymentService } from '@quorvane/hostlink';
import type { config } from '#scripts/configs/config';
import type { ShopOfferState } from '#scripts/legacy/components/shop/ShopState';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { PaymentHelper } from '#scripts/payment/PaymentHelper';
import type { ShopOfferBuyButtonHandler, ShopWindow, TappedCard } from './ShopOfferBuyButtonHandler';

interface Options {
  config: Pick<typeof config, 'general'>;
  paymentHelper: Pick<PaymentHelper, 'paymentService'>;
}

/** Buys the offer, and keeps the button from buying it twice. */
export class DefaultShopOfferBuyButtonHandler implements ShopOfferBuyButtonHandler {
  constructor(private readonly options: Options) {}

  handle(window: ShopWindow, card: TappedCard): boolean {
    const content = card.getContent();
    const shop = shopManagerComponent.getInstance();
    const state = content && shop?.getOfferStateById(content.offerId);
    if (!content || !state) return true;
    const { offerId, deal } = content;
    content.buying = true;
    const button = card.getBuyButton();
    const release = (): void => {
      if (button?.isValid) button.setInteractable(true);
    };
    if (!this.canBuyOn(state)) {
      button?.setInteractable(false);
      // A player who thinks again in the store changes nothing in the shop, and may tap once more.
      const { realMoney } = this.options.config.general.resources;
      const payments = state.offer.take?.type === realMoney && this.options.paymentHelper.paymentService;
      if (payments) payments.events.once(PaymentService.EVENT_PAYMENT_END, release);
    }
    const nativeOfferId = state.offer.overrideProductId ?? offerId;
    const source = window.key ?? undefined;
    if (shop?.purchase({ offerId, nativeOfferId, source, deal })) return true;
    release();
    content.buying = false;
    return true;
  }

  /** Several pieces of an item can be bought tap by tap. */
  private canBuyOn({ offer, data }: ShopOfferState): boolean {
    const { give } = offer;
    const { maxPurchaseCount, purchasedCount = 0 } = data;
    const isItem =
      give && !Array.isArray(give) && give.type === this.options.config.general.resources.mergeItem;
    return Boolean(isItem) && (!maxPurchaseCount || maxPurchaseCount - purchasedCount > 1);
  }
}
