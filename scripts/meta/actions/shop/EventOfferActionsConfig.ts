import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { DefaultShopOfferPurchaseBehaviorResolver } from '../../windows/shop/content/DefaultShopOfferPurchaseBehaviorResolver';
import { LegacyOfferCardContentBuilder } from '../../windows/shop/content/LegacyOfferCardContentBuilder';
import { EventOfferWindowAction } from '../windows/events/eventWindowActions';
import { ArtGalleryShowShopWindowAction } from './ArtGalleryShowShopWindowAction';
import type { ShowShopWindowAction } from './ShowShopWindowAction';
import { behavior, sale } from './saleWindow';
import { eventOffers } from './shopGroups';
import { shopLooks } from './shopLooks';

const untilTheEnd = (key: string) => ({ window: { key, options: shopLooks.event } });

/** The packs of an event in a window of their own, which closes with the first purchase. */
export const packs = (
  window: string,
  groupId: string,
  event: string,
  options: OptionsOf<typeof ShowShopWindowAction> = {},
): InstanceBuilderDI =>
  sale(window, { [groupId]: eventOffers(event) }, { ...untilTheEnd(window), ...options });

/** The pack whose turn it is. */
const nextPack = (key: string, eventName: string): InstanceBuilderDI =>
  DI.instance(
    EventOfferWindowAction,
    windowAction({ window: { key }, eventName, eventGameManager: DI.cfg('EventGameManager') }),
  );

/** It stays open for the next pack. */
const staying = { defaultPurchaseBehaviorResolver: behavior({}) };

/** The cards tell what is in the last item of each pack. */
const explained = (
  window: string,
  groupId: string,
  event: string,
  options: OptionsOf<typeof ShowShopWindowAction> = {},
): InstanceBuilderDI => {
  const offerCardBuilder = DI.instance(LegacyOfferCardContentBuilder, { dropsButton: true });
  return sale(
    window,
    { [groupId]: eventOffers(event, { offerCardBuilder }) },
    { ...untilTheEnd(window), ...options },
  );
};

const { AFTER_PURCHASE } = DefaultShopOfferPurchaseBehaviorResolver;

/** With the pack that holds all others, they fly too. */
const everything = {
  purchaseBehaviorResolvers: {
    stpatrickoffer4: behavior({
      blockInputDuringAnimation: true,
      disableUpdatesAfterPurchase: true,
      caller: caller([[AFTER_PURCHASE, ACTIONS.ANIMATE_GROUP_OFFER_PURCHASE]]),
    }),
  },
};

const gallery = {
  defaultPurchaseBehaviorResolver: behavior({
    blockInputDuringAnimation: true,
    closeWindowAfterAnimation: true,
    updateGroupAfterAnimation: true,
    disableUpdatesAfterPurchase: true,
  }),
};
const gallery2025 = {
  defaultPurchaseBehaviorResolver: behavior({
    blockInputDuringAnimation: true,
    updateGroupAfterAnimation: true,
  }),
};

const E = EventNames;
const W = WINDOWS;

/** Joins the game's table of actions. */
export const EventOfferActionsConfig = {
  [ACTIONS.SHOW_PATRICK_DAY_OFFER]: packs(
    W.PATRICK_DAY_OFFER,
    'eventPacksPatrickDay',
    E.PATRICK_DAY,
    everything,
  ),
  [ACTIONS.SHOW_CHAMPIONSHIP_OFFER]: packs(
    W.CHAMPIONSHIP_OFFER,
    'eventPacksChampionship',
    E.CHAMPIONSHIP,
    staying,
  ),
  [ACTIONS.SHOW_GARDEN_PARTY_EVENT_OFFER_WINDOW]: packs(
    W.GARDEN_PARTY_OFFER,
    'eventPacksGardenParty',
    E.GARDEN_PARTY,
  ),
  [ACTIONS.SHOW_OFFICE_PARTY_EVENT_OFFER_WINDOW]: packs(
    W.OFFICE_PARTY_OFFER,
    'eventPacksOfficeParty',
    E.OFFICE_PARTY,
  ),
  [ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_1]: packs(
    W.OFFICE_PARTY_NEW_OFFER,
    'eventPacksOfficePartyNew1',
    E.OFFICE_PARTY_NEW_OFFER_1,
  ),
  [ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_2]: packs(
    W.OFFICE_PARTY_NEW_OFFER,
    'eventPacksOfficePartyNew2',
    E.OFFICE_PARTY_NEW_OFFER_2,
  ),
  [ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_3]: packs(
    W.OFFICE_PARTY_NEW_OFFER,
    'eventPacksOfficePartyNew3',
    E.OFFICE_PARTY_NEW_OFFER_3,
  ),
  [ACTIONS.SHOW_SWIM_DAY_OFFER_WINDOW]: packs(W.SWIM_DAY_OFFER, 'eventPacksSwimDay', E.SWIM_DAY),
  [ACTIONS.SHOW_ART_GALLERY_OFFER]: packs(
    W.ART_GALLERY_OFFER,
    'eventPacksArtGallery',
    E.ART_GALLERY,
    gallery,
  ),
  [ACTIONS.SHOW_ART_GALLERY_2025_OFFER]: sale(
    W.ART_GALLERY_2025_OFFER,
    { eventPacksArtGallery2025: eventOffers(E.ART_GALLERY_2025) },
    { ...untilTheEnd(W.ART_GALLERY_2025_OFFER), ...gallery2025 },
    ArtGalleryShowShopWindowAction,
  ),
  [ACTIONS.SHOW_DAILY_LIMITED_PACKS_OFFER]: explained(
    W.DAILY_LIMITED_PACKS_OFFER,
    'eventPacksDailyLimited',
    E.DAILY_LIMITED_PACKS,
  ),
  [ACTIONS.SHOW_XMAS_EVENT_OFFER_WINDOW]: packs(W.XMAS_OFFER, 'eventPacksXmas', E.XMAS, staying),
  [ACTIONS.SHOW_NEW_YEAR_EVENT_OFFER_WINDOW]: packs(
    W.NEW_YEAR_OFFER,
    'eventPacksNewYear',
    E.NEW_YEAR_OFFER,
    staying,
  ),
  [ACTIONS.SHOW_HALLOWEEN_EVENT_OFFER_WINDOW]: packs(W.HALLOWEEN_OFFER, 'eventPacksHalloween', E.HALLOWEEN),
  [ACTIONS.SHOW_PHOTO_GALLERY_OFFER]: packs(
    W.PHOTO_GALLERY_OFFER,
    'eventPacksPhotoGallery',
    E.PHOTO_GALLERY,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_1_OFFER]: explained(
    W.MAKEOVER_1_OFFER,
    'eventPacksMakeover1',
    E.MAKEOVER_1,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_2_OFFER]: explained(
    W.MAKEOVER_2_OFFER,
    'eventPacksMakeover2',
    E.MAKEOVER_2,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_3_OFFER]: explained(
    W.MAKEOVER_3_OFFER,
    'eventPacksMakeover3',
    E.MAKEOVER_3,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_1_OFFER]: explained(
    W.MAKEOVER_RUDUR_1_OFFER,
    'eventPacksMakeoverRudur1',
    E.MAKEOVER_RUDUR_1,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_2_OFFER]: explained(
    W.MAKEOVER_RUDUR_2_OFFER,
    'eventPacksMakeoverRudur2',
    E.MAKEOVER_RUDUR_2,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_3_OFFER]: explained(
    W.MAKEOVER_RUDUR_3_OFFER,
    'eventPacksMakeoverRudur3',
    E.MAKEOVER_RUDUR_3,
    staying,
  ),
  [ACTIONS.SHOW_LONG_ORDER_OFFER_1]: packs(
    W.LONG_ORDER_OFFER_1,
    'eventPacksLongOrder1',
    E.LONG_ORDER_OFFER_1,
  ),
  [ACTIONS.SHOW_LONG_ORDER_OFFER_2]: packs(
    W.LONG_ORDER_OFFER_2,
    'eventPacksLongOrder2',
    E.LONG_ORDER_OFFER_2,
  ),
  [ACTIONS.SHOW_RUDUR_LONG_ORDER_OFFER_1]: packs(
    W.RUDUR_LONG_ORDER_OFFER_1,
    'eventPacksRudurLongOrder1',
    E.RUDUR_LONG_ORDER_OFFER_1,
  ),
  [ACTIONS.SHOW_RUDUR_LONG_ORDER_OFFER_2]: packs(
    W.RUDUR_LONG_ORDER_OFFER_2,
    'eventPacksRudurLongOrder2',
    E.RUDUR_LONG_ORDER_OFFER_2,
  ),
  [ACTIONS.SHOW_EVA_LONG_ORDER_OFFER_1]: packs(
    W.EVA_LONG_ORDER_OFFER_1,
    'eventPacksEvaLongOrder1',
    E.EVA_LONG_ORDER_OFFER_1,
  ),
  [ACTIONS.SHOW_EVA_LONG_ORDER_OFFER_2]: packs(
    W.EVA_LONG_ORDER_OFFER_2,
    'eventPacksEvaLongOrder2',
    E.EVA_LONG_ORDER_OFFER_2,
  ),
  [ACTIONS.SHOW_CHINESE_NEW_YEAR_EVENT_OFFER_WINDOW]: packs(
    W.CHINESE_NEW_YEAR_OFFER_WINDOW,
    'eventPacksChineseNewYear',
    E.CHINESE_NEW_YEAR_OFFER,
  ),
  [ACTIONS.SHOW_SUMMERS_END_OFFER_WINDOW]: nextPack(W.SUMMERS_END_OFFER, E.SUMMERS_END),
  [ACTIONS.SHOW_THANKSGIVING_OFFER_WINDOW]: nextPack(W.THANKSGIVING_OFFER, E.THANKSGIVING),
  [ACTIONS.SHOW_BLACK_FRIDAY_OFFER_WINDOW]: packs(
    W.BLACK_FRIDAY_OFFER,
    'eventPacksBlackFriday',
    E.BLACK_FRIDAY,
  ),
  [ACTIONS.SHOW_BIRTHDAY_2025_OFFER_WINDOW]: packs(
    W.GAME_BIRTHDAY_OFFER,
    'eventPacksGameBirthday2025',
    E.GAME_BIRTHDAY_2025_OFFERS,
  ),
};
