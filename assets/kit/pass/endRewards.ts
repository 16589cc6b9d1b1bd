import { make, type Node, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { FitGroupComponent } from '../shop/FitGroupComponent';
import { RowsComponent } from '../shop/RowsComponent';
import { onStageAbove, STAGE, stageWords } from '../windows/eventWindow';

const HEIGHT = 190;

/** All that the player gets when a pass is over. It stands on the stage above the words. */
export function endRewards(): Node {
  const words = stageWords({ key: 'battlePassEndRewards' });
  const rewards = node({
    name: 'rewards',
    components: [
      make(RowsComponent, { columns: 8, spacing: 30, resizes: true }),
      make(FitGroupComponent, { most: 1.6 }),
    ],
  });
  const place = node({
    name: 'place',
    y: onStageAbove(HEIGHT) - 20,
    width: STAGE.width - 60,
    height: STAGE.height - 90,
    children: [rewards],
  });
  return node({
    name: 'content',
    width: STAGE.width,
    height: HEIGHT,
    components: [make(RewardsWindowLayoutComponent, { _rewardsNode: rewards })],
    children: [words.node, place],
  });
}
