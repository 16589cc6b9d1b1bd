import type { WindowComponent } from '@quorvane/playrig';
import { HMWindowLayoutComponent } from '#scripts/window-manager/HMWindowLayoutComponent';
import { BattlePassOfferWindowLayoutComponent } from '../../../windows/battle-pass/BattlePassOfferWindowLayoutComponent';
import { ShowBattlePassWindowAction } from './ShowBattlePassWindowAction';

/** Sells a pass, and beside it a ticket that contains more, if there is one. */
export class ShowBattlePassOfferWindowAction extends ShowBattlePassWindowAction {
  static readonly CALLER_PURCHASED = Symbol('ShowBattlePassOfferWindowAction.CALLER_PURCHASED');

  protected override _getWindowKey(): string {
    return this._event.getConfig().offerWindow ?? '';
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { offerId, extraOfferId } = this._event.getConfig();
    const layouts = {
      ticket: { offerId },
      ...(extraOfferId && { extraTicket: { offerId: extraOfferId } }),
    };
    window.getLayout('content', HMWindowLayoutComponent)?.setContent({
      layouts,
      // Without a second ticket, the first one stands in the middle.
      activity: { extraTicket: Boolean(extraOfferId) },
    });
    window.events.once(BattlePassOfferWindowLayoutComponent.EVENT_PURCHASED, async () => {
      await this.closeWindow(window);
      // Either ticket is for the same pass, so the first one can stand for both.
      await this.caller?.run(ShowBattlePassOfferWindowAction.CALLER_PURCHASED, { offerId });
    });
  }
}
