// Counts the entities of certain kinds that were created today.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { type Clock, getNextMidnight } from '../../models/Clock';
import { EntitySystem } from '../entity-system/EntitySystem';
import { DataLoader } from '../load-system/LoadSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** Subclasses pass the kind of each new entity that counts to the component's `addEntity`. */
export class EmitCounterStrategy {
  countEntity(_entity: Entity): void {}
}

export interface DailyCounter {
  limit: number;
  currentCount?: number;
}

export interface DailyEntityEmitCounterOptions {
  /** Keyed by the kinds that the counting strategies use. */
  counters?: Record<string, DailyCounter>;
  nextRefreshDate?: number;
}

/** Counts today's new entities of the kinds that have a daily limit. */
export class DailyEntityEmitCounterComponent extends Component {
  static override readonly KEY: ComponentKey<DailyEntityEmitCounterComponent> =
    ComponentKeys.dailyEntityEmitCounter;

  counters: Record<string, DailyCounter>;
  /** The next midnight, in milliseconds since the epoch; 0 until the first tick. */
  nextRefreshDate: number;

  constructor({ counters = {}, nextRefreshDate = 0 }: DailyEntityEmitCounterOptions = {}, clock?: Clock) {
    super(null, clock);
    this.counters = counters;
    this.nextRefreshDate = nextRefreshDate;
  }

  get canRefresh(): boolean {
    return this._getTimeNow() >= this.nextRefreshDate;
  }

  /** Kinds without a limit are not counted. */
  addEntity(kind: string): void {
    const counter = this._getCounter(kind);
    if (counter) counter.currentCount = (counter.currentCount ?? 0) + 1;
  }

  isEntityLimitReached(kind: string): boolean {
    const { currentCount, limit } = this._getCounter(kind) ?? {};
    return currentCount !== undefined && limit !== undefined && currentCount >= limit;
  }

  resetCounters(): void {
    for (const counter of Object.values(this.counters)) counter.currentCount = 0;
  }

  setNextRefreshDate(): void {
    this.nextRefreshDate = getNextMidnight(this._getTimeNow());
  }

  override serialize(): Required<DailyEntityEmitCounterOptions> {
    return { nextRefreshDate: this.nextRefreshDate, counters: this.counters };
  }

  private _getCounter(kind: string): DailyCounter | null {
    return Object.hasOwn(this.counters, kind) ? this.counters[kind] : null;
  }
}

export class DailyEntityEmitCounterDataLoader extends DataLoader {
  private readonly _world: World;

  constructor({ world }: { world: World }) {
    super();
    this._world = world;
  }

  override load(
    key: ComponentKey<DailyEntityEmitCounterComponent>,
    data: DailyEntityEmitCounterOptions | null,
  ): void {
    const component = this._world.getEnabledComponent(key);
    if (!component || !data) return;
    component.nextRefreshDate = data.nextRefreshDate ?? 0;
    if (data.counters) component.counters = data.counters;
  }
}

const KEYS = SystemKeys.DailyEntityEmitCounterSystem;

export interface DailyEntityEmitCounterSystemOptions {
  world: World;
  emitCounterStrategies?: readonly EmitCounterStrategy[];
}

/** Lets the strategies count new entities, from 0 again every midnight. The board ticks it once a second. */
export class DailyEntityEmitCounterSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<DailyEntityEmitCounterSystem> = KEYS.KEY;
  /** A new day has begun, and all counts are 0 again. */
  static readonly STATE_TIMER_REFRESHED: StateKey<null> = KEYS.STATE_TIMER_REFRESHED;

  private readonly _world: World;
  private readonly _strategies: readonly EmitCounterStrategy[];

  constructor({ world, emitCounterStrategies = [] }: DailyEntityEmitCounterSystemOptions) {
    super();
    this._world = world;
    this._strategies = emitCounterStrategies;
  }

  /** Returns whether the board must run its rules. */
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
