import {
  type DestroyRecord,
  PipelineProcessSystem,
  type PlaceRecord,
  removeEntity,
  SizeComponent,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';

interface FreeUpOptions {
  world: World;
  /** States that may uncover something; the first one present counts. */
  states: readonly StateKey<DestroyRecord[]>[];
  /** Layer that must be empty above an entity for it to be free. */
  blockingLayer: number;
  /** Layer of the entities that can be uncovered. */
  unblockingLayer: number;
}

/** Finds what is uncovered now that something above it has gone. */
export class FreeUpCoveredEntitySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<FreeUpCoveredEntitySystem> = Symbol('FreeUpCoveredEntitySystem.KEY');
  static readonly ENTITY_FREED: StateKey<PlaceRecord[]> = Symbol('FreeUpCoveredEntitySystem.ENTITY_FREED');

  constructor(private readonly _options: FreeUpOptions) {
    super();
  }

  override process(): boolean {
    const { world, states } = this._options;
    const state = states.map((key) => world.getState(key)).find((found) => found !== null);
    for (const record of [state?.data ?? []].flat()) this._freeUnder(record);
    return false;
  }

  private _freeUnder({ grid, cell: removedFrom, entity: removed }: DestroyRecord): void {
    const { world, blockingLayer, unblockingLayer } = this._options;
    const places = removed.getEnabledComponent(SizeComponent.KEY)?.area ?? (removedFrom ? [removedFrom] : []);
    const seen = new Set();
    for (const cell of places) {
      const entity = cell.getEntity(unblockingLayer);
      if (!entity || seen.has(entity)) continue;
      seen.add(entity);
      const area = entity.getEnabledComponent(SizeComponent.KEY)?.area ?? [cell];
      if (area.some((covered) => covered.getEntity(blockingLayer))) continue;
      world.pushState(FreeUpCoveredEntitySystem.ENTITY_FREED, { grid, cell, entity } as PlaceRecord);
    }
  }
}

/** Removes uncovered entities from the board. */
export class RemoveOnFreeUpSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RemoveOnFreeUpSystem> = Symbol('RemoveOnFreeUpSystem.KEY');
  static readonly STATE_REMOVE_ON_FREE_UP: StateKey<PlaceRecord[]> = Symbol(
    'RemoveOnFreeUpSystem.STATE_REMOVE_ON_FREE_UP',
  );

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    for (const record of this._world.getRecords(FreeUpCoveredEntitySystem.ENTITY_FREED)) {
      removeEntity(this._world, RemoveOnFreeUpSystem.STATE_REMOVE_ON_FREE_UP, record);
    }
    return false;
  }
}
