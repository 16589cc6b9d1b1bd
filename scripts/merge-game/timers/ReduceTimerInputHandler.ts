import {
  ChargeComponent,
  type Entity,
  type Input,
  InputHandler,
  type InputType,
  RemoveOnTimerExpiredComponent,
  type StateKey,
  type TimerComponent,
  type World,
} from '@quorvane/tesselix/engine';
import type { ReduceTimerComponent } from './ReduceTimerComponent';

export interface ReduceTimerRequest {
  entity: Entity;
  timer: TimerComponent;
  reduceTimer: ReduceTimerComponent;
  /** Whether to leave out the effect on the item, as for a bubble, which bursts at once. */
  noAnim?: boolean;
}

/**
 * Skips a part of an item's wait, and counts the use. The sender of the input takes care of the payment, and
 * checks beforehand that the item has a use left.
 */
export class ReduceTimerInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'reduceTimer';
  static readonly STATE_UPDATE_TIMER: StateKey<Omit<ReduceTimerRequest, 'reduceTimer'>> = 'updateTimer';

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    if (type !== ReduceTimerInputHandler.INPUT_TYPE) return false;
    const { entity, timer, reduceTimer, noAnim } = data as Partial<ReduceTimerRequest>;
    if (!entity || !timer || !reduceTimer) return false;
    timer.skipDuration += this._getSkip(entity, timer, reduceTimer);
    reduceTimer.countUse(world.clock.now());
    world.setState(ReduceTimerInputHandler.STATE_UPDATE_TIMER, { entity, timer, noAnim });
    // The input isn't consumed, but no other handler knows it.
    return false;
  }

  /**
   * Returns milliseconds. For a generator they can be more than the time left for the current part of its
   * charge. The rest counts for the next part.
   */
  private _getSkip(entity: Entity, timer: TimerComponent, { reduceBy }: ReduceTimerComponent): number {
    const charge = entity.getEnabledComponent(ChargeComponent.KEY);
    // A generator in a bubble waits for the bubble to burst.
    if (!charge?.canRestore || entity.hasEnabledComponent(RemoveOnTimerExpiredComponent.KEY)) {
      return Math.min(Math.round(((reduceBy[0] ?? 0) / 100) * timer.duration), timer.timeLeft);
    }
    const percent = reduceBy[charge.currentChargeNumber] || reduceBy.at(-1) || 0;
    return Math.round((percent / 100) * charge.currentPartRestoreDuration * charge.restoreLimit);
  }
}
