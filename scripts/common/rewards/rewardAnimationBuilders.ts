// Makes what the player collects on a board fly.

import {
  type CellRecord,
  MultipleResourcesComponent,
  type ResourceAmount,
  type State,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  RewardAnimationBuilder,
  type RewardResource,
  viewNodeOf,
} from '@quorvane/tesselix/view';

interface Payment extends CellRecord {
  resource: ResourceAmount;
}

/** Makes what a generator pays on a tap fly, each payment by itself. */
export class TapRewardAnimationBuilder extends RewardAnimationBuilder {
  override build(state: State<Payment | readonly Payment[]> | null): AnimationData[][] {
    const payments: readonly Payment[] = [state?.data ?? []].flat();
    const flights = payments.map(({ cell, entity, resource: { type, amount } }) => {
      const resource = { type, amount, source: viewNodeOf(cell), entity, entityNode: viewNodeOf(entity) };
      return new AnimationData(entity, this._animationCreator.create({ resources: [resource] }));
    });
    return [flights];
  }
}

type Collected = Partial<CellRecord>;

/** Lets everything that a tap has collected fly at once. */
export class LocalRewardAnimationBuilder extends RewardAnimationBuilder {
  override build(state: State<Collected | readonly Collected[]> | null): AnimationData[][] {
    const data: readonly Collected[] = [state?.data ?? []].flat();
    const animation = this._animationCreator.create({ resources: this._getResources(data) });
    return [[new AnimationData(data[0]?.entity, animation)]];
  }

  /** Of several resources the first one is shown. */
  protected override _getResource({ cell, entity }: Collected): RewardResource | null {
    const component = entity?.getEnabledComponent(MultipleResourcesComponent.KEY);
    const [resource] = Object.values(component?.resources ?? {});
    if (!cell || !entity || !resource) return null;
    const { type, amount } = resource;
    return { type, amount, source: viewNodeOf(cell), entity, entityNode: viewNodeOf(entity) };
  }
}
