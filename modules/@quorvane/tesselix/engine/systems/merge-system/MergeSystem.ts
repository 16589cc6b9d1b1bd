// Two entities become one.

import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import { type Grid, leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { EmptyCellRetriever, NeighborRetriever } from '../../retrievers/Retriever';
import { DestroySystem, type EntitySystem } from '../entity-system/EntitySystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** Two entities of this type merge into one `entityType`. */
export class MergeComponent extends Component {
  static override readonly KEY: ComponentKey<MergeComponent> = ComponentKeys.merge;

  readonly entityType: string;

  constructor({ entityType = '' }: { entityType?: string } = {}) {
    super();
    this.entityType = entityType;
  }
}

/** Base of the rules that decide which pairs merge, into what, and where. */
export class MergeStrategy {
  canMerge(_entityA: Entity, _entityB: Entity): boolean {
    throw new Error('Method not implemented');
  }

  getMergeCell(_cellA: Cell, _entityA: Entity, _cellB: Cell, _entityB: Entity): Cell {
    throw new Error('Method not implemented');
  }

  getMergeEntity(_entityA: Entity, _entityB: Entity): string {
    throw new Error('Method not implemented');
  }
}

/** Merges two entities of a type into the next type, in the second one's cell. */
export class SimpleMergeStrategy extends MergeStrategy {
  override canMerge(entityA: Entity, entityB: Entity): boolean {
    return (
      entityA !== entityB &&
      entityA.type === entityB.type &&
      entityA.hasEnabledComponent(MergeComponent.KEY) &&
      entityB.hasEnabledComponent(MergeComponent.KEY)
    );
  }

  override getMergeCell(_cellA: Cell, _entityA: Entity, cellB: Cell, _entityB: Entity): Cell {
    return cellB;
  }

  override getMergeEntity(entityA: Entity, _entityB: Entity): string {
    return entityA.getEnabledComponent(MergeComponent.KEY)?.entityType ?? '';
  }
}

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
  /** A list with one element: the list of the cells next to the new entity. */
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

  /** Returns false even after a merge: the rule that requested it has already asked for another pass. */
  override process(): boolean {
    const request = this._world.getState(MergeSystem.STATE_DO_MERGE)?.data;
    if (request && !this._isDestroyed(request.entityA) && this.canMerge(request.entityA, request.entityB)) {
      this._merge(request);
    }
    return false;
  }

  /** A lock may already have accepted the same drop as a delivery. */
  private _isDestroyed(entity: Entity): boolean {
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

  /** Called before anything leaves the board: an unknown result must not cost the player two items. */
  private _createResult({ grid, cellA, entityA, entityB }: MergeRequest): Entity {
    try {
      return this._entitySystem.createEntity(this._strategy.getMergeEntity(entityA, entityB));
    } catch (error) {
      // An entity that was dragged or taken out of the inventory may have no cell now. It gets a free one.
      const [free] = new EmptyCellRetriever({ cell: cellA, limit: 1 }).retrieve(grid)[0];
      if (cellA.getEntity(entityA.layer) !== entityA) free?.setEntity(entityA);
      throw error;
    }
  }
}
