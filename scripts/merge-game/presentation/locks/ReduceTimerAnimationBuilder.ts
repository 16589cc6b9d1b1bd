import { LockComponent, type State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import type { ReduceTimerRequest } from '../../timers/ReduceTimerInputHandler';
import { itemView, markOf } from '../toolkit/itemViews';
import { TimerBarViewComponent } from './TimerBarViewComponent';

/** The player has skipped a part of an item's wait. */
export class ReduceTimerAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _entityInfo: EntityInfoComponent | null) {
    super({});
  }

  override build(state: State<Omit<ReduceTimerRequest, 'reduceTimer'>> | null): AnimationData[][] {
    const { entity, timer } = state?.data ?? {};
    if (!timer || !itemView(entity)) return [[]];
    const startTimeLeft = timer.timeLeft + timer.skipDuration;
    // The wait may be over with it: a bar on an open item would stay there for good.
    if (entity?.getComponent(LockComponent.KEY))
      markOf(entity, 'timer', TimerBarViewComponent)?.accelerateTimer({ duration: 1, startTimeLeft, timer });
    this._entityInfo?.hideReduceTimerButton();
    return [[]];
  }
}
