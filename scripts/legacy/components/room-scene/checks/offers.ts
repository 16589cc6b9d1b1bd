import { globals } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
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

export async function checkEventPacks(room: roomManagerMetaComponent): Promise<void> {
  const shop = findShop();
  if (room.inAppsIsLoading() || !shop?.isEventPackSaleAllowed()) return;
  const offered = service('EventGameManager')
    .getActiveEvents()
    .filter(
      ({ config, eventName }) => config?.showEventOfferWindowAction && shop.isEventPackSaleAllowed(eventName),
    );
  try {
    for (const { eventName } of offered)
      await runUnblocked(room, ACTIONS.TRY_SHOW_EVENT_OFFER, { eventName });
  } finally {
    globals.currentEventOfferShownOnStart = true;
  }
}

export const checkConsumeSyncedPurchases = (): Promise<unknown> =>
  service('PaymentHelper').consumeSyncedPurchases();
