// A lock disables components of an entity until it is opened.

import { Component } from '../../components/Component';
import { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import { type Entity, LAYER_DEFAULT } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** What a lock does to the entities in the locked one's cell. */
export interface LockDefinition {
  /** Only entities on these layers of the cell are affected; without it, none. */
  layers?: readonly number[];
  /** Switched off while the lock holds. */
  components: readonly string[];
  /** Taken away for good when the lock opens. */
  removeOnUnlock?: readonly string[];
}

/** Lock definitions by lock type. */
export type LockTable = Readonly<Record<string, LockDefinition>>;

export interface LockOptions {
  type?: string;
  layers?: number[];
  components?: string[];
  removeSelf?: boolean;
}

/** Locks the entity. What the lock disables depends on its type. */
export class LockComponent extends Component implements LockDefinition {
  static override readonly KEY: ComponentKey<LockComponent> = ComponentKeys.lock;

  readonly type: string;
  /** `layers` and `components` are only used for a type that the lock table lacks. */
  readonly layers: readonly number[];
  readonly components: readonly string[];
  /** False keeps the entity locked: the next pass locks it again. */
  readonly removeSelf: boolean;

  constructor({ type = '', layers = [LAYER_DEFAULT], components = [], removeSelf = true }: LockOptions = {}) {
    super();
    this.type = type;
    this.layers = layers;
    this.components = components;
    this.removeSelf = removeSelf;
  }

  override serialize(): { type: string } {
    return { type: this.type };
  }
}

const KEYS = SystemKeys.LockSystem;

/** Enforces every lock on the board in every pass. Rules that add or remove locks extend it. */
export class LockSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<LockSystem> = KEYS.KEY;
  /** Entities that have just been locked. */
  static readonly STATE_LOCK: StateKey<PlaceRecord[]> = KEYS.STATE_LOCK;
  static readonly STATE_UNLOCK: StateKey<PlaceRecord[]> = KEYS.STATE_UNLOCK;

  constructor(
    protected readonly _world: World,
    protected readonly _locks: LockTable = {},
  ) {
    super();
  }

  override process(): boolean {
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity, cell) => this._lock(grid, cell, entity));
    }
    return false;
  }

  /** If the entity left its cell in this pass, the one that is there now must not be locked instead. */
  protected _lock(grid: Grid, cell: Cell, entity: Entity): void {
    if (cell.getEntity(entity.layer) !== entity) return;
    if (this._processComponents(cell, entity, false)) {
      this._world.pushState(LockSystem.STATE_LOCK, { grid, cell, entity });
    }
  }

  protected _unlock(grid: Grid, cell: Cell, entity: Entity): void {
    if (this._processComponents(cell, entity, true)) {
      this._world.pushState(LockSystem.STATE_UNLOCK, { grid, cell, entity });
    }
  }

  /** Enables or disables what the lock covers. Returns whether anything changed. */
  protected _processComponents(cell: Cell, entity: Entity, enable: boolean): boolean {
    const lock = entity.getComponent(LockComponent.KEY);
    if (!lock) return false;
    const { layers = [], components, removeOnUnlock = [] } = this._getLock(lock);
    let changed = false;
    for (const layer of layers) {
      const target = cell.getEntity(layer);
      if (!target) continue;
      for (const key of components) {
        const component = target.getComponent(key);
        if (!component || component.enable === enable) continue;
        component.enable = enable;
        changed = true;
      }
      for (const key of enable ? removeOnUnlock : []) {
        if (!target.getComponent(key)) continue;
        target.removeComponent(key);
        changed = true;
      }
    }
    if (enable && lock.removeSelf) entity.removeComponent(LockComponent.KEY);
    return changed;
  }

  protected _getLock(lock: LockComponent): LockDefinition {
    return Object.hasOwn(this._locks, lock.type) ? this._locks[lock.type] : lock;
  }
}

/** Base of the classes that update what depends on a lock's progress, such as its price. */
export class LockSystemUpdateHandler {
  /** Returns whether anything changed. */
  handle(_entity: Entity, _world: World): boolean {
    return false;
  }
}
