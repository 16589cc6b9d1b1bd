import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { type ActionId, ConditionalAction, WaitCloseWindowsAction, WindowComponent } from '@quorvane/playrig';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { SetEventGameParamAction } from '#scripts/meta/actions/events/eventRecord';
import { BlockUserInputAction } from '#scripts/meta/actions/interface/screen';
import { GiveRewardAction } from '#scripts/meta/actions/rewards/GiveRewardAction';
import { BaseWindowAction } from '#scripts/meta/actions/windows/BaseWindowAction';
import { MetaToActionConditionAdapter } from '#scripts/meta/conditions/CompositeCondition';
import { EventStartCountCondition } from '#scripts/meta/conditions/eventRecords';
import { EventGameParamCondition } from '#scripts/meta/conditions/liveEvents';
import { ConfirmChampionshipFinishAction } from '#scripts/meta/modules/championship/actions/ConfirmChampionshipFinishAction';
import {
  ShowChampionshipFinishWindowAction,
  ShowChampionshipLeaderboardWindowAction,
  ShowChampionshipRewardWindowAction,
} from '#scripts/meta/modules/championship/actions/championshipWindows';
import { ChampionshipStatus } from '#scripts/meta/modules/championship/ChampionshipModule';
import {
  ChampionshipStatusCondition,
  HasChampionshipRewardCondition,
} from '#scripts/meta/modules/championship/conditions/ChampionshipConditions';
import { ChampionshipEventGame } from '#scripts/meta/modules/events/event-games/championship/ChampionshipEventGame';
import {
  type CallerRow,
  caller,
  proxyAction,
  eventGameResolver as resolve,
  windowAction,
} from '../ConfigShortcuts';
import { ACTIONS } from '../constants/ActionConstants';
import { eventFollowUps } from '../constants/eventFollowUps';
import { WINDOWS } from '../constants/WindowConstants';
import { EventNames } from '../event-games/EventNames';

const { CHAMPIONSHIP } = EventNames;
const { PARAM_START_WINDOWS_SHOWED, PARAM_FINISH_WINDOW_SHOWED, PARAM_FINISH_CONFIRMED } =
  ChampionshipEventGame;
const { CALLER_TRUE, CALLER_FALSE } = ConditionalAction;
const eventGameResolver = resolve(CHAMPIONSHIP);
const championshipModule = DI.cfg('ChampionshipModule');

const when = (condition: InstanceBuilderDI, rows: readonly CallerRow[]) =>
  DI.instance(ConditionalAction, {
    condition: DI.instance(MetaToActionConditionAdapter, condition),
    caller: caller(rows),
  });
const isSet = (param: string) =>
  DI.instance(EventGameParamCondition, DI.self(), CHAMPIONSHIP, param, (value: unknown) => value === true);

const sequence = (...builders: readonly InstanceBuilderDI[]) =>
  DI.from('SequenceAction', { builders: DI.raw(builders) });
/** Touches are blocked while checks run, so each sequence allows touches for its windows. */
const blockTouches = (block: boolean) => DI.instance(BlockUserInputAction, { block });
const untilClosed = () => DI.instance(WaitCloseWindowsAction, { windowManager: DI.cfg('WindowManager') });
/**
 * Lets the window open during a room's checks, and sets `param` once it is shown: if the busy game refuses
 * it, the next check tries again.
 */
const markWhenShown = (param: string) => ({
  ...opensDuring.roomUpdate,
  callbacks: [
    {
      event: WindowComponent.EVENT_SHOW,
      once: true,
      callback: () => service('EventGameManager').getEventByName(CHAMPIONSHIP)?.setParam(param, true),
    },
  ],
});
const plainWindow = (window: string) => DI.instance(BaseWindowAction, windowAction({ window }));
/** Doesn't wait for the room: the check that leads there belongs to the scene that the player leaves. */
const toTrophyRoom = [
  ACTIONS.OPEN_EVENT_ROOM_OFFICE_TROPHY,
  { awaitCaller: false },
] as const satisfies readonly [ActionId, object];

/** The championship from its first window to the prize, which is handed out in the trophy room. */
export const championshipActions = {
  [ACTIONS.SHOW_CHAMPIONSHIP_LEADERBOARD_WINDOW]: DI.instance(
    ShowChampionshipLeaderboardWindowAction,
    windowAction({
      window: WINDOWS.CHAMPIONSHIP_LEADERBOARD,
      championshipGameResolver: eventGameResolver,
      caller: caller([
        [ShowChampionshipLeaderboardWindowAction.CALLER_EVENT_INFO, ACTIONS.SHOW_CHAMPIONSHIP_INFO_WINDOW],
      ]),
    }),
  ),
  [ACTIONS.SHOW_CHAMPIONSHIP_INFO_WINDOW]: plainWindow(WINDOWS.CHAMPIONSHIP_INFO),
  // Invites the player to the trophy room. There, `SHOW_CHAMPIONSHIP_START_WINDOWS` explains the competition.
  [ACTIONS.SHOW_CHAMPIONSHIP_START_WINDOW]: plainWindow(WINDOWS.CHAMPIONSHIP_START),
  [ACTIONS.SHOW_CHAMPIONSHIP_RESTART_WINDOW]: plainWindow(WINDOWS.CHAMPIONSHIP_RESTART),

  // Leads to the trophy room, or to the leaderboard if the player is already there.
  [eventFollowUps.ENTER_CHAMPIONSHIP]: when(DI.from('InTrophyRoomCondition'), [
    [CALLER_TRUE, ACTIONS.SHOW_CHAMPIONSHIP_LEADERBOARD_WINDOW],
    [CALLER_FALSE, ...toTrophyRoom],
  ]),

  // The beginning
  [ACTIONS.RESOLVE_CHAMPIONSHIP_START_WINDOWS]: when(isSet(PARAM_START_WINDOWS_SHOWED), [
    [CALLER_FALSE, ACTIONS.RESOLVE_CHAMPIONSHIP_ROOM_ON_START],
  ]),
  [ACTIONS.RESOLVE_CHAMPIONSHIP_ROOM_ON_START]: when(DI.from('InTrophyRoomCondition'), [
    [CALLER_TRUE, ACTIONS.RESOLVE_CHAMPIONSHIP_RESTART],
    [CALLER_FALSE, ...toTrophyRoom],
  ]),
  [ACTIONS.RESOLVE_CHAMPIONSHIP_RESTART]: when(
    DI.instance(EventStartCountCondition, {
      eventName: CHAMPIONSHIP,
      gt: 1,
      eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
    }),
    [
      [CALLER_TRUE, ACTIONS.SHOW_CHAMPIONSHIP_RESTART_SEQUENCE],
      [CALLER_FALSE, ACTIONS.SHOW_CHAMPIONSHIP_START_WINDOWS],
    ],
  ),
  [ACTIONS.SHOW_CHAMPIONSHIP_RESTART_SEQUENCE]: sequence(
    blockTouches(false),
    proxyAction(ACTIONS.SHOW_CHAMPIONSHIP_RESTART_WINDOW, opensDuring.roomUpdate),
    untilClosed(),
    blockTouches(true),
    proxyAction(ACTIONS.SHOW_CHAMPIONSHIP_START_WINDOWS),
  ),
  [ACTIONS.SHOW_CHAMPIONSHIP_START_WINDOWS]: sequence(
    blockTouches(false),
    proxyAction(ACTIONS.SHOW_CHAMPIONSHIP_INFO_WINDOW, markWhenShown(PARAM_START_WINDOWS_SHOWED)),
    untilClosed(),
    proxyAction(ACTIONS.SHOW_CHAMPIONSHIP_LEADERBOARD_WINDOW, opensDuring.roomUpdate),
    untilClosed(),
    blockTouches(true),
  ),

  // The end
  [ACTIONS.CHECK_CHAMPIONSHIP_FINISH]: when(
    DI.instance(ChampionshipStatusCondition, DI.self(), ChampionshipStatus.AwaitingFinishConfirmation),
    [[CALLER_TRUE, ACTIONS.RESOLVE_CHAMPIONSHIP_FINISH_WINDOW]],
  ),
  [ACTIONS.RESOLVE_CHAMPIONSHIP_FINISH_WINDOW]: when(isSet(PARAM_FINISH_WINDOW_SHOWED), [
    [CALLER_TRUE, ACTIONS.RESOLVE_CHAMPIONSHIP_ROOM_ON_FINISH],
    [CALLER_FALSE, ACTIONS.SHOW_CHAMPIONSHIP_FINISH_WINDOW],
  ]),
  [ACTIONS.SHOW_CHAMPIONSHIP_FINISH_WINDOW]: sequence(
    blockTouches(false),
    DI.instance(
      ShowChampionshipFinishWindowAction,
      windowAction({
        window: WINDOWS.CHAMPIONSHIP_FINISH,
        eventGameResolver,
        ...markWhenShown(PARAM_FINISH_WINDOW_SHOWED),
      }),
    ),
    untilClosed(),
    blockTouches(true),
    proxyAction(ACTIONS.RESOLVE_CHAMPIONSHIP_ROOM_ON_FINISH),
  ),
  [ACTIONS.RESOLVE_CHAMPIONSHIP_ROOM_ON_FINISH]: when(DI.from('InTrophyRoomCondition'), [
    [CALLER_TRUE, ACTIONS.RESOLVE_CHAMPIONSHIP_REWARD_WINDOW],
    [CALLER_FALSE, ...toTrophyRoom],
  ]),
  [ACTIONS.RESOLVE_CHAMPIONSHIP_REWARD_WINDOW]: when(
    DI.instance(HasChampionshipRewardCondition, eventGameResolver),
    [
      [CALLER_TRUE, ACTIONS.SHOW_CHAMPIONSHIP_REWARD_WINDOW],
      [CALLER_FALSE, ACTIONS.FINISH_CHAMPIONSHIP],
    ],
  ),
  [ACTIONS.SHOW_CHAMPIONSHIP_REWARD_WINDOW]: sequence(
    blockTouches(false),
    proxyAction(ACTIONS.SHOW_CHAMPIONSHIP_LEADERBOARD_WINDOW, opensDuring.roomUpdate),
    untilClosed(),
    DI.instance(
      ShowChampionshipRewardWindowAction,
      windowAction({
        window: WINDOWS.CHAMPIONSHIP_REWARD,
        // The window closes only when the player takes the prize.
        handleEventClose: false,
        ...opensDuring.roomUpdate,
        eventGameResolver,
        caller: caller([
          [ShowChampionshipRewardWindowAction.CALLER_RECEIVE, ACTIONS.FINISH_CHAMPIONSHIP_WITH_REWARD],
        ]),
      }),
    ),
    untilClosed(),
    blockTouches(true),
  ),
  [ACTIONS.FINISH_CHAMPIONSHIP_WITH_REWARD]: sequence(
    DI.instance(ConfirmChampionshipFinishAction, {
      championshipModule,
      eventGameResolver,
      caller: caller([
        [ConfirmChampionshipFinishAction.CALLER_ON_SUCCESS, ACTIONS.GIVE_REWARD],
        // `GIVE_REWARD` gets this caller instead of its own, so its row is repeated here.
        [GiveRewardAction.ADD_REWARD_TO_STORAGE, ACTIONS.ADD_REWARD_TO_STORAGE],
      ]),
    }),
    proxyAction(ACTIONS.SET_CHAMPIONSHIP_FINISH_CONFIRMED),
  ),
  [ACTIONS.FINISH_CHAMPIONSHIP]: sequence(
    DI.instance(ConfirmChampionshipFinishAction, { championshipModule, eventGameResolver }),
    proxyAction(ACTIONS.SET_CHAMPIONSHIP_FINISH_CONFIRMED),
  ),
  [ACTIONS.SET_CHAMPIONSHIP_FINISH_CONFIRMED]: DI.instance(SetEventGameParamAction, {
    eventGameResolver,
    param: PARAM_FINISH_CONFIRMED,
    value: true,
    push: true,
  }),
};
