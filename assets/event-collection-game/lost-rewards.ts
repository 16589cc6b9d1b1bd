import { definePrefab, make, node } from '@quorvane/stage';
import { CollectionGameLostRewardsLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameLostRewardsLayoutComponent';
import { celebration } from '../kit/album/celebration';
import { onColour } from '../kit/album/parts';
import { picture } from '../kit/pictures';
import { filling } from '../kit/place';

/** What became of spare cards and closed packs. */
export default definePrefab(() => {
  const { row, words, parts } = celebration('lostRewards', 'lostStarsAndCards', -200);
  const star = node({ name: 'star', x: -96, y: 96, scale: 1.5, components: [picture('icons/star')] });
  const count = onColour({
    name: 'count',
    key: 'yourStars',
    x: 66,
    y: 96,
    width: 240,
    height: 120,
    size: 92,
  });
  const layout = make(CollectionGameLostRewardsLayoutComponent, {
    _rewardsNode: row,
    _lostStarsCountLabel: count.label,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [...parts, words.node, star, count.node],
  });
});
