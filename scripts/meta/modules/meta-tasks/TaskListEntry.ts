import type { MetaTask, OpenNewRoomTask } from '#scripts/configs/meta/roomRecord';

export interface TaskPrice {
  /** Resource number. */
  type: number;
  amount: number;
}

/** A task as the tasks window shows it. */
export interface TaskListEntry {
  id: number;
  groupId: number;
  isActionTask: boolean;
  taskConfig: MetaTask | OpenNewRoomTask;
  /** How many of its items stand. */
  completedAmount: number;
  isCompleted: boolean;
  /** Of the present group, or the first that isn't finished. */
  active: boolean;
  /** Completed since the window was last open. */
  animateComplete: boolean;
  needDisappearAnim: boolean;
  needAppearAnim: boolean;
  /** None: it costs nothing. */
  taskPrice: TaskPrice | null;
  isAffordable: boolean;
  /** Steps of the story that point at it. */
  tutorialIds: number[];
}

/** Open tasks first, then those that have just been completed; groups in their order. */
export function compareEntries(a: TaskListEntry, b: TaskListEntry): number {
  return (
    a.groupId - b.groupId ||
    Number(a.isCompleted) - Number(b.isCompleted) ||
    Number(b.animateComplete) - Number(a.animateComplete) ||
    a.id - b.id
  );
}
