import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface MergeGameConditionalActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getCurrentMergeGameKey'>;
  /** A board without an action of its own is a fault. */
  strict?: boolean;
}

/** Every merge board has its own action; the slots are the boards' keys. */
export class MergeGameConditionalAction extends Action {
  private readonly options: MergeGameConditionalActionOptions;

  constructor(options: MergeGameConditionalActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { userStorage, strict = true } = this.options;
    const key = userStorage.getCurrentMergeGameKey();
    if (this.caller?.has(key)) await this.caller.run(key);
    else if (strict) throw new Error(`No action for '${key}'`);
  }
}
