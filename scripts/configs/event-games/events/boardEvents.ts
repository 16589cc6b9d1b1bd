import { DI } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { CheckDailyTasksAction } from '#scripts/meta/actions/tasks/CheckDailyTasksAction';
import { CreateDailyTasksAction } from '#scripts/meta/actions/tasks/CreateDailyTasksAction';
import type { DailyTasksEvent } from '#scripts/meta/actions/tasks/DailyTask';
import { AreLevelsPaidCondition } from '#scripts/meta/conditions/live-events/AreLevelsPaidCondition';
import { ArtGalleryEventGameCompletionCondition } from '#scripts/meta/conditions/live-events/ArtGalleryEventGameCompletionCondition';
import { DailyTasksComplete } from '#scripts/meta/conditions/live-events/DailyTasksComplete';
import { IsRewardReceivedCondition } from '#scripts/meta/conditions/live-events/IsRewardReceivedCondition';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { all, endDateIsOver, event, eventSince, hasItem, hasLevel, isFreeInRoom, not } from '../conditions';
import { EventLevels } from '../EventLevels';
import { type EventName, EventNames } from '../EventNames';
import {
  forgetLessons,
  leaveBoard,
  resetTasks,
  setProgress,
  showWindow,
  talk,
  tidyBoards,
} from '../hooks/hookKit';
import { climbForRewards } from '../hooks/levelHooks';
import { DAY_BEGINS } from '../records/dailyTasks';
import { mostRecentHour } from '../schedules/mostRecentHour';
import {
  eventGame,
  hasLasted,
  isAnnounced,
  isClimbed,
  mayBegin,
  noOtherExclusive,
  notSince,
  recordOf,
} from './recipe';

const { EASTER, SWIM_DAY, ART_GALLERY, ART_GALLERY_2025, PHOTO_GALLERY, DAILY_TASKS } = EventNames;

const easter = eventGame(EASTER, {
  availableCondition: isAnnounced(EASTER),
  startCondition: mayBegin(EASTER),
  completeCondition: hasItem(recordOf(EASTER).mergeItemIdToComplete!),
  endCondition: hasLasted(EASTER),
  onBeforeStart: async (actions, game) => {
    game.resetParams();
    forgetLessons(['easterGeneratorStorage', 'easterGeneratorUnlock', 'easterGeneratorEmit']);
    await resetTasks(actions, [
      TaskIds.SHOW_EASTER_INTRO_REWARD_WINDOW,
      TaskIds.SHOW_EASTER_INFO_WINDOW,
      TaskIds.SHOW_EASTER_COMPLETION_WINDOW,
    ]);
  },
  onEnded: async (actions, game) => {
    await tidyBoards(actions, game);
    if (!game.isCompleted) await showWindow(actions, ACTIONS.SHOW_EASTER_FAIL_WINDOW);
  },
});

const areSwimLevelsPaid = DI.instance(AreLevelsPaidCondition, {
  di: DI.self(),
  eventName: SWIM_DAY,
  levelsConfig: EventLevels[SWIM_DAY],
  userStorage: DI.cfg('userStorage'),
});

/** Points for everything on the board. Each level pays, and the last prize is waited for. */
const swimDay = eventGame(SWIM_DAY, {
  availableCondition: isAnnounced(SWIM_DAY),
  startCondition: mayBegin(SWIM_DAY),
  completeCondition: all(isClimbed(SWIM_DAY), areSwimLevelsPaid),
  endCondition: all(hasLasted(SWIM_DAY), areSwimLevelsPaid),
  onUpdate: climbForRewards(SWIM_DAY),
  onBeforeStart: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    setProgress(game, 1);
    game.resetParams();
    return undefined;
  },
  onStarted: async (actions) => {
    await talk(actions, 'dialog_swim_day_intro');
    await showWindow(actions, ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW, {}, WindowComponent.EVENT_CLOSE);
  },
  onEnded: async (actions, game) => {
    await tidyBoards(actions, game);
    await showWindow(actions, ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW);
  },
});

const gallery = (eventName: EventName) =>
  eventGame(
    eventName,
    {
      exclusive: true,
      availableCondition: isAnnounced(eventName),
      startCondition: mayBegin(eventName, noOtherExclusive(eventName)),
      completeCondition: DI.instance(ArtGalleryEventGameCompletionCondition, { di: DI.self(), eventName }),
      endCondition: hasLasted(eventName),
    },
    ArtGalleryEventGame as unknown as typeof EventGame,
  );

const checkDailyTasks = (game: EventGame): Promise<void> =>
  new CheckDailyTasksAction({
    eventGame: game as DailyTasksEvent,
    userStorage: service('userStorage'),
  }).run();

/** Whoever has brought the big thing and taken his thanks is through: nobody is pressed for time. */
const longOrder = (eventName: EventName, previous?: EventName) =>
  eventGame(eventName, {
    availableCondition: isAnnounced(eventName),
    startCondition: all(
      mayBegin(eventName),
      not(event(eventName, { isEnded: true })),
      ...(previous
        ? [
            event(previous, { isEnded: true }),
            eventSince(previous, { sinceEndedgte: recordOf(eventName).delayAfterEnded }),
          ]
        : []),
    ),
    completeCondition: DI.instance(IsRewardReceivedCondition, { di: DI.self(), eventName }),
    onBeforeStart: (_actions, game) => game.resetParams(),
    onEnded: tidyBoards,
  });

const dailyTasks = eventGame(DAILY_TASKS, {
  availableCondition: hasLevel(recordOf(DAILY_TASKS).availableFromUserLevel ?? 0),
  startCondition: all(
    isFreeInRoom(),
    hasLevel(recordOf(DAILY_TASKS).requiredUserLevel ?? 0),
    notSince(DAILY_TASKS, () => mostRecentHour(DAY_BEGINS)),
  ),
  completeCondition: DI.instance(DailyTasksComplete, { di: DI.self(), eventName: DAILY_TASKS }),
  endCondition: endDateIsOver(DAILY_TASKS),
  onInitialized: async (_actions, game) => {
    // Whatever the player does may finish one.
    globalEvents.on(GameEvents.CHECK_DAILY_TASKS, () => {
      if (game.isActive) checkDailyTasks(game).catch(reportError);
    });
  },
  onUpdate: (_actions, game) => checkDailyTasks(game),
  onBeforeStart: async (_actions, game) => {
    game.resetParams();
    await new CreateDailyTasksAction({
      eventGame: game as DailyTasksEvent,
      userStorage: service('userStorage'),
      rewardManager: service('RewardManager'),
    }).run();
  },
});

export const boardEvents = {
  easter,
  swimDay,
  artGallery: gallery(ART_GALLERY),
  artGallery2025: gallery(ART_GALLERY_2025),
  photoGallery: gallery(PHOTO_GALLERY),
  longOrder: longOrder(EventNames.LONG_ORDER),
  rudurLongOrder: longOrder(EventNames.RUDUR_LONG_ORDER, EventNames.LONG_ORDER),
  evaLongOrder: longOrder(EventNames.EVA_LONG_ORDER, EventNames.RUDUR_LONG_ORDER),
  dailyTasks,
};
