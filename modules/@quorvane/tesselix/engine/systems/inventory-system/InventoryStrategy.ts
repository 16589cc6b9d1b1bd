import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { ComponentKey } from '../../keys';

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
