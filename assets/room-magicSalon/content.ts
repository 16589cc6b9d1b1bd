import { getAsset, make, type Node, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import { changingParts } from '#assets/rooms/changingParts';
import type { StoryParts } from '#assets/rooms/decoratedRoom';
import { designedRoom } from '#assets/rooms/designedRoom';
import { fountainTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fountainTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { MagicSalonSceneMetaComponent } from '#scripts/meta/components/rooms/MagicSalonSceneMetaComponent';
import { design } from './art/design';

const LIGHT_FIRE = 17;
/** A zIndex in front of the hearth and everything beside it. */
const IN_FRONT_OF_HEARTH = 16_300;

const moving = (name: string): Skeleton =>
  make(Skeleton, {
    skeletonData: getAsset(SkeletonData, `room-magicSalon/scene/${name}`),
    defaultAnimation: 'idle',
  });

/** Returns the position of a part, relative to the thing that it belongs to. */
function placeOn(thing: string, part: string): { x: number; y: number } {
  const [x0, y0] = spotOf(design, design.things[thing]!);
  const [x, y] = spotOf(design, design.parts![part]!);
  return { x: x - x0, y: y - y0 };
}

function hearth() {
  const animation = moving('fire');
  const fire = node({
    name: 'fire',
    ...placeOn('Fireplace', 'flame'),
    active: false,
    components: [animation],
  });
  // The story lights this fire with the event that starts fountains.
  const lighting = make(fountainTaskAnimationMetaComponent, {
    animation,
    taskParts: [new taskPartInfo({ taskPartNodes: [fire], requiredTaskId: LIGHT_FIRE })],
  });
  return { nodes: [node({ name: 'hearth', components: [lighting], children: [fire] })] };
}

const on = (thing: string, states: Parameters<typeof changingParts>[3]) =>
  changingParts('magicSalon', design, thing, states);

/** The room's component finds the mist by its name. */
function glassBall(variant: number): { nodes: Node[] } {
  // There is no mist in the old ball.
  if (variant === 0) return { nodes: [] };
  const mist = node({
    name: 'glassBallSpine',
    ...placeOn('CrystalBall', 'mist'),
    components: [moving('glassBall')],
  });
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
    Fireplace: hearth,
    CrystalBall: glassBall,
    ShelfItems: on('ShelfItems', [{ part: 'labels', fromTask: 20 }]),
    TableItems: on('TableItems', [
      { part: 'candles', fromTask: 29 },
      { part: 'cups', fromTask: 31 },
    ]),
  },
  story: kettle,
});
