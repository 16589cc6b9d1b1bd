import { EventEmitter } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';
import { LoadTask } from './LoadTask';

export type LoadErrorCallback = (error: unknown, result: unknown, task: LoadTask) => void;

/**
 * Runs all its tasks at the same time and reports their combined progress. A failing task never stops the
 * run. The game doesn't listen to the events yet.
 */
export class Loader extends EventEmitter {
  /** A task starts. Argument: the task. */
  static readonly EVENT_START_TASK = 'start';
  /** The combined progress has changed. Argument: the progress from 0 to 1. */
  static readonly EVENT_PROGRESS = 'progress';
  /** A task has failed. Arguments: error, result, task. */
  static readonly EVENT_ERROR = 'error';
  /** A task has finished, with or without an error. Argument: the task. */
  static readonly EVENT_FINISH_TASK = 'finish';
  /** All tasks have finished. Not emitted after `stop`, or if there were no tasks. */
  static readonly EVENT_COMPLETE = 'complete';

  /** All tasks that have started, including finished ones. */
  private readonly tasks: LoadTask[] = [];
  private readonly inProgress = new Set<LoadTask>();
  private stopped = false;
  private loadStart = 0;
  /** Resolves the promise of `load`. */
  private done = (): void => {};

  /** Takes all tasks out of `queue` when loading starts. */
  constructor(private readonly queue: LoadTask[]) {
    super();
  }

  static load(tasks: LoadTask[], onError?: LoadErrorCallback): Promise<void> {
    const loader = new Loader(tasks);
    if (onError) loader.on(Loader.EVENT_ERROR, onError);
    return loader.load();
  }

  /** Completes when every task has finished: without tasks at once, but never after a stop. */
  load(): Promise<void> {
    this.loadStart = performance.now();
    if (!this.queue.length) return Promise.resolve();
    return new Promise((resolve) => {
      this.done = resolve;
      for (const task of this.queue.splice(0)) this.start(task);
    });
  }

  /** Running tasks continue, but only report progress when they end, and `load` never completes. */
  stop(): void {
    this.stopped = true;
  }

  getTasksInProgress(): LoadTask[] {
    return [...this.inProgress];
  }

  get completedCount(): number {
    return this.tasks.reduce((sum, task) => sum + task.completed, 0);
  }

  /** A task that hasn't reported any progress counts as one unit. */
  get totalCount(): number {
    return this.tasks.reduce((sum, task) => sum + Math.max(task.total, 1), 0);
  }

  /** The share of tasks that have finished, from 0 to 1. */
  get progressTasks(): number {
    const finished = this.tasks.filter((task) => task.finished).length;
    return this.tasks.length ? finished / this.tasks.length : 0;
  }

  /** From 0 to 1, and 1 only when every task has finished. */
  get progress(): number {
    return this.tasks.length ? (this.completedCount / this.totalCount + this.progressTasks) / 2 : 0;
  }

  get isComplete(): boolean {
    return this.tasks.every((task) => task.finished);
  }

  /** Milliseconds since the start. */
  get loadTime(): number {
    return this.loadStart ? performance.now() - this.loadStart : 0;
  }

  /** The estimated duration of the whole run in milliseconds, based on the progress so far. */
  get estimateLoadTime(): number {
    return this.progress ? this.loadTime / this.progress : 0;
  }

  private start(task: LoadTask): void {
    this.tasks.push(task);
    task.on(LoadTask.EVENT_PROGRESS, () => {
      if (!this.stopped) this.tell(Loader.EVENT_PROGRESS, this.progress);
    });
    task.on(LoadTask.EVENT_COMPLETE, this.finish, this);
    task.on(LoadTask.EVENT_SUBTASKS_PROCESS, (lists: readonly (LoadTask[] | null | undefined)[]) => {
      for (const list of lists) for (const subtask of list ?? []) this.start(subtask);
    });
    this.tell(Loader.EVENT_START_TASK, task);
    this.inProgress.add(task);
    void this.run(task);
  }

  private async run(task: LoadTask): Promise<void> {
    try {
      await task.load();
    } catch (error) {
      // The task had already finished, so this is a listener's error. Nobody awaits `run`, so that the error
      // is reported like any unhandled one.
      if (!this.inProgress.has(task)) throw error;
      task.markFinished();
      this.finish(error, undefined, task);
    }
  }

  private finish(error: unknown, result: unknown, task: LoadTask): void {
    if (error) this.tell(Loader.EVENT_ERROR, error, result, task);
    this.inProgress.delete(task);
    this.tell(Loader.EVENT_PROGRESS, this.progress);
    this.tell(Loader.EVENT_FINISH_TASK, task);
    if (!this.isComplete || this.stopped) return;
    this.tell(Loader.EVENT_COMPLETE);
    this.done();
  }

  /** A listener's error must not leave the game on its loading screen. */
  private tell(event: string, ...args: unknown[]): void {
    try {
      this.emit(event, ...args).catch(reportError);
    } catch (error) {
      reportError(error);
    }
  }
}
