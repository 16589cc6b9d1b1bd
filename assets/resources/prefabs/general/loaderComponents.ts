import { definePrefab, make, node } from '@quorvane/stage';
import { FrameUpdateBroadcaster } from '#scripts/common/FrameUpdateBroadcaster';

/** What joins the lasting node once the services are up. */
export default definePrefab(() =>
  node({ name: 'loaderComponents', components: [make(FrameUpdateBroadcaster)] }),
);
