import { Action, type ActionOptions } from '@quorvane/playrig';
import type { config } from '#scripts/configs/config';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { ShopWindowContentProvider } from '../../windows/shop/content/ShopWindowContentProvider';

interface Options extends ActionOptions {
  config: typeof config;
  /** The group's id, which is also its category's name. */
  groupId: string;
  contentProvider: Pick<ShopWindowContentProvider, 'getOfferGroupContent'>;
}

/** Replaces the offers of a group, for a price. */
export class RefreshOfferGroupAction extends Action<Options> {
  static readonly ON_SUCCESS = Symbol('RefreshOfferGroupAction.ON_SUCCESS');
  static readonly ON_FAIL = Symbol('RefreshOfferGroupAction.ON_FAIL');

  /** Doesn't wait for the action that follows. */
  override async run(): Promise<void> {
    const { config, groupId, contentProvider } = this.options;
    const { ON_SUCCESS, ON_FAIL } = RefreshOfferGroupAction;
    const shop = shopManagerComponent.getInstance();
    if (!shop) return;
    const follow = (slot: symbol, options: object): void => {
      this.caller?.run(slot, options).catch((error: unknown) => console.error(error));
    };
    if (shop.refreshCategory(groupId)) {
      follow(ON_SUCCESS, { groupId, content: contentProvider.getOfferGroupContent(groupId) });
    } else {
      const price = shop.getCategoryRefreshPrice(groupId);
      if (price !== undefined) follow(ON_FAIL, { resource: config.general.resources.crystal, price });
    }
  }
}
