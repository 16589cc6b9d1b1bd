import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EmitData } from '../../models/records';
import type { EntityLockFactory } from './EntityLockFactory';
import type { LockTable } from './LockComponent';
import { LockOnEmitComponent } from './LockOnEmitComponent';
import { LockSystem } from './LockSystem';

const STATE_PROCESS_EMIT_DATA: StateKey<EmitData[]> = SystemKeys.EmitSystem.STATE_PROCESS_EMIT_DATA;

export class LockOnEmitSystem extends LockSystem {
  static override readonly KEY: SystemKey<LockOnEmitSystem> = SystemKeys.LockOnEmitSystem.KEY;

  constructor(
    world: World,
    private readonly _lockFactory: EntityLockFactory,
    locks?: LockTable,
  ) {
    super(world, locks);
  }

  override process(): boolean {
    for (const { grid, cell, entity } of this._world.getRecords(STATE_PROCESS_EMIT_DATA)) {
      const limit = entity.getEnabledComponent(LockOnEmitComponent.KEY);
      if (!limit?.isReached) continue;
      limit.currentEmitCount = 0;
      this._lockFactory.createLock(entity, limit.lockCreator);
      this._lock(grid, cell, entity);
    }
    return false;
  }
}
