import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Task } from './Task';

export interface SavedTaskCollection {
  group: number;
  completed: string[];
  completedCount: number;
}

export interface TaskCollectionOptions extends Partial<SavedTaskCollection> {
  /** How many groups a loop has. */
  maxGroup?: number;
  /** Starts again after the last group. Has no effect without `maxGroup`. */
  loop?: boolean;
  limit?: number;
}

/**
 * The orders of one group: completed, shown or still to come. Only the progress is saved; after loading, the
 * `TaskRegistry` provides the orders again.
 */
export class TaskCollectionComponent extends Component {
  static override readonly KEY: ComponentKey<TaskCollectionComponent> = ComponentKeys.tasks;

  group: number;
  /** Types of the completed orders of this group. */
  completed: string[];
  /** The number of orders completed in all groups. */
  completedCount: number;
  readonly maxGroup: number;
  readonly loop: boolean;
  /** Most orders shown at once. */
  readonly limit: number;
  protected _tasks: readonly Task[] = [];
  /** Still to be shown. */
  protected _remaining: readonly Task[] = [];
  protected _available: readonly Task[] = [];

  constructor(options: TaskCollectionOptions = {}) {
    super();
    this.group = options.group ?? 0;
    this.maxGroup = options.maxGroup ?? 0;
    this.loop = options.loop ?? false;
    this.limit = options.limit ?? 4;
    this.completedCount = options.completedCount ?? 0;
    this.completed = [...(options.completed ?? [])];
  }

  /** The orders that the player sees, oldest first. */
  get availableTasks(): readonly Task[] {
    return this._available;
  }

  get isEmpty(): boolean {
    return this._remaining.length === 0 && this._available.length === 0;
  }

  get isCompleted(): boolean {
    return this._tasks.length > 0 && this._tasks.every(({ type }) => this.completed.includes(type));
  }

  /** Entity types that the shown orders ask for. */
  get parts(): Set<string> {
    return new Set(this._available.flatMap((task) => Object.keys(task.parts)));
  }

  /** Replaces the orders with those of the current group. Completed ones aren't shown again. */
  addTasks(tasks: readonly Task[]): void {
    this._tasks = tasks;
    this._remaining = tasks.filter(({ type }) => !this.completed.includes(type));
  }

  /** Shows orders up to the limit and returns the new ones. */
  updateTasks(): readonly Task[] {
    const freePlaces = Math.max(this.limit - this._available.length, 0);
    const shown = this._remaining.slice(0, freePlaces);
    this._remaining = this._remaining.slice(freePlaces);
    this._available = [...this._available, ...shown];
    return shown;
  }

  completeTask(task: Task): void {
    this._available = this._available.filter((other) => other !== task);
    this.completed = [...this.completed, task.type];
    this.completedCount++;
    this.checkTasksCompletion();
  }

  /** Goes on to the next group once all orders of this one are completed. */
  checkTasksCompletion(): void {
    if (!this.isCompleted) return;
    this.completed = [];
    this.group++;
    if (this.loop && this.maxGroup !== 0 && this.group === this.maxGroup) this.group = 0;
  }

  override serialize(): SavedTaskCollection {
    const { group, completed, completedCount } = this;
    return { group, completed: [...completed], completedCount };
  }
}
