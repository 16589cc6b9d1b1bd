import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { changingParts, partOfOld, partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece } from '#assets/rooms/pieces';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import {
  roomNeutralHidderTaskMetaComponent,
  taskNeutralInfo,
} from '#scripts/legacy/components/room-scene/rooms/roomNeutralHidderTaskMetaComponent';
import { design } from './art/design';

const PLACE_RACK = 13;
const HANG_LAUNDRY = 14;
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

/** Hangs in front of the rack, once there is one. */
function laundry() {
  const [x, y] = spotOf(design, design.parts!['laundry']!);
  const hung = piece({ picture: 'room-motorHome/scene/laundry', x, y, scale: 1 / DETAIL.thing });
  const rack = new taskNeutralInfo({ requiredTaskId: PLACE_RACK, isExact: true, reversed: true });
  const needsRack = { isPlacesBlock: true, hideIfHasNextGroups: [rack] };
  const components = [make(roomNeutralHidderTaskMetaComponent, needsRack)];
  return {
    nodes: [node({ zIndex: 17_000, components, children: [hung] })],
    changing: [new taskItemInfo({ taskItemNodes: [hung], requiredTaskId: HANG_LAUNDRY, reversed: true })],
  };
}

export const { room, places, figure } = designedRoom('motorHome', design, {
  story: together(
    partsOfWork('motorHome', design, 'blocks', 'jack'),
    partOfOld('motorHome', design, 'Dryer', 'basket'),
    laundry,
    campfire,
  ),
  moving: {
    Wheels: changingParts('motorHome', design, 'Wheels', [
      { part: 'wrench', untilTask: 6 },
      { part: 'shine', fromTask: 6 },
    ]),
  },
});
