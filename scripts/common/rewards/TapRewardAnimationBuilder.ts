import type { CellRecord, ResourceAmount, State } from '@quorvane/tesselix/engine';
import { AnimationData, RewardAnimationBuilder, viewNodeOf } from '@quorvane/tesselix/view';

interface Paid extends CellRecord {
  resource: ResourceAmount;
}

/** Lets what a generator pays on a tap fly, each payment on its own. */
export class TapRewardAnimationBuilder extends RewardAnimationBuilder {
  override build(state: State<Paid | readonly Paid[]> | null): AnimationData[][] {
    const payments: readonly Paid[] = [state?.data ?? []].flat();
    const flights = payments.map(({ cell, entity, resource: { type, amount } }) => {
      const resource = { type, amount, source: viewNodeOf(cell), entity, entityNode: viewNodeOf(entity) };
      return new AnimationData(entity, this._animationCreator.create({ resources: [resource] }));
    });
    return [flights];
  }
}
