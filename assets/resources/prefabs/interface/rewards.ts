import { definePrefab, getAsset, Layout, make, node, Prefab } from '@quorvane/stage';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';

/** A row of rewards, whose icons can fly to the counters. */
export default definePrefab(() => {
  const row = make(Layout, { type: 'row', resize: 'container', spacingX: 28 });
  const rewards = make(RewardsSetComponent, {
    _layout: row,
    _rewardPrefab: getAsset(Prefab, 'resources/prefabs/interface/reward-icon'),
  });
  return node({ name: 'rewards', height: 168, components: [row, rewards] });
});
