import { definePrefab, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { celebration } from '../kit/album/celebration';
import { filling } from '../kit/place';

/** The first packs of a new album. */
export default definePrefab(() => {
  const { row, words, parts } = celebration('greatStart', 'collectionGamePrestigeRestartDescription', -40);
  const layout = make(RewardsWindowLayoutComponent, { _rewardsNode: row });
  return node({ name: 'content', components: [filling(), layout], children: [...parts, words.node] });
});
