import { DI } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventFollowUps } from '#scripts/configs/constants/eventFollowUps';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { rooms } from '#scripts/configs/meta/rooms';
import { BoostersReceiveWindowAction } from '../windows/events/BoostersReceiveWindowAction';
import { SetNeedShowRoomPackWindowAction } from './SetNeedShowRoomPackWindowAction';
import { TryShowEnergyWindowAction } from './TryShowEnergyWindowAction';
import { TryShowEventOfferAction } from './TryShowEventOfferAction';
import { TryShowEventProgressInfoWindowAction } from './TryShowEventProgressInfoWindowAction';
import { TryShowStarterOfferAction } from './TryShowStarterOfferAction';
import { TryShowWelcomeBackWindowAction } from './TryShowWelcomeBackWindowAction';

const DAY = 86_400_000;
const userStorage = DI.cfg('userStorage');
const userSessionStorage = DI.cfg('UserSessionStorage');
const windowsHelper = DI.cfg('WindowsHelper');
const actionManager = DI.cfg('ActionManager');
const eventGameManager = DI.cfg('EventGameManager');
const mergeGameManager = DI.cfg('MergeGameManager');

/** Mostly actions that show an offer or a gift if it is due. `ActionConfig` includes this table. */
export const OffersActionsConfig = {
  [ACTIONS.TRY_SHOW_EVENT_OFFER]: DI.instance(TryShowEventOfferAction, {
    eventGameManager,
    actionManager,
    userSessionStorage,
  }),
  [ACTIONS.TRY_SHOW_EVENT_PROGRESS_INFO_WINDOW]: DI.instance(TryShowEventProgressInfoWindowAction, {
    eventGameManager,
    actionManager,
    windowsHelper,
  }),
  [ACTIONS.TRY_SHOW_ENERGY_WINDOW]: DI.instance(TryShowEnergyWindowAction, {
    userStorage,
    userSessionStorage,
    windowsHelper,
    config: DI.raw(config),
    showSpecialOfferOnCount: 3,
    showSpecialOfferOnLevel: 6,
    caller: caller([
      [TryShowEnergyWindowAction.OPEN_SPECIAL_ENERGY_OFFER, ACTIONS.SHOW_SPECIAL_ENERGY_WINDOW],
      [TryShowEnergyWindowAction.OPEN_BUY_ENERGY_WINDOW, ACTIONS.SHOW_ENERGY_SHOP_WINDOW_WITH_LOCK],
    ]),
  }),
  [ACTIONS.TRY_SHOW_STARTER_OFFER]: DI.instance(TryShowStarterOfferAction, {
    userStorage,
    userSessionStorage,
    mergeGameManager,
    config: DI.raw(config),
    metaHelper: DI.cfg('metaHelper'),
    caller: caller([
      [TryShowStarterOfferAction.OPEN_OFFER_1, ACTIONS.SHOW_STARTER_PACK_1_WINDOW],
      [TryShowStarterOfferAction.OPEN_OFFER_2, ACTIONS.SHOW_STARTER_PACK_2_WINDOW],
    ]),
  }),
  [ACTIONS.TRY_SHOW_WELCOME_BACK_WINDOW]: DI.instance(TryShowWelcomeBackWindowAction, {
    userStorage,
    userSessionStorage,
    activityTracker: DI.cfg('ActivityTracker'),
    sdks: DI.cfg('sdks'),
    offerId: 'welcomebackoffer1',
    showAfter: 7 * DAY,
    showAmount: 5,
    enabledSinceRoomOpened: rooms.officeStudio,
    caller: caller([[TryShowWelcomeBackWindowAction.WELCOME_BACK_WINDOW, eventFollowUps.SHOW_WELCOME_BACK]]),
  }),
  [eventFollowUps.SHOW_WELCOME_BACK]: DI.instance(
    BoostersReceiveWindowAction,
    windowAction({
      window: WINDOWS.WELCOME_BACK,
      handleEventClose: false,
      textsConfig: { message: 'welcomeBackText', rewardsLabel: 'yourRewards' },
      // `TryShowWelcomeBackWindowAction` pays the gift; here it only flies.
      caller: caller([
        [BoostersReceiveWindowAction.CALLER_REWARD, ACTIONS.GIVE_REWARD, { onlyAnimation: true }],
      ]),
    }),
  ),
  [ACTIONS.SET_NEED_SHOW_ROOM_PACK_WINDOW]: DI.instance(SetNeedShowRoomPackWindowAction, {
    roomOffersModule: DI.cfg('RoomOffersModule'),
    needShow: true,
  }),
};
