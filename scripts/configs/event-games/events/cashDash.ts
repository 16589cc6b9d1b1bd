import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { withFreeHands } from '#scripts/common/waits';
import { EventGameGroupCondition } from '#scripts/meta/conditions/live-events/EventGameGroupCondition';
import { EventGameIsNotActiveCondition } from '#scripts/meta/conditions/live-events/EventGameIsNotActiveCondition';
import { EventGame, type EventHooks } from '#scripts/meta/modules/events/EventGame';
import {
  type BattlePassEventGame,
  ChampionshipBattlePassEventGame,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ACTIONS } from '../../constants/ActionConstants';
import { all, endDateIsOver, event, inCourtyard, inScene, not, now, windowIsOpen } from '../conditions';
import { EventGroup } from '../EventGroup';
import { EventNames } from '../EventNames';
import { EventType } from '../EventType';
import { type Actions, leaveBoard, setProgress, showWindow } from '../hooks/hookKit';
import { climb } from '../hooks/levelHooks';
import {
  CashDashBattlePassEventGameConfig,
  CashDashChampionshipBattlePassConfig,
  CashDashEventGameConfig,
} from '../records/cashDash';
import { passOptions } from './battlePasses';

const { CASH_DASH, CASH_DASH_BATTLE_PASS, CHAMPIONSHIP } = EventNames;

const common = {
  enabled: true,
  mergeGameKey: 'main',
  storageAdapter: DI.cfg('EventGameStorageAdapter'),
  actionManager: DI.cfg('ActionManager'),
};
const { getStartDate, availableDate, getCanStartBeforeDate } = CashDashEventGameConfig;

async function payRest(actions: Actions): Promise<void> {
  await showWindow(actions, ACTIONS.SHOW_CASH_DASH_BATTLE_PASS_END_WINDOW);
  await withFreeHands(() => actions.run(ACTIONS.WAIT_CLOSE_WINDOWS));
}

const raceHooks: EventHooks = {
  onUpdate: climb(CASH_DASH),
  onBeforeStart: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    setProgress(game, 0);
    game.resetParams();
    return undefined;
  },
  onStarted: async (actions) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: CASH_DASH });
    await showWindow(actions, ACTIONS.SHOW_CASH_DASH_START_WINDOW);
  },
  // The pass still runs, and pays what was left.
  onEnded: async (actions) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: CASH_DASH });
    await payRest(actions);
  },
};

/** Only for those who know a weekend's event already. */
export const CashDashEventGameDI = DI.instance(EventGame, {
  ...common,
  eventName: CASH_DASH,
  config: CashDashEventGameConfig,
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
  ...raceHooks,
});

const passHooks: EventHooks = {
  onUpdate: climb(CASH_DASH_BATTLE_PASS),
  onBeforeStart: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    service('userStorage').resetShopCategory('eventPacksCashDashBattlePass');
    game.resetParams();
    return undefined;
  },
  onBeforeEnd: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventEnd');
    if (answer) return answer;
    // The game was closed, or the window refused, when the race wanted to pay.
    const isOwing = (): boolean => (game as BattlePassEventGame).getPossibleRewards().length > 0;
    if (isOwing()) await payRest(actions);
    return isOwing() ? { preventEventEnd: true } : undefined;
  },
  onEnded: async (actions) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: CASH_DASH_BATTLE_PASS });
    await actions.run(ACTIONS.BLOCK_USER_INPUT, { block: false });
  },
};

/** The race has its points, and this the rewards. */
export const CashDashBattlePassEventGameDI = DI.instance(ChampionshipBattlePassEventGame, {
  ...common,
  eventName: CASH_DASH_BATTLE_PASS,
  config: CashDashBattlePassEventGameConfig,
  configChampionship: CashDashChampionshipBattlePassConfig,
  championshipConfigCondition: event(CHAMPIONSHIP, { isActive: true }),
  ...passOptions(CashDashBattlePassEventGameConfig),
  startCondition: event(CASH_DASH, { isActive: true }),
  endCondition: event(CASH_DASH, { isActive: false }),
  ...passHooks,
});
