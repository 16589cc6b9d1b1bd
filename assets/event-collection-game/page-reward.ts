import { definePrefab, make, node } from '@quorvane/stage';
import { celebration } from '#assets/kit/album/celebration';
import { at, filling } from '#assets/kit/place';
import { CollectionGameCollectionRewardLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCollectionRewardLayoutComponent';

/** A completed page and its reward. */
export default definePrefab(() => {
  const { row, parts } = celebration('pageComplete');
  const page = node({ name: 'page', scale: 1.2 });
  const layout = make(CollectionGameCollectionRewardLayoutComponent, {
    _rewardsNode: row,
    _collectionRoot: page,
  });
  const place = node({
    name: 'above',
    components: [at({ horizontalCenter: 0, bottom: 694 })],
    children: [page],
  });
  return node({ name: 'content', components: [filling(), layout], children: [...parts, place] });
});
