import { config } from '#scripts/configs/config';
import type { RecordCore } from './RecordCore';
import type { RecordMergeBoards } from './RecordMergeBoards';
import type { RecordMergeItems } from './RecordMergeItems';
import type { SavedMergeItem } from './SavedData';

const { field, inventory, storage } = config.merge.places;

/** Maps each slot's number, counted from 1, to the uid of the item in it, or to an empty text. */
export type InventorySlots = Record<number, string>;

/** The slots beside the board, filled from the first one on. */
export class RecordInventory {
  constructor(
    private readonly record: RecordCore,
    private readonly board: RecordMergeBoards,
    private readonly items: RecordMergeItems,
  ) {}

  getAvailableInventorySlotsCount(key?: string): number | undefined {
    return this.board.getMergeData(key).availableInventorySlotsCount;
  }

  setAvailableInventorySlotsCount(count: number, save = true, key?: string): void {
    this.board.getMergeData(key).availableInventorySlotsCount = count;
    if (save) this.record.save();
  }

  /**
   * If the board has no stored number of slots yet, `amount` is lost. Whatever `key` says, the board that is
   * played now then gets its usual number. Call `checkInventoryMergeItems` first to store that.
   */
  addInventorySlots(amount: number, save = true, key?: string): void {
    const count = this.getAvailableInventorySlotsCount(key);
    if (count) this.setAvailableInventorySlotsCount(count + amount, save, key);
    else this.checkInventoryMergeItems(save);
  }

  isInventorySlotsMaxReached(): boolean {
    return (this.getAvailableInventorySlotsCount() ?? 0) >= this.board.boardParams.maxInventorySlotsCount;
  }

  /**
   * Corrects the number of slots and closes gaps. Saves only after a change, as views call this often. A new
   * number of slots is saved whatever `save` says.
   */
  checkInventoryMergeItems(save = true): void {
    const slots = this.normalizeSlotsCount();
    const uids = this.inventoryUids();
    const unknownUids = this.storedUids().filter((uid) => !uids.includes(uid));
    const arranged: InventorySlots = {};
    for (let slot = 1; slot <= slots; slot++) arranged[slot] = uids[slot - 1] ?? '';
    const board = this.board.getMergeData();
    if (JSON.stringify(board.inventory) === JSON.stringify(arranged)) return;
    board.inventory = arranged;
    // The player had more slots than the board has now, or has played a later version on another device.
    for (const uid of [...uids.slice(slots), ...unknownUids])
      this.items.setMergeItemPlace(uid, storage, false);
    if (save) this.record.save();
  }

  getInventoryMergeItems(withItems?: false): InventorySlots;
  getInventoryMergeItems(withItems: true): Record<number, SavedMergeItem | ''>;
  getInventoryMergeItems(withItems = false): Record<number, SavedMergeItem | string> {
    this.checkInventoryMergeItems();
    const { inventory: slots, items } = this.board.getMergeData();
    if (!withItems) return slots;
    return Object.fromEntries(Object.entries(slots).map(([slot, uid]) => [slot, items[uid] ?? '']));
  }

  setInventoryMergeItems(slots: InventorySlots): void {
    this.board.getMergeData().inventory = slots;
  }

  isAvailablePlaceInInventory(): boolean {
    return Object.values(this.getInventoryMergeItems()).includes('');
  }

  /** Puts the item into the given slot, from 1 on, and moves the others up. 0 puts it behind them. */
  addMergeItemToInventory(
    item: Pick<SavedMergeItem, 'uid'> | null | undefined,
    { slotIndex = 0 }: { slotIndex?: number } = {},
    save = true,
  ): boolean {
    if (!item || !this.isAvailablePlaceInInventory()) return false;
    const uids = this.inventoryUids();
    uids.splice(slotIndex >= 1 ? slotIndex - 1 : uids.length, 0, item.uid);
    this.arrange(uids, save);
    return this.items.setMergeItemPlace(item.uid, inventory, save);
  }

  /** Assigns the item to the board; its record isn't deleted. */
  deleteMergeItemFromInventory(uid: string, save = true): boolean {
    const uids = Object.values(this.getInventoryMergeItems());
    if (!uid || !uids.includes(uid)) return false;
    this.arrange(
      uids.filter((other) => other !== uid),
      save,
    );
    return this.items.setMergeItemPlace(uid, field, save);
  }

  private arrange(uids: readonly string[], save: boolean): void {
    this.setInventoryMergeItems(Object.fromEntries(uids.map((uid, index) => [index + 1, uid])));
    this.checkInventoryMergeItems(save);
  }

  private normalizeSlotsCount(): number {
    const { startInventorySlotsCount, maxInventorySlotsCount } = this.board.boardParams;
    const count = this.getAvailableInventorySlotsCount();
    const settled = Math.min(count || startInventorySlotsCount, maxInventorySlotsCount);
    if (settled !== count) this.setAvailableInventorySlotsCount(settled);
    return settled;
  }

  /** In slot order, without items that this version doesn't know. */
  private inventoryUids(): string[] {
    const { items } = this.board.getMergeData();
    return this.storedUids().filter((uid) => config.merge.items[items[uid].id] !== undefined);
  }

  /** Each uid only once: from two slots, an item could be taken out twice. */
  private storedUids(): string[] {
    const { inventory: slots, items } = this.board.getMergeData();
    return [...new Set(Object.values(slots))].filter((uid) => items[uid]);
  }
}
