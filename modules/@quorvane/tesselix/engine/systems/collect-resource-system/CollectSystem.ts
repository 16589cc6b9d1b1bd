// Collects entities that are worth resources to the player.

import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import { leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, SystemKeys } from '../../keys';
import type { ResourceAdapter } from '../../models/ResourceAdapter';
import type { CellRecord } from '../../models/records';
import { DestroySystem } from '../entity-system/EntitySystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { ResourceComponent } from '../reduce-resource-system/ResourceComponent';

/** A tap takes the entity off the board and gives the player what it is worth. */
export class CollectResourceOnTapComponent extends Component {
  static override readonly KEY: ComponentKey<CollectResourceOnTapComponent> =
    ComponentKeys.collectResourceOnTap;
}

/** An amount of one of the player's resources. The game decides which number stands for which resource. */
export interface ResourceAmount {
  readonly type: number;
  readonly amount: number;
}

/** Takes entities off the board and gives the player what they are worth. */
export abstract class CollectSystem extends PipelineProcessSystem {
  constructor(
    protected readonly _world: World,
    protected readonly _resourceAdapter: ResourceAdapter,
  ) {
    super();
  }

  override process(): boolean {
    for (const { cell, entity } of this._getCollectResources()) {
      const worth = cell && entity && this._getWorth(entity);
      if (!worth) continue;
      leaveCells(entity, cell);
      for (const { type, amount } of worth) this._resourceAdapter.add(type, amount);
      this._world.pushState(this._stateKey, { cell, entity });
      this._world.pushState(DestroySystem.STATE_DESTROY, { cell, entity });
    }
    return this._world.hasState(this._stateKey);
  }

  /** The state that lists what was collected. */
  protected abstract readonly _stateKey: StateKey<CellRecord[]>;

  /** Null leaves the entity where it is. */
  protected abstract _getWorth(entity: Entity): readonly ResourceAmount[] | null;

  /** What to collect in this pass. Subclasses decide; this class collects nothing. An empty cell may be listed. */
  protected _getCollectResources(): { cell: Cell | null; entity: Entity | null }[] {
    return [];
  }
}

/** For entities that are worth one resource. A subclass has to choose the entities; no board has one yet. */
export class CollectResourceSystem extends CollectSystem {
  static readonly STATE_COLLECT_RESOURCE: StateKey<CellRecord[]> =
    SystemKeys.CollectResourceSystem.STATE_COLLECT_RESOURCE;

  protected readonly _stateKey = CollectResourceSystem.STATE_COLLECT_RESOURCE;

  protected override _getWorth(entity: Entity): ResourceAmount[] | null {
    const resource = entity.getEnabledComponent(ResourceComponent.KEY);
    return resource && [resource];
  }
}
