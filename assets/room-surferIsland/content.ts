import { make, type Node, node, Skeleton } from '@quorvane/stage';
import { spotOf } from '#assets/rooms/art/design';
import type { Spot } from '#assets/rooms/art/space';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { lightSourceItemMetaComponent } from '#scripts/legacy/components/room-scene/rooms/lightSourceItemMetaComponent';
import { sandCastleTaskAnimationMetaComponent } from '#scripts/legacy/components/room-scene/rooms/sandCastleTaskAnimationMetaComponent';
import { surferIslandRoomMetaComponent } from '#scripts/legacy/components/room-scene/rooms/surferIslandRoomMetaComponent';
import { design, FIRE, LANTERNS } from './art/design';

/** In front of everything, even the parts with `isInFront`. */
const DARKNESS = 27_000;
/** The task with which Doravi's sand castle appears. She talks about it after the next. */
const CASTLE_STANDS = 14;
/** The task with which it falls. */
const CASTLE_FALLS = 17;

function moving(name: string, [x, y]: Spot, zIndex: number): Node {
  const figure = skeletonAt(`room-surferIsland/scene/${name}`, 'idle');
  return node({ name, x, y, zIndex, components: [figure] });
}

function island() {
  const darkness = piece({ picture: 'room-surferIsland/scene/night', scale: 2, zIndex: DARKNESS });
  const fireflies = moving('fireflies', [-60, 20], DARKNESS + 1);
  const nightNodes = [darkness, fireflies];

  // In front of everybody who stands.
  const castle = moving('crumbling', spotOf(design, design.parts!['castle']!), 0);
  const site = node({ name: 'castle', zIndex: 16_900, children: [castle] });
  const falls = make(sandCastleTaskAnimationMetaComponent, {
    animation: castle.getComponent(Skeleton),
    taskParts: [new taskPartInfo({ taskPartNodes: [castle], requiredTaskId: CASTLE_FALLS, reversed: true })],
  });
  return {
    nodes: [...nightNodes, site, node({ name: 'castleFalls', components: [falls] })],
    changing: [new taskItemInfo({ taskItemNodes: [site], requiredTaskId: CASTLE_STANDS, reversed: true })],
    root: make(surferIslandRoomMetaComponent, { nightNodes }),
  };
}

/** Returns what a thing has in front of it only at night. The nodes are where they stand in the picture. */
function atNight(thing: keyof typeof design.things, nightNodes: Node[]) {
  const [x, y] = spotOf(design, design.things[thing]!);
  const light = make(lightSourceItemMetaComponent, { nightNodes });
  return { nodes: [node({ name: 'light', x: -x, y: -y, components: [light], children: nightNodes })] };
}

/** Each lantern has a glow of its own. The picture of the darkness has holes for them. */
const lanternLight = () =>
  atNight(
    'Lamps',
    LANTERNS.map(([x, y]) => piece({ picture: 'room-surferIsland/scene/glow', x, y })),
  );

/** One seat stands behind the fire. The flames begin a little above the ground, on the logs. */
const campfire = () => atNight('Armchairs', [moving('fire', [FIRE[0], FIRE[1] + 4], 0)]);

/** He stays from the first task, in which he is called, but leaves for a while to ask a wave. */
const surfer = [
  new stateTask({ taskId: 1, active: true }),
  new stateTask({ tutorialStep: 3, active: false }),
  new stateTask({ tutorialStep: 4, active: true }),
];

/** For guests who come in the scene of a task, and stay. */
const from = (taskId: number) => ({
  isDesigner: true,
  isAlwaysHidden: false,
  stateSystem: true,
  stateTask: [new stateTask({ taskId, active: true })],
});

export const { room, places, figure } = designedRoom('surferIsland', design, {
  // Kiana crosses her legs, which makes her shorter, and stands nearest.
  people: { Surfer: { stateTask: surfer }, Turtle: from(9), Kiana: { ...from(27), size: 0.88 } },
  moving: { Lamps: lanternLight, Armchairs: campfire },
  story: island,
});
