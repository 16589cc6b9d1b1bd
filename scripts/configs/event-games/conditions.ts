import { DI, type InstanceBuilderDI, type InstanceRawDI } from '@quorvane/corebits';
import { HasMergeItemCondition } from '#scripts/meta/conditions/board';
import type { Bounds } from '#scripts/meta/conditions/bounds';
import {
  AnyCondition,
  CompositeCondition,
  NotMetaCondition,
} from '#scripts/meta/conditions/CompositeCondition';
import { CurrentRoomCondition } from '#scripts/meta/conditions/currentRoom';
import { DateCondition } from '#scripts/meta/conditions/dates';
import { EventDateCondition } from '#scripts/meta/conditions/eventDates';
import { EventGameCondition, type LiveFlags } from '#scripts/meta/conditions/eventRecords';
import { EventGameParamCondition } from '#scripts/meta/conditions/liveEvents';
import { ResourceCondition, UserIsNotPayerCondition } from '#scripts/meta/conditions/player';
import { RoomLegacyWindowIsOpen, SceneNameCondition } from '#scripts/meta/conditions/scenes';
import { TaskGameCondition } from '#scripts/meta/conditions/taskGames';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { config } from '../config';
import type { TaskId } from '../constants/TaskIds';
import { type ResourceId, resourcesEnum } from '../general/resourcesEnum';
import type { MergeItemName } from '../merge/mergeItemsEnum';
import { rooms } from '../meta/rooms';
import type { GetDate } from './BaseEventGameConfig';
import type { EventName } from './EventNames';

/** A recipe, so that each place that uses it gets a condition of its own. */
export type Condition = InstanceBuilderDI;

const eventStorageAdapter = DI.cfg('EventGameStorageAdapter');
const userStorage = DI.cfg('userStorage');

export const all = (...conditions: readonly Condition[]): Condition =>
  DI.instance(CompositeCondition, { conditions });
export const any = (...conditions: readonly Condition[]): Condition =>
  DI.instance(AnyCondition, { conditions });
export const not = (condition: Condition): Condition => DI.instance(NotMetaCondition, { condition });

export const inScene = (sceneName: SceneName): Condition => DI.instance(SceneNameCondition, { sceneName });
export const windowIsOpen = (): Condition => DI.instance(RoomLegacyWindowIsOpen);
export const inRoom = (roomConfigId: number): Condition =>
  DI.instance(CurrentRoomCondition, {
    sceneFaderContext: DI.cfg('SceneFaderContext'),
    userStorage,
    roomConfigId,
  });
/** The winter fair has a story and a board of its own: nothing else begins there. */
export const inCourtyard = (): Condition => inRoom(rooms.christmasCourtyard);
const isFreeIn = (sceneName: SceneName): Condition =>
  all(inScene(sceneName), not(windowIsOpen()), not(inCourtyard()));
/**
 * True when the player is in a room other than the courtyard and no window is open, so that something new may
 * begin.
 */
export const isFreeInRoom = (): Condition => isFreeIn(SceneName.Main);
/** The same on the merge board, for what begins without a window. */
export const isFreeOnBoard = (): Condition => isFreeIn(SceneName.Merge);

export const has = (resource: ResourceId | number, bounds: Bounds): Condition =>
  DI.instance(ResourceCondition, { resource, userStorage, ...bounds });
export const hasLevel = (level: number): Condition => has(resourcesEnum.experienceLevel, { gte: level });
/** True if the item is on the current board, in its inventory or in its storage. */
export const hasItem = (mergeItemType: MergeItemName): Condition =>
  DI.instance(HasMergeItemCondition, { config: DI.raw(config), userStorage, mergeItemType });
/** True if the player has never paid, or not within the last `lastPaymentTimeout` milliseconds. */
export const hasNotPaid = (lastPaymentTimeout?: number): Condition =>
  DI.instance(UserIsNotPayerCondition, { userStorage, lastPaymentTimeout });

/** True while the time is within the bounds. Functions among them are called at each check. */
export const now = (bounds: Bounds<'', InstanceRawDI<Date> | GetDate>): Condition =>
  DI.instance(DateCondition, bounds);

/**
 * Compares flags with an event's stored record. A flag that isn't stored fails the condition, whether true or
 * false is wanted.
 */
export const event = (eventName: EventName, flags: LiveFlags): Condition =>
  DI.instance(EventGameCondition, { eventName, eventStorageAdapter, ...flags });
/** Compares the milliseconds since an event began, ended or offered more time. True if it never did. */
export const eventSince = (
  eventName: EventName,
  bounds: Bounds<'sinceStarted'> & Bounds<'sinceEnded'> & Bounds<'sinceAwaitExtensionStarted'>,
): Condition => DI.instance(EventDateCondition, { eventName, eventStorageAdapter, ...bounds });
/** True if the end date that was set when the run began has passed, or if none was set. */
export const endDateIsOver = (eventName: EventName): Condition =>
  DI.instance(EventDateCondition, { eventName, eventStorageAdapter, endDatelt: true });
/** Tests a value from the event's `params`. */
export const param = (eventName: EventName, name: string, test: (value: unknown) => boolean): Condition =>
  DI.instance(EventGameParamCondition, DI.self(), eventName, name, test);

export const played = (taskId: TaskId): Condition =>
  DI.instance(TaskGameCondition, {
    taskId,
    isExecuted: true,
    taskStorageAdapter: DI.cfg('TaskGameStorageAdapter'),
  });
