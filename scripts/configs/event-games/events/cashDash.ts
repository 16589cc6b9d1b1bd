import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { EventGameGroupCondition, EventGameIsNotActiveCondition } from '#scripts/meta/conditions/liveEvents';
import { ChampionshipBattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ACTIONS } from '../../constants/ActionConstants';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import { all, endDateIsOver, event, inCourtyard, inScene, not, now, windowIsOpen } from '../conditions';
import { EventGroup } from '../EventGroup';
import { EventNames } from '../EventNames';
import { EventType } from '../EventType';
import { leaveBoard, payUnclaimedRewards, setProgress, showWindow } from '../hooks/hookKit';
import { raiseEventLevel } from '../hooks/levelHooks';
import { passLevels, passOptions, payBeforeEnd } from '../recipes/battlePass';
import { type EventFacts, eventGame, gameOf } from '../recipes/event';
import { levelsOf } from '../recipes/levels';
import { crystals, gifts } from '../recipes/record';
import { isActive } from '../recipes/scene';
import { everyWeek, weekday } from '../schedules/everyWeek';

const { CASH_DASH, CASH_DASH_BATTLE_PASS, CHAMPIONSHIP } = EventNames;

const week = everyWeek({
  announced: weekday('sunday'),
  start: weekday('monday'),
  lastStart: weekday('wednesday', 9),
  end: weekday('wednesday'),
});

const progress = {
  levelResourceType: resourcesEnum.cashDashLevel,
  pointsResourceType: resourcesEnum.cashDashPoint,
};

/** The last number repeats for ever: each time it is reached, owners of the pass get one more `safeReward`. */
export const cashDashLevels = levelsOf([
  130, 200, 270, 420, 540, 680, 850, 1030, 1180, 1360, 1550, 1750, 1980, 2330, 2840, 2000,
]);

/** A race for points at the beginning of each week. */
export const CashDashEventGameConfig = {
  eventType: EventType.Weekly,
  ...week,
  ...progress,
  battlePass: CASH_DASH_BATTLE_PASS,
  endlessLevelUp: true,
  showTeaserWindowAction: ACTIONS.SHOW_EVENT_TEASER_WINDOW,
} satisfies BaseEventGameConfig;

const rewards = passLevels(
  ['energy-bar-1', crystals(10)],
  [crystals(5), 'energy-5'],
  ['cash-case-1', 'improved-choice-item-box-1'],
  ['choice-item-box-1', 'choice-chest-1'],
  ['design-web-box', 'money-case-1'],
  ['ruby-2', 'choice-item-box-1'],
  ['energy-bar-1', 'cash-case-1'],
  ['cash-case-1', 'energy-5'],
  ['cleaning-web-box', crystals(20)],
  ['ruby-3', 'money-case-1'],
  ['booster-mirror-3', 'energy-bar-1'],
  ['money-case-1', 'magic-choice-item-box-1'],
  ['designer-pack', 'cash-case-2'],
  ['magic-choice-item-box-1', 'booster-mirror-5'],
  ['ruby-4', 'chest-1'],
  ['magic-chest-1', crystals(50)],
);

/** A pass that pays for the levels of the race and lasts as long. */
export const CashDashBattlePassEventGameConfig = {
  rewards,
  safeReward: gifts('ruby-1', 'energy-2'),
  masterEvent: CASH_DASH,
  ...progress,
  showPointers: true,
  hidePointersNoBP: true,
  mainWindow: WINDOWS.CASH_DASH_BATTLE_PASS_MAIN,
  infoWindow: WINDOWS.CASH_DASH_BATTLE_PASS_INFO,
  offerWindow: WINDOWS.CASH_DASH_BATTLE_PASS_OFFER,
  showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
  showEventOfferAction: ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_OFFER_WINDOW,
  offerCategoryId: 'eventPacks',
  offerId: 'eventmoneydashemeraldticket1',
} satisfies BaseEventGameConfig;

const { getStartDate, availableDate, getCanStartBeforeDate } = week;
const race: EventFacts = { name: CASH_DASH, record: CashDashEventGameConfig };

/** Only for players who have already finished a run of a dice board. */
export const CashDashEventGameDI = eventGame(race, {
  mergeGameKey: 'main',
  availableCondition: all(
    inScene(SceneName.Main),
    not(inCourtyard()),
    endDateIsOver(CASH_DASH),
    now({ gte: availableDate, lt: getCanStartBeforeDate }),
    DI.instance(EventGameGroupCondition, { group: EventGroup.BoardGame, isFirstStart: false }),
  ),
  startCondition: all(
    inScene(SceneName.Main),
    not(windowIsOpen()),
    DI.instance(EventGameIsNotActiveCondition, { eventType: EventType.Weekly }),
    not(inCourtyard()),
    now({ gte: getStartDate, lt: getCanStartBeforeDate }),
  ),
  endCondition: all(not(inCourtyard()), endDateIsOver(CASH_DASH)),
  onUpdate: raiseEventLevel(cashDashLevels),
  onBeforeStart: async (actions, game) => {
    // Only the developers' console can start the race while the player is on the board.
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    setProgress(game, 0);
    game.resetParams();
    return undefined;
  },
  onStarted: async (actions) => {
    // The same action as in `onEnded`. It only removes items of events that are over, so none here.
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: CASH_DASH });
    await showWindow(actions, ACTIONS.SHOW_CASH_DASH_START_WINDOW);
  },
  // The pass is still running and pays what is left.
  onEnded: async (actions) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: CASH_DASH });
    await payUnclaimedRewards(actions, ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_END_WINDOW);
  },
});

const pass: EventFacts = { name: CASH_DASH_BATTLE_PASS, record: CashDashBattlePassEventGameConfig };

/** The race counts the points and raises the level, and this pass pays the rewards. */
export const CashDashBattlePassEventGameDI = gameOf(
  ChampionshipBattlePassEventGame,
  pass,
  {
    mergeGameKey: 'main',
    startCondition: isActive(CASH_DASH),
    endCondition: event(CASH_DASH, { isActive: false }),
    onBeforeStart: async (actions, game) => {
      const answer = await leaveBoard(actions, 'preventEventStart');
      if (answer) return answer;
      // Only old records have this category. Today, tickets count as unsold once the params are reset.
      service('userStorage').resetShopCategory('eventPacksCashDashBattlePass');
      game.resetParams();
      return undefined;
    },
    onBeforeEnd: payBeforeEnd(ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_END_WINDOW),
    onEnded: async (actions) => {
      await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: CASH_DASH_BATTLE_PASS });
      // The player needn't wait for the rest of this check, which has blocked touches.
      await actions.run(ACTIONS.BLOCK_USER_INPUT, { block: false });
    },
  },
  {
    // While the championship runs, the pass has other windows.
    configChampionship: {
      ...CashDashBattlePassEventGameConfig,
      mainWindow: WINDOWS.CASH_DASH_BATTLE_PASS_MAIN_CHAMPIONSHIP,
      infoWindow: WINDOWS.CASH_DASH_BATTLE_PASS_INFO_CHAMPIONSHIP,
    },
    championshipConfigCondition: isActive(CHAMPIONSHIP),
    ...passOptions(CashDashBattlePassEventGameConfig),
  },
);
