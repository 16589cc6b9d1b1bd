import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { Options } from '../../models/records';
import { System } from '../pipeline-system/System';
import type { DataLoader } from './DataLoader';

export interface LoaderEntry {
  key: string;
  loader: DataLoader;
}

/** Hands each part of a board's record to its loader. The first run of the rules sees what was loaded. */
export class LoadSystem extends System {
  static readonly KEY: SystemKey<LoadSystem> = SystemKeys.LoadSystem.KEY;
  static readonly STATE: StateKey<World> = SystemKeys.LoadSystem.STATE;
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
