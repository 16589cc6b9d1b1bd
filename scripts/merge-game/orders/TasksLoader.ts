import { type ComponentKey, DataLoader, type World } from '@quorvane/tesselix/engine';
import type { MergeTasks } from '#scripts/legacy/components/saved-data/SavedData';
import type { MergeGameManager } from '../game/MergeGameManager';
import { GroupLimitTaskCollectionComponent } from './GroupLimitTaskCollectionComponent';
import type { TaskCollectionManagerComponent } from './TaskCollectionManagerComponent';

export interface TasksLoaderOptions {
  world: World;
  mergeGameManager: MergeGameManager;
}

/**
 * Restores the progress of every collection of orders. The board's orders come from the `TaskRegistry`; a
 * collection only uses `tasksData` to know how many groups there are and what belongs to each.
 */
export class TasksLoader extends DataLoader {
  private readonly _world: World;
  private readonly _mergeGameManager: MergeGameManager;

  constructor({ world, mergeGameManager }: TasksLoaderOptions) {
    super();
    this._world = world;
    this._mergeGameManager = mergeGameManager;
  }

  override load(key: ComponentKey<TaskCollectionManagerComponent>, { collections = {} }: MergeTasks): void {
    const manager = this._world.getComponent(key);
    if (!manager) return;
    manager.setMergeGameManager(this._mergeGameManager);
    const { tasks = {} } = this._mergeGameManager.getCurrentGameConfig();
    for (const [name, options] of Object.entries(manager.getTaskCollectionConfigs())) {
      const collection = { ...options, ...collections[name], tasksData: tasks[name] };
      manager.setTaskCollection(name, new GroupLimitTaskCollectionComponent(collection));
    }
  }
}
