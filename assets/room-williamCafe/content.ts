import { Component, component, make, type Node, node } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import { WilliamCafeSceneMetaComponent } from '#scripts/meta/components/rooms/WilliamCafeSceneMetaComponent';
import { design } from './art/design';

/** Reports the critic as loaded. The room waits for that before it shows him in a saved game. */
@component('williamCafePlaceSet')
class CriticReport extends Component {
  /** The node of the critic's fork, on which the room waits for the event. */
  fork: Node | null = null;

  override start(): void {
    this.fork?.emit(baseItemMetaComponent.VIEW_LOADED);
  }
}

function part(name: 'critic' | 'fork', zIndex: number): Node {
  const row = design.parts![name]!;
  const [x, y] = spotOf(design, row);
  const figure = skeletonAt(`room-williamCafe/scene/${name}-moving`, 'criticIdle');
  return node({ name, x, y, zIndex, active: false, children: [node({ components: [figure] })] });
}

/** The critic sits behind the corner table, with his fork in front of it. */
function critic() {
  const _criticNodes = [part('critic', 15_960), part('fork', 16_900)];
  const report = node({ name: 'place', components: [make(CriticReport, { fork: _criticNodes[1]! })] });
  return {
    nodes: [..._criticNodes, report],
    components: [make(WilliamCafeSceneMetaComponent, { _criticNodes })],
  };
}

export const { room, places, figure } = designedRoom('williamCafe', design, { story: critic });
