import { make, node } from '@quorvane/stage';
import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { SurferWeddingSceneMetaComponent } from '#scripts/meta/components/rooms/SurferWeddingSceneMetaComponent';
import { design } from './art/design';

const ROCKETS = [
  ['gold', -380, 190],
  ['rose', -200, 225],
  ['blue', 10, 200],
  ['gold', 210, 230],
  ['rose', 390, 185],
] as const;

/** Rockets in the sky, behind everything else. */
function fireworks() {
  const rockets = ROCKETS.map(([colour, x, y]) => {
    const rocket = skeletonAt(`room-surferWedding/scene/rocket-${colour}`);
    return {
      rocket,
      place: node({ name: 'rocket', x, y, zIndex: 500, active: false, components: [rocket] }),
    };
  });
  const _fireworks = rockets.map(({ rocket }) => rocket);
  return {
    nodes: rockets.map(({ place }) => place),
    components: [make(SurferWeddingSceneMetaComponent, { _fireworks })],
  };
}

export const { room, places, figure } = designedRoom('surferWedding', design, {
  moving: { Cake: changingParts('surferWedding', design, 'Cake', [{ part: 'slices', fromTask: 31 }]) },
  story: fireworks,
});
