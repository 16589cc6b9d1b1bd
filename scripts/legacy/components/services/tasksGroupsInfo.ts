import type { MetaTask } from '#scripts/configs/meta/roomRecord';

interface TaskProgress {
  completedAmount: number;
  isCompleted: boolean;
}

export interface TasksGroup {
  isCompleted: boolean;
  [taskId: number]: TaskProgress;
}

/** Groups by their number, and their totals. A room that the player hasn't reached has only the lists. */
export interface TasksGroupsInfo {
  completedTasks: number[];
  uncompletedTasks: number[];
  /** One more than there are groups when everything is done. */
  firstUncompletedGroupId?: number;
  lastCompletedGroup?: number;
  /** The group of the last completed task, or the next one if that group is complete. */
  maxAchievedTasksGroupId?: number;
  lastGroupId?: number;
  lastTaskId?: number;
  allTasksCompleted?: boolean;
  [groupId: number]: TasksGroup;
}

/** Tasks and groups are numbered from 1 without gaps. */
export function tasksGroupsInfo(
  tasks: Readonly<Record<number, MetaTask>>,
  countOf: (task: MetaTask) => number,
): TasksGroupsInfo {
  const info: TasksGroupsInfo = { completedTasks: [], uncompletedTasks: [] };
  const groups: TasksGroup[] = [];
  for (const [id, task] of Object.entries(tasks)) {
    const completedAmount = countOf(task);
    const isCompleted = completedAmount >= task.amount;
    (isCompleted ? info.completedTasks : info.uncompletedTasks).push(Number(id));
    groups[task.tasksGroupId - 1] ??= { isCompleted: true };
    const group = groups[task.tasksGroupId - 1];
    group[Number(id)] = { completedAmount, isCompleted };
    group.isCompleted &&= isCompleted;
  }
  const lastCompletedTask = info.completedTasks.at(-1) ?? 0;
  const reached = groups.findIndex((group) => lastCompletedTask in group);
  const open = groups.findIndex((group) => !group.isCompleted);
  const done = groups.findLastIndex((group) => group.isCompleted);
  return Object.assign(info, Object.fromEntries(groups.map((group, index) => [index + 1, group])), {
    firstUncompletedGroupId: (open < 0 ? groups.length : open) + 1,
    lastCompletedGroup: done < 0 ? undefined : done + 1,
    maxAchievedTasksGroupId: reached < 0 ? 1 : reached + (groups[reached].isCompleted ? 2 : 1),
    lastGroupId: groups.length,
    lastTaskId: Object.keys(tasks).length,
    allTasksCompleted: info.uncompletedTasks.length === 0,
  });
}
