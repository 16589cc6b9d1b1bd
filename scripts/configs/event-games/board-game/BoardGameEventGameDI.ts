import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { MockMetaCondition } from '#scripts/meta/conditions/CompositeCondition';
import { CompleteBoardGameTutorialCondition } from '#scripts/meta/conditions/eventRewards';
import {
  EventGameIsNotActiveCondition,
  EventGameStartDependentCondition,
} from '#scripts/meta/conditions/liveEvents';
import type { EventHook, EventHooks } from '#scripts/meta/modules/events/EventGame';
import {
  type BattlePassConfig,
  BattlePassEventGame,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { BoardEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { BoardEventConfig, BoardEventRecord } from '../../board-game/BoardEventConfig';
import { seasonNames } from '../../board-game/games/lessons';
import { ACTIONS } from '../../constants/ActionConstants';
import type { TaskId } from '../../constants/TaskIds';
import {
  all,
  type Condition,
  endDateIsOver,
  event,
  inCourtyard,
  inScene,
  not,
  now,
  windowIsOpen,
} from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import { leaveBoard, payUnclaimedRewards, resetTasks, setProgress, showWindow, talk } from '../hooks/hookKit';
import { raiseEventLevel } from '../hooks/levelHooks';
import { passOptions, payBeforeEnd } from '../recipes/battlePass';
import { isActive, task } from '../recipes/scene';
import {
  AutumnBoardGameBattlePassEventGameConfig,
  boardGamePassLevels,
  DefaultBoardGameBattlePassEventGameConfig,
  SpringBoardGameBattlePassEventGameConfig,
  SummerBoardGameBattlePassEventGameConfig,
  WinterBoardGameBattlePassEventGameConfig,
} from './BoardGameBattlePassEventGameConfig';
import {
  AutumnBoardGameEventGameConfig,
  DefaultBoardGameEventGameConfig,
  SpringBoardGameEventGameConfig,
  SummerBoardGameEventGameConfig,
  WinterBoardGameEventGameConfig,
} from './BoardGameEventGameConfig';

const NOT_FIRST_RUN = 'notFirstRun';
const MULTIPLIERS_UNLOCKED = 'isMultipliersUnlocked';

const services = {
  enabled: true,
  storageAdapter: DI.cfg('EventGameStorageAdapter'),
  actionManager: DI.cfg('ActionManager'),
  userStorage: DI.cfg('userStorage'),
};

type SeasonRecord = typeof AutumnBoardGameEventGameConfig;
type PassRecord = BattlePassConfig & { pointsResourceType: number; levelResourceType: number };

const withPass = (record: BoardEventRecord, pass: PassRecord): BoardEventConfig => ({
  ...record,
  battlePassResource: pass.pointsResourceType,
  battlePassLevel: pass.levelResourceType,
});

const configOf = (game: { config: object }): BoardEventConfig => game.config as BoardEventConfig;

/**
 * Marks that the next run isn't the first, removes or converts the event's items on the merge boards, and
 * pays the rewards that the player has earned but not taken.
 */
const end =
  (eventName: EventName): EventHook =>
  async (actions, game) => {
    game.setParam(NOT_FIRST_RUN, true);
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName });
    await payUnclaimedRewards(actions, configOf(game).showEndWindowAction);
  };

/** Enough throws of the dice at once unlock the choice of a multiplier, for this run and all later ones. */
const unlockMultipliers: EventHook = (_actions, game) => {
  const { movesResource, movesResourceToUnlockMultipliers } = configOf(game);
  if (game.getParam(MULTIPLIERS_UNLOCKED)) return;
  if (service('userStorage').getResource(movesResource) < movesResourceToUnlockMultipliers) return;
  game.setParam(MULTIPLIERS_UNLOCKED, true);
  globalEvents.emit(GameEvents.BOARD_GAME_MULTIPLIER_UNLOCK);
};

const hooksOf = (eventName: EventName, infoTask: TaskId): EventHooks => ({
  onBeforeStart: async (actions, game) => {
    game.resetParams(true, [NOT_FIRST_RUN, MULTIPLIERS_UNLOCKED]);
    // The rules are explained again.
    await resetTasks(actions, [infoTask]);
  },
  onStarted: async (actions, game) => {
    if (game.getParam(NOT_FIRST_RUN)) {
      await showWindow(actions, ACTIONS.SHOW_BOARD_GAME_NOT_FIRST_START_WINDOW, { eventGame: game });
      return;
    }
    await talk(actions, 'dialog_board_game_start');
    await showWindow(actions, ACTIONS.SHOW_BOARD_GAME_START_WINDOW, { eventGame: game });
    await actions.run(ACTIONS.CLOSE_ALL_WINDOWS);
    const { startGameAction } = configOf(game);
    if (startGameAction) await actions.run(startGameAction);
  },
  onUpdate: unlockMultipliers,
  onEnded: end(eventName),
});

/** Checks `first` until the player's first run of any dice board has ended, and `regular` from then on. */
const byExperience = (eventName: EventName, first: Condition, regular: Condition): Condition =>
  DI.instance(EventGameStartDependentCondition, {
    eventName,
    firstStartCondition: first,
    regularStartCondition: regular,
  });

function boardEvent(
  eventName: EventName,
  record: SeasonRecord,
  pass: PassRecord,
  infoTask: TaskId,
): InstanceBuilderDI {
  const { eventGroup, eventType, availableDate, getStartDate, getCanStartBeforeDate } = record;
  const inSeason = (): Condition => now({ gt: record.getSeasonalStartDate, lte: record.getSeasonalEndDate });
  return DI.instance(BoardEventGame, {
    ...services,
    eventName,
    config: withPass(record, pass),
    availableCondition: all(
      inScene(SceneName.Main),
      DI.instance(EventGameIsNotActiveCondition, { eventGroup, exclude: [eventName] }),
      not(inCourtyard()),
      byExperience(
        eventName,
        event(EventNames.PRECISE_THROW, { isEnded: true }),
        all(endDateIsOver(eventName), now({ gte: availableDate, lt: getCanStartBeforeDate })),
      ),
      inSeason(),
    ),
    startCondition: all(
      inScene(SceneName.Main),
      not(windowIsOpen()),
      DI.instance(EventGameIsNotActiveCondition, { eventType }),
      not(inCourtyard()),
      byExperience(
        eventName,
        now({ gte: getStartDate }),
        now({ gte: getStartDate, lt: getCanStartBeforeDate }),
      ),
      inSeason(),
    ),
    endCondition: all(endDateIsOver(eventName), not(inCourtyard())),
    ...hooksOf(eventName, infoTask),
  });
}

const passHooks = (eventName: EventName, endWindow: ActionId): EventHooks => ({
  onUpdate: raiseEventLevel(boardGamePassLevels[eventName]),
  onBeforeStart: async (actions, game) => {
    const refusal = await leaveBoard(actions, 'preventEventStart');
    if (refusal) return refusal;
    setProgress(game, 0);
    // The shop has no such category at present.
    service('userStorage').resetShopCategory('eventPacksBoardGameBattlePass');
    game.resetParams();
    return undefined;
  },
  onBeforeEnd: payBeforeEnd(endWindow),
  onEnded: async (actions) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName });
    // The player needn't wait for the rest of this check, which has blocked touches.
    await actions.run(ACTIONS.BLOCK_USER_INPUT, { block: false });
  },
});

/** A pass that begins and ends with its dice board. */
function passEvent(eventName: EventName, config: PassRecord, endWindow: ActionId): InstanceBuilderDI {
  const { masterEvent } = config;
  return DI.instance(BattlePassEventGame, {
    ...services,
    eventName,
    config,
    mergeGameKey: 'main',
    ...passOptions(config, eventName),
    startCondition: event(masterEvent!, { isActive: true }),
    endCondition: event(masterEvent!, { isActive: false }),
    ...passHooks(eventName, endWindow),
  });
}

const E = EventNames;

/** The dice board from before the seasons. It never begins, but a run from then still ends and pays. */
const defaultBoard = DI.instance(BoardEventGame, {
  ...services,
  eventName: E.BOARD_GAME,
  config: withPass(DefaultBoardGameEventGameConfig, DefaultBoardGameBattlePassEventGameConfig),
  availableCondition: event(E.BOARD_GAME, { isActive: true }),
  startCondition: DI.instance(MockMetaCondition, false),
  endCondition: endDateIsOver(E.BOARD_GAME),
  onEnded: end(E.BOARD_GAME),
});

const seasons = [
  {
    names: seasonNames.spring,
    record: SpringBoardGameEventGameConfig,
    pass: SpringBoardGameBattlePassEventGameConfig,
  },
  {
    names: seasonNames.summer,
    record: SummerBoardGameEventGameConfig,
    pass: SummerBoardGameBattlePassEventGameConfig,
  },
  {
    names: seasonNames.autumn,
    record: AutumnBoardGameEventGameConfig,
    pass: AutumnBoardGameBattlePassEventGameConfig,
  },
  {
    names: seasonNames.winter,
    record: WinterBoardGameEventGameConfig,
    pass: WinterBoardGameBattlePassEventGameConfig,
  },
];

/** Each board, followed by its pass. The constants below depend on this order. */
export const boardGameEvents: readonly InstanceBuilderDI[] = [
  defaultBoard,
  passEvent(
    E.BOARD_GAME_BATTLE_PASS,
    DefaultBoardGameBattlePassEventGameConfig,
    DefaultBoardGameEventGameConfig.showEndWindowAction,
  ),
  ...seasons.flatMap(({ names, record, pass }) => [
    boardEvent(pass.masterEvent, record, pass, names.infoTask),
    passEvent(names.battlePass, pass, record.showEndWindowAction),
  ]),
];

/** The same by name. Not used yet. */
export const [
  DefaultBoardGameEventGameDI,
  DefaultBoardGameBattlePassEventGameDI,
  SpringBoardGameEventGameDI,
  SpringBoardGameBattlePassEventGameDI,
  SummerBoardGameEventGameDI,
  SummerBoardGameBattlePassEventGameDI,
  AutumnBoardGameEventGameDI,
  AutumnBoardGameBattlePassEventGameDI,
  WinterBoardGameEventGameDI,
  WinterBoardGameBattlePassEventGameDI,
] = boardGameEvents;

/** Shows the rules of a board after the first lessons, which explain the dice and the pass. */
const rules = (eventName: EventName, infoTask: TaskId): InstanceBuilderDI =>
  task(
    infoTask,
    all(
      inScene(SceneName.BoardGame),
      isActive(eventName),
      DI.instance(CompleteBoardGameTutorialCondition, {
        eventName,
        tutorialId: DefaultBoardGameEventGameConfig.firstTutorial,
        eventGameManager: DI.cfg('EventGameManager'),
      }),
    ),
    {
      onExecuted: async (actions) => {
        await showWindow(actions, ACTIONS.SHOW_BOARD_GAME_INFO_WINDOW);
      },
    },
  );

export const boardGameTasks = [
  rules(E.BOARD_GAME, seasonNames.default.infoTask),
  ...seasons.map(({ names, pass }) => rules(pass.masterEvent, names.infoTask)),
];
