import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { MostWidthComponent } from '../kit/MostWidthComponent';

/** Fits into the tray of `page.ts`. */
const WIDTH = 410;

/** The rewards that wait for the player, in a row. */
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
