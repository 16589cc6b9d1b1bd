import type { CellRecord, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { markOf } from '../toolkit/itemViews';
import { AccumulatorViewComponent } from './AccumulatorViewComponent';

/** An item that fills up looks fuller. */
export class AccumulatorAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<CellRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      const view = cell?.isFill ? markOf(entity, 'accumulator', AccumulatorViewComponent) : null;
      if (!view || !entity) return [];
      return [[new AnimationData(entity, new FunctionAnimation(() => view.updateState(entity)))]];
    });
  }
}
