import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { EventSequenceActiveCondition } from '#scripts/meta/conditions/events/EventSequenceActiveCondition';
import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import type { EventRecord } from '#scripts/meta/modules/events/EventRecord';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { type MetaItemName, metaItemsEnum } from '../../meta/metaItemsEnum';
import { all, any, event, isFreeInRoom, not } from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import {
  beginAnew,
  forgetRuns,
  leaveBoard,
  type Run,
  resetTasks,
  setProgress,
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
  notSinceStartOf,
  recordOf,
} from './recipe';

/** Three evenings on which somebody is dressed. Each keeps what the one before has chosen. */
interface Series {
  key: '' | 'RUDUR_';
  lessons: readonly string[];
  /** What is worn by somebody whom the player has not dressed before. */
  wardrobe: Readonly<Record<2 | 3, readonly MetaItemName[]>>;
}

const eventOf = ({ key }: Series, episode: 1 | 2 | 3): EventName => EventNames[`MAKEOVER_${key}${episode}`];
const announcementOf = ({ key }: Series, episode: 2 | 3): EventName =>
  EventNames[`MAKEOVER_${key}${episode}_ANNOUNCEMENT`];

/** The scenes of all three evenings. */
function tasksOf({ key }: Series) {
  const fail = key ? [TaskIds.SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW] : [TaskIds.SHOW_MAKEOVER_2_FAIL_WINDOW];
  const firstFail = key ? [TaskIds.SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW] : [TaskIds.SHOW_MAKEOVER_1_FAIL_WINDOW];
  return [
    TaskIds[`SHOW_MAKEOVER_${key}2_INTRO_REWARD_WINDOW`],
    TaskIds[`SHOW_MAKEOVER_${key}2_COMPLETION_WINDOW`],
    ...fail,
    TaskIds[`SHOW_MAKEOVER_${key}1_INTRO_REWARD_WINDOW`],
    TaskIds[`SHOW_MAKEOVER_${key}1_COMPLETION_WINDOW`],
    ...firstFail,
    TaskIds[`SHOW_MAKEOVER_${key}3_INTRO_REWARD_WINDOW`],
    TaskIds[`SHOW_MAKEOVER_${key}3_COMPLETION_WINDOW`],
    TaskIds[`SHOW_MAKEOVER_${key}2_ANNOUNCEMENT_WINDOW`],
    TaskIds[`SHOW_MAKEOVER_${key}3_ANNOUNCEMENT_WINDOW`],
    TaskIds[`SHOW_MAKEOVER_${key}COMPLETION_WINDOW`],
  ];
}

/** With the first evening the whole series begins anew. */
const beginSeries =
  (series: Series): EventHook =>
  async (actions, game) => {
    const answer = await leaveBoard(actions, 'preventEventStart');
    if (answer) return answer;
    for (const episode of [2, 3] as const) {
      const later = recordOf(eventOf(series, episode));
      setProgress(
        { config: { levelResourceType: recordOf(announcementOf(series, episode)).levelResourceType } },
        1,
      );
      service('userStorage').deleteRoomByConfigId(later.relatedRoomConfigId!);
      setProgress(
        {
          config: {
            levelResourceType: later.levelResourceType,
            pointsResourceType: later.pointsResourceType,
          },
        },
        1,
      );
    }
    const run: Run = { lessons: series.lessons };
    await beginAnew(actions, game, run);
    forgetRuns([eventOf(series, 2), eventOf(series, 3)]);
    await resetTasks(actions, tasksOf(series));
    return undefined;
  };

/** Whoever comes from the evening before wears what the player has chosen then. */
const dress =
  (series: Series, episode: 2 | 3): EventHook =>
  async (actions, { config }) => {
    const userStorage = service('userStorage');
    const before = eventOf(series, episode === 2 ? 1 : 2);
    const toRoomId = config.relatedRoomConfigId!;
    if (userStorage.getEventGameData<EventRecord>(before).completed) {
      await actions.run(ACTIONS.COPYING_ITEMS_INTO_ROOM, {
        fromRoomId: recordOf(before).relatedRoomConfigId,
        toRoomId,
        ignoreGroup: config.groupItemsDontСopy,
      });
      return;
    }
    const room = userStorage.getRoomByConfigId(toRoomId);
    if (!room) return;
    for (const item of series.wardrobe[episode])
      userStorage.addRoomItem(room.uid, metaItemsEnum[item], { applied: true });
  };

const firstEvening = (series: Series) => {
  const eventName = eventOf(series, 1);
  const eventNames = ([1, 2, 3] as const).map((episode) => eventOf(series, episode));
  return eventGame(eventName, {
    exclusive: true,
    availableCondition: isAnnounced(eventName),
    startCondition: mayBegin(
      eventName,
      noOtherExclusive(eventName),
      not(
        DI.instance(EventSequenceActiveCondition, {
          eventNames,
          eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
        }),
      ),
    ),
    completeCondition: isFurnishedToTheEnd(eventName),
    endCondition: hasLasted(eventName),
    onUpdate: climb(eventName),
    onBeforeStart: beginSeries(series),
    onEnded: tidyBoards,
  });
};

/** Time to wait for the next evening. Bought levels end it at once. */
const announcement = (series: Series, episode: 2 | 3) => {
  const eventName = announcementOf(series, episode);
  const before = eventOf(series, episode === 2 ? 1 : 2);
  return eventGame(eventName, {
    startCondition: all(
      isFreeInRoom(),
      event(before, { isEnded: true }),
      notSinceStartOf(eventName, eventOf(series, 1)),
    ),
    completeCondition: isClimbed(eventName),
    endCondition: hasLasted(eventName),
    onBeforeStart: (_actions, game) => game.resetParams(),
  });
};

const laterEvening = (series: Series, episode: 2 | 3) => {
  const eventName = eventOf(series, episode);
  const waiting = announcementOf(series, episode);
  return eventGame(eventName, {
    exclusive: true,
    startCondition: all(
      isFreeInRoom(),
      event(waiting, { isEnded: true }),
      not(notSinceStartOf(waiting, eventOf(series, 1))),
      not(any(event(eventName, { isActive: true }), event(eventName, { isEnded: true }))),
    ),
    completeCondition: isFurnishedToTheEnd(eventName),
    endCondition: hasLasted(eventName),
    onUpdate: climb(eventName),
    onBeforeStart: async (actions, game) =>
      (await leaveBoard(actions, 'preventEventStart')) ?? beginAnew(actions, game),
    onStarted: dress(series, episode),
    onEnded: tidyBoards,
  });
};

const evenings = (series: Series) => ({
  first: firstEvening(series),
  secondAnnouncement: announcement(series, 2),
  second: laterEvening(series, 2),
  thirdAnnouncement: announcement(series, 3),
  third: laterEvening(series, 3),
});

export const makeovers = {
  rudur: evenings({
    key: 'RUDUR_',
    lessons: [
      'makeoverRudur1StorageHandbag',
      'makeoverRudur1StorageMirror',
      'makeoverRudur1MirrorTutorial',
      'makeoverRudur1LevelUp',
    ],
    wardrobe: {
      2: ['Makeover2_Hair_0', 'Makeover2_Underwear_6', 'Makeover2_Makeup_0', 'Makeover2_Glasses_1'],
      3: [
        ...(['Makeover2_Hair_0', 'Makeover2_Makeup_0', 'Makeover2_Shoes_0'] as const),
        ...(['Makeover2_Top_0', 'Makeover2_Bottom_0', 'Makeover2_Glasses_1'] as const),
      ],
    },
  }),
  main: evenings({
    key: '',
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
  }),
};
