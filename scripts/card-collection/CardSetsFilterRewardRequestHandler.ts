import type { Getter } from '@quorvane/corebits';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { RewardRequest, RewardRequestHandler } from '#scripts/reward-manager/RewardManager';
import type { CollectionEventGame } from './CollectionEventGame';

interface Options {
  /** All card seasons, including those that aren't running. */
  collectionEventGamesGetter: Getter<readonly CollectionEventGame[]>;
  mergeHelper: Pick<MergeHelper, 'getMergeItemName'>;
}

/** Removes card packs from rewards while there is no album for them. */
export class CardSetsFilterRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly options: Options) {}

  handle(_request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[] {
    const { collectionEventGamesGetter, mergeHelper } = this.options;
    const seasons = collectionEventGamesGetter.get();
    return rewards.filter(({ mergeItemId }) => {
      if (!mergeItemId) return true;
      const name = mergeHelper.getMergeItemName(mergeItemId);
      const owners = seasons.filter((season) => season.isPackMergeItem(name));
      return owners.length === 0 || owners.some(({ isActive }) => isActive);
    });
  }
}
