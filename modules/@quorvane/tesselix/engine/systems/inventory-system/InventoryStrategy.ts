// The player's inventory as a board sees it, and what happens when an item from it meets another one.

import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import type { Options } from '../../models/records';
import { MergeSystem } from '../merge-system/MergeSystem';

/** What is needed to create a stored item again. */
export interface StoredItem {
  /** Empty when the inventory does not hold the item. */
  type: string;
  options?: Options;
}

/** Base of the classes that give a board access to the player's inventory. Stores nothing itself. */
export class InventoryAdapter {
  /** False if the item can't be stored, usually for lack of room. */
  addItem(_entity: Entity, _options: { slotIndex?: number | null }): boolean {
    return false;
  }

  /** Removes the item from the inventory and returns it. */
  getItem(_entityId: string): StoredItem | null {
    return null;
  }

  /**
   * Puts back an item that was just taken out and has no room anywhere, not even in its slot. The item must
   * not be lost.
   */
  keepItem(entity: Entity, options: { slotIndex?: number | null }): void {
    this.addItem(entity, options);
  }
}

export interface FilledCellRecord {
  /** Key of the world's grid component. */
  grid: ComponentKey<GridComponent>;
  cell: Cell;
  /** The entity that is already in the cell. */
  targetEntity: Entity;
  /** The item from the inventory, which isn't on the board yet. */
  entity: Entity;
}

/** Base of the rules for what happens when an item from the inventory meets another entity. */
export class InventoryStrategy {
  /** Returns whether the strategy takes care of the item, for example by requesting a merge. */
  updateFilledCell(_record: FilledCellRecord): boolean {
    return false;
  }
}

/** Merges an item from the inventory with a matching one, as if it had been dragged there on the board. */
export class MergeInventoryStrategy extends InventoryStrategy {
  constructor(
    private readonly _world: World,
    private readonly _mergeSystem: MergeSystem,
  ) {
    super();
  }

  override updateFilledCell({ grid: gridKey, cell, targetEntity, entity }: FilledCellRecord): boolean {
    const grid = this._world.getComponent(gridKey)?.grid;
    if (!grid || !this._mergeSystem.canMerge(targetEntity, entity)) return false;
    this._world.setState(MergeSystem.STATE_DO_MERGE, {
      grid,
      // The item isn't on the board, so it has no cell of its own.
      cellA: cell,
      entityA: entity,
      cellB: cell,
      entityB: targetEntity,
    });
    return true;
  }
}
