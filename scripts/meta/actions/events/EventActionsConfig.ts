import { DI } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventFollowUps } from '#scripts/configs/constants/eventFollowUps';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { level as levelWindow } from '#scripts/configs/windows/families';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { EventExtensionRejectConfirmationWindowLayoutComponent } from '../../windows/events/EventExtensionRejectConfirmationWindowLayoutComponent';
import { CheckEventGameRewardAction } from '../event-levels/CheckEventGameRewardAction';
import { sale } from '../shop/saleWindow';
import { eventOffers } from '../shop/shopGroups';
import { CheckBattlePassTasksAction } from '../tasks/CheckBattlePassTasksAction';
import {
  eventGameManager,
  fail,
  gift,
  level,
  openRoom,
  plain,
  userStorage,
  win,
} from '../windows/events/eventRows';
import {
  DefaultEventWindowAction,
  ShowEventTeaserWindowAction,
  ShowMergeItemEventProgressWindowAction,
} from '../windows/events/eventWindowActions';
import { fromChecks } from '../windows/events/fromChecks';
import { IntroWindowAction } from '../windows/events/IntroWindowAction';
import { ShowEventExtensionRejectConfirmationWindowAction } from '../windows/events/ShowEventExtensionRejectConfirmationWindowAction';
import { RejectEventExtensionAction } from './RejectEventExtensionAction';

/** More time for an event. Whoever closes the window is asked whether he means it. */
const extension = (eventName: EventName) =>
  sale(
    WINDOWS.EVENT_EXTENSION,
    {
      eventExtensionPacks: eventOffers(eventName, {
        category: 'eventExtensionPacks',
        shopManagerAvailabilityMethod: 'isEventExtensionPackSaleAllowed',
      }),
    },
    {
      ...fromChecks,
      handleEventClose: false,
      actions: [{ event: WindowComponent.EVENT_CLOSE, caller: 'reject' }],
      caller: caller([['reject', eventFollowUps.ASK_BEFORE_END, { eventName }]]),
    },
  );

const extensions = {
  [ACTIONS.SHOW_GARDEN_PARTY_EVENT_EXTENSION_WINDOW]: extension(EventNames.GARDEN_PARTY),
  [ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_EXTENSION_WINDOW]: extension(EventNames.OFFICE_PARTY_NEW),
  [eventFollowUps.ASK_BEFORE_END]: DI.instance(
    ShowEventExtensionRejectConfirmationWindowAction,
    windowAction({
      window: WINDOWS.EVENT_EXTENSION_REJECT_CONFIRMATION,
      ...fromChecks,
      // Back to the offer that lies below.
      actions: [
        {
          event: EventExtensionRejectConfirmationWindowLayoutComponent.EVENT_RETURN,
          caller: 'back',
          once: true,
          closeWindow: true,
        },
      ],
      caller: caller([
        [ShowEventExtensionRejectConfirmationWindowAction.CALLER_REJECT, eventFollowUps.REJECT_EXTENSION],
        [
          ShowEventExtensionRejectConfirmationWindowAction.CALLER_CLOSE_ALL_WINDOWS,
          ACTIONS.CLOSE_ALL_WINDOWS,
        ],
      ]),
    }),
  ),
  [eventFollowUps.REJECT_EXTENSION]: DI.instance(RejectEventExtensionAction, { eventGameManager }),
};

/** Parties that furnish a room of their own. */
const parties = {
  [ACTIONS.SHOW_HALLOWEEN_EVENT_INTRO_WINDOW]: gift('HALLOWEEN_INTRO'),
  [ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW]: level('HALLOWEEN_LEVEL', {
    event: EventNames.HALLOWEEN,
    room: 'frontYardHalloween',
    info: eventFollowUps.SHOW_HALLOWEEN_INFO,
    openRoom: ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM,
  }),
  [eventFollowUps.SHOW_HALLOWEEN_INFO]: plain('HALLOWEEN_INFO'),
  [ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_WIN_WINDOW]: win('HALLOWEEN_FINAL_WIN', { room: 'frontYardHalloween' }),
  [ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_FAIL_WINDOW]: fail('HALLOWEEN_FINAL_FAIL', 'frontYardHalloween'),
  [ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM]: openRoom('frontYardHalloween'),

  [ACTIONS.SHOW_NEW_YEAR_EVENT_INTRO_WINDOW]: gift('NEW_YEAR_INTRO'),
  [ACTIONS.SHOW_NEW_YEAR_EVENT_LEVEL_WINDOW]: level('XMAS_LEVEL', {
    event: EventNames.NEW_YEAR,
    room: 'christmasCourtyard',
    options: levelWindow('newYear'),
    info: eventFollowUps.SHOW_NEW_YEAR_INFO,
    openRoom: ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR,
  }),
  [eventFollowUps.SHOW_NEW_YEAR_INFO]: plain('NEW_YEAR_BATTLE_PASS_INFO'),
  // The photo of the finished courtyard; the story goes on afterwards.
  [ACTIONS.SHOW_NEW_YEAR_EVENT_PHOTO_WINDOW]: win('NEW_YEAR_FINAL_WIN'),
  [eventFollowUps.SHOW_NEW_YEAR_FAIL_WINDOW]: fail('NEW_YEAR_FINAL_FAIL', 'christmasCourtyard'),
  [ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR]: openRoom('christmasCourtyard'),

  [ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_INTRO_WINDOW]: DI.instance(
    IntroWindowAction,
    windowAction({
      window: WINDOWS.OFFICE_PARTY_NEW_INTRO,
      handleEventClose: false,
      ...fromChecks,
      eventGameManager,
      eventName: EventNames.OFFICE_PARTY_NEW,
      caller: caller([[IntroWindowAction.GIVE_REWARD, ACTIONS.GIVE_REWARD]]),
    }),
  ),
  [eventFollowUps.SHOW_OFFICE_PARTY_NEW_LEVEL]: level('OFFICE_PARTY_NEW_LEVEL', {
    event: EventNames.OFFICE_PARTY_NEW,
    room: 'officePartyNew',
    info: eventFollowUps.SHOW_OFFICE_PARTY_NEW_INFO,
    openRoom: eventFollowUps.OPEN_OFFICE_PARTY_NEW,
  }),
  [eventFollowUps.SHOW_OFFICE_PARTY_NEW_INFO]: plain('OFFICE_PARTY_NEW_INFO'),
  [ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_FINAL_WIN_WINDOW]: win('OFFICE_PARTY_NEW_FINAL_WIN', {
    room: 'officePartyNew',
  }),
  [eventFollowUps.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW]: fail('OFFICE_PARTY_NEW_FINAL_FAIL', 'officePartyNew'),
  [eventFollowUps.OPEN_OFFICE_PARTY_NEW]: openRoom('officePartyNew'),

  [ACTIONS.SHOW_GARDEN_PARTY_EVENT_INTRO_WINDOW]: gift('GARDEN_PARTY_INTRO'),
  [eventFollowUps.SHOW_GARDEN_PARTY_LEVEL]: level('GARDEN_PARTY_LEVEL', {
    event: EventNames.GARDEN_PARTY,
    room: 'gardenParty',
    info: eventFollowUps.SHOW_GARDEN_PARTY_INFO,
    openRoom: eventFollowUps.OPEN_GARDEN_PARTY,
  }),
  [eventFollowUps.SHOW_GARDEN_PARTY_INFO]: plain('GARDEN_PARTY_INFO'),
  [ACTIONS.SHOW_GARDEN_PARTY_EVENT_FINAL_WIN_WINDOW]: win('GARDEN_PARTY_FINAL_WIN', { room: 'gardenParty' }),
  [eventFollowUps.SHOW_GARDEN_PARTY_FAIL_WINDOW]: fail('GARDEN_PARTY_FINAL_FAIL', 'gardenParty'),
  [eventFollowUps.OPEN_GARDEN_PARTY]: openRoom('gardenParty'),

  [ACTIONS.OPEN_EVENT_ROOM_OFFICE_TROPHY]: openRoom('officeTrophy'),
};

/** Events on the main board. */
const small = {
  [ACTIONS.SHOW_EASTER_INTRO_WINDOW]: gift('EASTER_INTRO'),
  [ACTIONS.SHOW_EASTER_WIN_WINDOW]: win('EASTER_WIN'),
  [ACTIONS.SHOW_EASTER_FAIL_WINDOW]: fail('EASTER_FAIL'),
  [eventFollowUps.SHOW_EASTER_INFO]: plain('EASTER_INFO', fromChecks),
  [eventFollowUps.SHOW_EASTER_PROGRESS]: DI.instance(
    ShowMergeItemEventProgressWindowAction,
    windowAction({
      window: WINDOWS.EASTER_EVENT_PROGRESS,
      eventGameManager,
      eventName: EventNames.EASTER,
      caller: caller([
        [ShowMergeItemEventProgressWindowAction.CALLER_SHOW_INFO, eventFollowUps.SHOW_EASTER_INFO],
      ]),
    }),
  ),
  [ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW]: DI.instance(
    DefaultEventWindowAction,
    windowAction({
      window: WINDOWS.SWIM_DAY_MAIN,
      eventGameManager,
      eventName: EventNames.SWIM_DAY,
      caller: caller([
        [DefaultEventWindowAction.CALLER_EVENT_INFO, eventFollowUps.SHOW_SWIM_DAY_INFO],
        [DefaultEventWindowAction.CALLER_EVENT_PLAY, SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE],
      ]),
    }),
  ),
  [eventFollowUps.SHOW_SWIM_DAY_INFO]: plain('SWIM_DAY_INFO'),
  [ACTIONS.SHOW_EVENT_TEASER_WINDOW]: DI.instance(
    ShowEventTeaserWindowAction,
    windowAction({ window: WINDOWS.EVENT_TEASER_WINDOW, eventGameManager }),
  ),
  [ACTIONS.SHOW_EARN_RUBIES_WINDOW]: plain('EARN_RUBIES', fromChecks),
  [ACTIONS.CHECK_BATTLE_PASS_TASKS]: DI.instance(CheckBattlePassTasksAction, {
    userStorage,
    actionManager: DI.cfg('ActionManager'),
  }),
  [ACTIONS.CHECK_EVENT_GAME_REWARD]: DI.instance(CheckEventGameRewardAction, {
    userStorage,
    actionManager: DI.cfg('ActionManager'),
    rewardManager: DI.cfg('RewardManager'),
  }),
};

/** A chapter of the story is finished. */
const chapters = {
  [ACTIONS.SHOW_CAPTAIN_JETTY_CHAPTER_COMPLETE_WINDOW]: gift('CAPTAIN_JETTY_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW]: plain('CAPTAIN_JETTY_CHAPTER_NEXT', fromChecks),
  [ACTIONS.SHOW_SURFER_WEDDING_CHAPTER_COMPLETE_WINDOW]: gift('SURFER_WEDDING_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_SURFER_WEDDING_KISS_WINDOW]: plain('SURFER_WEDDING_KISS', fromChecks),
  [ACTIONS.SHOW_RUDUR_GALLERY_CHAPTER_COMPLETE_WINDOW]: gift('RUDUR_GALLERY_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_OLD_THEATRE_CHAPTER_COMPLETE_WINDOW]: gift('OLD_THEATRE_CHAPTER_COMPLETE'),
  [ACTIONS.SHOW_MUSIC_BAR_CHAPTER_COMPLETE_WINDOW]: gift('MUSIC_BAR_CHAPTER_COMPLETE'),
};

/** One big order of a character, item by item. */
const longOrders = {
  [ACTIONS.SHOW_LONG_ORDER_INTRO_WINDOW]: gift('LONG_ORDER_INTRO'),
  [ACTIONS.SHOW_LONG_ORDER_COMPLETE_WINDOW]: plain('LONG_ORDER_COMPLETE', fromChecks),
  [ACTIONS.SHOW_LONG_ORDER_END_WINDOW]: gift('LONG_ORDER_EVENT_END'),
  [ACTIONS.SHOW_RUDUR_LONG_ORDER_INTRO_WINDOW]: gift('RUDUR_LONG_ORDER_INTRO'),
  [ACTIONS.SHOW_RUDUR_LONG_ORDER_COMPLETE_WINDOW]: plain('RUDUR_LONG_ORDER_COMPLETE', fromChecks),
  [ACTIONS.SHOW_RUDUR_LONG_ORDER_END_WINDOW]: gift('RUDUR_LONG_ORDER_EVENT_END'),
  [ACTIONS.SHOW_EVA_LONG_ORDER_INTRO_WINDOW]: gift('EVA_LONG_ORDER_INTRO'),
  [ACTIONS.SHOW_EVA_LONG_ORDER_COMPLETE_WINDOW]: plain('EVA_LONG_ORDER_COMPLETE', fromChecks),
  [ACTIONS.SHOW_EVA_LONG_ORDER_END_WINDOW]: gift('EVA_LONG_ORDER_EVENT_END'),
};

/** Joins the game's table of actions. */
export const EventActionsConfig = { ...extensions, ...parties, ...small, ...chapters, ...longOrders };
