import { Task, TaskRegistry } from '@quorvane/tesselix/engine';
import type { MergeGameManager } from '../game/MergeGameManager';
import type { MergeOrderList } from './MergeOrder';

export interface MultipleGroupTaskRegistryOptions {
  /** Keyed by room or event. */
  tasks: Readonly<Record<string, MergeOrderList>>;
  mergeGameManager: MergeGameManager;
}

/** Provides the orders of the current room or event, which come in groups, one after the other. */
export class MultipleGroupTaskRegistry extends TaskRegistry {
  private readonly _tasks: Readonly<Record<string, MergeOrderList>>;
  private readonly _mergeGameManager: MergeGameManager;

  constructor({ tasks, mergeGameManager }: MultipleGroupTaskRegistryOptions) {
    super();
    this._tasks = tasks;
    this._mergeGameManager = mergeGameManager;
  }

  override getTasks(group: number): Task[] {
    const key = this._mergeGameManager.getCurrentGameTasksKey();
    if (!Object.hasOwn(this._tasks, key)) throw new Error(`Unknown task collection name "${key}"`);
    return (this._tasks[key][group] ?? []).map((order) => new Task({ ...order, group }));
  }
}
