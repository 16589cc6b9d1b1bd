import { config } from '#scripts/configs/config';
import { RecordMergeItems } from './RecordMergeItems';
import type { SavedMergeItem } from './SavedData';

const { field, inventory, storage } = config.merge.places;

export type InventorySlots = Record<number, string>;

/** The slots beside the board, filled from the first one on. */
export class RecordInventory extends RecordMergeItems {
  getAvailableInventorySlotsCount(key?: string): number | undefined {
    return this.getMergeData(key).availableInventorySlotsCount;
  }

  setAvailableInventorySlotsCount(count: number, save = true, key?: string): void {
    this.getMergeData(key).availableInventorySlotsCount = count;
    if (save) this.save();
  }

  isInventorySlotsMaxReached(): boolean {
    return (this.getAvailableInventorySlotsCount() ?? 0) >= this.boardParams.maxInventorySlotsCount;
  }

  /** Settles the number of slots and closes the gaps. Saves only what has changed: views ask all the time. */
  checkInventoryMergeItems(save = true): void {
    const slots = this.settleSlotsCount();
    const uids = this.inventoryUids();
    const arranged: InventorySlots = {};
    for (let slot = 1; slot <= slots; slot++) arranged[slot] = uids[slot - 1] ?? '';
    const board = this.getMergeData();
    if (JSON.stringify(board.inventory) === JSON.stringify(arranged)) return;
    board.inventory = arranged;
    // Only when a player had more slots than the board has now.
    for (const uid of uids.slice(slots)) this.setMergeItemPlace(uid, storage, false);
    if (save) this.save();
  }

  getInventoryMergeItems(withItems?: false): InventorySlots;
  getInventoryMergeItems(withItems: true): Record<number, SavedMergeItem | ''>;
  getInventoryMergeItems(withItems = false): Record<number, SavedMergeItem | string> {
    this.checkInventoryMergeItems();
    const { inventory: slots, items } = this.getMergeData();
    if (!withItems) return slots;
    return Object.fromEntries(Object.entries(slots).map(([slot, uid]) => [slot, items[uid] ?? '']));
  }

  setInventoryMergeItems(slots: InventorySlots): void {
    this.getMergeData().inventory = slots;
  }

  isAvailablePlaceInInventory(): boolean {
    return Object.values(this.getInventoryMergeItems()).includes('');
  }

  addMergeItemToInventory(
    item: Pick<SavedMergeItem, 'uid'> | null | undefined,
    { slotIndex = 0 }: { slotIndex?: number } = {},
    save = true,
  ): boolean {
    if (!item || !this.isAvailablePlaceInInventory()) return false;
    const uids = this.inventoryUids();
    uids.splice(slotIndex >= 1 ? slotIndex - 1 : uids.length, 0, item.uid);
    this.arrange(uids, save);
    return this.setMergeItemPlace(item.uid, inventory, save);
  }

  deleteMergeItemFromInventory(uid: string, save = true): boolean {
    const uids = Object.values(this.getInventoryMergeItems());
    if (!uid || !uids.includes(uid)) return false;
    this.arrange(
      uids.filter((other) => other !== uid),
      save,
    );
    return this.setMergeItemPlace(uid, field, save);
  }

  private arrange(uids: readonly string[], save: boolean): void {
    this.setInventoryMergeItems(Object.fromEntries(uids.map((uid, index) => [index + 1, uid])));
    this.checkInventoryMergeItems(save);
  }

  private settleSlotsCount(): number {
    const { startInventorySlotsCount, maxInventorySlotsCount } = this.boardParams;
    const count = this.getAvailableInventorySlotsCount();
    const settled = Math.min(count || startInventorySlotsCount, maxInventorySlotsCount);
    if (settled !== count) this.setAvailableInventorySlotsCount(settled);
    return settled;
  }

  /** In slot order, without empty slots and unknown items. From two slots one item could be taken out twice. */
  private inventoryUids(): string[] {
    const { inventory: slots, items } = this.getMergeData();
    const isKnown = (uid: string) => items[uid] && config.merge.items[items[uid].id] !== undefined;
    return [...new Set(Object.values(slots))].filter(isKnown);
  }
}
