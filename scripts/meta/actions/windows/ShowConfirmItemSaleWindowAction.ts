import type { WindowComponent } from '@quorvane/playrig';
import type { config } from '#scripts/configs/config';
import { LocalFooterWindowLayoutComponent } from '../../windows/common/LocalFooterWindowLayoutComponent';
import { ConfirmItemSaleWindowLayoutComponent } from '../../windows/item-sale/ConfirmItemSaleWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowConfirmItemSaleWindowActionOptions extends BaseWindowActionOptions {
  config: Pick<typeof config, 'general'>;
  /** What the player gets for the item. */
  sellConfig: { type: number; amount: number };
  mergeItemId: number;
  onSell: () => unknown;
}

/** Asks before something is sold that is hard to get again. */
export class ShowConfirmItemSaleWindowAction extends BaseWindowAction<ShowConfirmItemSaleWindowActionOptions> {
  static readonly EVENT_SELL = 'sell';

  protected override _configureWindow(window: WindowComponent): void {
    const { config, sellConfig, mergeItemId, onSell } = this.options;
    window.events.once(ShowConfirmItemSaleWindowAction.EVENT_SELL, async () => {
      try {
        onSell();
      } finally {
        await this.closeWindow(window);
      }
    });
    const { type, amount } = sellConfig;
    window.getLayout('footer', LocalFooterWindowLayoutComponent)?.updateControls({
      sell: { label: ['sellFor', amount], reward: { type, amount } },
    });
    const reward = { type: Number(config.general.resources['mergeItem']), amount: 1, mergeItemId };
    window.getLayout('content', ConfirmItemSaleWindowLayoutComponent)?.setContent({ resource: { reward } });
  }
}
