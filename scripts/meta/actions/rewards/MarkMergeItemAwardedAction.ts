import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface MarkMergeItemAwardedActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'markMergeItemAwarded'>;
  itemId: number;
}

/** Marks the reward for discovering an item as taken. */
export class MarkMergeItemAwardedAction extends Action {
  private readonly options: MarkMergeItemAwardedActionOptions;

  constructor(options: MarkMergeItemAwardedActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    this.options.userStorage.markMergeItemAwarded(this.options.itemId);
  }
}
