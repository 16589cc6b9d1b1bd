import { getAsset, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { fountainTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fountainTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { design } from './art/design';

/** The fountain's water. All looks have the bowl that it rises from at the same height. */
function jet() {
  const [, fountainY] = spotOf(design, design.things['Fountain']!);
  const row = design.parts!['jet']!;
  const skeletonData = getAsset(SkeletonData, 'room-castleGreenhouse/scene/water');
  const figure = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
  const water = node({
    name: 'water',
    y: spotOf(design, row)[1] - fountainY,
    active: false,
    components: [figure],
  });
  const animation = make(fountainTaskAnimationMetaComponent, {
    animation: figure,
    taskParts: [new taskPartInfo({ taskPartNodes: [water], requiredTaskId: row.fromTask })],
  });
  return { nodes: [node({ name: 'fountain', components: [animation], children: [water] })], animation };
}

export const { room, places, figure } = designedRoom('castleGreenhouse', design, {
  moving: {
    Fountain: jet,
    TeaTable: changingParts('castleGreenhouse', design, 'TeaTable', [
      { part: 'kettle', fromTask: 24, untilTask: 25 },
    ]),
  },
});
