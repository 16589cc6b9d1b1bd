import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { opensDuring } from '#scripts/common/opensDuring';
import { type CallerRow, caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventFollowUps } from '#scripts/configs/constants/eventFollowUps';
import { WINDOWS, type WindowKey } from '#scripts/configs/constants/WindowConstants';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { generalConfig } from '#scripts/configs/general/generalConfig';
import { BuyEventLevelAction } from '../event-levels/BuyEventLevelAction';
import { packsWithInfo, staying } from '../shop/packWindows';
import {
  eventGameManager,
  fail,
  gift,
  leavingWin,
  level,
  openRoom,
  plain,
  userStorage,
} from '../windows/events/eventRows';
import { ShowEventAnnouncementSkipWindowAction } from '../windows/events/ShowEventAnnouncementSkipWindowAction';
import { ShowMakeoverStatusWindowAction } from '../windows/events/ShowMakeoverStatusWindowAction';

/** Announces the next episode, which the player can wait for, or start at once for crystals. */
const announcement = (window: WindowKey, eventGameName: EventName): InstanceBuilderDI =>
  DI.instance(
    ShowEventAnnouncementSkipWindowAction,
    windowAction({
      window: WINDOWS[window],
      eventGameManager,
      eventGameName,
      caller: caller([[ShowEventAnnouncementSkipWindowAction.CALLER_SKIP, eventFollowUps.SKIP_ANNOUNCEMENT]]),
    }),
  );

/** Builds a window that shows which episodes of a series the player has completed. */
const status = (
  window: WindowKey,
  followUps: readonly CallerRow[] = [],
  options: OptionsOf<typeof ShowMakeoverStatusWindowAction> = {},
): InstanceBuilderDI =>
  DI.instance(
    ShowMakeoverStatusWindowAction,
    windowAction({
      window: WINDOWS[window],
      eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
      caller: caller(followUps),
      ...options,
    }),
  );

/**
 * The last window of a series: it pays for all episodes, and leads out of the room. The scripted scene that
 * opens it passes the episodes and the rewards.
 */
const seriesDone = (window: WindowKey): InstanceBuilderDI =>
  status(
    window,
    [
      [ShowMakeoverStatusWindowAction.CALLER_REWARD, ACTIONS.GIVE_REWARD],
      [ShowMakeoverStatusWindowAction.CALLER_BACK_TO_LAST_ROOM, ACTIONS.BACK_TO_LAST_ROOM],
    ],
    { handleEventClose: false, ...opensDuring.checks },
  );

const { MAKEOVER_1, MAKEOVER_2, MAKEOVER_3 } = EventNames;
const info = eventFollowUps.SHOW_MAKEOVER_INFO;
const rudurInfo = eventFollowUps.SHOW_MAKEOVER_RUDUR_INFO;

const episode = (event: EventName, number: 1 | 2 | 3, openRoomAction: ActionId): InstanceBuilderDI =>
  level('MAKEOVER_LEVEL', { event, room: `makeoverRoom${number}`, info, openRoom: openRoomAction });

const rudurEpisode = (event: EventName, number: 1 | 2 | 3, openRoomAction: ActionId): InstanceBuilderDI =>
  level('MAKEOVER_RUDUR_LEVEL', {
    event,
    room: `makeoverRudurRoom${number}`,
    info: rudurInfo,
    openRoom: openRoomAction,
  });

/** Two series of three episodes. `ActionConfig` includes this table. */
export const MakeoverActionsConfig = {
  [info]: plain('MAKEOVER_INFO'),
  [ACTIONS.SHOW_MAKEOVER_3_OFFER]: packsWithInfo(
    WINDOWS.MAKEOVER_3_OFFER,
    'eventPacksMakeover3',
    EventNames.MAKEOVER_3,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_2_OFFER]: packsWithInfo(
    WINDOWS.MAKEOVER_2_OFFER,
    'eventPacksMakeover2',
    EventNames.MAKEOVER_2,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_1_OFFER]: packsWithInfo(
    WINDOWS.MAKEOVER_1_OFFER,
    'eventPacksMakeover1',
    EventNames.MAKEOVER_1,
    staying,
  ),
  // `MAKEOVER_INTRO` and `SHOW_MAKEOVER_EVENT_LEVEL_WINDOW` have no number, but belong to the second episode.
  [ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_1_INTRO_WINDOW]: gift('MAKEOVER_1_INTRO'),
  [ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_2_INTRO_WINDOW]: gift('MAKEOVER_INTRO'),
  [ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_3_INTRO_WINDOW]: gift('MAKEOVER_3_INTRO'),
  // For the first two episodes of both series.
  [ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_WIN_WINDOW]: leavingWin('MAKEOVER_WIN'),
  [ACTIONS.SHOW_MAKEOVER_3_WIN_WINDOW]: leavingWin('MAKEOVER_3_WIN'),
  // The third episode has no such window: that of the whole series also shows how it ended.
  [eventFollowUps.SHOW_MAKEOVER_1_FAIL_WINDOW]: fail('MAKEOVER_FAIL', 'makeoverRoom1'),
  [eventFollowUps.SHOW_MAKEOVER_2_FAIL_WINDOW]: fail('MAKEOVER_FAIL', 'makeoverRoom2'),
  [ACTIONS.SHOW_MAKEOVER_1_EVENT_LEVEL_WINDOW]: episode(MAKEOVER_1, 1, ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_1),
  [ACTIONS.SHOW_MAKEOVER_EVENT_LEVEL_WINDOW]: episode(MAKEOVER_2, 2, ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_2),
  [ACTIONS.SHOW_MAKEOVER_3_EVENT_LEVEL_WINDOW]: episode(MAKEOVER_3, 3, ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_3),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_1]: openRoom('makeoverRoom1'),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_2]: openRoom('makeoverRoom2'),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_3]: openRoom('makeoverRoom3'),
  [ACTIONS.OPEN_MAKEOVER_2_ANNOUNCEMENT_SKIP_WINDOW]: announcement(
    'MAKEOVER_2_ANNOUNCEMENT_SKIP',
    EventNames.MAKEOVER_2_ANNOUNCEMENT,
  ),
  [ACTIONS.OPEN_MAKEOVER_3_ANNOUNCEMENT_SKIP_WINDOW]: announcement(
    'MAKEOVER_3_ANNOUNCEMENT_SKIP',
    EventNames.MAKEOVER_3_ANNOUNCEMENT,
  ),
  [eventFollowUps.SKIP_ANNOUNCEMENT]: DI.instance(BuyEventLevelAction, {
    userStorage,
    eventGameManager,
    priceGoesDownOverTime: true,
    caller: caller([[BuyEventLevelAction.CALLER_NO_RUBY, ACTIONS.SHOW_NO_RESOURCE_WINDOW]]),
  }),
  // `makeoverButtons` names this one and that of the second series.
  showMakeoverStatusWindow: status('MAKEOVER_STATUS', [], {
    eventsNames: [MAKEOVER_1, MAKEOVER_2, MAKEOVER_3],
    rewards: generalConfig.finalMakeoverCrystalReward,
  }),
  [ACTIONS.SHOW_MAKEOVER_COMPLETED_WINDOW]: seriesDone('MAKEOVER_COMPLETED'),

  [rudurInfo]: plain('MAKEOVER_RUDUR_INFO'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_3_OFFER]: packsWithInfo(
    WINDOWS.MAKEOVER_RUDUR_3_OFFER,
    'eventPacksMakeoverRudur3',
    EventNames.MAKEOVER_RUDUR_3,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_2_OFFER]: packsWithInfo(
    WINDOWS.MAKEOVER_RUDUR_2_OFFER,
    'eventPacksMakeoverRudur2',
    EventNames.MAKEOVER_RUDUR_2,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_1_OFFER]: packsWithInfo(
    WINDOWS.MAKEOVER_RUDUR_1_OFFER,
    'eventPacksMakeoverRudur1',
    EventNames.MAKEOVER_RUDUR_1,
    staying,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_1_INTRO_WINDOW]: gift('MAKEOVER_RUDUR_1_INTRO'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_2_INTRO_WINDOW]: gift('MAKEOVER_RUDUR_2_INTRO'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_3_INTRO_WINDOW]: gift('MAKEOVER_RUDUR_3_INTRO'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_3_WIN_WINDOW]: leavingWin('MAKEOVER_RUDUR_3_WIN'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW]: fail('MAKEOVER_RUDUR_FAIL', 'makeoverRudurRoom1'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW]: fail('MAKEOVER_RUDUR_FAIL', 'makeoverRudurRoom2'),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_1_EVENT_LEVEL_WINDOW]: rudurEpisode(
    EventNames.MAKEOVER_RUDUR_1,
    1,
    ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_1,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_2_EVENT_LEVEL_WINDOW]: rudurEpisode(
    EventNames.MAKEOVER_RUDUR_2,
    2,
    ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_2,
  ),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_3_EVENT_LEVEL_WINDOW]: rudurEpisode(
    EventNames.MAKEOVER_RUDUR_3,
    3,
    ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_3,
  ),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_1]: openRoom('makeoverRudurRoom1'),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_2]: openRoom('makeoverRudurRoom2'),
  [ACTIONS.OPEN_EVENT_ROOM_MAKEOVER_RUDUR_3]: openRoom('makeoverRudurRoom3'),
  [ACTIONS.OPEN_MAKEOVER_RUDUR_2_ANNOUNCEMENT_SKIP_WINDOW]: announcement(
    'MAKEOVER_RUDUR_2_ANNOUNCEMENT_SKIP',
    EventNames.MAKEOVER_RUDUR_2_ANNOUNCEMENT,
  ),
  [ACTIONS.OPEN_MAKEOVER_RUDUR_3_ANNOUNCEMENT_SKIP_WINDOW]: announcement(
    'MAKEOVER_RUDUR_3_ANNOUNCEMENT_SKIP',
    EventNames.MAKEOVER_RUDUR_3_ANNOUNCEMENT,
  ),
  showMakeoverRudurStatusWindow: status('MAKEOVER_RUDUR_STATUS', [], {
    eventsNames: [EventNames.MAKEOVER_RUDUR_1, EventNames.MAKEOVER_RUDUR_2, EventNames.MAKEOVER_RUDUR_3],
    rewards: generalConfig.finalMakeoverRudurCrystalReward,
  }),
  [ACTIONS.SHOW_MAKEOVER_RUDUR_COMPLETED_WINDOW]: seriesDone('MAKEOVER_RUDUR_COMPLETED'),
};
