import type { World } from '../../entities/World';
import { EmitSystem } from '../emit-system/EmitSystem';
import { UpdateUnlockResourceTimerHandler } from '../unlock-by-resource-system/UpdateUnlockResourceTimerHandler';
import { updateUnlockResource } from '../unlock-by-resource-system/updateUnlockResource';
import { ChargeComponent } from './ChargeComponent';
import { ChargeHandler } from './ChargeHandler';

const MINUTE = 60_000;

/** Sets the price of a generator's missing parts, by the minute, before the lock that asks for it is there. */
export class UpdateUnlockResourceOnEmitChargeHandler extends ChargeHandler {
  constructor(private readonly _lockTypes: readonly string[]) {
    super();
  }

  override handle(world: World): void {
    for (const { emitterEntity: entity } of world.getRecords(EmitSystem.STATE_EMIT)) {
      const charge = entity.getEnabledComponent(ChargeComponent.KEY);
      // Parts that never come back take no time, and must not be free for it.
      if (!charge?.canRestore) continue;
      const minutes = Math.ceil((charge.needToRestore * charge.currentPartRestoreDuration) / MINUTE);
      for (const lockType of this._lockTypes) {
        updateUnlockResource({
          world,
          entity,
          lockType,
          state: UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE,
          getAmount: (initial) => minutes * initial,
        });
      }
    }
  }
}
