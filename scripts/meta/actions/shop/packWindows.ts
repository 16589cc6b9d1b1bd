import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { windowAction } from '#scripts/configs/ConfigShortcuts';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type {
  LegacyCinemaAdOfferCardContentBuilder,
  LegacyEndlessOfferCardContentBuilder,
} from '../../windows/shop/content/chainCards';
import { LegacyEndlessEventsOfferGroupContentBuilder } from '../../windows/shop/content/eventGroups';
import { LegacyOfferCardContentBuilder } from '../../windows/shop/content/LegacyOfferCardContentBuilder';
import { EventOfferWindowAction } from '../windows/events/eventWindowActions';
import type { ShowShopWindowAction } from './ShowShopWindowAction';
import { behavior, sale } from './saleWindow';
import { eventOffers } from './shopGroups';
import { shopLooks } from './shopLooks';

const eventShopWindow = (key: string) => ({ window: { key, options: shopLooks.event } });

/** The packs of an event in a window of their own. By default, it closes with the first purchase. */
export const packs = (
  window: string,
  groupId: string,
  event: string,
  options: OptionsOf<typeof ShowShopWindowAction> = {},
): InstanceBuilderDI =>
  sale(window, { [groupId]: eventOffers(event) }, { ...eventShopWindow(window), ...options });

/** A window that sells the packs of an event one at a time. */
export const nextPack = (key: string, eventName: string): InstanceBuilderDI =>
  DI.instance(
    EventOfferWindowAction,
    windowAction({ window: { key }, eventName, eventGameManager: DI.cfg('EventGameManager') }),
  );

/** Keeps the window open for the next pack. */
export const staying = { defaultPurchaseBehaviorResolver: behavior({}) };

/** Builds a window whose cards have a button that shows what is in the last item of each pack. */
export const packsWithInfo = (
  window: string,
  groupId: string,
  event: string,
  options: OptionsOf<typeof ShowShopWindowAction> = {},
): InstanceBuilderDI => {
  const offerCardBuilder = DI.instance(LegacyOfferCardContentBuilder, { dropsButton: true });
  return sale(
    window,
    { [groupId]: eventOffers(event, { offerCardBuilder }) },
    { ...eventShopWindow(window), ...options },
  );
};

/** A window for packs that can only be bought in order. It stays open for the next one. */
export const chain = (
  window: string,
  groupId: string,
  event: EventName,
  Card: typeof LegacyEndlessOfferCardContentBuilder | typeof LegacyCinemaAdOfferCardContentBuilder,
  cardsOnScreen: number,
): InstanceBuilderDI =>
  sale(
    window,
    {
      [groupId]: DI.instance(LegacyEndlessEventsOfferGroupContentBuilder, {
        category: 'eventPacks',
        event,
        offerCardBuilder: DI.instance(Card, { cardsOnScreen }),
      }),
    },
    {
      // Only the key: the look that `sale` adds is for ordinary groups.
      window,
      defaultPurchaseBehaviorResolver: behavior({ blockInputDuringAnimation: true }),
      highlightInterface: ['crystals', 'energy'],
    },
  );
