import { DI } from '@quorvane/corebits';
import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { EventGameGetter } from '#scripts/getters/EventGameGetter';
import { IsOfferBoughtCondition } from '#scripts/meta/conditions/shop/IsOfferBoughtCondition';
import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import {
  EventGameBattlePassProgressProvider,
  ResourceBattlePassLevelProvider,
} from '#scripts/meta/modules/events/event-games/battlePassProviders';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import { all, any, endDateIsOver, event, hasLevel, isFreeInRoom, not, now } from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import { leaveBoard, resetTasks, setProgress, showWindow, tidyBoards } from '../hooks/hookKit';
import { climb } from '../hooks/levelHooks';
import type { EventGameRecord } from '../records/entry';
import { eventGame, recordOf } from './recipe';

const userStorage = DI.cfg('userStorage');

/** What every pass needs besides. Its levels may be those of another event. */
export const passOptions = (
  {
    offerId,
    extraOfferId,
    levelResourceType: resource,
  }: Pick<BaseEventGameConfig, 'offerId' | 'extraOfferId' | 'levelResourceType'>,
  progressOf?: EventName,
) => ({
  // The shop looks up events, and can't be there while they are being made.
  shopContextBuilder: { build: () => service('LegacyShopWindowContextBuilder').build() },
  levelProvider: DI.instance(ResourceBattlePassLevelProvider, { userStorage, resource }),
  ...(progressOf && {
    progressProvider: DI.instance(EventGameBattlePassProgressProvider, {
      userStorage,
      eventGameGetter: DI.instance(EventGameGetter, { di: DI.self(), request: { eventName: progressOf } }),
    }),
  }),
  hasBattlePassCondition: any(
    ...[offerId, extraOfferId]
      .filter((id) => id !== undefined)
      .map((id) => DI.instance(IsOfferBoughtCondition, { offerId: id })),
  ),
});

/** The tasks of the day are checked and drawn before their points count. */
const update =
  (eventName: EventName): EventHook =>
  async (actions, eventGame) => {
    await actions.run(ACTIONS.CHECK_BATTLE_PASS_TASKS, { eventGame });
    await actions.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame });
    await climb(eventName)(actions, eventGame);
  };

type Season = 'SPRING' | 'SUMMER' | 'AUTUMN' | 'WINTER' | 'MID_SEASON';

const SHOP_CATEGORIES: Readonly<Record<Season, string>> = {
  SPRING: 'eventPacksSpringBattlePass',
  SUMMER: 'eventPacksSummerBattlePass',
  AUTUMN: 'eventPacksAutumnBattlePass',
  WINTER: 'eventPacksWinterBattlePass',
  MID_SEASON: 'eventPacksMidSeasonBattlePass',
};

/** A run may begin until shortly before its end, so that nobody buys a pass for an hour. */
function windows({ getCanStartBeforeDate, getStartDate, ...dates }: EventGameRecord) {
  if (getCanStartBeforeDate) return now({ gte: getStartDate, lt: getCanStartBeforeDate });
  return any(
    now({ gte: dates.startDate, lt: dates.startEndDate }),
    now({ gte: dates.secondStartDate, lt: dates.secondStartEndDate }),
    now({ gte: dates.thirdStartDate, lt: dates.thirdStartEndDate }),
  );
}

function seasonPass(season: Season) {
  const eventName = EventNames[`${season}_BATTLE_PASS`];
  const startWindow: ActionId = ACTIONS[`SHOW_${season}_BATTLE_PASS_START_WINDOW`];
  const record = recordOf(eventName);
  return eventGame(
    eventName,
    {
      availableCondition: hasLevel(record.availableFromUserLevel ?? 0),
      startCondition: all(
        isFreeInRoom(),
        hasLevel(record.requiredUserLevel ?? 0),
        windows(record),
        endDateIsOver(eventName),
      ),
      endCondition: endDateIsOver(eventName),
      onUpdate: update(eventName),
      onBeforeStart: async (actions, game) => {
        const answer = await leaveBoard(actions, 'preventEventStart');
        if (answer) return answer;
        setProgress(game, 0);
        service('userStorage').resetShopCategory(SHOP_CATEGORIES[season]);
        await resetTasks(actions, [
          TaskIds[`SHOW_${season}_BATTLE_PASS_INTRO`],
          TaskIds[`SHOW_${season}_BATTLE_PASS_END_WINDOW`],
        ]);
        game.resetParams();
        await actions.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame: game });
        return undefined;
      },
      onStarted: async (actions, game) => {
        const options = { eventGame: game, handleEventClose: true };
        await showWindow(actions, startWindow, options, WindowComponent.EVENT_CLOSE);
      },
      onEnded: tidyBoards,
    },
    BattlePassEventGame,
    passOptions(record as BaseEventGameConfig, eventName),
  );
}

const { NEW_YEAR, NEW_YEAR_BATTLE_PASS } = EventNames;
const newYear = recordOf(NEW_YEAR) as BaseEventGameConfig;
const newYearPass = recordOf(NEW_YEAR_BATTLE_PASS) as BaseEventGameConfig;

/** It climbs with the winter fair, and begins and ends with it. */
const newYearBattlePass = eventGame(
  NEW_YEAR_BATTLE_PASS,
  {
    startCondition: event(NEW_YEAR, { isActive: true }),
    endCondition: not(event(NEW_YEAR, { isActive: true })),
    onUpdate: update(NEW_YEAR_BATTLE_PASS),
    onBeforeStart: async (actions, game) => {
      const answer = await leaveBoard(actions, 'preventEventStart');
      if (answer) return answer;
      service('userStorage').resetShopCategory('eventPacksNewYearBattlePass');
      await resetTasks(actions, [TaskIds.SHOW_NEW_YEAR_BATTLE_PASS_END_WINDOW]);
      game.resetParams();
      await actions.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame: game });
      return undefined;
    },
  },
  BattlePassEventGame,
  passOptions({ ...newYearPass, levelResourceType: newYear.levelResourceType }, NEW_YEAR),
);

export const battlePasses = {
  spring: seasonPass('SPRING'),
  summer: seasonPass('SUMMER'),
  autumn: seasonPass('AUTUMN'),
  winter: seasonPass('WINTER'),
  midSeason: seasonPass('MID_SEASON'),
  newYear: newYearBattlePass,
};
