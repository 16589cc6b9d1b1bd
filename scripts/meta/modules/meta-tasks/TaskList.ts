// The tasks of a room, as its window lists them.

import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import type {
  MetaTask,
  OpenNewRoomTask,
  RoomItemDefinition,
  RoomRecord,
} from '#scripts/configs/meta/roomRecord';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { TasksGroupsInfo } from '#scripts/legacy/components/services/tasksGroupsInfo';

export interface TaskPrice {
  /** Resource number. */
  type: number;
  amount: number;
}

/** A task as the tasks window shows it. */
export interface TaskListEntry {
  id: number;
  groupId: number;
  /** The task runs a scene, such as cleaning or a talk, instead of adding furniture. */
  isActionTask: boolean;
  taskConfig: MetaTask | OpenNewRoomTask;
  /** How many of the task's items have been placed. */
  completedAmount: number;
  isCompleted: boolean;
  /** Belongs to the group that the window showed last, or to the first that isn't finished. */
  active: boolean;
  /** Completed since the window was last open. */
  animateComplete: boolean;
  /** The task's group was finished since then, and makes way for the next one. */
  needDisappearAnim: boolean;
  /** The task's group is the next one. */
  needAppearAnim: boolean;
  /** Null if the task costs nothing. */
  taskPrice: TaskPrice | null;
  isAffordable: boolean;
  /** Numbers by which the story points at the task, as in `tutorialTargetMetaComponent`. */
  tutorialIds: number[];
}

/** Within each group, open tasks come first, then those that have just been completed. */
function compareEntries(a: TaskListEntry, b: TaskListEntry): number {
  return (
    a.groupId - b.groupId ||
    Number(a.isCompleted) - Number(b.isCompleted) ||
    Number(b.animateComplete) - Number(a.animateComplete) ||
    a.id - b.id
  );
}

export type AnyTask = MetaTask | OpenNewRoomTask;

interface ListTasksOptions {
  state: RoomState;
  room: RoomRecord;
  info: TasksGroupsInfo;
  /** The task that ends the room is on the list, too. */
  hasClosingTask: boolean;
  canPay(price: TaskPrice): boolean;
}

export const isActionTask = ({ actionId, actionName }: AnyTask): boolean => Boolean(actionId || actionName);

/** Returns the items that can fulfil the task, in the order of their numbers. */
export function itemsOf(
  { itemsConfig = {} }: RoomRecord,
  { itemsGroups = [] }: AnyTask,
): RoomItemDefinition[] {
  const groups: number[] = itemsGroups;
  return Object.values(itemsConfig).filter(({ group }) => groups.includes(group));
}

/**
 * Returns the item that stands for all others of the task, if possible one that is on sale before the room is
 * finished. Returns undefined if the task brings no furniture.
 */
export function firstItemOf(room: RoomRecord, task: AnyTask): RoomItemDefinition | undefined {
  if (isActionTask(task)) return undefined;
  return itemsOf(room, task).sort((a, b) => a.availableInFreeMode - b.availableInFreeMode)[0];
}

/** Returns an action's own price, or else that of the task's first item. Null if the task costs nothing. */
export function priceOf(room: RoomRecord, task: AnyTask): TaskPrice | null {
  const resource = task.resource ?? resourcesEnum.money;
  if (isActionTask(task)) return task.price ? { type: resource, amount: task.price } : null;
  const item = firstItemOf(room, task);
  return item ? { type: item.resource ?? resource, amount: item.cost } : null;
}

/** Does nothing for the closing task, which isn't in the room's table. */
export function markCompleted(state: RoomState, room: RoomRecord, id: number): void {
  if (!room.tasks[id]) return;
  state.tasks ??= {};
  state.tasks[id] ??= { completed: false, rewarded: false };
  state.tasks[id].completed = true;
}

function tutorialIdsOf(task: AnyTask): number[] {
  const groups: number[] = task.itemsGroups ?? [];
  // The stories of the first two rooms point at -7 and 11; so far none points at 21 and 33.
  return [
    ...(isActionTask(task) ? [-7, 11] : []),
    ...(groups.includes(itemGroups.floorCovering) ? [21] : []),
    ...(groups.includes(itemGroups.sofa) ? [33] : []),
  ];
}

/** The tasks with everything that the window shows of them. */
export function listTasks({ state, room, info, hasClosingTask, canPay }: ListTasksOptions): TaskListEntry[] {
  const first = info.firstUncompletedGroupId ?? 1;
  const current = Math.min(state.currentTasksGroupId ?? first, first);
  const isNextGroup = first > current;
  const shown = state.completedTasksInTasksWindow ?? [];
  const earlier = new Map<string, AnyTask>();

  const entryOf = (id: number, task: AnyTask, groupId: number): TaskListEntry => {
    const { isCompleted, completedAmount } = info[groupId]?.[id] ?? {
      isCompleted: false,
      completedAmount: 0,
    };
    const active = groupId === current || groupId === first;
    // Two tasks for the same furniture are done in their order, whichever of them is chosen.
    const key = `${groupId}/${task.itemsGroups?.[0]}`;
    const isShared = !isCompleted && !isActionTask(task) && earlier.has(key);
    const taskConfig = isShared ? (earlier.get(key) as AnyTask) : task;
    if (!isCompleted && !isShared) earlier.set(key, task);
    const taskPrice = priceOf(room, taskConfig);
    return {
      id,
      groupId,
      isActionTask: isActionTask(taskConfig),
      taskConfig,
      completedAmount,
      isCompleted,
      active,
      animateComplete: active && isCompleted && !shown.includes(id),
      needDisappearAnim: isNextGroup && active && groupId !== first,
      needAppearAnim: isNextGroup && groupId === first,
      taskPrice,
      isAffordable: !taskPrice || canPay(taskPrice),
      tutorialIds: tutorialIdsOf(taskConfig),
    };
  };

  const entries = Object.entries(room.tasks).map(([id, task]) =>
    entryOf(Number(id), task, task.tasksGroupId),
  );
  if (hasClosingTask && room.openNewRoom) {
    const { lastTaskId = 0, lastGroupId = 0 } = info;
    const closing: OpenNewRoomTask = { ...room.openNewRoom, itemsGroups: [], amount: 1, rewards: [] };
    entries.push(entryOf(lastTaskId + 1, closing, lastGroupId + 1));
  }
  return entries.sort(compareEntries);
}
