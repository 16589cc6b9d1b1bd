import { make, node } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { changingParts, movingFromTask, partOfOld, partsOfWork, together } from '#assets/rooms/changingParts';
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
    // In front of everybody who stands.
    movingFromTask('motorHome', design, 'flame', 17_000, { skeleton: 'fire', fromTask: LIGHT_FIRE }),
  ),
  moving: {
    Wheels: changingParts('motorHome', design, 'Wheels', [
      { part: 'wrench', untilTask: 6 },
      { part: 'shine', fromTask: 6 },
    ]),
  },
});
