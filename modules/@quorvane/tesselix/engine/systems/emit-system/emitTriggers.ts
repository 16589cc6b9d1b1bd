// Systems that make entities emit without a tap.

import { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { DestroyRecord, EmitData } from '../../models/records';
import type { EntitySystem } from '../entity-system/EntitySystem';
import { MergeSystem } from '../merge-system/MergeSystem';
import {
  EmitAutoComponent,
  EmitOnMergeComponent,
  EmitOnRemoveComponent,
  EmitWithProbabilityOnMergeComponent,
} from './EmitComponent';
import { EmitSystem, type EmitSystemOptions } from './EmitSystem';

const STATE_REMOVE: StateKey<DestroyRecord[]> = SystemKeys.RemoveSystem.STATE;

/** A record for each entity that was removed in this pass and leaves something behind. */
const findRemovedEmitters = (world: World): EmitData[] =>
  world.getRecords(STATE_REMOVE).flatMap(({ grid, cell, entity }) => {
    const trigger = EmitOnRemoveComponent.KEY;
    return grid && cell && entity.hasEnabledComponent(trigger) ? [{ trigger, grid, cell, entity }] : [];
  });

/** Whenever one of the given states is set, entities with an `EmitAutoComponent` try to emit. */
export class EmitAutoSystem extends EmitSystem {
  static override readonly KEY: SystemKey<EmitAutoSystem> = SystemKeys.EmitAutoSystem.KEY;

  constructor(
    world: World,
    entitySystem: EntitySystem,
    private readonly _triggerStates: readonly StateKey[],
    options?: EmitSystemOptions,
  ) {
    super(world, entitySystem, options);
  }

  protected override _getEmitData(): EmitData[] {
    const emitData: EmitData[] = [];
    if (!this._triggerStates.some((key) => this._world.hasState(key))) return emitData;
    // What an opened box holds must find a cell first. The board runs this system again after that.
    if (this._isRemovalPending()) return emitData;
    for (const { grid } of this._world.getComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity, cell) => {
        if (!entity.hasEnabledComponent(EmitAutoComponent.KEY)) return;
        emitData.push({ trigger: EmitAutoComponent.KEY, grid, cell, entity });
      });
    }
    return emitData;
  }

  /** Whether an entity that was removed in this pass has yet to emit what it leaves behind. */
  private _isRemovalPending(): boolean {
    const done = this._world.getRecords(EmitSystem.STATE_PROCESS_EMIT_DATA).map(({ entity }) => entity);
    return findRemovedEmitters(this._world).some(({ entity }) => !done.includes(entity));
  }
}

/** The result of a merge emits as soon as it is on the board. */
export class EmitOnMergeSystem extends EmitSystem {
  static override readonly KEY: SystemKey<EmitOnMergeSystem> = SystemKeys.EmitOnMergeSystem.KEY;

  protected readonly _trigger: string = EmitOnMergeComponent.KEY;

  protected override _getEmitData(): EmitData[] {
    const merge = this._world.getState(MergeSystem.STATE_MERGE)?.data;
    if (!merge?.entity.hasEnabledComponent(this._trigger)) return [];
    const { grid, cell, entity } = merge;
    return [{ trigger: this._trigger, grid, cell, entity }];
  }
}

/**
 * Lets the result of a merge also emit from a second table of entities. The game adds a
 * `ProbabilityEmitValidator`, so not every merge does this.
 */
export class EmitWithProbabilityOnMergeSystem extends EmitOnMergeSystem {
  static override readonly KEY: SystemKey<EmitWithProbabilityOnMergeSystem> =
    SystemKeys.EmitWithProbabilityOnMergeSystem.KEY;

  protected override readonly _trigger = EmitWithProbabilityOnMergeComponent.KEY;
}

/** Entities that were removed in this pass emit, usually into the cell that they left. */
export class EmitOnRemoveSystem extends EmitSystem {
  static override readonly KEY: SystemKey<EmitOnRemoveSystem> = SystemKeys.EmitOnRemoveSystem.KEY;

  protected override _getEmitData(): EmitData[] {
    return findRemovedEmitters(this._world);
  }
}
