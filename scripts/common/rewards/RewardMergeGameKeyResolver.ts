import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { MergeGameManager } from '../../merge-game/game/MergeGameManager';
import type { ShownReward } from './AnimatedReward';

interface Options {
  mergeGameManager: Pick<MergeGameManager, 'getCurrentGameKey'>;
  mergeHelper: Pick<MergeHelper, 'getMergeItemConfig'>;
}

/** Tells to which board a reward belongs. */
export class RewardMergeGameKeyResolver {
  constructor(private readonly options: Options) {}

  resolve({ mergeGameKey, mergeItemId }: Partial<ShownReward>): string {
    if (mergeGameKey) return mergeGameKey;
    const { mergeGameManager, mergeHelper } = this.options;
    const item = mergeItemId === undefined ? undefined : mergeHelper.getMergeItemConfig(mergeItemId);
    const board = item?.['game'];
    return typeof board === 'string' && board ? board : mergeGameManager.getCurrentGameKey();
  }
}
