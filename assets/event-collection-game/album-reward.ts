import { definePrefab, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { celebration } from '../kit/album/celebration';
import { albumPicture } from '../kit/album/parts';
import { filling } from '../kit/place';

/** Every card is there. */
export default definePrefab(() => {
  const { row, words, parts } = celebration('wellDone', 'collectionCompleted', -220);
  const trophy = node({ name: 'trophy', y: 102, scale: 1.3, components: [albumPicture('how/album')] });
  const layout = make(RewardsWindowLayoutComponent, { _rewardsNode: row });
  return node({ name: 'content', components: [filling(), layout], children: [...parts, words.node, trophy] });
});
