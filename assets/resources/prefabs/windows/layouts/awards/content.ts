import { KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { AwardsWindowLayoutComponent } from '#scripts/meta/windows/awards/AwardsWindowLayoutComponent';
import { filling } from '../../../../../kit/place';
import { awardsBanner, awardsRays, awardsRewards } from '../../../../../kit/windows/awardsParts';

/** A gift without a level. Whoever opens the window lets its parts come one after the other. */
export default definePrefab(() => {
  const banner = awardsBanner('giftForYou', 330);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  const rewards = awardsRewards(-40);
  const layout = make(AwardsWindowLayoutComponent, {
    _header: banner.label,
    _awardResources: rewards.row,
    _nodes: [new KeyNode('header', banner.node)],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [awardsRays(-40), rewards.paper, rewards.words, rewards.row, banner.node],
  });
});
