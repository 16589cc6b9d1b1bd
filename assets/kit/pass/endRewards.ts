import { make, type Node, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { RowsComponent } from '../shop/RowsComponent';
import { eventWords, PAPER } from '../windows/eventWindow';

/** What the player had earned, but not taken, when a pass ended. */
export function endRewards(): Node {
  const words = eventWords({ key: 'battlePassEndRewards', y: 104, height: 76 });
  const rewards = node({
    name: 'rewards',
    components: [make(RowsComponent, { spacing: 30, fills: true, maxScale: 1.4 })],
  });
  const place = node({ name: 'place', y: -36, width: PAPER.width, height: 196, children: [rewards] });
  return node({
    name: 'content',
    ...PAPER,
    components: [make(RewardsWindowLayoutComponent, { _rewardsNode: rewards })],
    children: [words.node, place],
  });
}
