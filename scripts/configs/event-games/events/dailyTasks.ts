import { DI } from '@quorvane/corebits';
import { globalEvents, reportError, SystemEvent, system } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { CheckDailyTasksAction } from '#scripts/meta/actions/tasks/CheckDailyTasksAction';
import { CreateDailyTasksAction } from '#scripts/meta/actions/tasks/CreateDailyTasksAction';
import type { DailyTasksEvent, DailyTaskType } from '#scripts/meta/actions/tasks/DailyTask';
import { payLastDay } from '#scripts/meta/actions/tasks/dailyPrizes';
import { windowFollowUps } from '#scripts/meta/actions/windows/windowFollowUps';
import { DailyTasksComplete } from '#scripts/meta/conditions/eventRewards';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { dayAfter } from '#scripts/utils/calendar';
import { ACTIONS } from '../../constants/ActionConstants';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import { all, any, endDateIsOver, hasLevel, isFreeInRoom, isFreeOnBoard } from '../conditions';
import { EventNames } from '../EventNames';
import { type EventPage, eventGame, notSince } from '../recipes/event';
import { crystals, DAY, type EventGameRecord, energy, gifts } from '../recipes/record';
import { mostRecentHour } from '../schedules/mostRecentHour';

/** The hour at which a new day of tasks begins. */
const DAY_START_HOUR = 10;

const { energy: energyId, money, cup } = resourcesEnum;

/** To `emit` is to take things out of boxes and the like. */
type Kind = 'merge' | 'emit' | 'spendEnergy' | 'orders' | 'earnMoney';

interface DailyTaskFields {
  tasksTypes: Readonly<Record<Kind, DailyTaskType>>;
  /** Each entry gives one task: one of the `types`, paid with one of the rewards, both chosen at random. */
  tasksConfig: readonly { types: readonly Kind[]; reward: readonly RewardRecord[] }[];
  /** Replaces a task's reward that the player can't use any more. */
  defaultReward: RewardRecord;
  /** Paid when all tasks of a day are done. */
  defaultCompletionReward: readonly RewardRecord[];
  /** The same while the championship runs. */
  championshipCompletionReward: readonly RewardRecord[];
}

/** The player level from which on there are daily tasks. */
const MIN_LEVEL = 4;

const record: EventGameRecord & DailyTaskFields = {
  availableFromUserLevel: MIN_LEVEL,
  requiredUserLevel: MIN_LEVEL,
  maxDuration: DAY,
  getEndDate: () => dayAfter(mostRecentHour(DAY_START_HOUR)),
  mainWindow: WINDOWS.DAILY_TASKS_MAIN,
  showEventWindowAction: windowFollowUps.SHOW_DAILY_TASKS,
  tasksTypes: {
    merge: { trackingName: 'mergeCount', count: { min: 30, max: 60, step: 10 }, conditions: [] },
    emit: { trackingName: 'emitCount', count: { min: 20, max: 40, step: 10 }, conditions: [] },
    spendEnergy: {
      trackingName: 'spendCount',
      trackingData: [energyId],
      count: { min: 30, max: 60, step: 10 },
      conditions: [],
    },
    orders: { trackingName: 'tasksCompleteCount', count: { min: 3, max: 5 }, conditions: [] },
    earnMoney: {
      trackingName: 'earnCount',
      // Both count, but during a championship the task asks for cups.
      trackingData: [money, cup],
      count: { min: 100, max: 200, step: 50 },
      conditions: [],
    },
  },
  tasksConfig: [
    { types: ['merge', 'emit'], reward: gifts('energy-2', energy(15)) },
    { types: ['spendEnergy', 'merge', 'emit'], reward: gifts('ruby-1', 'chest-1', pay('money', 20)) },
    { types: ['orders', 'earnMoney'], reward: gifts('choice-item-box-1', 'energy-3', crystals(3)) },
  ],
  defaultReward: energy(10),
  defaultCompletionReward: gifts(crystals(5), 'energy-bar-1'),
  championshipCompletionReward: gifts(crystals(5), 'energy-bar-1', 'cup-1'),
};

const event = { name: EventNames.DAILY_TASKS, record };

/** How often the game checks whether a new day has begun, in milliseconds. */
const CHECK_INTERVAL = 10_000;

const checkTasks = (game: EventGame): Promise<void> =>
  new CheckDailyTasksAction({
    eventGame: game as DailyTasksEvent,
    userStorage: service('userStorage'),
  }).run();

/** Three small tasks a day: two for playing on the board, and one for filling orders or earning money. */
export const dailyTasks = {
  ...event,
  game: eventGame(event, {
    availableCondition: hasLevel(MIN_LEVEL),
    startCondition: all(
      // A player who comes back to the board may merge for long before he sees a room.
      any(isFreeInRoom(), isFreeOnBoard()),
      hasLevel(MIN_LEVEL),
      notSince(event.name, () => mostRecentHour(DAY_START_HOUR)),
    ),
    completeCondition: DI.instance(DailyTasksComplete, { di: DI.self(), eventName: event.name }),
    endCondition: endDateIsOver(event.name),
    onInitialized: async (actions, game) => {
      // Anything the player does may complete a task.
      globalEvents.on(GameEvents.CHECK_DAILY_TASKS, () => {
        if (game.isActive) checkTasks(game).catch(reportError);
      });
      // When a new day begins, a player who stays in the room or on the board gets new tasks, too.
      const checkDay = (): void => {
        const isOver = game.isActive ? game.endCondition?.check() : game.isEnded;
        if (isOver && game.startCondition?.check())
          actions.run(ACTIONS.UPDATE_SCENE_MANAGER).catch(reportError);
      };
      setInterval(checkDay, CHECK_INTERVAL);
      system.events.on(SystemEvent.SHOW, checkDay);
    },
    onUpdate: (_actions, game) => checkTasks(game),
    onBeforeStart: async (actions, game) => {
      await payLastDay(actions, game as DailyTasksEvent, service('EventGameManager'));
      game.resetParams();
      await new CreateDailyTasksAction({
        eventGame: game as DailyTasksEvent,
        userStorage: service('userStorage'),
        rewardManager: service('RewardManager'),
      }).run();
    },
  }),
} satisfies EventPage;
