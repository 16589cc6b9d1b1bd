import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';

/** What waits for the player, two in a row. */
export default definePrefab(() => {
  const grid = node({
    name: 'icons',
    width: 372,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 12 })],
  });
  return node({
    name: 'rewards',
    components: [make(RewardsWindowLayoutComponent, { _rewardsNode: grid })],
    children: [grid],
  });
});
