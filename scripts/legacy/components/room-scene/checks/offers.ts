import { globals } from '@quorvane/stage';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { findShop, roomServices } from '../neighbours';
import '../sceneNotes';
import type { CheckedRoom } from './CheckedRoom';
import { checkAfterwards, runUnblocked } from './windows';

export async function checkStarterPack(room: CheckedRoom): Promise<void> {
  if (room.inAppsIsLoading() || !findShop()?.isStarterPackSaleAllowed()) return;
  await runUnblocked(room, ACTIONS.TRY_SHOW_STARTER_OFFER);
}

export async function checkRoomPackWindow(room: CheckedRoom): Promise<void> {
  const { roomOffers, actionManager } = roomServices;
  if (!roomOffers.needShowRoomPackWindow) return;
  await actionManager.run(ACTIONS.TRY_SHOW_ROOM_PACK_WINDOW, checkAfterwards(room));
  roomOffers.needShowRoomPackWindow = false;
}

export const checkEvents = (): Promise<unknown> => roomServices.eventGameManager.check();

export const checkGameTasks = (): Promise<unknown> => roomServices.taskGameManager.check();

export async function checkEventPacks(room: CheckedRoom): Promise<void> {
  const shop = findShop();
  if (room.inAppsIsLoading() || !shop?.isEventPackSaleAllowed()) return;
  const offered = roomServices.eventGameManager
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
  roomServices.paymentHelper.consumeSyncedPurchases();
