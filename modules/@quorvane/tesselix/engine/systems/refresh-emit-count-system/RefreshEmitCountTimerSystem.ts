import { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { EmitOnTapComponent } from '../emit-system/emitTriggerComponents';
import { LockComponent } from '../lock-system/LockComponent';
import { LockOnEmitComponent } from '../lock-system/LockOnEmitComponent';
import { System } from '../pipeline-system/System';
import { RefreshEmitCountTimerComponent } from './RefreshEmitCountTimerComponent';

const KEYS = SystemKeys.RefreshEmitCountTimerSystem;

export interface RefreshEmitCountRecord extends PlaceRecord {
  lockOnEmit: LockOnEmitComponent;
}

/** Every midnight, generators that lock themselves after some taps start their count again. */
export class RefreshEmitCountTimerSystem extends System {
  static readonly KEY: SystemKey<RefreshEmitCountTimerSystem> = KEYS.KEY;
  static readonly STATE_TIMER_REFRESHED: StateKey<RefreshEmitCountRecord[]> = KEYS.STATE_TIMER_REFRESHED;

  constructor(private readonly _world: World) {
    super();
  }

  /** Called by the board once a second. After a true the board runs its rules. */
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
