import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { withFreeHands } from '#scripts/common/waits';
import type { BoardEventConfig, BoardEventRecord } from '#scripts/configs/board-game/BoardEventConfig';
import { seasonNames } from '#scripts/configs/board-game/games/lessons';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventGameIsNotActiveCondition } from '#scripts/meta/conditions/live-events/EventGameIsNotActiveCondition';
import { EventGameStartDependentCondition } from '#scripts/meta/conditions/live-events/EventGameStartDependentCondition';
import { MockMetaCondition } from '#scripts/meta/conditions/MockMetaCondition';
import type { EventHook, EventHooks } from '#scripts/meta/modules/events/EventGame';
import {
  type BattlePassConfig,
  BattlePassEventGame,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { BoardEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { SceneName } from '#scripts/scene-manager/SceneName';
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
import { passOptions } from '../events/battlePasses';
import { leaveBoard, resetTasks, setProgress, showWindow, talk } from '../hooks/hookKit';
import { climb } from '../hooks/levelHooks';
import {
  AutumnBoardGameBattlePassEventGameConfig,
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

/** The next run knows the player, and the game is put away. */
const end =
  (eventName: EventName): EventHook =>
  async (actions, game) => {
    game.setParam(NOT_FIRST_RUN, true);
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName });
    await showWindow(actions, configOf(game).showEndWindowAction);
    await withFreeHands(() => actions.run(ACTIONS.WAIT_CLOSE_WINDOWS));
  };

/** So many throws at once let the player choose, in this run and all later ones. */
const unlockMultipliers: EventHook = (_actions, game) => {
  const { movesResource, movesResourceToUnlockMultipliers } = configOf(game);
  if (game.getParam(MULTIPLIERS_UNLOCKED)) return;
  if (service('userStorage').getResource(movesResource) < movesResourceToUnlockMultipliers) return;
  game.setParam(MULTIPLIERS_UNLOCKED, true);
  globalEvents.emit(GameEvents.BOARD_GAME_MULTIPLIER_UNLOCK);
};

const hooksOf = (eventName: EventName, infoTask: string): EventHooks => ({
  onBeforeStart: async (actions, game) => {
    game.resetParams(true, [NOT_FIRST_RUN, MULTIPLIERS_UNLOCKED]);
    // The rules are explained again.
    await resetTasks(actions, [infoTask as Parameters<typeof resetTasks>[1][number]]);
  },
  onStarted: async (actions, game) => {
    if (game.getParam(NOT_FIRST_RUN)) {
      await showWindow(actions, ACTIONS.SHOW_BOARD_GAME_NOT_FIRST_START_WINDOW, {
        eventGame: game,
        handleEventClose: true,
      });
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

/** Newcomers play as soon as they know the balloons, all others at the weekend. */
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
  infoTask: string,
): InstanceBuilderDI {
  const { eventGroup, eventType, availableDate, getStartDate, getEndDate, getCanStartBeforeDate } = record;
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
        now({ gte: getStartDate, lt: getEndDate }),
        now({ gte: getStartDate, lt: getCanStartBeforeDate }),
      ),
      inSeason(),
      // The pass of the last run may wait for the player to leave the merge board. The next run has one of its own.
      not(event(record.eventToShowOffer, { isActive: true })),
    ),
    endCondition: all(endDateIsOver(eventName), not(inCourtyard())),
    ...hooksOf(eventName, infoTask),
  });
}

const passHooks = (eventName: EventName): EventHooks => ({
  onUpdate: climb(eventName),
  onBeforeStart: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    setProgress(game, 0);
    game.resetParams();
    return undefined;
  },
  onBeforeEnd: (actions) => leaveBoard(actions, 'preventEventEnd'),
  onEnded: async (actions) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName });
    await actions.run(ACTIONS.BLOCK_USER_INPUT, { block: false });
  },
});

/** It begins and ends with its board. */
function passEvent(eventName: EventName, config: PassRecord): InstanceBuilderDI {
  const { masterEvent } = config;
  return DI.instance(BattlePassEventGame, {
    ...services,
    eventName,
    config,
    mergeGameKey: 'main',
    ...passOptions(config, eventName),
    startCondition: event(masterEvent!, { isActive: true }),
    endCondition: event(masterEvent!, { isActive: false }),
    ...passHooks(eventName),
  });
}

const E = EventNames;

export const DefaultBoardGameEventGameDI = DI.instance(BoardEventGame, {
  ...services,
  eventName: E.BOARD_GAME,
  config: withPass(DefaultBoardGameEventGameConfig, DefaultBoardGameBattlePassEventGameConfig),
  availableCondition: event(E.BOARD_GAME, { isActive: true }),
  startCondition: DI.instance(MockMetaCondition, false),
  endCondition: endDateIsOver(E.BOARD_GAME),
  onEnded: end(E.BOARD_GAME),
});
export const DefaultBoardGameBattlePassEventGameDI = passEvent(
  E.BOARD_GAME_BATTLE_PASS,
  DefaultBoardGameBattlePassEventGameConfig,
);
export const SpringBoardGameEventGameDI = boardEvent(
  E.SPRING_BOARD_GAME,
  SpringBoardGameEventGameConfig,
  SpringBoardGameBattlePassEventGameConfig,
  seasonNames.spring.infoTask,
);
export const SpringBoardGameBattlePassEventGameDI = passEvent(
  E.SPRING_BOARD_GAME_BATTLE_PASS,
  SpringBoardGameBattlePassEventGameConfig,
);
export const SummerBoardGameEventGameDI = boardEvent(
  E.SUMMER_BOARD_GAME,
  SummerBoardGameEventGameConfig,
  SummerBoardGameBattlePassEventGameConfig,
  seasonNames.summer.infoTask,
);
export const SummerBoardGameBattlePassEventGameDI = passEvent(
  E.SUMMER_BOARD_GAME_BATTLE_PASS,
  SummerBoardGameBattlePassEventGameConfig,
);
export const AutumnBoardGameEventGameDI = boardEvent(
  E.AUTUMN_BOARD_GAME,
  AutumnBoardGameEventGameConfig,
  AutumnBoardGameBattlePassEventGameConfig,
  seasonNames.autumn.infoTask,
);
export const AutumnBoardGameBattlePassEventGameDI = passEvent(
  E.AUTUMN_BOARD_GAME_BATTLE_PASS,
  AutumnBoardGameBattlePassEventGameConfig,
);
export const WinterBoardGameEventGameDI = boardEvent(
  E.WINTER_BOARD_GAME,
  WinterBoardGameEventGameConfig,
  WinterBoardGameBattlePassEventGameConfig,
  seasonNames.winter.infoTask,
);
export const WinterBoardGameBattlePassEventGameDI = passEvent(
  E.WINTER_BOARD_GAME_BATTLE_PASS,
  WinterBoardGameBattlePassEventGameConfig,
);

/** Each pass after its board, so that both begin and end in one check. */
export const boardGameEvents: readonly InstanceBuilderDI[] = [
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
];
