// Animations for waits that have become shorter.

import { LockComponent, type State, type UpdateUnlockResourceRecord } from '@quorvane/tesselix/engine';
import { AnimationData, ChainAnimation, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { AccelerateRecord } from '../../boosters/AccelerateSystem';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import type { ReduceTimerRequest } from '../../timers/ReduceTimerInputHandler';
import { itemView, markOf } from '../toolkit/itemViews';
import { AudioEffectsHelper } from '../toolkit/sounds';
import { TimerBarViewComponent } from './TimerBarViewComponent';

/** Shows that a booster has shortened an item's wait. */
export class AccelerateTimerAnimationBuilder extends GameActionBuilder {
  /** The panel is there for subclasses; this class doesn't use it. */
  constructor(protected readonly _entityInfo: EntityInfoComponent | null = null) {
    super();
  }

  override build(state: State<AccelerateRecord> | null): AnimationData[][] {
    const { entity, timer, startTimeLeft = 0 } = state?.data ?? {};
    const bar = markOf(entity, 'timer', TimerBarViewComponent);
    if (!bar || !timer) return [];
    const run = (): Promise<void> => bar.accelerateTimer({ duration: 1, startTimeLeft, timer });
    const chain = new ChainAnimation([
      AudioEffectsHelper.create('effectAccelerate'),
      new FunctionAnimation(run),
    ]);
    return [[new AnimationData(null, chain)]];
  }
}

/** Shows that the player has skipped a part of an item's wait. */
export class ReduceTimerAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _entityInfo: EntityInfoComponent | null) {
    super();
  }

  override build(state: State<Omit<ReduceTimerRequest, 'reduceTimer'>> | null): AnimationData[][] {
    const { entity, timer } = state?.data ?? {};
    if (!timer || !itemView(entity)) return [[]];
    const startTimeLeft = timer.timeLeft + timer.skipDuration;
    // The wait may be over now, and a bar on an unlocked item would stay there for good.
    if (entity?.getComponent(LockComponent.KEY))
      markOf(entity, 'timer', TimerBarViewComponent)?.accelerateTimer({ duration: 1, startTimeLeft, timer });
    this._entityInfo?.hideReduceTimerButton();
    return [[]];
  }
}

/** Updates the price in the panel, because ending a wait gets cheaper the shorter it is. */
export class UpdateUnlockResourceTimerAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _entityInfo: EntityInfoComponent) {
    super();
  }

  override build(state: State<readonly UpdateUnlockResourceRecord[]> | null): AnimationData[][] {
    const shown = this._entityInfo.getCurrentEntity();
    if (!shown) return [];
    return (state?.data ?? [])
      .filter(({ entity }) => entity === shown)
      .map(({ updatedResource }) => {
        const update = (): unknown => this._entityInfo.updateUnlockInfo(updatedResource);
        return [new AnimationData(null, new FunctionAnimation(update))];
      });
  }
}

/** An unlock that was paid for has `lockType`; a wait that was shortened has `timer`. */
interface SkippedWait {
  lockType?: string;
  timer?: unknown;
  /** Whether to leave out the effect, as for a bubble, which bursts at once. */
  noAnim?: boolean;
}

/** Locks whose wait the player can pay to skip: of an empty generator, and of a chest that is opening. */
const SKIPPABLE_LOCKS = ['lockByChargeSpend', 'delayTimer'];

/** Runs the given builder only if the player has skipped a wait. */
export class SkipTimerAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _builder: GameActionBuilder) {
    super();
  }

  override build(state: State<SkippedWait | readonly SkippedWait[]> | null): AnimationData[][] {
    const [wait] = [state?.data ?? []].flat();
    const isSkipped = SKIPPABLE_LOCKS.includes(wait?.lockType ?? '') || (wait?.timer && !wait.noAnim);
    return isSkipped ? this._builder.build(state) : [];
  }
}
