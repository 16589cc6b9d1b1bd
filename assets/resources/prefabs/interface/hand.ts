import { SpineCursorComponent } from '@quorvane/playrig';
import { definePrefab, getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';

/** A hand whose fingertip is at the node. */
export default definePrefab(() => {
  const spine = make(Skeleton, { skeletonData: getAsset(SkeletonData, 'resources/ui/skeletons/hand') });
  return node({
    name: 'hand',
    components: [spine, make(SpineCursorComponent, { _spine: spine, _defaultState: 'idle' })],
  });
});
