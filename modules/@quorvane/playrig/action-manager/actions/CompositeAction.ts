import type { DI, InstanceBuilderDI, PlainRecord } from '@quorvane/corebits';
import { Action, type ActionOptions } from '../Action';
import type { ActionManager } from '../ActionManager';

export interface CompositeActionOptions extends ActionOptions {
  actionManager: ActionManager;
  di: DI;
  builders: readonly InstanceBuilderDI[];
  /** The prefix of the keys under which the children run. */
  contextKey?: string;
}

/**
 * Base class of actions made of others; subclasses decide when each one runs. Options that this class doesn't
 * use itself, including `caller`, go to the children.
 */
export class CompositeAction extends Action {
  protected readonly builders: readonly InstanceBuilderDI[];
  private readonly actionManager: ActionManager;
  private readonly di: DI;
  private readonly contextKey: string;
  private readonly childOptions: PlainRecord;

  constructor(options: CompositeActionOptions) {
    super();
    const { contextKey = 'composite', actionManager, di, builders, ...childOptions } = options;
    this.contextKey = contextKey;
    this.actionManager = actionManager;
    this.di = di;
    this.builders = builders;
    this.childOptions = childOptions;
  }

  protected _runActionInstance(recipe: InstanceBuilderDI, extraOptions: PlainRecord = {}): Promise<void> {
    const child = recipe.snapshot().mergeArgsWithWrap({ ...this.childOptions, ...extraOptions });
    const action = this.di.createFromBuilder<Action>(child, {}, this.contextKey);
    return this.actionManager.runInstance(action, `${this.contextKey}:${this.builders.indexOf(recipe)}`);
  }
}
