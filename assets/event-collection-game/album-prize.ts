import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';

/** The album's prize: four things in a square, whose rows overlap a little to fit on the paper. */
export default definePrefab(() => {
  const grid = node({
    name: 'icons',
    width: 364,
    components: [make(Layout, { type: 'grid', resize: 'container', spacingX: 12, spacingY: -20 })],
  });
  return node({
    name: 'rewards',
    components: [make(RewardsWindowLayoutComponent, { _rewardsNode: grid })],
    children: [grid],
  });
});
