import type { TaskPartPlace } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';

/** Lets orders use items from the player's inventory. */
export class InventoryPartPlace implements TaskPartPlace<SavedMergeItem> {
  readonly name = 'inventoryItems';

  getParts(): SavedMergeItem[] {
    const { inventory } = config.merge.places;
    return Object.values(service('userStorage').getMergeItems()).filter(({ place }) => place === inventory);
  }

  getType({ id }: SavedMergeItem): string {
    return String(config.merge.items[id]);
  }

  take(items: readonly SavedMergeItem[]): void {
    for (const { uid } of items) {
      service('userStorage').deleteMergeItemFromInventory(uid);
      // A record left behind would come back as an item on the board.
      service('userStorage').deleteMergeItem(uid);
    }
  }
}
