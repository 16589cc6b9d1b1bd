import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { StoredTasks } from '#scripts/meta/modules/tasks/taskGameStorage';

export class ExecutedGameTaskCondition extends TutorialStepCondition {
  constructor(private readonly _taskGameStorageAdapter: StoredTasks) {
    super();
  }

  override check({ taskId }: ConditionRecord & { taskId: string }): boolean {
    return Boolean(this._taskGameStorageAdapter.load(taskId).executed);
  }
}
