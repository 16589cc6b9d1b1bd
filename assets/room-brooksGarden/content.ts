import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { fountainTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fountainTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { design } from './art/design';

const START_FOUNTAIN = 11;

/** All fountains have the same height: the water rises from the top of each. */
function water() {
  const [x0, y0] = spotOf(design, design.things['Fountain']!);
  const [x, y] = spotOf(design, design.parts!['jet']!);
  const skeletonData = getAsset(SkeletonData, 'room-brooksGarden/scene/water');
  const rising = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  const jet = node({ name: 'jet', x: x - x0, y: y - y0, active: false, components: [rising] });
  const animation = make(fountainTaskAnimationMetaComponent, {
    animation: rising,
    taskParts: [new taskPartInfo({ taskPartNodes: [jet], requiredTaskId: START_FOUNTAIN })],
  });
  return { nodes: [node({ name: 'water', components: [animation], children: [jet] })] };
}

export const { room, places, figure } = designedRoom('brooksGarden', design, { moving: { Fountain: water } });
