import { packs } from '#scripts/meta/actions/shop/packWindows';
import { fail, gift, level, openRoom, plain, win } from '#scripts/meta/actions/windows/events/eventRows';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { EventNames } from '../EventNames';
import { leaveBoard } from '../hooks/hookKit';
import type { EventFacts, EventPage } from '../recipes/event';
import { rising } from '../recipes/levels';
import { extensionWindow, party } from '../recipes/party';
import { DAY, everyYear, gifts, roomsWithoutOffers } from '../recipes/record';
import { beginInRoom } from '../recipes/roomEvent';
import { failTask, introTask, winTask } from '../recipes/scene';

const event: EventFacts = {
  name: EventNames.GARDEN_PARTY,
  levels: rising({ to: 18, first: [50, 130, 140], beforeTop: 790, top: 0 }),
  record: {
    availableAfter: everyYear('07-04T10:00:00'),
    availableBefore: everyYear('07-14T10:00:00'),
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 18,
    durationAfterStarted: 7 * DAY,
    awaitExtensionDuration: 2 * DAY,
    extensionCountLimit: 3,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.gardenPartyLevel,
    pointsResourceType: resourcesEnum.gardenPartyPoint,
    relatedRoomConfigId: rooms.gardenParty,
    introReward: gifts('vinyl-stack-1', 'closed-djconsole-1'),
    completionReward: gifts('magic-chest-1', 'tools-pack', 'card-set-5'),
    showEventWindowAction: eventFollowUps.SHOW_GARDEN_PARTY_LEVEL,
    showProgressWindowAction: eventFollowUps.SHOW_GARDEN_PARTY_LEVEL,
    progressRoomAction: eventFollowUps.SHOW_GARDEN_PARTY_LEVEL,
    openEventRoomAction: eventFollowUps.OPEN_GARDEN_PARTY,
    leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
    showEventOfferWindowAction: ACTIONS.SHOW_GARDEN_PARTY_EVENT_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
    disableEventOfferAutoShow: true,
    showEventExtensionWindowAction: ACTIONS.SHOW_GARDEN_PARTY_EVENT_EXTENSION_WINDOW,
    rewardsListWindow: WINDOWS.GARDEN_PARTY_REWARDS,
  },
};

export const gardenParty = {
  ...event,
  game: party(event, {
    onBeforeStart: beginInRoom({
      lessons: ['gardenPartyStorageVinylStack', 'gardenPartyStorageDjConsole', 'gardenPartyLevelUp'],
      tasks: [
        TaskIds.SHOW_GARDEN_PARTY_INTRO_REWARD_WINDOW,
        TaskIds.SHOW_GARDEN_PARTY_COMPLETION_WINDOW,
        TaskIds.SHOW_GARDEN_PARTY_FAIL_WINDOW,
      ],
    }),
    onAwaitExtensionEnded: (actions) => leaveBoard(actions, 'preventExtensionEnd'),
  }),
  tasks: {
    intro: introTask(
      TaskIds.SHOW_GARDEN_PARTY_INTRO_REWARD_WINDOW,
      event,
      ACTIONS.SHOW_GARDEN_PARTY_EVENT_INTRO_WINDOW,
      'dialog_garden_party_intro',
    ),
    won: winTask(
      TaskIds.SHOW_GARDEN_PARTY_COMPLETION_WINDOW,
      event,
      ACTIONS.SHOW_GARDEN_PARTY_EVENT_FINAL_WIN_WINDOW,
    ),
    lost: failTask(
      TaskIds.SHOW_GARDEN_PARTY_FAIL_WINDOW,
      event,
      eventFollowUps.SHOW_GARDEN_PARTY_FAIL_WINDOW,
    ),
  },
  actions: {
    [ACTIONS.SHOW_GARDEN_PARTY_EVENT_OFFER_WINDOW]: packs(
      WINDOWS.GARDEN_PARTY_OFFER,
      'eventPacksGardenParty',
      event.name,
    ),
    [ACTIONS.SHOW_GARDEN_PARTY_EVENT_INTRO_WINDOW]: gift('GARDEN_PARTY_INTRO'),
    [eventFollowUps.SHOW_GARDEN_PARTY_LEVEL]: level('GARDEN_PARTY_LEVEL', {
      event: event.name,
      room: 'gardenParty',
      info: eventFollowUps.SHOW_GARDEN_PARTY_INFO,
      openRoom: eventFollowUps.OPEN_GARDEN_PARTY,
    }),
    [eventFollowUps.SHOW_GARDEN_PARTY_INFO]: plain('GARDEN_PARTY_INFO'),
    [ACTIONS.SHOW_GARDEN_PARTY_EVENT_FINAL_WIN_WINDOW]: win('GARDEN_PARTY_FINAL_WIN', {
      room: 'gardenParty',
    }),
    [eventFollowUps.SHOW_GARDEN_PARTY_FAIL_WINDOW]: fail('GARDEN_PARTY_FINAL_FAIL', 'gardenParty'),
    [eventFollowUps.OPEN_GARDEN_PARTY]: openRoom('gardenParty'),
    [ACTIONS.SHOW_GARDEN_PARTY_EVENT_EXTENSION_WINDOW]: extensionWindow(EventNames.GARDEN_PARTY),
  },
} satisfies EventPage;
