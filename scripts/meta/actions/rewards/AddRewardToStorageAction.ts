import { Action, type ActionOptions } from '@quorvane/playrig';
import type { RewardMergeGameKeyResolver } from '#scripts/common/rewards/RewardMergeGameKeyResolver';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { GivenReward } from './GivenReward';

type Record = Pick<
  UserStorage,
  | 'addMergeItem'
  | 'addMergeItemToStorage'
  | 'checkInventoryMergeItems'
  | 'getAvailableInventorySlotsCount'
  | 'giveResource'
  | 'setAvailableInventorySlotsCount'
>;

export interface AddRewardToStorageActionOptions extends ActionOptions {
  reward: GivenReward;
  /** For statistics. */
  rewardSource?: string;
  save?: boolean;
  userStorage: Record;
  mergeGameKeyResolver: Pick<RewardMergeGameKeyResolver, 'resolve'>;
}

/** Puts one reward into the player's record. */
export class AddRewardToStorageAction extends Action {
  private readonly options: AddRewardToStorageActionOptions;

  constructor(options: AddRewardToStorageActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { reward, rewardSource, save = true, userStorage } = this.options;
    if (reward.type === resourcesEnum.mergeItem) this.giveItems(save);
    else if (reward.type === resourcesEnum.inventorySlot) this.giveSlots(save);
    else userStorage.giveResource(reward.type, reward.amount, { source: rewardSource }, save);
  }

  private get board(): string {
    return this.options.mergeGameKeyResolver.resolve(this.options.reward);
  }

  /** Tables leave the amount out for a single item. */
  private giveItems(save: boolean): void {
    const { reward, rewardSource, userStorage } = this.options;
    const { mergeItemId, amount, isPrioritized = true } = reward;
    if (!mergeItemId) throw new Error(`A reward from "${rewardSource}" names no merge item`);
    const { board } = this;
    for (let count = amount || 1; count > 0; count--) {
      const item = userStorage.addMergeItem({ id: mergeItemId }, false, board);
      userStorage.addMergeItemToStorage(item, save, board, isPrioritized, rewardSource);
    }
  }

  /** The boards count their slots themselves. One that has never done so begins with its usual number. */
  private giveSlots(save: boolean): void {
    const { reward, userStorage } = this.options;
    const { board } = this;
    userStorage.checkInventoryMergeItems(false);
    const count = userStorage.getAvailableInventorySlotsCount(board);
    if (count) userStorage.setAvailableInventorySlotsCount(count + reward.amount, save, board);
  }
}
