import { TaskCollectionComponent, type TaskCollectionOptions } from '@quorvane/tesselix/engine';
import type { MergeOrderList } from './MergeOrder';

export interface GroupLimitTaskCollectionOptions extends TaskCollectionOptions {
  tasksData?: MergeOrderList;
}

/** Orders that end with the last group of their list, or start again from the first. */
export class GroupLimitTaskCollectionComponent extends TaskCollectionComponent {
  readonly tasksData: MergeOrderList | null;

  constructor(options: GroupLimitTaskCollectionOptions = {}) {
    super(options);
    this.tasksData = options.tasksData ?? null;
  }

  /** Index of the last group. */
  get limitGroup(): number {
    return Math.max((this.tasksData?.length ?? 0) - 1, 0);
  }

  /** True when even the last group is done and nothing follows. */
  get isOver(): boolean {
    const last = this.tasksData?.[this.limitGroup] ?? [];
    const isLast = !this.loop && this.group === this.limitGroup && last.length > 0;
    return isLast && last.every(({ type }) => this.completed.includes(type));
  }

  override checkTasksCompletion(): void {
    const isLooping = this.loop && this.maxGroup !== 0;
    if (this.group < this.limitGroup || isLooping) super.checkTasksCompletion();
    // A game update may have shortened the list, so that the saved group is past its end.
    const end = isLooping ? this.maxGroup - 1 : this.limitGroup;
    if (this.group > end) this.group = 0;
  }

  repeatGroup(): void {
    this.completed = [];
    this.forgetTasks();
  }

  /** Drops the open orders, so that they are fetched from the registry again. */
  forgetTasks(): void {
    this._remaining = [];
    this._available = [];
  }
}
