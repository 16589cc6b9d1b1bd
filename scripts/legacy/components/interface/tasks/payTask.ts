import { make, reportError } from '@quorvane/stage';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { resourceMetaComponent } from '../../room-scene/widgets/resourceMetaComponent';

function pay(reward: RewardRecord): void {
  const payer = make(resourceMetaComponent, { resourceId: reward.type });
  payer.setRewardConfig(reward);
  // `false`: `notePaid` saves the reward, together with the mark that it is paid.
  payer.giveReward(false, undefined, { source: 'taskInRoom' });
}

/**
 * Returns a function that gives the player a task's rewards and marks them as paid in one go, so that neither
 * is saved without the other. Only its first call counts.
 */
export function payOnce(rewards: readonly RewardRecord[], notePaid?: () => void): () => void {
  let isPaid = false;
  return () => {
    if (isPaid) return;
    isPaid = true;
    for (const reward of rewards) {
      try {
        pay(reward);
      } catch (error) {
        reportError(error);
      }
    }
    notePaid?.();
  };
}
