import type { Entity } from '../../entities/Entity';
import type { Options } from '../../models/records';

/** What it takes to make a stored item again. */
export interface StoredItem {
  /** Empty when the storage does not hold the item. */
  type: string;
  options?: Options;
}

/** The player's storage, whatever keeps it. */
export class InventoryAdapter {
  /** False when there is no room. */
  addItem(_entity: Entity, _options: { slotIndex?: number | null }): boolean {
    return false;
  }

  /** Takes the item out. */
  getItem(_entityId: string): StoredItem | null {
    return null;
  }

  /** For an item that has just come out and finds no room anywhere, not even in its slot. It must not be lost. */
  keepItem(entity: Entity, options: { slotIndex?: number | null }): void {
    this.addItem(entity, options);
  }
}
