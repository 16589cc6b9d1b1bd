import { make, type Node, node, type Skeleton } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts, placeOn, startedByTask } from '#assets/rooms/changingParts';
import type { StoryParts } from '#assets/rooms/decoratedRoom';
import { designedRoom } from '#assets/rooms/designedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { MagicSalonSceneMetaComponent } from '#scripts/meta/components/rooms/MagicSalonSceneMetaComponent';
import { design } from './art/design';

const LIGHT_FIRE = 17;
/** A zIndex in front of the hearth and everything beside it. */
const IN_FRONT_OF_HEARTH = 16_300;

const moving = (name: string): Skeleton => skeletonAt(`room-magicSalon/scene/${name}`, 'idle');

const on = (thing: string, states: Parameters<typeof changingParts>[3]) =>
  changingParts('magicSalon', design, thing, states);

/** The room's component finds the mist by its name. */
function glassBall(variant: number): { nodes: Node[] } {
  // There is no mist in the old ball.
  if (variant === 0) return { nodes: [] };
  const place = placeOn(design, 'CrystalBall', 'mist');
  const mist = node({ name: 'glassBallSpine', ...place, components: [moving('glassBall')] });
  return { nodes: [mist, ...on('CrystalBall', [{ part: 'vision', fromTask: 30 }])().nodes] };
}

function kettle(): StoryParts {
  const [x, y] = spotOf(design, design.parts!['pot']!);
  const _potNode = node({ name: 'pot', x, y, zIndex: IN_FRONT_OF_HEARTH, components: [moving('kettle')] });
  return {
    nodes: [_potNode],
    components: [make(MagicSalonSceneMetaComponent, { _potNode })],
    changing: [new taskItemInfo({ taskItemNodes: [_potNode], requiredTaskId: LIGHT_FIRE, reversed: true })],
  };
}

export const { room, places, figure } = designedRoom('magicSalon', design, {
  moving: {
    // The story lights this fire with the event that starts fountains.
    Fireplace: startedByTask('magicSalon', design, 'Fireplace', 'flame', 'fire', LIGHT_FIRE),
    CrystalBall: glassBall,
    ShelfItems: on('ShelfItems', [{ part: 'labels', fromTask: 20 }]),
    TableItems: on('TableItems', [
      { part: 'candles', fromTask: 29 },
      { part: 'cups', fromTask: 31 },
    ]),
  },
  story: kettle,
});
