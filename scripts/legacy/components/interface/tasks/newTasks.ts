import { report } from '#scripts/common/ask';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { RoomState } from '../../saved-data/SavedData';
import { taskMetaHelper } from '../../services/taskMetaHelper';

/**
 * Returns whether a new group of tasks has opened since the last call, and reports its tasks. Neither the
 * room's first group counts, nor what was open when `getTasksGroupsInfo` was first called for the room.
 */
export function noteNewTasks(room: RoomState, roomConfig: RoomRecord): boolean {
  const info = taskMetaHelper.getTasksGroupsInfo(roomConfig, { dontSaveAchievedGroupId: true });
  const tasksGroupId = info.maxAchievedTasksGroupId ?? 0;
  if (tasksGroupId <= Math.max(1, room.lastShowedTasksGroupId ?? 0)) return false;
  room.lastShowedTasksGroupId = tasksGroupId;
  const ids = Object.keys(info[tasksGroupId] ?? {})
    .map(Number)
    .filter((id) => roomConfig.tasks[id]);
  for (const taskId of ids) report('game:room:tasks', { type: 'new', taskId, tasksGroupId });
  return ids.length > 0;
}
