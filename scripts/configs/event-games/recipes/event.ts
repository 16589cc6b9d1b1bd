import { type AnyClass, DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { DatesCompareCondition } from '#scripts/meta/conditions/dates';
import { OtherExclusiveEventGameCondition } from '#scripts/meta/conditions/liveEvents';
import { RoomTasksCompletedCondition } from '#scripts/meta/conditions/roomTasks';
import { EventGame, type EventGameOptions, type EventHooks } from '#scripts/meta/modules/events/EventGame';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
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
import type { EventName } from '../EventNames';
import { tidyLeftovers } from '../hooks/hookKit';
import type { EventGameRecord } from './record';
import { startedAt } from './stored';

/** The fixed data of an event. */
export interface EventFacts {
  name: EventName;
  record: EventGameRecord;
  /** The points needed from each level to the next, and the rewards. */
  levels?: EventLevelTable;
}

/**
 * Everything about one timed event. `eventPages.ts` lists these pages, and the game's tables are built from
 * them.
 */
export interface EventPage extends EventFacts {
  /** How it begins, goes on and ends. */
  game?: InstanceBuilderDI;
  /** Scenes that are played once in a run. */
  tasks?: Readonly<Record<string, InstanceBuilderDI>>;
  /** Its windows and other actions. */
  actions?: Readonly<Partial<Record<ActionId, InstanceBuilderDI>>>;
}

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

type SharedOptions = 'exclusive' | 'blocksNewRoomsWhileActive' | 'mergeGameKey' | 'mergeGameTasksKey';

/** How an event begins, goes on and ends. */
interface Life extends Conditions, EventHooks, Pick<EventGameOptions, SharedOptions> {}

/** False if the event's room can't be shown yet, as the event would lead nowhere. */
const canBeShown = ({ relatedRoomConfigId: room }: EventGameRecord): boolean =>
  room === undefined || isFurnished(room);

/** Makes an event of a special class, with the additional options that the class needs. */
export const gameOf = <Kind extends AnyClass>(
  kind: Kind,
  { name, record }: EventFacts,
  life: Life,
  more?: OptionsOf<Kind>,
): InstanceBuilderDI =>
  // The common options are checked against those of `EventGame`, as `kind` is only known to the caller.
  DI.instance(kind as unknown as typeof EventGame, {
    eventName: name,
    enabled: canBeShown(record),
    config: record,
    storageAdapter: DI.cfg('EventGameStorageAdapter'),
    actionManager: DI.cfg('ActionManager'),
    onInitialized: tidyLeftovers,
    ...life,
    ...more,
  });

export const eventGame = (event: EventFacts, life: Life): InstanceBuilderDI => gameOf(EventGame, event, life);

const dateOf =
  (text: string): GetDate =>
  () =>
    new Date(text);

/**
 * Stands for the start of an event that has never begun. It is before 0, the date of the last payment for
 * players who have never paid, so that `notSince` holds for them.
 */
const NEVER = new Date(-1);
const lastStart = (eventName: EventName) => (): Date => {
  const date = startedAt(eventName)();
  return Number.isNaN(date.getTime()) ? NEVER : date;
};

/** True if the event hasn't begun since `secondDate`. */
export const notSince = (eventName: EventName, secondDate: () => Date): Condition =>
  DI.instance(DatesCompareCondition, { firstDate: lastStart(eventName), secondDate, lt: true });

/** True if `eventName` hasn't begun since `other` did. */
export const notSinceStartOf = (eventName: EventName, other: EventName): Condition =>
  notSince(eventName, lastStart(other));

/** True if no other event marked as `exclusive` is running. */
export const noOtherExclusive = (eventName: EventName): Condition =>
  DI.instance(OtherExclusiveEventGameCondition, { eventName, di: DI.self(), isActive: false });

function calendar({ availableAfter, availableBefore }: EventGameRecord): Condition[] {
  if (!availableAfter) return [];
  return [now({ gte: dateOf(availableAfter), lt: availableBefore ? dateOf(availableBefore) : null })];
}

/** True when the event's buttons and teasers may be shown. */
export const isAnnounced = ({ record }: EventFacts): Condition =>
  all(hasLevel(record.availableFromUserLevel ?? 0), ...calendar(record));

/**
 * True when `restartDelayAfterEnded` has passed since the event ended, or since it was due to end: if the
 * player was away then, it only ends on their return.
 */
function hasPaused({ name, record }: EventFacts): Condition[] {
  const { restartDelayAfterEnded: delay, durationAfterStarted = 0 } = record;
  if (!delay) return [];
  const wasDue = eventSince(name, { sinceStartedgte: durationAfterStarted + delay });
  return [any(eventSince(name, { sinceEndedgte: delay }), wasDue)];
}

/**
 * True when a run may begin: the player is free in a room and has reached the required level, and the pause
 * after the last run is over. An event with dates begins only once between them.
 */
export function mayBegin({ name, record }: EventFacts, ...more: readonly Condition[]): Condition {
  const { availableAfter, availableBefore, relatedRoomConfigId: room } = record;
  return all(
    isFreeInRoom(),
    // A run begins with an empty room, which can't be emptied around the player.
    ...(room !== undefined && config.meta.roomsConfig[room]?.eventRoom ? [not(inRoom(room))] : []),
    hasLevel(record.requiredUserLevel ?? 0),
    ...calendar(record),
    ...(availableAfter && availableBefore ? [notSince(name, () => new Date(availableAfter))] : []),
    ...hasPaused({ name, record }),
    ...more,
  );
}

/** True when `durationAfterStarted` has passed since the event began. */
export const hasLasted = ({ name, record }: EventFacts): Condition =>
  eventSince(name, { sinceStartedgte: record.durationAfterStarted });

/** True if the player has reached the event's own level that is needed to win. */
export const hasRequiredLevel = ({ record }: EventFacts): Condition =>
  has(record.levelResourceType!, { gte: record.requiredEventLevelToComplete });

/** True if the event's level suffices to win, and the event's room is finished or the time is up. */
export const isFurnishedToTheEnd = (event: EventFacts): Condition => {
  const isRoomDone = DI.instance(RoomTasksCompletedCondition, {
    userStorage: DI.cfg('userStorage'),
    roomConfigId: event.record.relatedRoomConfigId,
  });
  return all(hasRequiredLevel(event), any(hasLasted(event), isRoomDone));
};
