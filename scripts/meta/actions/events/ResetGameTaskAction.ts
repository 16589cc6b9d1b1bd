import { Action, type ActionOptions } from '@quorvane/playrig';
import type { TaskId } from '../../modules/tasks/TaskGame';

export interface ResetGameTaskActionOptions extends ActionOptions {
  taskGameManager: { getTaskById(id: TaskId): { reset(): unknown } | null | undefined };
  taskId: TaskId;
}

/** Resets a scripted scene, so that it can play again. */
export class ResetGameTaskAction extends Action<ResetGameTaskActionOptions> {
  /** Returns whether there is such a scene. */
  override async run(): Promise<boolean> {
    const task = this.options.taskGameManager.getTaskById(this.options.taskId);
    task?.reset();
    return Boolean(task);
  }
}
