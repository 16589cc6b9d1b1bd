import { definePrefab, make, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { celebration } from '../kit/album/celebration';
import { places } from '../kit/album/holders';
import { onColour } from '../kit/album/parts';
import { filling } from '../kit/place';

/** Who has filled the album may begin it again, for more. */
export default definePrefab(() => {
  const { row, words, parts } = celebration('evenMoreRewards', 'collectionGamePrestigeDescription', -10);
  const disclaimer = onColour({
    name: 'disclaimer',
    key: 'collectionGamePrestigeDisclaimer',
    y: -216,
    width: 1300,
    height: 110,
    size: 38,
    wrap: true,
  });
  const buttonMoreRewards = node({ name: 'buttonMoreRewards', y: -400 });
  const closeControl = node({ name: 'closeControl', x: 700, y: 430 });
  const layout = make(RewardsWindowLayoutComponent, {
    _rewardsNode: row,
    _holders: places(buttonMoreRewards, closeControl),
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [...parts, words.node, disclaimer.node, buttonMoreRewards, closeControl],
  });
});
