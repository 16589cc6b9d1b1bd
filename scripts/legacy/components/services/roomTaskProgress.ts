import { config } from '#scripts/configs/config';
import type { RoomState } from '../saved-data/SavedData';

export interface RoomTaskProgress {
  /** From 0 to 1; more if the player has done tasks that the room no longer has. */
  percent: number;
  /** From 0 to 100. */
  percentInt: number;
  /** What `percentInt` was before the last task was completed. Below 0 if none is completed yet. */
  prevPercentInt: number;
}

export function roomTaskProgress({ configId, tasks = {} }: RoomState): RoomTaskProgress {
  const all = Object.keys(config.meta.roomsConfig[configId]?.tasks ?? {}).length || 1;
  const completed = Object.values(tasks).filter((task) => task.completed).length;
  const percent = completed / all;
  return {
    percent,
    percentInt: Math.min(100, Math.round(100 * percent)),
    prevPercentInt: Math.round((100 * (completed - 1)) / all),
  };
}
