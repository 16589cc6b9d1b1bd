import { make, type Node, node } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { CastleCourtyardSceneMetaComponent } from '#scripts/meta/components/rooms/CastleCourtyardSceneMetaComponent';
import { design } from './art/design';

const REPAIR_BELL = 26;

/** A bell with a still picture, and a moving one that replaces it when the bell rings or breaks. */
function bell(still: string, moving: string): Node {
  const [x, y] = spotOf(design, design.parts![still]!);
  const swinging = node({
    name: 'swinging',
    active: false,
    components: [skeletonAt(`room-castleCourtyard/scene/${moving}`)],
  });
  const picture = piece({ picture: `room-castleCourtyard/scene/${still}`, scale: 1 / DETAIL.thing });
  // In front of the belfry, behind everybody who stands.
  return node({ name: still, x, y, zIndex: 15_945, children: [picture, swinging] });
}

function bells() {
  const [old, repaired] = [bell('cracked', 'old-bell'), bell('ringing', 'new-bell')];
  return {
    nodes: [old, repaired],
    components: [make(CastleCourtyardSceneMetaComponent, { _oldBellNode: old, _newBellNode: repaired })],
    changing: [
      new taskItemInfo({ taskItemNodes: [old], requiredTaskId: REPAIR_BELL }),
      new taskItemInfo({ taskItemNodes: [repaired], requiredTaskId: REPAIR_BELL, reversed: true }),
    ],
  };
}

export const { room, places, figure } = designedRoom('castleCourtyard', design, { story: bells });
