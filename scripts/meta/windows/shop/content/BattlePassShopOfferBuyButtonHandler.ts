import type { ActionManager } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { ShopOfferBuyButtonHandler, ShopWindow, TappedCard } from './ShopOfferBuyButtonHandler';

interface Options {
  windowsHelper: Pick<WindowsHelper, 'closeCurrentWindow'>;
  actionManager: Pick<ActionManager, 'run'>;
}

/** A pass is sold in a window of its own. */
export class BattlePassShopOfferBuyButtonHandler implements ShopOfferBuyButtonHandler {
  constructor(private readonly options: Options) {}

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
