import { CompleteTaskMergeHelpStrategy, type MergeHelp } from '@quorvane/tesselix/engine';
import { TaskCollectionManagerComponent } from '../orders/TaskCollectionManagerComponent';

/** Applies when an order of the current room or event is ready to be handed in. */
export class CompleteTasksMergeHelpStrategy extends CompleteTaskMergeHelpStrategy {
  override getHelp(): MergeHelp | null {
    const manager = this._world.getEnabledComponent(TaskCollectionManagerComponent.KEY);
    const tasks = manager?.getCurrentTaskCollection().availableTasks ?? [];
    return tasks.some((task) => task.isActive) ? {} : null;
  }
}
