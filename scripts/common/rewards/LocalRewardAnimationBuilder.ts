import { type CellRecord, MultipleResourcesComponent, type State } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  RewardAnimationBuilder,
  type RewardResource,
  viewNodeOf,
} from '@quorvane/tesselix/view';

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
    const worth = entity?.getEnabledComponent(MultipleResourcesComponent.KEY);
    const [resource] = Object.values(worth?.resources ?? {});
    if (!cell || !entity || !resource) return null;
    const { type, amount } = resource;
    return { type, amount, source: viewNodeOf(cell), entity, entityNode: viewNodeOf(entity) };
  }
}
