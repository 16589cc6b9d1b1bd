import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import type { TaskGameStorageAdapter } from '#scripts/common/quietModules';

export class ExecutedGameTaskCondition extends TutorialStepCondition {
  constructor(private readonly _taskGameStorageAdapter: TaskGameStorageAdapter) {
    super();
  }

  override check({ taskId }: ConditionRecord & { taskId: string }): boolean {
    return Boolean(this._taskGameStorageAdapter.load(taskId).executed);
  }
}
