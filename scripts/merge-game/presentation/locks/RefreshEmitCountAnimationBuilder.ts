import type { RefreshEmitCountRecord, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { EmitChargeBarViewComponent } from '../marks/EmitChargeBarViewComponent';
import { markOf } from '../toolkit/itemViews';

/** At midnight generators are full again. */
export class RefreshEmitCountAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<RefreshEmitCountRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      const bar = cell?.isFill ? markOf(entity, 'emitChargeBar', EmitChargeBarViewComponent) : null;
      if (!bar || !entity) return [];
      return [[new AnimationData(entity, new FunctionAnimation(() => bar.updateState(entity)))]];
    });
  }
}
