import { definePrefab, make, node } from '@quorvane/stage';
import { CollectionGameCollectionRewardLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCollectionRewardLayoutComponent';
import { celebration } from '../kit/album/celebration';
import { filling } from '../kit/place';

/** A full page, and what it pays. */
export default definePrefab(() => {
  const { row, parts } = celebration('wellDone', 'pageComplete', -190);
  const page = node({ name: 'page', y: 160, scale: 1.35 });
  const layout = make(CollectionGameCollectionRewardLayoutComponent, {
    _rewardsNode: row,
    _collectionRoot: page,
  });
  return node({ name: 'content', components: [filling(), layout], children: [...parts, page] });
});
