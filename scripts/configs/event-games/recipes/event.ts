import { type AnyClass, DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { DatesCompareCondition } from '#scripts/meta/conditions/dates';
import { OtherExclusiveEventGameCondition } from '#scripts/meta/conditions/liveEvents';
import { RoomTasksCompletedCondition } from '#scripts/meta/conditions/roomTasks';
import { EventGame, type EventHooks } from '#scripts/meta/modules/events/EventGame';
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

/** What is fixed about an event. */
export interface EventFacts {
  name: EventName;
  record: EventGameRecord;
  /** How many points lead from a level to the next one. */
  levels?: EventLevelTable;
}

/** All of one timed event. `eventPages.ts` lists them, and the game's tables are gathered from there. */
export interface EventPage extends EventFacts {
  /** How it begins, goes on and ends. */
  game?: InstanceBuilderDI;
  /** Scenes that are played once in a run. */
  tasks?: Readonly<Record<string, InstanceBuilderDI>>;
  /** Its windows, and what else it lets the game do. */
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

/** How an event begins, goes on and ends. */
interface Life extends Conditions, EventHooks {
  exclusive?: boolean;
  blocksNewRoomsWhileActive?: boolean;
  mergeGameKey?: string;
  mergeGameTasksKey?: string;
}

/** An event whose room can't be shown yet would lead nowhere. */
const canBeShown = ({ relatedRoomConfigId: room }: EventGameRecord): boolean =>
  room === undefined || isFurnished(room);

/** For events of a kind of their own, with what that kind needs besides. */
export const gameOf = <Kind extends AnyClass>(
  kind: Kind,
  { name, record }: EventFacts,
  life: Life,
  more?: OptionsOf<Kind>,
): InstanceBuilderDI =>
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
export const isAnnounced = ({ record }: EventFacts): Condition =>
  all(hasLevel(record.availableFromUserLevel ?? 0), ...calendar(record));

/** Whoever was away at its end ends it only when he is back. By then it may have been due for long enough. */
function rest({ name, record }: EventFacts): Condition[] {
  const { restartDelayAfterEnded: delay, durationAfterStarted = 0 } = record;
  if (!delay) return [];
  const wasDue = eventSince(name, { sinceStartedgte: durationAfterStarted + delay });
  return [any(eventSince(name, { sinceEndedgte: delay }), wasDue)];
}

/** Once in each of its times, for players who have come far enough. */
export function mayBegin({ name, record }: EventFacts, ...more: readonly Condition[]): Condition {
  const { availableAfter, availableBefore, relatedRoomConfigId: room } = record;
  return all(
    isFreeInRoom(),
    ...(room !== undefined && config.meta.roomsConfig[room]?.eventRoom ? [not(inRoom(room))] : []),
    hasLevel(record.requiredUserLevel ?? 0),
    ...calendar(record),
    ...(availableAfter && availableBefore ? [notSince(name, () => new Date(availableAfter))] : []),
    ...rest({ name, record }),
    ...more,
  );
}

/** So many milliseconds have passed since it has begun. */
export const hasLasted = ({ name, record }: EventFacts): Condition =>
  eventSince(name, { sinceStartedgte: record.durationAfterStarted });

export const isClimbed = ({ record }: EventFacts): Condition =>
  has(record.levelResourceType!, { gte: record.requiredEventLevelToComplete });

/** The last level opens the last task of the event's room. As long as there is time the player may do it. */
export const isFurnishedToTheEnd = (event: EventFacts): Condition => {
  const isRoomDone = DI.instance(RoomTasksCompletedCondition, {
    userStorage: DI.cfg('userStorage'),
    roomConfigId: event.record.relatedRoomConfigId,
  });
  return all(isClimbed(event), any(hasLasted(event), isRoomDone));
};
