import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { InactiveTimerComponent } from './InactiveTimerComponent';
import type { InactiveTimerStrategy } from './InactiveTimerStrategy';

const KEYS = SystemKeys.InactiveTimerSystem;

export interface InactiveRecord {
  inactiveSeconds: number;
  /** What the reporting strategy had to say. */
  state: object;
}

export interface InactiveTimerSystemOptions {
  world: World;
  strategies?: InactiveTimerStrategy[];
  /** Any of them in a pass starts the count again. */
  resetStates?: StateKey[];
}

/** Ticked by the board once a second; after a true the board runs its rules. */
export class InactiveTimerSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<InactiveTimerSystem> = KEYS.KEY;
  static readonly STATE_INACTIVE: StateKey<InactiveRecord[]> = KEYS.STATE_INACTIVE;

  private readonly _world: World;
  private readonly _strategies: readonly InactiveTimerStrategy[];
  private readonly _resetStates: readonly StateKey[];

  constructor({ world, strategies = [], resetStates = [] }: InactiveTimerSystemOptions) {
    super();
    this._world = world;
    this._strategies = strategies;
    this._resetStates = resetStates;
  }

  tick(): boolean {
    const timer = this._world.getComponent(InactiveTimerComponent.KEY);
    if (!timer) return false;
    const inactiveSeconds = timer.tick();
    const states = this._strategies.map((strategy) => strategy.getState()).filter((state) => state !== null);
    for (const state of states) {
      this._world.pushState(InactiveTimerSystem.STATE_INACTIVE, { inactiveSeconds, state });
    }
    return states.length > 0;
  }

  override process(): boolean {
    if (this._resetStates.some((key) => this._world.hasState(key))) {
      this._world.getComponent(InactiveTimerComponent.KEY)?.reset();
    }
    return false;
  }
}
