import { EventEmitter } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import type { MetaCondition } from '../../conditions/MetaCondition';
import type { HookAnswer } from '../events/HookResult';
import type { TaskGameStorage, TaskRecord } from './taskGameStorage';

export type TaskHook = (
  actionManager: Pick<ActionManager, 'run'>,
  task: TaskGame,
) => HookAnswer | Promise<HookAnswer>;

/** Older tasks are known by numbers. */
export type TaskId = string | number;

export interface TaskGameOptions {
  taskId: TaskId;
  /** Off by default. */
  enabled?: boolean;
  /** If missing, the task is never executed. */
  executionCondition?: MetaCondition;
  /** When an executed task may be executed again. */
  resetCondition?: { check(task: TaskGame): boolean };
  /** Runs before the task is marked as executed. Its answer can prevent that. */
  onBeforeExecute?: TaskHook;
  /** Runs once the task is marked as executed. Its answer is ignored. */
  onExecuted?: TaskHook;
  /**
   * Names of the events whose last run this task pays for. They don't begin again while the task is due but
   * hasn't been executed.
   */
  paysFor?: readonly string[];
  storageAdapter: TaskGameStorage;
  actionManager: Pick<ActionManager, 'run'>;
  /** Data that the hooks read from the task. */
  contextData?: Readonly<Record<string, unknown>>;
  /** The merge board to which the task belongs, and its list of orders. No task sets them at present. */
  mergeGameKey?: string;
  mergeGameTasksKey?: string;
  /** Logs how the execution condition is decided. */
  debug?: boolean;
}

/** What a reset condition may read of a task. */
export type PlayedTask = Pick<TaskGame, 'isExecuted' | 'executedAt' | 'getParam'>;

/** A scripted step of the game that is played once, when its condition holds. */
export class TaskGame extends EventEmitter {
  /**
   * Emitted before the task is executed, despite its text, if there is no hook `onBeforeExecute`. Nothing
   * listens yet.
   */
  static readonly EVENT_ON_BEFORE_EXECUTE = 'onBeforeEnd';
  /** Emitted if the task has no hook `onExecuted`. Nothing listens yet. */
  static readonly EVENT_ON_EXECUTED = 'onExecuted';

  data: TaskRecord = {};

  constructor(private readonly options: TaskGameOptions) {
    super();
  }

  get taskId(): TaskId {
    return this.options.taskId;
  }
  get enabled(): boolean | undefined {
    return this.options.enabled;
  }
  get mergeGameKey(): string {
    return this.options.mergeGameKey ?? '';
  }
  get mergeGameTasksKey(): string {
    return this.options.mergeGameTasksKey ?? '';
  }
  get contextData(): Readonly<Record<string, unknown>> | undefined {
    return this.options.contextData;
  }
  get paysFor(): readonly string[] {
    return this.options.paysFor ?? [];
  }
  get resetCondition(): TaskGameOptions['resetCondition'] {
    return this.options.resetCondition;
  }
  get executionCondition(): MetaCondition | undefined {
    const { executionCondition, debug } = this.options;
    if (executionCondition) executionCondition.debug = debug ?? false;
    return executionCondition;
  }

  get isExecuted(): boolean | undefined {
    return this.data.executed;
  }
  set isExecuted(flag: boolean) {
    this.data.executed = flag;
  }

  /** An invalid date if the task has never been executed, or not since it was reset. */
  get executedAt(): Date {
    return new Date(this.data.executedAt ?? Number.NaN);
  }
  set executedAt(date: Date) {
    this.data.executedAt = date.toISOString();
  }

  getParam<T = unknown>(name: string): T | undefined {
    return this.params[name] as T | undefined;
  }

  setParam(name: string, value: unknown, save = true): void {
    this.params[name] = value;
    this.syncData(save);
  }

  resetParams(save = true): void {
    this.data.params = {};
    this.syncData(save);
  }

  reset(): void {
    this.isExecuted = false;
    delete this.data.executedAt;
    this.resetParams();
  }

  init(): void {
    this.loadData();
  }

  loadData(): void {
    this.data = this.options.storageAdapter.load(this.taskId);
  }

  /** Puts the data into the player's record. With `save`, the record is saved as well. */
  syncData(save = true): void {
    this.options.storageAdapter.sync(this.taskId, this.data, save);
  }

  async onBeforeExecute(): Promise<HookAnswer> {
    const { onBeforeExecute, actionManager } = this.options;
    if (onBeforeExecute) return onBeforeExecute(actionManager, this);
    void this.emit(TaskGame.EVENT_ON_BEFORE_EXECUTE);
  }

  async onExecuted(): Promise<void> {
    const { onExecuted, actionManager } = this.options;
    if (onExecuted) await onExecuted(actionManager, this);
    else void this.emit(TaskGame.EVENT_ON_EXECUTED);
  }

  private get params(): Record<string, unknown> {
    this.data.params ??= {};
    return this.data.params;
  }
}
