import { definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { FrameUpdateBroadcaster } from '#scripts/common/FrameUpdateBroadcaster';

/** Components that join the persistent node once the services have started. */
export default definePrefab(() =>
  node({
    name: 'loaderComponents',
    components: [make(FrameUpdateBroadcaster)],
    children: [instantiateFrom('resources/prefabs/general/soundAndEffects')],
  }),
);
