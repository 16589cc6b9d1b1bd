import type { World } from '../../entities/World';
import { TaskCollectionComponent } from '../task-system/TaskCollectionComponent';
import { type MergeHelp, MergeHelpStrategy } from './MergeHelpStrategy';

/** An order waits to be handed in. */
export class CompleteTaskMergeHelpStrategy extends MergeHelpStrategy {
  static readonly KEY = 'CompleteTaskMergeHelpStrategy.KEY';

  protected readonly _world: World;

  constructor({ world }: { world: World }) {
    super();
    this._world = world;
  }

  override getHelp(): MergeHelp | null {
    const tasks = this._world.getEnabledComponent(TaskCollectionComponent.KEY)?.availableTasks ?? [];
    return tasks.some((task) => task.isActive) ? {} : null;
  }
}
