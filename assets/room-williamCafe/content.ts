import { make, type Node, node } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { LoadedWithRoom } from '#assets/rooms/LoadedWithRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { WilliamCafeSceneMetaComponent } from '#scripts/meta/components/rooms/WilliamCafeSceneMetaComponent';
import { design } from './art/design';

function part(name: 'critic' | 'fork', zIndex: number): Node {
  const row = design.parts![name]!;
  const [x, y] = spotOf(design, row);
  const figure = skeletonAt(`room-williamCafe/scene/${name}-moving`, 'criticIdle');
  return node({ name, x, y, zIndex, active: false, children: [node({ components: [figure] })] });
}

/** The critic sits behind the corner table, with his fork in front of it. */
function critic() {
  const _criticNodes = [part('critic', 15_960), part('fork', 16_900)];
  // On a node of its own, as the fork is hidden at first.
  const report = node({ name: 'place', components: [make(LoadedWithRoom, { thing: _criticNodes[1]! })] });
  return {
    nodes: [..._criticNodes, report],
    components: [make(WilliamCafeSceneMetaComponent, { _criticNodes })],
  };
}

export const { room, places, figure } = designedRoom('williamCafe', design, { story: critic });
