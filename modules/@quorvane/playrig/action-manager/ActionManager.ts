import { EventObject, type ObjectFactory } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';
import type { Action } from './Action';

/** The ids of all actions. Each table of actions adds its own with `declare module '@quorvane/playrig'`. */
export interface ActionIds extends Record<never, string> {}

export type ActionId = ActionIds[keyof ActionIds];

/** The options that each action accepts, added like `ActionIds`. Actions that aren't listed accept none. */
export interface RunOptions extends Record<never, object> {}

type OptionsOfOne<Id> = Id extends keyof RunOptions
  ? Partial<RunOptions[Id]>
  : Id extends ActionId
    ? Record<string, never>
    : object;
/** Ids that are only known while the game runs may come with any options. */
export type RunOptionsOf<Id> = [ActionId] extends [Id] ? object : OptionsOfOne<Id>;

/**
 * Builds actions by key and runs them side by side. Reports when the first one begins and when the last one
 * has ended.
 */
export class ActionManager<Id extends string = ActionId> extends EventObject {
  /** An action is about to run. Its key. */
  static readonly EVENT_BEFORE_ACTION = 'beforeAction';
  /** An action has completed. Its key. */
  static readonly EVENT_AFTER_ACTION = 'afterAction';
  /** An action, or a listener of the two events above, has failed. The action's key, the error. */
  static readonly EVENT_ERROR_ACTION = 'errorAction';
  /** An action begins while no other is running. */
  static readonly EVENT_BEGIN_ACTIONS = 'beginActions';
  /** The last running action has ended. */
  static readonly EVENT_END_ACTIONS = 'endActions';

  private readonly replacements = new Map<string, { action: string; once: boolean }>();
  /** Unlike `running`, still includes actions whose end the listeners are handling. */
  private runningCount = 0;
  private running: string[] = [];

  constructor(private readonly actionFactory: ObjectFactory) {
    super();
  }

  /** Throws synchronously, before any event, if the action can't be built. */
  run<Key extends Id>(key: Key, options?: RunOptionsOf<Key>): Promise<void> {
    const action = this.actionFactory.create<Action | null>(this.effectiveKey(key), [options ?? {}], {
      merge: true,
      rawWrap: true,
    });
    if (!action) throw new Error(`Not found action by key: ${key}`);
    return this.runInstance(action, key);
  }

  /** Starts after the caller's synchronous code. Events name the action by `key`. */
  async runInstance(action: Action, key: string): Promise<void> {
    await Promise.resolve();
    this.running.push(key);
    // Taken off the list only once: another run may have the same key.
    let listed = true;
    const unlist = (): void => {
      if (listed) this.removeRunning(key);
      listed = false;
    };
    try {
      if (this.runningCount === 0) this.tell(ActionManager.EVENT_BEGIN_ACTIONS);
      this.runningCount++;
      await this.events.emit(ActionManager.EVENT_BEFORE_ACTION, key);
      await action.run();
      unlist();
      await this.events.emit(ActionManager.EVENT_AFTER_ACTION, key);
    } catch (error) {
      unlist();
      this.tell(ActionManager.EVENT_ERROR_ACTION, key, error);
      throw error;
    } finally {
      // `resetRunActions` may have been called in the meantime.
      this.runningCount = Math.max(this.runningCount - 1, 0);
      if (this.runningCount === 0) this.tell(ActionManager.EVENT_END_ACTIONS);
    }
  }

  /** Later runs of `key` build `replacement` instead; with `once` only the next one. */
  replace(key: Id, replacement: Id, once = false): void {
    this.replacements.set(key, { action: replacement, once });
  }

  getRunningActions(): string[] {
    return [...this.running];
  }

  hasRunAction(): boolean {
    return this.runningCount > 0;
  }

  /** Forgets the running actions without stopping them. */
  resetRunActions(): void {
    this.runningCount = 0;
    this.running = [];
  }

  /** Doesn't wait for the listeners, and their errors don't make an action fail. */
  private tell(event: string, ...args: unknown[]): void {
    void (async () => this.events.emit(event, ...args))().catch(reportError);
  }

  private effectiveKey(key: string): string {
    const replacement = this.replacements.get(key);
    if (replacement?.once) this.replacements.delete(key);
    return replacement?.action ?? key;
  }

  private removeRunning(key: string): void {
    const index = this.running.indexOf(key);
    if (index >= 0) this.running.splice(index, 1);
  }
}
