// Measures how long the player hasn't touched the board.

import { Component } from '../../components/Component';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** Counts the seconds since the player last touched the board. */
export class InactiveTimerComponent extends Component {
  static override readonly KEY: ComponentKey<InactiveTimerComponent> = ComponentKeys.inactiveTimer;

  private _inactiveSeconds = 0;

  get inactiveSeconds(): number {
    return this._inactiveSeconds;
  }

  set inactiveSeconds(value: number | null | undefined) {
    this._inactiveSeconds = value || 0;
  }

  tick(): number {
    this._inactiveSeconds += 1;
    return this._inactiveSeconds;
  }

  reset(): void {
    this._inactiveSeconds = 0;
  }
}

/** Subclasses decide which idle seconds are worth a run of the rules. This class itself reports none. */
export class InactiveTimerStrategy {
  /** Null when there is nothing to report; an empty record is a report. */
  getState(): object | null {
    return null;
  }
}

export interface InactiveEveryTimerOptions {
  world: World;
  /** 0 means that it never reports. */
  inactiveEverySeconds: number;
}

/** Reports at regular intervals while the player stays idle. */
export class InactiveEveryTimerStrategy extends InactiveTimerStrategy {
  private readonly _world: World;
  private readonly _inactiveEverySeconds: number;

  constructor({ world, inactiveEverySeconds }: InactiveEveryTimerOptions) {
    super();
    this._world = world;
    this._inactiveEverySeconds = inactiveEverySeconds;
  }

  override getState(): object | null {
    const seconds = this._world.getComponent(InactiveTimerComponent.KEY)?.inactiveSeconds;
    return seconds && seconds % this._inactiveEverySeconds === 0 ? {} : null;
  }
}

const KEYS = SystemKeys.InactiveTimerSystem;

export interface InactiveRecord {
  inactiveSeconds: number;
  /** What the reporting strategy returned. */
  state: object;
}

export interface InactiveTimerSystemOptions {
  world: World;
  strategies?: InactiveTimerStrategy[];
  /** Any of these states restarts the count. */
  resetStates?: StateKey[];
}

/** The board ticks it once a second, and runs its rules when `tick` returns true. */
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
