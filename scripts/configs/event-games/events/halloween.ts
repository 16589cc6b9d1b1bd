import { packs } from '#scripts/meta/actions/shop/packWindows';
import { fail, gift, level, openRoom, plain, win } from '#scripts/meta/actions/windows/events/eventRows';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { EventNames } from '../EventNames';
import { leaveBoard, leaveEventRoom } from '../hooks/hookKit';
import type { EventFacts, EventPage } from '../recipes/event';
import { rising } from '../recipes/levels';
import { DAY, gifts, roomsWithoutOffers } from '../recipes/record';
import { beginInRoom, roomEvent } from '../recipes/roomEvent';
import { failTask, introTask, winTask } from '../recipes/scene';

const event: EventFacts = {
  name: EventNames.HALLOWEEN,
  levels: rising({ to: 12, first: [30, 65, 75], beforeTop: 560, top: 0 }),
  record: {
    availableAfter: '2025-10-27T10:00:00',
    availableBefore: '2025-11-09T10:00:00',
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 12,
    durationAfterStarted: 7 * DAY,
    countTimeAfterCompletion: true,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.halloweenLevel,
    pointsResourceType: resourcesEnum.halloweenPoint,
    relatedRoomConfigId: rooms.frontYardHalloween,
    introReward: gifts('pumpkin-patch-1'),
    completionReward: gifts('magic-choice-chest-1', 'money-case-2', 'card-set-5'),
    showEventWindowAction: ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW,
    showProgressWindowAction: ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW,
    progressRoomAction: ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW,
    openEventRoomAction: ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM,
    leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
    showEventOfferWindowAction: ACTIONS.SHOW_HALLOWEEN_EVENT_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
    alwaysShowOfferInRoomWithoutAvailableTasks: true,
  },
};

export const halloween = {
  ...event,
  game: roomEvent(event, {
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
  }),
  tasks: {
    intro: introTask(
      TaskIds.SHOW_HALLOWEEN_INTRO_REWARD_WINDOW,
      event,
      ACTIONS.SHOW_HALLOWEEN_EVENT_INTRO_WINDOW,
      'dialog_halloween_intro',
    ),
    won: winTask(
      TaskIds.SHOW_HALLOWEEN_COMPLETION_WINDOW,
      event,
      ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_WIN_WINDOW,
    ),
    lost: failTask(TaskIds.SHOW_HALLOWEEN_FAIL_WINDOW, event, ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_FAIL_WINDOW),
  },
  actions: {
    [ACTIONS.SHOW_HALLOWEEN_EVENT_OFFER_WINDOW]: packs(
      WINDOWS.HALLOWEEN_OFFER,
      'eventPacksHalloween',
      event.name,
    ),
    [ACTIONS.SHOW_HALLOWEEN_EVENT_INTRO_WINDOW]: gift('HALLOWEEN_INTRO'),
    [ACTIONS.SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW]: level('HALLOWEEN_LEVEL', {
      event: event.name,
      room: 'frontYardHalloween',
      info: eventFollowUps.SHOW_HALLOWEEN_INFO,
      openRoom: ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM,
    }),
    [eventFollowUps.SHOW_HALLOWEEN_INFO]: plain('HALLOWEEN_INFO'),
    [ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_WIN_WINDOW]: win('HALLOWEEN_FINAL_WIN', {
      room: 'frontYardHalloween',
    }),
    [ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_FAIL_WINDOW]: fail('HALLOWEEN_FINAL_FAIL', 'frontYardHalloween'),
    [ACTIONS.OPEN_HALLOWEEN_EVENT_ROOM]: openRoom('frontYardHalloween'),
  },
} satisfies EventPage;
