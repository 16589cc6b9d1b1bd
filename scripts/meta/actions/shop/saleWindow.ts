import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { windowAction } from '#scripts/configs/ConfigShortcuts';
import { config } from '#scripts/configs/config';
import { LegacyShopOfferPurchaseBehaviorResolver } from '../../windows/shop/content/purchaseBehavior';
import { ShopWindowContentProvider } from '../../windows/shop/content/ShopWindowContentProvider';
import { ShowShopWindowAction, type ShowShopWindowActionOptions } from './ShowShopWindowAction';
import { shopLooks } from './shopLooks';

/** The services that every window of the shop needs. */
export const shopServices = {
  paymentHelper: DI.cfg('PaymentHelper'),
  adService: DI.cfg('AdService'),
  config: DI.raw(config),
};

/** What a window of the shop shows: `groups` of offers, and `extra` cards that sell nothing. */
export const content = (groups: object, extra: object = {}): InstanceBuilderDI =>
  DI.instance(ShopWindowContentProvider, DI.cfg('LegacyShopWindowContextBuilder'), groups, extra);

export const behavior = (
  options: OptionsOf<typeof LegacyShopOfferPurchaseBehaviorResolver>,
): InstanceBuilderDI => DI.instance(LegacyShopOfferPurchaseBehaviorResolver, options);

/** For windows that are about one thing: what is bought flies out of them while they close. */
export const closing = {
  defaultPurchaseBehaviorResolver: behavior({
    blockInputDuringAnimation: true,
    closeWindowAfterAnimation: true,
    disableUpdatesAfterPurchase: true,
  }),
};

/** A window for one kind of offers. By default, it closes with the first purchase. */
export const sale = (
  key: string,
  groups: object,
  options: OptionsOf<typeof ShowShopWindowAction> = {},
  Action: typeof ShowShopWindowAction<ShowShopWindowActionOptions> = ShowShopWindowAction,
): InstanceBuilderDI =>
  DI.instance(
    Action,
    windowAction({
      window: { key, options: shopLooks.untitled },
      ...shopServices,
      ...closing,
      needsOffers: true,
      contentProvider: content(groups),
      ...options,
    }),
  );
