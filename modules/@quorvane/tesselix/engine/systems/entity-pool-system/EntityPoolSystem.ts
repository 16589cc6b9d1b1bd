// Entities that wait outside the board until a cell is free.

import { Random } from '@quorvane/corebits';
import { Component } from '../../components/Component';
import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import {
  type ComponentKey,
  ComponentKeys,
  type InputType,
  type StateKey,
  type SystemKey,
  SystemKeys,
} from '../../keys';
import type { CellRecord, Options } from '../../models/records';
import { EmptyCellRetriever } from '../../retrievers/Retriever';
import type { EntitySystem } from '../entity-system/EntitySystem';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

export interface PooledEntity {
  type: string;
  options?: Options;
}

/** The base of pools whose entities wait for a free cell, such as the player's storage. Empty itself. */
export class EntityPool {
  /** Takes out the next entity. Null if there is none. */
  pop(): PooledEntity | null {
    return null;
  }
}

/** Groups of entities that wait to drop onto the board. A game's own rules take them out. */
export class EntityPoolComponent extends Component {
  static override readonly KEY: ComponentKey<EntityPoolComponent> = ComponentKeys.entityPool;

  readonly entities: Entity[][] = [];

  hasEntityGroups(): boolean {
    return this.entities.length > 0;
  }

  getEntityGroup(): Entity[] | null {
    return this.entities[0] ?? null;
  }

  popEntityGroup(): Entity[] | null {
    return this.entities.shift() ?? null;
  }

  pushEntityGroup(group: Entity[]): void {
    if (!Array.isArray(group)) throw new Error('Entities param must be a array of entities');
    this.entities.push(group);
  }
}

const KEYS = SystemKeys.EntityPoolSystem;

export interface PopRequest {
  /** Key of the world's grid that gets the entity. */
  grid?: ComponentKey<GridComponent>;
}

/** Puts the next entity of the pool on a random free cell. */
export class EntityPoolSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<EntityPoolSystem> = KEYS.KEY;
  static readonly STATE_DO_POP_ENTITY: StateKey<PopRequest> = KEYS.STATE_DO_POP_ENTITY;
  /** The record is empty if the board is full. */
  static readonly STATE_POP_ENTITY: StateKey<Partial<CellRecord>> = KEYS.STATE_POP_ENTITY;
  static readonly STATE_EMPTY_POOL: StateKey<object> = KEYS.STATE_EMPTY_POOL;
  /** Never set: a full board is reported by an empty `STATE_POP_ENTITY`. */
  static readonly STATE_NO_EMPTY_CELL: StateKey = KEYS.STATE_NO_EMPTY_CELL;

  constructor(
    protected readonly _world: World,
    protected readonly _entitySystem: EntitySystem,
    protected readonly _entityPool: EntityPool,
  ) {
    super();
  }

  override process(): boolean {
    const gridKey = this._world.getState(EntityPoolSystem.STATE_DO_POP_ENTITY)?.data?.grid;
    if (gridKey) this._pop(gridKey);
    return false;
  }

  protected _pop(gridKey: ComponentKey<GridComponent>): void {
    const cell = this._findEmptyCell(gridKey);
    if (!cell) {
      this._world.setState(EntityPoolSystem.STATE_POP_ENTITY, {});
      return;
    }
    const pooled = this._entityPool.pop();
    if (!pooled) {
      this._world.setState(EntityPoolSystem.STATE_EMPTY_POOL, {});
      return;
    }
    const entity = this._entitySystem.createEntity(pooled.type, pooled.options);
    cell.setEntity(entity);
    this._world.setState(EntityPoolSystem.STATE_POP_ENTITY, { cell, entity });
  }

  protected _findEmptyCell(gridKey: ComponentKey<GridComponent>): Cell | null {
    const grid = this._world.getEnabledComponent(gridKey)?.grid;
    if (!grid) return null;
    const [cells] = new EmptyCellRetriever().retrieve(grid);
    return new Random().shuffle(cells)[0] ?? null;
  }
}

/** Requests the next entity of the pool. Here `data.grid` is the key of a grid, not the grid itself. */
export class EntityPoolInputHandler extends InputHandler {
  static readonly INPUT_TYPE_POP_ENTITY: InputType = SystemKeys.EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY;

  override handle(current: Input, _previous: Input | null, world: World): boolean {
    if (current.type !== EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY) return false;
    world.setState(EntityPoolSystem.STATE_DO_POP_ENTITY, current.data as unknown as PopRequest);
    return true;
  }
}
