// Where a reward belongs: on which board, and where on screen.

import { ScenarioTargetResolver } from '@quorvane/playrig';
import { Node } from '@quorvane/stage';
import type { resourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/resourceInterfaceMetaComponent';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import type { ShownReward } from './AnimatedReward';

interface KeyResolverOptions {
  mergeGameManager: Pick<MergeGameManager, 'getCurrentGameKey'>;
  mergeHelper: Pick<MergeHelper, 'getMergeItemConfig'>;
}

/** Tells to which board a reward belongs. */
export class RewardMergeGameKeyResolver {
  constructor(private readonly options: KeyResolverOptions) {}

  resolve({ mergeGameKey, mergeItemId }: Partial<ShownReward>): string {
    if (mergeGameKey) return mergeGameKey;
    const { mergeGameManager, mergeHelper } = this.options;
    const item = mergeItemId === undefined ? undefined : mergeHelper.getMergeItemConfig(mergeItemId);
    const board = item?.['game'];
    return typeof board === 'string' && board ? board : mergeGameManager.getCurrentGameKey();
  }
}

/** Finds the icon on screen to which a reward flies. */
export class RewardTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly metaHelper: Pick<MetaHelper, 'getResourceInterfaceItemNode'>) {
    super();
  }

  /**
   * A node is its own target. For a reward, returns none while the interface doesn't show the resource, or if
   * its icons never fly.
   */
  override resolveTarget(reward: unknown): Node[] {
    if (reward instanceof Node) return [reward];
    const item = this.metaHelper.getResourceInterfaceItemNode((reward as { type: number }).type);
    if (!item) return [];
    return [
      item.getComponent<resourceInterfaceMetaComponent>('resourceInterfaceMetaComponent')?.icon ?? item,
    ];
  }
}
