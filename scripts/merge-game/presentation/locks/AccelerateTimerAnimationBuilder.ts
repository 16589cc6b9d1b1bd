import type { State } from '@quorvane/tesselix/engine';
import { AnimationData, ChainAnimation, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { AccelerateRecord } from '../../boosters/AccelerateSystem';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';
import { markOf } from '../toolkit/itemViews';
import { TimerBarViewComponent } from './TimerBarViewComponent';

/** A booster has shortened an item's wait. */
export class AccelerateTimerAnimationBuilder extends GameActionBuilder {
  constructor(protected readonly _entityInfo: EntityInfoComponent | null = null) {
    super({});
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
