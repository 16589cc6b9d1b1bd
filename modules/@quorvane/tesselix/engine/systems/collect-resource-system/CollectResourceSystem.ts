import type { Entity } from '../../entities/Entity';
import { type StateKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import { ResourceComponent } from '../reduce-resource-system/ResourceComponent';
import { CollectSystem, type ResourceAmount } from './CollectSystem';

/** Collects entities that are worth one resource. */
export class CollectResourceSystem extends CollectSystem {
  static readonly STATE_COLLECT_RESOURCE: StateKey<CellRecord[]> =
    SystemKeys.CollectResourceSystem.STATE_COLLECT_RESOURCE;

  protected readonly _stateKey = CollectResourceSystem.STATE_COLLECT_RESOURCE;

  protected override _getWorth(entity: Entity): ResourceAmount[] | null {
    const resource = entity.getEnabledComponent(ResourceComponent.KEY);
    return resource && [resource];
  }
}
