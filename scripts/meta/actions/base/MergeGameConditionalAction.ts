import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface MergeGameConditionalActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getCurrentMergeGameKey'>;
  /** A board without an action of its own is a fault. */
  strict?: boolean;
}

/**
 * Every merge board has its own action; the slots are the boards' keys. It gets whatever else this one is run with.
 */
export class MergeGameConditionalAction extends Action {
  private readonly userStorage: MergeGameConditionalActionOptions['userStorage'];
  private readonly strict: boolean;
  private readonly options: ActionOptions;

  constructor({ caller, userStorage, strict = true, ...options }: MergeGameConditionalActionOptions) {
    super({ caller });
    this.userStorage = userStorage;
    this.strict = strict;
    this.options = options;
  }

  override async run(): Promise<void> {
    const key = this.userStorage.getCurrentMergeGameKey();
    if (this.caller?.has(key)) await this.caller.run(key, this.options);
    else if (this.strict) throw new Error(`No action for '${key}'`);
  }
}
