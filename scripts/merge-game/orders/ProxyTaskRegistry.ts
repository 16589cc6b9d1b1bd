import { type Task, TaskRegistry } from '@quorvane/tesselix/engine';

/** Base of registries that filter the orders of another one. */
export class ProxyTaskRegistry extends TaskRegistry {
  constructor(protected readonly _taskRegistry: TaskRegistry) {
    super();
  }

  override getTasks(group: number): Task[] {
    return this._taskRegistry.getTasks(group);
  }
}
