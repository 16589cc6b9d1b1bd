import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventFollowUps } from '#scripts/configs/constants/eventFollowUps';
import { seasonPassOffers } from '#scripts/configs/constants/seasonPassOffers';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { LegacyEventsLastChanceOfferGroupContentBuilder } from '../../../windows/shop/content/eventGroups';
import { DirectOffersOrderResolver } from '../../../windows/shop/content/offersOrder';
import { LegacyLastChanceOfferCardContentBuilder } from '../../../windows/shop/content/specialCards';
import { sale } from '../../shop/saleWindow';
import { eventOffers } from '../../shop/shopGroups';
import { BaseWindowAction } from '../BaseWindowAction';
import { ShowEventStartWithTimerAction } from '../events/eventWindowActions';
import { BattlePassRewardsWindowLayoutPresenter } from './BattlePassRewardsWindowLayoutPresenter';
import { BattlePassTasksWindowLayoutPresenter } from './BattlePassTasksWindowLayoutPresenter';
import { ShowBattlePassEndRewardsWindowAction } from './ShowBattlePassEndWindowAction';
import { ShowBattlePassLastChanceWindowAction } from './ShowBattlePassLastChanceWindowAction';
import { ShowBattlePassMainWindowAction } from './ShowBattlePassMainWindowAction';
import {
  ShowBattlePassMainWindowAfterPurchaseAction,
  ShowBattlePassOfferAction,
} from './ShowBattlePassOfferAction';
import { ShowBattlePassOfferWindowAction } from './ShowBattlePassOfferWindowAction';
import { ShowBattlePassInfoWindowAction } from './ShowBattlePassWindowAction';

const eventGameManager = DI.cfg('EventGameManager');
const userStorage = DI.cfg('userStorage');
const actionManager = DI.cfg('ActionManager');

/** Asks before the last chance to buy a pass goes by. */
const REJECT_LAST_CHANCE = 'battlePass:rejectLastChance';

declare module '@quorvane/playrig' {
  interface ActionIds {
    rejectLastChance: typeof REJECT_LAST_CHANCE;
  }
}

const offer = (eventGameName: EventName): InstanceBuilderDI =>
  DI.instance(
    ShowBattlePassOfferWindowAction,
    windowAction({
      eventGameManager,
      eventGameName,
      caller: caller([
        [
          ShowBattlePassOfferWindowAction.CALLER_PURCHASED,
          ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW_AFTER_OFFER_PURCHASE,
        ],
      ]),
    }),
  );

/** Pays what was earned and not taken; if there is nothing, `emptyWindow` only says that the pass is over. */
export const endOfPass = (
  battlePassEventGameName: EventName,
  windows: { window: string; emptyWindow?: string },
  more: object = {},
): InstanceBuilderDI =>
  DI.instance(
    ShowBattlePassEndRewardsWindowAction,
    windowAction({
      ...windows,
      eventGameManager,
      battlePassEventGameName,
      caller: caller([
        [ShowBattlePassEndRewardsWindowAction.ADD_REWARD_TO_STORAGE, ACTIONS.ADD_REWARD_TO_STORAGE],
      ]),
      ...more,
    }),
  );

const end = (event: EventName, pass: 'CASH_DASH' | Season): InstanceBuilderDI =>
  endOfPass(event, {
    window: WINDOWS[`${pass}_BATTLE_PASS_END_REWARDS`],
    emptyWindow: WINDOWS[`${pass}_BATTLE_PASS_END`],
  });

const lastChance = (event: EventName, season: Season, groupId: string, offerId: string): InstanceBuilderDI =>
  sale(
    WINDOWS[`${season}_BATTLE_PASS_LAST_CHANCE`],
    {
      [groupId]: DI.instance(LegacyEventsLastChanceOfferGroupContentBuilder, {
        category: 'eventPacks',
        event,
        offerCardBuilder: DI.instance(LegacyLastChanceOfferCardContentBuilder),
        offersOrderResolver: DI.instance(DirectOffersOrderResolver, [offerId]),
      }),
    },
    {
      // The action asks first whether the player really wants to leave.
      handleEventClose: false,
      caller: caller([[ShowBattlePassLastChanceWindowAction.REJECT_WINDOW, REJECT_LAST_CHANCE]]),
    },
    ShowBattlePassLastChanceWindowAction,
  );

type Season = 'SPRING' | 'SUMMER' | 'AUTUMN' | 'WINTER' | 'MID_SEASON';
type SeasonAction<Name extends Season> = (typeof ACTIONS)[
  | `SHOW_${Name}_BATTLE_PASS_START_WINDOW`
  | `SHOW_${Name}_BATTLE_PASS_END_WINDOW`
  | `SHOW_${Name}_BATTLE_PASS_LAST_CHANCE_WINDOW`];

/** The actions for the beginning and the end of a season's pass. */
const season = <Name extends Season>(name: Name, groupId: string, offerId: string) => {
  const event = EventNames[`${name}_BATTLE_PASS`];
  return {
    [ACTIONS[`SHOW_${name}_BATTLE_PASS_START_WINDOW`]]: DI.instance(
      ShowEventStartWithTimerAction,
      windowAction({ window: WINDOWS[`${name}_BATTLE_PASS_START`] }),
    ),
    [ACTIONS[`SHOW_${name}_BATTLE_PASS_END_WINDOW`]]: end(event, name),
    [ACTIONS[`SHOW_${name}_BATTLE_PASS_LAST_CHANCE_WINDOW`]]: lastChance(event, name, groupId, offerId),
  } as Record<SeasonAction<Name>, InstanceBuilderDI>;
};

const E = EventNames;

/** `ActionConfig` includes this table. */
export const BattlePassActionConfig = {
  [ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW]: DI.instance(
    ShowBattlePassMainWindowAction,
    windowAction({
      // The action closes the window itself, but not while a safe opens or a bought pass unlocks rewards.
      handleEventClose: false,
      eventGameManager,
      presenters: {
        rewards: DI.instance(BattlePassRewardsWindowLayoutPresenter, {
          eventGameManager,
          userStorage,
          caller: caller([[BattlePassRewardsWindowLayoutPresenter.CALLER_GIVE_REWARD, ACTIONS.GIVE_REWARD]]),
        }),
        tasks: DI.instance(BattlePassTasksWindowLayoutPresenter, {
          eventGameManager,
          userStorage,
          caller: caller([
            [
              BattlePassTasksWindowLayoutPresenter.CALLER_SHOW_ENTITY_INFO_WINDOW,
              ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW,
            ],
            [BattlePassTasksWindowLayoutPresenter.CALLER_SHOW_OFFER_WINDOW, ACTIONS.SHOW_BATTLE_PASS_OFFER],
          ]),
        }),
      },
      caller: caller([
        [ShowBattlePassMainWindowAction.CALLER_SHOW_INFO_WINDOW, ACTIONS.SHOW_BATTLE_PASS_INFO_WINDOW],
        [ShowBattlePassMainWindowAction.CALLER_SHOW_OFFER_WINDOW, ACTIONS.SHOW_BATTLE_PASS_OFFER],
      ]),
    }),
  ),
  [ACTIONS.SHOW_BATTLE_PASS_INFO_WINDOW]: DI.instance(
    ShowBattlePassInfoWindowAction,
    windowAction({ eventGameManager }),
  ),
  [ACTIONS.SHOW_BATTLE_PASS_OFFER]: DI.instance(ShowBattlePassOfferAction, {
    actionManager,
    eventGameManager,
  }),
  [ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW_AFTER_OFFER_PURCHASE]: DI.instance(
    ShowBattlePassMainWindowAfterPurchaseAction,
    { actionManager, windowsHelper: DI.cfg('WindowsHelper') },
  ),

  [seasonPassOffers.Spring]: offer(E.SPRING_BATTLE_PASS),
  [seasonPassOffers.Summer]: offer(E.SUMMER_BATTLE_PASS),
  [seasonPassOffers.Autumn]: offer(E.AUTUMN_BATTLE_PASS),
  [seasonPassOffers.Winter]: offer(E.WINTER_BATTLE_PASS),
  [ACTIONS.SHOW_MID_SEASON_BATTLE_PASS_OFFER_WINDOW]: offer(E.MID_SEASON_BATTLE_PASS),
  [ACTIONS.SHOW_NEW_YEAR_BATTLE_PASS_OFFER_WINDOW]: offer(E.NEW_YEAR_BATTLE_PASS),
  [ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_OFFER_WINDOW]: sale(
    WINDOWS.CASH_DASH_BATTLE_PASS_OFFER,
    { eventPacksCashDashBattlePass: eventOffers(E.CASH_DASH_BATTLE_PASS) },
    // The window keeps its own look, which `sale` would replace.
    { window: WINDOWS.CASH_DASH_BATTLE_PASS_OFFER },
  ),

  ...season('SPRING', 'eventPacksSpringBattlePass', 'eventspringpassgoldticketnewbie'),
  ...season('SUMMER', 'eventPacksSummerBattlePass', 'eventsummerpassgoldticketnewbie'),
  ...season('AUTUMN', 'eventPacksAutumnBattlePass', 'eventautumnpassgoldticketnewbie'),
  ...season('WINTER', 'eventPacksWinterBattlePass', 'eventwinterpassgoldticketnewbie'),
  ...season('MID_SEASON', 'eventPacksMidSeasonBattlePass', 'eventmiddlepassgoldticketnewbie'),
  [ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_END_WINDOW]: end(E.CASH_DASH_BATTLE_PASS, 'CASH_DASH'),
  [eventFollowUps.SHOW_NEW_YEAR_PASS_END_WINDOW]: endOfPass(E.NEW_YEAR_BATTLE_PASS, {
    window: WINDOWS.NEW_YEAR_BATTLE_PASS_END_REWARDS,
  }),
  [ACTIONS.SHOW_CASH_DASH_START_WINDOW]: DI.instance(
    BaseWindowAction,
    windowAction({ window: WINDOWS.CASH_DASH_START }),
  ),

  [REJECT_LAST_CHANCE]: DI.instance(
    BaseWindowAction,
    // Opens even in a busy game: if it were refused, the player would lose the offer unasked.
    windowAction({ window: WINDOWS.LAST_CHANCE_REJECT, blockingGameFlags: [] }),
  ),
};
