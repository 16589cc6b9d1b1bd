// Removes entities after something has happened to them.

import { Component } from '../../components/Component';
import { leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { DestroyRecord, PlaceRecord } from '../../models/records';
import { ActivationEntitySystem } from '../activation-entity-system/ActivationEntitySystem';
import { LimitEmitComponent } from '../emit-system/EmitComponent';
import { EmitSystem } from '../emit-system/EmitSystem';
import { ExplodeSystem } from '../explode-system/ExplodeSystem';
import { LockSystem } from '../lock-system/LockSystem';
import { MergeSystem } from '../merge-system/MergeSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TimerSystem } from '../timer-system/TimerSystem';

/** The entity is removed once it has been activated. */
export class RemoveOnActivateComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnActivateComponent> = ComponentKeys.removeOnActivate;
}

/** The entity is removed once it has emitted `maxEmitCount` times. */
export class RemoveOnEmitComponent extends LimitEmitComponent {
  static override readonly KEY: ComponentKey<RemoveOnEmitComponent> = ComponentKeys.removeOnEmit;
}

/** The entity is removed by a merge next to it. */
export class RemoveOnMergeNeighborComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnMergeNeighborComponent> =
    ComponentKeys.removeOnMergeNeighbor;
}

/** The entity is removed when its time is up, unless unlocked before. Added during play, so it is saved. */
export class RemoveOnTimerExpiredComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnTimerExpiredComponent> =
    ComponentKeys.removeOnTimerExpired;

  override serialize(): object {
    return {};
  }
}

/** The entity is removed when its lock is opened. */
export class RemoveOnUnlockComponent extends Component {
  static override readonly KEY: ComponentKey<RemoveOnUnlockComponent> = ComponentKeys.removeOnUnlock;
}

const KEYS = SystemKeys.RemoveSystem;

/** Removes what exploded. `STATE` also lists what the rules below have removed in the same pass. */
export class RemoveSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveSystem> = KEYS.KEY;
  static readonly STATE: StateKey<DestroyRecord[]> = KEYS.STATE;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const { remove, cell, entity } of this._world.getState(ExplodeSystem.STATE)?.data?.flat() ?? []) {
      if (!remove || !entity) continue;
      leaveCells(entity, cell);
      this._world.pushState(RemoveSystem.STATE, { cell, entity });
    }
    return false;
  }
}

/** Removes an entity from the board, once in a pass, so that it doesn't leave something behind twice. */
export const removeEntity = (world: World, state: StateKey<PlaceRecord[]>, record: PlaceRecord): void => {
  const { grid, cell, entity } = record;
  if (world.getRecords(RemoveSystem.STATE).some((removed) => removed.entity === entity)) return;
  leaveCells(entity, cell);
  world.pushState(state, { grid, cell, entity });
  world.pushState(RemoveSystem.STATE, { grid, cell, entity });
};

export class RemoveOnActivateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnActivateSystem> = SystemKeys.RemoveOnActivateSystem.KEY;
  static readonly STATE_REMOVE_ON_ACTIVATE: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnActivateSystem.STATE_REMOVE_ON_ACTIVATE;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const activation = this._world.getState(ActivationEntitySystem.STATE_ACTIVATION)?.data;
    if (activation?.cell && activation.entity?.hasEnabledComponent(RemoveOnActivateComponent.KEY)) {
      removeEntity(this._world, RemoveOnActivateSystem.STATE_REMOVE_ON_ACTIVATE, activation);
    }
    return false;
  }
}

export class RemoveOnEmitSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnEmitSystem> = SystemKeys.RemoveOnEmitSystem.KEY;
  static readonly STATE_REMOVE_ON_EMIT: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(EmitSystem.STATE_PROCESS_EMIT_DATA)) {
      if (!record.cell || !record.entity?.getEnabledComponent(RemoveOnEmitComponent.KEY)?.isReached) continue;
      removeEntity(this._world, RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT, record);
    }
    return this._world.hasState(RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT);
  }
}

export class RemoveOnMergeNeighborSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnMergeNeighborSystem> = SystemKeys.RemoveOnMergeNeighborSystem.KEY;
  static readonly STATE_REMOVE_ON_MERGE_NEIGHBOR: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const merge = this._world.getState(MergeSystem.STATE_MERGE)?.data;
    if (!merge) return false;
    for (const cell of merge.neighbors?.flat() ?? []) {
      for (const entity of cell.getEntitiesByComponentName(RemoveOnMergeNeighborComponent.KEY)) {
        const record = { grid: merge.grid, cell, entity };
        removeEntity(this._world, RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR, record);
      }
    }
    return this._world.hasState(RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR);
  }
}

export class RemoveOnUnlockSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnUnlockSystem> = SystemKeys.RemoveOnUnlockSystem.KEY;
  static readonly STATE_REMOVE_ON_UNLOCK: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveOnUnlockSystem.STATE_REMOVE_ON_UNLOCK;

  constructor(protected readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(LockSystem.STATE_UNLOCK)) {
      if (!this._shouldRemove(record)) continue;
      removeEntity(this._world, RemoveOnUnlockSystem.STATE_REMOVE_ON_UNLOCK, record);
    }
    return false;
  }

  protected _shouldRemove({ entity }: PlaceRecord): boolean {
    return entity.hasEnabledComponent(RemoveOnUnlockComponent.KEY);
  }
}

export class RemoveByTimerExpiredSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveByTimerExpiredSystem> = SystemKeys.RemoveByTimerExpiredSystem.KEY;
  static readonly STATE_REMOVE_BY_TIMER_EXPIRED: StateKey<PlaceRecord[]> =
    SystemKeys.RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(TimerSystem.STATE_TIMER_EXPIRED)) {
      if (!record.entity.hasEnabledComponent(RemoveOnTimerExpiredComponent.KEY)) continue;
      // An open window may still refer to the entity, which no longer waits for its removal.
      record.entity.removeComponent(RemoveOnTimerExpiredComponent.KEY);
      removeEntity(this._world, RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED, record);
    }
    return false;
  }
}
