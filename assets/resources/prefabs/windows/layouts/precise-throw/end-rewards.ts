import { definePrefab, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { filling } from '../../../../../kit/place';
import { awardsBanner, awardsRays, awardsRewards } from '../../../../../kit/windows/awardsParts';

/** What the fair still owes the player. */
export default definePrefab(() => {
  const banner = awardsBanner('preciseThrowRewardHeader', 330);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  const rewards = awardsRewards(-40);
  return node({
    name: 'content',
    components: [filling(), make(RewardsWindowLayoutComponent, { _rewardsNode: rewards.row })],
    children: [awardsRays(-40), rewards.paper, rewards.words, rewards.row, banner.node],
  });
});
