import { definePrefab, make, node } from '@quorvane/stage';
import { celebration } from '#assets/kit/album/celebration';
import { onColour } from '#assets/kit/album/parts';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { CollectionGameLostRewardsLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameLostRewardsLayoutComponent';

/** Shows how many stars were left over in spare cards and unopened packs, and what is paid for them. */
export default definePrefab(() => {
  const { row, parts } = celebration('lostRewards', 'lostStarsAndCards');
  const star = node({ name: 'star', x: -96, scale: 1.3, components: [picture('icons/star')] });
  const count = onColour({
    name: 'count',
    key: 'yourStars',
    x: 66,
    width: 240,
    height: 120,
    size: 92,
  });
  const layout = make(CollectionGameLostRewardsLayoutComponent, {
    _rewardsNode: row,
    _lostStarsCountLabel: count.label,
  });
  const stars = node({
    name: 'stars',
    components: [at({ horizontalCenter: 0, bottom: 796 })],
    children: [star, count.node],
  });
  return node({ name: 'content', components: [filling(), layout], children: [...parts, stars] });
});
