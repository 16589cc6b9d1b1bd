import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface MarkMergeItemAwardedActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'markMergeItemAwarded'>;
  itemId: number;
}

/** Marks the reward for discovering an item as taken. */
export class MarkMergeItemAwardedAction extends Action<MarkMergeItemAwardedActionOptions> {
  override async run(): Promise<void> {
    this.options.userStorage.markMergeItemAwarded(this.options.itemId);
  }
}
