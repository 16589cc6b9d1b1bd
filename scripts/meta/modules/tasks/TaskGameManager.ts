import { EventEmitter } from '@quorvane/corebits';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { TaskGame, TaskId } from './TaskGame';

/** Executes the task games that are due, in their order. */
export class TaskGameManager extends EventEmitter {
  /** Emitted with the task. */
  static readonly EVENT_ON_GAME_TASK_EXECUTED = 'onGameTaskExecuted';

  readonly gameTasks: readonly TaskGame[];
  private isStopped = false;
  /** Tasks being executed. One of their hooks may wait for the very window that asks for the next check. */
  private readonly executing = new Set<TaskGame>();

  constructor({ tasks = [] }: { tasks?: readonly TaskGame[] } = {}) {
    super();
    this.gameTasks = tasks;
  }

  getTaskById(id: TaskId): TaskGame | undefined {
    return this.gameTasks.find(({ taskId }) => taskId === id);
  }

  async init(): Promise<void> {
    for (const task of this.gameTasks) task.init();
  }

  isTaskExecuted(task: TaskGame | TaskId): boolean {
    return this.find(task)?.isExecuted ?? false;
  }

  /** Whether a scene that pays for the event's last run is due, but hasn't been played yet. */
  isOwing(eventName: string): boolean {
    return this.gameTasks.some((task) => task.paysFor.includes(eventName) && this.isWaiting(task));
  }

  async check(): Promise<void> {
    try {
      for (const task of this.gameTasks)
        if (task.enabled && task.isExecuted && task.resetCondition?.check(task)) task.reset();
      for (const task of this.gameTasks) {
        if (this.isStopped) return;
        await this.tryExecuteTask(task);
      }
    } finally {
      if (this.isStopped) console.info('Task game propagation stopped');
      this.isStopped = false;
    }
  }

  async tryExecuteTask(taskOrId: TaskGame | TaskId): Promise<void> {
    const task = this.find(taskOrId);
    if (!task || this.executing.has(task) || !this.isWaiting(task)) return;
    this.executing.add(task);
    try {
      await this.execute(task);
    } catch (error) {
      console.error(`Task game ${task.taskId} failed:`, error);
    } finally {
      this.executing.delete(task);
    }
  }

  private find(task: TaskGame | TaskId): TaskGame | undefined {
    return typeof task === 'object' ? task : this.getTaskById(task);
  }

  private isWaiting(task: TaskGame): boolean {
    if (!task.enabled) return false;
    // If the record depends on the room, it may be another one by now.
    task.loadData();
    return !task.isExecuted && this.isDue(task);
  }

  private isDue(task: TaskGame): boolean {
    const { executionCondition } = task;
    if (!executionCondition?.debug) return executionCondition?.check(task) ?? false;
    const explain = (data: unknown): void => {
      console.info(`Task ${task.taskId} execution condition debug:`);
      console.debug(data);
    };
    const { events } = executionCondition;
    events.on('onEmitDebugMetaData', explain);
    try {
      return executionCondition.check(task);
    } finally {
      events.remove('onEmitDebugMetaData', explain);
    }
  }

  private async execute(task: TaskGame): Promise<void> {
    const answer = await task.onBeforeExecute();
    if (answer?.stopPropagation) this.isStopped = true;
    if (answer?.preventTaskExecute) {
      console.debug(`Task execution is prevented: ${task.taskId}`);
      return;
    }
    // A hook that pays has already set this in the save that paid.
    task.isExecuted = true;
    task.executedAt = new Date();
    task.syncData();
    await task.onExecuted();
    // What has waited for the payment may begin now.
    if (task.paysFor.length > 0) globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
    // The async function turns an error that a listener throws at once into a rejection.
    void (async () => this.emit(TaskGameManager.EVENT_ON_GAME_TASK_EXECUTED, task))().catch(reportError);
    console.info(`Task game ${task.taskId} executed`);
  }
}

declare module '#scripts/common/services' {
  interface Services {
    TaskGameManager: TaskGameManager;
  }
}
