import type { EventKey } from '@quorvane/corebits';
import type { ActionManager } from './ActionManager';

/** A slot, the key of the action that runs for it, and that action's default options. */
export type CallerEntry = readonly [slot: EventKey, action?: string | null, options?: object];

export interface ActionCallerOptions {
  actionManager: ActionManager<string>;
  actions: readonly CallerEntry[];
}

/**
 * Lets the configuration decide what follows: an action names a slot, and the table names the action that
 * runs for it.
 */
export class ActionCaller {
  private readonly actionManager: ActionManager<string>;
  private readonly actions: readonly CallerEntry[];

  constructor({ actionManager, actions }: ActionCallerOptions) {
    this.actionManager = actionManager;
    this.actions = actions;
  }

  has(slot: EventKey): boolean {
    return this.actions.some(([name]) => name === slot);
  }

  /** Only the slot's first entry counts. An empty slot completes at once. */
  run(slot: EventKey, options: object = {}): Promise<void> {
    const [, action, defaults] = this.actions.find(([name]) => name === slot) ?? [];
    return action ? this.actionManager.run(action, { ...defaults, ...options }) : Promise.resolve();
  }
}
