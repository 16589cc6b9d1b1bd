// What a tap on a card's button does.

import type { EventEmitter } from '@quorvane/corebits';
import { PaymentService } from '@quorvane/hostlink';
import type { ActionManager } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { pause } from '#scripts/common/waits';
import type { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { ShopOfferState } from '#scripts/legacy/components/shop/ShopState';
import { LONGEST_PAYMENT, shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { PaymentHelper } from '#scripts/payment/PaymentHelper';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { ShopOfferCardContent } from './ShopWindowContent';

/** What handlers need from a card and its window. */
export interface TappedCard {
  getContent(): ShopOfferCardContent | null;
  getBuyButton(): { readonly isValid: boolean; setInteractable(on: boolean): void } | null;
}

export interface ShopWindow {
  readonly key: string | null;
  readonly events: Pick<EventEmitter, 'emit'>;
}

/** Emitted on the window, with the offer and its group, by handlers that sell without the shop. */
export const OFFER_PURCHASED = Symbol('ShowShopWindowAction.EVENT_OFFER_PURCHASED');

/** Handles a tap on a card's button. If it returns false, the next handler is asked. */
export interface ShopOfferBuyButtonHandler {
  handle(window: ShopWindow, card: TappedCard): boolean;
}

interface BuyOptions {
  config: Pick<typeof config, 'general'>;
  paymentHelper: Pick<PaymentHelper, 'paymentService'>;
}

/** Buys the offer, and keeps the button from buying it twice. */
export class DefaultShopOfferBuyButtonHandler implements ShopOfferBuyButtonHandler {
  constructor(private readonly options: BuyOptions) {}

  handle(window: ShopWindow, card: TappedCard): boolean {
    const content = card.getContent();
    const shop = shopManagerComponent.getInstance();
    const state = content && shop?.getOfferStateById(content.offerId);
    if (!content || !state) return true;
    const { offerId, deal } = content;
    content.buying = true;
    const button = card.getBuyButton();
    const release = (): void => {
      // A card that is sold out or shows another deal by now lets its button rest.
      const isOnSale = card.getContent()?.deal === deal && !shop?.isOfferBought(offerId);
      if (button?.isValid && isOnSale) button.setInteractable(true);
    };
    if (!this.canBuyOn(state)) {
      button?.setInteractable(false);
      // If the player changes his mind in the store, nothing changes in the shop, and he may tap again.
      const { realMoney } = this.options.config.general.resources;
      const payments = state.offer.take?.type === realMoney && this.options.paymentHelper.paymentService;
      if (payments) {
        payments.events.once(PaymentService.EVENT_PAYMENT_END, release);
        // The store may never answer.
        pause(LONGEST_PAYMENT).then(release).catch(reportError);
      }
    }
    const nativeOfferId = state.offer.overrideProductId ?? offerId;
    const source = window.key ?? undefined;
    if (shop?.purchase({ offerId, nativeOfferId, source, deal })) return true;
    release();
    content.buying = false;
    return true;
  }

  /** Whether the player may tap again at once, to buy another piece of the same merge item. */
  private canBuyOn({ offer, data }: ShopOfferState): boolean {
    const { give } = offer;
    const { maxPurchaseCount, purchasedCount = 0 } = data;
    const isItem =
      give && !Array.isArray(give) && give.type === this.options.config.general.resources.mergeItem;
    return Boolean(isItem) && (!maxPurchaseCount || maxPurchaseCount - purchasedCount > 1);
  }
}

interface BattlePassOptions {
  windowsHelper: Pick<WindowsHelper, 'closeCurrentWindow'>;
  actionManager: Pick<ActionManager, 'run'>;
}

/** A pass is sold in a window of its own. */
export class BattlePassShopOfferBuyButtonHandler implements ShopOfferBuyButtonHandler {
  constructor(private readonly options: BattlePassOptions) {}

  handle(_window: ShopWindow, card: TappedCard): boolean {
    const { offerId = '' } = card.getContent() ?? {};
    const event = shopManagerComponent.getInstance()?.getBattlePassEventByOfferId(offerId);
    if (!event) return false;
    this.showPass(event.eventName).catch(reportError);
    return true;
  }

  private async showPass(eventGameName: string): Promise<void> {
    await this.options.windowsHelper.closeCurrentWindow();
    await this.options.actionManager.run(ACTIONS.SHOW_BATTLE_PASS_OFFER, { eventGameName });
  }
}

/** The card's offer id, and the event that its button sends to the window. */
const GO_PLAY = 'goPlay';

/** Handles the card that sells nothing, but sends the player to the board to earn its reward. */
export class GoPlayBuyButtonHandler implements ShopOfferBuyButtonHandler {
  handle(window: ShopWindow, card: TappedCard): boolean {
    if (card.getContent()?.offerId !== GO_PLAY) return false;
    window.events.emit(GO_PLAY).catch(reportError);
    return true;
  }
}
