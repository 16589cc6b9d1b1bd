import { DI } from '@quorvane/corebits';
import { opensDuring } from '#scripts/common/opensDuring';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import {
  eventGameManager,
  fail,
  level,
  openRoom,
  plain,
  win,
} from '#scripts/meta/actions/windows/events/eventRows';
import { IntroWindowAction } from '#scripts/meta/actions/windows/events/IntroWindowAction';
import { caller, windowAction } from '../../ConfigShortcuts';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { all, isFreeInRoom, not, played } from '../conditions';
import { EventNames } from '../EventNames';
import { leaveBoard, resetEvent, resetEventData } from '../hooks/hookKit';
import { offerGift } from '../hooks/taskHooks';
import type { EventFacts, EventPage } from '../recipes/event';
import { rising } from '../recipes/levels';
import { companion, isCompleted, isOfferDay } from '../recipes/offer';
import { extensionWindow, party } from '../recipes/party';
import { DAY, everyYear, gifts } from '../recipes/record';
import { before, failTask, isActive, task, winTask } from '../recipes/scene';

const { OFFICE_PARTY_NEW, OFFICE_PARTY_NEW_OFFER_1, OFFICE_PARTY_NEW_OFFER_2, OFFICE_PARTY_NEW_OFFER_3 } =
  EventNames;

const introReward = gifts('ruby-2', 'energy-bar-1');

const event: EventFacts = {
  name: OFFICE_PARTY_NEW,
  // Within reach of players who take each cocktail as it comes and never merge any.
  levels: rising({
    to: 16,
    first: [30, 45, 35, 45, 55, 70, 85, 100, 115, 135, 155, 185, 220, 275],
    beforeTop: 450,
    top: null,
  }),
  record: {
    availableAfter: everyYear('11-05T10:00:00'),
    availableBefore: everyYear('11-14T10:00:00'),
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 16,
    durationAfterStarted: 7 * DAY,
    awaitExtensionDuration: 2 * DAY,
    extensionCountLimit: 3,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.officePartyNewLevel,
    pointsResourceType: resourcesEnum.officePartyNewPoint,
    relatedRoomConfigId: rooms.officePartyNew,
    introReward,
    completionReward: gifts('chest-1', 'tools-pack', 'card-set-5'),
    showEventWindowAction: eventFollowUps.SHOW_OFFICE_PARTY_NEW_LEVEL,
    progressRoomAction: eventFollowUps.SHOW_OFFICE_PARTY_NEW_LEVEL,
    openEventRoomAction: eventFollowUps.OPEN_OFFICE_PARTY_NEW,
    leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
    showEventExtensionWindowAction: ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_EXTENSION_WINDOW,
    rewardsListWindow: WINDOWS.OFFICE_PARTY_NEW_REWARDS,
  },
};

const family = [OFFICE_PARTY_NEW_OFFER_1, OFFICE_PARTY_NEW_OFFER_2, OFFICE_PARTY_NEW_OFFER_3];

export const officePartyNew = {
  ...event,
  game: party(event, {
    onBeforeStart: async (actions, game) => {
      const answer = await leaveBoard(actions, 'preventEventStart');
      if (answer) return answer;
      await resetEvent(actions, game, {
        lessons: ['officePartyNewLevelUp', 'officePartyNewResourcesTutorial'],
        tasks: [
          TaskIds.SHOW_OFFICE_PARTY_NEW_INTRO_REWARD_WINDOW,
          TaskIds.SHOW_OFFICE_PARTY_NEW_COMPLETION_WINDOW,
          TaskIds.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW,
        ],
      });
      resetEventData(family);
      return undefined;
    },
  }),
  tasks: {
    // Unlike `introTask`, it leaves the player in the room.
    intro: task(
      TaskIds.SHOW_OFFICE_PARTY_NEW_INTRO_REWARD_WINDOW,
      all(isFreeInRoom(), isActive(OFFICE_PARTY_NEW)),
      before((actions, self) =>
        offerGift(actions, self, ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_INTRO_WINDOW, {
          dialog: 'dialog_party_intro',
          reward: introReward,
        }),
      ),
    ),
    won: winTask(
      TaskIds.SHOW_OFFICE_PARTY_NEW_COMPLETION_WINDOW,
      event,
      ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_FINAL_WIN_WINDOW,
    ),
    lost: failTask(
      TaskIds.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW,
      event,
      eventFollowUps.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW,
    ),
  },
  actions: {
    [ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_INTRO_WINDOW]: DI.instance(
      IntroWindowAction,
      windowAction({
        window: WINDOWS.OFFICE_PARTY_NEW_INTRO,
        handleEventClose: false,
        ...opensDuring.checks,
        eventGameManager,
        eventName: OFFICE_PARTY_NEW,
        caller: caller([[IntroWindowAction.GIVE_REWARD, ACTIONS.GIVE_REWARD]]),
      }),
    ),
    [eventFollowUps.SHOW_OFFICE_PARTY_NEW_LEVEL]: level('OFFICE_PARTY_NEW_LEVEL', {
      event: OFFICE_PARTY_NEW,
      room: 'officePartyNew',
      info: eventFollowUps.SHOW_OFFICE_PARTY_NEW_INFO,
      openRoom: eventFollowUps.OPEN_OFFICE_PARTY_NEW,
    }),
    [eventFollowUps.SHOW_OFFICE_PARTY_NEW_INFO]: plain('OFFICE_PARTY_NEW_INFO'),
    [ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_FINAL_WIN_WINDOW]: win('OFFICE_PARTY_NEW_FINAL_WIN', {
      room: 'officePartyNew',
    }),
    [eventFollowUps.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW]: fail('OFFICE_PARTY_NEW_FINAL_FAIL', 'officePartyNew'),
    [eventFollowUps.OPEN_OFFICE_PARTY_NEW]: openRoom('officePartyNew'),
    [ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_EXTENSION_WINDOW]: extensionWindow(OFFICE_PARTY_NEW),
  },
} satisfies EventPage;

/** An offer returns until a pack is bought, and then the next one follows. No two begin on the same day. */
export const officePartyOffers = [
  companion({
    name: OFFICE_PARTY_NEW_OFFER_1,
    parent: OFFICE_PARTY_NEW,
    window: ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_1,
    opens: packs(WINDOWS.OFFICE_PARTY_NEW_OFFER, 'eventPacksOfficePartyNew1', OFFICE_PARTY_NEW_OFFER_1),
    start: [
      isOfferDay(family),
      not(isCompleted(OFFICE_PARTY_NEW_OFFER_1)),
      played(TaskIds.SHOW_OFFICE_PARTY_NEW_INTRO_REWARD_WINDOW),
    ],
  }),
  companion({
    name: OFFICE_PARTY_NEW_OFFER_2,
    parent: OFFICE_PARTY_NEW,
    previous: OFFICE_PARTY_NEW_OFFER_1,
    window: ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_2,
    opens: packs(WINDOWS.OFFICE_PARTY_NEW_OFFER, 'eventPacksOfficePartyNew2', OFFICE_PARTY_NEW_OFFER_2),
    start: [
      isOfferDay(family),
      not(isCompleted(OFFICE_PARTY_NEW_OFFER_2)),
      isCompleted(OFFICE_PARTY_NEW_OFFER_1),
    ],
  }),
  companion({
    name: OFFICE_PARTY_NEW_OFFER_3,
    parent: OFFICE_PARTY_NEW,
    previous: OFFICE_PARTY_NEW_OFFER_2,
    window: ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_3,
    opens: packs(WINDOWS.OFFICE_PARTY_NEW_OFFER, 'eventPacksOfficePartyNew3', OFFICE_PARTY_NEW_OFFER_3),
    start: [
      isOfferDay(family),
      not(isCompleted(OFFICE_PARTY_NEW_OFFER_3)),
      isCompleted(OFFICE_PARTY_NEW_OFFER_2),
    ],
  }),
];
