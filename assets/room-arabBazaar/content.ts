import { type Node, node } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import type { StoryParts } from '#assets/rooms/decoratedRoom';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { design } from './art/design';

const PIGEON_HOUSE_TASK = 14;

/** Birds behind everybody who stands in the street. */
function birds(skeleton: string, part: string): Node {
  const [x, y] = spotOf(design, design.parts![part]!);
  const figure = skeletonAt(`room-arabBazaar/scene/${skeleton}`, 'idle');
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
