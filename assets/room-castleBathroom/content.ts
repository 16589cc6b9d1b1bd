import { make, type Node, node } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts, partsOfWork, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { CastleBathroomSceneMetaComponent } from '#scripts/meta/components/rooms/CastleBathroomSceneMetaComponent';
import { design } from './art/design';

/** In front of everything in the pool, behind everything that stands. */
const IN_THE_WATER = 12_900;

const [x, y] = spotOf(design, design.parts!['foam']!);

const moving = (name: string, skeleton: string): Node => {
  return node({ name, active: false, components: [skeletonAt(`room-castleBathroom/scene/${skeleton}`)] });
};

function bath() {
  const water = node({
    name: 'bath',
    x,
    y,
    zIndex: IN_THE_WATER,
    // The room's component tells the foam from the bathers by its name.
    children: [moving('foamSpine', 'bubbles'), moving('bathers', 'bathers')],
  });
  return {
    nodes: [water],
    components: [make(CastleBathroomSceneMetaComponent, { _bathWaterNode: water })],
  };
}

export const { room, places, figure } = designedRoom('castleBathroom', design, {
  moving: {
    Floor2: changingParts('castleBathroom', design, 'Floor2', [
      { part: 'water', fromTask: 28 },
      { part: 'petals', fromTask: 31 },
    ]),
  },
  story: together(partsOfWork('castleBathroom', design, 'dirty', 'planks', 'leftWeb', 'rightWeb'), bath),
});
