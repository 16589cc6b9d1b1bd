import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { EntitySystem } from '../entity-system/EntitySystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { DailyEntityEmitCounterComponent } from './DailyEntityEmitCounterComponent';
import type { EmitCounterStrategy } from './EmitCounterStrategy';

const KEYS = SystemKeys.DailyEntityEmitCounterSystem;

export interface DailyEntityEmitCounterSystemOptions {
  world: World;
  emitCounterStrategies?: readonly EmitCounterStrategy[];
}

/** Counts what comes to the board, and starts again every midnight. Ticked by the board once a second. */
export class DailyEntityEmitCounterSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<DailyEntityEmitCounterSystem> = KEYS.KEY;
  static readonly STATE_TIMER_REFRESHED: StateKey<null> = KEYS.STATE_TIMER_REFRESHED;

  private readonly _world: World;
  private readonly _strategies: readonly EmitCounterStrategy[];

  constructor({ world, emitCounterStrategies = [] }: DailyEntityEmitCounterSystemOptions) {
    super();
    this._world = world;
    this._strategies = emitCounterStrategies;
  }

  /** After a true the board runs its rules. */
  tick(): boolean {
    const counter = this._world.getEnabledComponent(DailyEntityEmitCounterComponent.KEY);
    if (!counter) return false;
    if (!counter.nextRefreshDate) counter.setNextRefreshDate();
    if (!counter.canRefresh) return false;
    counter.resetCounters();
    counter.setNextRefreshDate();
    this._world.setState(DailyEntityEmitCounterSystem.STATE_TIMER_REFRESHED);
    return true;
  }

  override process(): boolean {
    for (const { entity } of this._world.getRecords(EntitySystem.STATE_CREATE_ENTITY)) {
      for (const strategy of this._strategies) strategy.countEntity(entity);
    }
    return false;
  }
}
