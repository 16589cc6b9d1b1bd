import { type Entity, InventoryAdapter, type StoredItem } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import type { SavedMergeItem, StoredRecord } from '#scripts/legacy/components/saved-data/SavedData';
import { copyOf } from '#scripts/utils/values';
import { typeOfItem } from './itemTypes';

/** The inventory slots beside the board. Items in them keep their id and their state. */
export class UserStorageInventoryAdapter extends InventoryAdapter {
  override addItem(entity: Entity, { slotIndex }: { slotIndex?: number | null } = {}): boolean {
    const userStorage = service('userStorage');
    const item = userStorage.getMergeItem(entity.id ?? '');
    if (!item) return false;
    const isStored = userStorage.addMergeItemToInventory(item, { slotIndex: slotIndex ?? undefined });
    if (isStored) updateSavedState(item, entity);
    return isStored;
  }

  /** Moves an item that fits neither on the board nor in its slot into the storage, which has no limit. */
  override keepItem(entity: Entity): void {
    const userStorage = service('userStorage');
    const item = userStorage.getMergeItem(entity.id ?? '');
    if (item) userStorage.addMergeItemToStorage(item);
  }

  override getItem(uid: string): StoredItem {
    const userStorage = service('userStorage');
    const item = userStorage.getMergeItem(uid);
    const type = item && typeOfItem(item.id);
    if (!type || !userStorage.deleteMergeItemFromInventory(uid)) return { type: '', options: {} };
    return { type, options: { id: uid, components: copyOf(item.state?.components ?? {}) } };
  }
}

/** Updates the stored record, which may be a little behind because not every change saves the board. */
function updateSavedState(item: SavedMergeItem, entity: Entity): void {
  const components = copyOf(entity.serialize().components) as Record<string, StoredRecord>;
  if (Object.keys(components).length > 0) item.state = { ...item.state, components };
}
