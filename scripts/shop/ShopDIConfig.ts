import { DI } from '@quorvane/corebits';
import { config } from '#scripts/configs/config';
import { roomPacks } from '#scripts/configs/general/roomPacks';
import { shopWindows } from '#scripts/meta/actions/shop/ShopActionsConfig';
import { itemsOf } from '#scripts/meta/actions/shop/shopGroups';
import { ActiveMergeTutorialCondition } from '#scripts/meta/conditions/board';
import { CompositeCondition } from '#scripts/meta/conditions/CompositeCondition';
import { LocationCondition } from '#scripts/meta/conditions/scenes';
import { RoomOffersModule } from '#scripts/meta/modules/room-offers/RoomOffersModule';
import { LegacyShopWindowContextBuilder } from '#scripts/meta/windows/shop/content/ShopContext';
import { AppShopAdapter } from './AppShopAdapter';
import { OffersGroupFactory } from './OffersGroup';
import { OffersGroupsConfig } from './OffersGroupsConfig';

/** The shop's own services. */
export const ShopDIConfig = {
  ShopAdapter: DI.singleton(AppShopAdapter, { mergeGameManager: DI.cfg('MergeGameManager') }),
  OffersGroupFactory: DI.singleton(OffersGroupFactory, {
    shopAdapter: DI.cfg('ShopAdapter'),
    groups: OffersGroupsConfig,
  }),
  LegacyShopWindowContextBuilder: DI.instance(
    LegacyShopWindowContextBuilder,
    DI.raw(config),
    DI.cfg('userStorage'),
    DI.cfg('EventGameManager'),
    DI.cfg('sdks'),
    DI.cfg('PaymentHelper'),
    DI.cfg('AdService'),
  ),
  FlashSaleOfferGroupContentBuilder: itemsOf('flashSale'),
  NewYearFlashSaleOfferGroupContentBuilder: itemsOf('newYearFlashSale'),
  BuyEnergyTutorialActiveCondition: DI.instance(CompositeCondition, {
    conditions: [
      DI.instance(LocationCondition, DI.cfg('metaHelper'), 'merge'),
      DI.instance(ActiveMergeTutorialCondition, DI.cfg('userStorage'), 'buyEnergy'),
    ],
  }),
  RoomOffersModule: DI.singleton(RoomOffersModule, {
    roomMetaHelper: DI.cfg('metaHelper'),
    shopContextBuilder: DI.cfg('LegacyShopWindowContextBuilder'),
    offersGroup: 'roomPacks',
    offers: DI.raw(roomPacks),
  }),
  ...shopWindows,
};

declare module '@quorvane/corebits' {
  interface Registrations {
    BuyEnergyTutorialActiveCondition: CompositeCondition;
    ShopAdapter: AppShopAdapter;
  }
}
