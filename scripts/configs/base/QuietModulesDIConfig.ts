import { DI } from '@quorvane/corebits';

/** What scenes ask for all the time. The shop's table replaces it. */
export const QuietModulesDIConfig = {
  RoomOffersModule: DI.value({ needShowRoomPackWindow: false, getRoomPackWindowContent: () => null }),
  LegacyShopWindowContextBuilder: DI.value({ build: () => ({ shopState: {}, shopConfig: {} }) }),
  FlashSaleOfferGroupContentBuilder: DI.value(null),
  NewYearFlashSaleOfferGroupContentBuilder: DI.value(null),
};
