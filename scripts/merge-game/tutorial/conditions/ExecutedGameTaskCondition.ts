import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';

export interface GameTaskRecords {
  load(taskId: string): { executed?: boolean } | null | undefined;
}

export class ExecutedGameTaskCondition extends TutorialStepCondition {
  constructor(private readonly _taskGameStorageAdapter: GameTaskRecords) {
    super();
  }

  override check({ taskId }: ConditionRecord & { taskId: string }): boolean {
    return Boolean(this._taskGameStorageAdapter.load(taskId)?.executed);
  }
}
