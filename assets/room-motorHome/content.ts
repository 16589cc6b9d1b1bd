import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { design } from './art/design';

const LIGHT_FIRE = 33;

function campfire() {
  const [x, y] = spotOf(design, design.parts!['flame']!);
  const skeletonData = getAsset(SkeletonData, 'room-motorHome/scene/fire');
  const burning = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  // In front of everybody who stands.
  const fire = node({ name: 'campfire', x, y, zIndex: 17_000, components: [burning] });
  return {
    nodes: [fire],
    changing: [new taskItemInfo({ taskItemNodes: [fire], requiredTaskId: LIGHT_FIRE, reversed: true })],
  };
}

export const { room, places, figure } = designedRoom('motorHome', design, {
  story: campfire,
  moving: {
    Wheels: changingParts('motorHome', design, 'Wheels', [
      { part: 'wrench', untilTask: 6 },
      { part: 'shine', fromTask: 6 },
    ]),
  },
});
