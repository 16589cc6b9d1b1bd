import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { spotOf } from '../rooms/art/design';
import type { StoryParts } from '../rooms/decoratedRoom';
import { designedRoom } from '../rooms/designedRoom';
import { design } from './art/design';

/** Eighteen degrees, as long as it is on. */
function breeze(): StoryParts {
  const row = design.parts!['breeze']!;
  const [x, y] = spotOf(design, row);
  const skeletonData = getAsset(SkeletonData, 'room-fitnessRoom/scene/blowing');
  const air = node({
    ...{ name: 'breeze', x, y, zIndex: 9300 },
    components: [make(Skeleton, { skeletonData, defaultAnimation: 'idle' })],
  });
  return {
    nodes: [air],
    changing: [new taskItemInfo({ taskItemNodes: [air], requiredTaskId: row.from!, reversed: true })],
  };
}

export const { room, places, figure } = designedRoom('fitnessRoom', design, { story: breeze });
