import { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import type { CellRecord } from '../../models/records';
import { DragComponent } from '../drag-system/DragComponent';
import type { MergeSystem } from '../merge-system/MergeSystem';
import { MergeHelpStrategy } from './MergeHelpStrategy';

/** The first one is to be dragged onto the second. */
export interface SimilarMergeHelp {
  cell1: Cell;
  entity1: Entity;
  cell2: Cell;
  entity2: Entity;
}

export interface SimilarMergeHelpOptions {
  world: World;
  mergeSystem: MergeSystem;
}

/** Two entities of a kind could merge. */
export class SimilarMergeHelpStrategy extends MergeHelpStrategy {
  static readonly KEY: string = 'SimilarMergeHelpStrategy.KEY';

  protected readonly _world: World;
  protected readonly _mergeSystem: MergeSystem;

  constructor({ world, mergeSystem }: SimilarMergeHelpOptions) {
    super();
    this._world = world;
    this._mergeSystem = mergeSystem;
  }

  override getHelp(): SimilarMergeHelp | null {
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      const help = this._findPair(grid);
      if (help) return help;
    }
    return null;
  }

  protected _canMerge(entityA: Entity, entityB: Entity): boolean {
    const isDraggable = [entityA, entityB].some((entity) => entity.hasEnabledComponent(DragComponent.KEY));
    return isDraggable && this._mergeSystem.canMerge(entityA, entityB);
  }

  private _findPair(grid: Grid): SimilarMergeHelp | null {
    const seen = new Map<string, CellRecord[]>();
    for (const cell of grid.cells.flat()) {
      for (const entity of cell.entities) {
        const others = seen.get(entity.type) ?? [];
        const other = others.find((earlier) => this._canMerge(entity, earlier.entity));
        if (other) return this._toHelp({ cell, entity }, other);
        seen.set(entity.type, [...others, { cell, entity }]);
      }
    }
    return null;
  }

  private _toHelp(later: CellRecord, earlier: CellRecord): SimilarMergeHelp {
    const isLaterDragged = later.entity.hasEnabledComponent(DragComponent.KEY);
    const [dragged, target] = isLaterDragged ? [later, earlier] : [earlier, later];
    return { cell1: dragged.cell, entity1: dragged.entity, cell2: target.cell, entity2: target.entity };
  }
}
