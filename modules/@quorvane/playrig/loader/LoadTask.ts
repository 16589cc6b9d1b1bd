import { EventEmitter } from '@quorvane/corebits';

/** One thing to load. It finishes exactly once, with or without an error. */
export class LoadTask<Result = unknown> extends EventEmitter {
  /** More of the task is loaded. Argument: the task. */
  static readonly EVENT_PROGRESS = 'progress';
  /**
   * The task is loaded or has failed. Arguments: error, result. Listeners return the tasks that must follow
   * it.
   */
  static readonly EVENT_SUBTASKS_REQUEST = 'subtasks_request';
  /** Subtasks must start. Argument: what the listeners of the request returned, a list of tasks from each. */
  static readonly EVENT_SUBTASKS_PROCESS = 'subtasks_process';
  /** The task has finished. Arguments: error, result, task. */
  static readonly EVENT_COMPLETE = 'complete';

  private _completed = 0;
  private _total = 0;
  private _finished = false;

  /** Builds a task of the class it is called on and starts it. */
  static load<Options, Result>(
    this: new (
      options: Options,
    ) => LoadTask<Result>,
    options: Options,
  ): Promise<Result> {
    return new this(options).load();
  }

  /** How many of the `total` parts are loaded. What counts as a part is up to the task. */
  get completed(): number {
    return this._completed;
  }

  get total(): number {
    return this._total;
  }

  get finished(): boolean {
    return this._finished;
  }

  /** For logs. */
  get description(): string {
    return '[unnamed]';
  }

  load(): Promise<Result> {
    return Promise.reject(new Error('Load method not implemented'));
  }

  /** Marks the task as finished after its `load` has thrown. */
  markFinished(): void {
    this._finished = true;
  }

  protected _processProgress(completed: number, total: number): void {
    this._completed = completed;
    this._total = total;
    this.emit(LoadTask.EVENT_PROGRESS, this);
  }

  /** Requests the subtasks before this task counts as finished, or the `Loader` could end in between. */
  protected async _processComplete(error: unknown, result: Result): Promise<Result> {
    const subtasks = await this.emit(LoadTask.EVENT_SUBTASKS_REQUEST, error, result);
    await this.emit(LoadTask.EVENT_SUBTASKS_PROCESS, subtasks);
    this._finished = true;
    await this.emit(LoadTask.EVENT_COMPLETE, error, result, this);
    return result;
  }
}
