// Resets the emission counts of generators every midnight.

import { Component } from '../../components/Component';
import { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { type Clock, getNextMidnight } from '../../models/Clock';
import type { PlaceRecord } from '../../models/records';
import { EmitOnTapComponent } from '../emit-system/EmitComponent';
import { DataLoader } from '../load-system/LoadSystem';
import { LockComponent } from '../lock-system/LockSystem';
import { LockOnEmitComponent } from '../lock-system/lockCreation';
import { System } from '../pipeline-system/PipelineSystem';

export interface RefreshEmitCountTimerOptions {
  nextRefreshDate?: number;
}

/** When the emission counts of the world's generators are reset. */
export class RefreshEmitCountTimerComponent extends Component {
  static override readonly KEY: ComponentKey<RefreshEmitCountTimerComponent> =
    ComponentKeys.refreshEmitCountTimer;

  /** The next midnight, in milliseconds since the epoch; 0 until the first tick. */
  nextRefreshDate: number;

  constructor({ nextRefreshDate = 0 }: RefreshEmitCountTimerOptions = {}, clock?: Clock) {
    super(null, clock);
    this.nextRefreshDate = nextRefreshDate;
  }

  get canRefresh(): boolean {
    return this._getTimeNow() >= this.nextRefreshDate;
  }

  setNextRefreshDate(): void {
    this.nextRefreshDate = this._getEndOfDay();
  }

  override serialize(): Required<RefreshEmitCountTimerOptions> {
    return { nextRefreshDate: this.nextRefreshDate };
  }

  protected _getEndOfDay(): number {
    return getNextMidnight(this._getTimeNow());
  }
}

export class RefreshEmitCountTimerDataLoader extends DataLoader {
  constructor(private readonly _world: World) {
    super();
  }

  override load(
    key: ComponentKey<RefreshEmitCountTimerComponent>,
    data: RefreshEmitCountTimerOptions | null,
  ): void {
    const component = this._world.getEnabledComponent(key);
    if (component && data) component.nextRefreshDate = data.nextRefreshDate ?? 0;
  }
}

const KEYS = SystemKeys.RefreshEmitCountTimerSystem;

export interface RefreshEmitCountRecord extends PlaceRecord {
  lockOnEmit: LockOnEmitComponent;
}

/** Every midnight, resets the counts of generators that lock after some taps and aren't locked yet. */
export class RefreshEmitCountTimerSystem extends System {
  static readonly KEY: SystemKey<RefreshEmitCountTimerSystem> = KEYS.KEY;
  /** The generators whose counts have just been reset. */
  static readonly STATE_TIMER_REFRESHED: StateKey<RefreshEmitCountRecord[]> = KEYS.STATE_TIMER_REFRESHED;

  constructor(private readonly _world: World) {
    super();
  }

  /** The board calls this once a second, and runs its rules if it returns true. */
  tick(): boolean {
    const timer = this._world.getEnabledComponent(RefreshEmitCountTimerComponent.KEY);
    if (!timer) return false;
    if (!timer.nextRefreshDate) timer.setNextRefreshDate();
    if (!timer.canRefresh) return false;
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity, cell) => this._refresh({ grid, cell, entity }));
    }
    timer.setNextRefreshDate();
    return true;
  }

  private _refresh(place: PlaceRecord): void {
    const { entity } = place;
    const lockOnEmit = entity.getEnabledComponent(LockOnEmitComponent.KEY);
    if (!lockOnEmit || entity.hasEnabledComponent(LockComponent.KEY)) return;
    if (!entity.hasEnabledComponent(EmitOnTapComponent.KEY)) return;
    lockOnEmit.currentEmitCount = 0;
    this._world.pushState(RefreshEmitCountTimerSystem.STATE_TIMER_REFRESHED, { ...place, lockOnEmit });
  }
}
