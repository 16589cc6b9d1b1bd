import { type SystemKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import { CollectMultipleResourcesSystem } from '../collect-resource-system/CollectMultipleResourcesSystem';
import { CollectResourceOnTapComponent } from '../collect-resource-system/CollectResourceOnTapComponent';
import { TapSystem } from '../tap-system/TapSystem';

export class OnTapCollectMultipleResourcesSystem extends CollectMultipleResourcesSystem {
  static readonly KEY: SystemKey<OnTapCollectMultipleResourcesSystem> =
    SystemKeys.OnTapCollectMultipleResourcesSystem.KEY;

  protected override _getCollectResources(): CellRecord[] {
    const { cell, entity } = this._world.getState(TapSystem.STATE_TAP)?.data ?? {};
    return cell && entity?.hasEnabledComponent(CollectResourceOnTapComponent.KEY) ? [{ cell, entity }] : [];
  }
}
