import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { design } from './art/design';

const TRY_WHEEL = 27;

/** From the task in which the potter's wheel is tried out, it never stops turning. */
function pottery() {
  const [x, y] = spotOf(design, design.parts!['pot']!);
  const skeletonData = getAsset(SkeletonData, 'room-brooksStudio/scene/turning');
  const turning = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  // In `frontLayer1`, and so in front of all people and movable furniture.
  const pot = node({ name: 'pot', x, y, zIndex: 17_000, components: [turning] });
  return {
    nodes: [pot],
    changing: [new taskItemInfo({ taskItemNodes: [pot], requiredTaskId: TRY_WHEEL, reversed: true })],
  };
}

export const { room, places, figure } = designedRoom('brooksStudio', design, { story: pottery });
