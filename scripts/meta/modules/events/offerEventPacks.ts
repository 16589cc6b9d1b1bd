import type { ActionId } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { isStoreLoading } from '#scripts/legacy/components/shop/products';

/** Offers the packs of active events, one after another. `run` has to allow touches while the action runs. */
export async function offerEventPacks(
  run: (action: ActionId, options: object) => Promise<unknown>,
): Promise<void> {
  const shop = findShop();
  if (isStoreLoading() || !shop?.isEventPackSaleAllowed()) return;
  const offered = service('EventGameManager')
    .getActiveEvents()
    .filter(
      ({ config, eventName }) => config?.showEventOfferWindowAction && shop.isEventPackSaleAllowed(eventName),
    );
  try {
    for (const { eventName } of offered) await run(ACTIONS.TRY_SHOW_EVENT_OFFER, { eventName });
  } finally {
    // From now on, offers no longer count as the first ones since the start of the game.
    globals.currentEventOfferShownOnStart = true;
  }
}
