import { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { System } from '../pipeline-system/System';
import { TimerComponent } from './TimerComponent';
import type { UpdateTimerHandler } from './UpdateTimerHandler';

export interface TimerExpiredRecord extends PlaceRecord {
  timer: TimerComponent;
}

/** Ticked by the board once a second; after a true the board runs its rules. */
export class TimerSystem extends System {
  static readonly KEY: SystemKey<TimerSystem> = SystemKeys.TimerSystem.KEY;
  static readonly STATE_TIMER_EXPIRED: StateKey<TimerExpiredRecord[]> =
    SystemKeys.TimerSystem.STATE_TIMER_EXPIRED;

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly UpdateTimerHandler[] = [],
  ) {
    super();
  }

  tick(): boolean {
    let changed = false;
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity, cell) => {
        const timer = entity.getEnabledComponent(TimerComponent.KEY);
        if (timer && this._tickTimer(timer, { grid, cell, entity })) changed = true;
      });
    }
    return changed;
  }

  private _tickTimer(timer: TimerComponent, place: PlaceRecord): boolean {
    const updates = this._handlers.filter((handler) => handler.handle(timer, place.entity, this._world));
    if (!timer.isExpired) return updates.length > 0;
    place.entity.removeComponent(TimerComponent.KEY);
    this._world.pushState(TimerSystem.STATE_TIMER_EXPIRED, { ...place, timer });
    return true;
  }
}
