import type { TaskId } from '#scripts/meta/modules/tasks/TaskGame';
import type { StoredTasks } from '#scripts/meta/modules/tasks/taskGameStorage';
import { isEmpty } from '../isEmpty';
import { MetaCondition } from '../MetaCondition';

interface Options {
  taskId: TaskId;
  isExecuted?: boolean;
  taskStorageAdapter: StoredTasks;
  /** Something must be stored. */
  strict?: boolean;
}

/** Whether a scripted scene has played. Before anything is stored it has neither played nor not played. */
export class TaskGameCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { taskId, isExecuted, taskStorageAdapter, strict } = this.options;
    const record = taskStorageAdapter.load(taskId);
    if (strict && isEmpty(record)) return false;
    return isExecuted == null || record.executed === isExecuted;
  }
}
