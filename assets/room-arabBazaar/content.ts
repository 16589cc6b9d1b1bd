import { getAsset, make, type Node, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import type { StoryParts } from '#assets/rooms/decoratedRoom';
import { designedRoom } from '#assets/rooms/designedRoom';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { design } from './art/design';

const PIGEON_HOUSE_TASK = 14;

/** Birds behind everybody who stands in the street. */
function birds(skeleton: string, part: string): Node {
  const [x, y] = spotOf(design, design.parts![part]!);
  const skeletonData = getAsset(SkeletonData, `room-arabBazaar/scene/${skeleton}`);
  const figure = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  return node({ name: part, x, y, zIndex: 15_950, components: [figure] });
}

/**
 * The pigeons sit on the ledge until they have a house of their own; after that they use the whole street.
 */
function pigeons(): StoryParts {
  const [settled, flying] = [birds('settled', 'pigeons'), birds('flying', 'flock')];
  const move = { requiredTaskId: PIGEON_HOUSE_TASK };
  return {
    nodes: [settled, flying],
    changing: [
      new taskItemInfo({ ...move, taskItemNodes: [settled] }),
      new taskItemInfo({ ...move, taskItemNodes: [flying], reversed: true }),
    ],
  };
}

export const { room, places, figure } = designedRoom('arabBazaar', design, { story: pigeons });
