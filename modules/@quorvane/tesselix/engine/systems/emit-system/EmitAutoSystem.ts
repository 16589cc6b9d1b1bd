import { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EmitData } from '../../models/records';
import type { EntitySystem } from '../entity-system/EntitySystem';
import { EmitSystem, type EmitSystemOptions } from './EmitSystem';
import { EmitAutoComponent } from './emitTriggerComponents';

/** Any of the given states may have made room, so everybody who emits by himself tries again. */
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
    for (const { grid } of this._world.getComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity, cell) => {
        if (!entity.hasEnabledComponent(EmitAutoComponent.KEY)) return;
        emitData.push({ trigger: EmitAutoComponent.KEY, grid, cell, entity });
      });
    }
    return emitData;
  }
}
