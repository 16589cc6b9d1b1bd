import { Component, component, make, type Node, node } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { AmusementParkSceneMetaComponent } from '#scripts/meta/components/rooms/AmusementParkSceneMetaComponent';
import { design } from './art/design';

const BUNDLE = 'room-amusementPark/scene';

/** Hides a ride's still picture in the park, where moving parts replace it. Only the shop shows it. */
@component('turningRide')
class TurningRide extends Component {
  override onLoad(): void {
    // The ride's parts lie in a node of their own beside `image`.
    const still = this.node.parent?.parent?.find('image');
    if (still) still.active = false;
  }
}

const still = (picture: string): Node => piece({ picture: `${BUNDLE}/${picture}`, scale: 1 / DETAIL.thing });

function turning(name: string): Node {
  return node({ name, components: [skeletonAt(`${BUNDLE}/${name}`, 'idle')] });
}

/** The parts of a ride in one of its looks. Variant 0 is the old ride, which stands still. */
const ride =
  (parts: (look: number) => Node[]) =>
  (variant: number): { nodes: Node[] } => {
    const children = variant > 0 ? parts(variant) : [];
    return { nodes: [node({ name: 'ride', components: variant > 0 ? [make(TurningRide)] : [], children })] };
  };

/** Fireworks behind the whole fair. The story starts them. */
function sky() {
  const rockets = node({ name: 'rockets', active: false, components: [skeletonAt(`${BUNDLE}/fireworks`)] });
  const _bgNode = node({ name: 'sky', zIndex: 500, children: [rockets] });
  return { nodes: [_bgNode], components: [make(AmusementParkSceneMetaComponent, { _bgNode })] };
}

export const { room, places, figure } = designedRoom('amusementPark', design, {
  moving: {
    FerrisWheel: ride((look) => [still(`stand-${look}`), turning(`turning-rim-${look}`)]),
    FerrisWheelCabins: ride((look) => [turning(`turning-cabins-${look}`)]),
    Carousel: ride((look) => [still(`platform-${look}`), turning(`riders-${look}`)]),
  },
  story: sky,
});
