import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import { leaveCells } from '../../entities/leaveCells';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { EmptyCellRetriever } from '../../retrievers/EmptyCellRetriever';
import { NeighborRetriever } from '../../retrievers/NeighborRetriever';
import { DestroySystem } from '../entity-system/DestroySystem';
import type { EntitySystem } from '../entity-system/EntitySystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import type { MergeStrategy } from './MergeStrategy';

/** A is the entity that moves, B the one that it meets. */
export interface MergeRequest {
  grid: Grid;
  cellA: Cell;
  entityA: Entity;
  cellB: Cell;
  entityB: Entity;
}

/** The new entity and where it stands. */
export interface MergeRecord extends PlaceRecord {
  mergedCells: [Cell, Cell];
  mergedEntities: [Entity, Entity];
  neighbors: Cell[][];
}

export class MergeSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<MergeSystem> = SystemKeys.MergeSystem.KEY;
  static readonly STATE_DO_MERGE: StateKey<MergeRequest> = SystemKeys.MergeSystem.STATE_DO_MERGE;
  static readonly STATE_MERGE: StateKey<MergeRecord> = SystemKeys.MergeSystem.STATE_MERGE;

  constructor(
    private readonly _world: World,
    private readonly _entitySystem: EntitySystem,
    private readonly _strategy: MergeStrategy,
  ) {
    super();
  }

  canMerge(entityA: Entity, entityB: Entity): boolean {
    return this._strategy.canMerge(entityA, entityB);
  }

  override process(): boolean {
    const request = this._world.getState(MergeSystem.STATE_DO_MERGE)?.data;
    if (request && !this._isUsedUp(request.entityA) && this.canMerge(request.entityA, request.entityB)) {
      this._merge(request);
    }
    return false;
  }

  /** A lock may have taken the same drop as a delivery. */
  private _isUsedUp(entity: Entity): boolean {
    return this._world.getRecords(DestroySystem.STATE_DESTROY).some((record) => record.entity === entity);
  }

  private _merge(request: MergeRequest): void {
    const { grid, cellA, entityA, cellB, entityB } = request;
    const cell = this._strategy.getMergeCell(cellA, entityA, cellB, entityB);
    const entity = this._createResult(request);
    leaveCells(entityA, cellA);
    leaveCells(entityB, cellB);
    cell.setEntity(entity);
    this._world.setState(MergeSystem.STATE_MERGE, {
      grid,
      cell,
      entity,
      mergedCells: [cellA, cellB],
      mergedEntities: [entityA, entityB],
      neighbors: new NeighborRetriever({ chunk: [cell] }).retrieve(grid),
    });
    this._world.pushState(DestroySystem.STATE_DESTROY, [
      { grid, cell: cellA, entity: entityA },
      { grid, cell: cellB, entity: entityB },
    ]);
  }

  /** Before anything leaves the board: an item that the configuration lacks must not cost two others. */
  private _createResult({ grid, cellA, entityA, entityB }: MergeRequest): Entity {
    try {
      return this._entitySystem.createEntity(this._strategy.getMergeEntity(entityA, entityB));
    } catch (error) {
      // The one that moved stands nowhere now. From the storage it comes straight into the other one's cell.
      const [free] = new EmptyCellRetriever({ cell: cellA, limit: 1 }).retrieve(grid)[0];
      if (cellA.getEntity(entityA.layer) !== entityA) free?.setEntity(entityA);
      throw error;
    }
  }
}
