import { definePrefab, make, type Node, node, type Prefab, type Skeleton, Sprite } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { characters } from '#scripts/configs/meta/characters';
import { rooms } from '#scripts/configs/meta/rooms';
import {
  characterItemMetaComponent,
  stateTask,
} from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import { frameAt, skeletonAt } from './pieces';

export type CharacterItem = keyof typeof characters;

/** The characters whose pictures have another name than their items. */
const faces: Partial<Record<CharacterItem, string>> = {
  Character_Robin: 'Rirov',
  Farm_Competition_Horse_0: 'Horse',
};

const faceOf = (name: CharacterItem) => faces[name] ?? name.replace('Character_', '');

/** The height of a person in the skeleton. */
const HEIGHT = 252;
/** The heights of small animals. Taps above them reach what is seen there. */
const animals: Partial<Record<CharacterItem, number>> = {
  Character_Bird: 90,
  Character_Cat: 135,
  Character_Chicken: 100,
  Character_Raccoon: 110,
  Character_Turtle: 70,
};

export type CharacterOptions = Partial<
  Pick<
    characterItemMetaComponent,
    | 'isRoomOwner'
    | 'isDesigner'
    | 'isAlwaysHidden'
    | 'hideAfterTutorialStep'
    | 'showAfterTutorialStep'
    | 'showIsRoomComplete'
    | 'stateSystem'
    | 'stateTask'
    | 'activeOnLoad'
    | 'trackByRoomTutorialStep'
  >
> & {
  /** Scale of the figure, in rooms with a scale of their own. */
  size?: number;
};

/** For residents who leave with this step of the story, and are back once all tasks of the room are done. */
export function awayFrom(tutorialStep: number, room: keyof typeof rooms): CharacterOptions {
  const taskId = Object.keys(config.meta.roomsConfig[rooms[room]].tasks).length;
  return {
    stateSystem: true,
    activeOnLoad: true,
    stateTask: [new stateTask({ tutorialStep }), new stateTask({ taskId, active: true })],
  };
}

/** A standing figure; its feet are where the character is. */
function view(name: CharacterItem, x: number, y: number, size = 1): { root: Node; figure: Skeleton } {
  const face = faceOf(name);
  const figure = skeletonAt(`people/${face}/figure`, 'idle');
  const rect = node({ name: 'rect', width: 90 * size, height: 30 * size });
  const height = (animals[name] ?? HEIGHT) * size;
  const touched = node({ y: height / 2, width: 90 * size, height });
  const hitboxes = node({ name: 'hitboxes', children: [touched] });
  const room = node({
    name: 'room',
    x,
    y,
    children: [node({ name: 'figure', scale: size, components: [figure] }), rect, hitboxes],
  });
  const shop = node({
    name: 'shop',
    components: [make(Sprite, { spriteFrame: frameAt(`people/${face}/head`) })],
  });
  const parts = {
    item: characters[name].id,
    shop,
    room,
    roomImageRect: rect,
    hitboxes,
  };
  return {
    root: node({ name: 'view', components: [make(itemViewMetaComponent, parts)], children: [shop, room] }),
    figure,
  };
}

/** The view of somebody whom the game adds to the room later. */
export const characterView = (name: CharacterItem, size?: number): Prefab =>
  definePrefab(() => view(name, 0, 0, size).root);

/** Somebody who is a part of the room's prefab, even if the options hide the person at first. */
export function character(
  name: CharacterItem,
  x: number,
  y: number,
  { size, ...options }: CharacterOptions = {},
): Node {
  const { root, figure } = view(name, x, y, size);
  const item = make(characterItemMetaComponent, {
    itemUid: name,
    preInstalled: true,
    itemConfig: characters[name].id,
    viewComponent: root.getComponent(itemViewMetaComponent),
    characterSpine: figure,
    ...options,
  });
  // The view has the same position only until the item reads it, and then moves the view to its own middle.
  return node({ name, x, y, components: [item], children: [root] });
}
