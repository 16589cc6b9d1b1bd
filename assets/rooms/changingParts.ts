import { make, type Node, node } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { rooms } from '#scripts/configs/meta/rooms';
import { itemHideOnEventMetaComponent } from '#scripts/legacy/components/meta/items/itemHideOnEventMetaComponent';
import { fountainTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fountainTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import {
  roomNeutralHidderTaskMetaComponent,
  taskNeutralInfo,
} from '#scripts/legacy/components/room-scene/rooms/roomNeutralHidderTaskMetaComponent';
import { depthOf, detailOf, layerOf, type RoomDesign, spotOf } from './art/design';
import { firstOf, type StoryParts } from './decoratedRoom';
import { OldFurniture } from './OldFurniture';
import { piece, skeletonAt } from './pieces';

/** One of the room's `parts`, and the tasks with which it appears and disappears. */
interface State {
  part: string;
  fromTask?: number;
  untilTask?: number;
}

/** Returns where one of the room's `parts` is, seen from the thing to which it belongs. */
export function placeOn(design: RoomDesign, thing: string, part: string): { x: number; y: number } {
  const [x0, y0] = spotOf(design, design.things[thing]!);
  const [x, y] = spotOf(design, design.parts![part]!);
  return { x: x - x0, y: y - y0 };
}

/**
 * Parts of a thing that change with the tasks of its room, whichever look the player has chosen. Before the
 * player chooses one, none of them is there.
 */
export const changingParts =
  (room: string, design: RoomDesign, thing: string, states: readonly State[]) => (): { nodes: Node[] } => {
    const nodes = states.map(({ part, fromTask, untilTask }) => {
      const picture = `room-${room}/scene/${part}`;
      const steps = [
        ...(fromTask
          ? [new taskNeutralInfo({ requiredTaskId: fromTask, isExact: true, reversed: true })]
          : []),
        ...(untilTask ? [new taskNeutralInfo({ requiredTaskId: untilTask, isExact: true })] : []),
      ];
      const change = { stateActiveOnLoad: !fromTask, hideIfHasNextGroups: steps };
      const scale = 1 / detailOf(design.parts![part]!);
      const shown = piece({ picture, ...placeOn(design, thing, part), scale });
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

interface Motion {
  /** The name of the skeleton in the folder `scene`. */
  skeleton?: string;
  /** By default, the task with which the part itself appears. */
  fromTask?: number;
}

/** One of the room's `parts` that appears with a task, and moves from then on. */
export const movingFromTask =
  (
    room: string,
    design: RoomDesign,
    name: string,
    zIndex: number,
    { skeleton = `moving-${name}`, fromTask = design.parts![name]!.fromTask! }: Motion = {},
  ) =>
  (): StoryParts => {
    const [x, y] = spotOf(design, design.parts![name]!);
    const figure = skeletonAt(`room-${room}/scene/${skeleton}`, 'idle');
    const moving = node({ name, x, y, zIndex, components: [figure] });
    return {
      nodes: [moving],
      changing: [new taskItemInfo({ taskItemNodes: [moving], requiredTaskId: fromTask, reversed: true })],
    };
  };

/** A part of a thing that the story sets in motion with a task, such as the water of a fountain. */
export const startedByTask =
  (room: string, design: RoomDesign, thing: string, part: string, skeleton: string, requiredTaskId: number) =>
  (): { nodes: Node[] } => {
    const animation = skeletonAt(`room-${room}/scene/${skeleton}`, 'idle');
    const place = placeOn(design, thing, part);
    const moving = node({ name: part, ...place, active: false, components: [animation] });
    const taskParts = [new taskPartInfo({ taskPartNodes: [moving], requiredTaskId })];
    const start = make(fountainTaskAnimationMetaComponent, { animation, taskParts });
    return { nodes: [node({ name: skeleton, components: [start], children: [moving] })] };
  };
