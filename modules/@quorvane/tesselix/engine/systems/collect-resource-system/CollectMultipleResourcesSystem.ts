import type { Entity } from '../../entities/Entity';
import { type StateKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import { MultipleResourcesComponent } from '../collect-multiple-resources-system/MultipleResourcesComponent';
import { CollectSystem, type ResourceAmount } from './CollectSystem';

/** Collects entities that are worth several resources. */
export class CollectMultipleResourcesSystem extends CollectSystem {
  static readonly STATE_COLLECT_RESOURCES: StateKey<CellRecord[]> =
    SystemKeys.CollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES;

  protected readonly _stateKey = CollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES;

  protected override _getWorth(entity: Entity): ResourceAmount[] | null {
    const component = entity.getEnabledComponent(MultipleResourcesComponent.KEY);
    return component && Object.values(component.resources);
  }
}
