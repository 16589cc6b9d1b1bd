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
    this._forEachTimer((timer, place) => {
      if (this._tickTimer(timer, place)) changed = true;
    });
    return changed;
  }

  /** Only what depends on the time left. Time that has run out ends at the next tick. */
  refresh(): void {
    this._forEachTimer((timer, place) => this._update(timer, place));
  }

  private _forEachTimer(act: (timer: TimerComponent, place: PlaceRecord) => void): void {
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity, cell) => {
        const timer = entity.getEnabledComponent(TimerComponent.KEY);
        if (timer) act(timer, { grid, cell, entity });
      });
    }
  }

  private _tickTimer(timer: TimerComponent, place: PlaceRecord): boolean {
    const isUpdated = this._update(timer, place);
    if (!timer.isExpired) return isUpdated;
    place.entity.removeComponent(TimerComponent.KEY);
    this._world.pushState(TimerSystem.STATE_TIMER_EXPIRED, { ...place, timer });
    return true;
  }

  private _update(timer: TimerComponent, { entity }: PlaceRecord): boolean {
    return this._handlers.filter((handler) => handler.handle(timer, entity, this._world)).length > 0;
  }
}
