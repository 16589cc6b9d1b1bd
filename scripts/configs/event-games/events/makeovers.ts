import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { EventSequenceActiveCondition } from '#scripts/meta/conditions/eventRecords';
import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import { config } from '../../config';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { itemGroups } from '../../meta/itemGroups';
import { type MetaItemName, metaItemsEnum } from '../../meta/metaItemsEnum';
import { rooms } from '../../meta/rooms';
import { episodeWon } from '../../windows/makeoverWindows';
import { all, any, event as eventIs, isFreeInRoom, not } from '../conditions';
import { EventNames } from '../EventNames';
import {
  leaveBoard,
  resetEvent,
  resetEventData,
  resetTasks,
  setProgress,
  tidyBoards,
} from '../hooks/hookKit';
import { raiseEventLevel } from '../hooks/levelHooks';
import { notice, offerGift, podium } from '../hooks/taskHooks';
import {
  type EventFacts,
  type EventPage,
  eventGame,
  hasLasted,
  hasRequiredLevel,
  isAnnounced,
  isFurnishedToTheEnd,
  mayBegin,
  noOtherExclusive,
  notSinceStartOf,
} from '../recipes/event';
import { rising } from '../recipes/levels';
import { DAY, type EventGameRecord, gifts, on, roomsWithoutOffers } from '../recipes/record';
import { before, failTask, introTask, isActive, isWon, payment, task } from '../recipes/scene';

/** Tells the names of the two series apart: `MAKEOVER_1`, `MAKEOVER_RUDUR_1`. */
type Key = '' | 'RUDUR_';
/** The number of the evening. */
type Episode = 1 | 2 | 3;
type Later = 2 | 3;

/** An evening on which the player dresses a character. */
function evening(
  key: Key,
  episode: Episode,
  levelWindow: ActionId,
  facts: Omit<EventFacts, 'name'>,
): EventFacts {
  const name = EventNames[`MAKEOVER_${key}${episode}`];
  const item = name.toLowerCase() as Lowercase<typeof name>;
  const requiredUserLevel = key ? 8 : 14;
  return {
    name,
    levels: facts.levels,
    record: {
      requiredUserLevel,
      availableFromUserLevel: requiredUserLevel,
      levelResourceType: resourcesEnum[`${name}Level`],
      pointsResourceType: resourcesEnum[`${name}Point`],
      introReward: gifts(`${item}-handbag-1`, `closed-${item}-mirror-1`),
      relatedRoomConfigId: rooms[`makeover${key ? 'Rudur' : ''}Room${episode}`],
      showEventWindowAction: levelWindow,
      showProgressWindowAction: levelWindow,
      progressRoomAction: levelWindow,
      openEventRoomAction: ACTIONS[`OPEN_EVENT_ROOM_MAKEOVER_${key}${episode}`],
      leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
      showEventOfferWindowAction: ACTIONS[`SHOW_MAKEOVER_${key}${episode}_OFFER`],
      eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
      alwaysShowOfferInRoomWithoutAvailableTasks: true,
      rewardsListWindow: key ? WINDOWS.MAKEOVER_RUDUR_REWARDS : WINDOWS.MAKEOVER_REWARDS,
      ...facts.record,
    },
  };
}

/**
 * Two days in which the player waits for the next evening or buys it. They follow the evening before,
 * whatever `availableAfter` says.
 */
function announcement(key: Key, episode: Later, levelSkipPrice: number, availableAfter: string): EventFacts {
  const name = EventNames[`MAKEOVER_${key}${episode}_ANNOUNCEMENT`];
  return {
    name,
    record: {
      availableAfter,
      durationAfterStarted: 2 * DAY,
      requiredEventLevelToComplete: 2,
      openEventRoomAction: ACTIONS[`OPEN_MAKEOVER_${key}${episode}_ANNOUNCEMENT_SKIP_WINDOW`],
      levelSkipPrice,
      levelSkipResource: resourcesEnum.crystal,
      levelResourceType: resourcesEnum[`${name}Level`],
    },
  };
}

/** Three evenings. Each keeps the clothes chosen on the one before. */
interface Series {
  key: Key;
  evenings: Readonly<Record<Episode, EventFacts>>;
  announcements: Readonly<Record<Later, EventFacts>>;
  lessons: readonly string[];
  /** What the character wears if the player hasn't completed the evening before. */
  wardrobe: Readonly<Record<Later, readonly MetaItemName[]>>;
}

/** Restarts the whole series with the first evening. */
const beginSeries =
  ({ key, evenings, announcements, lessons }: Series): EventHook =>
  async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    for (const episode of [2, 3] as const) {
      const { levelResourceType, pointsResourceType, relatedRoomConfigId } = evenings[episode].record;
      setProgress({ config: { levelResourceType: announcements[episode].record.levelResourceType } }, 1);
      service('userStorage').deleteRoomByConfigId(relatedRoomConfigId!);
      setProgress({ config: { levelResourceType, pointsResourceType } }, 1);
    }
    await resetEvent(actions, game, { lessons });
    resetEventData([evenings[2].name, evenings[3].name]);
    await resetTasks(actions, [
      TaskIds[`SHOW_MAKEOVER_${key}2_INTRO_REWARD_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}2_COMPLETION_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}2_FAIL_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}1_INTRO_REWARD_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}1_COMPLETION_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}1_FAIL_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}3_INTRO_REWARD_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}3_COMPLETION_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}2_ANNOUNCEMENT_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}3_ANNOUNCEMENT_WINDOW`],
      TaskIds[`SHOW_MAKEOVER_${key}COMPLETION_WINDOW`],
    ]);
    return undefined;
  };

/** Lets the character wear what the player chose on the evening before, if that was completed. */
const dress =
  ({ evenings, wardrobe }: Series, episode: Later): EventHook =>
  async (actions, { config: { relatedRoomConfigId, groupItemsDontСopy } }) => {
    const userStorage = service('userStorage');
    const { name, record } = evenings[episode === 2 ? 1 : 2];
    const toRoomId = relatedRoomConfigId!;
    if (userStorage.getEventGameData<EventRecord>(name).completed) {
      await actions.run(ACTIONS.COPYING_ITEMS_INTO_ROOM, {
        fromRoomId: record.relatedRoomConfigId,
        toRoomId,
        ignoreGroup: groupItemsDontСopy,
      });
      return;
    }
    const room = userStorage.getRoomByConfigId(toRoomId);
    if (!room) return;
    for (const item of wardrobe[episode])
      userStorage.addRoomItem(room.uid, metaItemsEnum[item], { applied: true });
  };

function firstEvening(series: Series): EventPage {
  const { evenings } = series;
  const event = evenings[1];
  const isSeriesActive = DI.instance(EventSequenceActiveCondition, {
    eventNames: [event.name, evenings[2].name, evenings[3].name],
    eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
  });
  return {
    ...event,
    game: eventGame(event, {
      exclusive: true,
      availableCondition: isAnnounced(event),
      startCondition: mayBegin(event, noOtherExclusive(event.name), not(isSeriesActive)),
      completeCondition: isFurnishedToTheEnd(event),
      endCondition: hasLasted(event),
      onUpdate: raiseEventLevel(event.levels),
      onBeforeStart: beginSeries(series),
      onEnded: tidyBoards,
    }),
  };
}

/** The wait for the next evening. The player can end it at once by buying its only level. */
function waiting({ evenings, announcements }: Series, episode: Later): EventPage {
  const event = announcements[episode];
  return {
    ...event,
    game: eventGame(event, {
      startCondition: all(
        isFreeInRoom(),
        eventIs(evenings[episode === 2 ? 1 : 2].name, { isEnded: true }),
        notSinceStartOf(event.name, evenings[1].name),
      ),
      completeCondition: hasRequiredLevel(event),
      endCondition: hasLasted(event),
      onBeforeStart: (_actions, game) => game.resetParams(),
    }),
  };
}

function laterEvening(series: Series, episode: Later): EventPage {
  const event = series.evenings[episode];
  const announced = series.announcements[episode].name;
  return {
    ...event,
    game: eventGame(event, {
      // Other exclusive events don't begin beside this evening, but it begins even if one is running.
      exclusive: true,
      startCondition: all(
        isFreeInRoom(),
        eventIs(announced, { isEnded: true }),
        // The announcement belongs to this run of the series.
        not(notSinceStartOf(announced, series.evenings[1].name)),
        not(any(isActive(event.name), eventIs(event.name, { isEnded: true }))),
      ),
      completeCondition: isFurnishedToTheEnd(event),
      endCondition: hasLasted(event),
      onUpdate: raiseEventLevel(event.levels),
      onBeforeStart: async (actions, game) =>
        (await leaveBoard(actions, 'preventEventStart')) ?? resetEvent(actions, game),
      onStarted: dress(series, episode),
      onEnded: tidyBoards,
    }),
  };
}

const eventsOf = (series: Series): EventPage[] => [
  firstEvening(series),
  waiting(series, 2),
  laterEvening(series, 2),
  waiting(series, 3),
  laterEvening(series, 3),
];

interface Scenes {
  intro: Readonly<Record<Episode, ActionId>>;
  firstDialog?: string;
  /** Played after the first evening, before the character is presented. */
  shoppingDialog: string;
  /** After the third evening, `completed` shows how it ended. */
  fail: Readonly<Record<1 | 2, ActionId>>;
  /** The window with the prize of the last evening. */
  win: ActionId;
  winDialog: string;
  /** Shows the three evenings side by side, with a thank-you for all of them. */
  completed: ActionId;
  /** The prize in `completed`, by the number of evenings that the player has completed. */
  crystals: readonly number[];
}

function tasksOf({ key, evenings, announcements }: Series, scenes: Scenes): InstanceBuilderDI[] {
  // Both series share this window, but each has its own texts and host.
  const window = { key: WINDOWS.MAKEOVER_WIN, options: episodeWon(key ? 'makeoverRudur' : 'makeover') };
  // The first evening's event waits for all prizes, as the whole series begins again with it.
  const won = (episode: 1 | 2, dialog?: string) => {
    const { name, record } = evenings[episode];
    const options = { dialog, window, rewardSource: `${name}WinReward` };
    return task(
      TaskIds[`SHOW_MAKEOVER_${key}${episode}_COMPLETION_WINDOW`],
      all(isFreeInRoom(), isWon(name)),
      payment(evenings[1].name, podium(record, ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_WIN_WINDOW, options)),
    );
  };
  const intro = (episode: Episode, dialog?: string) =>
    introTask(
      TaskIds[`SHOW_MAKEOVER_${key}${episode}_INTRO_REWARD_WINDOW`],
      evenings[episode],
      scenes.intro[episode],
      dialog,
    );
  const lost = (episode: 1 | 2) =>
    failTask(TaskIds[`SHOW_MAKEOVER_${key}${episode}_FAIL_WINDOW`], evenings[episode], scenes.fail[episode]);
  const announced = (episode: Later) =>
    task(
      TaskIds[`SHOW_MAKEOVER_${key}${episode}_ANNOUNCEMENT_WINDOW`],
      all(isFreeInRoom(), isActive(announcements[episode].name)),
      before(notice(ACTIONS[`OPEN_MAKEOVER_${key}${episode}_ANNOUNCEMENT_SKIP_WINDOW`])),
    );
  const last = evenings[3];
  const eventRoomId = last.record.relatedRoomConfigId;
  const eventsNames = [evenings[1].name, evenings[2].name, last.name];
  // If several are due, an evening's prize comes before the announcement of the next, and `completed` last.
  return [
    intro(2),
    won(2),
    lost(2),
    intro(1, scenes.firstDialog),
    won(1, scenes.shoppingDialog),
    lost(1),
    intro(3),
    task(
      TaskIds[`SHOW_MAKEOVER_${key}3_COMPLETION_WINDOW`],
      all(isFreeInRoom(), isWon(last.name)),
      payment(evenings[1].name, (actions, self) =>
        offerGift(actions, self, scenes.win, {
          dialog: scenes.winDialog,
          reward: last.record.completionReward ?? [],
          eventRoomId,
          rewardSource: `${last.name}WinReward`,
        }),
      ),
    ),
    announced(2),
    announced(3),
    task(
      TaskIds[`SHOW_MAKEOVER_${key}COMPLETION_WINDOW`],
      all(isFreeInRoom(), ...eventsNames.map((name) => eventIs(name, { isEnded: true }))),
      payment(evenings[1].name, (actions, self) =>
        offerGift(actions, self, scenes.completed, { eventsNames, rewards: scenes.crystals, eventRoomId }),
      ),
    ),
  ];
}

const groups = (...names: readonly (keyof typeof itemGroups)[]) => names.map((name) => itemGroups[name]);

/** Only the first evening waits for the date. The others follow it. */
const mainTime: EventGameRecord = { availableAfter: '2023-06-01T00:00:00', durationAfterStarted: 3 * DAY };

const main: Series = {
  key: '',
  evenings: {
    1: evening('', 1, ACTIONS.SHOW_MAKEOVER_1_EVENT_LEVEL_WINDOW, {
      levels: rising({ to: 10, first: [30, 65, 80], beforeTop: 200, top: 0 }),
      record: {
        ...mainTime,
        requiredEventLevelToComplete: 10,
        restartDelayAfterEnded: 8 * DAY,
        // Only a note: the game doesn't use these two dates.
        altStartDate: on('2023-09-11T00:00:00'),
        altEndDate: on('2023-09-20T00:00:00'),
        completionReward: gifts('chest-1', 'designer-pack'),
      },
    }),
    // Despite its name, this window belongs to the second evening only.
    2: evening('', 2, ACTIONS.SHOW_MAKEOVER_EVENT_LEVEL_WINDOW, {
      levels: rising({ to: 8, first: [40, 90, 150], beforeTop: 320, top: 0 }),
      record: {
        ...mainTime,
        requiredEventLevelToComplete: 8,
        completionReward: gifts('magic-chest-1', 'tools-pack'),
        groupItemsDontСopy: groups('default', 'group16', 'group15', 'group14', 'group13', 'group12'),
      },
    }),
    3: evening('', 3, ACTIONS.SHOW_MAKEOVER_3_EVENT_LEVEL_WINDOW, {
      levels: rising({ to: 8, first: [40, 110, 140], beforeTop: 450, top: 0 }),
      record: {
        ...mainTime,
        requiredEventLevelToComplete: 8,
        completionReward: gifts('chest-1', 'magic-chest-1', 'closed-makeover-casket-1'),
        groupItemsDontСopy: groups('defaultUnderwear', 'underwear'),
      },
    }),
  },
  announcements: {
    2: announcement('', 2, 500, '2023-06-01T00:00:00'),
    3: announcement('', 3, 700, '2023-06-01T00:00:00'),
  },
  lessons: [
    'makeover1StorageHandbag',
    'makeover1StorageMirror',
    'makeover1MirrorTutorial',
    'makeover1LevelUp',
  ],
  wardrobe: {
    2: ['Makeover_Hair_0', 'Makeover_Underwear_0', 'Makeover_Makeup_0'],
    3: ['Makeover_Hair_0', 'Makeover_Makeup_0', 'Makeover_Shoes_0', 'Makeover_Top_0', 'Makeover_Bottom_0'],
  },
};

/** For the second and third evenings, which follow the first one whatever the date is. */
const rudurTime: EventGameRecord = { availableAfter: '2024-02-14T10:00:00', durationAfterStarted: 4 * DAY };

const rudur: Series = {
  key: 'RUDUR_',
  evenings: {
    1: evening('RUDUR_', 1, ACTIONS.SHOW_MAKEOVER_RUDUR_1_EVENT_LEVEL_WINDOW, {
      levels: rising({ to: 12, first: [30, 65, 80], beforeTop: 300, top: 0 }),
      record: {
        availableAfter: '2025-08-11T10:00:00',
        availableBefore: '2025-08-18T10:00:00',
        durationAfterStarted: 4 * DAY,
        restartDelayAfterEnded: 15 * DAY,
        requiredEventLevelToComplete: 12,
        // Only a note: the game doesn't use these two dates.
        altStartDate: on('2025-08-11T10:00:00'),
        altEndDate: on('2025-08-18T10:00:00'),
        completionReward: gifts('booster-alarm-5', 'chest-1'),
      },
    }),
    2: evening('RUDUR_', 2, ACTIONS.SHOW_MAKEOVER_RUDUR_2_EVENT_LEVEL_WINDOW, {
      levels: rising({ to: 10, first: [40, 90, 120], beforeTop: 350, top: 0 }),
      record: {
        ...rudurTime,
        requiredEventLevelToComplete: 10,
        completionReward: gifts('booster-mirror-5', 'magic-chest-1'),
        groupItemsDontСopy: groups(
          'default',
          'group1',
          'group2',
          'group7',
          'group8',
          'group11',
          'group12',
          'group13',
          'group14',
          'group15',
        ),
      },
    }),
    3: evening('RUDUR_', 3, ACTIONS.SHOW_MAKEOVER_RUDUR_3_EVENT_LEVEL_WINDOW, {
      levels: rising({ to: 11, first: [60, 120, 140], beforeTop: 380, top: 0 }),
      record: {
        ...rudurTime,
        requiredEventLevelToComplete: 11,
        completionReward: gifts('chest-1', 'magic-chest-1', 'closed-makeover-casket-1'),
        groupItemsDontСopy: groups('group2', 'group9'),
      },
    }),
  },
  announcements: {
    2: announcement('RUDUR_', 2, 200, '2024-02-14T10:00:00'),
    3: announcement('RUDUR_', 3, 200, '2024-02-14T10:00:00'),
  },
  lessons: [
    'makeoverRudur1StorageHandbag',
    'makeoverRudur1StorageMirror',
    'makeoverRudur1MirrorTutorial',
    'makeoverRudur1LevelUp',
  ],
  wardrobe: {
    2: ['Makeover2_Hair_0', 'Makeover2_Underwear_6', 'Makeover2_Makeup_0', 'Makeover2_Glasses_1'],
    3: [
      'Makeover2_Hair_0',
      'Makeover2_Makeup_0',
      'Makeover2_Shoes_0',
      'Makeover2_Top_0',
      'Makeover2_Bottom_0',
      'Makeover2_Glasses_1',
    ],
  },
};

export const makeover = {
  events: eventsOf(main),
  tasks: tasksOf(main, {
    intro: {
      1: ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_1_INTRO_WINDOW,
      2: ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_2_INTRO_WINDOW,
      3: ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_3_INTRO_WINDOW,
    },
    firstDialog: 'dialog_makeover1_intro',
    shoppingDialog: 'dialog_makeover1_shopping',
    fail: {
      1: eventFollowUps.SHOW_MAKEOVER_1_FAIL_WINDOW,
      2: eventFollowUps.SHOW_MAKEOVER_2_FAIL_WINDOW,
    },
    win: ACTIONS.SHOW_MAKEOVER_3_WIN_WINDOW,
    winDialog: 'dialog_makeover3_open_gift',
    completed: ACTIONS.SHOW_MAKEOVER_COMPLETED_WINDOW,
    crystals: config.general.finalMakeoverCrystalReward,
  }),
};

export const rudurMakeover = {
  events: eventsOf(rudur),
  tasks: tasksOf(rudur, {
    intro: {
      1: ACTIONS.SHOW_MAKEOVER_RUDUR_1_INTRO_WINDOW,
      2: ACTIONS.SHOW_MAKEOVER_RUDUR_2_INTRO_WINDOW,
      3: ACTIONS.SHOW_MAKEOVER_RUDUR_3_INTRO_WINDOW,
    },
    shoppingDialog: 'dialog_makeover_rudur1_shopping',
    fail: {
      1: ACTIONS.SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW,
      2: ACTIONS.SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW,
    },
    win: ACTIONS.SHOW_MAKEOVER_RUDUR_3_WIN_WINDOW,
    winDialog: 'dialog_makeover_rudur3_cake',
    completed: ACTIONS.SHOW_MAKEOVER_RUDUR_COMPLETED_WINDOW,
    crystals: config.general.finalMakeoverRudurCrystalReward,
  }),
};
