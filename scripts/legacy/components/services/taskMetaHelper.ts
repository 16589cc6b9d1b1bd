import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MetaTask, RoomItemDefinition, RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { RoomState } from '../saved-data/SavedData';
import { userStorage } from '../saved-data/userStorage';
import { metaHelper } from './metaHelper';
import { type RoomTaskProgress, roomTaskProgress } from './roomTaskProgress';
import { type TasksGroupsInfo, tasksGroupsInfo } from './tasksGroupsInfo';

interface RoomChoice {
  /** Uses the given room instead of the one that the player is in. */
  useConfigId?: boolean;
}

/** Fields that a room's configuration may have. False: the room has no such prize. */
export interface Prizes {
  availPrizeForHalfTasks?: boolean;
  availPrizeForAllTasks?: boolean;
}

export interface TasksRewardCheck extends RoomTaskProgress {
  needPrizeForHalfTasks?: boolean;
  needPrizeForAllTasks?: boolean;
}

const roomOf = ({ configId }: RoomState): (RoomRecord & Prizes) | undefined =>
  config.meta.roomsConfig[configId];

/** Tells how far the decoration of a room has come. */
class TaskMetaHelper {
  /** Manages the current room's furniture. Not needed yet: other code finds the manager by itself. */
  itemsManager: unknown = null;

  /**
   * Called when the room's furniture is in place. For the task window, tasks that are done by then count as
   * already ticked off.
   */
  init(itemsManager: unknown): void {
    this.itemsManager = itemsManager;
    const state = userStorage.getCurrentRoom();
    const room = roomOf(state);
    if (!room) return;
    const { firstUncompletedGroupId, completedTasks } = this.getTasksGroupsInfo(room);
    state.currentTasksGroupId = firstUncompletedGroupId;
    state.completedTasksInTasksWindow = completedTasks;
  }

  /** The first task that the item serves. `skipCompleted` leaves out what the task window has ticked off. */
  getTaskConfigForItem(
    item: { config: Pick<RoomItemDefinition, 'group'> },
    skipCompleted = false,
  ): MetaTask | false {
    const state = userStorage.getCurrentRoom();
    const skipped = skipCompleted ? (state.completedTasksInTasksWindow ?? []) : [];
    const tasks = Object.entries(roomOf(state)?.tasks ?? {});
    const found = tasks.find(
      ([id, { itemsGroups }]) => itemsGroups.includes(item.config.group) && !skipped.includes(Number(id)),
    );
    return found?.[1] ?? false;
  }

  /** How many of the pieces of furniture that the task asks for are in place; all of them once it is done. */
  getCompletedSubTasksCount(
    task: MetaTask,
    { useConfigId, configId }: RoomChoice & { configId?: number } = {},
  ): number {
    const state = stateOf(useConfigId, configId);
    return state ? countOf(task, state) : 0;
  }

  /**
   * Returns which tasks of the room are done. Unless `dontSaveAchievedGroupId` is set, the player's record
   * keeps the highest group of tasks that was reached.
   */
  getTasksGroupsInfo(
    room: RoomRecord,
    { useConfigId, dontSaveAchievedGroupId }: RoomChoice & { dontSaveAchievedGroupId?: boolean } = {},
  ): TasksGroupsInfo {
    const state = stateOf(useConfigId, room.configId);
    if (!state) return { completedTasks: [], uncompletedTasks: [] };
    // The tasks are always counted in the given room, even if `state` is of another one.
    const roomState = stateOf(true, room.configId);
    const info = tasksGroupsInfo(room.tasks, (task) => (roomState ? countOf(task, roomState) : 0));
    const highest = Math.max(state.maxAchievedTasksGroupId ?? 0, info.maxAchievedTasksGroupId ?? 0);
    if (!dontSaveAchievedGroupId) {
      info.maxAchievedTasksGroupId = highest;
      state.maxAchievedTasksGroupId = highest;
    }
    state.lastShowedTasksGroupId ||= highest;
    return info;
  }

  /** Returns how much of the room is done, and whether a prize for that is due. */
  checkNeedForTasksReward(state: RoomState): TasksRewardCheck {
    const check: TasksRewardCheck = roomTaskProgress(state);
    const room = roomOf(state);
    if (check.percentInt === 100 && !state.tasksAwardReceived) {
      check.needPrizeForAllTasks = room?.availPrizeForAllTasks !== false;
    } else if (check.percentInt >= 50 && !state.tasksHalfAwardReceived) {
      // A player who passed the half before there was a prize for it doesn't get one later. One who has been
      // promised the prize keeps it, however many tasks are done before the player takes it.
      if (check.prevPercentInt >= 50 && !state.halfTasksCompleted) state.tasksHalfAwardReceived = true;
      else check.needPrizeForHalfTasks = room?.availPrizeForHalfTasks !== false;
    }
    return check;
  }

  /** Only looks at the task with the lowest price, even if the others cost another resource. */
  userCanCompleteAnyTask(state: RoomState): boolean {
    const room = roomOf(state);
    if (!room) return false;
    if (state.tasksComplete) return canOpenNextRoom(room, state);
    const options = { dontSaveAchievedGroupId: true, useConfigId: true };
    const { firstUncompletedGroupId, completedTasks } = this.getTasksGroupsInfo(room, options);
    const open = Object.entries(room.tasks).filter(
      ([id, task]) => task.tasksGroupId === firstUncompletedGroupId && !completedTasks.includes(Number(id)),
    );
    const costs = open.flatMap(([, task]) => costsOf(task, room)).sort((a, b) => a.amount - b.amount);
    // All tasks are done, but the room isn't marked as complete yet.
    if (costs.length === 0) return canPayOpening(room);
    const [{ resource = resourcesEnum.money, amount }] = costs;
    return userStorage.haveResource(resource, amount);
  }
}

function stateOf(useConfigId: boolean | undefined, configId: number | undefined): RoomState | undefined {
  if (!useConfigId) return userStorage.getCurrentRoom();
  return (configId !== undefined && userStorage.getRoomByConfigId(configId)) || undefined;
}

/** Earlier tasks for the same furniture take their share first. */
function countOf({ taskId = 0, itemsGroups, amount }: MetaTask, state: RoomState): number {
  if (state.tasks?.[taskId]?.completed) return amount;
  const groups: (number | undefined)[] = itemsGroups;
  const placed = Object.values(state.items ?? {}).filter(
    ({ applied, inStorage, configId }) =>
      applied && !inStorage && groups.includes(config.meta.itemsConfig[configId]?.group),
  );
  const earlier = Object.values(roomOf(state)?.tasks ?? {}).filter(
    (task) => Number(task.taskId) < taskId && task.itemsGroups[0] === itemsGroups[0],
  );
  const taken = earlier.reduce((sum, task) => sum + task.amount, 0);
  return Math.min(amount, Math.max(0, placed.length - taken));
}

function costsOf(task: MetaTask, room: RoomRecord): { amount: number; resource?: number }[] {
  const { price = -1, resource, itemsGroups } = task;
  if (price >= 0) return [{ amount: price, resource }];
  const items = Object.values(room.itemsConfig ?? {}).filter(({ group }) => itemsGroups.includes(group));
  return items.map((item) => ({ amount: item.cost, resource: item.resource }));
}

const canPayOpening = ({ openNewRoom }: RoomRecord): boolean =>
  openNewRoom !== undefined && userStorage.haveResource(resourcesEnum.money, openNewRoom.price);

function canOpenNextRoom(room: RoomRecord, state: RoomState): boolean {
  const next = config.meta.roomsConfig[room.nextRoomId ?? -1];
  if (!next || !state.tasksAwardReceived || state.openNewRoomTaskCompleted) return false;
  return metaHelper.getRoomInfo(next).isAvailable && canPayOpening(room);
}

export const taskMetaHelper = new TaskMetaHelper();

declare module '#scripts/common/services' {
  interface Services {
    taskMetaHelper: TaskMetaHelper;
  }
}
