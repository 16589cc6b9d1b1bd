import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { TaskGame, type TaskHook } from '#scripts/meta/modules/tasks/TaskGame';
import type { TaskId } from '../../constants/TaskIds';
import { all, type Condition, event, isFreeInRoom } from '../conditions';
import type { EventName } from '../EventNames';
import { ending, type GiftWindow, intro } from '../hooks/taskHooks';
import type { EventFacts } from './event';

interface Scene {
  onBeforeExecute?: TaskHook;
  onExecuted?: TaskHook;
  /**
   * Events that can't begin again until this scene has been played, as it pays what their last run has
   * earned.
   */
  paysFor?: readonly EventName[];
  /** When a scene that has been played may be played again. */
  resetCondition?: InstanceBuilderDI;
  /** Stores whether the scene has been played. By default that is noted once for the whole game. */
  storageAdapter?: InstanceBuilderDI;
  /** Data for the hooks. */
  contextData?: object;
  enabled?: boolean;
}

/** A scene that is played once, as soon as its condition holds. */
export const task = (taskId: TaskId, executionCondition: Condition, scene: Scene = {}): InstanceBuilderDI =>
  DI.instance(TaskGame, {
    taskId,
    enabled: true,
    executionCondition,
    storageAdapter: DI.cfg('TaskGameStorageAdapter'),
    actionManager: DI.cfg('ActionManager'),
    ...scene,
  });

/** Plays the scene in a hook before the task counts as played, so that the hook can prevent that. */
export const before = (onBeforeExecute: TaskHook): Scene => ({ onBeforeExecute });
/** As `before`, for a scene that pays what the event's last run has earned. */
export const payment = (eventName: EventName, onBeforeExecute: TaskHook): Scene => ({
  onBeforeExecute,
  paysFor: [eventName],
});

export const isActive = (name: EventName) => event(name, { isActive: true });
export const isWon = (name: EventName) => event(name, { isCompleted: true });
export const isLost = (name: EventName) =>
  all(event(name, { isCompleted: false }), event(name, { isEnded: true }));

/** Introduces the event with a dialog and a first present, then takes the player to the merge board. */
export const introTask = (taskId: TaskId, { name, record }: EventFacts, window: ActionId, dialog?: string) =>
  task(taskId, all(isFreeInRoom(), isActive(name)), before(intro(record, window, dialog)));
/** Pays the prize once the event is won. */
export const winTask = (
  taskId: TaskId,
  { name, record }: EventFacts,
  window: ActionId,
  options: GiftWindow = {},
) =>
  task(
    taskId,
    all(isFreeInRoom(), isWon(name)),
    payment(name, ending(window, { ...options, reward: record.completionReward ?? [] })),
  );
/** Tells the player that the event is over and wasn't won. */
export const failTask = (taskId: TaskId, { name }: EventFacts, window: ActionId, isOver = isLost(name)) =>
  task(taskId, all(isFreeInRoom(), isOver), before(ending(window)));
