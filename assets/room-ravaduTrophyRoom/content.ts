import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts, partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { design } from './art/design';

const LIGHT_FIRE = 33;

const on = (thing: string, part: string, fromTask: number) =>
  changingParts('ravaduTrophyRoom', design, thing, [{ part, fromTask }]);

function fire() {
  const [x, y] = spotOf(design, design.parts!['flame']!);
  const skeletonData = getAsset(SkeletonData, 'room-ravaduTrophyRoom/scene/fire');
  const flames = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  // In front of the grate, behind everybody who stands.
  const burning = node({ name: 'fire', x, y, zIndex: 15_998, components: [flames] });
  return {
    nodes: [burning],
    changing: [new taskItemInfo({ taskItemNodes: [burning], requiredTaskId: LIGHT_FIRE, reversed: true })],
  };
}

export const { room, places, figure } = designedRoom('ravaduTrophyRoom', design, {
  moving: {
    TrophyStand: on('TrophyStand', 'cup', 4),
    TrophyStand2: on('TrophyStand2', 'football', 19),
    SideTable: on('SideTable', 'rose', 34),
  },
  story: together(partsOfWork('ravaduTrophyRoom', design, 'ashes', 'grate'), fire),
});
