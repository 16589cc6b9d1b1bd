// What the storage is to a board: where items lie, and what becomes of one that is put back.

import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import type { Options } from '../../models/records';
import { MergeSystem } from '../merge-system/MergeSystem';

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

export interface FilledCellRecord {
  /** Key of the world's grid component. */
  grid: ComponentKey<GridComponent>;
  cell: Cell;
  /** Who stands in the cell. */
  targetEntity: Entity;
  /** The item from the storage; it stands nowhere yet. */
  entity: Entity;
}

/** What becomes of an item from the storage that meets somebody. */
export class InventoryStrategy {
  /** True takes the item: the strategy's rule decides where it goes. */
  updateFilledCell(_record: FilledCellRecord): boolean {
    return false;
  }
}

/** An item from the storage merges with its like, as if it had been dragged there on the board. */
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
      cellA: cell,
      entityA: entity,
      cellB: cell,
      entityB: targetEntity,
    });
    return true;
  }
}
