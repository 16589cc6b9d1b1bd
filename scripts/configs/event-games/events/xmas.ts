import { packs, staying } from '#scripts/meta/actions/shop/packWindows';
import { fail, gift, level, openRoom, plain, win } from '#scripts/meta/actions/windows/events/eventRows';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { EventNames } from '../EventNames';
import { resetEvent } from '../hooks/hookKit';
import type { EventFacts, EventPage } from '../recipes/event';
import { rising } from '../recipes/levels';
import { DAY, gifts } from '../recipes/record';
import { roomEvent } from '../recipes/roomEvent';
import { failTask, introTask, winTask } from '../recipes/scene';

const event: EventFacts = {
  name: EventNames.XMAS,
  levels: rising({ to: 20, first: [40, 65, 80], beforeTop: 680, top: 0 }),
  record: {
    availableAfter: '2025-12-17T12:00:00',
    availableBefore: '2025-12-25T12:00:00',
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 20,
    durationAfterStarted: 7 * DAY,
    countTimeAfterCompletion: true,
    restartDelayAfterEnded: 10 * DAY,
    levelResourceType: resourcesEnum.xmasLevel,
    pointsResourceType: resourcesEnum.xmasPoint,
    relatedRoomConfigId: rooms.chilloutXmas,
    introReward: gifts('xmas2024-fireplace-1'),
    completionReward: gifts('magic-chest-2', 'card-set-5', 'shopping-pack'),
    showEventWindowAction: ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW,
    showProgressWindowAction: ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW,
    progressRoomAction: ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW,
    openEventRoomAction: ACTIONS.OPEN_EVENT_ROOM_XMAS,
    leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
    showEventOfferWindowAction: ACTIONS.SHOW_XMAS_EVENT_OFFER_WINDOW,
    rewardsListWindow: WINDOWS.XMAS_NEW_REWARDS,
  },
};

/** Christmas, with a lounge of its own. */
export const xmas = {
  ...event,
  game: roomEvent(event, {
    onBeforeStart: (actions, game) =>
      resetEvent(actions, game, {
        lessons: ['xmasGeneratorStorage', 'xmasGeneratorUse', 'xmasCollectSweets', 'xmasCollectSupersweet'],
        tasks: [
          TaskIds.SHOW_XMAS_INTRO_REWARD_WINDOW,
          TaskIds.SHOW_XMAS_COMPLETION_WINDOW,
          TaskIds.SHOW_XMAS_FAIL_WINDOW,
        ],
      }),
  }),
  tasks: {
    intro: introTask(
      TaskIds.SHOW_XMAS_INTRO_REWARD_WINDOW,
      event,
      ACTIONS.SHOW_XMAS_EVENT_INTRO_WINDOW,
      'dialog_christmas_intro',
    ),
    won: winTask(TaskIds.SHOW_XMAS_COMPLETION_WINDOW, event, ACTIONS.SHOW_XMAS_EVENT_FINAL_WIN_WINDOW),
    lost: failTask(TaskIds.SHOW_XMAS_FAIL_WINDOW, event, ACTIONS.SHOW_XMAS_EVENT_FINAL_FAIL_WINDOW),
  },
  actions: {
    [ACTIONS.SHOW_XMAS_EVENT_OFFER_WINDOW]: packs(WINDOWS.XMAS_OFFER, 'eventPacksXmas', event.name, staying),
    [ACTIONS.SHOW_XMAS_EVENT_INFO_WINDOW]: plain('XMAS_INFO'),
    [ACTIONS.SHOW_XMAS_EVENT_INTRO_WINDOW]: gift('XMAS_INTRO'),
    [ACTIONS.SHOW_XMAS_EVENT_LEVEL_WINDOW]: level('XMAS_LEVEL', {
      event: event.name,
      room: 'chilloutXmas',
      info: ACTIONS.SHOW_XMAS_EVENT_INFO_WINDOW,
      openRoom: ACTIONS.OPEN_EVENT_ROOM_XMAS,
    }),
    [ACTIONS.SHOW_XMAS_EVENT_FINAL_WIN_WINDOW]: win('XMAS_FINAL_WIN', { room: 'chilloutXmas' }),
    [ACTIONS.SHOW_XMAS_EVENT_FINAL_FAIL_WINDOW]: fail('XMAS_FINAL_FAIL', 'chilloutXmas'),
    [ACTIONS.OPEN_EVENT_ROOM_XMAS]: openRoom('chilloutXmas'),
  },
} satisfies EventPage;
