import { config } from '#scripts/configs/config';
import { generateId } from '../services/ids';
import type { RecordCore } from './RecordCore';
import type { RecordMergeBoards } from './RecordMergeBoards';
import type { SavedMergeItem } from './SavedData';
import { inStorageOrder } from './storageQueue';

const { field, storage } = config.merge.places;

/** The name or the number of a place. */
export type MergePlace = keyof typeof config.merge.places | number;

/** The items of the merge boards and the queue of those that wait for a free cell. */
export class RecordMergeItems {
  constructor(
    private readonly record: RecordCore,
    private readonly board: RecordMergeBoards,
  ) {}

  getMergeItems(key?: string): Record<string, SavedMergeItem> {
    return this.board.getMergeData(key).items;
  }

  getMergeItem(uid: string, key?: string): SavedMergeItem | false {
    return this.getMergeItems(key)[uid] ?? false;
  }

  setMergeItem(uid: string, item = {} as SavedMergeItem, save = true, key?: string): void {
    item.updatedAt = Date.now();
    this.getMergeItems(key)[uid] = item;
    if (save) this.record.save();
  }

  addMergeItem(item: Partial<SavedMergeItem> = {}, save = true, key?: string): SavedMergeItem {
    const added = Object.assign(item, { uid: item.uid || generateId() }) as SavedMergeItem;
    this.setMergeItem(added.uid, added, save, key);
    return added;
  }

  deleteMergeItem(uid: string, save = true): boolean {
    if (!this.getMergeItem(uid)) return false;
    delete this.getMergeItems()[uid];
    if (save) this.record.save();
    return true;
  }

  getMergeItemsOnField(key?: string): SavedMergeItem[] {
    return this.itemsAt(field, key);
  }

  getMergeItemsOnFieldFromAllGames(): SavedMergeItem[] {
    return Object.keys(this.board.getMergeGames()).flatMap((key) => this.getMergeItemsOnField(key));
  }

  cleanMergeStorage(save = true): void {
    this.deleteItemsAt(storage, save);
  }

  cleanMergeField(save = true): void {
    this.deleteItemsAt(field, save);
  }

  setMergeItemPlace(
    uid: string,
    place: MergePlace,
    save = true,
    key?: string,
    isPrioritized = false,
  ): boolean {
    const item = this.getMergeItem(uid, key);
    const number = placeNumber(place);
    if (!item || number === undefined) return false;
    Object.assign(item, { place: number, updatedAt: Date.now(), isPrioritized });
    if (number === storage) item.sortIndex = this.getLastStorageSortIndex(key) + 1;
    else delete item.sortIndex;
    if (save) this.record.save();
    return true;
  }

  getLastStorageSortIndex(key?: string): number {
    return Math.max(0, ...this.itemsAt(storage, key).map(({ sortIndex }) => sortIndex || 0));
  }

  getStorageMergeItems(): SavedMergeItem[] {
    return inStorageOrder(this.itemsAt(storage));
  }

  /** Skips items that this version doesn't know: they stay in the queue for a later version. */
  getFirstItemFromStorage(): SavedMergeItem | undefined {
    return this.getStorageMergeItems().find(({ id }) => config.merge.items[id] !== undefined);
  }

  /** The item's record stays until the board, which makes a new entity of it, is saved. */
  popMergeItemFromStorage(save = true): SavedMergeItem | false {
    const item = this.getFirstItemFromStorage();
    return item !== undefined && this.deleteMergeItemFromStorage(item.uid, save) && item;
  }

  addMergeItemToStorage(
    item: SavedMergeItem | null | undefined,
    save = true,
    key?: string,
    isPrioritized = true,
    source = '',
  ): boolean {
    const stored = item ? this.getMergeItem(item.uid, key) : false;
    if (!item || !stored || stored.place === storage) return false;
    const itemName = config.merge.items[item.id];
    this.record.report('game:merge:addToStorage', { itemId: item.id, itemName, source });
    return this.setMergeItemPlace(item.uid, storage, save, key, isPrioritized);
  }

  /** Assigns the item to the board; its record isn't deleted. */
  deleteMergeItemFromStorage(uid: string, save = true): boolean {
    const item = this.getMergeItem(uid);
    return item !== false && item.place !== field && this.setMergeItemPlace(uid, field, save);
  }

  private itemsAt(place: number, key?: string): SavedMergeItem[] {
    return Object.values(this.getMergeItems(key)).filter((item) => item.place === place);
  }

  private deleteItemsAt(place: number, save: boolean): void {
    const items = this.getMergeItems();
    for (const [uid, item] of Object.entries(items)) if (item.place === place) delete items[uid];
    if (save) this.record.save();
  }
}

function placeNumber(place: MergePlace): number | undefined {
  const places: Record<number | string, unknown> = config.merge.places;
  const number = typeof place === 'number' ? place : places[place];
  // The table also has the name of each number.
  return typeof number === 'number' && places[number] !== undefined ? number : undefined;
}
