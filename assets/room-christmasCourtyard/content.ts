import { make, node } from '@quorvane/stage';
import { DETAIL } from '#assets/rooms/art/design';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import {
  itemTaskAnimationMetaComponent,
  taskPartInfo,
} from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { design, GROWTH, TREE } from './art/design';
import { snowballFight } from './snowballFight';

/** Where the toys hang: the y position of the middle of each row of boughs, and the row's width. */
const BOUGHS = [
  [56, 92],
  [100, 62],
  [144, 34],
] as const;
/** The height of one row. */
const BOUGH = 44;

/**
 * The tree grows with the first of its tasks, and the later ones decorate it. Each task adds a picture, which
 * depends on the look. Variant 0, the tree before the player chooses, has those of the first look.
 */
function growing(variant: number) {
  const grown = GROWTH.map((task) => ({
    task,
    part: piece({
      picture: `room-christmasCourtyard/scene/tree-${task}-${variant || 1}`,
      scale: 1 / DETAIL.thing,
      active: false,
    }),
  }));
  const animation = make(itemTaskAnimationMetaComponent, {
    taskParts: grown.map(
      ({ task, part }) => new taskPartInfo({ taskPartNodes: [part], requiredTaskId: task }),
    ),
  });
  const children = grown.map(({ part }) => part);
  return { nodes: [node({ name: 'growth', components: [animation], children })], animation };
}

/** Snow in front of the whole courtyard. */
function snowfall() {
  const flakes = skeletonAt('room-christmasCourtyard/scene/snowfall', 'idle');
  return node({ name: 'snowfall', zIndex: 25_500, components: [flakes] });
}

export const { room, places, figure } = designedRoom('christmasCourtyard', design, {
  // Rudur is there while the courtyard is being decorated, but not afterwards.
  people: { Rudur: { isRoomOwner: false } },
  moving: { Tree: growing },
  hangers: BOUGHS.map(([y, width]) => ({ x: TREE[0], y, width, height: BOUGH })),
  story: () => ({ nodes: [snowfall(), snowballFight()] }),
});
