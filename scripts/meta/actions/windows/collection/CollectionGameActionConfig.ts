import { DI, InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { CollectionGameConvertResourcesAction } from '#scripts/card-collection/CollectionGameConvertResourcesAction';
import { opensDuring } from '#scripts/common/opensDuring';
import { type CallerRow, caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import {
  type CollectionGameAction,
  CollectionGameActions,
} from '#scripts/configs/card-collection/CollectionGameActions';
import { type CardSeason, cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import {
  type CollectionGameWindow,
  CollectionGameWindows,
} from '#scripts/configs/card-collection/CollectionGameWindows';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventGroup } from '#scripts/configs/event-games/EventGroup';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { CollectionGameStarsOfferButtonHandler } from '../../../windows/collection/CollectionGameStarsOfferButtonHandler';
import { CollectionGameStarsOfferGroupContentBuilder } from '../../../windows/collection/CollectionGameStarsOfferGroupContentBuilder';
import { LegacyOfferCardContentBuilder } from '../../../windows/shop/content/LegacyOfferCardContentBuilder';
import { EventGameAcceptPrestigeAction } from '../../events/eventRecord';
import { ShowShopWindowAction } from '../../shop/ShowShopWindowAction';
import { behavior, content, shopServices } from '../../shop/saleWindow';
import { eventOffers } from '../../shop/shopGroups';
import { shopLooks } from '../../shop/shopLooks';
import { BaseWindowAction } from '../BaseWindowAction';
import { ShowCollectionGameAcceptPrestigeWindowAction } from './ShowCollectionGameAcceptPrestigeWindowAction';
import { ShowCollectionGameCardsWindowAction } from './ShowCollectionGameCardsWindowAction';
import { ShowCollectionGameCardWindowAction } from './ShowCollectionGameCardWindowAction';
import { ShowCollectionGameCollectionsWindowAction } from './ShowCollectionGameCollectionsWindowAction';
import { ShowCollectionGameEventInfo } from './ShowCollectionGameEventInfo';
import { ShowCollectionGameOpenPackWindowAction } from './ShowCollectionGameOpenPackWindowAction';
import {
  ShowCollectionGameAllCollectionsRewardWindowAction,
  ShowCollectionGameCollectionRewardWindowAction,
  ShowCollectionGameLostRewardsWindowAction,
  ShowCollectionGamePrestigeStartRewardWindowAction,
} from './ShowCollectionGameRewardWindowAction';
import { ShowCollectionGameStarStoreWindowAction } from './ShowCollectionGameStarStoreWindowAction';

const A = CollectionGameActions;
const W = CollectionGameWindows;
const STAR_OFFERS = 'collectionGameStarOffers';

type WindowClass = new (options: never) => BaseWindowAction;

const show = <Action extends WindowClass>(
  Action: Action,
  window: CollectionGameWindow,
  options?: OptionsOf<Action>,
  rows: readonly CallerRow[] = [],
) =>
  new InstanceBuilderDI()
    .ctor(Action)
    .args(windowAction({ window, caller: caller(rows), ...(options as object) }));

/** For windows that close only when the player takes the reward. */
const rewardWindow = { ...opensDuring.checks, handleEventClose: false };

/** The album; `cards` and `starStore` open windows that look different in winter. */
const album = (
  window: CollectionGameWindow,
  { cards, starStore }: { cards: CollectionGameAction; starStore: CollectionGameAction },
) =>
  show(ShowCollectionGameCollectionsWindowAction, window, {}, [
    [ShowCollectionGameCollectionsWindowAction.CALLER_SHOW_COLLECTION, cards],
    [ShowCollectionGameCollectionsWindowAction.CALLER_SHOW_INFO, A.ShowHowToPlayWindow],
    [ShowCollectionGameCollectionsWindowAction.CALLER_SHOW_STARS_STORE, starStore],
    [
      ShowCollectionGameCollectionsWindowAction.CALLER_SHOW_ACCEPT_PRESTIGE_WINDOW,
      A.ShowEventAcceptPrestigeWindow,
    ],
  ]);

/** The open album, page by page. A tap on a card runs `card`, which shows it large. */
const page = (window: CollectionGameWindow, card: CollectionGameAction) =>
  show(ShowCollectionGameCardsWindowAction, window, {}, [
    [ShowCollectionGameCardsWindowAction.CALLER_SHOW_CARD, card],
    [ShowCollectionGameCardsWindowAction.CALLER_SHOW_INFO, A.ShowHowToPlayWindow],
  ]);

const runningSeason = {
  eventGameGetter: DI.from('EventGameGetter', {
    request: { group: EventGroup.Collection, isActive: true },
  }),
};

const starStore = (window: CollectionGameWindow) =>
  show(ShowCollectionGameStarStoreWindowAction, window, {
    ...shopServices,
    animationManager: DI.cfg('AnimationManager'),
    contentProvider: content({
      [STAR_OFFERS]: DI.instance(CollectionGameStarsOfferGroupContentBuilder, runningSeason),
    }),
    // Replaces the shop's own handler, as these offers are paid for with duplicate cards.
    buyButtonHandlers: [
      DI.instance(CollectionGameStarsOfferButtonHandler, {
        ...runningSeason,
        groupId: STAR_OFFERS,
        actionManager: DI.cfg('ActionManager'),
      }),
    ],
    // Each offer can be bought again, so its card is refilled after the rewards have flown away.
    defaultPurchaseBehaviorResolver: behavior({
      blockInputDuringAnimation: true,
      updateGroupAfterAnimation: true,
    }),
  });

/** Sells a season's packs. The last two of a pack's four rewards get a button that shows their contents. */
const packs = (window: CollectionGameWindow, groupId: string, { offersName, offers }: CardSeason) => {
  const itemsDropsButton = Object.fromEntries(offers.offersQueue.flat().map((offer) => [offer, [2, 3]]));
  const offerCardBuilder = DI.instance(LegacyOfferCardContentBuilder, { itemsDropsButton });
  return show(ShowShopWindowAction, window, {
    ...shopServices,
    window: { key: window, options: shopLooks.event },
    needsOffers: true,
    contentProvider: content({ [groupId]: eventOffers(offersName, { offerCardBuilder }) }),
  });
};

/** The card album's part of `ActionConfig`. */
export const CollectionGameActionConfig: Readonly<Record<CollectionGameAction, InstanceBuilderDI>> = {
  [A.ShowCollectionsWindow]: album(W.Collections, {
    cards: A.ShowCardsWindow,
    starStore: A.ShowStarStoreWindow,
  }),
  [A.ShowCardsWindow]: page(W.Cards, A.ShowCardWindow),
  [A.ShowCardWindow]: show(ShowCollectionGameCardWindowAction, W.Card),
  [A.ShowStarStoreWindow]: starStore(W.StarStore),
  [A.ShowEventStartWindow]: show(ShowCollectionGameEventInfo, W.EventStart, opensDuring.checks),
  [A.ShowEventEndWindow]: show(ShowCollectionGameEventInfo, W.EventEnd, opensDuring.checks),

  [A.ShowCollectionsWinterWindow]: album(W.CollectionsWinter, {
    cards: A.ShowCardsWinterWindow,
    starStore: A.ShowStarStoreWinterWindow,
  }),
  [A.ShowCardsWinterWindow]: page(W.CardsWinter, A.ShowCardWinterWindow),
  [A.ShowCardWinterWindow]: show(ShowCollectionGameCardWindowAction, W.CardWinter),
  [A.ShowStarStoreWinterWindow]: starStore(W.StarStoreWinter),
  [A.ShowEventStartWinterWindow]: show(ShowCollectionGameEventInfo, W.EventStartWinter, opensDuring.checks),
  [A.ShowEventEndWinterWindow]: show(ShowCollectionGameEventInfo, W.EventEndWinter, opensDuring.checks),

  [A.ShowHowToPlayWindow]: show(BaseWindowAction, W.HowToPlay),
  [A.ShowPackOpenWindow]: show(ShowCollectionGameOpenPackWindowAction, W.PackOpen, opensDuring.checks, [
    [ShowCollectionGameOpenPackWindowAction.CALLER_GIVE_REWARD, ACTIONS.GIVE_REWARD],
    [ShowCollectionGameOpenPackWindowAction.CALLER_UPDATE_EVENT_GAME, ACTIONS.UPDATE_SCENE_MANAGER],
  ]),
  [A.ShowCollectionRewardWindow]: show(
    ShowCollectionGameCollectionRewardWindowAction,
    W.CollectionReward,
    rewardWindow,
  ),
  [A.ShowAllCollectionsRewardWindow]: show(
    ShowCollectionGameAllCollectionsRewardWindowAction,
    W.AllCollectionsReward,
    rewardWindow,
  ),
  [A.ShowLostRewardsWindow]: show(ShowCollectionGameLostRewardsWindowAction, W.LostRewards, {
    ...rewardWindow,
    convertToResource: resourcesEnum.energy,
  }),

  [A.ShowEventAcceptPrestigeWindow]: show(
    ShowCollectionGameAcceptPrestigeWindowAction,
    W.PrestigeAccept,
    opensDuring.checks,
    [
      [ShowCollectionGameAcceptPrestigeWindowAction.CALLER_ACCEPT_PRESTIGE, A.AcceptPrestige],
      [ShowCollectionGameAcceptPrestigeWindowAction.CALLER_CLOSE_ALL_WINDOWS, ACTIONS.CLOSE_ALL_WINDOWS],
    ],
  ),
  [A.ShowEventPrestigeStartWindow]: show(
    ShowCollectionGamePrestigeStartRewardWindowAction,
    W.PrestigeStart,
    rewardWindow,
  ),
  [A.AcceptPrestige]: DI.instance(EventGameAcceptPrestigeAction, {}),
  [A.ConvertResources]: DI.instance(CollectionGameConvertResourcesAction, {
    userStorage: DI.cfg('userStorage'),
  }),

  [A.ShowWinter2025Offer]: packs(
    W.Winter2025Offer,
    'eventPacksCollectionGameWinter2025',
    cardSeasons.winter2025,
  ),
  [A.ShowTravel2025Offer]: packs(
    W.Travel2025Offer,
    'eventPacksCollectionGameTravel2025',
    cardSeasons.travel2025,
  ),
  [A.ShowHobby2025Offer]: packs(W.Hobby2025Offer, 'eventPacksCollectionGameHobby2025', cardSeasons.hobby2025),
  [A.ShowHalloweenOffer]: packs(W.HalloweenOffer, 'eventPacksCollectionGameHalloween', cardSeasons.halloween),
};
