import { DI } from '@quorvane/corebits';
import { opensDuring } from '#scripts/common/opensDuring';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { fail, gift, plain, win } from '#scripts/meta/actions/windows/events/eventRows';
import { ShowMergeItemEventProgressWindowAction } from '#scripts/meta/actions/windows/events/eventWindowActions';
import { caller, windowAction } from '../../ConfigShortcuts';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { any, hasItem, hasNotPaid, not, played } from '../conditions';
import { EventNames } from '../EventNames';
import { resetLessons, resetTasks, showWindow, tidyBoards } from '../hooks/hookKit';
import {
  type EventFacts,
  type EventPage,
  eventGame,
  hasLasted,
  isAnnounced,
  mayBegin,
} from '../recipes/event';
import { companion, isCompleted, isOfferDay } from '../recipes/offer';
import { DAY, everyYear, gifts } from '../recipes/record';
import { introTask, winTask } from '../recipes/scene';

const { EASTER, EASTER_OFFER_1, EASTER_OFFER_2, EASTER_OFFER_3 } = EventNames;

const GOAL = 'easter-egg-5';

const event: EventFacts = {
  name: EASTER,
  record: {
    availableAfter: everyYear('04-01T10:00:00'),
    availableBefore: everyYear('04-20T10:00:00'),
    availableFromUserLevel: 6,
    requiredUserLevel: 6,
    durationAfterStarted: 7 * DAY,
    restartDelayAfterEnded: 60 * DAY,
    mergeItemIdToComplete: GOAL,
    introReward: gifts('closed-easter-basket-1'),
    completionReward: gifts('magic-chest-1', 'energy-bar-3', 'card-set-4'),
    showEventWindowAction: eventFollowUps.SHOW_EASTER_PROGRESS,
    openEventRoomAction: eventFollowUps.SHOW_EASTER_PROGRESS,
    showProgressWindowAction: eventFollowUps.SHOW_EASTER_PROGRESS,
  },
};

/** Players who merge the last egg in time get the prize. */
export const easter = {
  ...event,
  game: eventGame(event, {
    mergeGameKey: 'main',
    availableCondition: isAnnounced(event),
    startCondition: mayBegin(event),
    completeCondition: hasItem(GOAL),
    endCondition: hasLasted(event),
    onBeforeStart: async (actions, game) => {
      game.resetParams();
      resetLessons([
        'easterGeneratorStorage',
        'easterGeneratorUnlock',
        'easterGeneratorEmit',
        'easterLastEgg',
      ]);
      await resetTasks(actions, [
        TaskIds.SHOW_EASTER_INTRO_REWARD_WINDOW,
        // No scene has this id at present.
        TaskIds.SHOW_EASTER_INFO_WINDOW,
        TaskIds.SHOW_EASTER_COMPLETION_WINDOW,
      ]);
    },
    onEnded: async (actions, game) => {
      await tidyBoards(actions, game);
      if (!game.isCompleted) await showWindow(actions, ACTIONS.SHOW_EASTER_FAIL_WINDOW);
    },
  }),
  tasks: {
    intro: introTask(
      TaskIds.SHOW_EASTER_INTRO_REWARD_WINDOW,
      event,
      ACTIONS.SHOW_EASTER_INTRO_WINDOW,
      'dialog_easter_start',
    ),
    won: winTask(TaskIds.SHOW_EASTER_COMPLETION_WINDOW, event, ACTIONS.SHOW_EASTER_WIN_WINDOW),
  },
  actions: {
    [ACTIONS.SHOW_EASTER_INTRO_WINDOW]: gift('EASTER_INTRO'),
    [ACTIONS.SHOW_EASTER_WIN_WINDOW]: win('EASTER_WIN'),
    [ACTIONS.SHOW_EASTER_FAIL_WINDOW]: fail('EASTER_FAIL'),
    [eventFollowUps.SHOW_EASTER_INFO]: plain('EASTER_INFO', opensDuring.checks),
    [eventFollowUps.SHOW_EASTER_PROGRESS]: DI.instance(
      ShowMergeItemEventProgressWindowAction,
      windowAction({
        window: WINDOWS.EASTER_EVENT_PROGRESS,
        eventGameManager: DI.cfg('EventGameManager'),
        eventName: EASTER,
        caller: caller([
          [ShowMergeItemEventProgressWindowAction.CALLER_SHOW_INFO, eventFollowUps.SHOW_EASTER_INFO],
        ]),
      }),
    ),
  },
} satisfies EventPage;

const family = [EASTER_OFFER_1, EASTER_OFFER_2, EASTER_OFFER_3];
const hasNotPaidLately = () => hasNotPaid(30 * DAY);

/**
 * Offers that help with the last egg, until the player has it. Recent payers begin with the second one. An
 * offer returns until something is bought, and then the next one follows, also in later years. The third one
 * always returns.
 */
export const easterOffers = [
  companion({
    name: EASTER_OFFER_1,
    parent: EASTER,
    window: eventFollowUps.SHOW_EASTER_OFFER_1,
    opens: packs(WINDOWS.EASTER_OFFER, 'eventPacksEaster1', EASTER_OFFER_1),
    start: [
      played(TaskIds.SHOW_EASTER_INTRO_REWARD_WINDOW),
      isOfferDay(family),
      not(isCompleted(EASTER_OFFER_1)),
      hasNotPaidLately(),
    ],
    end: [hasItem(GOAL)],
  }),
  companion({
    name: EASTER_OFFER_2,
    parent: EASTER,
    previous: EASTER_OFFER_1,
    window: eventFollowUps.SHOW_EASTER_OFFER_2,
    opens: packs(WINDOWS.EASTER_OFFER, 'eventPacksEaster2', EASTER_OFFER_2),
    start: [
      isOfferDay(family),
      not(isCompleted(EASTER_OFFER_2)),
      any(isCompleted(EASTER_OFFER_1), not(hasNotPaidLately())),
    ],
    end: [hasItem(GOAL)],
  }),
  companion({
    name: EASTER_OFFER_3,
    parent: EASTER,
    previous: EASTER_OFFER_2,
    window: eventFollowUps.SHOW_EASTER_OFFER_3,
    opens: packs(WINDOWS.EASTER_OFFER, 'eventPacksEaster3', EASTER_OFFER_3),
    start: [isOfferDay(family), isCompleted(EASTER_OFFER_2)],
    end: [hasItem(GOAL)],
  }),
];
