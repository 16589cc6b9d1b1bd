import { getAsset, make, type Node, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { rooms } from '#scripts/configs/meta/rooms';
import { itemHideOnEventMetaComponent } from '#scripts/legacy/components/meta/items/itemHideOnEventMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import {
  roomNeutralHidderTaskMetaComponent,
  taskNeutralInfo,
} from '#scripts/legacy/components/room-scene/rooms/roomNeutralHidderTaskMetaComponent';
import { depthOf, detailOf, layerOf, type RoomDesign, spotOf } from './art/design';
import { firstOf, type StoryParts } from './decoratedRoom';
import { OldFurniture } from './OldFurniture';
import { piece } from './pieces';

/** One of the room's `parts`, and the tasks with which it appears and disappears. */
interface State {
  part: string;
  fromTask?: number;
  untilTask?: number;
}

/**
 * Parts of a thing that change with the tasks of its room, whichever look the player has chosen. Before the
 * player chooses one, none of them is there.
 */
export const changingParts =
  (room: string, design: RoomDesign, thing: string, states: readonly State[]) => (): { nodes: Node[] } => {
    const [x, y] = spotOf(design, design.things[thing]!);
    const nodes = states.map(({ part, fromTask, untilTask }) => {
      const row = design.parts![part]!;
      const [px, py] = spotOf(design, row);
      const picture = `room-${room}/scene/${part}`;
      const steps = [
        ...(fromTask
          ? [new taskNeutralInfo({ requiredTaskId: fromTask, isExact: true, reversed: true })]
          : []),
        ...(untilTask ? [new taskNeutralInfo({ requiredTaskId: untilTask, isExact: true })] : []),
      ];
      const change = { stateActiveOnLoad: !fromTask, hideIfHasNextGroups: steps };
      const shown = piece({ picture, x: px - x, y: py - y, scale: 1 / detailOf(row) });
      shown.attach(make(roomNeutralHidderTaskMetaComponent, change));
      return shown;
    });
    return { nodes };
  };

/**
 * Parts that appear and disappear with tasks. In their layer, they are in front of the old furniture and
 * behind the new.
 */
export const partsOfWork =
  (room: string, design: RoomDesign, ...names: readonly string[]) =>
  (): StoryParts => {
    const changing: taskItemInfo[] = [];
    const nodes = names.map((name): Node => {
      const row = design.parts![name]!;
      const { fromTask, untilTask } = row;
      const [x, y] = spotOf(design, row);
      const zIndex = 1000 * layerOf(row) - 1;
      const picture = `room-${room}/scene/${name}`;
      let shown = piece({ picture, x, y, scale: 1 / detailOf(row), zIndex });
      if (fromTask)
        changing.push(new taskItemInfo({ taskItemNodes: [shown], requiredTaskId: fromTask, reversed: true }));
      // Each task needs a node of its own to show or hide.
      if (fromTask && untilTask) shown = node({ zIndex, children: [shown] });
      if (untilTask) changing.push(new taskItemInfo({ taskItemNodes: [shown], requiredTaskId: untilTask }));
      return shown;
    });
    return { nodes, changing };
  };

/** Nodes that disappear with an old thing, even while a new one is only on trial. They stay in front of it. */
export function withOld(
  room: keyof typeof rooms,
  design: RoomDesign,
  thing: string,
  ...children: Node[]
): Node {
  const row = design.things[thing]!;
  const layer = layerOf(row);
  const successor = firstOf(room, thing).group;
  const itemGroup = String(config.meta.itemGroups[successor]);
  const rendererNode = node({ children });
  const components = [
    make(itemHideOnEventMetaComponent, { itemGroup, rendererNode }),
    make(OldFurniture, { successor, layer, sortPoint: depthOf(row) - 0.5 }),
  ];
  return node({ zIndex: 1000 * layer - 1, components, children: [rendererNode] });
}

/** A part that a task adds to an old thing, or takes from it. */
export const partOfOld =
  (room: keyof typeof rooms, design: RoomDesign, thing: string, name: string) => (): StoryParts => {
    const row = design.parts![name]!;
    const { fromTask, untilTask } = row;
    const [x, y] = spotOf(design, row);
    const shown = piece({ picture: `room-${room}/scene/${name}`, x, y, scale: 1 / detailOf(row) });
    const requiredTaskId = fromTask ?? untilTask!;
    return {
      nodes: [withOld(room, design, thing, shown)],
      changing: [new taskItemInfo({ taskItemNodes: [shown], requiredTaskId, reversed: Boolean(fromTask) })],
    };
  };

/** Joins what several functions add to a room. */
export const together =
  (...stories: readonly (() => StoryParts)[]) =>
  (): StoryParts => {
    const parts = stories.map((story) => story());
    return {
      // Only one of them can have a root.
      ...parts.find(({ root }) => root),
      nodes: parts.flatMap(({ nodes = [] }) => nodes),
      junk: parts.flatMap(({ junk = [] }) => junk),
      components: parts.flatMap(({ components = [] }) => components),
      changing: parts.flatMap(({ changing = [] }) => changing),
    };
  };

/** One of the room's `parts` that appears with its task, and moves from then on. */
export const movingFromTask =
  (room: string, design: RoomDesign, name: string, zIndex: number) => (): StoryParts => {
    const row = design.parts![name]!;
    const [x, y] = spotOf(design, row);
    const skeletonData = getAsset(SkeletonData, `room-${room}/scene/moving-${name}`);
    const figure = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
    const moving = node({ name, x, y, zIndex, components: [figure] });
    return {
      nodes: [moving],
      changing: [
        new taskItemInfo({ taskItemNodes: [moving], requiredTaskId: row.fromTask!, reversed: true }),
      ],
    };
  };
