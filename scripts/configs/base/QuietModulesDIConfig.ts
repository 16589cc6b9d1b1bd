import { DI, EventEmitter } from '@quorvane/corebits';
import { EventGameManager } from '../../meta/modules/events/EventGameManager';

const nothing = (): null => null;
const done = async (): Promise<void> => {};

const taskGames = Object.assign(new EventEmitter(), {
  init: done,
  check: done,
  tryExecuteTask: done,
  getTaskById: nothing,
});

const closed = { init: done, isAvailable: () => false, setController: () => {} };

/**
 * Modules without content of their own. The scenes ask them all the time and find no event, no offer and no friend;
 * a module that has some is registered in a later table and takes its place.
 */
export const QuietModulesDIConfig = {
  EventGameManager: DI.singleton(EventGameManager),
  EventLevels: DI.value({}),
  TaskGameManager: DI.value(taskGames),
  RoomOffersModule: DI.value({ needShowRoomPackWindow: false, getRoomPackWindowContent: nothing }),
  LegacyShopWindowContextBuilder: DI.value({ build: () => ({ shopState: {}, shopConfig: {} }) }),
  FlashSaleOfferGroupContentBuilder: DI.value(null),
  NewYearFlashSaleOfferGroupContentBuilder: DI.value(null),
  ViralModule: DI.value({ ...closed, needAutoShowInviteWindow: false, canCheckWindowAutoShow: false }),
  SupportModule: DI.value({ ...closed, needShowSupportWindow: false }),
  RoomScreenshotModule: DI.value(closed),
  GroupSubscribeModule: DI.value(closed),
  NotificationAdapter: DI.value(null),
};
