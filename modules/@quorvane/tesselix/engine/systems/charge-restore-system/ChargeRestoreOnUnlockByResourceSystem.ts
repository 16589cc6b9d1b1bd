import { type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import { UnlockByResourceSystem } from '../unlock-by-resource-system/UnlockByResourceSystem';
import { type ChargeRestoreData, ChargeRestoreSystem } from './ChargeRestoreSystem';

/** Who pays to open a spent generator gets all its parts at once. */
export class ChargeRestoreOnUnlockByResourceSystem extends ChargeRestoreSystem<PlaceRecord> {
  static override readonly KEY: SystemKey<ChargeRestoreOnUnlockByResourceSystem> =
    SystemKeys.ChargeRestoreOnUnlockByResourceSystem.KEY;

  protected override _getRestoreData(): ChargeRestoreData<PlaceRecord>[] {
    return this._world.getRecords(UnlockByResourceSystem.STATE_UNLOCK_BY_RESOURCE).flatMap((unlock) => {
      const charge = unlock.entity.getEnabledComponent(ChargeComponent.KEY);
      if (!charge) return [];
      const restoreCount = charge.maxPartCount - charge.restored;
      return [{ ...unlock, charge, restoreCount, stateData: unlock }];
    });
  }
}
