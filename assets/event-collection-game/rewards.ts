import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { MostWidthComponent } from '#assets/kit/MostWidthComponent';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';

/** Fits into the tray of `page.ts`. */
const WIDTH = 410;

/** What the player gets for completing a page, in a row. */
export default definePrefab(() => {
  const grid = node({
    name: 'icons',
    width: WIDTH,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 12 }),
      make(MostWidthComponent, { width: WIDTH }),
    ],
  });
  return node({
    name: 'rewards',
    components: [make(RewardsWindowLayoutComponent, { _rewardsNode: grid })],
    children: [grid],
  });
});
