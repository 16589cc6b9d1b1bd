// Actions that decide which others run.

import type { PlainRecord } from '@quorvane/corebits';
import {
  Action,
  type ActionCondition,
  type ActionId,
  type ActionManager,
  type ActionOptions,
} from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface RunActionsOptions extends ActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  actions: readonly { key: ActionId; args?: object }[];
}

/** Runs a list of actions, one after another. */
export class RunActions extends Action<RunActionsOptions> {
  override async run(): Promise<void> {
    const { actionManager, actions } = this.options;
    for (const { key, args = {} } of actions) await actionManager.run(key, args);
  }
}

/** Runs the slot `need` or `notNeed`, depending on the answer of `_processCheckNeed`. Not used yet. */
export abstract class CheckNeedAction<Options extends ActionOptions = ActionOptions> extends Action<Options> {
  static readonly CALLER_NEED = 'need';
  static readonly CALLER_NOT_NEED = 'notNeed';

  protected abstract _processCheckNeed(): Promise<boolean>;

  override async run(): Promise<void> {
    const isNeeded = await this._processCheckNeed();
    await this.caller?.run(isNeeded ? CheckNeedAction.CALLER_NEED : CheckNeedAction.CALLER_NOT_NEED);
  }
}

export interface CheckNeedByCurrentPlatformActionOptions extends ActionOptions {
  /** What the game runs on, such as "ios". */
  currentPlatform: string;
  targetPlatforms: readonly string[];
}

/** Runs `need` on the target platforms, and `notNeed` on all others. Not used yet. */
export class CheckNeedByCurrentPlatformAction extends CheckNeedAction<CheckNeedByCurrentPlatformActionOptions> {
  protected override async _processCheckNeed(): Promise<boolean> {
    return this.options.targetPlatforms.includes(this.options.currentPlatform);
  }
}

export interface RunByCurrentAppPlatformActionOptions extends ActionOptions {
  /** The store or portal. */
  currentAppPlatform: string;
}

/**
 * Runs the action for the current store. The slots are the stores' names, and `other` for the rest.
 * Not used yet.
 */
export class RunByCurrentAppPlatformAction extends Action<RunByCurrentAppPlatformActionOptions> {
  static readonly CALLER_DEFAULT = 'other';

  override async run(): Promise<void> {
    const isKnown = this.caller?.has(this.options.currentAppPlatform);
    await this.caller?.run(
      isKnown ? this.options.currentAppPlatform : RunByCurrentAppPlatformAction.CALLER_DEFAULT,
    );
  }
}

export interface CompositeConditionalActionOptions extends ActionOptions {
  condition: ActionCondition;
  action: Pick<Action, 'run'>;
  [question: string]: unknown;
}

/** Runs an action if its condition is met. All further options are passed to the condition. Not used yet. */
export class CompositeConditionalAction extends Action {
  private readonly condition: ActionCondition;
  private readonly action: Pick<Action, 'run'>;
  private readonly question: PlainRecord;

  constructor({ condition, action, ...question }: CompositeConditionalActionOptions) {
    super();
    this.condition = condition;
    this.action = action;
    this.question = question;
  }

  override async run(): Promise<void> {
    if (await this.condition.check(this.question)) await this.action.run();
  }
}

export interface MergeGameConditionalActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getCurrentMergeGameKey'>;
  /** Throws when the board has no action of its own. */
  strict?: boolean;
}

/** Runs the current merge board's action with this one's options. The slots are the boards' keys. */
export class MergeGameConditionalAction extends Action {
  private readonly userStorage: MergeGameConditionalActionOptions['userStorage'];
  private readonly strict: boolean;
  private readonly otherOptions: ActionOptions;

  constructor({ caller, userStorage, strict = true, ...options }: MergeGameConditionalActionOptions) {
    super({ caller });
    this.userStorage = userStorage;
    this.strict = strict;
    this.otherOptions = options;
  }

  override async run(): Promise<void> {
    const key = this.userStorage.getCurrentMergeGameKey();
    if (this.caller?.has(key)) await this.caller.run(key, this.otherOptions);
    else if (this.strict) throw new Error(`No action for '${key}'`);
  }
}
