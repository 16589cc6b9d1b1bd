import { Action, type ActionOptions } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { RewardMergeGameKeyResolver } from '#scripts/common/rewards/rewardTargets';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** A reward to pay, with the icon that shows it on the screen. */
export interface GivenReward extends ShownReward {
  /** Without one nothing flies. */
  animatedNode?: Node | null;
  /** Seconds before it flies. */
  delay?: number;
  /** Whether a merge item leaves the storage before the others. True by default. */
  isPrioritized?: boolean;
}

export interface AddRewardToStorageActionOptions extends ActionOptions {
  reward: GivenReward;
  /** For statistics. */
  rewardSource?: string;
  /** True by default. If false, the reward is only stored with the record's next save. */
  save?: boolean;
  userStorage: Pick<UserStorage, 'checkInventoryMergeItems' | 'receive'>;
  mergeGameKeyResolver: Pick<RewardMergeGameKeyResolver, 'resolve'>;
}

/** Puts one reward into the player's record. */
export class AddRewardToStorageAction extends Action<AddRewardToStorageActionOptions> {
  override async run(): Promise<void> {
    const { reward, rewardSource: source, save = true, userStorage, mergeGameKeyResolver } = this.options;
    // Creates the slots that a new board begins with, so that the reward is added to them.
    if (reward.type === resourcesEnum.inventorySlot) userStorage.checkInventoryMergeItems(false);
    userStorage.receive({ ...reward, mergeGameKey: mergeGameKeyResolver.resolve(reward) }, { source }, save);
  }
}
