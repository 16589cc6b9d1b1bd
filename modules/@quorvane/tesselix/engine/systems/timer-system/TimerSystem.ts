// Entities that wait for time to pass.

import { Component } from '../../components/Component';
import { GridComponent } from '../../components/GridComponent';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { Clock } from '../../models/Clock';
import type { PlaceRecord } from '../../models/records';
import { System } from '../pipeline-system/PipelineSystem';

/** All in milliseconds. `startTime` counts from the epoch, so a timer runs on while the game is closed. */
export interface TimerOptions {
  startTime?: number;
  duration?: number;
  skipDuration?: number;
}

/** The entity waits for real time to pass. */
export class TimerComponent extends Component {
  static override readonly KEY: ComponentKey<TimerComponent> = ComponentKeys.timer;

  startTime: number;
  readonly duration: number;
  /** Time that the player has skipped. */
  skipDuration: number;

  constructor({ startTime, duration = 0, skipDuration = 0 }: TimerOptions = {}, clock?: Clock) {
    super(null, clock);
    this.startTime = startTime || this._getTimeNow();
    this.duration = duration;
    this.skipDuration = skipDuration;
  }

  /** Setting the device's clock back never makes the timer longer than its duration. */
  get timeLeft(): number {
    const elapsed = Math.max(this._getTimeNow() - this.startTime, 0);
    return Math.max(this.duration - this.skipDuration - elapsed, 0);
  }

  get isExpired(): boolean {
    return this.timeLeft === 0;
  }

  /**
   * Moves a start in the future to now. After the clock was set back, the timer would otherwise stand still
   * until the old time came again.
   */
  correctStartTime(): void {
    this.startTime = Math.min(this.startTime, this._getTimeNow());
  }

  override serialize(): Required<TimerOptions> {
    const { startTime, duration, skipDuration } = this;
    return { startTime, duration, skipDuration };
  }
}

/** Subclasses update what depends on the time left. `handle` returns whether anything changed. */
export class UpdateTimerHandler {
  handle(_timer: TimerComponent, _entity: Entity, _world: World): boolean {
    return false;
  }
}

export interface TimerExpiredRecord extends PlaceRecord {
  timer: TimerComponent;
}

/** The board ticks it once a second, and runs its rules when `tick` returns true. */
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

  /** Only updates what depends on the time left. Timers that have run out expire at the next tick. */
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
    timer.correctStartTime();
    // `filter` rather than `some`: every handler must be called.
    return this._handlers.filter((handler) => handler.handle(timer, entity, this._world)).length > 0;
  }
}
