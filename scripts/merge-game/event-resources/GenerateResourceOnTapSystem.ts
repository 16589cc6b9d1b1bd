import { Random } from '@quorvane/corebits';
import {
  type CellRecord,
  EmitSystem,
  PipelineProcessSystem,
  type ResourceAdapter,
  type StateKey,
  type SystemKey,
  type UnlockResource,
  type World,
} from '@quorvane/tesselix/engine';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { ResourceOnTapComponent, type ResourceOnTapEvent } from './ResourceOnTapComponent';

export interface GeneratedResource extends CellRecord {
  resource: UnlockResource;
}

/** While a timed event runs, generators sometimes give its resources too. */
export class GenerateResourceOnTapSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<GenerateResourceOnTapSystem> = Symbol('GenerateResourceOnTapSystem.KEY');
  static readonly RESOURCE_GENERATED: StateKey<GeneratedResource[]> = Symbol(
    'GenerateResourceOnTapSystem.RESOURCE_GENERATED',
  );

  constructor(
    private readonly _world: World,
    private readonly _resourceAdapter: ResourceAdapter,
    private readonly _eventGameManager: EventGameManager,
    private readonly _random = new Random(),
  ) {
    super();
  }

  override process(): boolean {
    for (const { emitterCell: cell, emitterEntity: entity } of this._world.getRecords(
      EmitSystem.STATE_EMIT,
    )) {
      const events = entity.getEnabledComponent(ResourceOnTapComponent.KEY)?.getEvents() ?? [];
      for (const { resources } of events.filter((event) => this._isLucky(event))) {
        for (const resource of resources) {
          this._resourceAdapter.add(resource.type, resource.amount);
          this._world.pushState(GenerateResourceOnTapSystem.RESOURCE_GENERATED, { cell, entity, resource });
        }
      }
    }
    return false;
  }

  private _isLucky({ event, chance }: ResourceOnTapEvent): boolean {
    const isActive = this._eventGameManager.getEventByName(event)?.isActive;
    return Boolean(isActive) && 100 * this._random.getNumber() <= chance;
  }
}
