// Scripted scenes: whether they have played, and whether they may play again.

import { globals } from '@quorvane/stage';
import type { PlayedTask, TaskId } from '../modules/tasks/TaskGame';
import type { StoredTasks } from '../modules/tasks/taskGameStorage';
import type { Conditions } from './CompositeCondition';
import { isEmpty } from './eventRecords';
import { ConditionWithOptions } from './MetaCondition';

interface Options {
  taskId: TaskId;
  /** If omitted, either answer will do. */
  isExecuted?: boolean;
  taskStorageAdapter: StoredTasks;
  /** Only matters without `isExecuted`: the condition doesn't hold if nothing is stored. */
  strict?: boolean;
}

/** A scripted scene has played, or hasn't. If nothing is stored, neither holds. */
export class TaskGameCondition extends ConditionWithOptions<Options> {
  override check(): boolean {
    const { taskId, isExecuted, taskStorageAdapter, strict } = this.options;
    const record = taskStorageAdapter.load(taskId);
    if (strict && isEmpty(record)) return false;
    return isExecuted == null || record.executed === isExecuted;
  }
}

/** Decides whether a scripted scene may play again. */
export interface TaskGameCheck {
  check(task: PlayedTask): boolean;
}

/** Not used yet. */
export class CompositeTaskGameCondition implements TaskGameCheck {
  private readonly conditions: Conditions<TaskGameCheck>;

  constructor({ conditions }: { conditions: Conditions<TaskGameCheck> }) {
    this.conditions = conditions;
  }

  check(task: PlayedTask): boolean {
    return Object.values(this.conditions).every((condition) => condition.check(task));
  }
}

/** The scene last played before the given date, in an earlier season. */
export class ExecutedBeforeStartDate implements TaskGameCheck {
  constructor(private readonly startDate: Date) {}

  check({ isExecuted, executedAt }: PlayedTask): boolean {
    return isExecuted === true && executedAt.getTime() < this.startDate.getTime();
  }
}

/** The player is in another room than when the scene played. Not used yet: no scene stores its room. */
export class ExecutedInAnotherRoomCondition implements TaskGameCheck {
  check(task: PlayedTask): boolean {
    const { currentRoom } = globals;
    // The number may be stored as a text.
    return (
      currentRoom !== undefined && String(task.getParam('executedInRoom')) !== String(currentRoom.configId)
    );
  }
}

/** The scene last played on an earlier day, counted in UTC. */
export class ExecutedYesterdayOrBeforeTaskGameCondition implements TaskGameCheck {
  check({ isExecuted, executedAt }: PlayedTask): boolean {
    return isExecuted === true && executedAt.getTime() < new Date().setUTCHours(0, 0, 0, 0);
  }
}
