import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface GetMergeItemFromInventoryActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getMergeItem'>;
  itemUid: string;
}

/** Asks the board to take an item out of its inventory. */
export class GetMergeItemFromInventoryAction extends Action<GetMergeItemFromInventoryActionOptions> {
  override async run(): Promise<void> {
    const item = this.options.userStorage.getMergeItem(this.options.itemUid);
    if (item) globalEvents.emit(GameEvents.GET_MERGE_ITEM_FROM_INVENTORY, item);
  }
}
