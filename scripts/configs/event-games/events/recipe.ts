import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { DatesCompareCondition } from '#scripts/meta/conditions/dates/DatesCompareCondition';
import { OtherExclusiveEventGameCondition } from '#scripts/meta/conditions/live-events/OtherExclusiveEventGameCondition';
import { RoomTasksCompletedCondition } from '#scripts/meta/conditions/rooms/RoomTasksCompletedCondition';
import { EventGame, type EventHooks } from '#scripts/meta/modules/events/EventGame';
import { config } from '../../config';
import { isFurnished } from '../../meta/furnishedRooms';
import type { GetDate } from '../BaseEventGameConfig';
import {
  all,
  any,
  type Condition,
  eventSince,
  has,
  hasLevel,
  inRoom,
  isFreeInRoom,
  not,
  now,
} from '../conditions';
import { EventConfig } from '../EventConfig';
import type { EventName } from '../EventNames';
import type { EventGameRecord, EventRecords } from '../records/entry';
import { startedAt } from '../records/stored';

type Conditions = Partial<
  Record<
    | 'availableCondition'
    | 'startCondition'
    | 'completeCondition'
    | 'endCondition'
    | 'awaitExtensionStartCondition'
    | 'awaitExtensionEndCondition',
    Condition
  >
>;

interface Recipe extends Conditions, EventHooks {
  exclusive?: boolean;
  blocksNewRoomsWhileActive?: boolean;
  mergeGameKey?: string;
  mergeGameTasksKey?: string;
}

export const recordOf = (eventName: EventName): EventGameRecord =>
  (EventConfig as EventRecords)[eventName] ?? {};

/** An event whose room can't be shown yet would lead nowhere. */
const canBeShown = ({ relatedRoomConfigId: room }: EventGameRecord): boolean =>
  room === undefined || isFurnished(room);

/** The events share the services and nothing else. */
export const eventGame = (
  eventName: EventName,
  recipe: Recipe,
  Game: typeof EventGame = EventGame,
  more: object = {},
): InstanceBuilderDI =>
  DI.instance(Game, {
    eventName,
    enabled: canBeShown(recordOf(eventName)),
    config: recordOf(eventName),
    storageAdapter: DI.cfg('EventGameStorageAdapter'),
    actionManager: DI.cfg('ActionManager'),
    ...recipe,
    ...more,
  });

const day =
  (text: string): GetDate =>
  () =>
    new Date(text);
/** Who has never paid counts as having paid at 0: what has never begun is still older. */
const NEVER = new Date(-1);
const lastStart = (eventName: EventName) => (): Date => {
  const date = startedAt(eventName)();
  return Number.isNaN(date.getTime()) ? NEVER : date;
};

/** The event has not begun since then. */
export const notSince = (eventName: EventName, secondDate: () => Date): Condition =>
  DI.instance(DatesCompareCondition, { firstDate: lastStart(eventName), secondDate, lt: true });

/** The one event has not begun since the other one has. */
export const notSinceStartOf = (eventName: EventName, other: EventName): Condition =>
  notSince(eventName, lastStart(other));

/** Two events with rooms of their own would ask too much of anybody. */
export const noOtherExclusive = (eventName: EventName): Condition =>
  DI.instance(OtherExclusiveEventGameCondition, { eventName, di: DI.self(), isActive: false });

function calendar({ availableAfter, availableBefore }: EventGameRecord): Condition[] {
  if (!availableAfter) return [];
  return [now({ gte: day(availableAfter), lt: availableBefore ? day(availableBefore) : null })];
}

/** Its buttons and teasers show. */
export const isAnnounced = (eventName: EventName): Condition => {
  const record = recordOf(eventName);
  const { availableFromUserLevel: level = 0 } = record;
  return all(hasLevel(level), ...calendar(record));
};

/** Once in each of its times, for players who have come far enough. */
export function mayBegin(eventName: EventName, ...more: readonly Condition[]): Condition {
  const record = recordOf(eventName);
  const { availableAfter, availableBefore, relatedRoomConfigId: room, restartDelayAfterEnded } = record;
  return all(
    isFreeInRoom(),
    ...(room !== undefined && config.meta.roomsConfig[room]?.eventRoom ? [not(inRoom(room))] : []),
    hasLevel(record.requiredUserLevel ?? 0),
    ...calendar(record),
    ...(availableAfter && availableBefore ? [notSince(eventName, () => new Date(availableAfter))] : []),
    ...(restartDelayAfterEnded ? [eventSince(eventName, { sinceEndedgte: restartDelayAfterEnded })] : []),
    ...more,
  );
}

/** So many milliseconds have passed since it has begun. */
export const hasLasted = (eventName: EventName): Condition =>
  eventSince(eventName, { sinceStartedgte: recordOf(eventName).durationAfterStarted });

export const isClimbed = (eventName: EventName): Condition => {
  const { levelResourceType, requiredEventLevelToComplete } = recordOf(eventName);
  return has(levelResourceType!, { gte: requiredEventLevelToComplete });
};

/** The last level opens the last task of the event's room. As long as there is time the player may do it. */
export const isFurnishedToTheEnd = (eventName: EventName): Condition => {
  const { relatedRoomConfigId: roomConfigId } = recordOf(eventName);
  const isRoomDone = DI.instance(RoomTasksCompletedCondition, {
    userStorage: DI.cfg('userStorage'),
    roomConfigId,
  });
  return all(isClimbed(eventName), any(hasLasted(eventName), isRoomDone));
};
