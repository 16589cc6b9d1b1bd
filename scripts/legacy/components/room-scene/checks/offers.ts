import { findShop } from '#scripts/common/findShop';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { offerEventPacks } from '#scripts/meta/modules/events/offerEventPacks';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';
import { checkAfterwards, runUnblocked } from './windows';

export async function checkStarterPack(room: roomManagerMetaComponent): Promise<void> {
  if (room.inAppsIsLoading() || !findShop()?.isStarterPackSaleAllowed()) return;
  await runUnblocked(room, ACTIONS.TRY_SHOW_STARTER_OFFER);
}

export async function checkRoomPackWindow(room: roomManagerMetaComponent): Promise<void> {
  const roomOffers = service('RoomOffersModule');
  if (!roomOffers.needShowRoomPackWindow) return;
  await service('ActionManager').run(ACTIONS.TRY_SHOW_ROOM_PACK_WINDOW, checkAfterwards(room));
  roomOffers.needShowRoomPackWindow = false;
}

export const checkEvents = (): Promise<unknown> => service('EventGameManager').check();

export const checkGameTasks = (): Promise<unknown> => service('TaskGameManager').check();

export const checkEventPacks = (room: roomManagerMetaComponent): Promise<void> =>
  offerEventPacks((action, options) => runUnblocked(room, action, options));

export const checkConsumeSyncedPurchases = (): Promise<unknown> =>
  service('PaymentHelper').consumeSyncedPurchases();
