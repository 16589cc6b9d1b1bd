// Entities that are worth several resources at once.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import {
  CollectResourceOnTapComponent,
  CollectSystem,
  type ResourceAmount,
} from '../collect-resource-system/CollectSystem';
import { TapSystem } from '../tap-system/TapSystem';

/** Keyed by resource name, or a plain list. */
export type ResourceCollection = Readonly<Record<string, ResourceAmount>> | readonly ResourceAmount[];

/** The resources that the entity is worth. */
export class MultipleResourcesComponent extends Component {
  static override readonly KEY: ComponentKey<MultipleResourcesComponent> = ComponentKeys.multipleResources;

  readonly resources: ResourceCollection;

  constructor({ resources = {} }: { resources?: ResourceCollection } = {}) {
    super();
    this.resources = resources;
  }
}

/** Collects entities that are worth several resources. Subclasses choose the entities. */
export class CollectMultipleResourcesSystem extends CollectSystem {
  static readonly STATE_COLLECT_RESOURCES: StateKey<CellRecord[]> =
    SystemKeys.CollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES;

  protected readonly _stateKey = CollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES;

  protected override _getWorth(entity: Entity): ResourceAmount[] | null {
    const component = entity.getEnabledComponent(MultipleResourcesComponent.KEY);
    return component && Object.values(component.resources);
  }
}

export class OnTapCollectMultipleResourcesSystem extends CollectMultipleResourcesSystem {
  static readonly KEY: SystemKey<OnTapCollectMultipleResourcesSystem> =
    SystemKeys.OnTapCollectMultipleResourcesSystem.KEY;

  protected override _getCollectResources(): CellRecord[] {
    const { cell, entity } = this._world.getState(TapSystem.STATE_TAP)?.data ?? {};
    return cell && entity?.hasEnabledComponent(CollectResourceOnTapComponent.KEY) ? [{ cell, entity }] : [];
  }
}
