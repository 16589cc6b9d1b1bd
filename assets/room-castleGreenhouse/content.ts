import { make, node } from '@quorvane/stage';
import { changingParts, placeOn } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { fountainTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fountainTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { design } from './art/design';

/** The fountain's water. All looks have the bowl that it rises from at the same height. */
function jet() {
  const figure = skeletonAt('room-castleGreenhouse/scene/water', 'idle');
  const place = placeOn(design, 'Fountain', 'jet');
  const water = node({ name: 'water', ...place, active: false, components: [figure] });
  const animation = make(fountainTaskAnimationMetaComponent, {
    animation: figure,
    taskParts: [new taskPartInfo({ taskPartNodes: [water], requiredTaskId: design.parts!['jet']!.fromTask })],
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
