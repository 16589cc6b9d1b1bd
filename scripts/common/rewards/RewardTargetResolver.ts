import { ScenarioTargetResolver } from '@quorvane/playrig';
import { Node } from '@quorvane/stage';
import type { resourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/resourceInterfaceMetaComponent';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';

/** Finds where a resource is kept on screen. */
export class RewardTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly metaHelper: Pick<MetaHelper, 'getResourceInterfaceItemNode'>) {
    super();
  }

  /** None while that isn't shown. */
  override resolveTarget(reward: unknown): Node[] {
    if (reward instanceof Node) return [reward];
    const item = this.metaHelper.getResourceInterfaceItemNode((reward as { type: number }).type);
    if (!item) return [];
    return [
      item.getComponent<resourceInterfaceMetaComponent>('resourceInterfaceMetaComponent')?.icon ?? item,
    ];
  }
}
