// A board is loaded part by part.

import type { World } from '../../entities/World';
import { type ComponentKey, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { Options } from '../../models/records';
import type { EntityProbabilityPresetComponent } from '../entity-pool-system/EntityProbabilityComponent';
import { System } from '../pipeline-system/PipelineSystem';

/** Base of the classes that each restore one component of the world from its saved record. */
export class DataLoader {
  load(_key: string, _data: unknown): void {
    throw new Error('Method not implemented');
  }
}

export interface LoaderEntry {
  key: string;
  loader: DataLoader;
}

/** Hands each part of a board's record to its loader, then sets `STATE` for the first run of the rules. */
export class LoadSystem extends System {
  static readonly KEY: SystemKey<LoadSystem> = SystemKeys.LoadSystem.KEY;
  static readonly STATE: StateKey<World> = SystemKeys.LoadSystem.STATE;
  /** All parts of the board have been loaded. Not needed by the game, as `load` returns only then. */
  static readonly EVENT_LOAD = 'load';

  constructor(
    private readonly _world: World,
    private readonly _loaders: readonly LoaderEntry[] = [],
  ) {
    super();
  }

  load(data: Options): void {
    for (const { key, loader } of this._loaders) {
      if (data[key]) loader.load(key, data[key]);
    }
    this._world.setState(LoadSystem.STATE, this._world);
    this.events.emit(LoadSystem.EVENT_LOAD);
  }
}

/** Restores how many of the world's preset tables have already been used. */
export class EntityProbabilityPresetDataLoader extends DataLoader {
  constructor(private readonly _world: World) {
    super();
  }

  override load(
    key: ComponentKey<EntityProbabilityPresetComponent>,
    data: { entityPreset?: Record<string, number> } | null,
  ): void {
    if (data) this._world.getEnabledComponent(key)?.setEntityPreset(data.entityPreset);
  }
}
