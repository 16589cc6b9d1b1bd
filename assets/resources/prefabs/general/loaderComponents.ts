import { definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { FrameUpdateBroadcaster } from '#scripts/common/FrameUpdateBroadcaster';

/** What joins the lasting node once the services are up. */
export default definePrefab(() =>
  node({
    name: 'loaderComponents',
    components: [make(FrameUpdateBroadcaster)],
    children: [instantiateFrom('resources/prefabs/general/soundAndEffects')],
  }),
);
