import { type Component, definePrefab, make, type Node, node, type Prefab, Sprite } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { itemFeatures, itemLayers, itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { RoomItemDefinition } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import { itemHideOnEventMetaComponent } from '#scripts/legacy/components/meta/items/itemHideOnEventMetaComponent';
import { itemPlaceMetaComponent } from '#scripts/legacy/components/meta/items/itemPlaceMetaComponent';
import { itemPositionPlaceMetaComponent } from '#scripts/legacy/components/meta/items/itemPositionPlaceMetaComponent';
import { itemSpawnPointMetaComponent } from '#scripts/legacy/components/meta/items/itemSpawnPointMetaComponent';
import { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { itemsSpawnManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsSpawnManagerMetaComponent';
import { perspectiveOf } from '#scripts/legacy/components/meta/items/roomPerspective';
import { cleanerRoomMetaComponent } from '#scripts/legacy/components/meta/rooms/cleanerRoomMetaComponent';
import { roomMetaComponent } from '#scripts/legacy/components/meta/rooms/roomMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { covering } from './coveringView';
import { drawnThing } from './drawnView';
import { thingOf } from './itemNames';
import { OldFurniture } from './OldFurniture';
import { frameAt, type Piece, piece } from './pieces';
import type { Places } from './thingView';

export type Layer = keyof typeof itemLayers;
export type Spot = readonly [x: number, y: number];

/** A fixed part of the room. */
export interface Part extends Piece {
  /** Address in the room's bundle. Without a slash, it is a name in the folder `scene`. */
  picture: string;
  /** Lies over all items of this layer. */
  over?: Layer;
  /** The tasks with which it appears and disappears. */
  fromTask?: number;
  untilTask?: number;
}

export interface StoryParts {
  /** These lie among the items. Their `zIndex` is 1000 times the layer, plus their place in it. */
  nodes?: Node[];
  /** The first cleaning removes these, too. */
  junk?: Node[];
  components?: Component[];
  /** Nodes of the story that tasks show or hide. */
  changing?: taskItemInfo[];
  /** Replaces the plain `roomMetaComponent` of the room's root. */
  root?: roomMetaComponent;
}

export interface RoomPlan {
  room: keyof typeof rooms;
  /** The scale of the node that holds the room; `measure` sets it. */
  scale?: number;
  measure?(): Component;
  places: Places;
  scenery: Part[];
  /**
   * Things that are shown in their old state until the player has chosen, and whenever nothing else is there.
   */
  oldWhenEmpty: string[];
  /** Old things that are shown until they are replaced, and never come back. */
  oldUntilReplaced: string[];
  /** What the first cleaning removes: pictures, or old things. */
  junk: (Part | string)[];
  /** In the order in which it is cleaned. */
  dirt: Part[][];
  /** Milliseconds between two layers of dirt that disappear. */
  dirtInterval?: number;
  people(): Node[];
  /** What only this room's story has. */
  story?(): StoryParts;
  /** Keyed by the names that the tasks use. */
  spawnPoints?: Record<string, Spot>;
  /** Where Doravi and Rirov work during the cleaning; `cleaningScenes` refers to them by index. */
  cleaningSpots: Spot[];
  /** Where Doravi and Rirov stand after the cleaning, in this order. */
  endSpots: [Spot, Spot];
  highFiveSpot: Spot;
  /** Scale of the two who give each other the high five, in rooms with a scale of their own. */
  highFiveSize?: number;
  /** The area where things can stand. At `y` = `-depth` they would look twice as large as at 0. */
  ground: { top: number; bottom: number; width: number; depth: number };
  /** Upright parts of the room, above the ground, on which things can be hung. */
  hangers?: readonly { x: number; y: number; width: number; height: number }[];
}

const zIndexOf = (layer: Layer): number => 1000 * itemLayers[layer];
/** For junk and dirt: in front of everything that lies or is on a wall, behind everybody who stands. */
export const JUNK_Z_INDEX = zIndexOf('movingLayer') - 10;

/** About how far the foot of junk lies above the lower edge of its picture. */
const JUNK_FOOT = 16;

const spots = (name: string, points: readonly Spot[]): Node =>
  node({ name, children: points.map(([x, y]) => node({ x, y })) });

function highFiveSpot({ highFiveSpot: [x, y], highFiveSize: scale = 1 }: RoomPlan): Node {
  return node({ name: 'highFiveSpot', children: [node({ x, y, scale })] });
}

/** Returns the item of the first look that the player can choose, not that of the old look. */
export function firstOf(room: RoomPlan['room'], thing: string): RoomItemDefinition {
  const items = config.meta.roomsConfig[rooms[room]].itemsConfig ?? {};
  const isIt = ([id]: [string, RoomItemDefinition]): boolean =>
    thingOf(String(config.meta.items[Number(id)])).thing === thing;
  // A thing with only one look has no number.
  const looks = Object.entries(items).filter(isIt);
  const found = looks.find(([id]) => String(config.meta.items[Number(id)]).endsWith('_1')) ?? looks[0];
  if (!found) throw new Error(`There is no ${thing} to choose in ${room}`);
  return found[1];
}

function partNode({ room }: RoomPlan, { over, fromTask: _, untilTask: __, picture, ...place }: Part): Node {
  const folder = picture.includes('/') ? '' : 'scene/';
  return piece({
    zIndex: over ? zIndexOf(over) + 900 : 0,
    ...place,
    picture: `room-${room}/${folder}${picture}`,
  });
}

interface SceneryPart {
  shown: Node;
  /** The tasks that show or hide it. */
  changes: taskItemInfo[];
}

function sceneryPart(plan: RoomPlan, part: Part): SceneryPart {
  const { fromTask, untilTask } = part;
  const thing = partNode(plan, part);
  const coming = fromTask
    ? [new taskItemInfo({ taskItemNodes: [thing], requiredTaskId: fromTask, reversed: true })]
    : [];
  if (!untilTask) return { shown: thing, changes: coming };
  // Each task needs a node of its own to show or hide.
  const shown = fromTask ? node({ zIndex: thing.zIndex, children: [thing] }) : thing;
  const going = new taskItemInfo({ taskItemNodes: [shown], requiredTaskId: untilTask });
  return { shown, changes: [...coming, going] };
}

/** Returns a thing in its old state. */
function oldThing(plan: RoomPlan, thing: string, zIndex: number, isSizedByPlace: boolean): Node {
  const { room, ground } = plan;
  const place = plan.places[thing];
  const picture = `room-${room}/things/${thing}-0`;
  if (typeof place === 'string') return Object.assign(covering(picture, place), { zIndex });
  if ('layer' in place) return drawnThing(picture, place, zIndex);
  const { x, y, foot } = place;
  // The items manager gives the same size to what stands there.
  const size = (perspectiveOf(rooms[room]).factor * (ground.depth - y)) / ground.depth;
  return piece({ picture, x, y, foot, zIndex, scale: isSizedByPlace ? size : 1 });
}

/** Returns a thing in its old state, which is hidden while something new is in its place. */
function oldFurnitureAt(plan: RoomPlan, thing: string): Node {
  const { layer: defaultLayer, group, features } = firstOf(plan.room, thing);
  const place = plan.places[thing];
  const drawnPlace = typeof place === 'object' && 'layer' in place ? place : undefined;
  const { layer = defaultLayer, y = 0, foot = 0 } = drawnPlace ?? {};
  // Behind the dirt; nearer things are drawn later.
  const zIndex = 1000 * layer - 45 - (y + foot) / 10;
  const itemGroup = String(config.meta.itemGroups[group]);
  const rendererNode = oldThing(plan, thing, zIndex, features.includes(itemFeatures.movable));
  return node({
    zIndex,
    components: [
      make(itemHideOnEventMetaComponent, { itemGroup, rendererNode }),
      ...(plan.oldUntilReplaced.includes(thing)
        ? [make(OldFurniture, { successor: group, ...(drawnPlace && { layer, sortPoint: y + foot }) })]
        : []),
    ],
    children: [rendererNode],
  });
}

function junkPiece(plan: RoomPlan, one: Part | string): Node {
  const thing =
    typeof one === 'string' ? oldThing(plan, one, 0, true) : partNode(plan, { foot: JUNK_FOOT, ...one });
  const { x, y } = thing;
  // The cleaner grows it to a scale of 1.2, whatever its own one is.
  return node({ x, y, children: [Object.assign(thing, { x: 0, y: 0 })] });
}

function dirtLayer(plan: RoomPlan, parts: readonly Part[], index: number): Node {
  return node({
    name: `dirt-${index + 1}`,
    zIndex: parts[0]?.zIndex ?? JUNK_Z_INDEX + 1 + index,
    children: parts.map((part) => partNode(plan, part)),
  });
}

const dustOver = (size: { width: number; height: number }): Node =>
  node({
    name: 'dust',
    ...size,
    opacity: 60,
    color: { r: 120, g: 96, b: 70 },
    components: [make(Sprite, { spriteFrame: frameAt('resources/ui/backdrop/white'), type: 'sliced' })],
  });

/** Returns the areas in which the player can put things. */
function itemsPlaces({ ground, hangers = [] }: RoomPlan): Node {
  const itemPlaceId = itemPlaces.bottom;
  const { top, bottom, width, depth } = ground;
  const place = make(itemPlaceMetaComponent, { itemPlaceId, suitableForPlaceItem: true });
  // Determines how large things look at their place on the ground.
  const position = make(itemPositionPlaceMetaComponent, { itemPlaceId });
  const hanger = { itemPlaceId: itemPlaces.front, suitableForPlaceItem: true };
  return node({
    name: 'places',
    children: [
      ...hangers.map((box) => node({ ...box, components: [make(itemPlaceMetaComponent, hanger)] })),
      node({ y: (top + bottom) / 2, width, height: top - bottom, components: [place] }),
      node({ y: -depth / 2, width, height: depth, components: [position] }),
    ],
  });
}

/** Builds a room from its rows: everything lies among the items, at its own depth. */
export function decoratedRoom(plan: RoomPlan): Prefab {
  const { scale = 1 } = plan;
  const whole = { width: 2560 / scale, height: 1440 / scale };
  return definePrefab(() => {
    const scenery = plan.scenery.map((part) => sceneryPart(plan, part));
    const { nodes = [], junk = [], components = [], root, changing = [] } = plan.story?.() ?? {};
    const pile = plan.junk.map((one) => junkPiece(plan, one));
    const oldFurniture = node({ name: 'junk', zIndex: JUNK_Z_INDEX, children: pile });
    const firstCleanSteps = plan.dirt.map((parts, index) => dirtLayer(plan, parts, index));
    // The dust is only there if a first cleaning can remove it.
    const firstDirty = plan.dirt.length > 0 ? dustOver(whole) : null;
    const cleaner = make(cleanerRoomMetaComponent, {
      firstDirty,
      firstCleanSteps,
      ...(plan.dirtInterval && { firstCleanStepsDelay: plan.dirtInterval }),
      oldFurniture,
      oldFurnitureItems: [...pile, ...junk],
      taskFurnitureItems: [...scenery.flatMap(({ changes }) => changes), ...changing],
    });
    const itemsParent = node({
      name: 'items',
      children: [
        ...scenery.map(({ shown }) => shown),
        ...[...plan.oldWhenEmpty, ...plan.oldUntilReplaced].map((thing) => oldFurnitureAt(plan, thing)),
        oldFurniture,
        ...firstCleanSteps,
        ...plan.people(),
        ...junk,
        ...nodes,
      ],
    });
    const points = Object.entries(plan.spawnPoints ?? {}).map(([pointId, [x, y]]) =>
      node({ name: pointId, x, y, components: [make(itemSpawnPointMetaComponent, { pointId })] }),
    );
    const spawnManager = make(itemsSpawnManagerMetaComponent);
    const itemsPlacesParent = itemsPlaces(plan);
    const manager = make(itemsManagerMetaComponent, { itemsParent, itemsPlacesParent, spawnManager });
    return node({
      name: 'room',
      components: [
        ...(plan.measure ? [plan.measure()] : []),
        Object.assign(root ?? make(roomMetaComponent), { roomConfig: rooms[plan.room] }),
        cleaner,
        ...components,
      ],
      children: [
        itemsPlacesParent,
        node({ name: 'spawnPoints', components: [spawnManager], children: points }),
        spots('cleaningSpots', plan.cleaningSpots),
        spots('endSpots', plan.endSpots),
        highFiveSpot(plan),
        node({ name: 'furniture', ...whole, components: [manager], children: [itemsParent] }),
        ...(firstDirty ? [firstDirty] : []),
      ],
    });
  });
}
