import { DI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { EventExtensionLimitMetCondition } from '#scripts/meta/conditions/events/EventExtensionLimitMetCondition';
import { EventExtensionRejectedCondition } from '#scripts/meta/conditions/live-events/EventExtensionRejectedCondition';
import type { EventHook, EventHooks } from '#scripts/meta/modules/events/EventGame';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { resourcesEnum } from '../../general/resourcesEnum';
import { all, any, type Condition, eventSince, not } from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import {
  beginAnew,
  forgetLessons,
  forgetRuns,
  leaveBoard,
  leaveEventRoom,
  type Run,
  showWindow,
  tidyBoards,
} from '../hooks/hookKit';
import { climb } from '../hooks/levelHooks';
import {
  eventGame,
  hasLasted,
  isAnnounced,
  isClimbed,
  isFurnishedToTheEnd,
  mayBegin,
  noOtherExclusive,
  recordOf,
} from './recipe';

const { HALLOWEEN, XMAS, NEW_YEAR, GARDEN_PARTY, OFFICE_PARTY_NEW } = EventNames;

/** From the room, with nothing left of the last run. */
const beginInRoom =
  (run: Run): EventHook =>
  async (actions, game) =>
    (await leaveBoard(actions, 'preventEventStart')) ?? beginAnew(actions, game, run);

/** A room of its own opens with the levels of the event: who reaches the last one has won. */
const roomEvent = (
  eventName: EventName,
  more: EventHooks & Partial<Record<`${string}Condition`, Condition>>,
) =>
  eventGame(eventName, {
    exclusive: true,
    availableCondition: isAnnounced(eventName),
    startCondition: mayBegin(eventName, noOtherExclusive(eventName)),
    completeCondition: isFurnishedToTheEnd(eventName),
    endCondition: hasLasted(eventName),
    onUpdate: climb(eventName),
    onEnded: tidyBoards,
    ...more,
  });

const halloween = roomEvent(HALLOWEEN, {
  onBeforeStart: beginInRoom({
    lessons: [
      'halloweenStoragePumpkinPatch',
      'halloweenPumpkinGenerator',
      'pumpkinCollect',
      'halloweenLevelUp',
    ],
    tasks: [
      TaskIds.SHOW_HALLOWEEN_INTRO_REWARD_WINDOW,
      TaskIds.SHOW_HALLOWEEN_COMPLETION_WINDOW,
      TaskIds.SHOW_HALLOWEEN_FAIL_WINDOW,
    ],
  }),
  onBeforeEnd: async (actions, game) =>
    (await leaveEventRoom(actions, game, 'preventEventEnd')) ?? leaveBoard(actions, 'preventEventEnd'),
});

const xmas = roomEvent(XMAS, {
  onBeforeStart: (actions, game) =>
    beginAnew(actions, game, {
      lessons: ['xmasGeneratorStorage', 'xmasGeneratorUse', 'xmasCollectSweets', 'xmasCollectSupersweet'],
      tasks: [
        TaskIds.SHOW_XMAS_INTRO_REWARD_WINDOW,
        TaskIds.SHOW_XMAS_COMPLETION_WINDOW,
        TaskIds.SHOW_XMAS_FAIL_WINDOW,
      ],
    }),
});

/** The winter fair is played on a board of its own, with its own energy, until the holidays are over. */
const newYear = eventGame(NEW_YEAR, {
  exclusive: true,
  availableCondition: isAnnounced(NEW_YEAR),
  startCondition: mayBegin(NEW_YEAR, noOtherExclusive(NEW_YEAR)),
  endCondition: hasLasted(NEW_YEAR),
  onUpdate: climb(NEW_YEAR),
  onBeforeStart: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    const userStorage = service('userStorage');
    delete userStorage.getMergeGames()['newYear'];
    userStorage.setResource(resourcesEnum.eventEnergy, 200, false);
    userStorage.setResource(resourcesEnum.snowflake, 25, false);
    const tasks = [TaskIds.SHOW_NEW_YEAR_INTRO_REWARD_WINDOW, TaskIds.SHOW_NEW_YEAR_FAIL_WINDOW];
    return beginAnew(actions, game, { level: 0, tasks });
  },
  onBeforeEnd: async (actions, game) =>
    (await leaveEventRoom(actions, game, 'preventEventEnd')) ?? leaveBoard(actions, 'preventEventEnd'),
});

/** The player wants no more time, or can't have more, or has thought about it for too long. */
const isExtensionOver = (eventName: EventName): Condition => {
  const { extensionCountLimit, durationAfterStarted = 0, awaitExtensionDuration = 0 } = recordOf(eventName);
  return any(
    DI.instance(EventExtensionRejectedCondition, DI.self(), eventName),
    DI.instance(EventExtensionLimitMetCondition, {
      eventName,
      extensionCountLimit,
      eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
    }),
    eventSince(eventName, { sinceStartedgte: durationAfterStarted + awaitExtensionDuration }),
  );
};

/** Asks whether the player wants more time. He is asked again until he answers. */
const offerExtension =
  (window: ActionId): EventHook =>
  async (actions, game) => {
    const answer =
      (await leaveEventRoom(actions, game, 'preventExtensionStart')) ??
      (await leaveBoard(actions, 'preventExtensionStart'));
    if (answer || !game.config.awaitExtensionDuration) return answer;
    await showWindow(actions, window);
    return { preventExtensionStart: true, stopPropagation: true };
  };

/** A party goes on for as long as the player buys more days of it. */
const party = (eventName: EventName, extensionWindow: ActionId, hooks: EventHooks) =>
  roomEvent(eventName, {
    awaitExtensionStartCondition: all(
      hasLasted(eventName),
      not(isClimbed(eventName)),
      not(isExtensionOver(eventName)),
    ),
    awaitExtensionEndCondition: not(hasLasted(eventName)),
    endCondition: all(hasLasted(eventName), isExtensionOver(eventName)),
    onAwaitExtensionStarted: offerExtension(extensionWindow),
    ...hooks,
  });

const gardenParty = party(GARDEN_PARTY, ACTIONS.SHOW_GARDEN_PARTY_EVENT_EXTENSION_WINDOW, {
  onBeforeStart: beginInRoom({
    lessons: ['gardenPartyStorageVinylStack', 'gardenPartyStorageDjConsole', 'gardenPartyLevelUp'],
    tasks: [
      TaskIds.SHOW_GARDEN_PARTY_INTRO_REWARD_WINDOW,
      TaskIds.SHOW_GARDEN_PARTY_COMPLETION_WINDOW,
      TaskIds.SHOW_GARDEN_PARTY_FAIL_WINDOW,
    ],
  }),
  onAwaitExtensionEnded: (actions) => leaveBoard(actions, 'preventExtensionEnd'),
});

const officePartyNew = party(OFFICE_PARTY_NEW, ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_EXTENSION_WINDOW, {
  onBeforeStart: async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    await beginAnew(actions, game, {
      tasks: [
        TaskIds.SHOW_OFFICE_PARTY_NEW_INTRO_REWARD_WINDOW,
        TaskIds.SHOW_OFFICE_PARTY_NEW_COMPLETION_WINDOW,
        TaskIds.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW,
      ],
    });
    forgetRuns([
      EventNames.OFFICE_PARTY_NEW_OFFER_1,
      EventNames.OFFICE_PARTY_NEW_OFFER_2,
      EventNames.OFFICE_PARTY_NEW_OFFER_3,
    ]);
    forgetLessons(['officePartyNewLevelUp', 'officePartyNewResourcesTutorial']);
    return undefined;
  },
});

export const roomEvents = { halloween, xmas, newYear, gardenParty, officePartyNew };
